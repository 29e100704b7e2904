import type {Page} from '@playwright/test';
import type {Box} from '../src/lib/ocr/recognition.ts';
import {spyOnCanvases} from './support/canvas-spy.ts';
import {attachPhone} from './support/phone.ts';
import {type PickedFile, pick} from './support/picking.ts';
import {makePicture, readPicture} from './support/pictures.ts';
import {button, saveResult} from './support/screen.ts';
import {chat, drawScreenshot} from './support/screenshots.ts';
import {expect, HEAVY, test, visit} from './support/test.ts';
import {doubleTap} from './support/touch.ts';

const ADDRESS = '/en/tools/image-privacy/';
const picture = (page: Page) => page.getByRole('img', {name: 'Edited image'});
const suggestions = (page: Page) => page.locator('.privacy-checks label');

async function openWith(page: Page, width: number, height: number) {
  await visit(page, ADDRESS);
  await pick(page, await makePicture(page, 'shot.png', width, height));
  await picture(page).waitFor();
}

/** A picture in one grey, with a patch of another. */
function plainPicture(name: string, width: number, height: number, patch = '') {
  const content = `<path d="M0 0H${width}V${height}H0z" fill="#888"/>${patch}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`;
  return {name, mimeType: 'image/svg+xml', buffer: Buffer.from(svg)};
}

async function addByKeyboard(page: Page, ...values: [left: number, top: number, width: number, height: number]) {
  await page.getByText('Redact by pixel coordinates').press('Enter');
  for (const value of values) {
    await page.keyboard.press('Tab');
    await page.keyboard.type(String(value));
  }
  await page.keyboard.press('Enter');
}

async function exportPng(page: Page) {
  await button(page, 'Generate PNG').click();
  return saveResult(page);
}

/** Of a saved PNG: the box around all opaque black, and whether each given box is nothing but that. */
const findBlack = (page: Page, png: Buffer, boxes: Box[] = []) =>
  page.evaluate(
    async ({base64, boxes}) => {
      const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${base64}`)).blob());
      const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d', {willReadFrequently: true})!;
      context.drawImage(bitmap, 0, 0);
      const pixelsOf = ({left, top, right, bottom}: Box) =>
        new Uint32Array(context.getImageData(left, top, right - left, bottom - top).data.buffer);
      const BLACK = 0xff000000;
      const all = pixelsOf({left: 0, top: 0, right: bitmap.width, bottom: bitmap.height});
      const place = (at: number) => [at % bitmap.width, Math.floor(at / bitmap.width)];
      return {
        from: place(all.indexOf(BLACK)),
        to: place(all.lastIndexOf(BLACK)),
        covered: boxes.map((box) => pixelsOf(box).every((pixel) => pixel === BLACK)),
      };
    },
    {base64: png.toString('base64'), boxes},
  );

test.describe('under a thumb', () => {
  test.use({hasTouch: true, isMobile: true});

  test('two taps cover what lies between them, a swipe scrolls, and the picture holds still', async ({page}) => {
    await visit(page, ADDRESS);
    await pick(page, plainPicture('chat.svg', 780, 3000));
    await expect(button(page, 'Generate PNG')).toBeInViewport();
    const unscrolled = (await picture(page).boundingBox())!;
    const touch = await page.context().newCDPSession(page);
    for (const [type, y] of [['touchStart', 600], ['touchMove', 500], ['touchMove', 400], ['touchCancel']] as const) {
      await touch.send('Input.dispatchTouchEvent', {type, touchPoints: y ? [{x: 200, y}] : []});
    }
    await expect.poll(async () => (await picture(page).boundingBox())!.y).toBeLessThan(unscrolled.y - 100);
    await expect(button(page, 'Reset edits')).toBeDisabled();

    // The first tap takes the result away from under the picture.
    await button(page, 'Generate PNG').tap();
    await expect(button(page, 'Save image')).toBeInViewport();
    const shown = (await picture(page).boundingBox())!;
    await page.touchscreen.tap(100, 70);
    await expect(button(page, 'Save image')).toHaveCount(0);
    await expect(button(page, 'Generate PNG')).toBeDisabled();
    expect(await picture(page).boundingBox()).toEqual(shown);
    await page.touchscreen.tap(200, 120);

    const {name, bytes} = await exportPng(page);
    const {from, to} = await findBlack(page, bytes);
    expect(name).toBe('chat-edited.png');
    expect([from, to]).toEqual([
      [200, Math.floor(2 * (70 - shown.y))],
      [399, Math.ceil(2 * (120 - shown.y)) - 1],
    ]);
  });

  for (const [width, height] of [
    [844, 390],
    [320, 568],
  ] as const) {
    test(`the picture is in view while it is trimmed on a screen of ${width} × ${height}`, async ({page}) => {
      await page.setViewportSize({width, height});
      await visit(page, ADDRESS);
      await pick(page, ...['a', 'b'].map((name) => plainPicture(`${name}.svg`, 780, 1700)));
      await page.getByLabel('1. a.svg · Trim top (px)').waitFor();
      const inView = () =>
        picture(page).evaluate((canvas) => {
          const [view, bars] = ['.privacy-viewport', '.app-content'].map((one) => canvas.closest(one)!);
          return bars!.getBoundingClientRect().bottom - view!.getBoundingClientRect().top;
        });
      await expect.poll(inView).toBeGreaterThan(80);
    });
  }

  test('the second half of a double tap presses nothing that has moved under the finger', async ({page}) => {
    await attachPhone(page, 'ios');
    await visit(page, ADDRESS);
    await pick(page, ...['a', 'b', 'c'].map((name) => plainPicture(`${name}.svg`, 200, 300)));
    await doubleTap(button(page, 'Remove image 1'));
    await expect(page.locator('.privacy-sources strong')).toHaveText(['1. b.svg', '2. c.svg']);

    await button(page, 'Redact').click();
    await page.touchscreen.tap(100, 450);
    await page.touchscreen.tap(200, 500);
    await button(page, 'Find sensitive details').press('Enter');
    await doubleTap(button(page, 'Discard suggestions'));
    await expect(button(page, 'Undo redaction (1)')).toBeEnabled();
  });

  test('a shared picture comes in by the start page, outlasts a double tap and goes on to a PDF', async ({page}) => {
    const {buffer: bytes} = await makePicture(page, 'shot.png', 200, 800);
    await attachPhone(page, 'android', {sharedImages: [{name: 'shot.png', type: 'image/png', bytes}]});
    await page.goto('/?shared-images=single', {waitUntil: 'commit'});
    await button(page, 'Generate PNG').click();
    await button(page, 'Convert to PDF').click();
    await button(page, 'Create PDF').waitFor();
    // The picture comes back under the finger, and a corner set on it would take the result away.
    await doubleTap(button(page, 'Back to editing'));
    await expect(button(page, 'Save image')).toBeVisible();

    await page.getByRole('link', {name: 'Make a PDF from shared originals'}).click();
    await button(page, 'Remove shot.png').waitFor();
  });
});

test('a mouse drags a box at any zoom, and the keyboard makes the same', async ({page}) => {
  await visit(page, ADDRESS);
  await pick(page, plainPicture('page.svg', 1170, 1500));
  await page.getByLabel('Zoom').selectOption('3');
  await page.getByLabel('Scrollable image preview').evaluate((view) => view.scrollTo(500, 700));
  const shown = (await picture(page).boundingBox())!;
  await page.mouse.move(shown.x + 700.5, shown.y + 800.5);
  await page.mouse.down();
  await page.mouse.move(shown.x + 600.5, shown.y + 750.5);
  await expect(page.locator('.privacy-outline')).toBeVisible();
  await page.mouse.up();
  const dragged = await exportPng(page);
  expect(await findBlack(page, dragged.bytes)).toMatchObject({from: [600, 750], to: [700, 800]});

  await button(page, 'Undo redaction (1)').press('Enter');
  await expect(button(page, 'Redact')).toBeFocused();
  await expect(page.locator('[data-speaker]')).toHaveText('Redacted areas: 0');
  await addByKeyboard(page, 600, 750, 101, 51);
  // Even on a canvas that the device has emptied meanwhile.
  await picture(page).evaluate((canvas: HTMLCanvasElement) => {
    canvas.getContext('2d')!.reset();
    canvas.dispatchEvent(new Event('contextrestored'));
  });
  expect((await exportPng(page)).bytes.equals(dragged.bytes)).toBe(true);
});

for (const [scaling, other] of [
  ['enlarged', {width: 450, height: 30}],
  ['reduced', {width: 3, height: 700}],
] as const) {
  test(`nothing under a box reaches the file, also once its image is moved, trimmed and ${scaling}`, async ({page}) => {
    await visit(page, ADDRESS);
    const exports: Buffer[] = [];
    for (const secret of ['#fff', '#123']) {
      const patch = `<rect x="41" y="20" width="97" height="33" fill="${secret}"/>`;
      await pick(page, plainPicture('secret.svg', 300, 200, patch));
      const withSecret = await exportPng(page); // as pixels, which are smoothed when scaled
      const file = {name: 'secret.png', mimeType: 'image/png', buffer: withSecret.bytes};
      await pick(page, file, plainPicture('other.svg', other.width, other.height));

      // Trimmed to one row, the tall image doesn't reduce the other yet, so the box can fit the patch exactly.
      await page.getByLabel('2. other.svg · Trim top (px)').fill('9999');
      await button(page, 'Redact').click();
      const scale = Math.max(1, other.width / 300);
      await addByKeyboard(page, Math.ceil(41 * scale), 20 * scale, Math.floor(97 * scale), Math.floor(33 * scale));
      await button(page, 'Stitch & trim').click();
      await page.getByLabel('2. other.svg · Trim top (px)').fill('');
      await button(page, 'Move image 1 down').click();
      await expect(button(page, 'Move image 2 up')).toBeFocused();
      await page.getByLabel('2. secret.png · Trim top (px)').fill(scaling === 'enlarged' ? '53' : '7');
      const {name, bytes} = await exportPng(page);
      expect(name).toBe('stitched-edited.png');
      exports.push(bytes);
    }
    expect(exports[0]!.equals(exports[1]!)).toBe(true);
  });
}

test('nothing of a trimmed row reaches the file, however much its image is enlarged', async ({page}) => {
  await visit(page, ADDRESS);
  const shots: PickedFile[] = [];
  for (const secret of ['#fff', '#000']) {
    const rows = `<path d="M0 0h300v20H0zM0 170h300v30H0z" fill="${secret}"/>`;
    await pick(page, plainPicture('shot.svg', 300, 200, rows));
    shots.push({name: 'shot.png', mimeType: 'image/png', buffer: (await exportPng(page)).bytes});
  }
  for (const width of [330, 450, 1200]) {
    const exports: Buffer[] = [];
    for (const shot of shots) {
      await pick(page, shot, plainPicture('wide.svg', width, 10));
      await page.getByLabel('1. shot.png · Trim top (px)').fill('20');
      await page.getByLabel('1. shot.png · Trim bottom (px)').fill('30');
      await button(page, 'Redact').click();
      await addByKeyboard(page, 10, 0, 20, 3);
      await button(page, 'Watermark').click();
      await page.getByLabel('Tiled watermark text').fill('Copy');
      exports.push((await exportPng(page)).bytes);
    }
    expect(exports[0]!.equals(exports[1]!), `${width}`).toBe(true);
  }
});

test('where the browser falsifies what a page reads from a canvas, nothing is saved and no scan finds nothing', async ({
  page,
}) => {
  await page.addInitScript(() => {
    CanvasRenderingContext2D.prototype.getImageData = (_x, _y, width, height) => {
      const pixels = new ImageData(width, height);
      pixels.data.forEach((_, at) => {
        pixels.data[at] = at * 89;
      });
      return pixels;
    };
  });
  await visit(page, ADDRESS);
  await pick(page, plainPicture('page.svg', 300, 200));
  await button(page, 'Find sensitive details').click();
  await expect(page.getByRole('alert')).toContainText('The local scan failed.');
  await button(page, 'Generate PNG').click();
  await expect(page.getByRole('alert').last()).toContainText('Couldn’t generate the PNG.');
  await expect(button(page, 'Save image')).toHaveCount(0);
});

test('the scan finds what is private under a watermark, and applying covers all of it', HEAVY, async ({page}) => {
  const requested: string[] = [];
  page.context().on('request', (request) => requested.push(request.url()));
  await visit(page, ADDRESS);
  const {file, privateBoxes} = await drawScreenshot(page, 'chat.png', chat);
  await pick(page, file);
  await button(page, 'Watermark').click();
  await page.getByLabel('Tiled watermark text').fill('For rental verification only');
  await button(page, 'Redact').click();
  expect(requested.join()).not.toMatch(/privacy-ocr|wasm|embed/);

  await button(page, 'Find sensitive details').dblclick();
  await button(page, /^Apply redactions/).waitFor();
  const kinds = ['Phone number', 'Email', 'Phone number', 'QR code', 'QR code', 'Email'];
  await expect(suggestions(page)).toHaveText(kinds.map((kind, index) => `${index + 1}. ${kind}`));
  await expect.poll(() => page.workers()).toEqual([]);
  await page.getByLabel('2. Email').uncheck();
  await button(page, 'Apply redactions (5)').click();
  const {covered} = await findBlack(page, (await exportPng(page)).bytes, privateBoxes);
  expect(covered).toEqual([true, false, true, true, true, true]);
});

test('a scan that can’t start says so, and a cancelled one ends its worker', async ({page, context}) => {
  await openWith(page, 200, 100);
  for (const file of ['privacy-ocr/worker.js', 'privacy-ocr/engine.wasm', 'privacy-ocr/eng.traineddata']) {
    await context.route(`**/${file}?*`, (route) => route.fulfill({contentType: 'text/javascript', body: 'throw 1'}), {
      times: 1,
    });
    await button(page, 'Find sensitive details').press('Enter');
    await page.getByRole('alert').filter({hasText: 'The local scan failed.'}).waitFor();
  }

  await context.route('**/eng.traineddata?*', () => {});
  await button(page, 'Find sensitive details').press('Enter');
  await expect.poll(() => page.workers()).toHaveLength(1);
  await button(page, 'Cancel scan').press('Enter');
  await expect.poll(() => page.workers()).toEqual([]);
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(button(page, 'Find sensitive details')).toBeFocused();
});

test('on an iPhone a shared screenshot is scanned by the phone, filled in by hand and saved', async ({page}) => {
  const {buffer} = await makePicture(page, 'shot.png', 200, 2000);
  const phone = await attachPhone(page, 'ios', {sharedImages: [{name: 'shot.png', type: 'image/png', bytes: buffer}]});
  await visit(page, `${ADDRESS}index.html?shared-images=1`);
  phone.fail('detectPrivacy', {nth: 2});
  await button(page, 'Find sensitive details').click();
  await expect(page.getByRole('alert')).toContainText('The local scan failed.');
  await button(page, 'Find sensitive details').click();
  await expect(page.getByText('No matches found.')).toBeVisible();
  await addByKeyboard(page, 10, 10, 20, 20);
  await expect(suggestions(page)).toHaveText(['1. Manual area']);
  await button(page, 'Discard suggestions').click();

  // Of the three tiles, the one between the others is asked for its codes alone.
  const box = {left: 20, top: 20, right: 90, bottom: 40};
  phone.recognition = {words: [{...box, line: 0, text: 'a@example.com'}], codes: [{...box, top: 50, bottom: 120}]};
  await button(page, 'Find sensitive details').click();
  await expect(suggestions(page)).toHaveText([/Email/, /QR code/, /QR code/, /Email/, /QR code/]);
  await button(page, 'Apply redactions (5)').click();
  await button(page, 'Generate PNG').click();
  await button(page, 'Save image').click();
  await expect.poll(() => phone.files).toMatchObject([{filename: 'shot-edited.png'}]);
  await expect(button(page, 'Share this tool')).toHaveCount(0);
});

test('the result goes on to other tools, and the edits outlast one that fails to load', async ({page, expectFault}) => {
  await openWith(page, 200, 100);
  await addByKeyboard(page, 10, 10, 20, 20);
  await button(page, 'Generate PNG').click();
  await button(page, 'Compress image').click();
  await expect(page.getByRole('heading', {name: 'Compress image'})).toBeFocused();
  await expect(page.getByRole('textbox', {name: 'File name'})).toHaveValue('shot-edited-compressed');
  await button(page, 'Back to editing').click();
  await button(page, 'Convert to PDF').click();
  await expect(page.getByText('shot-edited.png', {exact: true})).toBeVisible();
  await button(page, 'Back to editing').click();
  await expect(button(page, 'Convert to PDF')).toBeFocused();
  await expect(button(page, 'Undo redaction (1)')).toBeEnabled();
  await pick(page, {name: 'x.png', mimeType: 'image/png', buffer: Buffer.from('no picture')});
  await expect(page.getByRole('alert')).toHaveText(/Couldn’t read an image/);
  await expect(button(page, 'Save image')).toHaveCount(0);

  await openWith(page, 200, 100);
  await addByKeyboard(page, 150, 50, 200, 100);
  await button(page, 'Generate PNG').click();
  expectFault(/ERR_FAILED/);
  await page.route('**/*.js', (route) => route.abort());
  await button(page, 'Compress image').click();
  await expect(page.getByRole('alert')).toContainText('Your edits are kept');
  await button(page, 'Back to editing').click();
  expect((await readPicture(page, (await saveResult(page)).bytes)).last).toEqual([0, 0, 0, 255]);
});

test('failures are told, an overtaken PNG is dropped, and leaving leaves nothing behind', async ({page}) => {
  const spy = await spyOnCanvases(page);
  await visit(page, ADDRESS);
  const shot = await makePicture(page, 'shot.png', 60, 40);
  for (const [files, message] of [
    [Array(21).fill(shot), /exceed the editor’s capacity/],
    [[shot, {...shot, buffer: Buffer.from('no picture')}], /Couldn’t read an image/],
    [[plainPicture('huge.svg', 8000, 5001)], /exceed the editor’s capacity/],
    [[plainPicture('thread.svg', 1, 20_000), shot], /This size could not be drawn/],
  ] as const) {
    await pick(page, ...files);
    await expect(page.getByRole('alert')).toHaveText(message);
  }
  await button(page, 'Remove image 1').click();
  await expect(button(page, 'Stitch & trim')).toBeFocused();

  const resume = await spy.hold('encoding', () => button(page, 'Generate PNG').click());
  await page.getByLabel('1. shot.png · Trim top (px)').fill('5');
  await resume();
  await expect(button(page, 'Generate PNG')).toBeEnabled();
  await expect(button(page, 'Save image')).toHaveCount(0);

  await spy.encodeAs('nothing');
  await button(page, 'Generate PNG').click();
  await expect(page.getByRole('alert')).toHaveText('Couldn’t generate the PNG. Try a smaller image.');
  await page.getByRole('link', {name: 'Settings'}).click();
  await expect.poll(spy.leftovers).toEqual({canvases: 0, addresses: 0});
});
