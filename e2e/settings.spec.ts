import {expect, test} from './support/test.ts';

test('another language opens the same page and is kept for the next start', async ({page, baseURL}) => {
  await page.goto('/zh-hant/settings/?a=1#b');
  await page.getByRole('combobox').selectOption({label: 'Deutsch'});
  await expect(page).toHaveURL(`${baseURL}/de/settings/?a=1#b`);
  await expect(page.getByRole('combobox')).toHaveValue('de');
  await page.goto('/');
  await expect(page).toHaveURL(`${baseURL}/de/index.html`);
});

test('inside the phone’s shell a page is loaded by the name of its file', async ({page, baseURL}) => {
  await page.addInitScript(() => Object.assign(window, {androidBridge: {postMessage() {}}}));
  await page.goto('/en/settings/index.html');
  await page.getByRole('combobox').selectOption({label: 'Français'});
  await expect(page).toHaveURL(`${baseURL}/fr/settings/index.html`);
});
