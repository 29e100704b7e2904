/*
 * Walks through the Vok QR journeys in a browser while the test process plays the other party. The
 * page shows an inbox code or a sealed message as a picture; the test decodes it, seals or opens
 * the other half with its peer helpers, and hands pictures back through the file picker or a
 * recorded camera. What happens to the inbox key is checked in IndexedDB or in the calls that an
 * attached phone received. Races are forced, not hoped for: an answer is held until the test has
 * brought the page into the state it wants.
 */
import type {Page} from '@playwright/test';
import texts from '../src/tools/vok-qr/texts/en.ts';
import {test as cameraTest} from './support/camera.ts';
import {attachPhone} from './support/phone.ts';
import {pick} from './support/picking.ts';
import {paintQr, qrFile, qrModules, readQr} from './support/qr-pictures.ts';
import {buttonWith, saveResult} from './support/screen.ts';
import {expect, HEAVY, test, visit} from './support/test.ts';
import {peerInbox, sealTo, withField} from './support/vok-peer.ts';

/**
 * The line break, the markup and the emoji must all come back as typed: the phone test compares
 * `innerText` with this, so tags have to show as text and the break as a break.
 */
const SECRET = 'Under the blue pot.\n<b>Code 4471</b> 🔑';
/**
 * Each of these characters takes 3 bytes in UTF-8, so 300 of them fill the limit of 900 bytes
 * exactly.
 */
const LONGEST = '密'.repeat(300);

const message = (page: Page) => page.locator('.vok-opened > p');

/** From the choice of a journey to the import of a capsule; gives the inbox code. */
async function createInbox(page: Page) {
  await buttonWith(page, 'Receive on this device').click();
  await buttonWith(page, 'Create inbox QR').click();
  // Read before the next click, which replaces the picture with the import step.
  const code = await readQr(page.getByAltText('One-time inbox QR code'));
  await buttonWith(page, 'Import secret QR').click();
  return code;
}

/**
 * Looks into the page's own IndexedDB and gives one entry for each stored key, with only its
 * `extractable` flag. Only success is listened for, so a failed request would show as a test that
 * times out.
 */
const storedKeys = (page: Page) =>
  page.evaluate(async () => {
    const answer = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => request.addEventListener('success', () => resolve(request.result)));
    const database = await answer(indexedDB.open('vok-qr-vault'));
    const records = await answer(database.transaction('keys').objectStore('keys').getAll());
    // A connection left open could block a later upgrade or deletion of the database.
    database.close();
    return records.map(({key}) => ({extractable: key.extractable}));
  });

/** No tab gets to decrypt, and so to burn the key, before each has fetched it. */
async function openAtOnce(tabs: Page[]) {
  // Lives in the test process, so tabs that share no memory can still wait for each other here.
  const arrivals: (() => void)[] = [];
  const meet = () =>
    new Promise<void>((goOn) => {
      // `push` gives the new length. With two tabs the first arrival gives 1 and waits; the second
      // gives 2 and releases both. It works for one round only: a third call would give 3 and wait
      // for ever.
      if (arrivals.push(goOn) === tabs.length) for (const release of arrivals) release();
    });
  for (const tab of tabs) {
    await tab.exposeFunction('meet', meet);
    await tab.evaluate(() => {
      // Bound, because the native method refuses to run without its `crypto.subtle` as `this`.
      const decrypt = crypto.subtle.decrypt.bind(crypto.subtle);
      crypto.subtle.decrypt = (...values) => Reflect.get(window, 'meet')().then(() => decrypt(...values));
    });
    // The click doesn't wait for the message, so the loop reaches the next tab while this one is
    // held at the meeting point.
    await buttonWith(tab, 'Read once').click();
  }
}

test('a message is received once: past a wrong and an altered capsule, reloads and a second tab', async ({
  page,
  context,
}) => {
  await visit(page, '/en/vok-qr/');
  const inbox = await createInbox(page);
  await expect(page.getByRole('heading', {name: 'Open the returned secret'})).toBeFocused();
  const capsule = sealTo(inbox, LONGEST);

  // Sealed for some other inbox, so it is refused on import, before any key is used.
  await pick(page, qrFile(sealTo(peerInbox().code, SECRET)));
  await expect(page.getByRole('alert')).toHaveText(texts.errors.WRONG_INBOX);
  // The altered capsule still names this inbox and gets past the import; it fails only when it is
  // decrypted.
  await pick(page, qrFile(withField(capsule, 8, 'A'.repeat(30))));
  await buttonWith(page, 'Read once').click();
  await expect(page.getByRole('alert')).toHaveText(texts.errors.DECRYPTION_FAILED);
  // The failed attempt must not cost the key, or the real capsule below could no longer be opened.
  expect(await storedKeys(page)).toEqual([{extractable: false}]);

  await buttonWith(page, 'Import a different secret QR').click();
  await pick(page, await paintQr(page, capsule, {width: 1600, isPhoto: true}));
  await expect(page.getByText(texts.open.announcement)).toBeAttached();
  await expect(page.getByRole('heading', {name: 'Open the returned secret'})).toBeFocused();
  const tabs = [page, await context.newPage()];
  // Nothing is picked again after this, so both tabs have to find the key and the capsule in the
  // storage that they share.
  for (const tab of tabs) await visit(tab, '/en/tools/vok-qr/');
  // Installed before the message opens, so that its countdown runs on the clock that is moved
  // forward below.
  await context.clock.install();
  await openAtOnce(tabs);
  const outcomes = await Promise.all(tabs.map((tab) => message(tab).or(tab.getByRole('alert')).textContent()));
  // Either tab may win, hence the sorting: the error's Latin letters come before 密. One tab gets
  // the message, the other learns that the key is gone.
  expect(outcomes.toSorted()).toEqual([texts.errors.KEY_DESTROYED, LONGEST]);
  expect(await storedKeys(page)).toEqual([]);

  // `Promise.all` keeps the order of the tabs, so the place of the message is also the place of
  // its tab.
  const reader = tabs[outcomes.indexOf(LONGEST)]!;
  const opened = reader.getByRole('heading', {name: texts.opened.heading});
  await expect(opened).toBeFocused();
  await expect(opened).toHaveAccessibleDescription(LONGEST); // heard at once: there is no time to look for it
  await context.clock.fastForward(30_000);
  await expect(reader.getByRole('alert')).toHaveText(texts.notices.timeIsUp);
  await expect(reader.getByRole('heading', {name: 'This secret is finished'})).toBeFocused();
  await reader.reload();
  await buttonWith(reader, 'Start a new receiving flow').click();
  await expect(buttonWith(reader, 'Create inbox QR')).toBeEnabled();
});

test('a message is sealed for another device, and its picture comes back after a reload', async ({page}) => {
  const peer = peerInbox();
  await visit(page, '/en/tools/vok-qr/');
  await buttonWith(page, 'Send to a specific device').click();
  await pick(page, {name: 'code.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF')});
  await expect(page.getByRole('alert')).toHaveText(texts.errors.IMAGE_TOO_LARGE);
  // The space and the line break around the code must not make it invalid.
  await pick(page, qrFile(` ${peer.code}\n`));

  const field = page.getByLabel('Secret message');
  // 300 × 3 bytes and one more for the exclamation mark make 901, the smallest excess there can
  // be.
  await field.fill(`${LONGEST}!`);
  await expect(field).toHaveAccessibleDescription('901 / 900 bytes · Shorten your message to continue');
  await expect(buttonWith(page, 'Create secret QR')).toBeDisabled();
  await field.fill(LONGEST);
  await buttonWith(page, 'Create secret QR').click();
  await expect(page.getByAltText('Encrypted Vok QR message')).toBeVisible();
  await page.reload();
  const {name, bytes} = await saveResult(page);
  // That the peer can open the saved picture shows it is the same sealed message, not merely some
  // QR code.
  expect([name, peer.open(await readQr(bytes))]).toEqual(['vok-message.png', LONGEST]);
});

/** Holds back the reader's answer for the next picture until it is released. */
async function slowDownNextPhoto(page: Page) {
  // A handle keeps the promise inside the page, where the port it resolves with has to stay: a
  // port can't be passed to the test process.
  const held = await page.evaluateHandle(() => {
    const {postMessage} = Worker.prototype;
    const answered = new Promise<{answer: unknown; port: MessagePort}>((resolve) => {
      Worker.prototype.postMessage = function (pixels, transfer) {
        // Put back at the first message, so only one picture is held, and the call below reaches
        // the real method instead of this one.
        Worker.prototype.postMessage = postMessage;
        const {port1, port2} = new MessageChannel();
        // The worker answers into a channel of our own. The port it should have answered on comes
        // last in the transfer list and is kept for the release.
        port1.onmessage = ({data}) => resolve({answer: data, port: (transfer as MessagePort[]).at(-1)!});
        this.postMessage(pixels, [port2]);
      };
    });
    // Wrapped in an object, since `evaluateHandle` awaits a bare promise and would not return
    // before the picture was read.
    return {answered};
  });
  return {
    // `void` drops the answer, so that nothing has to be carried out of the page.
    isRead: () => held.evaluate(async ({answered}) => void (await answered)),
    // Posting on the kept port delivers the answer to the page as if the worker had only now
    // finished.
    release: () => held.evaluate(({answered}) => answered.then(({answer, port}) => port.postMessage(answer))),
  };
}

test('a photo that is read after its panel has gone does not swap the recipient', async ({page}) => {
  const [first, second] = [peerInbox(), peerInbox()];
  await visit(page, '/en/tools/vok-qr/');
  await buttonWith(page, 'Send to a specific device').click();
  const slowPhoto = await slowDownNextPhoto(page);
  await pick(page, qrFile(first.code));
  // From here the answer exists but the page hasn't received it, which is the gap this test is
  // about.
  await slowPhoto.isRead();
  await expect(buttonWith(page, 'Reading…')).toBeDisabled();
  await buttonWith(page, 'Start over').click();
  await buttonWith(page, 'Send to a specific device').click();
  await pick(page, qrFile(second.code));
  await expect(page.getByText(texts.message.imported)).toBeVisible();
  // The first photo's answer arrives only now, when the second recipient is already in place.
  await slowPhoto.release();
  await page.getByLabel('Secret message').fill(SECRET);
  await buttonWith(page, 'Create secret QR').click();
  // Had the late answer won, the message would be sealed for the first peer and the second could
  // not open it.
  expect(second.open(await readQr(page.getByAltText('Encrypted Vok QR message')))).toBe(SECRET);
});

cameraTest(
  'the camera tells of a code of the wrong kind, and is off on every way out',
  HEAVY,
  async ({page, camera}) => {
    await visit(page, '/en/tools/qr-code/');
    await page.getByRole('tab', {name: 'Vok encrypted'}).click();
    // The camera is shown the page's own inbox code, while this step waits for a capsule.
    await camera.record([qrModules(await createInbox(page))]);
    // Locators are looked up only when used, so the scanner's close button may be named before the
    // scanner is open.
    for (const wayOut of [buttonWith(page, 'Close scanner'), page.getByRole('tab', {name: 'Standard QR'})]) {
      await buttonWith(page, 'Scan QR code').click();
      await expect(page.getByRole('alert')).toHaveText(texts.errors.INVALID_CAPSULE);
      expect(await camera.isOn(page)).toBe(true);
      await wayOut.click();
      expect(await camera.isOn(page)).toBe(false);
    }
    await page.getByRole('tab', {name: 'Vok encrypted'}).click();
    await expect(buttonWith(page, 'Scan QR code')).toBeEnabled();
  },
);

cameraTest('the camera passes over a wrong code and reads a long one, light on dark', HEAVY, async ({page, camera}) => {
  await visit(page, '/en/tools/vok-qr/');
  const inbox = await createInbox(page);
  // Swaps dark and light: 0 becomes 255, and 255 becomes 0.
  const lightOnDark = qrModules(sealTo(inbox, LONGEST)).map((brightness) => 255 - brightness);
  await camera.record([qrModules(inbox, 31), lightOnDark], {fps: 2, fill: 0.85, turn: 5, blur: 1});
  await buttonWith(page, 'Scan QR code').click();
  await expect(page.getByText(texts.open.importedHint)).toBeVisible();
  // Nobody closed the scanner; a successful reading has to switch the camera off by itself.
  expect(await camera.isOn(page)).toBe(false);
  await buttonWith(page, 'Read once').click();
  await expect(message(page)).toHaveText(LONGEST);
});

test('without a camera and without any storage the screen tells so and stays usable', async ({page}) => {
  await page.addInitScript(() => {
    // Serves as the getter of both storages, so merely naming one throws, and as the camera's
    // refusal. There the `async` wrapper turns the throw into a rejected promise.
    const get = () => {
      throw new DOMException('refused', 'SecurityError');
    };
    Object.defineProperties(window, {localStorage: {get}, indexedDB: {get}});
    navigator.mediaDevices.getUserMedia = async () => get();
  });
  await visit(page, '/en/vok-qr/');
  await buttonWith(page, 'Receive on this device').click();
  await buttonWith(page, 'Create inbox QR').click();
  await expect(page.getByRole('alert')).toHaveText(texts.generalError);
  await buttonWith(page, 'Start over').click();
  await buttonWith(page, 'Send to a specific device').click();
  await buttonWith(page, 'Scan QR code').click();
  await expect(page.getByRole('alert')).toHaveText(texts.errors.CAMERA_NOT_AVAILABLE);
  await expect(buttonWith(page, 'Scan QR code')).toBeFocused();
});

test('on a phone the plugin holds the key, and each guard hides the message in the same turn', async ({page}) => {
  const phone = await attachPhone(page, 'ios');
  await visit(page, '/en/tools/vok-qr/');
  await expect(page.getByText(texts.keyStore.secureEnclave)).toBeVisible();
  await expect(page.getByText('Send a link')).toHaveCount(0);
  // The order counts: the third round leaves the screen capture on, and the fourth begins by being
  // refused for it.
  const guards = [
    ['phone:screenshotTaken', texts.notices.screenshot],
    ['phone:appBackgrounded', texts.notices.background],
    ['phone:screenCaptureChanged', texts.notices.captureStarted],
    ['visibilitychange', texts.notices.background],
  ] as const;
  for (const [event, notice] of guards) {
    await pick(page, qrFile(sealTo(await createInbox(page), SECRET)));
    if (event === 'visibilitychange') {
      await buttonWith(page, 'Read once').click();
      await expect(page.getByRole('alert')).toHaveText(texts.notices.captureActive); // since the round before
      await phone.emit('screenCaptureChanged', {isCaptured: false});
      // The failed opening must leave the capsule in place, since the next click opens it.
      phone.fail('openCapsule');
      await buttonWith(page, 'Read once').click();
      await expect(page.getByRole('alert')).toHaveText(texts.errors.NATIVE_FAILURE);
    }
    await buttonWith(page, 'Read once').click();
    expect(await message(page).innerText()).toBe(SECRET);
    // Event and reading share one call without a pause, so a message hidden only in a later task
    // would still be found.
    const textAtOnce = await page.evaluate((event) => {
      // An own property hides the one from the prototype, as the page can't really be sent to the
      // background here.
      if (event === 'visibilitychange') Object.defineProperty(document, 'hidden', {value: true});
      document.dispatchEvent(new CustomEvent(event, {bubbles: true, detail: {isCaptured: true}}));
      return document.body.textContent;
    }, event);
    expect(textAtOnce).toContain(notice);
    expect(textAtOnce).not.toContain('blue pot');
    await buttonWith(page, 'Start over').click();
  }
  // The key belongs to the plugin, so the page must not even have created a database.
  expect(await page.evaluate(() => indexedDB.databases())).toEqual([]);
});

test('Android protects the screen while it is shown, with the composer of links too', async ({page}) => {
  const phone = await attachPhone(page, 'android');
  await visit(page, '/en/vok-qr/');
  await buttonWith(page, 'Receive on this device').click();
  await buttonWith(page, 'Create inbox QR').click();
  // The second half of a double tap finds this button, from which there is no way back to the inbox code.
  await buttonWith(page, 'Import secret QR').dispatchEvent('click', {detail: 2});
  await expect(page.getByAltText('One-time inbox QR code')).toBeVisible();
  await buttonWith(page, 'Create a one-time link').click();
  await expect(page.locator('.vok-link-workspace')).toBeVisible();
  expect(phone.isProtected).toBe(true);
  await page.locator('.vok-link-workspace').getByRole('button', {name: 'Back'}).click();
  await expect(buttonWith(page, 'Create a one-time link')).toBeFocused();

  await buttonWith(page, 'Start over').click();
  // The first click only asks; the key goes after the confirmation.
  expect(phone.callsOf('deleteInboxKey')).toHaveLength(0);
  await buttonWith(page, 'Discard it and start over').click();
  await expect(page.getByText(texts.keyStore.android)).toBeVisible();
  expect(phone.callsOf('deleteInboxKey')).toHaveLength(1);
  await page.getByRole('link', {name: 'Settings'}).click();
  // Polled, because the protection may end a moment after the click.
  await expect.poll(() => phone.isProtected).toBe(false);
});

test('a phone that answers late, or never, leaves no inbox, no opening and no protection behind', async ({
  page,
  expectFault,
}) => {
  expectFault(/NATIVE_FAILURE/);
  const phone = await attachPhone(page, 'android');
  phone.fail('addListener', {nth: 3});
  const leave = async () => {
    await page.getByRole('link', {name: 'Settings'}).click();
    await expect(page.getByRole('heading', {name: 'Settings'})).toBeVisible();
  };
  await visit(page, '/en/tools/vok-qr/');
  await buttonWith(page, 'Receive on this device').click();
  // Holds one call only: the second creation below is answered while the first still waits.
  const answerCreation = phone.hold('createInboxKey');
  await buttonWith(page, 'Create inbox QR').click();
  await expect.poll(() => phone.callsOf('createInboxKey')).toHaveLength(1);
  await leave();
  await page.goBack();
  await buttonWith(page, 'Create inbox QR').click();
  const code = await readQr(page.getByAltText('One-time inbox QR code'));
  answerCreation();
  const [{id}] = phone.callsOf('createInboxKey') as [{id: string}];
  // The late key belongs to a screen that has gone. Exactly that one is deleted, and the second
  // inbox keeps its own.
  await expect.poll(() => phone.callsOf('deleteInboxKey')).toEqual([{id}]);

  await page.reload();
  await buttonWith(page, 'Import secret QR').click();
  await pick(page, qrFile(sealTo(code, SECRET)));
  const answerOpening = phone.hold('openCapsule');
  await buttonWith(page, 'Read once').click();
  await expect.poll(() => phone.callsOf('openCapsule')).toHaveLength(1);
  await leave();
  await page.goBack();
  // Until the phone answers, the returning reader still sees the capsule as unread.
  await expect(page.getByText(texts.open.importedHint)).toBeVisible();
  answerOpening();
  // The opening used up the message, so the late answer ends the journey without showing it.
  await expect(page.getByRole('heading', {name: 'This secret is finished'})).toBeVisible();
  await leave();
  await expect.poll(() => phone.isProtected).toBe(false);
});
