/** The nine encoders and the form that they share. What each codec gives is tested beside it. */
import AxeBuilder from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {recordAudio} from './support/audio.ts';
import {readClipboard, writeClipboard} from './support/clipboard.ts';
import {stopClock} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

/**
 * Waits for the app to be ready, so tests that stop the clock do it after this call.
 */
async function openTool(page: Page, slug: string) {
  await visit(page, `/de/tools/${slug}/`);
  return partsOf(page);
}

/**
 * Locators look the element up anew at each use, so they stay valid while the form redraws. The
 * action button is found by its place because its label differs between tools and modes.
 */
const partsOf = (page: Page) => ({
  input: page.getByRole('textbox'),
  mode: (name: string) => page.locator('.mode-switch').getByRole('button', {name, exact: true}),
  action: page.locator('.action-row button').first(),
  button: (name: string) => page.getByRole('button', {name, exact: true}),
  notice: page.getByRole('alert'),
  result: page.locator('[aria-live="polite"] pre'),
});

// Each row holds a slug, the height of the input in rows, and steps of mode, input and expected
// result. Some inputs are chosen for an edge: `w6Q` lacks its padding, and `1e400` would become
// null if it went through a JavaScript number.
for (const [slug, rows, ...steps] of [
  ['base64', 5, ['Kodieren', 'ä😀', 'w6Twn5iA'], ['Dekodieren', 'w6Q', 'ä']],
  ['hex-encode', 5, ['Kodieren', 'ä', 'C3 A4'], ['Dekodieren', 'c3a4', 'ä']],
  ['url-encode', 4, ['Kodieren', 'ä/', '%C3%A4%2F'], ['Dekodieren', '%C3%A4', 'ä']],
  ['utf8-encode', 5, ['Kodieren', 'ä', 'C3 A4'], ['Dekodieren', '0xC3,0xA4', 'ä']],
  ['unicode-convert', 5, ['Kodieren', 'ä', '\\u00e4'], ['Dekodieren', '\\u00E4', 'ä']],
  ['escape-encode', 5, ['Kodieren', 'ä', '%E4'], ['Dekodieren', '%u00E4', 'ä']],
  ['json-escape', 8, ['Maskieren', '"', '\\"'], ['Demaskieren', '\\"', '"'], ['Minimieren', '[ 1e400 ]', '[1e400]']],
  ['html-escape', 5, ['Maskieren', '<b>', '&lt;b&gt;'], ['Demaskieren', '&lt;b&gt;', '<b>']],
  ['morse-code', 5, ['Text → Morse', 'sos', '... --- ...'], ['Morse → Text', '... --- ...', 'SOS']],
] as const) {
  test(`${slug} converts in each of its modes`, async ({page}) => {
    const {input, mode, action, result} = await openTool(page, slug);
    await expect(input).toHaveAttribute('rows', String(rows));
    for (const [name, text, expected] of steps) {
      await mode(name).click();
      await input.fill(text);
      // `isVisible` answers at once without waiting. Pages that convert while typing show no
      // action button, and their result is simply awaited below.
      if (await action.isVisible()) await action.click();
      await expect(result).toHaveText(expected);
    }
  });
}

test('a live page follows the typing, the mode, swap and clear', async ({page}) => {
  const {input, mode, button, notice, result} = await openTool(page, 'base64');
  await input.fill(' ');
  await expect(result).toHaveText('IA==');
  await mode('Dekodieren').click();
  // One count over the union proves that result, notice and swap button are all absent: a lone
  // blank is content to encode, but nothing to decode.
  await expect(result.or(notice).or(button('Tausch'))).toHaveCount(0);

  await input.fill('abc');
  await expect(notice).toHaveText('Decodierung fehlgeschlagen: Eingabe ist kein gültiger Base64-String');
  await input.fill('w6Q');
  // Swap moves the result `ä` into the input and turns the mode round. Encoding it again gives
  // `w6Q=`, now with the padding that the typed text lacked.
  await button('Tausch').press('Enter');
  await expect(mode('Kodieren')).toHaveAttribute('aria-pressed', 'true');
  await expect(input).toHaveValue('ä');
  await expect(result).toHaveText('w6Q=');

  await button('Leeren').press('Enter');
  await expect(input).toHaveValue('');
  await expect(input).toBeFocused();
  await expect(result.or(notice).or(button('Leeren'))).toHaveCount(0);
});

test('an action page converts at the press, and forgets the outcome at every change', async ({page}) => {
  const {input, mode, action, button, notice, result} = await openTool(page, 'hex-encode');
  // Blanks of several kinds, among them a no-break space, an ideographic space and a byte order
  // mark, must count as no input.
  await input.fill(' \n\u00A0\u3000\uFEFF');
  await action.click();
  await expect(notice).toHaveText('Bitte geben Sie etwas ein');
  await input.fill('Hi');
  await expect(result.or(notice)).toHaveCount(0);
  await action.click();
  await expect(result).toHaveText('48 69');
  // Encoding is already the chosen mode, yet pressing it again still drops the result.
  await mode('Kodieren').click();
  await expect(result).toHaveCount(0);

  await action.press('Enter');
  await page.keyboard.press('Tab');
  await expect(button('Tausch')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Hex-String eingeben')).toHaveValue('48 69');
  await expect(result).toHaveCount(0);
  await page.keyboard.press('Enter'); // the focus has moved on to the action button
  await expect(result).toHaveText('Hi');
  const {violations} = await new AxeBuilder({page}).withTags(['wcag2a', 'wcag2aa']).analyze();
  expect(violations).toEqual([]);

  // The swap has left the page in decoding mode. `C3` is well-formed hex, but as UTF-8 it is a
  // first byte without its second, so decoding must fail.
  await input.fill('C3');
  await action.click();
  await expect(notice).toHaveText('Decoding fehlgeschlagen: Eingabe ist keine gültige Hex-Zeichenkette');
});

test('the HTML page asks for nothing and converts white space too', async ({page}) => {
  const {input, action, notice, result} = await openTool(page, 'html-escape');
  await action.click();
  await expect(result.or(notice)).toHaveCount(0);
  await input.fill(' ');
  await action.click();
  // Compared through `textContent` because `toHaveText` normalises white space and could not prove
  // that the blank survived.
  expect(await result.textContent()).toBe(' ');
});

test('the copy button says so for 1.5 s after the last copy', async ({page}) => {
  const {input, button} = await openTool(page, 'base64');
  await input.fill('abc');
  await stopClock(page);
  await button('Kopieren').click();
  await expect(button('Kopiert ✓')).toBeVisible();
  await page.clock.runFor(1000);
  await input.fill('f');
  // This second copy comes 1000 ms after the first and must start the wait afresh. If the first
  // timer still counted, the label would turn back 500 ms into the next run.
  await button('Kopiert ✓').click();
  await expect.poll(() => readClipboard(page)).toBe('Zg==');
  await page.clock.runFor(1499);
  await expect(button('Kopiert ✓')).toBeVisible();
  await page.clock.runFor(1);
  await expect(button('Kopieren')).toBeVisible();
});

test('a long paste replaces the selection, and its result stays whole and inside the card', async ({page}) => {
  const {input, button, result} = await openTool(page, 'url-encode');
  const long = '0123456789'.repeat(10_000);
  await writeClipboard(page, long);
  await input.fill('a?z');
  // The keys put the caret before `z`, select the `?`, paste over it and type `y` behind the
  // pasted text. Digits and letters need no escaping, so the result equals the input.
  for (const key of ['End', 'ArrowLeft', 'Shift+ArrowLeft', 'ControlOrMeta+v', 'y']) await input.press(key);
  await button('Kopieren').click();
  await expect.poll(() => readClipboard(page)).toBe(`a${long}yz`);
  expect(await result.evaluate((text) => text.scrollWidth - text.clientWidth)).toBe(0);

  // Empties the clipboard, so that the last check can only pass through the manual copy of the
  // selected result.
  await page.evaluate(() => navigator.clipboard.writeText(''));
  await result.selectText();
  await page.keyboard.press('ControlOrMeta+c');
  await expect.poll(() => readClipboard(page)).toBe(`a${long}yz`);
});

test.describe('the Morse player', () => {
  async function prepare(page: Page, text: string, modeName = 'Text → Morse') {
    const tool = await openTool(page, 'morse-code');
    await tool.mode(modeName).click();
    await tool.input.fill(text);
    await tool.action.click();
    return tool;
  }

  test('keeps the rhythm, and the focus on its button', async ({page}) => {
    const readAudio = await recordAudio(page);
    const {button} = await prepare(page, 'a b');
    await stopClock(page);
    await button('Abspielen').press('Enter');
    await page.clock.runFor(1919);
    await expect(button('Stoppen')).toBeFocused();
    await page.clock.runFor(1);
    await expect(button('Abspielen')).toBeFocused();
    // A dot sounds for 80 ms and takes 120 with its pause, a dash sounds for 240 and takes 320. So
    // `a` ends at 440, the gap between the words lasts until 1240, and `b` ends at 1240 + 320 + 3
    // × 120 = 1920.
    const tones = [
      [0, 80],
      [120, 240],
      [1240, 240],
      [1560, 80],
      [1680, 80],
      [1800, 80],
    ].map(([startMs, lengthMs]) => ({hertz: 600, startMs, lengthMs}));
    expect(await readAudio()).toEqual([{tones, closedMs: 1920}]);
  });

  test('plays the input when decoding, and stops once the current beat is over', async ({page}) => {
    const readAudio = await recordAudio(page);
    const {button} = await prepare(page, '.\n---', 'Morse → Text');
    await stopClock(page);
    await button('Abspielen').click();
    await page.clock.runFor(200);
    await button('Stoppen').click();
    // The stop at 200 falls into the dash that began at 120. Its beat lasts until 440, which is
    // 240 ms later, and the two remaining dashes must not sound. The line break adds no pause.
    await page.clock.runFor(240);
    await expect(button('Abspielen')).toBeVisible();
    expect(await readAudio()).toMatchObject([{tones: [{startMs: 0}, {startMs: 120}], closedMs: 440}]);
  });

  test('falls silent when the page is left', async ({page}) => {
    const readAudio = await recordAudio(page);
    // A zero is five dashes, so this plays for minutes on the real clock and cannot end by itself
    // during the test.
    const {button} = await prepare(page, '0'.repeat(200));
    await button('Abspielen').click();
    await page.getByRole('link', {name: 'Einstellungen'}).click();
    await expect.poll(readAudio).toMatchObject([{closedMs: expect.any(Number)}]);
    const atLeaving = await readAudio();
    await page.waitForTimeout(700); // two more dashes
    expect(await readAudio()).toEqual(atLeaving);
  });

  test('stays idle without an audio output', async ({page}) => {
    // Must come before `prepare` opens the page, since an init script takes effect only on later
    // page loads.
    await page.addInitScript('delete window.AudioContext');
    const {button, notice} = await prepare(page, 'sos');
    await button('Abspielen').click();
    await expect(button('Stoppen').or(notice)).toHaveCount(0);
  });
});
