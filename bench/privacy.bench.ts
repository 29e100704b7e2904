/** What the privacy editor adds to the OCR engine's own time, and whether it keeps up with a dragging mouse. */
import {pick, pickFromDisk} from '../e2e/support/picking.ts';
import {makePicture} from '../e2e/support/pictures.ts';
import {chat, drawScreenshot} from '../e2e/support/screenshots.ts';
import {test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';

const ADDRESS = '/en/tools/image-privacy/';

/**
 * Runs in the worker ahead of its own script. The engine's time is its start, from the request for its files to its
 * instance, and every call into its WebAssembly; the QR reader's is not among it.
 */
function clockEngine() {
  const time = {asked: 0, start: 0, calls: 0, depth: 0};
  const timed =
    (call: (...values: unknown[]) => unknown) =>
    (...values: unknown[]) => {
      const start = time.depth++ === 0 && performance.now();
      try {
        return call(...values);
      } finally {
        time.depth--;
        if (start) time.calls += performance.now() - start;
      }
    };
  const {fetch: ownFetch, postMessage: ownPost} = self;
  const {instantiate} = WebAssembly;
  Reflect.set(self, 'fetch', (...request: Parameters<typeof fetch>) => {
    time.asked ||= performance.now();
    return ownFetch(...request);
  });
  Reflect.set(WebAssembly, 'instantiate', async (code: BufferSource, imports: WebAssembly.Imports) => {
    const {exports} = (await instantiate(code, imports)).instance;
    time.start = performance.now() - time.asked;
    const entries = Object.entries(exports).map(([name, one]) => [
      name,
      typeof one === 'function' ? timed(one as never) : one,
    ]);
    return {instance: {exports: Object.fromEntries(entries)}};
  });
  Reflect.set(self, 'postMessage', (reply: object) => ownPost({...reply, engineMs: time.start + time.calls}));
}

test('a 1080 × 2400 screenshot is scanned', async ({page, context}) => {
  let earlyRequests = 0;
  let isPressed = false;
  context.on('request', (request) => {
    if (!isPressed && /privacy-ocr|\.wasm/.test(request.url())) earlyRequests++;
  });
  await context.route('**/privacy-ocr/worker.js', async (route) =>
    route.fulfill({contentType: 'text/javascript', body: `(${clockEngine})();${await (await route.fetch()).text()}`}),
  );
  await visit(page, ADDRESS);
  await pick(page, (await drawScreenshot(page, 'chat.png', chat)).file);
  const watch = await page.evaluateHandle(() => {
    const run = {start: 0, end: 0, engineMs: 0};
    addEventListener('click', () => Object.assign(run, {start: performance.now(), end: 0}), true);
    new MutationObserver(() => {
      if (document.querySelector('.privacy-review')) run.end ||= performance.now();
    }).observe(document.body, {childList: true, subtree: true});
    window.Worker = class extends Worker {
      constructor(...values: ConstructorParameters<typeof Worker>) {
        super(...values);
        this.addEventListener('message', ({data}) => Object.assign(run, {engineMs: data.engineMs}));
      }
    };
    return run;
  });

  const rounds: {time: number; ratio: number}[] = [];
  while (rounds.length < 5) {
    await page.getByRole('button', {name: 'Find sensitive details'}).hover();
    isPressed = true;
    await page.getByRole('button', {name: 'Find sensitive details'}).click();
    await page.locator('.privacy-review').waitFor();
    const {start, end, engineMs} = await watch.jsonValue();
    rounds.push({time: end - start, ratio: (end - start) / engineMs});
    await page.getByRole('button', {name: 'Discard suggestions'}).click();
  }
  report('files of the engine loaded before the press', earlyRequests, 'files', {atMost: 0});
  report('from the press to the suggestions', median(rounds.map(({time}) => time)), 'ms');
  report('against the engine’s own start and reading', median(rounds.map(({ratio}) => ratio)), 'times', {atMost: 1.3});
});

test('a box is dragged over a 4000 × 3000 photo', async ({page}) => {
  await visit(page, ADDRESS);
  await pickFromDisk(page, await makePicture(page, 'dusk.jpg', 4000, 3000, 'noise'));
  const photo = page.getByRole('img', {name: 'Edited image'});
  await photo.hover();
  const {x, y, width, height} = (await photo.boundingBox())!;
  const steps = 120;
  await page.mouse.move(x + 1, y + 1);
  await page.mouse.down();
  const start = performance.now();
  await page.mouse.move(x + width, y + height, {steps});
  report('outlines drawn', (steps * 1000) / (performance.now() - start), 'a second', {atLeast: 50});

  const release = performance.now();
  await page.mouse.up();
  await page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn))));
  report('from the release to the black box', performance.now() - release, 'ms');
});
