/*
 * Times how a 10 MiB picture is wrapped for sending and drawn as frames, at normal speed and
 * slowed four times, and measures the memory that handing over a 100 MiB blob takes. The work runs
 * inside the page through the handle from openFiles, and the figures come back to be printed by
 * report, so a missed goal fails nothing.
 */
import {openFiles} from '../e2e/harness/open-files.ts';
import {heldBytes} from '../e2e/support/memory.ts';
import {attachPhone} from '../e2e/support/phone.ts';
import {test} from '../e2e/support/test.ts';
import {median, report, slowDown} from './figures.ts';

const MEBIBYTE = 1024 * 1024;

for (const [rate, frameGoal] of [
  [1, 4],
  [4, 16],
] as const) {
  test(`sending 10 MiB to a computer at ${rate} × slowdown`, async ({page}) => {
    const files = await openFiles(page);
    await slowDown(page, rate);
    const {ready, frames} = await files.evaluate(async ({noise, loadCodec}, size) => {
      const {createOpticalFountainSender, createOpticalQrRaster} = await loadCodec();
      const blob = noise(size, 'image/png');
      const start = performance.now();
      // The clock is already running here but was not while the noise was made, so reading the
      // blob counts and producing it does not.
      const bytes = new Uint8Array(await blob.arrayBuffer());
      const sender = await createOpticalFountainSender({name: 'a.png', type: blob.type, bytes}, 'global');
      const ready = performance.now() - start;

      const context = new OffscreenCanvas(200, 200).getContext('2d')!;
      // Frames that combine blocks cost the most.
      const frames = Array.from({length: 300}, (_, index) => {
        const start = performance.now();
        const {pixels, size} = createOpticalQrRaster(sender.frameAt(sender.sourceBlockCount + index));
        context.putImageData(new ImageData(pixels, size), 0, 0);
        return performance.now() - start;
      });
      return {ready, frames};
    }, 10 * MEBIBYTE);

    report(`envelope of 10 MiB ready, ${rate} ×`, ready, 'ms', rate === 1 ? {atMost: 1000} : undefined);
    report(`frame drawn, median, ${rate} ×`, median(frames), 'ms', {atMost: frameGoal});
    // Of 300 sorted times, index 0.95 × 300 = 285 leaves 14 slower ones above it.
    report(`frame drawn, 95th percentile, ${rate} ×`, frames.toSorted((a, b) => a - b)[285]!, 'ms');
  });
}

test('handing 100 MiB to the phone', async ({page}) => {
  const phone = await attachPhone(page, 'android');
  const files = await openFiles(page);
  const blob = await files.evaluateHandle(({noise}, size) => noise(size), 100 * MEBIBYTE);
  // Read once the blob exists, so that growth shows what the hand-over adds to it.
  const before = await heldBytes(page);
  const append = phone.native.appendFileShareChunk;
  const growth: number[] = [];
  phone.native.appendFileShareChunk = async (piece) => {
    append(piece);
    growth.push((await heldBytes(page)) - before);
  };
  await files.evaluate(({saveOutputFile}, blob) => saveOutputFile(blob, 'large.bin'), blob);
  report('memory held at the first piece', growth[0]! / MEBIBYTE, 'MiB');
  report(`most memory held at any of ${growth.length} pieces`, Math.max(...growth) / MEBIBYTE, 'MiB');
});
