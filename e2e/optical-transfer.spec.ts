import {randomBytes} from 'node:crypto';
import {readFile} from 'node:fs/promises';
import AxeBuilder from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader';
import {packagedRootFiles} from '../scripts/site-root.ts';
import {parseOpticalFrame, writeOpticalFrame} from '../src/files/optical/frame.ts';
import {createOpticalFountainSender} from '../src/files/optical/sender.ts';
import {QR_READER_WASM_PATH} from '../src/lib/qr/reader-wasm.ts';
import {createOpticalFountainReceiver} from '../src/tools/optical-transfer/receive/receiver.ts';
import {test as cameraTest} from './support/camera.ts';
import {POOR_SHOT} from './support/filming.ts';
import {asSeenAt, codeOf, openRole, watchCodes} from './support/optical.ts';
import {attachPhone} from './support/phone.ts';
import {type PickedFile, pick, pickFromDisk} from './support/picking.ts';
import {buttonWith, setHidden} from './support/screen.ts';
import {expect, HEAVY, test} from './support/test.ts';

const MEBIBYTE = 1024 * 1024;
const ARRIVAL = {timeout: 40_000};

const fileOf = (size: number, name = 'Grüße 照片.png'): PickedFile => ({
  name,
  mimeType: 'image/png',
  buffer: randomBytes(size),
});
const heading = (page: Page, name: string) => page.getByRole('heading', {name});

async function framesOf(size: number, sequences: number[]) {
  const file = {name: 'a.bin', type: '', bytes: new Uint8Array(randomBytes(size))};
  const sender = await createOpticalFountainSender(file, 'global');
  return sequences.map(sender.frameAt);
}

/** Reads the code as it stands on the screen, after the page's styles have had their way with it. */
async function frameOnScreen(page: Page) {
  const wasm = await readFile(packagedRootFiles.get(QR_READER_WASM_PATH)!);
  prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasm).buffer}});
  await expect(page.locator('.optical-progress-copy')).toContainText(' / ');
  const [code] = await readBarcodes(await page.screenshot(), {formats: ['QRCode']});
  return code!.bytes;
}

const expectAccessible = async (page: Page) => expect((await new AxeBuilder({page}).analyze()).violations).toEqual([]);

test.describe('sending', () => {
  test('a file that cannot be sent is refused, and the largest one plays', async ({page}) => {
    await openRole(page, 'send');
    await expect(heading(page, 'Choose a file to send')).toBeFocused();
    const input = page.getByLabel('Choose file');
    await input.focus();
    for (const [file, message] of [
      [fileOf(0), 'Choose a non-empty file no larger than 10.00 MB.'],
      [fileOf(9, 'a:b.png'), 'The file could not be read. Try another file.'],
      [{...fileOf(0), size: 10 * MEBIBYTE + 1}, 'Choose a non-empty file no larger than 10.00 MB.'],
    ] as const) {
      await pick(input, file);
      await expect(page.getByRole('alert')).toHaveText(message);
      await expect(input).toBeFocused();
    }
    await expectAccessible(page);

    await pickFromDisk(input, fileOf(10 * MEBIBYTE, 'big.png'));
    await expect(heading(page, 'Keep the receiving device scanning')).toBeFocused();
    await expect(page.getByText('big.png · 10.00 MB')).toBeVisible();
    await expect(page.getByText(/^\d+ \/ 5483 frames$/)).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
    await buttonWith(page, 'Change file').click();
    await expect(heading(page, 'Choose a file to send')).toBeFocused();
  });

  test('playing pauses, goes on where it was, and tells of the background', async ({page}) => {
    await openRole(page, 'send');
    await buttonWith(page, 'Send a sample file').click();
    const status = page.locator('.optical-feedback-state');
    const sequence = async () => parseOpticalFrame(await frameOnScreen(page))!.sequence;
    await expect.poll(sequence).toBeGreaterThan(45);
    await setHidden(page, true);
    await expect(status).toContainText('The app moved to the background');
    await setHidden(page, false);
    await expect(status).toContainText('The app is back in the foreground');

    const before = await sequence();
    await buttonWith(page, 'Pause').click();
    await expect(page.getByText('Transfer paused')).toBeVisible();
    const picture = () => page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL());
    const still = await picture();
    await expectAccessible(page);
    expect(await picture()).toBe(still);
    await buttonWith(page, 'Resume').click();
    expect(await status.textContent()).toBe('Offline QR transfer · 45 FPS');
    expect(await sequence()).toBeGreaterThanOrEqual(before);

    await buttonWith(page, 'End transfer').click();
    await expect(buttonWith(page, 'Send a file')).toBeFocused();
  });

  test('a frame that cannot be made stops the transfer until a file is chosen again', async ({page}) => {
    await openRole(page, 'send');
    await buttonWith(page, 'Send a sample file').click();
    await expect(buttonWith(page, 'Pause')).toBeEnabled();
    const mend = await page.evaluateHandle(() => {
      const {setUint32} = DataView.prototype;
      DataView.prototype.setUint32 = () => {
        throw new RangeError();
      };
      return () => Object.assign(DataView.prototype, {setUint32});
    });
    await expect(page.getByRole('alert')).toHaveText('QR frames could not be generated. Choose the file again.');
    await expect(page.locator('.optical-pause-overlay')).toContainText('Transfer stopped unexpectedly');
    await expect(buttonWith(page, 'Resume')).toBeDisabled();
    await mend.evaluate((mend) => void mend());
    await buttonWith(page, 'Change file').click();
    await buttonWith(page, 'Send a sample file').click();
    await expect(page.getByText('Offline QR transfer · 45 FPS')).toBeVisible();
  });

  for (const [locale, feedbackRelay, name, size] of [
    ['de', 'global', 'optical-sample.txt', 55],
    ['zh', 'cn', '光传示例.txt', 52],
  ] as const) {
    test(`the sample file of the ${locale} build can be read from the screen`, async ({page}) => {
      await openRole(page, 'send', locale);
      await page.locator('.optical-file-picker + button').click();
      const frame = await frameOnScreen(page);
      expect(parseOpticalFrame(frame)).toMatchObject({feedbackRelay});
      const result = await createOpticalFountainReceiver().accept(frame);
      expect(result).toMatchObject({file: {name, type: 'text/plain', bytes: {length: size}}});
    });
  }
});

cameraTest.describe('receiving', HEAVY, () => {
  cameraTest.slow();

  for (const [way, fps, shot] of [
    ['a quick camera', 60, {}],
    ['a camera that refuses 60 pictures a second', 30, {}],
    ['a tilted, blurred and noisy picture', 30, POOR_SHOT],
  ] as const) {
    cameraTest(`a file comes from our own sender through ${way}`, async ({page, camera, baseURL}) => {
      const file = fileOf(8000);
      await openRole(page, 'send');
      await page.getByLabel('Choose file').setInputFiles(file);
      await camera.record(asSeenAt(fps, await watchCodes(page, 54)), {fps, ...shot});
      await buttonWith(page, 'End transfer').click();

      const reader = page.context().waitForEvent('request', (request) => request.url().includes('.wasm'));
      await buttonWith(page, 'Receive a file').click();
      expect((await reader).url()).toMatch(new RegExp(`^${baseURL}/zxing_reader\\.wasm\\?`));
      await expect(heading(page, 'File verification complete')).toBeFocused(ARRIVAL);
      expect(await camera.isOn(page)).toBe(false);
      await expect.poll(() => page.workers()).toEqual([]);

      const [download] = await Promise.all([page.waitForEvent('download'), buttonWith(page, 'Save file').click()]);
      expect(download.suggestedFilename()).toBe(file.name);
      expect((await readFile(await download.path())).equals(file.buffer)).toBe(true);
      await buttonWith(page, 'Receive another file').click();
      await expect(buttonWith(page, 'Receive a file')).toBeFocused();
    });
  }

  cameraTest(
    'a phone gets the file with its type, after a damaged block and another sender',
    async ({page, camera}) => {
      const phone = await attachPhone(page, 'android');
      const bytes = new Uint8Array(randomBytes(3000));
      const {frameAt} = await createOpticalFountainSender({name: 'a.pdf', type: 'application/pdf', bytes}, 'cn');
      const damaged = writeOpticalFrame({...parseOpticalFrame(frameAt(1))!, block: new Uint8Array(2200)});
      const [stranger] = await framesOf(9000, [0]);
      // Four seconds of damage, each time after another sender's frame, come before the first sound second block.
      const frames = [
        ...Array(4)
          .fill([stranger, frameAt(0), damaged, damaged, damaged])
          .flat(),
        stranger,
      ];
      await camera.record([...frames, frameAt(0), frameAt(0), frameAt(1), frameAt(1)].map(codeOf), {fps: 5});
      await openRole(page, 'receive');
      await expect(page.getByRole('alert')).toContainText('The file has not passed verification yet.', ARRIVAL);
      await buttonWith(page, 'Save file').click(ARRIVAL);
      await expect
        .poll(() => phone.files)
        .toEqual([{filename: 'a.pdf', mimeType: 'application/pdf', destination: 'save', bytes: Buffer.from(bytes)}]);
      await expectAccessible(page);
    },
  );

  cameraTest('the progress comes back into view when the notice of a failed check goes', async ({page, camera}) => {
    const [whole] = await framesOf(9, [0]);
    const damaged = writeOpticalFrame({...parseOpticalFrame(whole!)!, block: new Uint8Array(2200)});
    const [sound] = await framesOf(9000, [0]);
    await camera.record([damaged, ...Array(7).fill(sound)].map(codeOf), {fps: 4});
    await page.setViewportSize({width: 320, height: 568});
    await openRole(page, 'receive');
    await page.clock.install();
    const progress = page.locator('.optical-progress-copy');
    await expect(page.getByRole('alert')).toBeInViewport(ARRIVAL);
    await expect(progress).not.toBeInViewport();
    // The recording comes round to its damaged code every two seconds.
    await expect(async () => {
      await page.clock.fastForward(6000);
      await expect(progress).toBeInViewport({ratio: 0.99, timeout: 500});
    }).toPass(ARRIVAL);
  });

  cameraTest('the figures follow a file that is under way, and cancelling ends the camera', async ({page, camera}) => {
    await camera.record((await framesOf(21_000, [0, 1, 2])).map(codeOf), {fps: 30});
    await page.setViewportSize({width: 320, height: 640});
    await openRole(page, 'receive');
    await expect(page.locator('video')).toBeInViewport({ratio: 0.99});
    await expect(page.getByText('3 / 10 data blocks · 30%')).toBeVisible(ARRIVAL);
    await expect(page.getByText('7 data blocks remaining')).toBeVisible();
    await expect(page.getByText('QR is fully inside the frame')).toBeVisible();
    await expect(page.getByRole('group', {name: 'Reception speed'})).toHaveText(
      /^Valid [\d.]+ fpsSpeed [\d.]+ KB\/sCamera 30 FPS$/,
    );
    await expectAccessible(page);

    const detail = page.locator('.optical-scan-detail');
    await setHidden(page, true);
    await expect(detail).toContainText('so scanning paused');
    await setHidden(page, false);
    await expect(detail).toContainText('Scanning resumed automatically.');
    await expect(detail).toHaveText('Offline optical reception · no server connection', ARRIVAL);

    expect(await camera.isOn(page)).toBe(true);
    await buttonWith(page, 'Cancel receiving').click();
    expect(await camera.isOn(page)).toBe(false);
    await expect.poll(() => page.workers()).toEqual([]);
  });

  for (const [fill, guidance] of [
    [0.5, 'QR is too small — move closer'],
    [0.98, 'Not detected — fit all four corners inside'],
  ] as const) {
    cameraTest(`a code that fills ${fill} of the picture: "${guidance}"`, async ({page, camera}) => {
      await camera.record((await framesOf(9000, [0])).map(codeOf), {fill, fps: 10});
      await openRole(page, 'receive');
      await expect(page.getByText(guidance)).toBeVisible(ARRIVAL);
    });
  }

  for (const [fault, provoke] of [
    [
      'is refused',
      () => {
        navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
      },
    ],
    [
      'is granted but does not play',
      () => {
        HTMLMediaElement.prototype.play = () => Promise.reject(new DOMException('', 'NotAllowedError'));
      },
    ],
  ] as const) {
    cameraTest(`a camera that ${fault} is reported and stays off`, async ({page, camera}) => {
      await camera.record((await framesOf(9000, [0])).map(codeOf));
      await page.addInitScript(provoke);
      await openRole(page, 'receive');
      await expect(page.getByRole('alert')).toContainText('The camera could not open.', ARRIVAL);
      expect(await camera.isOn(page)).toBe(false);
    });
  }

  cameraTest('a reader that does not load is reported', async ({page, camera, expectFault}) => {
    expectFault(/console error: .*(\.wasm|optical-qr-worker)/);
    await camera.record((await framesOf(9000, [0])).map(codeOf), {fps: 10});
    await page.context().route('**/*.wasm*', (route) => route.fulfill({status: 404}));
    await openRole(page, 'receive');
    await expect(page.getByRole('alert')).toContainText('The high-speed QR decoder failed to load.', ARRIVAL);
  });
});

test('a device without a camera says so', async ({page}) => {
  await openRole(page, 'receive');
  await expect(page.getByRole('alert')).toContainText('The camera could not open.');
  await expect(page.getByRole('alert')).toBeInViewport();
});
