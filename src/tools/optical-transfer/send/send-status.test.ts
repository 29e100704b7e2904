/*
 * Checks how a count of shown frames turns into a loop, a place within it and a percentage.
 */
import {expect, test} from 'vitest';
import {playbackLoopPosition} from './send-status.ts';

// Ten blocks make ceil(11.5) = 12 frames a loop, so 27 frames are two loops and 3 more: 25
// percent.
test.each([
  [0, 1, {loop: 1, frame: 0, length: 2, progress: 0}],
  [2, 1, {loop: 1, frame: 2, length: 2, progress: 100}],
  [3, 1, {loop: 2, frame: 1, length: 2, progress: 50}],
  [27, 10, {loop: 3, frame: 3, length: 12, progress: 25}],
])('after %i frames of a file of %i blocks', (shownFrames, blocks, position) => {
  expect(playbackLoopPosition(shownFrames, blocks)).toEqual(position);
});
