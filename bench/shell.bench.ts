import {gzipSync} from 'node:zlib';
import type {Page} from '@playwright/test';
import {test, visit} from '../e2e/support/test.ts';
import {locales} from '../src/lib/locales.ts';
import {median, report, slowDown} from './figures.ts';

/** All that a page has loaded as script once it is ready, each file gzipped by itself, in kB. */
async function scriptWeight(page: Page, address: string) {
  await visit(page, address);
  const files = await page.evaluate(() => performance.getEntriesByType('resource').map(({name}) => name));
  let bytes = 0;
  for (const file of files.filter((name) => name.endsWith('.js'))) {
    bytes += gzipSync(await (await page.request.get(file)).body()).length;
  }
  return bytes / 1000;
}

test('script weight, in the heaviest language', async ({page}) => {
  const weights = [];
  for (const {slug} of locales) {
    const home = await scriptWeight(page, `/${slug}/`);
    weights.push({home, more: (await scriptWeight(page, `/${slug}/tools/base64/`)) - home});
  }
  report('home page', Math.max(...weights.map(({home}) => home)), 'kB', {atMost: 95});
  report('a plain tool page, more than that', Math.max(...weights.map(({more}) => more)), 'kB', {atMost: 10});
});

test('time to ready at 6 × slowdown, with nothing cached', async ({browser}) => {
  for (const address of ['/en/', '/en/tools/', '/en/tools/base64/']) {
    const times = [];
    for (let run = 0; run < 5; run++) {
      const page = await browser.newPage();
      await slowDown(page, 6);
      await visit(page, address);
      times.push(await page.evaluate(() => performance.getEntriesByName('ready')[0]!.startTime));
      await page.close();
    }
    report(address, median(times), 'ms');
  }
});

/** From the key's own time to the end of the frame that shows its outcome. */
async function timeKey(page: Page, key: string) {
  const timing = await page.evaluateHandle(() => {
    const next = (type: string) => new Promise<Event>((resolve) => addEventListener(type, resolve, {once: true}));
    const endOfFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    const measure = async () => {
      const [{timeStamp: pressed}] = await Promise.all([next('keydown'), next('input')]);
      await endOfFrame();
      return performance.now() - pressed;
    };
    return {done: measure()};
  });
  await page.keyboard.press(key);
  return timing.evaluate(({done}) => done);
}

for (const rate of [1, 4]) {
  test(`a key press in the search at ${rate} × slowdown`, async ({page}) => {
    await slowDown(page, rate);
    const keys = ['i', 'm', 'a', 'Backspace', 'Backspace', 'Backspace'];
    const goal = rate === 1 ? {atMost: 50} : undefined;
    for (const address of ['/en/', '/en/tools/']) {
      const runs: number[][] = [];
      for (let run = 0; run < 5; run++) {
        await visit(page, address);
        await page.getByRole('textbox').click();
        const times = [];
        for (const key of keys) {
          await page.waitForTimeout(300); // a thumb's pace
          times.push(await timeKey(page, key));
        }
        runs.push(times);
      }
      const times = keys.map((_, index) => median(runs.map((run) => run[index]!)));
      report(`${address} first letter, ${rate} ×`, times[0]!, 'ms', goal);
      report(`${address} slowest key, ${rate} ×`, Math.max(...times), 'ms', goal);
    }
  });
}
