/*
 * Weighs the scripts of the home page and of a plain tool page in each language, then times how
 * soon pages are ready and how fast the search answers keys. The timed tests visit a page five
 * times per address and report medians, with the slowdown set before the first visit.
 */
import {test, visit} from '../e2e/support/test.ts';
import {locales} from '../src/lib/locales.ts';
import {median, report, slowDown} from './figures.ts';
import {scriptWeight, timeKey} from './page-costs.ts';

test('script weight, in the heaviest language', async ({page}) => {
  const weights = [];
  for (const {slug} of locales) {
    const home = await scriptWeight(page, `/${slug}/`);
    // The home page's weight in the same language is taken off: 90 kB at home and 98 kB on the
    // tool page make 8 kB more.
    weights.push({home, more: (await scriptWeight(page, `/${slug}/tools/base64/`)) - home});
  }
  report('home page', Math.max(...weights.map(({home}) => home)), 'kB', {atMost: 97});
  report('a plain tool page, more than that', Math.max(...weights.map(({more}) => more)), 'kB', {atMost: 10});
});

test('time to ready at 6 × slowdown, with nothing cached', async ({browser}) => {
  for (const address of ['/en/', '/en/tools/', '/en/tools/base64/']) {
    const times = [];
    for (let run = 0; run < 5; run++) {
      // A page made straight from the browser gets a context of its own, so no run finds the files
      // of an earlier one in a cache.
      const page = await browser.newPage();
      await slowDown(page, 6);
      await visit(page, address);
      times.push(await page.evaluate(() => performance.getEntriesByName('ready')[0]!.startTime));
      await page.close();
    }
    report(address, median(times), 'ms');
  }
});

for (const rate of [1, 4]) {
  test(`a key press in the search at ${rate} × slowdown`, async ({page}) => {
    await slowDown(page, rate);
    const keys = ['i', 'm', 'a', 'Backspace', 'Backspace', 'Backspace'];
    // Only the run at full speed has a limit; the slowed one is just reported.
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
      // The median is taken for each place in the sequence, across the runs. A single slow run
      // therefore can't make the slowest key.
      const times = keys.map((_, index) => median(runs.map((run) => run[index]!)));
      report(`${address} first letter, ${rate} ×`, times[0]!, 'ms', goal);
      report(`${address} slowest key, ${rate} ×`, Math.max(...times), 'ms', goal);
    }
  });
}
