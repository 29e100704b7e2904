/*
 * Pins the numbers of the centred crop and the order in which guidance is chosen.
 */
import {expect, test} from 'vitest';
import {captureSquare, scanGuidance} from './aiming.ts';

// 0.88 × 1080 is 950.4, so the side is 950, x is (1920 − 950) / 2 = 485, and reading is capped at
// 800.
test.each([
  [1920, 1080, {x: 485, y: 65, side: 950, outputSide: 800}],
  [480, 640, {x: 29, y: 109, side: 422, outputSide: 422}],
])('the square of a %i × %i picture', (width, height, square) => {
  expect(captureSquare(width, height)).toEqual(square);
});

// Size is judged before age: 5000 ms without a symbol still gives "too-close".
test.each([
  [0.5, 100, 'too-far'],
  [0.95, 5000, 'too-close'],
  [0.7, 1500, 'focus'],
  [0.7, 500, 'aligned'],
  [undefined, 5000, 'searching'],
])('a symbol of size %s, seen %i ms ago: %s', (ratio, elapsed, guidance) => {
  expect(scanGuidance(ratio, elapsed)).toBe(guidance);
});
