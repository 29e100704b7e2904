/** What many journeys do with the screen in front of them. */
import {readFile} from 'node:fs/promises';
import type {Page} from '@playwright/test';

/** By its whole name. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});

/** By a piece of its name, for buttons that also bear a hint. */
export const buttonWith = (page: Page, name: string) => page.getByRole('button', {name});

/** Presses the output panel's save button, and gives what the browser downloaded. */
export async function saveResult(page: Page) {
  const started = page.waitForEvent('download');
  await page.locator('.output-actions button').first().click();
  const download = await started;
  return {name: download.suggestedFilename(), bytes: await readFile(await download.path())};
}

/** A headless browser never sends a page to the background by itself. */
export const setHidden = (page: Page, hidden: boolean) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'hidden', {value, configurable: true});
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

/** From now on the page's timers fire only when the journey moves `page.clock`. */
export async function stopClock(page: Page) {
  await page.clock.install({time: 0});
  await page.clock.pauseAt(3_600_000);
}
