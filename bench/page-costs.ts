/** What a page costs to load and to type into. */
import {gzipSync} from 'node:zlib';
import type {Page} from '@playwright/test';
import {visit} from '../e2e/support/test.ts';

/** All that a page has loaded as script once it is ready, each file gzipped by itself, in kB. */
export async function scriptWeight(page: Page, address: string) {
  await visit(page, address);
  return loadedScriptWeight(page);
}

export async function loadedScriptWeight(page: Page) {
  const files = await page.evaluate(() => performance.getEntriesByType('resource').map(({name}) => name));
  let bytes = 0;
  for (const file of files.filter((name) => name.endsWith('.js'))) {
    bytes += gzipSync(await (await page.request.get(file)).body()).length;
  }
  return bytes / 1000;
}

/** From the key's own time to the end of the frame that shows its outcome. */
export async function timeKey(page: Page, key: string) {
  const timing = await page.evaluateHandle(() => {
    const next = (type: string) => new Promise<Event>((resolve) => addEventListener(type, resolve, {once: true}));
    const endOfFrame = () => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    const measure = async () => {
      const [{timeStamp: pressed}] = await Promise.all([next('keydown'), next('input')]);
      await endOfFrame();
      return performance.now() - pressed;
    };
    return {done: measure()};
  });
  await page.keyboard.press(key);
  return timing.evaluate(({done}) => done);
}
