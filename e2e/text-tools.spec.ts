/*
 * Drives the text tools' pages in a browser through Playwright and compares what they show and
 * copy with values worked out by hand. A test usually goes through openTool, which leaves the
 * page's clock paused, so timers move on when a test advances that clock. Results are read from
 * the page or, through copyWith, from the clipboard, which also shows where displayed and copied
 * text differ. Steps within a test build on each other: later expectations often rest on text,
 * marks or settings left by earlier ones.
 */
import type {Locator, Page} from '@playwright/test';
import {readClipboard} from './support/clipboard.ts';
import {button} from './support/screen.ts';
import {expect, test} from './support/test.ts';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

/**
 * The third group must begin with 4 and the fourth with 8, 9, a or b, as in a version 4 UUID.
 * Without anchors it also matches inside longer text, and capitals don't match.
 */
const UUID = /[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}/;

/** Opens a tool with the page's clock standing still, and waits until it is alive: it then records the visit. */
async function openTool(page: Page, slug: string, locale = 'en') {
  // The clock goes in before the page loads, so that the page's own scripts start with it. The
  // pause lies an hour after the start because pauseAt can only move forward. Page time then rests
  // at 1768496400 seconds.
  await page.clock.install({time: '2026-01-15T16:00:00Z'});
  await page.clock.pauseAt('2026-01-15T17:00:00Z');
  await page.goto(`/${locale}/tools/${slug}/`);
  await expect.poll(() => page.evaluate(() => localStorage.getItem('quorvane-recent-tools'))).toContain(slug);
}

/** Presses a copy button, sees that it alone is marked, and gives what reached the clipboard. */
async function copyWith(copyButton: Locator) {
  await copyButton.click();
  await expect(copyButton).toHaveText('Copied ✓');
  // Counted over the whole page, so a mark left behind on an earlier button would make two. With
  // the clock paused, no page timer can have taken it away in the meantime.
  await expect(button(copyButton.page(), 'Copied ✓')).toHaveCount(1);
  return readClipboard(copyButton.page());
}
/**
 * Matches a button both before and after its label turns into "Copied ✓", so an index given to nth
 * keeps meaning the same button.
 */
const copyButtons = (page: Page) => page.getByRole('button', {name: /^Cop(y|ied)/});

test('a number is read again in another base, copied and cleared', async ({page}) => {
  await openTool(page, 'base-convert');
  const field = page.getByLabel('Number', {exact: true});
  await field.fill('-0x1f');
  await expect(page.getByRole('alert')).toHaveText('Invalid number for base 10');
  // The text stays as typed and is read anew: -0x1f is no decimal number, but in base 16 it is
  // -31, hence -11111, -37, -31 and -1F in bases 2, 8, 10 and 16.
  await button(page, 'Hexadecimal (16)').click();
  await expect(page.locator('pre')).toHaveText(['-11111', '-37', '-31', '-1F']);
  await expect(page.getByRole('alert')).toBeHidden();
  expect(await copyWith(copyButtons(page).nth(0))).toBe('-11111');
  expect(await copyWith(copyButtons(page).nth(3))).toBe('-1F');

  await button(page, 'Clear').press('Enter');
  await expect(page.locator('pre')).toHaveCount(0);
  await expect(field).toBeFocused();
  await expect(field).toHaveAttribute('placeholder', '1A2F');
});

test('swatch, picker and the three texts follow what names a colour', async ({page}) => {
  await openTool(page, 'color-convert');
  const hex = page.getByLabel('HEX', {exact: true});
  const picker = page.getByLabel('Pick a color');
  // The rows run in order on one page, and an expected value may be left over from the row before.
  // After #fff the RGB text still holds 255, 0, 1; 3b82f6 without its # updates that text (3b is
  // 59, 82 is 130, f6 is 246) while the swatch stays white.
  for (const [typed, fill, picked, rgb] of [
    ['#FF0001', 'rgb(255, 0, 1)', '#ff0001', '255, 0, 1'],
    ['#fff', 'rgb(255, 255, 255)', '#000000', '255, 0, 1'],
    ['3b82f6', 'rgb(255, 255, 255)', '#000000', '59, 130, 246'],
    ['', 'rgba(0, 0, 0, 0)', '#000000', '59, 130, 246'],
  ] as const) {
    await hex.fill(typed);
    await expect(page.locator('.color-swatch')).toHaveCSS('background-color', fill);
    await expect(picker).toHaveValue(picked);
    await expect(page.getByLabel('RGB', {exact: true})).toHaveValue(rgb);
  }
  await picker.fill('#000d28');
  expect(await copyWith(copyButtons(page).nth(0))).toBe('#000d28');
  await page.getByLabel('RGB', {exact: true}).fill('7,7,105');
  await expect(hex).toHaveValue('#070769');
  expect(await copyWith(copyButtons(page).nth(1))).toBe('rgb(7,7,105)');
  // For 7, 7, 105 the lightness is (105 + 7) / 2 / 255, about 22%. The saturation is 98 / 112 =
  // 87.5%, right on a rounding edge, so another order of the floating-point steps may turn 87 into
  // 88.
  expect(await copyWith(copyButtons(page).nth(2))).toBe('hsl(240, 87%, 22%)');
});

// Each number is 18:00 local time on that day. Berlin is an hour ahead of UTC in January, so 3600
// seconds less; New York is five hours behind, so 18000 more.
for (const [timezoneId, seconds] of [
  ['UTC', 1768500000],
  ['Europe/Berlin', 1768496400],
  ['America/New_York', 1768518000],
] as const) {
  test.describe(`on a device in ${timezoneId}`, () => {
    test.use({timezoneId});

    test('a local time becomes a timestamp and comes back in the build’s language', async ({page}) => {
      await openTool(page, 'timestamp', 'de');
      await page.getByLabel('Datum → Timestamp').fill('2026-01-15 18:00:00');
      await page.getByLabel('Timestamp → Datum').fill(String(seconds));
      // Formatted inside the page, so that it uses the emulated time zone and the browser's own
      // language data rather than those of the test's process. Month 0 is January.
      const local = await page.evaluate(() => new Date(2026, 0, 15, 18).toLocaleString('de'));
      await expect(page.locator('pre')).toContainText([
        `Ortszeit: ${local}\nUTC:`,
        `Sekunden: ${seconds}\nMillisekunden: ${seconds}000`,
      ]);
    });
  });
}

test('the clock reads the device at each tick, and the error box tells of the latest edit only', async ({page}) => {
  await openTool(page, 'timestamp');
  const clock = page.locator('.result-figure strong');
  await expect(clock).toHaveText('—');
  await page.clock.runFor(1000);
  await expect(clock).toHaveText('1768496401');
  // Moves the date without firing timers. The next tick must then show 5 + 1 = 6; a clock that
  // merely added one to its last figure would show 1768496402.
  await page.clock.setSystemTime(5000);
  await page.clock.runFor(1000);
  await expect(clock).toHaveText('6');

  // Zero is a real timestamp and must not pass for an empty field. Its result outlasts the error
  // from the other field, and blanking this field later removes both that error and the result.
  await page.getByLabel('Timestamp → Date').fill('0');
  await page.getByLabel('Date → Timestamp').fill('2026-02-30');
  await expect(page.getByRole('alert')).toContainText('Invalid date');
  await expect(page.locator('pre')).toContainText('ISO 8601: 1970-01-01T00:00:00.000Z');
  await page.getByLabel('Timestamp → Date').fill(' ');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(page.locator('pre')).toHaveCount(0);
});

test('the delivered pages carry no time and no UUID', async ({request}) => {
  // Fetches the HTML without running its scripts, so the dash and the waiting text are what stands
  // there until the page comes alive.
  const delivered = async (slug: string) => (await request.get(`/en/tools/${slug}/`)).text();
  expect(await delivered('timestamp')).toContain('<strong>—</strong>');
  expect(await delivered('uuid-gen')).toContain('Generating UUIDs…');
  expect(await delivered('uuid-gen')).not.toMatch(UUID);
});

test('format and count of UUIDs wait for the button', async ({page}) => {
  await openTool(page, 'uuid-gen');
  const uuids = page.locator('.copy-list code');
  await expect(uuids).toHaveText(Array(5).fill(UUID));
  const first = await uuids.allTextContents();
  await button(page, 'No dashes').click();
  await page.getByRole('slider').press('End');
  await expect(page.getByLabel('How many: 50')).toBeVisible();
  // The first copy button takes the whole list, so index 3 belongs to the third UUID, first[2]. It
  // still has its dashes, because the new format and count have not been applied yet.
  expect(await copyWith(copyButtons(page).nth(3))).toBe(first[2]);

  await button(page, 'Generate new UUIDs (50)').click();
  await expect(copyButtons(page).nth(3)).toHaveText('Copied ✓');
  // Fifty UUIDs of 32 digits: 49 followed by a line break and the last one without.
  expect(await copyWith(copyButtons(page).first())).toMatch(/^([0-9a-f]{32}\n){49}[0-9a-f]{32}$/);
  await expect(button(page, 'Generate new UUIDs (50)')).toBeInViewport();
});

test('two loads give different UUIDs, also where randomUUID is missing', async ({page}) => {
  const load = async () => {
    await page.goto('/en/tools/uuid-gen/');
    await expect(page.getByText(UUID)).toHaveCount(5);
    return page.getByText(UUID).allTextContents();
  };
  const seen = [...(await load()), ...(await load())];
  // Init scripts run on later page loads, before the page's own scripts. The first two loads thus
  // still have randomUUID and the last two don't; four loads of five must give 20 different
  // values.
  await page.addInitScript(() => Reflect.deleteProperty(Crypto.prototype, 'randomUUID'));
  seen.push(...(await load()), ...(await load()));
  expect(new Set(seen).size).toBe(20);
  await expect(page.getByText('with crypto.getRandomValues()')).toBeVisible();
});

test.describe('on a Turkish device', () => {
  test.use({locale: 'tr-TR'});

  test('letter case ignores the device’s language', async ({page}) => {
    // The emulated language doesn't reach these two methods, so they are told it.
    await page.addInitScript(() => {
      for (const name of ['toLocaleUpperCase', 'toLocaleLowerCase'] as const) {
        const convert = String.prototype[name];
        String.prototype[name] = function () {
          return convert.call(this, navigator.language);
        };
      }
    });
    await openTool(page, 'case-convert');
    await page.getByLabel('Text or variable name').fill('itemId');
    await expect(page.locator('.copy-list code')).toHaveText(
      'itemId|ItemId|item_id|ITEM_ID|item-id|ITEM ID|item id|Item Id'.split('|'),
    );
    expect(await copyWith(copyButtons(page).nth(3))).toBe('ITEM_ID');
    await page.getByLabel('Text or variable name').fill('item id '.repeat(9000));
    // The display stops after 300 characters, 37 × 8 + 4, and adds an ellipsis, while the copy
    // below holds the full text of 71,999 characters.
    await expect(page.locator('.copy-list code').nth(6)).toHaveText(/^(item id ){37}item…$/);
    expect(await copyWith(copyButtons(page).nth(6))).toBe('item id '.repeat(9000).trim());
    await page.getByLabel('Text or variable name').fill(' ');
    await expect(copyButtons(page)).toHaveCount(0);
  });

  test('lines sort by the device’s language, where ç is a letter of its own', async ({page}) => {
    await openTool(page, 'text-clean');
    await page.getByLabel('Input text').fill('çam\r\nDal\r\ncuma\r\nçam');
    await button(page, 'Sort A → Z').click();
    // Duplicates are already being removed here, so the second çam is gone; the later press on the
    // button switches that off and brings back four lines. Sorting by code units would put Dal
    // first, and English rules would put çam before cuma.
    await expect(page.getByText('Lines: 4 → 3')).toBeVisible();
    expect(await copyWith(copyButtons(page))).toBe('cuma\nçam\nDal');
    await button(page, 'Remove duplicates').click();
    await expect(page.getByText('Lines: 4 → 4')).toBeVisible();
  });
});

test('the word counter’s figures follow the text', async ({page}) => {
  await openTool(page, 'word-counter');
  const figures = page.getByRole('definition');
  await expect(figures).toHaveText(['0', '0', '0', '0', '0', '1', '1 min']);
  await page.getByLabel('Paste or type text').fill(`${'word '.repeat(200)}end.\n\n你好。再见。`);
  // The first figure is 1000 + 4 + 2 + 6 characters. Without the 200 spaces and two line breaks it
  // is 810, and 202 is the number of pieces between white space.
  await expect(figures).toHaveText(['1012', '810', '202', '1', '2', '3', '2 min']);
});

for (const slug of ['base-convert', 'timestamp', 'text-clean']) {
  test(`the result of ${slug} arrives in a live region that was there before`, async ({page}) => {
    await openTool(page, slug);
    // A handle keeps hold of this very element. A locator would search again and, because of
    // :empty, miss the region once it is filled; a region replaced by a new one would leave the
    // handle's text empty and fail the test.
    const region = await page.locator('.tool-form [aria-live="polite"]:empty').first().elementHandle();
    await page.getByRole('textbox').first().fill('255');
    await expect.poll(() => region!.textContent()).toMatch(/255|1970/);
  });
}

test('on a narrow phone no line breaks inside a Morse letter or a UUID’s group', async ({page}) => {
  // Runs inside the page, so it can use nothing from the test's scope but its arguments. A range
  // over text has a rectangle for each line it touches, so more than one means that the piece was
  // broken.
  const brokenPieces = (element: Element, pattern: string) => {
    const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
    const broken = [];
    while (texts.nextNode()) {
      for (const {0: piece, index} of texts.currentNode.textContent!.matchAll(new RegExp(pattern, 'g'))) {
        const range = new Range();
        range.setStart(texts.currentNode, index);
        range.setEnd(texts.currentNode, index + piece.length);
        if (range.getClientRects().length > 1) broken.push(piece);
      }
    }
    return broken;
  };
  await page.setViewportSize({width: 320, height: 568});
  await openTool(page, 'morse-code');
  await page.getByRole('textbox').fill('1900 jolly good mojo 9090');
  await page.locator('.action-row button').click();
  expect(await page.locator('.result-text').evaluate(brokenPieces, '[.-]+')).toEqual([]);
  await page.goto('/en/tools/uuid-gen/');
  expect(await page.locator('.copy-list').evaluate(brokenPieces, '[0-9a-f]{4,}')).toEqual([]);
});
