/** Two-factor codes, passwords and digests: right, copied truthfully, and kept nowhere. */
import {createHash} from 'node:crypto';
import type {Page} from '@playwright/test';
import {readClipboard, refuseClipboard, writeClipboard} from './support/clipboard.ts';
import {stopClock} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';
import {collectTraces} from './support/traces.ts';

/** The key of the examples in RFC 4226 and RFC 6238. */
const KEY = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

/** As a browser does it: each text moves into an element that the app knows nothing of. */
const translate = (page: Page) =>
  page.evaluate(() => {
    // The nodes are collected first and replaced afterwards, since a walker loses its way when its
    // current node leaves the document.
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode()) texts.push(walker.currentNode as Text);
    for (const text of texts) {
      // A browser respects translate="no" as well. Parts of the page marked so keep their original
      // text nodes.
      if (text.parentElement!.closest('[translate="no"], script, textarea')) continue;
      const translated = document.createElement('font');
      // The original node is now detached. An app that still writes its updates to that node would
      // change nothing visible.
      text.replaceWith(translated);
      translated.append(text.data);
    }
  });

const copyMarks = (page: Page) => page.locator('[data-copied="true"]');

test('a two-factor code turns over on the edge of its period, also after the device slept', async ({page}) => {
  await visit(page, '/en/tools/2fa-authenticator/');
  await page.clock.install({time: 0});
  // 59.4 seconds is 0.6 before the end of the second 30-second period, shown rounded up as 1s.
  // Running 600 ms more lands exactly on the edge, where the next code and a full 30s must appear.
  await page.clock.pauseAt(59_400);
  const traces = collectTraces(page);
  const [card, code] = [page.locator('.totp-card'), page.getByRole('button', {name: 'Copy one-time code'})];

  // The lower-case key must give the same code as the upper-case one.
  await page.getByLabel('Paste your 2FA key here').fill(KEY.toLowerCase());
  await expect(card).toHaveText('2FATOTP287 082CopyRefreshes in 1sSHA-1 · 6 digits');
  await translate(page);
  await code.click();
  await expect(code).toContainText('Copied');
  expect(await readClipboard(page)).toBe('287082');
  await page.clock.runFor(600);
  await expect(card).toContainText('359 152CopyRefreshes in 30s');

  await page.getByText('Manual settings').click();
  await page.getByLabel('Code length').selectOption('8 digits');
  // Moves the time without firing timers, as a sleeping device would. The visibilitychange event
  // must therefore be enough to bring the code up to date.
  await page.clock.setSystemTime(1_111_111_109_000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(code).toContainText('0708 1804');
  // Ignores case because the key was typed in lower case.
  expect(await traces()).not.toMatch(new RegExp(KEY, 'i'));
});

test('a key is pasted, and a clipboard that is empty, refuses or stays silent leaves the form usable', async ({
  page,
}) => {
  await visit(page, '/en/tools/2fa-authenticator/');
  const [field, alert] = [page.getByLabel('Paste your 2FA key here'), page.getByRole('alert')];
  const paste = page.getByRole('button', {name: 'Paste from clipboard'});
  // The label holds issuer and account divided by a colon, with the space encoded. The card must
  // show both apart, and take the algorithm and the 8 digits from the address instead of the
  // defaults.
  const uri = `otpauth://totp/ACME%20Co:alice?secret=${KEY}&algorithm=SHA256&digits=8`;

  await writeClipboard(page, uri);
  await paste.click();
  await expect(page.locator('.totp-card')).toHaveText(/^aliceACME Co\d{4} \d{4}.*SHA-256 · 8 digits$/);
  await expect(page.locator('.totp-card')).toBeInViewport({ratio: 1});
  // Masked, but no password field: the browser would offer to save the key.
  await expect(field).not.toHaveAttribute('type', 'password');
  await expect(field).toHaveCSS('-webkit-text-security', 'disc');
  await writeClipboard(page, 'copied before');
  await field.selectText();
  // Copying and cutting a masked key must neither reach the clipboard nor empty the field.
  for (const key of ['c', 'x']) await field.press(`ControlOrMeta+${key}`);
  expect([await readClipboard(page), await field.inputValue()]).toEqual(['copied before', uri]);
  await page.getByRole('button', {name: 'Show key'}).click();
  await expect(field).toHaveCSS('-webkit-text-security', 'none');

  // A clipboard with nothing but white space is treated as empty.
  await page.evaluate(() => navigator.clipboard.writeText(' \n'));
  await paste.click();
  await expect(alert).toHaveText('There is no text on the clipboard');
  await page.evaluate(() => Object.assign(navigator.clipboard, {readText: () => Promise.reject(new Error())}));
  await paste.click();
  await expect(alert).toContainText('Press and hold the field');
  // The failed attempts have left the earlier key in the field.
  await expect(field).toHaveValue(uri);

  // This promise never settles, as when a permission prompt is left unanswered. The button must
  // not stay disabled while waiting for it.
  await page.evaluate(() => Object.assign(navigator.clipboard, {readText: () => new Promise(() => {})}));
  await paste.click();
  await expect(paste).toBeEnabled();
  // Base32 uses the letters and the digits 2 to 7, so the final "1" makes this key invalid.
  await field.fill('JBSWY3D1');
  await expect(alert).toContainText('isn’t valid Base32');
  await page.getByRole('button', {name: 'Clear key'}).click();
  await expect(field).toBeFocused();
  await expect(page.getByText('Enter a secret key')).toBeVisible();
});

test('passwords follow the settings at the press of the button, and only a copied one says so', async ({page}) => {
  // Fetched without running any script: the delivered HTML has a placeholder where the passwords
  // will be, so they are made in the browser.
  const delivered = await page.request.get('/en/tools/password-gen/');
  expect(await delivered.text()).toContain('Generating passwords…');
  const traces = collectTraces(page);
  await visit(page, '/en/tools/password-gen/');
  await stopClock(page); // so that no mark goes by itself
  const passwords = page.locator('.copy-list code');
  const copySecond = () => page.locator('.copy-list button').nth(1).click();
  await expect(passwords).toHaveText(Array(5).fill(/^\S{16}$/));
  // Remembered to show that changing the settings leaves the list as it is.
  const first = await passwords.allTextContents();

  await page.getByRole('slider').press('End');
  await page.getByLabel('Symbol set').selectOption('Extended symbols');
  for (const name of ['Lowercase', 'Uppercase', 'Numbers']) await page.getByLabel(name).uncheck();
  // The settings now differ from the list on the page. What is copied must be the second password
  // as shown, not one made by the new settings.
  await copySecond();
  await expect(copyMarks(page)).toHaveCount(1);
  expect([await readClipboard(page), await passwords.allTextContents()]).toEqual([first[1], first]);

  await page.getByRole('button', {name: 'Generate 5 new passwords'}).click();
  await expect(passwords).toHaveText(Array(5).fill(/^[^a-z\d]{64}$/i));
  // Searches all five together, 320 characters, because a single password might lack brackets by
  // chance.
  expect((await passwords.allTextContents()).join('')).toMatch(/[[\]{}<>]/);
  await expect(passwords.first()).toBeInViewport();
  // That has moved the classes under a finger that taps twice.
  await page.getByLabel('Numbers').dispatchEvent('click', {detail: 2});
  await expect(page.getByLabel('Numbers')).not.toBeChecked();
  await page.getByText('Numbers', {exact: true}).click({clickCount: 3});
  await expect(page.getByLabel('Numbers')).toBeChecked();
  await refuseClipboard(page);
  await copySecond();
  expect(await traces()).not.toContain(first[1]);
  // The clock stands still, so a mark set by mistake would still be there.
  await expect(copyMarks(page)).toHaveCount(0);
});

test('the digests are those of the text in the field, even when an older run ends last', async ({page}) => {
  await visit(page, '/en/tools/hash-gen/');
  const traces = collectTraces(page);
  const [field, digests] = [page.getByLabel('Input text'), page.locator('.result-text')];
  // Computed by Node and not by the page, in the order in which the page lists the digests.
  const digestsOf = (text: string) =>
    ['sha1', 'sha256', 'sha384', 'sha512'].map((name) => createHash(name).update(text).digest('hex'));

  // White space is input like any other here and must be hashed untrimmed.
  await field.fill(' \n');
  await expect(digests).toHaveText(digestsOf(' \n'));

  const held = await page.evaluateHandle(() => {
    // digest needs crypto.subtle as its this, so it is bound before being replaced.
    const digest = crypto.subtle.digest.bind(crypto.subtle);
    const releases: (() => void)[] = [];
    crypto.subtle.digest = async (algorithm, bytes) => {
      const result = await digest(algorithm, bytes);
      // Only results for 3 bytes are held back, which is the length of "old". The later text is
      // longer and passes straight through.
      if (bytes.byteLength === 3) await new Promise<void>((resolve) => releases.push(resolve));
      return result;
    };
    return releases;
  });
  await field.fill('old');
  // One held result for each of the four algorithms: the old run is now complete except for its
  // delivery.
  await page.waitForFunction((releases) => releases.length === 4, held);
  await expect(digests).toHaveCount(0);
  // Characters of one to four bytes in UTF-8, and a line break at the end that has to count.
  const text = 'hunter2 ä密🔑\n';
  await field.fill(text);
  await expect(digests).toHaveText(digestsOf(text));
  // The old results arrive after the new ones are on the page. They must not replace them, which
  // the copied SHA-256 digest then confirms.
  await held.evaluate((releases) => releases.map((release) => release()));
  await page.getByRole('button', {name: 'Copy'}).nth(1).click();
  await expect(copyMarks(page)).toHaveCount(1);
  expect(await readClipboard(page)).toBe(digestsOf(text)[1]);
  expect(await traces()).not.toContain('hunter2');

  await page.getByRole('button', {name: 'Clear'}).click();
  await expect(digests).toHaveCount(0);
});
