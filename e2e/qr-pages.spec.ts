import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';
import {chromium} from '@playwright/test';
import shared from '../src/lib/texts/en.ts';
import generator from '../src/tools/qr-code/texts/en.ts';
import reader from '../src/tools/qr-reader/texts/en.ts';
import {readClipboard} from './support/clipboard.ts';
import {pick} from './support/picking.ts';
import {readPicture} from './support/pictures.ts';
import {paintQr, qrFile, readQr} from './support/qr-pictures.ts';
import {saveResult} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

test('a text becomes a picture of the chosen size, however dense, and outlasts a change of tab', async ({page}) => {
  await visit(page, '/en/tools/qr-code/');
  const field = page.getByLabel('Text or URL');
  await field.fill('x'.repeat(3000));
  await expect(page.getByRole('alert')).toHaveText(generator.form.failure);

  const text = ' Grüße, 世界 🔥\n'.repeat(47);
  await field.fill(text);
  for (const size of [256, 1024]) {
    await page.getByRole('button', {name: `${size}px`}).click();
    const {name, bytes} = await saveResult(page);
    expect([name, await readQr(bytes)]).toEqual([`qrcode-${size}.png`, text]);
    expect(await readPicture(page, bytes)).toMatchObject({width: size, height: size, last: [255, 255, 255, 255]});
  }

  await page.getByRole('tab', {selected: true}).press('ArrowLeft');
  await expect(page.getByRole('tab', {name: 'Vok encrypted', selected: true})).toBeFocused();
  await expect(page.getByRole('link', {name: 'Send a link'})).toHaveAttribute('href', /\/tools\/burn-after-reading$/);
  await expect(field).toBeHidden();
  await page.keyboard.press('Home');
  await expect(field).toHaveValue(text);
  await expect(page.getByRole('img', {name: 'QR code'})).toBeVisible();
});

test('codes are read in either polarity and on a transparent ground, and only web addresses become links', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await visit(page, '/en/tools/qr-reader/');
  const link = page.getByRole('link', {name: 'Open decoded link'});
  const codes = [
    ['javascript:alert(1)', {ink: '#fff', ground: '#000'}],
    ['<img src=x onerror=alert(1)>', {ink: '#000', ground: 'transparent'}],
    ['Grüße\t世界\n🔥', {ink: '#fff', ground: 'transparent'}],
  ] as const;
  for (const [text, look] of codes) {
    await pick(page, await paintQr(page, text, look));
    await expect(page.getByLabel('Decoded content')).toHaveValue(text);
    await expect(link).toHaveCount(0);
  }
  await pick(page, qrFile('HTTPS://EXAMPLE.COM'));
  await expect(link).toHaveAttribute('href', 'https://example.com/');
  await expect(link).toBeInViewport();
  await page.getByRole('button', {name: 'Copy content'}).click();
  await expect(page.getByText(reader.copied)).toBeVisible();
  expect(await readClipboard(page)).toBe('HTTPS://EXAMPLE.COM');
});

test('a picture without a code is told from a refused file and from a reader that failed', async ({
  page,
  context,
  expectFault,
}) => {
  await visit(page, '/en/tools/qr-reader/');
  const code = qrFile('text');
  const files = [
    [await paintQr(page, 'text', {ink: 'transparent'}), reader.errors.noCode, 1],
    [{...code, mimeType: 'image/svg+xml'}, reader.errors.notAnImage, 0],
    [{...code, size: 26_214_401}, reader.errors.fileTooLarge, 0],
    [{...code, buffer: Buffer.from('no picture')}, reader.errors.unreadable, 0],
  ] as const;
  for (const [file, error, previews] of files) {
    await pick(page, file);
    await expect(page.getByRole('alert')).toHaveText(error);
    await expect(page.getByAltText(reader.preview)).toHaveCount(previews);
  }

  expectFault(/wasm|ArrayBuffer instantiation/i);
  await context.route('**/*.wasm*', (route) => route.abort());
  await pick(page, code);
  await expect(page.getByAltText(reader.preview)).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText(shared.library.failed);
  await context.unrouteAll();
  await pick(page, code);
  await expect(page.getByLabel('Decoded content')).toHaveValue('text');
});

test('no file that the browser leaves behind holds what was typed or read', async ({
  launchOptions,
  baseURL,
}, testInfo) => {
  const profile = testInfo.outputPath('profile');
  const context = await chromium.launchPersistentContext(profile, {...launchOptions, baseURL});
  const [page] = context.pages();
  await visit(page!, '/en/tools/qr-code/');
  await page!.getByLabel('Text or URL').fill('typed-Wi-Fi-password');
  await visit(page!, '/en/tools/qr-reader/');
  await pick(page!, qrFile('decoded-Wi-Fi-password'));
  await expect(page!.getByLabel('Decoded content')).toHaveValue('decoded-Wi-Fi-password');
  await visit(page!, '/en/settings/'); // on leaving, the browser notes what the fields hold
  await context.close();

  const files = readdirSync(profile, {recursive: true, withFileTypes: true}).filter((entry) => entry.isFile());
  const holders = files.filter(({parentPath, name}) => {
    const bytes = readFileSync(join(parentPath, name));
    return (['utf8', 'utf16le'] as const).some((encoding) => bytes.includes(Buffer.from('-Wi-Fi-password', encoding)));
  });
  expect(holders.map(({name}) => name)).toEqual([]);
});
