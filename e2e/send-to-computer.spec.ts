/*
 * Offers results in a page and sends them through the “Send to computer” dialog, which plays a
 * file as a run of QR codes. The first test works out the expected frames inside the page, then
 * moves a paused clock by hand and decodes screenshots, so it judges what is really drawn. The
 * others cover refused files, a network that is lost, and a result still being built when the
 * button is pressed.
 */
import {readFile} from 'node:fs/promises';
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader';
import {openFiles} from './harness/open-files.ts';
import {pick} from './support/picking.ts';
import {makePicture} from './support/pictures.ts';
import {buttonWith, setHidden} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';

const LIMIT = 10 * 1024 * 1024;

test.beforeAll(async () => {
  const wasm = await readFile(new URL(import.meta.resolve('zxing-wasm/reader/zxing_reader.wasm')));
  // Copying into a new Uint8Array gives a buffer of exactly the file's bytes; a Node Buffer's own
  // `.buffer` can be a larger, shared one.
  prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasm).buffer}});
});

test('what stands on the screen reads back as the frames of the result, one every 50 ms', async ({page}) => {
  await page.clock.install();
  const files = await openFiles(page);
  // Without chance, a second sender of the same file makes the same frames: two blocks, then combinations.
  const frames = await files.evaluate(async ({showPanel, noise, loadCodec}) => {
    crypto.getRandomValues = (array) => (array as unknown as Uint8Array).fill(7) as never;
    const blob = noise(3000, 'image/png');
    showPanel({output: {blob, filename: 'Grüße.png'}});
    // Uses the very blob and name that the panel got, because only a sender of an identical file
    // can be compared with the dialog's.
    const file = {name: 'Grüße.png', type: blob.type, bytes: new Uint8Array(await blob.arrayBuffer())};
    const sender = await (await loadCodec()).createOpticalFountainSender(file, 'global');
    return [0, 1, 2, 3].map((sequence) => Array.from(sender.frameAt(sequence)).join());
  });
  // Moves the page's clock on, then gives the index of the frame on the screen. Anything but the
  // four known frames gives −1, so a skipped-over run of frames fails as surely as a blank screen.
  const shownAfter = async (milliseconds: number) => {
    await page.clock.runFor(milliseconds);
    const [code] = await readBarcodes(await page.screenshot({animations: 'disabled'}), {formats: ['QRCode']});
    return frames.indexOf(code?.bytes.join() ?? '');
  };

  // From here on page time moves only through `runFor`. The target lies a minute ahead because the
  // clock can jump forward but not back.
  await page.clock.pauseAt(Date.now() + 60_000);
  await buttonWith(page, 'Send to computer').click();
  const dialog = page.getByRole('dialog', {name: 'Send to computer'});
  await expect(dialog).toContainText('On your computer, open quorvane.example/receive. Choose');
  await expect(dialog.getByRole('status')).toHaveText('Preparing QR code…');
  // Each try adds 16 ms, so frame 0 is at most about 16 ms old when first seen. The next steps
  // bring it to 16–32 ms, still frame 0, and then to 80–96 ms, inside frame 1's 50–100 ms.
  await expect.poll(() => shownAfter(16)).toBe(0);
  expect(await shownAfter(16)).toBe(0);
  expect(await shownAfter(64)).toBe(1);

  await buttonWith(page, 'Pause playback').click();
  // Running on, 500 ms would be ten frames. After the pause the very next frame must follow, not
  // the one that the clock would have reached.
  expect(await shownAfter(500)).toBe(1);
  await buttonWith(page, 'Resume playback').click();
  expect(await shownAfter(16)).toBe(2);
  await setHidden(page, true);
  expect(await shownAfter(500)).toBe(2);
  await setHidden(page, false);
  expect(await shownAfter(16)).toBe(3);

  await buttonWith(page, 'Back to result').click();
  await expect(buttonWith(page, 'Send to computer')).toBeFocused();
});

test('what can’t be sent says why, and a new result closes the dialog', async ({page}) => {
  const files = await openFiles(page);
  const dialog = page.getByRole('dialog');
  for (const [size, type, text] of [
    [LIMIT + 1, 'image/png', 'supports non-empty files up to 10 MB'],
    [0, 'image/png', 'supports non-empty files up to 10 MB'],
    [1, `image/${'x'.repeat(160)}`, 'Check the file name'],
    [LIMIT, 'image/png', 'Pause playback'],
  ] as const) {
    await files.evaluate(
      ({showPanel, noise}, {size, type}) => showPanel({output: {blob: noise(size, type), filename: 'a:b.png'}}),
      {size, type},
    );
    // From the second round on, the dialog of the round before is still open here, and only the
    // new result can have closed it.
    await expect(dialog).toBeHidden();
    await buttonWith(page, 'Send to computer').click();
    await expect(dialog).toContainText(text, {timeout: 15_000});
  }
});

test('the button works when the network has gone since it was offered', async ({page, context}) => {
  await visit(page, '/en/tools/image-compress/');
  // Starts listening before the picture is picked, since the offer of a result is what loads this
  // script.
  const code = page.waitForResponse(/ResultTransferDialog.*\.js$/);
  await pick(page, await makePicture(page, 'a.png', 20, 10));
  // A response can arrive before its body and its own imports do. Importing the same address
  // settles only once all of it is loaded, so going offline can't cut it short.
  await page.evaluate((script) => import(script).then(() => {}), (await code).url());
  await context.setOffline(true);
  await buttonWith(page, 'Send to computer').click();
  await expect(page.getByRole('img', {name: 'Animated file transfer QR code'})).toBeVisible();
  // The second half of a double tap finds this button under the finger.
  await page.getByRole('button', {name: 'Pause playback'}).dispatchEvent('click', {detail: 2});
  // A click that counted would have turned the button into “Resume playback”.
  await expect(page.getByRole('button', {name: 'Pause playback'})).toBeVisible();
});

test('a result is built for sending, and the focus comes back without the dialog element, too', async ({page}) => {
  // Without `showModal` the browser supplies neither the focus handling nor the closing by Escape,
  // so the checks below rest on the page's own code.
  await page.addInitScript(() => Reflect.deleteProperty(HTMLDialogElement.prototype, 'showModal'));
  const files = await openFiles(page);
  const complete = await files.evaluateHandle(({showPreparingPanel}) => showPreparingPanel('application/pdf', 'a.pdf'));
  await buttonWith(page, 'Send to computer').press('Enter');
  await expect(buttonWith(page, 'Preparing QR code…')).toBeDisabled();
  await complete.evaluate((complete) =>
    complete({blob: new Blob(['%'], {type: 'application/pdf'}), filename: 'b.pdf'}),
  );
  // The finished result's name counts, not the “a.pdf” that was announced.
  await expect(page.getByRole('dialog')).toContainText('b.pdf');
  await expect(page.getByRole('img', {name: 'Animated file transfer QR code'})).toBeVisible();
  await expect(buttonWith(page, 'Back to result')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(buttonWith(page, 'Send to computer')).toBeFocused();
});
