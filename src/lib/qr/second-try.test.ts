/*
 * Puts a fake reader behind `withSecondTry`. It knows a first try by the identity of `picture`,
 * since a second try gets a newly made, enlarged image.
 */
import {expect, test} from 'vitest';
import type {Pixels} from './reader.ts';
import {withSecondTry} from './second-try.ts';

const picture = {data: new Uint8ClampedArray(9 * 9 * 4), width: 9, height: 9};

function symbolAt(at: number) {
  const corner = {x: at, y: at};
  return {
    bytes: new Uint8Array(1),
    position: {topLeft: corner, topRight: corner, bottomLeft: corner, bottomRight: corner},
  };
}

test('a symbol that the second try finds has its corners in the camera’s own pixels', async () => {
  // Found at 6 in a picture enlarged 1.5 times, so at 4 in the original.
  const read = withSecondTry(async (image) => (image === picture ? undefined : symbolAt(6)));
  expect(await read(picture)).toEqual(symbolAt(4));
});

// Rationing needs both a good share of first tries and a run of misses. In the last row it lets
// one in four through; the tries made before it sets in lift the share to about 0.3.
test.each([
  ['all get one while it helps', {failEvery: 3, helps: true}, 1],
  ['all get one while nothing reads', {failEvery: 1, helps: false}, 1],
  ['few get one when it never helps and most pictures read', {failEvery: 3, helps: false}, 0.3],
])('of the pictures that fail their first try, %s', async (_, {failEvery, helps}, share) => {
  let firstTries = 0;
  let secondTries = 0;
  const read = withSecondTry(async (image: Pixels) => {
    if (image === picture) return ++firstTries % failEvery === 0 ? undefined : symbolAt(0);
    secondTries++;
    return helps ? symbolAt(0) : undefined;
  });
  for (let count = 0; count < 300; count++) await read(picture);
  // One decimal place means within 0.05.
  expect(secondTries / (300 / failEvery)).toBeCloseTo(share, 1);
});
