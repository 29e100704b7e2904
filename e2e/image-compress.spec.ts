import type {Page} from '@playwright/test';
import {spyOnCanvases} from './support/canvas-spy.ts';
import {openHarness} from './support/harness.ts';
import {attachPhone} from './support/phone.ts';
import {pick} from './support/picking.ts';
import {makePicture, readPicture} from './support/pictures.ts';
import {button, saveResult} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

const unreadable = 'This image could not be read. Choose an image your device can open.';
const press = (page: Page, name: string) => button(page, name).click();
const status = (page: Page) => page.locator('.image-form > [role=status]');

async function open(page: Page) {
  const spy = await spyOnCanvases(page);
  await visit(page, '/en/tools/image-compress/');
  return spy;
}

test('a photo is saved under the target, at the best quality tried that fits', async ({page}) => {
  const spy = await open(page);
  await pick(page, await makePicture(page, 'dusk.png', 1200, 900, 'noise'));
  await press(page, 'Custom');
  await expect(page.getByLabel('Custom limit (KB)')).toHaveAccessibleDescription(/between 1 and 25,000/);
  await expect(status(page)).toBeEmpty();

  const before = (await spy.encodings()).length;
  await page.getByLabel('Custom limit (KB)').fill('30');
  const {name, bytes} = await saveResult(page);
  const {width, height} = await readPicture(page, bytes);
  expect(name).toBe('dusk-compressed.jpg');
  await expect(status(page)).toHaveText(new RegExp(`^Output · [\\d.]+ KB · ${width} × ${height}$`));
  await expect(page.getByText('The dimensions were reduced.')).toBeVisible();

  const tries = (await spy.encodings()).slice(before).filter((encoding) => encoding.width === width);
  const [best] = tries.filter((encoding) => encoding.bytes <= 30_000).sort((a, b) => b.quality! - a.quality!);
  expect(tries).toHaveLength(7);
  expect(bytes.length).toBe(best!.bytes);
});

test('a JPEG that fits comes back byte for byte, and choices that mean the same start nothing', async ({page}) => {
  const spy = await open(page);
  const photo = await makePicture(page, 'small.jpg', 200, 100);
  await pick(page, {...photo, mimeType: 'application/octet-stream'});
  expect(await saveResult(page)).toEqual({name: 'small-compressed.jpg', bytes: photo.buffer});
  await expect(page.getByText('The original JPEG fits the limit.')).toBeVisible();
  await expect(page.getByRole('term')).toHaveText(['Original', 'Output']);
  expect(await spy.encodings()).toEqual([]);

  await press(page, 'Custom');
  await page.getByLabel('Custom limit (KB)').fill('1000');
  const preview = page.getByAltText('Compressed image preview');
  const address = await preview.getAttribute('src');
  await press(page, '1 MB');
  await expect(preview).toHaveAttribute('src', address!);
});

test('by quality it writes the chosen format, and refuses an encoder that writes another', async ({page}) => {
  const spy = await open(page);
  await pick(page, await makePicture(page, 'logo.png', 40, 30, 'clear'));
  await press(page, 'Image quality');
  expect((await readPicture(page, (await saveResult(page)).bytes)).first).toEqual([255, 255, 255, 255]);

  await press(page, 'WebP');
  await page.getByLabel('Quality · 70%').fill('0.35');
  const {name, bytes} = await saveResult(page);
  expect(name).toBe('logo-compressed.webp');
  expect(await readPicture(page, bytes)).toMatchObject({width: 40, height: 30, first: [0, 0, 0, 0]});
  expect((await spy.encodings()).at(-1)?.quality).toBe(0.35);

  await spy.encodeAs('image/png');
  await page.getByRole('slider').fill('0.5');
  await expect(page.getByRole('alert')).toHaveText('This device cannot export the selected format. Try JPEG or PNG.');
  await press(page, 'PNG');
  await expect(page.getByText(/^PNG · /)).toBeVisible();
  await expect(page.getByRole('slider').or(page.getByRole('alert'))).toHaveCount(0);
});

test('what can’t be compressed is refused with the reason', async ({page}) => {
  await open(page);
  const svg = (width: number, height: number) =>
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"/>`);
  const cases = [
    ['image/svg+xml', svg(0, 20), unreadable],
    ['image/svg+xml', svg(8000, 5001), 'This image exceeds 40 megapixels. Reduce its dimensions first.'],
    ['application/pdf', (await makePicture(page, 'a.png', 2, 2)).buffer, unreadable],
  ] as const;
  for (const [mimeType, buffer, message] of cases) {
    await pick(page, {name: 'file', mimeType, buffer});
    await expect(page.getByRole('alert')).toHaveText(message);
  }
  await pick(page, {name: 'file', mimeType: 'application/pdf', buffer: Buffer.alloc(0), size: 25 * 2 ** 20 + 1});
  await expect(page.getByRole('alert')).toHaveText('This image exceeds 25 MiB. Choose a smaller file.');
});

test('only the last pick and the last run count, and leaving the page leaves nothing behind', async ({page}) => {
  const spy = await open(page);
  const first = await makePicture(page, 'first.png', 20, 10);
  const last = await makePicture(page, 'last.png', 30, 20);
  for (const step of ['decoding', 'encoding'] as const) {
    const resume = await spy.hold(step, () => pick(page, first));
    await expect(status(page)).toHaveText(step === 'decoding' ? 'Reading image…' : 'Compressing…');
    await pick(page, last);
    await expect(status(page)).toContainText('30 × 20');
    await resume();
    expect(await status(page).textContent()).toContain('30 × 20');
    expect(await spy.leftovers()).toEqual({canvases: 0, addresses: 1});
  }

  const resume = await spy.hold('encoding', () => press(page, '1 MB'));
  await page.getByRole('link', {name: 'Settings'}).click();
  await expect(status(page)).toHaveCount(0);
  await resume();
  expect(await spy.leftovers()).toEqual({canvases: 0, addresses: 0});
});

test('an image shared from another app is compressed at once, and saved under a name of one’s own', async ({page}) => {
  const {buffer} = await makePicture(page, 'shot.png', 60, 40);
  const phone = await attachPhone(page, 'android', {
    sharedImages: [{name: 'shot.png', type: 'image/png', bytes: buffer}],
  });
  await visit(page, '/en/tools/image-compress/index.html?shared-images=1');
  await expect(page.getByLabel('File name')).toHaveValue('shot-compressed');
  await expect(page.getByRole('button', {name: 'Share this tool'})).toHaveCount(0);
  await page.getByLabel('File name').fill('receipt');
  await press(page, 'Save image');
  await expect.poll(() => phone.files).toMatchObject([{filename: 'receipt.jpg', mimeType: 'image/jpeg'}]);
  expect(await readPicture(page, phone.files[0]!.bytes)).toMatchObject({width: 60, height: 40});
});

test('a file prepared by another tool takes the picker’s place', async ({page}) => {
  const {buffer} = await makePicture(page, 'a.png', 60, 40);
  const module = new URL('./harness/compressor.tsx', import.meta.url);
  const harness = await openHarness<typeof import('./harness/compressor.tsx')>(page, module);
  const show = (bytes: number[]) => harness.evaluate(({show}, bytes) => show('photo-edited.png', bytes), bytes);

  expect(await show([...buffer])).toBe('Reading image…');
  await expect(page.getByLabel('File name')).toBeVisible();
  await expect(page.locator('.file-picker, .public-tool-share')).toHaveCount(0);
  expect((await saveResult(page)).name).toBe('photo-edited-compressed.jpg');

  await show([1, 2, 3]);
  await expect(page.getByRole('alert')).toHaveText(unreadable);
  await expect(page.locator('.result-card')).toHaveCount(0);
});
