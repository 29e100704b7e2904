import {expect, test} from 'vitest';
import {isWithinBounds, proportionalSize} from './target-size.ts';

test.each([
  ['width', 1334, 1334, 1001],
  ['height', 1001, 1335, 1001],
  ['width', 0, 0, 1],
  ['height', 12_000, 16_000, 12_000],
] as const)('a %s of %i makes 4000 × 3000 into %i × %i', (side, length, width, height) =>
  expect(proportionalSize({width: 4000, height: 3000}, side, length)).toEqual({width, height}),
);

test.each([
  [1, 1, true],
  [12_000, 3333, true],
  [8000, 5000, true],
  [12_000, 3334, false],
  [1, 12_001, false],
  [0, 100, false],
  [100.5, 100, false],
])('%d × %d is within bounds: %s', (width, height, verdict) => expect(isWithinBounds({width, height})).toBe(verdict));
