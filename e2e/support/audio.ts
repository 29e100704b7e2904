/** An audio output that sounds nothing and notes what it is told, in milliseconds on the page's clock. */
import type {Page} from '@playwright/test';

type Recording = {tones: {hertz: number; startMs: number; lengthMs: number}[]; closedMs?: number};

/** Gives a function that reads one recording for each audio context that the page has opened. */
export async function recordAudio(page: Page) {
  await page.addInitScript(() => {
    const recordings: Recording[] = [];
    class FakeAudioContext {
      destination = {};
      openedAt = Date.now();
      recording: Recording = {tones: []};
      constructor() {
        recordings.push(this.recording);
      }
      get currentTime() {
        return (Date.now() - this.openedAt) / 1000;
      }
      createOscillator() {
        const frequency = {value: 440};
        let output: unknown;
        let start = Number.NaN;
        return {
          frequency,
          connect: (node: unknown) => (output = node),
          start: (at = this.currentTime) => (start = at),
          stop: (at: number) => {
            if (output !== this.destination) return;
            const [startMs, lengthMs] = [Math.round(start * 1000), Math.round((at - start) * 1000)];
            this.recording.tones.push({hertz: frequency.value, startMs, lengthMs});
          },
        };
      }
      async close() {
        this.recording.closedMs ??= Date.now() - this.openedAt;
      }
    }
    Object.assign(window, {AudioContext: FakeAudioContext, recordings});
  });
  return () => page.evaluate<Recording[]>('recordings');
}
