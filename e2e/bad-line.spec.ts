/** A page's script comes late or never, or the whole site is out of reach. */
import type {Page} from '@playwright/test';
import {tools} from '../src/shell/catalogue/catalogue.ts';
import {expect, ready, test, visit} from './support/test.ts';

const TOOL_SCRIPT = '**/assets/page-*.js';
const FRAME_SCRIPT = '**/assets/frame-*.js';
const LIST_SCRIPT = '**/assets/tools-*.js';

const tab = (page: Page, name: string) => page.getByRole('navigation').getByRole('link', {name});
const retry = (page: Page) => page.getByRole('button', {name: 'Try again'});

// These tests break downloads on purpose, so the messages that follow in the console are announced
// beforehand.
test.beforeEach(({expectFault}) =>
  expectFault(/Failed to load resource|dynamically imported module|Unable to preload/),
);

test('a script that fails after the user has gone on leaves the new screen alone', async ({page}) => {
  await visit(page, '/en/');
  let fail = () => {};
  const held = new Promise<void>((resolve) => (fail = resolve));
  // The request hangs until fail is called and is broken off only then, by which time the user is
  // on another screen. The promise's callback runs at once, so fail is already the real one here.
  await page.route(TOOL_SCRIPT, (route) => held.then(() => route.abort()));
  await page.getByRole('link', {name: /^Base64 Encoder/}).click();
  await tab(page, 'Tools').click();
  // One article for each tool shows that the list has taken the screen before anything is typed.
  await expect(page.locator('article')).toHaveCount(tools.length);
  await page.getByRole('textbox').fill('typed since');

  // The wait has to be set up before the failure is let loose, or the message could pass unheard.
  const failed = page.waitForEvent('console', (message) => message.text().includes('dynamically imported'));
  fail();
  await failed;
  await page.evaluate(() => fetch('/en/index.html').then((response) => response.text())); // time to go astray
  await expect(page).toHaveURL(/\/en\/tools\/$/);
  await expect(page.getByRole('textbox')).toHaveValue('typed since');
});

test('files that a new release has replaced are had by a whole load, in the same history entry', async ({page}) => {
  await visit(page, '/en/settings/');
  await visit(page, '/en/tools/base64/');
  // The list's script is missing only for a frame still at the base64 address. Once the browser
  // has loaded the list's address as a whole, the same file is let through.
  await page.route(LIST_SCRIPT, (route) =>
    route.request().frame().url().includes('base64') ? route.fulfill({status: 404}) : route.continue(),
  );
  await page.locator('.tool-header-back').click();
  await expect(page).toHaveURL(/\/en\/tools\/index\.html$/);
  await ready(page);
  await expect(page.locator('article')).toHaveCount(tools.length);
  // Going back once must lead to the settings. Had the whole load added an entry of its own, this
  // step would end at base64.
  await page.goBack();
  await expect(page).toHaveURL(/\/en\/settings\/$/);
});

for (const [whose, script] of Object.entries({'its own': TOOL_SCRIPT, 'the frame’s': FRAME_SCRIPT})) {
  test(`a page without ${whose} script says so, and starts when tried again`, async ({page}) => {
    await page.route(script, (route) => route.abort());
    await page.goto('/en/tools/base64/');
    await expect(retry(page)).toBeVisible();
    await expect(page.getByRole('textbox')).toHaveCount(0);
    // The block is lifted before the press, so the retry itself must fetch the script and start
    // the page without another load by the test.
    await page.unroute(script);
    await retry(page).click();
    await page.getByRole('textbox').fill('Hello');
    await expect(page.locator('.result-text')).toHaveText('SGVsbG8=');
  });
}

test('offline, a tab that is not here yet shows the error screen inside the app', async ({page, context}) => {
  await visit(page, '/en/');
  await context.setOffline(true);
  await tab(page, 'Settings').click();
  // This retry is still offline. The way home afterwards shows that a second failure leaves the
  // tabs working.
  await retry(page).click();
  await tab(page, 'Home').click();
  await expect(page.getByRole('heading', {name: 'Featured tools'})).toBeVisible();
  // The failed visit has its own place in the history, and coming back to it shows the error
  // screen again.
  await page.goBack();
  await expect(retry(page)).toBeVisible();

  // The retry now succeeds in place, and the screen the user first asked for appears.
  await context.setOffline(false);
  await retry(page).click();
  await expect(page.getByRole('heading', {name: 'Settings'})).toBeVisible();
});
