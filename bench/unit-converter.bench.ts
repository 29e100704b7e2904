/*
 * Measures what the unit converter costs: the script its page needs beyond a plain tool's, the
 * search data, and the speed of the search with that data loaded. Weights are taken in each
 * language and the largest reported; key times are medians of five visits.
 */
import {gzipSync} from 'node:zlib';
import {test, visit} from '../e2e/support/test.ts';
import {locales} from '../src/lib/locales.ts';
import {median, report} from './figures.ts';
import {scriptWeight, timeKey} from './page-costs.ts';

test('the converter’s weight, in the heaviest language', async ({page}) => {
  const scripts = [];
  const data = [];
  for (const {slug} of locales) {
    const plain = await scriptWeight(page, `/${slug}/tools/base64/`);
    scripts.push((await scriptWeight(page, `/${slug}/tools/unit-converter/`)) - plain);
    // The body is compressed here, so the figure doesn't depend on how the server sends it.
    data.push(gzipSync(await (await page.request.get(`/${slug}/search.json`)).body()).length / 1000);
  }
  report('converter page, more than a plain tool’s', Math.max(...scripts), 'kB', {atMost: 75});
  report('search data', Math.max(...data), 'kB', {atMost: 30});
});

test('a key press in the search, with all the converter’s targets', async ({page}) => {
  for (const address of ['/en/', '/en/tools/', '/ko/']) {
    const runs: number[][] = [];
    for (let run = 0; run < 5; run++) {
      // The wait for the search data starts together with the visit, since a response that came
      // during the load would be missed by a later one.
      await Promise.all([page.waitForResponse('**/search.json'), visit(page, address)]);
      await page.getByRole('textbox').click();
      const times = [];
      // Going through the string gives eight keys, the two spaces among them.
      for (const key of 'kg to lb') {
        await page.waitForTimeout(150); // a quick typist's pace
        times.push(await timeKey(page, key));
      }
      runs.push(times);
    }
    const times = runs[0]!.map((_, index) => median(runs.map((run) => run[index]!)));
    report(`${address} slowest key of "kg to lb"`, Math.max(...times), 'ms', {atMost: 50});
  }
});
