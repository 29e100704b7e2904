/*
 * Changes the language in the settings and checks where that leads, what is kept, and when it
 * takes effect. A choice swaps the language folder and leaves the rest of the address alone; with
 * the phone's bridge on the window, the address keeps its `index.html`.
 */
import {expect, ready, test, visit} from './support/test.ts';

test('another language opens the same page and is kept for the next start', async ({page, baseURL}) => {
  await page.goto('/zh-hant/settings/?a=1#b');
  await page.getByRole('combobox').selectOption({label: 'Deutsch'});
  await expect(page).toHaveURL(`${baseURL}/de/settings/?a=1#b`);
  await expect(page.getByRole('combobox')).toHaveValue('de');
  // This address names no language, so only the stored choice can lead to the German page.
  await page.goto('/');
  await expect(page).toHaveURL(`${baseURL}/de/index.html`);
});

test('inside the phone’s shell a page is loaded by the name of its file', async ({page, baseURL}) => {
  await page.addInitScript(() => Object.assign(window, {androidBridge: {postMessage() {}}}));
  await page.goto('/en/settings/index.html');
  await page.getByRole('combobox').selectOption({label: 'Français'});
  await expect(page).toHaveURL(`${baseURL}/fr/settings/index.html`);
});

test('a list stepped through by keys waits for Enter, or until the focus leaves', async ({page, baseURL}) => {
  await visit(page, '/en/settings/');
  const list = page.getByRole('combobox');
  await list.press('ArrowDown');
  await list.press('ArrowUp');
  await list.press('d');
  // The list already shows German, yet nothing is stored and the page stays until Enter.
  await expect(list).toHaveValue('de');
  expect(await page.evaluate(() => localStorage.getItem('quorvane-locale'))).toBeNull();
  await expect(page).toHaveURL(`${baseURL}/en/settings/`);
  await list.press('Enter');
  await expect(page).toHaveURL(`${baseURL}/de/settings/`);
  // The German page is a new document; keys pressed before it is ready could be lost.
  await ready(page);
  await list.press('f');
  await list.press('Tab');
  await expect(page).toHaveURL(`${baseURL}/fr/settings/`);
});
