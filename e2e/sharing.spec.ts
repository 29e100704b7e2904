/*
 * Presses “Share tool” with the browser's share function missing, failing or dismissed, and checks
 * which way of getting the address is left. The replacements go in before the page's scripts run.
 */
import {readClipboard} from './support/clipboard.ts';
import {expect, test, visit} from './support/test.ts';

/**
 * Has neither the language folder nor the closing slash of the page that the tests open.
 */
const address = 'https://quorvane.example/tools/base64';

test('a tool’s address is copied where nothing can share it', async ({page, context}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.addInitScript(() => Object.defineProperty(navigator, 'share', {value: undefined}));
  await visit(page, '/en/tools/base64/');
  const form = await page.locator('.tool-form').boundingBox();
  await page.getByRole('button', {name: 'Share tool'}).click();
  await expect(page.getByRole('button', {name: 'Tool link copied'})).toBeVisible();
  // The longer label of the button must not push the form about.
  expect(await page.locator('.tool-form').boundingBox()).toEqual(form);
  expect(await readClipboard(page)).toBe(address);
});

test('what fails leaves the address to copy by hand, what is dismissed leaves nothing', async ({page}) => {
  await page.addInitScript(() => {
    let presses = 0;
    Object.assign(navigator, {
      canShare: () => true,
      share: async () => {
        // The first press fails with `NotAllowedError`, the second with `AbortError`, as when a
        // user closes the share sheet. The second must also take away the field that the first one
        // left.
        throw new DOMException('', presses++ ? 'AbortError' : 'NotAllowedError');
      },
    });
  });
  await visit(page, '/en/tools/base64/');
  const share = page.getByRole('button', {name: 'Share tool'});
  const field = page.getByLabel('Copy this tool link manually');
  await share.click();
  await expect(field).toHaveValue(address);
  await share.click();
  await expect(field).toBeHidden();
});
