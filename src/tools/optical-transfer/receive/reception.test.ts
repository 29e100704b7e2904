/*
 * Runs the reception against frames from the real sender, with the changes it publishes gathered
 * in a plain `screen` object. `sendBlocks` makes the frames and can alter their fields, while
 * `receive` returns `after`, which moves the clock and then hands in one code. Await each call
 * before the next, since the receiver takes one code at a time.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {type OpticalFrameFields, parseOpticalFrame, writeOpticalFrame} from '../../../files/optical/frame.ts';
import {createOpticalFountainSender} from '../../../files/optical/sender.ts';
import {NOTHING_RECEIVED, startReception} from './reception.ts';

// Only the performance clock is faked, so rates and intervals come out exact. Real timers keep
// running, which the `setTimeout` in the last test relies on.
beforeEach(() => void vi.useFakeTimers({toFake: ['performance']}));
afterEach(() => void vi.useRealTimers());

async function sendBlocks(count: number) {
  // A hundred bytes short of `count` blocks of 2200, which leaves room for what the envelope adds:
  // a count of 10 gives 21,900 bytes and still ten blocks. The values wrap at 256.
  const file = {name: 'a.bin', type: 'a/b', bytes: new Uint8Array(count * 2200 - 100).map((_, index) => index * 31)};
  const {frameAt} = await createOpticalFountainSender(file, 'global');
  const changed = (sequence: number, change: Partial<OpticalFrameFields>) =>
    writeOpticalFrame({...parseOpticalFrame(frameAt(sequence))!, ...change});
  return {file, frameAt, changed};
}

function receive(signal = new AbortController().signal) {
  // A copy, because the changes are written into it and the shared constant has to stay as it is
  // for the comparisons.
  const screen = {...NOTHING_RECEIVED};
  const accept = startReception((change) => Object.assign(screen, change), signal);
  const after = (milliseconds: number, bytes: Uint8Array) => {
    vi.advanceTimersByTime(milliseconds);
    return accept(bytes);
  };
  return {screen, after};
}

test('figures come with the first frame, then four times a second; other codes and repeats count for nothing', async () => {
  const {frameAt} = await sendBlocks(10);
  const {screen, after} = receive();
  await after(0, new TextEncoder().encode('https://example.com'));
  expect(screen).toEqual(NOTHING_RECEIVED);
  await after(900, frameAt(0));
  // The transfer rate is 4 frames × 2200 bytes / 1024.
  expect(screen).toMatchObject({received: 1, total: 10, effectiveFps: 4, transferRate: 8.59375});
  // One millisecond short of the quarter second, so the second block is in but not yet on screen.
  // The repeat 751 ms later brings the figures up to date without counting as a frame: two in one
  // second.
  await after(249, frameAt(1));
  expect(screen.received).toBe(1);
  await after(751, frameAt(1));
  expect(screen).toMatchObject({received: 2, effectiveFps: 2});
});

test.each<Partial<OpticalFrameFields>>([
  {sessionId: 7},
  {payloadHash: 7},
  {totalBytes: 21_000},
  {feedbackRelay: 'cn'},
  {feedbackToken: new Uint8Array(16).fill(7)},
])('a frame with %j is another session: progress and rates start anew', async (change) => {
  const {frameAt, changed} = await sendBlocks(10);
  const {screen, after} = receive();
  for (const sequence of [0, 1, 2]) await after(1000, frameAt(sequence));
  await after(60_000, changed(3, change));
  await after(1000, changed(4, change));
  expect(screen).toMatchObject({received: 2, effectiveFps: 2});
  // Going back to the first sender starts at 1, not 4, since only the latest session is kept.
  await after(1000, frameAt(5));
  expect(screen.received).toBe(1);
});

test('a file that fails its check is collected afresh, under a notice that can be read', async () => {
  const {file, frameAt, changed} = await sendBlocks(3);
  const {screen, after} = receive();
  // The middle block is all zeros, so three blocks are solved and assembled but the hash doesn't
  // match.
  for (const frame of [frameAt(0), changed(1, {block: new Uint8Array(2200)}), frameAt(2)]) await after(300, frame);
  expect(screen).toEqual({...NOTHING_RECEIVED, isInvalid: true});
  // The session was dropped with the failed file, so the same stream counts from 1 again. The
  // notice is still up after 3 seconds and gone after 6.
  await after(3000, frameAt(1));
  expect(screen).toMatchObject({received: 1, isInvalid: true});
  await after(3000, frameAt(2));
  expect(screen).toMatchObject({received: 2, isInvalid: false});
  await after(0, frameAt(0));
  expect(screen.file).toEqual(file);
});

test('a sound envelope is refused when the frames announce another', async () => {
  const {changed} = await sendBlocks(1);
  const {screen, after} = receive();
  // One block is the whole file, so this single frame already leads to the check, where the
  // announced hash of 7 doesn't fit.
  await after(0, changed(0, {payloadHash: 7}));
  expect(screen).toEqual({...NOTHING_RECEIVED, isInvalid: true});
});

test('a file whose check ends after the screen has closed is dropped', async () => {
  const {frameAt} = await sendBlocks(1);
  const life = new AbortController();
  const {screen, after} = receive(life.signal);
  // Queued before the frame is handed in, so that the abort comes while the check is still being
  // awaited.
  setTimeout(() => life.abort());
  await after(0, frameAt(0));
  expect(screen).toEqual(NOTHING_RECEIVED);
});
