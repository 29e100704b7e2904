/*
 * Checks the pace, numbering and failure of startPlayback without a display or real time. The play
 * helper replaces the clock and requestAnimationFrame, and its refresh moves the time on and fires
 * the waiting callback by hand, so each test decides how fast the display is. Stubs are removed
 * after every test.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {type Stream, startPlayback} from './playback.ts';

// A frame stands for its own raster, so that a test can tell which one was drawn.
vi.mock('../../../files/optical/raster.ts', () => ({createOpticalQrRaster: (frame: number) => frame}));
afterEach(() => void vi.unstubAllGlobals());

/**
 * The cast is enough because playback reads only sequence and frameAt here, the raster being
 * mocked.
 */
const streamFrom = (sequence: number, frameAt = (sequence: number) => sequence) =>
  ({sequence, sender: {frameAt}}) as unknown as Stream;

function play(stream: Stream) {
  let now = 0;
  let waiting: FrameRequestCallback | undefined;
  vi.stubGlobal('performance', {now: () => now});
  vi.stubGlobal('requestAnimationFrame', (callback: FrameRequestCallback) => (waiting = callback));
  const drawn: unknown[] = [];
  const [onShown, onFailure] = [vi.fn(), vi.fn()];
  const run = new AbortController();
  startPlayback(stream, {draw: (raster) => drawn.push(raster), onShown, onFailure}, run.signal);
  /** Tells how many frames those refreshes showed. */
  const refresh = (times: number, hertz = 60) => {
    const before = drawn.length;
    for (let count = 0; count < times; count++) {
      now += 1000 / hertz;
      const callback = waiting;
      // Emptied before the call, since the callback puts its successor into the same slot.
      waiting = undefined;
      callback?.(now);
    }
    return drawn.length - before;
  };
  return {drawn, refresh, stop: () => run.abort(), onShown, onFailure};
}

test.each([
  [60, 45],
  [120, 45],
  [30, 30],
])('a display of %i Hz shows %i frames a second', (hertz, fps) => {
  const {refresh, onShown} = play(streamFrom(0));
  expect(Math.round(refresh(10 * hertz, hertz) / 10)).toBe(fps);
  expect(onShown.mock.calls[0]).toEqual([1]);
  // Ten seconds at one report per 250 ms make 40 at most.
  expect(onShown.mock.calls.length).toBeLessThanOrEqual(40);
});

test('a short delay is made up for, a long one is not', () => {
  const {refresh} = play(streamFrom(0));
  // The first refresh comes after 70 ms, some 48 ms behind the pace and within the limit of about
  // 67, so the next eight refreshes all show a frame.
  expect(refresh(1, 1000 / 70) + refresh(8)).toBe(9);
  // Two seconds late is past the limit: one frame is shown and the pace starts anew from there.
  expect(refresh(1, 0.5)).toBe(1);
  expect(refresh(61)).toBe(45);
});

test('numbers go on after a pause, and start again after the last', () => {
  const stream = streamFrom(0xfffffffe);
  const first = play(stream);
  first.refresh(3, 30);
  first.stop();
  first.refresh(3, 30);
  expect(first.drawn).toEqual([0xfffffffe, 0xffffffff, 0]);
  const second = play(stream);
  second.refresh(1);
  // Frames 1 and 2 were already prepared when the first run stopped, so the second begins at 3.
  expect(second.drawn).toEqual([3]);
});

test('a frame that cannot be made ends the run', () => {
  const {refresh, onFailure} = play(
    streamFrom(0, (sequence) => {
      if (sequence === 3) throw new Error('out of memory');
      return sequence;
    }),
  );
  // Frame 3 is made right after frame 1 is shown, so frame 2 is ready but never drawn.
  expect(refresh(60)).toBe(2);
  expect(onFailure).toHaveBeenCalledOnce();
});
