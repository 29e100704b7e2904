/*
 * Checks the sizing rule against one base load with single changes, and the meter that supplies
 * its figures.
 */
import {expect, test} from 'vitest';
import {chooseDecoderPoolSize, PoolLoadMeter} from './pool-size.ts';

test.each([
  ['shrinks when fewer workers keep up', {current: 3, averageDecodeMs: 20, cameraFps: 30, busyRatio: 0.02}, 2],
  ['grows when pictures are dropped', {}, 3],
  ['takes an unknown camera for a quick one', {cameraFps: 0}, 3],
  ['stays when decoding is not what drops them', {averageDecodeMs: 10}, 2],
  ['stays on too few samples', {sampleCount: 7}, 2],
  ['never has more than four', {current: 5, averageDecodeMs: 200}, 4],
  ['never has fewer than two', {averageDecodeMs: 1, busyRatio: 0}, 2],
])('the pool %s', (_, change, size) => {
  // Unchanged, this load grows the pool: two workers at 40 ms manage 2 × 1000 / 40 = 50 pictures a
  // second, less than 1.15 × 60 = 69, and a busy share of 0.1 is over 0.08.
  const load = {current: 2, averageDecodeMs: 40, cameraFps: 60, busyRatio: 0.1, sampleCount: 10};
  expect(chooseDecoderPoolSize({...load, ...change})).toBe(size);
});

test('the load is that since the last look', () => {
  const meter = new PoolLoadMeter();
  for (const wasSubmitted of [true, true, true, false]) meter.countPicture(wasSubmitted);
  // The 0 stands for a failed worker's picture and isn't a sample, so the average is (10 + 30) /
  // 2.
  for (const milliseconds of [10, 30, 0]) meter.countDecode(milliseconds);
  expect(meter.take()).toEqual({averageDecodeMs: 20, busyRatio: 0.25, sampleCount: 2});
  expect(meter.take()).toEqual({averageDecodeMs: 0, busyRatio: 0, sampleCount: 0});
});
