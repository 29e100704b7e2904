import {expect, test} from 'vitest';
import {coveredArea, mapRectToSources} from './redaction.ts';
import {computeStitchLayout} from './stitch-layout.ts';
import {type SourceShape, sourcesOf} from './test-sources.ts';

const layoutOf = (...shapes: SourceShape[]) => computeStitchLayout(sourcesOf(...shapes))!;
const pair = layoutOf([1080, 2400], [1080, 2400, 50]);

test('an area across a seam is split between the images, in their untrimmed rows', () => {
  expect(mapRectToSources(pair, {x: 1500, y: 2300}, {x: 100, y: 2500})).toEqual([
    {sourceId: 0, left: 100, right: 1080, top: 2300, bottom: 2400},
    {sourceId: 1, left: 100, right: 1080, top: 50, bottom: 150},
  ]);
});

test('on a reduced picture every partly covered pixel is taken in', () => {
  const reduced = layoutOf(...Array(10).fill([1080, 2400]));
  expect(mapRectToSources(reduced, {x: 10.2, y: 10.2}, {x: 20.7, y: 20.7})).toEqual([
    {sourceId: 0, left: 15, right: 31, top: 15, bottom: 31},
  ]);
});

test.each([
  ['without width', 5, 5, 5, 90],
  ['without height', 5, 5, 90, 5],
  ['beside the picture', 1080, 5, 1200, 90],
  ['below it', 5, 4750, 90, 5000],
])('an area %s covers nothing', (_, x0, y0, x1, y1) => {
  expect(mapRectToSources(pair, {x: x0, y: y0}, {x: x1, y: y1})).toEqual([]);
});

// biome-ignore format: a table
test.each<[string, SourceShape[], object | undefined]>([
  ['as drawn at natural size', [[100, 100], [100, 100]], {x: 20, y: 110, width: 10, height: 30}],
  ['cut by a trim', [[100, 100], [100, 100, 30]], {x: 20, y: 100, width: 10, height: 10}],
  ['not at all when trimmed away', [[100, 100], [100, 100, 40]], undefined],
  ['not at all without its image', [[100, 100]], undefined],
  ['larger when enlarged', [[250, 100], [100, 100]], {x: 47, y: 122, width: 31, height: 81}],
  ['larger, but within its strip', [[250, 100], [100, 100, 10, 60]], {x: 47, y: 100, width: 31, height: 75}],
])('a box is painted %s', (_, shapes, area) => {
  expect(coveredArea(layoutOf(...shapes), {sourceId: 1, left: 20, right: 30, top: 10, bottom: 40})).toEqual(area);
});
