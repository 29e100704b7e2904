import {expect, test} from 'vitest';
import {layOutPage} from './page-layout.ts';

test.each([
  [4000, 3000, 'a4', 24, [841.89, 595.28], [56.09, 24, 729.71, 547.28]],
  [1000, 1000, 'a4', 24, [595.28, 841.89], [24, 147.305, 547.28, 547.28]],
  [500, 400, 'a4', 0, [841.89, 595.28], [48.895, 0, 744.1, 595.28]],
  [4000, 3000, 'original', 24, [3000, 2250], [32, 24, 2936, 2202]],
  [30_000, 1000, 'original', 0, [14_400, 480], [0, 0, 14_400, 480]],
  [40, 40, 'original', 48, [30, 30], [14.5, 14.5, 1, 1]],
] as const)('%i × %i pixels on %s with a margin of %i', (width, height, pageSize, margin, size, rectangle) => {
  const {page, place} = layOutPage({width, height}, {pageSize, margin});
  expect([page.width, page.height, place.x, place.y, place.width, place.height]).toEqual(
    [...size, ...rectangle].map((points) => expect.closeTo(points)),
  );
});
