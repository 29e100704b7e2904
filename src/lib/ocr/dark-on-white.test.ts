/*
 * Paints grey rectangles into a picture, runs `makeDarkOnWhite` over it and judges the single
 * pixel at (150, 30), which every stroke and the soft edge cover.
 */
import {expect, test} from 'vitest';
import {makeDarkOnWhite} from './dark-on-white.ts';

/**
 * Later patches paint over earlier ones.
 */
type Patch = [grey: number, left: number, top: number, width: number, height: number];

const [WIDTH, HEIGHT] = [400, 60];
const page: Patch = [240, 0, 0, WIDTH, HEIGHT];
/**
 * Wider than the widest writing, so it turns white only if it is recognised as ground.
 */
const bubble: Patch = [100, 100, 10, 290, 40];

// biome-ignore format: a table
test.each<[string, Patch[], 'dark' | 'white']>([
  ['a dark stroke on the page', [page, [20, 148, 22, 5, 16]], 'dark'],
  ['a light stroke in a dark bubble', [page, bubble, [255, 148, 22, 5, 16]], 'dark'],
  ['a stroke that touches its underline', [page, [20, 148, 22, 5, 16], [20, 100, 38, 250, 4]], 'dark'],
  ['the bubble itself', [page, bubble], 'white'],
  ['its soft edge', [page, [170, 150, 10, 1, 40], [100, 151, 10, 200, 40]], 'white'],
])('%s comes out', (_, patches, expected) => {
  const data = new Uint8ClampedArray(4 * WIDTH * HEIGHT);
  const at = (x: number, y: number) => 4 * (y * WIDTH + x);
  for (const [grey, left, top, width, height] of patches) {
    for (let y = top; y < top + height; y++) data.fill(grey, at(left, y), at(left + width, y));
  }
  makeDarkOnWhite({data, width: WIDTH, height: HEIGHT});
  const grey = data[at(150, 30)]!;
  // Anything between dark and white gives false and fails. The stroke of 20 on 240 becomes 21: its
  // ink is 220/240.
  expect(grey === 255 ? 'white' : grey < 50 && 'dark').toBe(expected);
});
