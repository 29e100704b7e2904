/** Back must bring no secret out of the browser's page cache, which the other journeys run without. */
import type {Page} from '@playwright/test';
import {attachPhone} from './support/phone.ts';
import {expect, test, visit} from './support/test.ts';

const SECRET = 'JBSWY3DPEHPK3PXP';

test.use({
  launchOptions: ({launchOptions}, use) => use({...launchOptions, ignoreDefaultArgs: ['--disable-back-forward-cache']}),
});

/** Gives all that the page held as it went into the cache, and after its return once `awaited` is there. */
async function leaveAndReturn(page: Page, awaited = '.field-input') {
  await page.evaluate((awaited) => {
    const read = () => {
      const fields = [...document.querySelectorAll<HTMLInputElement>('input, textarea')];
      return document.body.innerHTML + fields.map(({value}) => value).join();
    };
    addEventListener('pagehide', () => {
      const cached = read();
      addEventListener('pageshow', async () => {
        while (!document.querySelector(awaited)) await new Promise(requestAnimationFrame);
        console.info(`returned ${cached} ${read()}`);
      });
    });
  }, awaited);
  await page.goto('/en/about/');
  const returned = page.waitForEvent('console', (message) => message.text().startsWith('returned'));
  await page.evaluate(() => history.back());
  return (await returned).text();
}

/** A user of Vok QR who has scanned the recipient's code, and writes. */
const WRITING = {
  version: 1,
  mode: 'send',
  receiveStep: 'create',
  sendStep: 'message',
  recipientInboxPayload: 'vok:i:1:a:b:1',
};

for (const slug of ['2fa-authenticator', 'hash-gen', 'burn-after-reading', 'vok-qr']) {
  test(`${slug} forgets what was typed`, async ({page}) => {
    await attachPhone(page, 'android');
    await page.addInitScript((state) => localStorage.setItem('vok-flow-state-v1', state), JSON.stringify(WRITING));
    await visit(page, `/en/tools/${slug}/`);
    await page.locator('.field-input').fill(SECRET);
    expect(await leaveAndReturn(page)).not.toContain(SECRET);
  });
}

test('a one-time link is forgotten', async ({page}) => {
  await attachPhone(page, 'ios');
  await visit(page, '/en/tools/burn-after-reading/');
  await page.getByRole('textbox').fill(SECRET);
  await page.getByRole('button', {name: 'Create link'}).click();
  const code = await page.locator('.vok-link-code code').textContent();
  expect(await leaveAndReturn(page)).not.toContain(code);
});

test('passwords are forgotten, and new ones are made', async ({page}) => {
  await visit(page, '/en/tools/password-gen/');
  const password = await page.locator('.copy-list code').first().innerHTML();
  const markup = await leaveAndReturn(page, '.copy-list');
  expect(markup).not.toContain(password);
  expect(markup.match(/<li>/g)).toHaveLength(5);
});

test('the page goes on working where a browser drops the messages of a page that is left', async ({page}) => {
  // As Firefox does. React waits for such a message.
  await page.addInitScript(() => {
    const {postMessage} = MessagePort.prototype;
    addEventListener('pagehide', () => (MessagePort.prototype.postMessage = () => {}));
    addEventListener('pageshow', () => (MessagePort.prototype.postMessage = postMessage));
  });
  await visit(page, '/en/tools/2fa-authenticator/');
  await leaveAndReturn(page);
  await page.locator('.field-input').fill(SECRET);
  await expect(page.getByText(/^\d{3} \d{3}$/)).toBeVisible();
  await page.getByRole('link', {name: 'Settings'}).click();
  await expect(page.getByRole('heading', {name: 'Settings'})).toBeVisible();
});
