/** The cropper, the resizer and the converter. */
import type {Page} from '@playwright/test';
import {spyOnCanvases} from './support/canvas-spy.ts';
import {pick} from './support/picking.ts';
import {makePicture, readPicture} from './support/pictures.ts';
import {button, saveResult} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

type Spot = {x: number; y: number};

const damaged = {name: 'damaged.png', mimeType: 'image/png', buffer: Buffer.from('no image')};

async function open(page: Page, tool: string, locale = 'en') {
  const spy = await spyOnCanvases(page);
  await visit(page, `/${locale}/tools/image-${tool}/`);
  return spy;
}

const drags = {
  async mouse({mouse}: Page, from: Spot, to: Spot) {
    await mouse.move(from.x, from.y);
    await mouse.down();
    await mouse.move(to.x, to.y, {steps: 4});
    await mouse.up();
    await mouse.move(from.x, from.y); // a pointer that only hovers marks nothing
  },
  async finger(page: Page, from: Spot, to: Spot) {
    const session = await page.context().newCDPSession(page);
    await session.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [from]});
    for (const part of [0.25, 0.5, 0.75, 1]) {
      const spot = {x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part};
      await session.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints: [spot]});
    }
    await session.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
  },
};

test.describe('the cropper', () => {
  test.use({hasTouch: true, viewport: {width: 390, height: 1000}});

  for (const [pointer, drag] of Object.entries(drags)) {
    test(`a drag with the ${pointer} gives exactly those pixels, and the page stands still`, async ({page}) => {
      await open(page, 'crop');
      await pick(page, await makePicture(page, 'map.png', 1000, 600));
      const preview = page.getByRole('img', {name: 'Image crop area'});
      const crop = async (from: Spot, to: Spot) => {
        // As far down as the preview allows: a page that then loses its result has nowhere to stay.
        await preview.evaluate((canvas) => canvas.scrollIntoView());
        const shown = (await preview.boundingBox())!;
        const onScreen = ({x, y}: Spot) => ({
          x: shown.x + (x * shown.width) / 1000,
          y: shown.y + (y * shown.height) / 600,
        });
        await drag(page, onScreen(from), onScreen(to));
        expect((await preview.boundingBox())!.y).toBeCloseTo(shown.y, 0);
        await button(page, 'Crop image').click();
        const {name, bytes} = await saveResult(page);
        expect(name).toBe('map-cropped.png');
        const {width, height, first, last} = await readPicture(page, bytes);
        return {width, height, first: first.slice(0, 2), last: last.slice(0, 2)};
      };

      expect(await crop({x: 101, y: 53}, {x: 240, y: 250})).toEqual({
        width: 139,
        height: 197,
        first: [101, 53],
        last: [239, 249],
      });
      expect(await crop({x: 200, y: 255}, {x: -30, y: 20})).toEqual({
        width: 200,
        height: 235,
        first: [0, 20],
        last: [199, 254],
      });
    });
  }

  test('by keyboard: a ratio, a typed number, and the focus stays on the button', async ({page}) => {
    await open(page, 'crop');
    await pick(page, await makePicture(page, 'map.png', 200, 100));
    await button(page, '1:1').press('Enter');
    const width = page.getByLabel('Width');
    await expect(width).toHaveValue('100');
    await width.clear();
    await expect(width).toHaveValue('1');
    await page.keyboard.type('40');
    await button(page, 'Crop image').press('Enter');
    await expect(page.getByText('40 × 100 · PNG')).toBeVisible();
    await expect(button(page, 'Crop image')).toBeFocused();
    expect((await readPicture(page, (await saveResult(page)).bytes)).first).toEqual([50, 0, 0, 255]);
    await pick(page, await makePicture(page, 'next.png', 200, 100));
    await expect(button(page, '1:1')).toHaveAttribute('aria-pressed', 'false');
  });

  test('a drag during the encoding drops it and frees the button', async ({page}) => {
    const spy = await open(page, 'crop');
    await pick(page, await makePicture(page, 'map.png', 200, 100));
    const resume = await spy.hold('encoding', () => button(page, 'Crop image').click());
    await expect(button(page, 'Cropping…')).toBeDisabled();
    await expect(button(page, 'Choose an image')).toBeDisabled();
    await page.getByRole('img', {name: 'Image crop area'}).click();
    await expect(button(page, 'Crop image')).toBeEnabled();
    await resume();
    await expect(page.locator('.result-card')).toHaveCount(0);
    expect(await spy.leftovers()).toEqual({canvases: 0, addresses: 0});
  });

  test('a refused pick says why and takes the image before it away', async ({page}) => {
    await open(page, 'crop');
    const map = await makePicture(page, 'map.png', 20, 10);
    await pick(page, {...map, size: 25 * 2 ** 20});
    await expect(button(page, 'Crop image')).toBeEnabled();
    for (const [file, message] of [
      [{...map, mimeType: 'image/gif'}, 'Choose a JPG, PNG, or WebP image.'],
      [{...map, size: 25 * 2 ** 20 + 1}, 'The image must be 25 MB or smaller.'],
      [damaged, 'This image could not be read. Choose an undamaged JPG, PNG, or WebP file.'],
    ] as const) {
      await pick(page, file);
      await expect(page.getByRole('alert')).toHaveText(message);
      await expect(button(page, 'Crop image')).toBeDisabled();
    }
  });
});

test('the resizer keeps the proportions until told otherwise, and judges the size when it starts', async ({page}) => {
  const spy = await open(page, 'resize');
  await pick(page, await makePicture(page, 'my.photo.png', 200, 150));
  await expect(page.getByRole('slider')).toBeDisabled();
  await page.getByLabel('Height (pixels)').fill('9001');
  await expect(page.getByLabel('Width (pixels)')).toHaveValue('12001');
  await button(page, 'Resize image').click();
  await expect(page.getByRole('alert')).toContainText('must be 1–12000 pixels');

  await page.getByLabel('Width (pixels)').fill('8');
  await page.getByLabel('Width (pixels)').pressSequentially('e0'); // what is no number changes none
  await page.getByLabel('Keep the original aspect ratio').uncheck();
  await page.getByLabel('Width (pixels)').fill('50');
  await page.getByLabel('Output format').selectOption('JPEG');
  await page.getByLabel('Output quality: 90%').fill('0.6');
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Resize image').click();
  const {name, bytes} = await saveResult(page);
  expect(name).toBe('my.photo-50x60.jpg');
  expect(await readPicture(page, bytes)).toMatchObject({width: 50, height: 60});
  expect(await spy.encodings()).toMatchObject([{quality: 0.6}]);
  await expect(page.getByRole('alert')).toHaveCount(0);

  await page.getByLabel('Keep the original aspect ratio').check();
  await expect(page.locator('.result-card')).toHaveCount(0);
});

const tools = [
  {tool: 'crop', run: 'Crop image', jpeg: 'logo-cropped.jpg', png: 'logo-cropped.png', failure: /not be cropped/},
  {tool: 'resize', run: 'Resize image', jpeg: 'logo-8x6.jpg', png: 'logo-8x6.png', failure: /not be resized/},
  {tool: 'format', run: 'Convert', jpeg: 'logo.jpeg', png: 'logo.png', failure: /Could not convert/},
];

for (const {tool, run, jpeg, png, failure} of tools) {
  test(`${tool}: transparency turns white in a JPEG, and the result is named for what was written`, async ({page}) => {
    const spy = await open(page, tool);
    await pick(page, await makePicture(page, 'logo.png', 8, 6, 'clear'));
    const runAs = async (format: string) => {
      if (tool === 'format') return button(page, format).click();
      await page.getByLabel('Output format').selectOption(format);
      await expect(page.locator('.result-card')).toHaveCount(0);
      await button(page, run).click();
    };
    const saved = async () => {
      const {name, bytes} = await saveResult(page);
      return [name, (await readPicture(page, bytes)).first];
    };

    await runAs('JPEG');
    expect(await saved()).toEqual([jpeg, [255, 255, 255, 255]]);

    await spy.encodeAs('image/png');
    await runAs('WebP');
    expect(await saved()).toEqual([png, [0, 0, 0, 0]]);
    await expect(page.locator('.result-card').getByRole('status')).toContainText('PNG');
    await expect(page.getByText('Your device exported PNG instead.')).toBeVisible();

    await spy.encodeAs('nothing');
    await button(page, run).click();
    await expect(page.getByRole('alert')).toHaveText(failure);
    await expect(button(page, run)).toBeEnabled();
  });

  test(`${tool}: an overtaken pick leaves neither its image nor its error, a left page nothing at all`, async ({
    page,
  }) => {
    const spy = await open(page, tool);
    const last = await makePicture(page, 'logo.png', 8, 6);
    for (const first of [damaged, await makePicture(page, 'first.png', 20, 10)]) {
      const resume = await spy.hold('decoding', () => pick(page, first));
      await pick(page, last);
      await button(page, run).click();
      await expect(button(page, 'Save image')).toBeVisible();
      const screen = await page.locator('.image-form').innerText();
      await resume();
      expect(await page.locator('.image-form').innerText()).toBe(screen);
    }

    const resume = await spy.hold('encoding', () => button(page, run).click());
    await page.getByRole('link', {name: 'Settings'}).click();
    await expect(page.locator('.image-form')).toHaveCount(0);
    await resume();
    expect(await spy.leftovers()).toEqual({canvases: 0, addresses: 0});
  });
}

for (const {tool, run} of [...tools.slice(0, 2), {tool: 'compress', run: ''}]) {
  test(`${tool}: the result of a portrait photo comes into view`, async ({page}) => {
    await open(page, tool);
    await pick(page, await makePicture(page, 'portrait.png', 300, 400));
    if (run) await button(page, run).click();
    await expect(page.locator('.result-image > img')).toBeInViewport({ratio: 1});
    await expect(page.locator('.output-actions')).toBeInViewport({ratio: 1});
  });
}

test('the converter gives a whole picture or none: not of a cut-off file, nor one too long for its format', async ({
  page,
}) => {
  await open(page, 'format');
  const refusal = page.getByRole('alert').filter({hasText: 'Could not convert this image.'});
  for (const name of ['photo.jpg', 'photo.png']) {
    const whole = await makePicture(page, name, 200, 200, 'noise');
    await pick(page, whole);
    await expect(button(page, 'Save image')).toBeVisible();
    await pick(page, {...whole, buffer: whole.buffer.subarray(0, whole.buffer.length * 0.4)});
    await expect(refusal).toBeVisible();
  }

  await pick(page, await makePicture(page, 'strip.png', 2, 20_000));
  expect(await readPicture(page, (await saveResult(page)).bytes)).toMatchObject({height: 20_000});
  await button(page, 'WebP').click();
  await expect(refusal).toBeVisible();
});

test('the converter keeps a file that failed, and forgets one that it refused', async ({page}) => {
  await open(page, 'format');
  await pick(page, damaged);
  await expect(page.getByRole('alert')).toContainText('Could not convert this image.');
  await expect(page.getByRole('definition')).toHaveText(['PNG', '8 B']);
  await pick(page, {...damaged, mimeType: 'text/plain'});
  await expect(page.getByRole('alert')).toHaveText('Choose an image file.');
  await expect(page.locator('.result-card').or(button(page, 'Convert'))).toHaveCount(0);
});

test('the Chinese converter has no button of its own, and a card each for source and result', async ({page}) => {
  await open(page, 'format', 'zh');
  await pick(page, {...(await makePicture(page, 'logo.png', 8, 6)), mimeType: 'image/x-png'});
  await button(page, 'WebP').click();
  await expect(page.locator('.image-form > :is(section, fieldset, .action-row)')).toHaveText([
    /^原始格式PNG原始大小\d+ B$/,
    /^目标格式/,
    /^转换后大小WebP · \d+ B保存图片/,
  ]);
  expect((await saveResult(page)).name).toBe('logo.webp');

  await pick(page, {...damaged, buffer: Buffer.alloc(0)});
  await expect(page.getByRole('definition')).toHaveText(['PNG', '0 B']);
});
