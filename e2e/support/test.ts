/** The test of every journey: it also fails on a page error, a policy violation or a request that leaves the site. */
import {test as base, expect, type Page} from '@playwright/test';

export {expect};

/** Waits until the app has taken the delivered page over, which may be after the page has loaded. */
export const ready = (page: Page) => page.waitForFunction(() => performance.getEntriesByName('ready').length);

/** Opens a page of the app, ready to be used. */
export async function visit(page: Page, address: string) {
  await page.goto(address);
  await ready(page);
}

export const test = base.extend<{faults: string[]}>({
  faults: [
    async ({context, baseURL}, use) => {
      const faults: string[] = [];
      const isOwn = (url: string) => url.startsWith(`${baseURL}/`) || /^(data|blob|about):/.test(url);
      context.on('weberror', (error) => faults.push(`page error: ${error.error().stack}`));
      context.on('request', (request) => {
        if (!isOwn(request.url())) faults.push(`request off the site: ${request.url()}`);
      });
      context.on('console', (message) => {
        if (message.text().startsWith('POLICY ')) faults.push(message.text());
      });
      await context.addInitScript(() => {
        addEventListener('securitypolicyviolation', (event) => {
          console.error(`POLICY ${event.violatedDirective} ${event.blockedURI}`);
        });
      });
      await use(faults);
      expect(faults).toEqual([]);
    },
    {auto: true},
  ],
});
