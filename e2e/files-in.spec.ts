/*
 * Covers the ways images come in: through the picker, by a drop, and as a share from the phone,
 * along with the decoding that follows. The tests call functions of the harness page through
 * files.evaluate, act on what these show, and read back picked, which holds one array for each
 * delivery with name, type and size in a string for each file. Where a phone takes part,
 * attachPhone comes before openFiles, and its recorded calls show what the device was asked to do.
 */
import {openFiles} from './harness/open-files.ts';
import {attachPhone} from './support/phone.ts';
import {expect, test} from './support/test.ts';

/**
 * The content is the name itself, so "a.png" makes a file of 5 bytes, the size expected in the
 * deliveries further down.
 */
const image = (name: string) => ({name, type: 'image/png', bytes: Buffer.from(name)});

test('the picker reports the same file as often as it is chosen', async ({page}) => {
  const files = await openFiles(page);
  await files.evaluate(({showPicker}) => showPicker({compact: true}));
  const button = page.getByRole('button', {name: 'Choose images'});
  await expect(button).toHaveAccessibleDescription('Up to 20 images');
  // A file input fires no change event when its selection stays the same, so the second round
  // delivers only if the first selection was cleared.
  for (const _ of [1, 2]) {
    // The wait starts before the key press; the other way round, the chooser could open unnoticed.
    const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button.press('Enter')]);
    await chooser.setFiles('public/icon-192.png');
  }
  const delivery = [expect.stringMatching(/^icon-192.png image\/png [1-9]/)];
  await expect.poll(() => files.evaluate(({picked}) => picked)).toEqual([delivery, delivery]);
});

test('a drop is delivered whole and unfiltered; a disabled picker only keeps the browser from opening it', async ({
  page,
}) => {
  const files = await openFiles(page);
  const zone = page.locator('.file-picker');
  // dispatchEvent returns false once a handler has called preventDefault, hence the negation. The
  // element found by towards becomes relatedTarget, which for dragleave is where the pointer goes
  // next.
  const isPrevented = (type: string, towards = 'body') =>
    zone.evaluate(
      (zone, {type, towards}) => {
        const dataTransfer = new DataTransfer();
        for (const name of ['a', 'b']) dataTransfer.items.add(new File(['x'], name, {type: 'text/plain'}));
        const relatedTarget = document.querySelector(towards);
        return !zone.dispatchEvent(new DragEvent(type, {bubbles: true, cancelable: true, dataTransfer, relatedTarget}));
      },
      {type, towards},
    );

  await files.evaluate(({showPicker}) => showPicker());
  // Each row starts from the state the row before it left. Leaving for the body puts the highlight
  // out, but leaving for the button inside the zone must not, because the pointer is still over
  // the picker.
  for (const [type, towards, isLit] of [
    ['dragenter', 'body', true],
    ['dragleave', 'body', false],
    ['dragenter', 'body', true],
    ['dragleave', '.file-picker button', true],
    ['drop', 'body', false],
  ] as const) {
    await isPrevented(type, towards);
    await expect(zone).toHaveAttribute('data-dragging', String(isLit));
  }

  await files.evaluate(({showPicker}) => showPicker({disabled: true}));
  expect([await isPrevented('dragenter'), await isPrevented('dragover')]).toEqual([true, true]);
  await expect(zone).toHaveAttribute('data-dragging', 'false');
  expect(await isPrevented('drop')).toBe(true);
  // The list outlives the second showPicker, so a single entry means that the drop on the disabled
  // picker delivered nothing. Two text files in it show that the drop isn't filtered by type.
  expect(await files.evaluate(({picked}) => picked)).toEqual([['a text/plain 1', 'b text/plain 1']]);
});

test('a picture may have 40 megapixels, also when the phone decoded it', async ({page}) => {
  const phone = await attachPhone(page, 'android');
  const files = await openFiles(page);
  // 8001 × 5000 is 40,005,000 pixels, just over the limit, while the 8000 × 5000 picture below has
  // exactly 40,000,000 and passes. The handle keeps the blob in the page for use in the later
  // evaluate.
  const large = await files.evaluateHandle(({picture}) => picture(8001, 5000));
  phone.decodedHeif = Buffer.from(await large.evaluate(async (blob) => new Uint8Array(await blob.arrayBuffer())));
  const widths = await files.evaluate(async ({picture, loadImage}, large) => {
    // The third blob has nothing but the start of a HEIC file. Its pixels come from the phone's
    // decodedHeif, so the limit must be applied to the decoded picture too.
    const blobs = [await picture(8000, 5000), large, new Blob(['\0\0\0\x18ftypheic'])];
    const widthOf = async (blob: Blob) => (await loadImage(blob)).naturalWidth;
    return Promise.all(blobs.map((blob) => widthOf(blob).catch((error) => error.message)));
  }, large);
  expect(widths).toEqual([8000, 'IMAGE_TOO_LARGE', 'IMAGE_TOO_LARGE']);
  expect(phone.callsOf('cancelFileShare')).toHaveLength(1);
});

// The four characters after "ftyp" are the main brand, and those at the end are a compatible one.
// On Android "miaf" passes because "heic" is listed after it, whereas "avif" with "miaf" is
// refused; on iOS even "heic" is.
for (const [platform, header, outcome] of [
  ['android', 'ftypmiaf\0\0\0\0heic', 'white where it was transparent'],
  ['android', 'ftypavif\0\0\0\0miaf', 'IMAGE_DECODE_FAILED'],
  ['ios', 'ftypheic', 'IMAGE_DECODE_FAILED'],
] as const) {
  test(`a photo of the kind ${header.slice(4, 8)} as JPEG on ${platform}: ${outcome}`, async ({page}) => {
    const phone = await attachPhone(page, platform);
    const files = await openFiles(page);
    phone.decodedHeif = Buffer.from(
      await files.evaluate(async ({picture}) => [...new Uint8Array(await (await picture(64, 32)).arrayBuffer())]),
    );
    // Not awaited here, so that the refused kinds can be checked with rejects and the accepted one
    // by its value.
    const converted = files.evaluate(async ({imageToJpeg}, header) => {
      const {bytes, width, height} = await imageToJpeg(new Blob([`\0\0\0\x18${header}`], {type: 'image/heic'}));
      const context = new OffscreenCanvas(width, height).getContext('2d')!;
      context.drawImage(await createImageBitmap(new Blob([bytes.slice()])), 0, 0);
      // A JPEG starts with the bytes ff d8. The pixel at (63, 0) is the top right corner of the 64
      // × 32 picture, which has to come out opaque white.
      return {start: [...bytes.subarray(0, 2)], width, height, corner: [...context.getImageData(63, 0, 1, 1).data]};
    }, header);

    if (outcome === 'IMAGE_DECODE_FAILED') {
      await expect(converted).rejects.toThrow(outcome);
      // The refusal must come before the phone is asked for anything.
      expect(phone.calls).toEqual([]);
      return;
    }
    expect(await converted).toEqual({start: [0xff, 0xd8], width: 64, height: 32, corner: [255, 255, 255, 255]});
    // The size is that of the untouched input: 4 bytes in front and 16 of header make 20.
    expect(phone.callsOf('beginFileShare')).toEqual([{filename: 'input.heif', mimeType: 'image/heic', size: 20}]);
    expect(phone.sessions.size).toBe(0);
  });
}

for (const [tool, names, links] of [
  ['image-privacy', ['a.png'], ['image-compress', 'image-to-pdf']],
  ['image-to-pdf', ['a.png', 'b.png'], ['id-card-a4', 'image-privacy']],
] as const) {
  test(`${tool} gets ${names.length} shared, and leads to the tools that take as many`, async ({page}) => {
    const phone = await attachPhone(page, 'android', {sharedImages: names.map(image)});
    const files = await openFiles(page);
    // Holding back the list keeps the reading message on the page long enough to be checked.
    const release = phone.hold('listImages');
    // replaceState changes the address without loading the page again, which would lose the
    // harness state. It has to happen before showSharedPicker.
    await page.evaluate(() => history.replaceState(null, '', '?shared-images'));
    await files.evaluate(({showSharedPicker}, tool) => showSharedPicker(tool), tool);
    await expect(page.locator('#surface')).toHaveText('Reading shared images…');
    release();

    await expect(page.getByRole('button', {name: 'Choose images'})).toBeVisible();
    const offered = page.getByRole('navigation', {name: 'Other uses for the shared originals'}).getByRole('link');
    expect(await offered.evaluateAll((all) => all.map((link) => link.getAttribute('href')))).toEqual(
      links.map((slug) => `/en/tools/${slug}/index.html?shared-images=1`),
    );
    // Showing the picker a second time must not take the share again: there is still one delivery
    // and one listImages call.
    await files.evaluate(({showSharedPicker}, tool) => showSharedPicker(tool), tool);
    expect(await files.evaluate(({picked}) => picked)).toEqual([names.map((name) => `${name} image/png 5`)]);
    expect(phone.callsOf('listImages')).toHaveLength(1);
  });
}

test('a share that can’t be read whole leaves an alert and the plain picker', async ({page}) => {
  // The uri replaces the usual one of the second image with an address outside the share.
  const sharedImages = [image('a.png'), {...image('b.png'), uri: 'file:///private/keys'}];
  const phone = await attachPhone(page, 'ios', {sharedImages});
  const files = await openFiles(page);
  await page.evaluate(() => history.replaceState(null, '', '?shared-images=1'));
  await files.evaluate(({showSharedPicker}) => showSharedPicker('image-to-pdf'));
  await expect(page.getByRole('alert')).toContainText('Could not read the shared images.');
  await expect(page.getByRole('button', {name: 'Choose images'})).toBeEnabled();
  expect(await files.evaluate(({picked}) => picked)).toEqual([]);
  // Only the first image was requested. The foreign address was never fetched, and the first image
  // isn't delivered alone either, since picked stays empty.
  expect(phone.fetched).toEqual(['/_capacitor_content_/share/0']);
});

// No phone is attached here, so the same query has to lead to the plain picker without an alert.
test('in a browser the address alone does not start a read', async ({page}) => {
  const files = await openFiles(page);
  await page.evaluate(() => history.replaceState(null, '', '?shared-images=1'));
  await files.evaluate(({showSharedPicker}) => showSharedPicker('image-to-pdf'));
  await expect(page.getByRole('button', {name: 'Choose images'})).toBeEnabled();
  await expect(page.getByRole('alert')).toBeHidden();
});
