/** What the privacy editor adds to the OCR engine's own time, and whether it keeps up with a dragging mouse. */
import type {Page} from '@playwright/test';
import {bundle} from '../e2e/support/bundle.ts';
import {pick, pickFromDisk} from '../e2e/support/picking.ts';
import {makePicture} from '../e2e/support/pictures.ts';
import {chat, drawScreenshot} from '../e2e/support/screenshots.ts';
import {test, visit} from '../e2e/support/test.ts';
import {planTiles} from '../src/tools/image-privacy/scan/tiles.ts';
import {median, report} from './figures.ts';

const ADDRESS = '/en/tools/image-privacy/';

/**
 * Nothing needs to exist at this address: a route answers it with the worker built below. It lies
 * on the page's own origin, because a browser refuses a worker script from another one.
 */
const BARE_ENGINE = '/privacy-ocr/bare-engine.js';

/**
 * A worker that clocks the engine alone: its start and its reading. The pictures are prepared beforehand, since in raw
 * ones it would pass over the coloured bubbles and be done sooner for reading less.
 */
async function serveBareEngine(page: Page) {
  // The second argument of each bundle is the global name by which the handler calls it. The clock
  // starts after the pictures are prepared. The reader's start is awaited once, before forEach
  // begins, so the figure holds one start and then the reading of the pictures in turn.
  const body = `${await bundle('src/lib/ocr/word-reader.ts', 'engine')}
    ${await bundle('src/lib/ocr/dark-on-white.ts', 'paper')}
    onmessage = async ({data: pictures}) => {
      pictures.forEach(paper.makeDarkOnWhite);
      const start = performance.now();
      pictures.forEach(await engine.startWordReader());
      postMessage(performance.now() - start);
    };`;
  await page.context().route(`**${BARE_ENGINE}`, (route) => route.fulfill({contentType: 'text/javascript', body}));
}

/**
 * Copies the page's canvas, cuts it into the same tiles that the scan plans, leaving out those for
 * codes only, and hands them to a fresh worker. The duration comes from the worker's own clock, so
 * copying the pixels and sending them over isn't counted.
 */
const timeBareEngine = (page: Page) =>
  page.locator('canvas').evaluate(
    async (canvas: HTMLCanvasElement, {address, tiles}) => {
      const context = new OffscreenCanvas(canvas.width, canvas.height).getContext('2d', {willReadFrequently: true})!;
      context.drawImage(canvas, 0, 0);
      const worker = new Worker(address);
      worker.postMessage(tiles.map(({top, width, height}) => context.getImageData(0, top, width, height)));
      const {data} = await new Promise<MessageEvent<number>>((done) => worker.addEventListener('message', done));
      worker.terminate();
      return data;
    },
    {address: BARE_ENGINE, tiles: planTiles(chat).filter(({codesOnly}) => !codesOnly)},
  );

/**
 * Clicks and clocks inside the page, so that no round trip between the test and the browser is
 * counted. The look every 5 ms can make the figure late by about one such wait.
 */
const timeScan = (page: Page) =>
  page.getByRole('button', {name: 'Find sensitive details'}).evaluate(async (button: HTMLElement) => {
    const start = performance.now();
    button.click();
    while (!document.querySelector('.privacy-review')) await new Promise((later) => setTimeout(later, 5));
    return performance.now() - start;
  });

test('a 1080 × 2400 screenshot is scanned', async ({page, context}) => {
  const requested: string[] = [];
  // Listening has to begin before the visit, or files fetched during the page's load would be
  // missing from the count.
  context.on('request', (request) => requested.push(request.url()));
  await serveBareEngine(page);
  await visit(page, ADDRESS);
  await pick(page, (await drawScreenshot(page, 'chat.png', chat)).file);
  // The pointer rests on the button before the count, since a download begun by hovering would be
  // one before the press too.
  await page.getByRole('button', {name: 'Find sensitive details'}).hover();
  const early = requested.filter((address) => /privacy-ocr|\.wasm/.test(address));
  report('of the engine, loaded before the press', early.length, 'files', {atMost: 0});

  const [times, ratios]: [number[], number[]] = [[], []];
  while (times.length < 5) {
    const time = await timeScan(page);
    // The review has to go before the next round: timeScan waits for it to appear and would
    // otherwise finish at once.
    await page.getByRole('button', {name: 'Discard suggestions'}).click();
    times.push(time);
    // Each scan is divided by an engine run made right after it, so a machine that slows down
    // midway weighs on both. A scan of 1300 ms against 1000 ms of bare engine gives 1.3, just
    // within the limit.
    ratios.push(time / (await timeBareEngine(page)));
  }
  report('from the press to the suggestions', median(times), 'ms');
  report('against the engine’s own start and reading', median(ratios), 'times', {atMost: 1.3});
});

test('a box is dragged over a 4000 × 3000 photo', async ({page}) => {
  await visit(page, ADDRESS);
  await pickFromDisk(page, await makePicture(page, 'dusk.jpg', 4000, 3000, 'noise'));
  const photo = page.getByRole('img', {name: 'Edited image'});
  // Hovering scrolls the photo into view, which boundingBox doesn't do, and the mouse needs
  // coordinates inside the viewport.
  await photo.hover();
  const {x, y, width, height} = (await photo.boundingBox())!;
  const steps = 120;
  await page.mouse.move(x + 1, y + 1);
  await page.mouse.down();
  const start = performance.now();
  await page.mouse.move(x + width, y + height, {steps});
  // 120 moves in 2 seconds would be 60 a second; the limit of 50 allows them 2.4 seconds.
  report('outlines drawn', (steps * 1000) / (performance.now() - start), 'a second', {atLeast: 50});

  const release = performance.now();
  await page.mouse.up();
  // A frame callback runs before its frame is painted, so the second one shows that the first
  // frame after the release is done.
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  report('from the release to the black box', performance.now() - release, 'ms');
});
