import {afterEach, expect, test, vi} from 'vitest';
import {startCamera} from './camera.ts';

afterEach(() => void vi.unstubAllGlobals());

/** The screen is left while the user is still being asked. */
async function leaveBefore(answer: () => unknown) {
  const screen = new AbortController();
  const getUserMedia = vi.fn(async () => {
    await Promise.resolve();
    return answer();
  });
  vi.stubGlobal('navigator', {mediaDevices: {getUserMedia}});
  const video = {play: async () => {}} as HTMLVideoElement;
  const started = startCamera(video, [{frameRate: 60}, {}], screen.signal);
  screen.abort();
  await started.catch(() => {});
  return {started, getUserMedia};
}

test('a camera that is granted after the screen was left is switched off', async () => {
  const track = {stop: vi.fn()};
  const {started} = await leaveBefore(() => ({getTracks: () => [track], getVideoTracks: () => [track]}));
  expect(track.stop).toHaveBeenCalled();
  await expect(started).rejects.toThrow();
});

test('a camera that is refused after the screen was left is not asked for again', async () => {
  const {getUserMedia} = await leaveBefore(() => Promise.reject(new Error('refused')));
  expect(getUserMedia).toHaveBeenCalledOnce();
});
