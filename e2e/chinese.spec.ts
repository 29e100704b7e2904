/*
 * Takes the tools for Chinese through whole tasks in the browser: script conversion, pinyin,
 * kinship terms and amounts in capitals. Two of the tests hold back or block the dictionaries, to
 * see what becomes of input given before they arrive. The others follow when a result appears,
 * stays or goes as the input changes.
 */
import {readClipboard} from './support/clipboard.ts';
import {button} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

test('the scripts: early typing waits for the dictionaries, and the result follows the direction', async ({page}) => {
  const dictionaries = '**/assets/converters-*.js';
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  // Requests for the dictionaries wait until arrive is called, which keeps the loading state on
  // screen long enough to be checked.
  await page.route(dictionaries, (route) => arrival.then(() => route.continue()));
  // The default is to wait for the load event, which a script held back can put off.
  await page.goto('/en/tools/cn-convert/', {waitUntil: 'domcontentloaded'});
  await page.getByLabel('Enter Simplified Chinese').fill('软件\n 滑鼠');
  await expect(page.getByText('Loading…')).toBeVisible();
  arrive();
  const result = page.locator('.result-text');
  await expect(result).toHaveAttribute('lang', 'zh-Hant-TW');
  await button(page, 'Copy').click();
  // Words are converted, not just characters: 软件 becomes 軟體. 滑鼠 is already as wanted and stays, as
  // do the line break and the space.
  expect(await readClipboard(page)).toBe('軟體\n 滑鼠');

  await button(page, 'Traditional → Simplified').click();
  // The card's whole text is compared, so it begins with the heading and the button's label.
  expect(await page.locator('.result-card').textContent()).toBe('Converted textCopy软件\n 鼠标');
  await expect(result).toHaveAttribute('lang', 'zh-CN');
  await button(page, 'Clear').click();
  await expect(result).toBeHidden();
  await expect(page.getByLabel('Enter Traditional Chinese')).toBeFocused();
});

test('pinyin: a press outlasts a failed download, a format converts anew, an edit takes the result away', async ({
  page,
  expectFault,
}) => {
  expectFault(/Failed to load resource/);
  const dictionaries = '**/assets/pinyin-*.js';
  await page.route(dictionaries, (route) => route.abort());
  await visit(page, '/en/tools/pinyin/');
  const input = page.getByLabel('Enter Chinese characters');
  const result = page.locator('.result-text');
  await input.fill('漢字，你好');
  await button(page, 'Convert to Pinyin').click();
  await expect(page.getByRole('alert')).toContainText('didn’t load');
  await page.unroute(dictionaries);
  // Convert isn't pressed a second time: the first press is remembered, and the retry alone brings
  // the result.
  await button(page, 'Try again').click();
  await expect(result).toHaveText('hàn zì，nǐ hǎo');
  // While a result is showing, choosing a format is enough to convert again.
  await button(page, 'Tone numbers ni3 hao3').click();
  await expect(result).toHaveText('han4 zi4，ni3 hao3');

  await input.fill('世界');
  // After an edit there is no result to renew, so the format is only noted and takes effect at the
  // next Convert.
  await button(page, 'No tones ni hao').click();
  await expect(result).toBeHidden();
  await button(page, 'Convert to Pinyin').click();
  await expect(result).toHaveText('shi jie');
  // U+3000 is the wide space of Chinese text. Input of nothing but white space gives no card.
  await input.fill(' \u3000\n');
  await button(page, 'Convert to Pinyin').click();
  await expect(page.locator('.result-card')).toBeHidden();
});

test('kinship: a chain is built, ends and is taken back, under buttons that stay put', async ({page}) => {
  await visit(page, '/zh/tools/relatives/');
  const panel = page.locator('.relatives-panel');
  const term = panel.locator('[lang="zh-CN"]');
  // Matches only the relations that can still be pressed, so its count tells whether the chain may
  // go on.
  const openRelations = page.getByRole('group').getByRole('button', {disabled: false});
  const place = await button(page, '父亲').boundingBox();
  await button(page, '父亲').click();
  await button(page, '儿子').press('Enter');
  await expect(panel).toContainText('关系链：我 → 父亲 → 儿子');
  await expect(term).toHaveText('哥哥 或 弟弟');
  await expect(openRelations).toHaveCount(0);
  // The button just pressed is now disabled and can't keep the focus. The panel takes it, and from
  // there one Tab and Enter undo the last step.
  await expect(panel).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(term).toHaveText('爸爸');

  // A chain grown this long must not push the buttons from the place measured at the start.
  await button(page, '丈夫').click({clickCount: 20});
  expect(await button(page, '父亲').boundingBox()).toEqual(place);
  await button(page, '重新开始').click();
  await expect(button(page, '撤销一步')).toBeDisabled();
  await button(page, '儿子').click();
  await button(page, '母亲').click();
  await expect(term).toHaveText('未知关系');
  // A chain without a known term isn't at its end: ten relations stay open.
  await expect(openRelations).toHaveCount(10);
});

test('an amount in capitals, or its error, stays until the next press', async ({page}) => {
  await visit(page, '/en/tools/rmb-convert/');
  const input = page.getByLabel('Amount in yuan');
  const convert = button(page, 'Convert to Chinese numerals');
  await convert.click();
  // Typing a valid amount doesn't clear the error; only the next press does.
  await input.fill('1002.675');
  await expect(page.getByRole('alert')).toContainText('Enter an amount');
  await convert.click();
  await expect(page.getByRole('alert')).toBeHidden();
  // These are 17 digits, one too many, yet the copy still holds the earlier amount, because
  // nothing has been converted since.
  await input.fill('12345678901234567');
  await button(page, 'Copy').click();
  // 1002.675 is rounded up to 1002.68, and the two zeros in the middle are written as a single 零.
  expect(await readClipboard(page)).toBe('壹仟零贰元陆角捌分');
  await convert.click();
  await expect(page.getByRole('alert')).toContainText('at most 16 digits');
  await expect(page.locator('.result-card')).toBeHidden();
});
