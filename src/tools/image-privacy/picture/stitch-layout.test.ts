/*
 * Checks the common width, the total height and the strips' places, with sources that have a size
 * but no pixels. The searched width is the largest that keeps within both limits: ten shots give
 * 734 × 16,310, while 735 would pass 12,000,000 pixels.
 */
import {expect, test} from 'vitest';
import {computeStitchLayout} from './stitch-layout.ts';
import {type SourceShape, sourcesOf} from './test-sources.ts';

const shot: SourceShape = [1080, 2400];

// biome-ignore format: a table
test.each<[string, SourceShape[], number, number, boolean]>([
  ['one screenshot keeps its size', [shot], 1080, 2400, false],
  ['a narrower one is enlarged', [[720, 1600], shot], 1080, 4800, false],
  ['trims shorten the strips', [[1170, 2532, 0, 300], [1170, 2532, 300]], 1170, 4464, false],
  ['too many pixels', Array(10).fill(shot), 734, 16_310, true],
  ['too tall', [[1000, 40_000]], 409, 16_360, true],
  ['too wide', [[20_000, 500]], 16_384, 410, true],
  ['a strip keeps one row', [[40_000, 1]], 16_384, 1, true],
])('%s', (_, shapes, width, height, scaled) => {
  const layout = computeStitchLayout(sourcesOf(...shapes))!;
  expect(layout).toMatchObject({width, height, scaled});
  // Equal shares hold only because the strips within each case are equally tall.
  expect(layout.strips.map(({y}) => y)).toEqual(shapes.map((_, index) => (index * height) / shapes.length));
});

test('there is no layout without images, or when one column is already too tall', () => {
  expect(computeStitchLayout([])).toBeNull();
  // Even at width 1 the strip has 20,000 rows, over the 16,384 allowed.
  expect(computeStitchLayout(sourcesOf([1, 20_000]))).toBeNull();
});
