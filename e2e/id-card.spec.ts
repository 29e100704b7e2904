import {PDFDocument, PDFName, PDFRawStream} from '@cantoo/pdf-lib';
import type {Page} from '@playwright/test';
import {test as cameraTest} from './support/camera.ts';
import {spyOnCanvases} from './support/canvas-spy.ts';
import {pageSizes} from './support/pdfs.ts';
import {attachPhone} from './support/phone.ts';
import type {PickedFile} from './support/picking.ts';
import {makePicture} from './support/pictures.ts';
import {button, saveResult} from './support/screen.ts';
import {expect, HEAVY, test, visit} from './support/test.ts';

const ADDRESS = '/en/tools/id-card-a4/';
const READ_ERROR = /^Choose a supported JPG/;
const damaged = {name: 'damaged.png', mimeType: 'image/png', buffer: Buffer.from('no picture')};

const outline = (page: Page) => page.locator('.id-card-outline polygon');

async function choose(page: Page, name: string, photo: PickedFile) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, name).click()]);
  await chooser.setFiles(photo);
  return chooser.element();
}

/** Where a place on the photo, given in fractions, is on the screen. */
async function onScreen(page: Page, across: number, down: number) {
  const {x, y, width, height} = (await page.locator('.id-card-frame').boundingBox())!;
  return {x: x + across * width, y: y + down * height};
}

async function drag(page: Page, corner: string, across: number, down: number) {
  await button(page, corner).hover();
  const {x, y} = await onScreen(page, across, down);
  await page.mouse.down();
  await page.mouse.move(x, y, {steps: 3});
  await page.mouse.up();
}

async function expectCorners(page: Page, fractions: number[]) {
  const shown = async () => (await outline(page).getAttribute('points'))!.split(/[ ,]/).map(Number);
  await expect.poll(shown).toEqual(fractions.map((fraction) => expect.closeTo(fraction, 2)));
}

/** Makes and saves the PDF, and gives the red and green of its picture at places in millimetres. */
async function print(page: Page, places: [number, number][]) {
  await button(page, 'Create single-page PDF').click();
  await expect(page.getByText('Your single-page PDF is ready.')).toBeInViewport();
  await expect(button(page, 'Save PDF')).toBeFocused();
  const {name, bytes} = await saveResult(page);
  const objects = (await PDFDocument.load(bytes)).context.enumerateIndirectObjects().map(([, object]) => object);
  const streams = objects.filter((object) => object instanceof PDFRawStream);
  const jpeg = streams.find(({dict}) => dict.get(PDFName.of('Subtype')) === PDFName.of('Image'))!.contents;
  const colours = await page.evaluate(
    async ({base64, places}) => {
      const bitmap = await createImageBitmap(new Blob([Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0))]));
      const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
      context.drawImage(bitmap, 0, 0);
      return places.flatMap(([x, y]) => [...context.getImageData(10 * x, 10 * y, 1, 1).data.slice(0, 2)]);
    },
    {base64: Buffer.from(jpeg).toString('base64'), places},
  );
  return {name, bytes, colours};
}

/** Within what JPEG and a whole pixel of the mouse leave over. */
const near = (values: number[]) => values.map((value) => expect.closeTo(value, -1));

test('two photos are aligned, turned and printed in true size', async ({page}) => {
  const spy = await spyOnCanvases(page);
  await visit(page, ADDRESS);
  const map = await makePicture(page, 'map.png', 201, 101); // its red is x and its green y
  await choose(page, 'Back side · Choose photo', map);
  await expect(button(page, 'Adjust Back side')).toHaveAttribute('aria-pressed', 'true');
  await expect(button(page, 'Create single-page PDF')).toBeDisabled();
  await button(page, 'Rotate right').click();

  await choose(page, 'Front · Choose photo', map);
  await expect(page.getByRole('heading', {name: 'Front · Align corners'})).toBeVisible();
  await drag(page, 'Top left', 0.2, 0.3);
  await drag(page, 'Bottom right', 1.03, 0.8);
  for (const key of ['Shift+ArrowDown', 'Shift+ArrowLeft', 'ArrowLeft']) await button(page, 'Top right').press(key);
  await expectCorners(page, [0.2, 0.3, 0.978, 0.02, 1, 0.8, 0, 1]);

  // The cards reach from 62.2 to 147.8 mm across, and from 84.52 to 138.5 and 158.5 to 212.48 mm down.
  const inside: [number, number][] = [
    [62.6, 84.9],
    [147.4, 138.1],
    [62.6, 158.9],
    [147.4, 212.1],
  ];
  const outside: [number, number][] = [
    [61.8, 110],
    [148.2, 110],
    [105, 84.1],
    [105, 138.9],
    [105, 158.1],
    [105, 212.9],
  ];
  const {name, bytes, colours} = await print(page, [...inside, ...outside]);
  expect(name).toBe('id-card-a4.pdf');
  expect(await pageSizes(bytes)).toEqual([[595.2755905511812, 841.8897637795276]]);
  expect(colours.slice(0, 8)).toEqual(near([40, 30, 199, 79, 1, 99, 199, 1]));
  expect(Math.min(...colours.slice(8))).toBeGreaterThan(240);
  expect((await spy.leftovers()).canvases).toBe(0);

  // The PDF goes with the first move, and the photo stays under the pointer.
  await drag(page, 'Bottom left', 0.1, 0.9);
  await expect(button(page, 'Save PDF')).toBeHidden();
  await expectCorners(page, [0.2, 0.3, 0.978, 0.02, 1, 0.8, 0.1, 0.9]);
});

test('the watermark is printed, and failures leave the work as it was', async ({page}) => {
  const spy = await spyOnCanvases(page);
  await visit(page, ADDRESS);
  const clear = await makePicture(page, 'clear.png', 300, 200, 'clear');
  for (const side of ['Front', 'Back side']) await choose(page, `${side} · Choose photo`, clear);
  await expect(button(page, 'Create single-page PDF')).toBeEnabled(); // keys are lost while a photo loads
  await button(page, 'Top left').press('Shift+ArrowRight');
  await choose(page, 'Back side · Replace', damaged);
  await expect(page.getByRole('alert')).toHaveText(READ_ERROR);
  await expect(page.getByRole('alert')).toBeInViewport();
  await expect(button(page, 'Back side · Replace')).toBeFocused();
  await expectCorners(page, [0.02, 0, 1, 0, 1, 1, 0, 1]);

  await spy.encodeAs('nothing');
  await button(page, 'Create single-page PDF').click();
  await expect(page.getByRole('alert')).toHaveText(/^Couldn’t create the PDF/);

  await spy.encodeAs('image/jpeg');
  await page.getByLabel('Purpose watermark (optional)').fill('███');
  const {colours} = await print(page, [
    [105, 111.5],
    [105, 185.5],
    [65, 111.5],
  ]);
  expect(colours).toEqual(near([114, 119, 114, 119, 255, 255]));
  await expect(page.getByRole('alert')).toBeHidden();
});

test.describe('on a phone', () => {
  test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});

  const openWith = async (page: Page, photos: PickedFile[]) => {
    const sharedImages = photos.map(({name, mimeType, buffer}) => ({name, type: mimeType, bytes: buffer}));
    await attachPhone(page, 'android', {sharedImages});
    await visit(page, `${ADDRESS}index.html?shared-images=1`);
  };

  test('two shared images become front and back, a finger drags or taps a corner into place, and the camera is the system’s', async ({
    page,
  }) => {
    const photos = [await makePicture(page, 'wide.png', 300, 200), await makePicture(page, 'tall.png', 200, 300)];
    await openWith(page, photos);
    await expect(page.locator('.id-card-frame canvas')).toHaveAttribute('width', '300');
    await expect(button(page, 'Bottom right')).toBeInViewport();

    const touch = await page.context().newCDPSession(page);
    const [from, to] = [await onScreen(page, 1, 1), await onScreen(page, 0.8, 0.6)];
    await touch.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [from]});
    await touch.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints: [await onScreen(page, 0.95, 0.8)]});
    await touch.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints: [to]});
    await touch.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
    await expectCorners(page, [0, 0, 1, 0, 0.8, 0.6, 0, 1]);

    const tap = async (across: number, down: number) => {
      const {x, y} = await onScreen(page, across, down);
      await page.touchscreen.tap(x, y);
    };
    await tap(0.4, 0.4); // a ring that was dragged doesn't wait for a tap
    await expectCorners(page, [0, 0, 1, 0, 0.8, 0.6, 0, 1]);
    await tap(0.8, 0.6);
    await tap(0.7, 0.9);
    await expectCorners(page, [0, 0, 1, 0, 0.7, 0.9, 0, 1]);
    await expect(button(page, 'Bottom right')).toBeFocused();

    const chooser = await choose(page, 'Front · Camera', photos[1]!);
    expect(await chooser.getAttribute('capture')).toBe('environment');
    await expectCorners(page, [0, 0, 1, 0, 1, 1, 0, 1]);
  });

  for (const [what, kinds, alert] of [
    ['no image', [], 'Couldn’t read the shared photos. Choose them again.'],
    ['one image', ['sound'], 'Choose a photo for each side.'],
    ['a sound and a damaged image', ['sound', 'damaged'], READ_ERROR],
  ] as const) {
    test(`a share of ${what} leaves an alert and both slots empty`, async ({page}) => {
      const photos = {sound: await makePicture(page, 'sound.png', 30, 20), damaged};
      await openWith(
        page,
        kinds.map((kind) => photos[kind]),
      );
      await expect(page.getByRole('alert')).toHaveText(alert);
      await expect(button(page, 'Front · Choose photo')).toBeEnabled();
    });
  }
});

cameraTest('the app’s camera takes a side’s photo and is off afterwards', HEAVY, async ({page, camera}) => {
  await camera.record([Uint8Array.of(0, 255, 255, 0)], {fps: 10});
  await visit(page, ADDRESS);
  const opener = button(page, 'Back side · Camera');
  await opener.click();
  await expect(button(page, 'Take photo')).toBeEnabled();
  expect(await camera.isOn(page)).toBe(true);
  await button(page, 'Take photo').click();
  await expect(button(page, 'Adjust Back side').locator('canvas')).toHaveAttribute('height', '563');
  await expect(opener).toBeFocused();
  expect(await camera.isOn(page)).toBe(false);

  await page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await opener.click();
  await expect(page.getByRole('dialog', {name: 'Camera'}).getByRole('alert')).toHaveText(/^Couldn’t open the camera/);
  await expect(button(page, 'Take photo')).toBeDisabled();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});
