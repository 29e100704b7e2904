/*
 * Drives the tools for developers as a user would: regular expressions, text comparison, XML and
 * JSON, interfaces, tokens and cron. The first tests stop the page's clock after the visit and
 * move it by hand, so delays and time limits pass exactly when a test says so. The rest check what
 * is shown, refused or copied, and that a message or an old result doesn't outlive its cause.
 */
import type {Page} from '@playwright/test';
import {readClipboard, writeClipboard} from './support/clipboard.ts';
import {button, stopClock} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

/**
 * Running the stopped clock this far after an edit sets off the search or the comparison; until
 * then no result appears.
 */
const PAUSE_MS = 120;

/** With the page's clock standing still, a busy machine can't run a search out of time. */
async function openWithStillClock(page: Page, slug: string) {
  await visit(page, `/en/tools/${slug}/`);
  await stopClock(page);
}

/**
 * Pastes through the real clipboard and keyboard, so the field handles it like a user's paste. The
 * press focuses the field first, and the text goes in at its caret.
 */
async function paste(page: Page, label: string, text: string) {
  await writeClipboard(page, text);
  await page.getByLabel(label).press('ControlOrMeta+v');
}

test('a pattern marks and lists its matches, follows the flags and says what is wrong with it', async ({page}) => {
  await openWithStillClock(page, 'regex-test');
  const pattern = page.getByLabel('Regular expression');
  await pattern.fill('<(b)>|(&)');
  await page.getByLabel('Test string').fill('x <b> & <B>');
  await page.clock.runFor(PAUSE_MS);
  // The text has to come out with its angle brackets as plain characters. Without the flag, <B> is
  // no match, which leaves two.
  await expect(page.getByRole('region', {name: 'Matches: 2'})).toHaveText('x <b> & <B>');
  // A group that took no part in a match is listed as an empty string, here the second for "<b>"
  // and the first for "&".
  await expect(page.locator('.regex-details p')).toHaveText([
    '#1 Index 2: "<b>" Groups: ["b", ""]',
    '#2 Index 6: "&" Groups: ["", "&"]',
  ]);

  await button(page, 'i Case-insensitive').click();
  // A changed flag removes the old result at once, before the new search has started.
  await expect(page.locator('.result-card')).toHaveCount(0);
  await page.clock.runFor(PAUSE_MS);
  await expect(page.locator('mark')).toHaveText(['<b>', '&', '<B>']);

  // One character above the limit. The message about the length and the pattern's own error are
  // told in different places, and both must show.
  await pattern.fill('('.repeat(501));
  await expect(page.getByRole('alert')).toHaveText(/^This field takes up to 500 characters/);
  await page.clock.runFor(PAUSE_MS);
  await expect(page.locator('.error-notice')).toContainText('Unterminated group');
});

test('a pattern that backtracks for ever is stopped, and its end does not hide a newer result', async ({page}) => {
  await openWithStillClock(page, 'regex-test');
  const pattern = page.getByLabel('Regular expression');
  // The final b keeps the pattern from matching, and the engine then tries the ways to divide
  // forty letters among the repeated groups. Their number doubles with each letter, so the search
  // can't end by itself in time.
  await page.getByLabel('Test string').fill(`${'a'.repeat(40)}b`);
  await pattern.fill('(a+)+$');
  // First the pause before the search, then the 250 ms that it is allowed.
  await page.clock.runFor(PAUSE_MS + 250);
  await expect(page.locator('.error-notice')).toContainText('took more than 250 ms');

  // This search hangs as well, but it is replaced after its start and before its time is up.
  await pattern.fill('(a*)+c');
  await page.clock.runFor(PAUSE_MS);
  await pattern.fill('b');
  await page.clock.runFor(PAUSE_MS);
  await expect(page.locator('mark')).toHaveText('b');
  // Now the older search's limit would have passed. Its end must not put an error in place of the
  // newer mark.
  await page.clock.runFor(250);
  // Workers end a little later than they are told to, hence the poll. None may be left running.
  await expect.poll(() => page.workers().length).toBe(0);
  await expect(page.locator('mark')).toHaveText('b');
});

test('two texts are compared, wide rows scroll, and both limits are told', async ({page}) => {
  await openWithStillClock(page, 'text-diff');
  const original = page.getByLabel('Original text');
  await original.fill('1\n2\n3');
  // Only the middle line differs, and its 200 characters make the row wider than the region, which
  // the scrolling below needs.
  await page.getByLabel('Changed text').fill(`1\n${'X'.repeat(200)}\n3`);
  await page.clock.runFor(PAUSE_MS);
  const result = page.getByRole('region', {name: 'Result'});
  await expect(result).toBeVisible();
  expect(await result.locator('pre').allTextContents()).toEqual(['  1', '- 2', `+ ${'X'.repeat(200)}`, '  3']);
  // The press focuses the region first, so this also shows that the result can be scrolled with
  // the keyboard alone.
  await result.press('ArrowRight');
  await expect.poll(() => result.evaluate((region) => region.scrollLeft)).toBeGreaterThan(0);

  await button(page, 'Clear both').click();
  await expect(result).toBeHidden();
  // 1,200 lines of 90 characters make 108,000. Cut to 100,000, they still fill 1,111 lines and
  // part of another, so both limits are exceeded at once.
  const tooMuch = `${'x'.repeat(89)}\n`.repeat(1200);
  await paste(page, 'Original text', tooMuch);
  await original.press('y');
  await page.clock.runFor(PAUSE_MS);
  await expect(page.getByRole('alert')).toHaveText([
    /^This field takes up to 100,000 characters/,
    'Each side supports up to 1,000 lines.',
  ]);
  // Compared to a boolean, since a failure would otherwise print two texts of 100,000 characters.
  // It also shows that the y was refused.
  expect((await original.inputValue()) === tooMuch.slice(0, 100_000)).toBe(true);
});

test('a full field refuses what is typed or pasted, and keeps its text, its caret and its past', async ({page}) => {
  await visit(page, '/en/tools/regex-test/');
  const field = page.getByLabel('Test string');
  const notice = page.getByRole('alert');
  // 10,000 lines of five characters with breaks between them make 59,999, so the paste loses its
  // end at 50,000.
  const log = Array.from({length: 10_000}, (_, line) => `${line}`.padStart(5)).join('\n');
  const full = log.slice(0, 50_000);
  const placeCaret = (at: number) =>
    field.evaluate((area: HTMLTextAreaElement, at) => area.setSelectionRange(at, at), at);
  /** Compared here, because a difference would print both texts. */
  const holds = async (text: string, caret: number) => {
    // Text and caret are read in one call, so they belong to the same moment.
    const [value, end] = await field.evaluate((area: HTMLTextAreaElement) => [area.value, area.selectionEnd] as const);
    expect({isText: value === text, length: value.length, caret: end}).toEqual({
      isText: true,
      length: text.length,
      caret,
    });
  };
  await paste(page, 'Test string', log);
  // The caret stands in the middle, where accepted letters would push text out at the end. The
  // field must stay as it was, caret included.
  await placeCaret(10);
  await page.keyboard.type('ABC');
  await holds(full, 10);
  await expect(notice).toBeVisible();

  await page.keyboard.press('Delete');
  await page.keyboard.press('Delete');
  await expect(notice).toBeVisible(); // the log's end is still missing
  // The two deletions took the characters at 10 and 11, which leaves room for two.
  const room = full.slice(0, 10) + full.slice(12);
  // The x takes one unit and the emoji two, so only one place is left for it. It is dropped whole
  // rather than cut in half, and the caret stands after the x.
  await paste(page, 'Test string', 'x😀');
  await holds(`${room.slice(0, 10)}x${room.slice(10)}`, 11);
  // Undo takes back the shortened paste in one step and returns the caret, so cutting the text
  // hasn't broken the field's history.
  await page.keyboard.press('ControlOrMeta+z');
  await holds(room, 10);

  // An input method can't be played through the ordinary keyboard, so its steps are sent over
  // Chromium's debugging protocol.
  const keyboard = await page.context().newCDPSession(page);
  // On its way the composition grows to five letters, more than the two free places. It must not
  // be cut short, since the 你好 that it ends in fits exactly.
  for (const text of ['n', 'ni', 'niha', 'nihao'])
    await keyboard.send('Input.imeSetComposition', {text, selectionStart: text.length, selectionEnd: text.length});
  await keyboard.send('Input.insertText', {text: '你好'});
  await holds(`${room.slice(0, 10)}你好${room.slice(10)}`, 12);

  // Deleting in the middle left the notice standing; deleting at the end of the text takes it
  // away.
  await placeCaret(50_000);
  await page.keyboard.press('Backspace');
  await page.keyboard.press('Backspace');
  await expect(notice).toBeHidden();
});

async function convert(page: Page, input: string) {
  await page.locator('#input').fill(input);
  await button(page, 'Convert').click();
}

test('XML becomes JSON and JSON becomes XML', async ({page}) => {
  await visit(page, '/en/tools/xml-json/');
  // A function, so that each conversion's output is read anew. The text is read once, without the
  // retries of an expect.
  const output = () => page.locator('pre').textContent();
  // Repeated elements become a list, and spaces count inside a leaf but not between elements.
  // Comments vanish, and CDATA joins the text around it. The last two cases use names that scripts
  // and documents give a meaning of their own; here they must stay plain data.
  for (const [xml, json] of [
    ['<a> <b>1</b> <c/> <b> </b> <b/> </a>', '{"a":{"b":["1"," ",""],"c":""}}'],
    ['<a id="1">x<!-- no --><b/><![CDATA[<y>]]></a>', '{"a":{"@_id":"1","b":"","#text":"x<y>"}}'],
    ['<!DOCTYPE x:a [<!ENTITY e "é">]><x:a xmlns:x="u">&e;</x:a>', '{"x:a":{"@_xmlns:x":"u","#text":"é"}}'],
    [
      '<form xmlns="http://www.w3.org/1999/xhtml"><input id="nodeName" name="childNodes"/></form>',
      '{"form":{"@_xmlns":"http://www.w3.org/1999/xhtml","input":{"@_id":"nodeName","@_name":"childNodes"}}}',
    ],
    ['<__proto__><parsererror/><constructor/></__proto__>', '{"__proto__":{"parsererror":"","constructor":""}}'],
  ] as const) {
    await convert(page, xml);
    // Parsing and writing the expected JSON again gives it the tool's two-space layout. JSON.parse
    // makes __proto__ an ordinary key, so it survives the round trip.
    expect(await output()).toBe(JSON.stringify(JSON.parse(json), null, 2));
  }

  // Read before the direction changes, because the field will then show the JSON example.
  const xmlExample = await page.locator('#input').getAttribute('placeholder');
  await button(page, 'JSON → XML').click();
  await convert(page, (await page.getByLabel('Input JSON').getAttribute('placeholder'))!);
  // The two examples belong together: converting the JSON one must give the XML one exactly, after
  // the declaration.
  expect(await output()).toBe(`<?xml version="1.0" encoding="UTF-8"?>\n${xmlExample}`);
  // The prefix p is never bound to a namespace, so the result wouldn't be well-formed.
  await convert(page, '{"p:a": 1}');
  await expect(page.getByRole('alert')).toHaveText('Conversion failed: Invalid XML');
});

test('XML that is damaged or out to do harm ends in a message', async ({page}) => {
  await visit(page, '/en/tools/xml-json/');
  // In the last case a short document grows by its entity: 600 references to 2,000 characters
  // would make 1.2 million.
  for (const [xml, reason] of [
    ['<a><b></a>', 'Invalid XML'],
    ['<a>'.repeat(300) + '</a>'.repeat(300), 'The data is nested too deeply'],
    [`<!DOCTYPE a [<!ENTITY e "${'x'.repeat(2000)}">]><a>${'&e;'.repeat(600)}</a>`, 'The result would be too large'],
  ] as const) {
    await convert(page, xml);
    await expect(page.getByRole('alert')).toHaveText(`Conversion failed: ${reason}`);
  }

  // No keyboard, not even the test's, gets an unpaired surrogate into a field.
  await page.locator('#input').evaluate((field: HTMLTextAreaElement) => {
    // Setting the text by script fires no event, so the input event is sent by hand for the page
    // to notice the change.
    field.setRangeText('<a>\uD800</a>', 0, field.value.length);
    field.dispatchEvent(new Event('input', {bubbles: true}));
  });
  await button(page, 'Convert').click();
  await expect(page.getByRole('alert')).toHaveText('Conversion failed: Invalid XML');
});

test('JSON gets its interfaces, which come into view and are copied', async ({page}) => {
  await visit(page, '/en/tools/json-to-ts/');
  const json = page.getByLabel('Input JSON');
  // The comma before the closing brace is allowed in JavaScript but not in JSON.
  await json.fill('{"id": 1,}');
  await button(page, 'Convert to TypeScript').click();
  await expect(page.getByRole('alert')).toContainText('Invalid JSON: ');

  await page.getByLabel('Root interface name').fill('my type-2');
  await json.fill('{"id": 1}');
  await button(page, 'Convert to TypeScript').click();
  // This check doesn't scroll by itself, so the page must have brought the whole output into view.
  await expect(page.getByRole('region', {name: 'TypeScript output'})).toBeInViewport({ratio: 1});
  // The name is emptied after the conversion, and the copy must still hold the interface as it was
  // made. Only the next press falls back to Root. The space and the hyphen of the typed name are
  // dropped.
  await page.getByLabel('Root interface name').clear();
  await button(page, 'Copy').click();
  await expect.poll(() => readClipboard(page)).toBe('interface mytype2 {\n  id: number;\n}');
  await button(page, 'Convert to TypeScript').click();
  await expect(page.locator('pre')).toContainText('interface Root {');
});

test('a token is taken apart, and its expiry is told', async ({page}) => {
  await visit(page, '/en/tools/jwt-decode/');
  // Between filling and pressing, the earlier result has to be gone, so what is checked afterwards
  // can't be left over from the token before.
  const decode = async (token: string) => {
    await page.getByLabel('JWT token').fill(token);
    await expect(page.locator('pre')).toHaveCount(0);
    await button(page, 'Decode JWT').click();
  };
  // Only the payload varies. The signature isn't verified, so the third part needn't fit the
  // others.
  const expiringAt = (exp: number) => `e30.${Buffer.from(JSON.stringify({exp})).toString('base64url')}.c2ln`;

  await decode(' \n');
  await expect(page.getByRole('alert')).toHaveText('Paste a JWT');
  await decode(expiringAt(1));
  await expect(page.getByText('Expired', {exact: true})).toBeVisible();
  await page.getByRole('region', {name: 'Payload'}).getByRole('button').click();
  await expect.poll(() => readClipboard(page)).toBe('{\n  "exp": 1\n}');
  // The expiry counts seconds since 1970, so 1 is long past and 1e12 lies thousands of years
  // ahead. Taken for milliseconds, 1e12 would fall in 2001 and show as expired.
  await decode(expiringAt(1e12));
  await expect(page.getByText('Not expired', {exact: true})).toBeVisible();
  await expect(page.getByText('The signature has not been verified.', {exact: true})).toBeVisible();
  // Two parts instead of three are refused as a format error.
  await decode('e30.e30');
  await expect(page.getByRole('alert')).toHaveText('Invalid JWT format');
});

test('a cron preset is explained, changed by hand and copied', async ({page}) => {
  await visit(page, '/en/tools/cron-gen/');
  const current = page.locator('[data-current="true"]');
  await expect(current).toHaveText('Daily at 9 AM');
  await button(page, 'Every 5 minutes').click();
  await expect(page.locator('pre')).toContainText('Minute: every 5 minutes');
  // With one field missing the text matches no preset, so none is marked as current. Copy still
  // takes the expression as typed, valid or not.
  await page.getByLabel('Cron expression').fill('*/5 * * *');
  await expect(current).toHaveCount(0);
  await expect(page.locator('pre')).toHaveText('Invalid cron expression (5 fields required)');
  await button(page, 'Copy').click();
  await expect.poll(() => readClipboard(page)).toBe('*/5 * * *');
});
