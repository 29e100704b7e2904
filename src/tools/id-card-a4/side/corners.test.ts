import {expect, test} from 'vitest';
import {type Corners, moveIdCardCorner, turnCornersRight, WHOLE_PHOTO} from './corners.ts';

const cornersAt = (...points: [number, number][]) => points.map(([x, y]) => ({x, y})) as unknown as Corners;

test.each([
  ['inwards', 0, {x: 0.2, y: 0.3}, {x: 0.2, y: 0.3}],
  ['off the photo', 2, {x: 1.4, y: 0.6}, {x: 1, y: 0.6}],
  ['off it on both axes', 0, {x: -1, y: -1}, {x: 0, y: 0}],
  ['just short of the diagonal', 0, {x: 0.4999, y: 0.4999}, {x: 0.4999, y: 0.4999}],
  ['all but onto the diagonal', 0, {x: 0.49999, y: 0.49999}, undefined],
  ['past the diagonal', 3, {x: 0.8, y: 0.2}, undefined],
  ['onto its neighbour', 1, {x: 2, y: 2}, undefined],
  ['to no point at all', 1, {x: 0.5, y: NaN}, undefined],
])('a corner moved %s', (_, index, point, landing) => {
  expect(moveIdCardCorner(WHOLE_PHOTO, index, point)).toEqual(landing && WHOLE_PHOTO.with(index, landing));
});

test('turned corners keep their places on the photo, and start at the top left again', () => {
  expect(turnCornersRight(cornersAt([0.125, 0.25], [0.875, 0.125], [0.75, 0.875], [0.25, 0.75]))).toEqual(
    cornersAt([0.25, 0.25], [0.75, 0.125], [0.875, 0.875], [0.125, 0.75]),
  );
});
