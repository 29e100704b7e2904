import {expect, test} from 'vitest';
import type {Area, Size} from '../../../lib/canvas.ts';
import {type Corners, mapCorners, WHOLE_PHOTO} from '../side/corners.ts';
import {straighten} from './perspective.ts';

/** Straightens a photo whose colour at each pixel is given, and gives the card's pixels. */
function cardOf(photo: Size, colourAt: (x: number, y: number) => number[], corners: Corners, {width, height}: Size) {
  const read = (area: Area) => {
    const rows = Array.from({length: area.height}, (_, y) =>
      Array.from({length: area.width}, (_, x) => [...colourAt(area.x + x, area.y + y), 0]),
    );
    return {...area, data: Uint8ClampedArray.from(rows.flat(2))};
  };
  const data = new Uint8ClampedArray(4 * width * height);
  straighten(photo, corners, read, {width, height, data});
  return Array.from({length: width * height}, (_, at) => [...data.subarray(4 * at, 4 * at + 4)]);
}

test('each pixel of a tilted card comes from where a pinhole camera saw it', () => {
  const seenAt = (u: number, v: number) => {
    const depth = 1 + 0.5 * u + 0.8 * v;
    return {x: (40 + 300 * u + 30 * v) / depth, y: (30 + 20 * u + 400 * v) / depth};
  };
  const corners = mapCorners(WHOLE_PHOTO, ({x: u, y: v}) => ({x: seenAt(u, v).x / 255, y: seenAt(u, v).y / 249}));
  const card = cardOf({width: 256, height: 250}, (x, y) => [x, y, 7], corners, {width: 16, height: 10});
  const misses = card.filter(([red, green, blue], at) => {
    const {x, y} = seenAt(((at % 16) + 0.5) / 16, (Math.floor(at / 16) + 0.5) / 10);
    return Math.abs(red! - x) > 0.501 || Math.abs(green! - y) > 0.501 || blue !== 7;
  });
  expect(misses).toEqual([]);
});

test.each([
  ['four pixels are blended by their nearness', {width: 2, height: 2}, [10, 30, 30, 90]],
  ['a photo of one row is not read beyond it', {width: 2, height: 1}, [40, 120, 40, 120]],
  ['nor one of a single pixel', {width: 1, height: 1}, [160, 160, 160, 160]],
])('%s', (_, photo, reds) => {
  const lastIsRed = (x: number, y: number) => [x === photo.width - 1 && y === photo.height - 1 ? 160 : 0, 0, 0];
  expect(cardOf(photo, lastIsRed, WHOLE_PHOTO, {width: 2, height: 2})).toEqual(reds.map((red) => [red, 0, 0, 255]));
});
