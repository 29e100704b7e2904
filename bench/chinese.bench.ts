/** What the Chinese dictionaries cost: bytes on the pinyin page, and time while typing into the script converter. */
import {expect, test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';
import {timeKey} from './page-costs.ts';

const LENGTH = 10_000;
const KEYS = 15;

/** An entry that only the large Simplified-to-Traditional dictionary has. */
const LARGE_DICTIONARY = '|一丝不挂 一絲不掛|';

for (const [slug, goal] of [
  ['cn-convert', {atLeast: 1}],
  ['pinyin', {atMost: 0}],
] as const) {
  test(`the scripts of ${slug}`, async ({page}) => {
    const bodies: Promise<Buffer>[] = [];
    page.on('response', (response) => {
      if (response.url().endsWith('.js')) bodies.push(response.body());
    });
    // The dictionaries come after the page is ready; only a result shows that they are there.
    await visit(page, `/en/tools/${slug}/`);
    await page.getByRole('textbox').fill('汉字');
    if (slug === 'pinyin') await page.getByRole('button', {name: 'Convert to Pinyin'}).click();
    await page.locator('.result-text').waitFor();
    const scripts = await Promise.all(bodies);
    const large = scripts.filter((script) => script.includes(LARGE_DICTIONARY));
    report(`${slug}, all scripts`, Buffer.concat(scripts).length / 1000, 'kB');
    report(`${slug}, the large dictionary`, large.length, 'times', goal);
  });
}

test('a key press in 10,000 characters', async ({page}) => {
  const text = '我们在后台开发软件，头发越来越少，网络和内存却总是不够用。\n'.repeat(LENGTH).slice(0, LENGTH);
  await visit(page, '/en/tools/cn-convert/');
  await page.getByRole('textbox').fill(text);
  for (const direction of ['Simplified → Traditional', 'Traditional → Simplified']) {
    await page.getByRole('button', {name: direction}).click();
    await expect(page.locator('.result-text')).toBeVisible();
    await page.getByRole('textbox').focus();
    const times: number[] = [];
    for (let key = 0; key < KEYS; key++) times.push(await timeKey(page, 'a'));
    report(`${direction}, from key to frame`, median(times), 'ms', {atMost: 50});
  }
});
