/**
 * The test of every journey. It also fails on a fault: a page error, an error on the console, a policy violation or a
 * request that leaves the site. A journey that provokes one says so: `expectFault(/status of 404/)`.
 */
import {
  type BrowserContext,
  test as base,
  type ConsoleMessage,
  expect,
  type Page,
  type Request,
  type WebError,
} from '@playwright/test';

export {expect};

/** For journeys that keep several cores busy, so that no two run side by side: `test('…', HEAVY, async …)`. */
export const HEAVY = {lock: 'heavy'};

/** Waits until the app has taken the delivered page over, which may be after the page has loaded. */
export const ready = (page: Page) => page.waitForFunction(() => performance.getEntriesByName('ready').length);

/** Opens a page of the app, ready to be used. Install `page.clock` afterwards: it swallows the mark that tells so. */
export async function visit(page: Page, address: string) {
  await page.goto(address);
  await ready(page);
}

type Fixtures = {
  /** By the journey's end a fault that matches must have happened, once or more often. */
  expectFault: (pattern: RegExp) => void;
};

export const test = base.extend<Fixtures>({
  expectFault: [
    async ({context, baseURL}, use) => {
      const {faults, stop} = await watchFaults(context, baseURL!);
      const expected: RegExp[] = [];
      await use((pattern) => void expected.push(pattern));
      const missing = () => expected.filter((pattern) => !faults.some((fault) => pattern.test(fault)));
      await expect.poll(missing, 'expected faults that did not happen').toEqual([]);
      await stop();
      const others = faults.filter((fault) => !expected.some((pattern) => pattern.test(fault)));
      expect(others, 'faults that no expectFault() announced').toEqual([]);
    },
    {auto: true},
  ],
});

/** A context may outlive its journey, so the watch can be stopped. */
async function watchFaults(context: BrowserContext, origin: string) {
  const faults: string[] = [];
  const isOwn = (url: string) => url.startsWith(`${origin}/`) || /^(data|blob|about):/.test(url);
  const onError = (error: WebError) => faults.push(`page error: ${error.error().stack}`);
  const onRequest = (request: Request) => {
    if (!isOwn(request.url())) faults.push(`request off the site: ${request.url()}`);
  };
  const onConsole = (message: ConsoleMessage) => {
    if (message.type() === 'error') faults.push(`console error: ${message.text()} (${message.location().url})`);
  };
  context.on('weberror', onError).on('request', onRequest).on('console', onConsole);
  // Not every violation is told on the console: a refused `eval` only throws, and may be caught.
  const script = await context.addInitScript(() => {
    addEventListener('securitypolicyviolation', (event) => {
      console.error(`Content Security Policy: ${event.violatedDirective} refused ${event.blockedURI}`);
    });
  });
  const stop = async () => {
    context.off('weberror', onError).off('request', onRequest).off('console', onConsole);
    if (!context.isClosed()) await script.dispose();
  };
  return {faults, stop};
}
