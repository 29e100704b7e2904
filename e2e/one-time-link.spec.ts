/** A note becomes a link through the phone's shell, and both are forgotten in time. */
import {createDecipheriv, createHash, pbkdf2Sync} from 'node:crypto';
import type {Page} from '@playwright/test';
import type {OneTimeNoteRequest} from '../src/tools/burn-after-reading/seal-note.ts';
import {readClipboard, refuseClipboard} from './support/clipboard.ts';
import {attachPhone} from './support/phone.ts';
import {button} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';
import {collectTraces} from './support/traces.ts';

const NOTE = ' The key is under the blue pot.\n钥匙 🔑 ';
const START = Date.parse('2026-01-15T18:00:00Z');
const LIFETIME = 300_000;

test.use({permissions: ['clipboard-read', 'clipboard-write'], timezoneId: 'UTC'});

const heading = (page: Page) => page.locator('.vok-link-workspace h2');

async function openComposer(page: Page, locale = 'en') {
  const phone = await attachPhone(page, 'android');
  await visit(page, `/${locale}/tools/burn-after-reading/`);
  return phone;
}

async function createLink(page: Page) {
  await page.getByRole('textbox').fill(NOTE);
  await page.locator('[type=submit]').dblclick();
  return (await page.locator('.vok-link-code code').textContent())!;
}

/** What the pickup page does, knowing only the link and what was posted. */
function pickUp(link: string, {id, payload}: OneTimeNoteRequest) {
  const bytes = (text: string) => Buffer.from(text, 'base64url');
  const code = new URL(link).hash.slice(1).replace('-', '');
  expect(id).toBe(createHash('sha256').update(`burn-note:${code}`).digest('base64url'));
  const key = pbkdf2Sync(code, bytes(payload.salt), 150_000, 32, 'sha256');
  const sealed = bytes(payload.ciphertext);
  const cipher = createDecipheriv('aes-256-gcm', key, bytes(payload.iv)).setAuthTag(sealed.subarray(-16));
  return Buffer.concat([cipher.update(sealed.subarray(0, payload.byteLength)), cipher.final()]).toString();
}

test('a posted note is opened with its link, and nothing else gives it away', async ({page}) => {
  const phone = await openComposer(page);
  const traces = collectTraces(page);
  const code = await createLink(page);
  await expect(heading(page)).toBeFocused();
  const link = `https://quorvane.example/tools/burn-after-reading#${code}`;
  const field = (length: number) => expect.stringMatching(new RegExp(`^[\\w-]{${length}}$`));
  expect(phone.posts).toEqual([
    {
      url: 'https://quorvane.example/api/burn-note/native',
      headers: {'Content-Type': 'application/json'},
      data: {
        id: field(43),
        payload: {version: 1, byteLength: 44, ciphertext: field(80), iv: field(16), salt: field(22)},
      },
      connectTimeout: 10_000,
      readTimeout: 10_000,
      disableRedirects: true,
    },
  ]);
  expect(pickUp(link, phone.posts[0]!.data)).toBe(NOTE);

  await button(page, 'Share full link').click();
  await button(page, 'Copy link').click();
  await expect(page.getByText('Link copied.')).toBeVisible();
  expect([phone.callsOf('shareLink'), await readClipboard(page)]).toEqual([[{url: link}], link]);
  await button(page, 'Copy code and web address').click();
  await expect(page.getByText('Pickup code and web address copied.')).toBeVisible();
  expect(await readClipboard(page)).toBe(
    `Enter the pickup code on this page\nhttps://quorvane.example/tools/burn-after-reading?mode=read\nPickup code ${code}`,
  );
  expect(await traces()).not.toMatch(new RegExp(`blue pot|${code.replace('-', '-?')}`));

  await button(page, 'Write a new message').dispatchEvent('click', {detail: 2}); // late half of the double tap
  await expect(page.getByText(code)).toBeVisible();
  await button(page, 'Write a new message').click();
  await expect(page.getByRole('textbox')).toHaveValue('');
});

test('each failure gets its sentence, and the note or the link stays', async ({page}) => {
  const phone = await openComposer(page);
  const [field, alert] = [page.getByRole('textbox'), page.getByRole('alert')];
  await field.fill('密'.repeat(334));
  await expect(field).toHaveAccessibleDescription('1002 / 1000 UTF-8 bytes · Shorten your message to create a link.');
  await expect(button(page, 'Create link')).toBeDisabled();

  await field.fill(NOTE);
  const accepted = phone.serviceAnswer;
  for (const [provoke, sentence] of [
    [() => phone.fail('post'), 'Couldn’t connect.'],
    [() => Object.assign(phone, {serviceAnswer: {status: 429, data: ''}}), 'Too many links'],
    [() => Object.assign(phone, {serviceAnswer: {status: 201, data: '<html>'}}), 'temporarily unavailable'],
  ] as const) {
    provoke();
    await button(page, 'Create link').click();
    await expect(alert).toContainText(sentence);
    await expect(field).toHaveValue(NOTE);
  }
  await field.press('x');
  await expect(alert).toBeHidden();

  phone.serviceAnswer = accepted;
  await createLink(page);
  phone.fail('shareLink');
  await button(page, 'Share full link').click();
  await expect(alert).toContainText('Couldn’t open sharing.');
  await refuseClipboard(page);
  await button(page, 'Copy link').click();
  await expect(alert).toContainText('Couldn’t copy.');
  await expect(page.getByText('Link copied.')).toBeHidden();
});

test('a link is gone after five minutes, however the time passed', async ({page}) => {
  const phone = await openComposer(page);
  await page.clock.install();
  const sleep = () => page.clock.setFixedTime(START + LIFETIME); // the clock moves, and no timer fires
  const expectExpiry = async () => {
    await expect(heading(page)).toHaveText('Link expired');
    await button(page, 'Write a new message').click();
    await expect(page.getByRole('textbox')).toHaveValue('');
    await page.clock.setFixedTime(START);
  };

  await createLink(page);
  await page.clock.fastForward(LIFETIME);
  await expectExpiry();

  await createLink(page);
  await expect(page.locator('time')).toHaveText(/^06:05:00\sPM$/);
  await sleep();
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expectExpiry();

  await createLink(page);
  await sleep();
  await button(page, 'Share full link').click();
  await expectExpiry();
  expect(phone.callsOf('shareLink')).toEqual([]);

  const answer = phone.hold('post');
  await page.getByRole('textbox').fill(NOTE);
  await button(page, 'Create link').click();
  await expect.poll(() => phone.callsOf('post').length).toBe(4);
  await expect(page.getByRole('textbox')).not.toBeEditable();
  await sleep();
  answer();
  await expectExpiry();
});

for (const [locale, service, webVersion] of [
  ['de', 'https://quorvane.example', 'https://quorvane.example/de'],
  ['zh', 'https://zh.quorvane.example', 'https://zh.quorvane.example'],
]) {
  test(`in ${locale} a browser is led to the web version, and a phone posts to the bare service`, async ({page}) => {
    await visit(page, `/${locale}/tools/burn-after-reading/`);
    const links = page.locator('.tool-surface a');
    await expect(links.first()).toHaveAttribute('href', `${webVersion}/tools/burn-after-reading`);
    await expect(links.last()).toHaveAttribute('href', `${webVersion}/tools/burn-after-reading?mode=read`);

    const phone = await openComposer(page, locale);
    await createLink(page);
    expect(phone.posts.map(({url}) => url)).toEqual([`${service}/api/burn-note/native`]);
  });
}

test('a shell without the HTTP client leads to the web version too', async ({page}) => {
  await attachPhone(page, 'ios', {plugins: ['VokNative']});
  await visit(page, '/en/tools/burn-after-reading/');
  await expect(page.getByRole('link', {name: 'Create a link on the website'})).toBeVisible();
});
