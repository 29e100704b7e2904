/** What the whole site weighs: for a visitor's first page, and in the package that ships it. */
import {createHash} from 'node:crypto';
import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {test, visit} from '../e2e/support/test.ts';
import {report} from './figures.ts';
import {loadedScriptWeight} from './page-costs.ts';

const LISTED = 8;

test('the heaviest first loads: all script that an English tool page fetches unasked', async ({page}) => {
  const tools = [];
  for (const slug of readdirSync('src/tools')) {
    await visit(page, `/en/tools/${slug}/`);
    // Scripts that the page fetches by itself after it is ready count too, so the weighing waits
    // until the network is quiet.
    await page.waitForLoadState('networkidle');
    tools.push({slug, weight: await loadedScriptWeight(page)});
  }
  for (const {slug, weight} of tools.sort((a, b) => b.weight - a.weight).slice(0, LISTED)) report(slug, weight, 'kB');
});

test('the size of dist', () => {
  const files = readdirSync('dist', {recursive: true, withFileTypes: true})
    .filter((entry) => entry.isFile())
    .map(({parentPath, name}) => readFileSync(join(parentPath, name)));
  // Files with the same bytes share a hash and leave one entry in the map. Three equal files of 2
  // MB count 6 MB in all and 2 MB as distinct, so 4 MB are reported as further copies.
  const distinct = new Map(files.map((bytes) => [createHash('sha256').update(bytes).digest('hex'), bytes]));
  // Both sums use the same million bytes to the megabyte, so they can be subtracted.
  const megabytes = (list: Buffer[]) => list.reduce((sum, {length}) => sum + length, 0) / 1e6;
  report('in all', megabytes(files), 'MB');
  report('further copies of the same file', megabytes(files) - megabytes([...distinct.values()]), 'MB');
});
