/** The optical transfer: how fast frames are shown and read, how many it takes, and whether the page stays usable. */
import {randomBytes} from 'node:crypto';
import {writeFile} from 'node:fs/promises';
import type {Page} from '@playwright/test';
import {test} from '../e2e/support/camera.ts';
import {HEIGHT, POOR_SHOT, setUpCamera, WIDTH} from '../e2e/support/filming.ts';
import {openHarness} from '../e2e/support/harness.ts';
import {asSeenAt, codeOf, openRole} from '../e2e/support/optical.ts';
import {MAX_OPTICAL_FILE_BYTES} from '../src/files/optical/envelope.ts';
import {createOpticalFountainSender, type OpticalFountainSender} from '../src/files/optical/sender.ts';
import {createOpticalFountainReceiver} from '../src/tools/optical-transfer/receive/receiver.ts';
import {report, slowDown} from './figures.ts';

const largest = randomBytes(MAX_OPTICAL_FILE_BYTES);
const newSender = () =>
  createOpticalFountainSender({name: 'a.bin', type: '', bytes: new Uint8Array(largest)}, 'global');
const firstCodes = ({frameAt}: OpticalFountainSender, length: number) =>
  Array.from({length}, (_, sequence) => codeOf(frameAt(sequence)));

/** The frames that a receiver needs when it starts at a frame and misses a share of those that follow. */
async function framesUntilComplete({frameAt}: OpticalFountainSender, start: number, loss: number) {
  const receiver = createOpticalFountainReceiver();
  const frames: Uint8Array[] = [];
  for (let sequence = start; ; sequence++) {
    if (Math.random() < loss) continue;
    frames.push(frameAt(sequence));
    if ((await receiver.accept(frames.at(-1)!)).kind === 'complete') return frames;
  }
}

/** Gives the function that tells the longest time since then in which the page could run no timer. */
async function watchStalls(page: Page) {
  const watch = await page.evaluateHandle(() => {
    const watch = {longest: 0, last: performance.now()};
    setInterval(() => {
      watch.longest = Math.max(watch.longest, performance.now() - watch.last);
      watch.last = performance.now();
    });
    return watch;
  });
  return () => watch.evaluate(({longest}) => longest);
}

for (const rate of [1, 4]) {
  test(`the sender at ${rate} × slowdown`, async ({page}, testInfo) => {
    // From the disk, as a user's file comes: a buffer would reach the page as text, and leave it garbage to collect.
    const path = testInfo.outputPath('a.bin');
    await writeFile(path, largest);
    await openRole(page, 'send');
    await page.getByLabel('Choose file').setInputFiles(path);
    const counter = page.getByText(/^\d+ \/ \d+ frames$/);
    await counter.waitFor();
    await slowDown(page, rate);
    const fps = await counter.evaluate(async (element) => {
      const nextCount = async () => {
        await new Promise((changed) =>
          new MutationObserver(changed).observe(element, {characterData: true, subtree: true}),
        );
        return {frames: Number.parseInt(element.textContent, 10), time: performance.now()};
      };
      const first = await nextCount();
      await new Promise((done) => setTimeout(done, 10_000));
      const last = await nextCount();
      return (1000 * (last.frames - first.frames)) / (last.time - first.time);
    });
    // Frames are counted whole and drawn at refreshes, so a steady 45 reads as 44.8 to 45.2.
    report(`Sender, ${rate} × slowdown`, fps, 'frames/s', {atLeast: 44.8});
  });
}

for (const [pictures, shot, goal] of [
  ['sharp pictures', {}, {atLeast: 60}],
  ['tilted, blurred and noisy pictures', {turn: 5, tilt: 0.06, blur: 3, noise: 12}, {atLeast: 60}],
  ['pictures that all take the second try', POOR_SHOT, undefined],
] as const) {
  test(`two workers on ${pictures}`, async ({page}) => {
    const film = setUpCamera(161, shot);
    const filmed = firstCodes(await newSender(), 12).map((code) => Buffer.from(film(code)).toString('base64'));
    const module = new URL('../e2e/harness/decoder-pool.ts', import.meta.url);
    const harness = await openHarness<typeof import('../e2e/harness/decoder-pool.ts')>(page, module);
    const run = await harness.evaluateHandle(({loadFilm}, film) => loadFilm(film), {
      width: WIDTH,
      height: HEIGHT,
      pictures: filmed,
    });
    const longestStall = await watchStalls(page);
    report(`Two workers, ${pictures}`, await run.evaluate((run) => run(2, 5)), 'frames/s', goal);
    report('  longest stall of the page', await longestStall(), 'ms', {atMost: 50});
  });
}

test('the receiver behind a camera of 60 pictures a second', async ({page, camera}) => {
  await camera.record(asSeenAt(60, firstCodes(await newSender(), 225)));
  await openRole(page, 'receive');
  await page.getByText('Receiving', {exact: true}).waitFor();
  const longestStall = await watchStalls(page);
  await page.waitForTimeout(4000);
  report(
    'Frames read of the 45 shown',
    Number(await page.locator('.optical-rates strong').first().textContent()),
    'frames/s',
  );
  report('  longest stall of the page', await longestStall(), 'ms', {atMost: 50});
});

test('frames needed when 30 % are lost', async () => {
  const RUNS = 20;
  let sum = 0;
  for (let run = 0; run < RUNS; run++) {
    const sender = await newSender();
    sum += (await framesUntilComplete(sender, 0, 0.3)).length / sender.sourceBlockCount;
  }
  report('Frames received for 10 MiB at 30 % loss', sum / RUNS, '× blocks', {atMost: 1.4});
});

/** The worst case: a receiver that comes late sees only combinations, and the last one solves nearly all blocks. */
test('the end of a 10 MiB file', async ({page, camera}) => {
  const sender = await newSender();
  const frames = await framesUntilComplete(sender, sender.sourceBlockCount, 0);
  await camera.record([codeOf(randomBytes(2247))]);
  await page.route('**/frames', (route) => route.fulfill({body: Buffer.concat(frames)}));
  // Filming them would take two minutes, so the frames reach the screen as answers of one of its workers.
  await page.addInitScript(() => {
    window.Worker = new Proxy(Worker, {
      construct: (Real, [address, options]) => Object.assign(window, {worker: new Real(address, options)}).worker,
    });
  });
  await openRole(page, 'receive');
  await page.getByText('QR is fully inside the frame').waitFor();
  const stream = await page.evaluateHandle(async () => new Uint8Array(await (await fetch('/frames')).arrayBuffer()));
  const longestStall = await watchStalls(page);
  const wait = await stream.evaluate(async (stream, length) => {
    const {worker} = window as unknown as {worker: Worker};
    for (let start = 0; start < stream.length; start += length) {
      if (start % (4 * length) === 0) await new Promise((done) => setTimeout(done));
      const data = {type: 'result', id: -1, bytes: stream.slice(start, start + length), decodeMs: 0};
      worker.dispatchEvent(new MessageEvent('message', {data}));
    }
    const lastFrame = performance.now();
    while (!document.querySelector('.output-actions')) await new Promise(requestAnimationFrame);
    return performance.now() - lastFrame;
  }, frames[0]!.length);
  report('Longest stall of the page while 10 MiB are decoded and checked', await longestStall(), 'ms', {atMost: 50});
  report('From the last frame to the offer to save', wait, 'ms', {atMost: 2000});
});
