import {expect, test} from 'vitest';
import {type CropBox, centeredBox, draggedBox, normalizeCropBox, toImagePoint} from './crop-box.ts';

const sides = ({x, y, width, height}: CropBox) => [x, y, width, height];
const photo = {width: 4000, height: 3000};

test.each([
  ['1:1', 4000, 3000, [500, 0, 3000, 3000]],
  ['16:9', 4000, 3000, [0, 375, 4000, 2250]],
  ['16:9', 1080, 1920, [0, 656, 1080, 608]],
  ['16:9', 1000, 1000, [0, 219, 1000, 563]],
  ['4:3', 7, 5, [0, 0, 7, 5]],
  ['16:9', 1, 1, [0, 0, 1, 1]],
] as const)('%s in the middle of %i × %i', (preset, width, height, box) =>
  expect(sides(centeredBox({width, height}, preset))).toEqual(box),
);

test.each([
  ['free', [500, 400], [200, 100], [200, 100, 300, 300]],
  ['1:1', [100, 100], [400, 200], [100, 100, 100, 100]],
  ['16:9', [0, 0], [1600, 1600], [0, 0, 1600, 900]],
  ['4:3', [1000, 1000], [0, 0], [0, 250, 1000, 750]],
  ['16:9', [10, 10], [10, 10], [10, 10, 1, 1]],
  ['free', [4000, 3000], [4000, 3000], [3999, 2999, 1, 1]],
  ['free', [4000, 3000], [0, 0], [0, 0, 4000, 3000]],
] as const)('a %s drag from %j to %j', (preset, [x, y], [toX, toY], box) =>
  expect(sides(draggedBox({x, y}, {x: toX, y: toY}, preset, photo))).toEqual(box),
);

test.each([
  [{x: 5000}, [3999, 0, 1, 3000]],
  [{y: 10.5}, [0, 11, 4000, 2989]],
  [{x: -4, width: -4, height: 0}, [0, 0, 1, 1]],
])('typing %j keeps the box inside the image', (typed, box) =>
  expect(sides(normalizeCropBox({x: 0, y: 0, ...photo, ...typed}, photo))).toEqual(box),
);

test.each([
  [116.06, 150.04, {x: 1001, y: 500}],
  [-50, 900, {x: 0, y: 3000}],
])('a pointer at %d, %d', (x, y, point) =>
  expect(toImagePoint({x, y}, {x: 16, y: 100, width: 400, height: 300}, photo)).toEqual(point),
);
