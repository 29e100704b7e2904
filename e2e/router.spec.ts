import type {Page, Route} from '@playwright/test';
import {tools} from '../src/shell/catalogue/catalogue.ts';
import {expect, ready, test, visit} from './support/test.ts';

for (const moment of ['index', 'page']) {
  test(`Back is followed while a reloaded page still waits for its ${moment} script`, async ({page}) => {
    await visit(page, '/en/tools/');
    await page.getByRole('textbox').fill('base64');
    await page.getByRole('link', {name: /^Base64 Encoder/}).click();
    await expect(page).toHaveURL(/base64/);

    let release = () => {};
    const held = new Promise<void>((resolve) => (release = resolve));
    await page.route(`**/assets/${moment}-*.js`, (route) => held.then(() => route.continue()));
    await page.reload({waitUntil: 'commit'});
    await expect(page.locator('.tool-header-favorite')).toBeDisabled();
    await page.evaluate(() => history.back());
    await expect.poll(() => page.evaluate(() => location.pathname)).toBe('/en/tools/');
    release();
    await expect(page.getByLabel('Search tools, units, or calculators')).toHaveValue('base64');
    await expect(page).toHaveTitle('Tools · Quorvane');
  });
}

test('a link to the page that the app has started with adds no step back', async ({page}) => {
  await visit(page, '/en/index.html');
  const steps = () => page.evaluate(() => history.length);
  const before = await steps();
  await page.getByRole('link', {name: 'Home', exact: true}).click();
  await expect(page).toHaveURL(/\/en\/$/);
  expect(await steps()).toBe(before);
});

test('an address without a page marks no tab, and leads home', async ({page, expectFault}) => {
  expectFault(/status of 404/);
  for (const address of ['/de/tools/nothing/', '/de/about/%E0%A4%A']) {
    await visit(page, address);
    await expect(page).toHaveTitle('Seite nicht gefunden · Quorvane');
    await expect(page.locator('[aria-current]')).toHaveCount(0);
  }
  await page.getByRole('link', {name: 'Zum Start zurück'}).click();
  await expect(page).toHaveURL(/\/de\/$/);
  await expect(page.locator('[aria-current]')).toHaveText('Startseite');
  await expect(page.locator('meta[name=robots]')).toHaveCount(0);
});

test('a screen that fails leaves the frame standing and can be tried again', async ({page, expectFault}) => {
  expectFault(/made to fail/);
  await visit(page, '/en/tools/');
  await page.evaluate(() => {
    const {normalize} = String.prototype;
    String.prototype.normalize = function (form) {
      if (String(this) === 'poison') throw new Error('made to fail');
      return normalize.call(this, form);
    };
  });
  await page.getByRole('textbox').fill('poison');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByRole('navigation')).toBeVisible();
  await page.getByRole('button', {name: 'Try again'}).click();
  await expect(page.locator('article')).toHaveCount(tools.length);
});

test('a page that arrives after the user has gone on is dropped', async ({page}) => {
  await visit(page, '/en/tools/');
  const held = new Promise<Route>((resolve) => page.route('**/assets/page-*.js', resolve, {times: 1}));
  await page.getByRole('link', {name: /^Base64 Encoder/}).click();
  const late = await held;
  await page.getByRole('navigation').getByRole('link', {name: 'Settings'}).click();
  await expect(page).toHaveTitle('Settings · Quorvane');

  await late.continue();
  await page.evaluate((script) => import(script).then(() => new Promise(requestAnimationFrame)), late.request().url());
  expect(await page.evaluate(() => [location.pathname, document.title])).toEqual([
    '/en/settings/',
    'Settings · Quorvane',
  ]);
});

test('a link opens a tab of its own when asked to', async ({page, context}) => {
  await visit(page, '/en/');
  const settings = page.getByRole('link', {name: 'Settings'});
  const [tab] = await Promise.all([context.waitForEvent('page'), settings.click({modifiers: ['ControlOrMeta']})]);
  await expect(tab).toHaveURL('/en/settings/');
  await expect(page).toHaveURL('/en/');
});

test('the keyboard scrolls each new screen at once', async ({page}) => {
  await visit(page, '/en/settings/');
  await page.getByRole('link', {name: 'Tools', exact: true}).press('Enter');
  await expect(page.locator('article')).toHaveCount(tools.length);
  await page.keyboard.press('End');
  await expect(page.locator('article').last()).toBeInViewport();
});

/** Opens a tool's page, and lets its scripts arrive only once the user has acted. */
async function actBeforeScripts(page: Page, slug: string, act: () => Promise<unknown>) {
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/assets/index-*.js', (route) => held.then(() => route.continue()));
  await page.goto(`/en/tools/${slug}/`, {waitUntil: 'commit'});
  await act();
  release();
  await ready(page);
}

for (const [slug, typed, outcome] of [
  ['base64', 'Hello', 'SGVsbG8='],
  ['base-convert', '255', '11111111'],
] as const) {
  test(`what is typed while the ${slug} page is starting counts`, async ({page}) => {
    await actBeforeScripts(page, slug, () => page.getByRole('textbox').fill(typed));
    await expect(page.locator('.result-text').first()).toHaveText(outcome);
    await expect(page.getByRole('textbox')).toBeFocused();
  });
}

test('what is chosen while a page is starting counts', async ({page}) => {
  await actBeforeScripts(page, 'password-gen', async () => {
    await page.getByRole('slider').fill('40');
    for (const name of ['Lowercase', 'Uppercase']) await page.getByLabel(name).uncheck();
    await page.getByLabel('Symbol set').selectOption('Extended symbols');
  });
  await page.getByRole('button', {name: 'Generate 5 new passwords'}).click();
  await expect(page.locator('.copy-list code')).toHaveText(Array(5).fill(/^[^a-z]{40}$/i));
  await expect(page.getByLabel('Symbol set')).toHaveValue('extended');
});

test('on a wide screen the Tab key leads from the frame into the page', async ({page}) => {
  await page.setViewportSize({width: 1280, height: 900});
  await visit(page, '/en/tools/base64/');
  await page.getByRole('link', {name: 'Quorvane home'}).press('Tab');
  await expect(page.locator('.tool-header-back')).toBeFocused();
});
