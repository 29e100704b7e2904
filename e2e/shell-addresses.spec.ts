/** The phone's shell answers a folder's address with the start page. Every whole load must find its page all the same. */
import {attachPhone} from './support/phone.ts';
import {expect, ready, test, visit} from './support/test.ts';

// A path without a dot, such as `/en/tools/base64/`, gets the start page, while `/de/index.html`
// goes through to the server. A whole load that asks for a folder therefore ends up on the wrong
// page.
test.beforeEach(async ({page}) => {
  await attachPhone(page, 'android');
  await page.route(
    ({pathname}) => !pathname.includes('.'),
    (route) => route.fulfill({path: 'dist/index.html'}),
  );
});

test('a reloaded tool stays, and still knows the list that opened it', async ({page}) => {
  await visit(page, '/de/index.html');
  await page.getByRole('search').getByRole('textbox').fill('base64');
  await page.getByRole('link', {name: /^Base64/}).click();
  await expect(page.locator('.tool-header-back')).toBeVisible();
  await page.evaluate(() => location.reload());
  // The reload must ask for the file by name, as the folder's address would be answered with the
  // start page.
  await expect(page).toHaveURL('/de/tools/base64/index.html');
  await ready(page);
  await page.locator('.tool-header-back').click();
  await expect(page.getByRole('search').getByRole('textbox')).toHaveValue('base64');
});

test('Back after a change of language returns to the settings', async ({page}) => {
  await visit(page, '/en/index.html');
  await page.getByRole('link', {name: 'Settings'}).click();
  await page.getByRole('combobox').selectOption({label: 'Français'});
  await expect(page).toHaveURL('/fr/settings/index.html');
  await ready(page);
  await page.evaluate(() => history.back());
  // The English title tells this page from both the French settings and the start page.
  await expect(page).toHaveTitle('Settings · Quorvane');
});

test('a link tapped before the scripts run leads to its page', async ({page}) => {
  // The handler never answers, so the script stays pending. `times: 1` lets the next page load its
  // own.
  await page.route('**/assets/index-*.js', () => {}, {times: 1});
  // Waiting for the load event could take forever while a script is held back, so `commit` is
  // enough here.
  await page.goto('/en/index.html', {waitUntil: 'commit'});
  await page.getByRole('link', {name: 'Favorites'}).click();
  await expect(page).toHaveTitle('Favorites · Quorvane');
});
