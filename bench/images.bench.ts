/** What the image tools add to the time that the browser needs for a 12-megapixel photo anyway. */
import type {Page} from '@playwright/test';
import {spyOnCanvases} from '../e2e/support/canvas-spy.ts';
import {pick} from '../e2e/support/picking.ts';
import {makePicture} from '../e2e/support/pictures.ts';
import {test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';

type Span = {start: number; end: number};

/** Clocks the page from the next pick to its result, with the long tasks and the browser's own calls in between. */
const watchRun = (page: Page) =>
  page.evaluateHandle(() => {
    // One object is filled by all the observers below, and the test copies it out when the result
    // is there.
    const run = {start: 0, end: 0, tasks: [] as Span[], calls: [] as Span[]};
    // Listening in the capture phase on the window sets the start before the input's own handlers
    // begin their work.
    addEventListener('change', () => Object.assign(run, {start: performance.now()}), true);
    new MutationObserver(() => {
      if (document.querySelector('.result-card')) run.end ||= performance.now();
    }).observe(document.body, {childList: true, subtree: true});
    // Browsers report only tasks of more than 50 ms under this type, so a smooth run leaves the
    // list empty.
    new PerformanceObserver((list) => {
      run.tasks.push(
        ...list.getEntries().map(({startTime, duration}) => ({start: startTime, end: startTime + duration})),
      );
    }).observe({type: 'longtask'});

    // Replaces a method by one that notes when each call began and ended. It returns nothing,
    // which suits the two methods below, as neither has a result. For toBlob this covers only the
    // call itself, not the encoding that goes on after it returns.
    const timed = (owner: object, name: string) => {
      const call = Reflect.get(owner, name);
      Reflect.set(owner, name, function (this: unknown, ...values: unknown[]) {
        const start = performance.now();
        call.apply(this, values);
        run.calls.push({start, end: performance.now()});
      });
    };
    timed(CanvasRenderingContext2D.prototype, 'drawImage');
    timed(HTMLCanvasElement.prototype, 'toBlob');
    return run;
  });

const total = (spans: Span[]) => spans.reduce((sum, {start, end}) => sum + end - start, 0);

/**
 * Cuts each span to the part inside the other before adding up. For a task from 100 to 180, calls
 * from 90 to 120 and from 150 to 200 count 20 + 30 = 50 ms. Calls nested in one another would
 * count twice.
 */
const overlap = (spans: Span[], within: Span) =>
  total(
    spans
      .filter(({start, end}) => end > within.start && start < within.end)
      .map(({start, end}) => ({start: Math.max(start, within.start), end: Math.min(end, within.end)})),
  );

test('a noisy 4000 × 3000 photo to 200 KB', async ({page}) => {
  const photo = await makePicture(page, 'dusk.jpg', 4000, 3000, 'noise');
  const spy = await spyOnCanvases(page);
  const rounds: Record<'time' | 'encoding' | 'count' | 'longest' | 'own', number>[] = [];
  while (rounds.length < 5) {
    await visit(page, '/en/tools/image-compress/');
    await page.getByRole('button', {name: '200 KB'}).click();
    // A visit discards what was patched into the page before, so the watch is set up anew in each
    // round, after the visit and before the pick.
    const watch = await watchRun(page);
    await pick(page, photo);
    await page.locator('.result-card').waitFor();
    const run = await watch.jsonValue();
    const encodings = await spy.encodings();
    const tasks = run.tasks.filter(({start}) => start >= run.start);
    // The leading 0 keeps a round without long tasks from giving -Infinity. A task of 130 ms that
    // spends 100 ms in drawImage counts as 130 for the longest and 30 for the page's own.
    rounds.push({
      time: run.end - run.start,
      encoding: total(encodings),
      count: encodings.length,
      longest: Math.max(0, ...tasks.map((task) => total([task]))),
      own: Math.max(0, ...tasks.map((task) => total([task]) - overlap(run.calls, task))),
    });
  }

  const typical = (figure: (round: (typeof rounds)[number]) => number) => median(rounds.map(figure));
  report(
    'from the pick to the result',
    typical(({time}) => time),
    'ms',
  );
  report(
    'encodings',
    typical(({count}) => count),
    'in all',
  );
  // The ratio is taken within each round before the median, so a slow round is compared with its
  // own encodings.
  report(
    'against the encodings alone',
    typical(({time, encoding}) => time / encoding),
    'times',
    {atMost: 1.3},
  );
  report(
    'longest hold of the page',
    typical(({longest}) => longest),
    'ms',
  );
  report(
    'longest hold outside drawing and encoding calls',
    typical(({own}) => own),
    'ms',
    {atMost: 50},
  );
});

test('a drag across the crop preview of that photo', async ({page}) => {
  const photo = await makePicture(page, 'dusk.jpg', 4000, 3000, 'noise');
  await visit(page, '/en/tools/image-crop/');
  await pick(page, photo);
  const {x, y, width, height} = (await page.locator('.crop-preview').boundingBox())!;
  const steps = 60;
  await page.mouse.move(x + 1, y + 1);
  await page.mouse.down();
  const start = performance.now();
  await page.mouse.move(x + width, y + height, {steps});
  report('moves drawn', (steps * 1000) / (performance.now() - start), 'a second');
});
