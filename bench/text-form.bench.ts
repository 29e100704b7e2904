/** How long a million pasted characters hold a live page, from the key press to the frame that shows the result. */
import type {Page} from '@playwright/test';
import {writeClipboard} from '../e2e/support/clipboard.ts';
import {test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';

const LENGTH = 1_000_000;
const RUNS = 3;

const samples = {
  'without a space': 'Quorvane0123456789',
  'in words': 'the quick brown fox jumps over a lazy dog ',
  'in lines': 'The quick brown fox jumps over a lazy dog, and then once more.\n',
  'in short lines': '    "id": 1234,\n',
  'of JSON with emoji': '{"id":12345,"name":"山田太郎","note":"see you at noon 😀","tags":["a","b"]},',
  'of Chinese': '敏捷的棕色狐狸跳过了懒狗。',
};

test.use({permissions: ['clipboard-read', 'clipboard-write']});

for (const [kind, sample] of Object.entries(samples)) {
  test(`a million characters ${kind}`, async ({page}) => {
    // Rounding up gives at least a million: the sample of 18 characters is repeated 55,556 times
    // and makes 1,000,008. Length counts UTF-16 units, so an emoji counts as two.
    const text = sample.repeat(Math.ceil(LENGTH / sample.length));
    for (const slug of ['base64', 'url-encode']) {
      const pastes: number[] = [];
      const keys: number[] = [];
      for (let run = 0; run < RUNS; run++) {
        await visit(page, `/en/tools/${slug}/`);
        await writeClipboard(page, text);
        await page.locator('#input').focus();
        pastes.push(await timeKeyAndLayout(page, 'ControlOrMeta+v'));
        // The next key is to be timed on a page that already shows the long result, so the card
        // must be there first.
        await page.locator('.result-card').waitFor();
        keys.push(await timeKeyAndLayout(page, 'x'));
      }
      report(`${slug}, a million characters ${kind}, paste`, median(pastes), 'ms', {atMost: 1000});
      report(`${slug}, a million characters ${kind}, next key`, median(keys), 'ms');
    }
  });
}

/**
 * The clock runs in the test, so the figure includes the trips to the browser. If the page is
 * busy, the frame requests wait with it, and that wait is the thing measured.
 */
async function timeKeyAndLayout(page: Page, key: string) {
  const start = performance.now();
  await page.keyboard.press(key);
  // What the first frame finds to be in view is laid out in the second.
  for (let frame = 0; frame < 2; frame++) {
    // The timeout set within the frame callback runs after the callback is over, which lets the
    // browser lay out and paint that frame before the next one is asked for.
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))));
  }
  return performance.now() - start;
}
