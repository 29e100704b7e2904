/** Images to PDF, the merger and the splitter. */
import {PDFDocument} from '@cantoo/pdf-lib';
import type {Page} from '@playwright/test';
import {unzipSync} from 'fflate';
import {makePdf, pageSizes, pageWidths} from './support/pdfs.ts';
import {attachPhone} from './support/phone.ts';
import {pick} from './support/picking.ts';
import {makePicture} from './support/pictures.ts';
import {button, saveResult} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

const LIBRARY = /assets\/documents-/;

const status = (page: Page) => page.locator('.file-task-outcome > [role=status]');
const names = (page: Page) => page.locator('.file-list-entry > span');

async function expectAlert(page: Page, text: string | RegExp) {
  await expect(page.getByRole('alert')).toHaveText(text);
  await expect(page.getByRole('alert')).toBeInViewport();
  await expect(status(page)).toBeEmpty();
}

/** An EXIF block that asks for a quarter turn, and carries a word that must not travel on. */
function withExif(jpeg: Buffer) {
  const turn = Buffer.from('4d4d002a00000008000101120003000000010006000000000000', 'hex');
  const block = Buffer.concat([Buffer.from('Exif\0\0'), turn, Buffer.from('HOME-ADDRESS')]);
  return Buffer.concat([jpeg.subarray(0, 2), Buffer.of(0xff, 0xe1, 0, block.length + 2), block, jpeg.subarray(2)]);
}

test('images become pages in their order, turned as the camera says and without its notes', async ({page}) => {
  const photo = await makePicture(page, 'photo.jpg', 400, 200);
  const wide = await makePicture(page, 'wide.png', 120, 40);
  await visit(page, '/en/tools/image-to-pdf/');
  await pick(page, wide, {name: 'logo.svg', mimeType: 'image/svg+xml', buffer: Buffer.from('<svg/>')});
  await expectAlert(page, /^Choose JPG, PNG, WebP/);
  await expect(button(page, 'Save PDF')).toBeDisabled();

  await pick(
    page,
    wide,
    {...wide, name: 'bad\u202E.png', buffer: Buffer.from('no')},
    {...photo, buffer: withExif(photo.buffer)},
  );
  await button(page, 'Save PDF').click();
  await expectAlert(page, /^“bad-.png” could not be read/);
  await button(page, 'Remove bad\u202E.png').click();
  const a4 = await saveResult(page);
  expect(a4.name).toBe('images.pdf');
  expect((await pageSizes(a4.bytes)).flat()).toEqual([841.89, 595.28, 595.28, 841.89]);
  expect(a4.bytes.includes('HOME-ADDRESS')).toBe(false);
  expect((await PDFDocument.load(a4.bytes, {updateMetadata: false})).getCreationDate()).toBeUndefined();
  await expect(status(page)).toHaveText('Created a 2-page PDF.');

  await page.getByLabel('Page size').selectOption('original');
  expect((await pageSizes((await saveResult(page)).bytes)).flat()).toEqual([90, 30, 150, 300]);
});

test('shared images are made a PDF by a button, then previewed and named', async ({page}) => {
  const {buffer} = await makePicture(page, 'shot.png', 60, 40);
  const phone = await attachPhone(page, 'android', {
    sharedImages: [{name: 'shot.png', type: 'image/png', bytes: buffer}],
  });
  await visit(page, '/en/tools/image-to-pdf/index.html?shared-images=1');
  await expect(names(page)).toHaveText(['shot.png']);
  await button(page, 'Create PDF').press('Enter');
  await expect(button(page, 'Preview PDF')).toBeFocused();
  await expect(button(page, 'Save PDF')).toBeInViewport();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('img', {name: 'Page 1 of 1'})).toHaveJSProperty('naturalHeight', 679);
  await page.keyboard.press('Escape');

  await page.getByLabel('File name').fill('receipt');
  await button(page, 'Save PDF').click();
  await expect.poll(() => phone.files).toMatchObject([{filename: 'receipt.pdf', mimeType: 'application/pdf'}]);
  await page.getByLabel('Page margin').selectOption('None');
  await expect(button(page, 'Create PDF')).toBeEnabled();
});

test('files are ordered by keyboard and merged once for Save and Share', async ({page}) => {
  const phone = await attachPhone(page, 'ios');
  await visit(page, '/en/tools/pdf-merge/');
  const reads = await page.evaluateHandle(() => {
    const reads: string[] = [];
    File.prototype.arrayBuffer = function () {
      reads.push(this.name);
      return Blob.prototype.arrayBuffer.call(this);
    };
    return reads;
  });
  const twice = await makePdf('a.pdf', 2, 101);
  await pick(page, twice, await makePdf('b.pdf', 1, 201), twice, await makePdf('c.pdf', 1, 301));
  await expect(page.locator('[data-speaker]')).toHaveText(/^\d files · /);

  await button(page, 'Move b.pdf down').press('Enter');
  await page.keyboard.press('Enter');
  await expect(names(page)).toHaveText(['a.pdf', 'a.pdf', 'c.pdf', 'b.pdf']);
  await expect(button(page, 'Move b.pdf up')).toBeFocused();
  await button(page, 'Remove a.pdf').last().press('Enter');
  await expect(button(page, 'Remove c.pdf')).toBeFocused();

  await button(page, 'Save PDF').click();
  await button(page, 'Share PDF').click();
  await expect.poll(() => phone.files).toMatchObject([{filename: 'merged.pdf'}, {filename: 'merged.pdf'}]);
  expect(await pageWidths(phone.files[1]!.bytes)).toEqual([101, 102, 301, 201]);
  expect(await reads.jsonValue()).toEqual(['a.pdf', 'c.pdf', 'b.pdf']);
  await expect(status(page)).toHaveText('Merged 3 files and 4 pages.');
  await button(page, 'Move c.pdf up').click();
  await expect(status(page)).toBeEmpty();
});

test('the merger names a damaged file and stops at 200 pages, and the list stays', async ({page}) => {
  const [most, rest, one] = await Promise.all([
    makePdf('most.pdf', 150),
    makePdf('rest.pdf', 50),
    makePdf('one.pdf', 1),
  ]);
  await visit(page, '/en/tools/pdf-merge/');
  await pick(page, most, {...rest, name: 'cut.pdf', buffer: rest.buffer.subarray(0, 300)}, rest, one);
  await pick(page, ...Array(17).fill(one));
  await expectAlert(page, 'You can merge up to 20 PDFs at once.');
  await button(page, 'Save PDF').click();
  await expectAlert(page, /^“cut.pdf” could not be read/);
  await expect(names(page)).toHaveText(['most.pdf', 'cut.pdf', 'rest.pdf', 'one.pdf']);

  await button(page, 'Remove cut.pdf').dblclick();
  await button(page, 'Move rest.pdf down').dblclick();
  await expect(names(page)).toHaveText(['most.pdf', 'one.pdf', 'rest.pdf']);
  await button(page, 'Save PDF').click();
  await expectAlert(page, 'The merged PDF cannot exceed 200 pages.');
  await button(page, 'Remove one.pdf').click();
  expect(await pageWidths((await saveResult(page)).bytes)).toHaveLength(200);
});

test('a PDF is split by page and by ranges, each range once', async ({page}) => {
  const split = async () => {
    const {name, bytes} = await saveResult(page);
    expect(name).toBe('año 1-split.zip');
    return Promise.all(
      Object.entries(unzipSync(bytes)).map(async ([entry, pdf]) => [entry, ...(await pageWidths(pdf))]),
    );
  };
  await visit(page, '/en/tools/pdf-split/');
  await pick(page, await makePdf('año 1.pdf', 3));
  expect(await split()).toEqual([1, 2, 3].map((number) => [`año 1-page-${number}.pdf`, 100 + number]));

  await button(page, 'Split by page ranges').click();
  const ranges = page.getByLabel('Page ranges');
  await expect(ranges).toHaveValue('1-3');
  await ranges.fill('2-4');
  await button(page, 'Save ZIP').click();
  await expectAlert(page, 'Enter pages from 1 to 3 in a format such as 1-3,5,8-10.');
  await ranges.fill('3, 2-3, 3-3');
  expect(await split()).toEqual([
    ['año 1-page-3.pdf', 103],
    ['año 1-pages-2-3.pdf', 102, 103],
  ]);
  await expect(status(page)).toHaveText('Created 2 PDFs.');
});

test('the splitter refuses what it can’t take, and asks for the library only when needed', async ({
  page,
  expectFault,
}) => {
  expectFault(/ERR_FAILED/);
  const requests: string[] = [];
  await page.route(LIBRARY, (route) => (requests.push(route.request().url()) === 1 ? route.abort() : route.continue()));
  const full = await makePdf('full.pdf', 200);
  await visit(page, '/en/tools/pdf-split/');
  await pick(page, {...full, name: 'notes.txt', mimeType: 'text/plain'});
  await expectAlert(page, 'Choose a PDF file.');
  await pick(page, {...full, size: 50 * 1024 * 1024 + 1});
  await expectAlert(page, 'The PDF must be 50 MB or smaller.');
  expect(requests).toEqual([]);

  await pick(page, full);
  await expectAlert(page, /didn’t load/);
  await pick(page, {...full, name: 'FULL.PDF', mimeType: 'application/octet-stream'});
  await expect(page.getByText(/^200 pages · /)).toBeVisible();
  expect(new Set(requests).size).toBe(2); // Firefox never asks again for the address that failed
  await pick(page, await makePdf('long.pdf', 201));
  await expectAlert(page, 'The PDF cannot exceed 200 pages.');
  await expect(button(page, 'Save ZIP')).toBeDisabled();
});
