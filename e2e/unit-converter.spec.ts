/*
 * Checks the unit converter and its calculators in a browser, entered directly, by URL fragment or
 * from the home page's search. The fragment is the state most of this turns on: it is filled in
 * from the form, read again after a reload, an edit or a step through the history, and built into
 * the search's links. Small helpers at the top find the amount and the result and read or change
 * the fragment. Since page and fragment need not change at the same moment, tests wait for values
 * or move the page's clock by hand.
 */
import type {Page} from '@playwright/test';
import {readClipboard} from './support/clipboard.ts';
import {button} from './support/screen.ts';
import {expect, ready, test, visit} from './support/test.ts';

const converter = '/en/tools/unit-converter/';
const amount = (page: Page) => page.locator('#source-quantity');
const result = (page: Page) => page.locator('output');
const fragment = (page: Page) => page.evaluate(() => location.hash.slice(1));
/**
 * Polls, because the page may write the fragment somewhat later than it shows the result.
 */
const expectFragment = (page: Page, expected: string) => expect.poll(() => fragment(page)).toBe(expected);
/**
 * Assigning a bare fragment doesn't reload the page but adds a history entry, much as editing the
 * address by hand does.
 */
const editFragment = (page: Page, hash: string) => page.evaluate((hash) => location.assign(`#${hash}`), hash);

test('typing is converted and kept in the address, without moving the caret or adding to the history', async ({
  page,
}) => {
  await visit(page, `${converter}?from=friend`);
  // The query's from is not the fragment's: the converter starts with its own units, and 1 mm is
  // 0.1 cm. As long as nothing is edited, the fragment stays empty.
  await expect(result(page)).toHaveText('0.1');
  expect(await fragment(page)).toBe('');
  const entries = await page.evaluate(() => history.length);

  await amount(page).fill('0');
  await amount(page).press('Home');
  // Typed in front of the 0, the digits give 12345678910 only if the caret stays put after each
  // reformatting. A caret that jumped to the end would give 01234567891.
  await page.keyboard.type('1234567891');
  await expect(result(page)).toHaveText('1,234,567,891');
  await expect(page).toHaveURL(
    `${converter}?from=friend#mode=unit&item=length&value=12345678910&from=millimeter&to=centimeter`,
  );
  expect(await page.evaluate(() => history.length)).toBe(entries);

  await amount(page).fill('1');
  await page.getByLabel('From unit').selectOption('foot');
  await page.getByLabel('To unit').selectOption('yard');
  await expect(page.getByText('1 ft = 0.333333 yd')).toBeVisible();
  await button(page, 'Swap units').click();
  // The swap carries over the unrounded result. With the displayed 0.333333 the way back would
  // give 0.999999 ft instead of 1.
  await expect(amount(page)).toHaveValue('0.33333333333333337');
  await button(page, 'Calculators').click();
  await button(page, 'Unit conversion').click();
  await page.reload();
  await expect(page.getByText('1 yd = 3 ft')).toBeVisible();
  await expect(result(page)).toHaveText('1');
});

test('an edited fragment, Back and Forward are followed', async ({page}) => {
  const cold = 'mode=unit&item=temperature&value=-300&from=celsius&to=fahrenheit';
  await visit(page, `${converter}#item=temperature&value=-300&to=pound`);
  // What the fragment lacks is filled in: the mode and the source unit. The target pound is no
  // unit of temperature and gives way to fahrenheit, while -300 is kept although it is refused.
  await expectFragment(page, cold);
  await expect(page.getByRole('alert')).toHaveText('Temperature cannot be below absolute zero.');
  await expect(result(page)).toHaveText('—');
  await amount(page).fill('100');

  // The very fragment that the screen started from is news once the user has moved on from it.
  await editFragment(page, cold);
  await expect(amount(page)).toHaveValue('-300');
  await editFragment(page, 'mode=calculator&item=bmi&weightKg=81&heightCm=180');
  // 81 kg at 1.8 m is 81 / 3.24 = 25.
  await expect(page.getByRole('heading', {level: 3})).toHaveText('BMI: 25');
  // Both fragment edits added an entry, but typing 100 only rewrote the one it was in. Two steps
  // back therefore lead to 100 °C, which is 212 °F, and one step forward to -300.
  await page.evaluate(() => history.go(-2));
  await expect(result(page)).toHaveText('212');
  await page.goForward();
  await expect(amount(page)).toHaveValue('-300');
});

test('a held key stays within the history’s limit, and its last state reaches this page’s entry alone', async ({
  page,
}) => {
  await visit(page, converter);
  await page.clock.install();
  // The time must lie ahead of the page's clock, hence the extra minute. From here on no page time
  // passes between key presses, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  const writes = await page.evaluateHandle(() => {
    const writes = {count: 0};
    // Set on the history object itself, this hides the prototype's method, counts the call and
    // passes it on, so the address still changes. The handle lets the test read the count later.
    history.replaceState = (...given) => {
      writes.count++;
      History.prototype.replaceState.apply(history, given);
    };
    return writes;
  });
  await amount(page).focus();
  const hold = async (repeats: number) => {
    // Pressing down again without a release makes Playwright send repeats, as a held key does.
    for (let repeat = 0; repeat < repeats; repeat++) await page.keyboard.down('ArrowUp');
  };
  await hold(40);
  expect(await writes.evaluate(({count}) => count)).toBeLessThan(25);
  // Lets a write that was held back come due: 1 + 40 steps make 41. The & in the expected text
  // keeps a longer number from matching.
  await page.clock.runFor(200);
  expect(await fragment(page)).toContain('value=41&');

  // Leaves the page with the clock still paused, so that a write may be waiting. Once time runs
  // again it must not touch the address of the settings page, yet going back has to show 41 + 3 =
  // 44.
  await hold(3);
  await page.getByRole('navigation').getByRole('link', {name: 'Settings'}).click();
  await page.clock.resume();
  await expect(page).toHaveURL('/en/settings/');
  await page.goBack();
  await expect(amount(page)).toHaveValue('44');
});

test('a calculator waits, refuses, answers and copies', async ({page, context}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await visit(page, converter);
  await page.getByLabel('Search units and calculators').fill('download');
  await page.getByLabel('Choose a converter or calculator').selectOption('calculators:download-time');
  await expect(page.getByText('Enter the required values')).toBeVisible();
  await page.locator('#scenario-sizeGb').fill('-1');
  await page.locator('#scenario-speedMbps').fill('100');
  await expect(page.getByRole('alert')).toContainText('cannot be less than 0.');
  await page.locator('#scenario-sizeGb').fill('50');
  await expect(page.getByText('Standard formula')).toBeVisible();

  await page.getByText('View formula and assumptions').click();
  await page.getByText('More parameters').click();
  await page.locator('#scenario-efficiency').fill('80');
  await expect(page.getByText('Parameter estimate')).toBeVisible();
  // The formula was unfolded before the efficiency changed, and the new result must not fold it
  // again.
  await expect(page.locator('.calculator-method')).toBeVisible();
  await expectFragment(page, 'mode=calculator&item=download-time&sizeGb=50&speedMbps=100&efficiency=80');

  const copy = page.getByRole('button', {name: /^Copy /});
  await copy.first().click();
  await expect(copy.first()).toHaveAttribute('data-copied', 'true');
  // 50 GB are 400,000 megabits, which take 4000 seconds at 100 Mbps. At 80% efficiency that
  // becomes 5000 seconds, or 1 hr 23 min 20 sec.
  expect(await readClipboard(page)).toBe('1 hr 23 min 20 sec');
  // Makes both the clipboard API and the older copy command fail, so the button has no way left to
  // copy and must not claim success.
  await page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new Error('refused'));
    document.execCommand = () => false;
  });
  await copy.last().click();
  expect(await copy.last().getAttribute('data-copied')).toBe('false');
});

test('a calculator that waits for a folded field alone shows it', async ({page}) => {
  await page.goto(`${converter}#mode=calculator&item=fuel-trip-cost&distanceKm=500`);
  await expect(page.locator('#scenario-distanceKm')).toHaveValue('500');
  const price = page.locator('#scenario-pricePerLiter');
  // The price stays folded away while another required field is empty too. Once it is the last one
  // missing it has to appear, or the user couldn't tell what the calculator waits for. The cost is
  // 500 / 100 × 7.5 × 2 = 75.
  await expect(price).toBeHidden();
  await page.locator('#scenario-literPer100Km').fill('7.5');
  await price.fill('2');
  await expect(page.locator('.calculator-result')).toContainText('$75');
  await expect(price).toBeVisible();
});

test('on a wide screen topics and the search fill a list', async ({page}) => {
  await page.setViewportSize({width: 1280, height: 900});
  await visit(page, '/zh/tools/unit-converter/');
  const entries = page.locator('.converter-list button');
  await page.locator('.chip').nth(1).click();
  await expect(entries).toHaveText(['运动配速', '油耗']);
  await entries.last().click();
  await amount(page).fill('0');
  await expect(page.getByRole('alert')).toHaveText('该单位要求输入大于 0 的数值');

  const search = page.getByLabel('搜索单位和计算场景');
  await search.fill('分钟/英里');
  await expect(entries.first()).toHaveText('运动配速 换算');
  // No single entry holds all three words, so the list is empty. In the next query, capitals and
  // outer spaces don't matter.
  await search.fill('kva 视在功率 ups');
  await expect(entries).toHaveCount(0);
  await search.fill(' KVA ');
  await expect(entries.first()).toHaveText('视在功率 换算');
  // The last hit for KVA is a calculator: choosing it empties the search and switches the mode.
  await entries.last().click();
  await expect(search).toHaveValue('');
  await expect(button(page, '场景计算')).toHaveAttribute('aria-pressed', 'true');
});

test('the home page’s search opens a conversion, and is there again afterwards', async ({page}) => {
  await visit(page, '/en/');
  await page.getByRole('textbox').fill('lb to kg');
  await page.getByRole('link', {name: /Open directly/}).click();
  await expect(result(page)).toHaveText('0.453592');
  await amount(page).fill('2');
  // The amount edited meanwhile must not stand between the converter and the home page, where the
  // query is still in the field.
  await page.locator('.tool-header-back').click();
  await expect(page.getByRole('textbox')).toHaveValue('lb to kg');
  await expect(page).toHaveURL('/en/');
});

test('without the search’s data, tools are found by their names; the next query asks for it again', async ({page}) => {
  // The first three requests get JSON that breaks off and cannot be parsed; later ones go through.
  // A link that carries units therefore proves that the data was asked for again after failing.
  await page.route('**/search.json', (route) => route.fulfill({body: '{"unit-conv'}), {times: 3});
  await page.goto('/en/');
  await ready(page);
  const search = page.getByRole('textbox');
  const tool = page.getByRole('link', {name: /^Unit Converter/});
  // Waiting for the response begins before the typing, since a quick answer could otherwise be
  // missed.
  await Promise.all([page.waitForResponse('**/search.json'), search.fill('unit converter')]);
  await expect(tool).toHaveAttribute('href', converter);
  await search.fill('nothing like this');
  await expect(page.getByRole('status')).toHaveText('Loading…');
  await search.fill('kg to lb');
  await expect(tool).toHaveAttribute('href', /from=kilogram&to=pound/);
});

for (const [locale, waterCost, poundsInKilos] of [
  ['zh', '水费', '磅转公斤'],
  ['en', 'water cost', 'pounds to kg'],
  ['zh-hant', '水費', '磅換算公斤'],
  ['ja', '水道料金', 'ポンドからキロ'],
  ['ko', '수도 요금', '파운드를 kg로'],
  ['de', 'Wasserkosten', 'Pfund in kg'],
  ['fr', 'coût de l’eau', 'livres en kg'],
  ['es', 'coste del agua', 'libras a kilos'],
  ['it', 'costo dell’acqua', 'libbre in kg'],
  ['pt', 'custo da água', 'libras para quilos'],
] as const) {
  test(`${locale}: the search’s own samples and a pair in the language’s words lead into the converter`, async ({
    page,
  }) => {
    await visit(page, `/${locale}/`);
    const search = page.getByRole('textbox');
    expect(await search.getAttribute('placeholder')).toContain(waterCost);
    for (const [query, place] of [
      ['kVA', 'mode=unit&item=apparent-power&from=kilovolt-ampere&to=volt-ampere'],
      [waterCost, 'mode=calculator&item=household-water-cost'],
      [poundsInKilos, 'mode=unit&item=mass&from=pound&to=kilogram'],
    ] as const) {
      await search.fill(query);
      // This assertion needs exactly one matching link, so a second hit for the converter would
      // fail it too.
      await expect(page.locator('a[href*="unit-converter"]')).toHaveAttribute(
        'href',
        `/${locale}/tools/unit-converter/#${place}`,
      );
    }
  });
}

/**
 * Serves both as the expected alert text and as a marker: the samples hold this same object, so
 * comparing with === tells refusal from a result.
 */
const refused = /valid number|gültige Zahl/;
for (const [locale, samples] of [
  [
    'en',
    [
      ['type', '12,5', refused],
      ['type', '1,234.5', '1,234.5'],
      ['paste', '$191,061.62', '191,061.62'],
      ['paste', '5 ft 11 in', refused],
    ],
  ],
  [
    'de',
    [
      ['type', '12,5', '12,5'],
      ['type', '1.500', refused],
      ['type', '1.500,5', '1.500,5'],
      ['paste', '$191.061,62', '191.061,62'],
      ['paste', '1.234.500', '1.234.500'],
    ],
  ],
] as const) {
  test(`${locale}: a number is taken as it was meant, or refused until the next edit`, async ({page, context}) => {
    await context.grantPermissions(['clipboard-read', 'clipboard-write']);
    // Metre to metre makes the result repeat the number as it was understood. In German a typed
    // 1.500 could mean 1.5 or 1500 and is refused; 1.500,5 and 1.234.500 leave no such doubt.
    await visit(page, `/${locale}/tools/unit-converter/#from=meter&to=meter`);
    for (const [way, text, shown] of samples) {
      await amount(page).press('ControlOrMeta+A');
      if (way === 'type') await page.keyboard.type(text);
      else {
        await page.evaluate((text) => navigator.clipboard.writeText(text), text);
        await page.keyboard.press('ControlOrMeta+V');
      }
      await expect(shown === refused ? page.getByRole('alert') : result(page)).toHaveText(shown);
      await page.keyboard.press('Backspace');
      await expect(page.getByRole('alert')).toHaveCount(0);
    }
  });
}

test('in a German browser thousands may be typed with points', async ({playwright, launchOptions, baseURL}) => {
  // The browser's own language is set when it starts, so the shared browser won't do. With German
  // there too, a typed 1.500 is taken as fifteen hundred.
  const browser = await playwright.chromium.launch({
    ...launchOptions,
    args: [...launchOptions.args!, '--lang=de'],
    env: {...process.env, LANGUAGE: 'de'},
  });
  const page = await browser.newPage({baseURL, locale: 'de'});
  await visit(page, '/de/tools/unit-converter/#from=meter&to=meter&value=');
  // The second row is typed after the first without clearing, so the field then holds 1.500,5.
  for (const [typed, shown] of [
    ['1.500', '1.500'],
    [',5', '1.500,5'],
  ] as const) {
    await amount(page).pressSequentially(typed);
    await expect(result(page)).toHaveText(shown);
  }
  await browser.close();
});

test('a press on an amount selects it, a second one sets the caret, a drag selects, and single digits can be added', async ({
  page,
}) => {
  await visit(page, converter);
  await amount(page).fill('1111111111');
  // Moves the focus away, so that the next click counts as a first press and selects the whole
  // amount.
  await page.keyboard.press('Tab');
  await amount(page).click();
  await page.keyboard.type('2222222222');
  await expect(amount(page)).toHaveValue('2222222222');
  await amount(page).click({position: {x: 60, y: 20}});
  await page.keyboard.type('3');
  // Digits on both sides of the 3 show that the second click placed the caret inside the number
  // instead of selecting it.
  await expect(amount(page)).toHaveValue(/^2+32+$/);

  await page.keyboard.press('Tab');
  const {x, y} = (await amount(page).boundingBox())!;
  await page.mouse.move(x + 60, y + 20);
  await page.mouse.down();
  // Moves in steps, so the page sees a real drag. It starts on a field without focus, yet must
  // select just the stretch dragged over: the leading 2s remain and the 4 replaces the rest.
  await page.mouse.move(x + 300, y + 20, {steps: 4});
  await page.mouse.up();
  await page.keyboard.type('4');
  await expect(amount(page)).toHaveValue(/^2+4$/);

  await amount(page).press('ControlOrMeta+A');
  await page.keyboard.type('12.5');
  await page.keyboard.press('Home');
  await page.keyboard.type('3');
  await expect(amount(page)).toHaveValue('312.5');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test.describe('under a thumb', () => {
  test.use({hasTouch: true, isMobile: true});

  test('above the keyboard stand the amount, both units and the result', async ({page}) => {
    // Shrinks the viewport to stand for an open keyboard, then demands that both the top and the
    // bottom part be wholly visible.
    const isWholeAt = async (height: number, first: string, last: string) => {
      await page.setViewportSize({width: 390, height});
      for (const part of [first, last]) await expect(page.locator(part)).toBeInViewport({ratio: 1});
    };
    await visit(page, converter);
    await amount(page).tap();
    await page.keyboard.type('5');
    await expect(amount(page)).toHaveValue('5');
    await isWholeAt(508, '.converter-heading', '#target-unit');

    await amount(page).fill('1111111111');
    await amount(page).blur();
    // The blur before makes this a first tap again, which selects all digits even though it lands
    // near the end; the second tap sets the caret.
    await amount(page).tap({position: {x: 290, y: 20}});
    await expect.poll(() => page.evaluate(() => String(getSelection()))).toBe('1111111111');
    await amount(page).tap({position: {x: 60, y: 20}});
    await page.keyboard.type('2');
    await expect(amount(page)).toHaveValue(/^1+21+$/);

    await page.setViewportSize({width: 390, height: 844});
    await editFragment(page, 'mode=calculator&item=percent-change&oldValue=100&newValue=80');
    const last = page.locator('#scenario-newValue');
    await last.tap();
    await isWholeAt(508, '#scenario-newValue', '.calculator-result > header');
    expect(await last.getAttribute('inputmode')).toBeNull(); // a decimal keypad may have no minus sign
  });
});
