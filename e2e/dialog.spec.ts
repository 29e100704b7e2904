/*
 * Puts the dialog through the same tests twice, once with the browser's own dialog element and
 * once with showModal removed, so both ways of showing it must behave alike. openDialog brings the
 * page into either state and opens the dialog from the keyboard; the tests go on from there with
 * the focus, the ways to close, and the copy button. The two tests at the end run in one variant
 * each.
 */
import type {Page} from '@playwright/test';
import {openFiles} from './harness/open-files.ts';
import {readClipboard} from './support/clipboard.ts';
import {button} from './support/screen.ts';
import {expect, test} from './support/test.ts';

async function openDialog(page: Page, hasElement: boolean) {
  // Init scripts run at the next navigation, ahead of the page's own scripts, so this has to come
  // before openFiles.
  if (!hasElement) await page.addInitScript(() => Reflect.deleteProperty(HTMLDialogElement.prototype, 'showModal'));
  const files = await openFiles(page);
  await files.evaluate(({showDialogOwner}) => showDialogOwner());
  await button(page, 'Open').press('Enter');
  // Number(true) is 1 and Number(false) is 0, so the count proves which variant is on the page.
  await expect(page.locator('dialog')).toHaveCount(Number(hasElement));
  return page.getByRole('dialog', {name: 'Camera'});
}

const refuseClipboardApi = (page: Page) =>
  page.evaluate(() => {
    navigator.clipboard.writeText = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });

for (const hasElement of [true, false]) {
  test.describe(hasElement ? 'with the dialog element' : 'without the dialog element', () => {
    test('a dialog keeps the focus and gives it back', async ({page}) => {
      const dialog = await openDialog(page, hasElement);
      await expect(button(page, 'Copy')).toBeFocused();
      await page.keyboard.press('Tab');
      await expect(button(page, 'Close')).toBeFocused();
      await page.getByText('Behind').focus();
      await expect(dialog.locator(':focus')).toHaveCount(1);

      // Neither a click near the page's corner nor a cancel event bubbling up from the input
      // inside may close the dialog.
      await page.mouse.click(5, 5);
      await dialog.locator('input').dispatchEvent('cancel', {bubbles: true}); // a file chooser was dismissed
      await expect(dialog).toBeVisible();

      await page.keyboard.press('Escape');
      await expect(dialog).toBeHidden();
      await expect(button(page, 'Open')).toBeFocused();
      await page.keyboard.press('Enter');
      await button(page, 'Close').press('Enter');
      await expect(button(page, 'Open')).toBeFocused();
    });

    test('a text is copied from a dialog though the clipboard refuses', async ({page, context}) => {
      await context.grantPermissions(['clipboard-read']);
      await openDialog(page, hasElement);
      await refuseClipboardApi(page);
      await page.clock.install();
      // With the clock stopped, the "Copied ✓" label can't run out while the clipboard is being
      // read; runFor(1500) then lets its time pass.
      await page.clock.pauseAt(Date.now() + 60_000);
      await page.keyboard.press('Enter');
      await expect(button(page, 'Copied ✓')).toBeFocused();
      expect(await readClipboard(page)).toBe('from the dialog');
      await page.clock.runFor(1500);
      await expect(button(page, 'Copy')).toBeVisible();
    });
  });
}

test('the overlay wraps Tab around its usable buttons, and holds the page still while it is open', async ({page}) => {
  await openDialog(page, false);
  await expect(page.locator('body')).toHaveCSS('overflow', 'hidden');
  await page.keyboard.press('Shift+Tab');
  await expect(button(page, 'Close')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Copy')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(page.locator('body')).toHaveCSS('overflow', 'visible');
});

test('a copy that reached no clipboard is not marked as done', async ({page}) => {
  await openDialog(page, true);
  await refuseClipboardApi(page);
  const label = await button(page, 'Copy').evaluate(async (copy: HTMLElement) => {
    // writeText already refuses, so a false from execCommand leaves no way to copy.
    document.execCommand = () => false;
    copy.click();
    await new Promise((resolve) => setTimeout(resolve, 200));
    return copy.textContent;
  });
  expect(label).toBe('Copy');
});
