import {openFiles} from './harness/open-files.ts';
import {heldBytes} from './support/memory.ts';
import {attachPhone, type Phone} from './support/phone.ts';
import {expect, HEAVY, test, visit} from './support/test.ts';
import {sealFields} from './support/vok-peer.ts';

const MEBIBYTE = 1024 * 1024;

const methods = (phone: Phone) => phone.calls.map(({method}) => method);

type Bridge = {nativePromise: (plugin: string, method: string, options: {data?: string}) => Promise<unknown>};

test('100 MiB reach the phone unchanged, in 200 pieces of which the page keeps none', HEAVY, async ({page}) => {
  test.slow();
  const phone = await attachPhone(page, 'android');
  phone.native.finishFileShare = () => ({completed: true});
  const files = await openFiles(page);
  const blob = await files.evaluateHandle(({noise}, size) => noise(size), 100 * MEBIBYTE);
  // Carrying so much from the browser to the test takes a busy machine minutes, so each piece is compared at the bridge.
  const comparison = await blob.evaluateHandle((blob) => {
    const bridge: Bridge = Reflect.get(window, 'Capacitor');
    const passOn = bridge.nativePromise;
    const seen = {bytes: 0, wrongPieces: 0};
    bridge.nativePromise = async (plugin, method, options) => {
      if (!options.data) return passOn(plugin, method, options);
      const piece = atob(options.data);
      const expected = new Uint8Array(await blob.slice(seen.bytes, seen.bytes + piece.length).arrayBuffer());
      if (expected.some((byte, index) => byte !== piece.charCodeAt(index))) seen.wrongPieces++;
      seen.bytes += piece.length;
      return passOn(plugin, method, {...options, data: ''});
    };
    return seen;
  });

  const before = await heldBytes(page);
  const release = phone.hold('appendFileShareChunk', {nth: 200});
  const saving = files.evaluate(({saveOutputFile}, blob) => saveOutputFile(blob, 'large.bin'), blob);
  await expect.poll(() => phone.callsOf('appendFileShareChunk').length, {timeout: 80_000}).toBe(200);
  expect((await heldBytes(page)) - before).toBeLessThan(8 * MEBIBYTE);
  release();

  expect(await saving).toBe('requested');
  expect(phone.callsOf('appendFileShareChunk')).toHaveLength(200);
  expect(await comparison.jsonValue()).toEqual({bytes: 100 * MEBIBYTE, wrongPieces: 0});
});

test('a hand-over that fails is cancelled once; one that the user dismisses is not', async ({page}) => {
  const phone = await attachPhone(page, 'android');
  const files = await openFiles(page);
  const save = (size: number) => {
    phone.calls.length = 0;
    return files.evaluate(
      ({saveOutputFile, noise}, size) =>
        saveOutputFile(noise(size), 'a.bin').catch((error) => `${error.message} ${error.cause.message}`),
      size,
    );
  };
  const [begin, append, finish, cancel] = [
    'beginFileShare',
    'appendFileShareChunk',
    'finishFileShare',
    'cancelFileShare',
  ];

  phone.fail('appendFileShareChunk', {nth: 3, message: 'DISK_FULL'});
  phone.fail('cancelFileShare');
  expect(await save(2 * MEBIBYTE)).toBe('FILE_SAVE_FAILED DISK_FULL');
  expect(methods(phone)).toEqual([begin, append, append, append, cancel]);

  phone.fail('finishFileShare');
  expect(await save(MEBIBYTE / 2)).toBe('FILE_SAVE_FAILED NATIVE_FAILURE');
  expect(methods(phone)).toEqual([begin, append, finish, cancel]);

  phone.dismissesSheets = true;
  expect(await save(MEBIBYTE / 2 + 1)).toBe('cancelled');
  expect(methods(phone)).toEqual([begin, append, append, finish]);

  for (const size of [0, 100 * MEBIBYTE + 1]) {
    expect(await save(size)).toBe('FILE_SAVE_FAILED FILE_TOO_LARGE');
    expect(methods(phone)).toEqual([]);
  }
});

for (const [platform, file] of [
  ['ios', {filename: `${'中'.repeat(38)}.pdf`, size: 5}],
  ['android', {filename: `${'中'.repeat(83)}.pdf`, size: 5, mimeType: 'application/pdf'}],
] as const) {
  test(`${platform} is told of a file in its own way`, async ({page}) => {
    const phone = await attachPhone(page, platform);
    const files = await openFiles(page);
    await files.evaluate(async ({shareOutputFile, saveOutputFile, noise}) => {
      await shareOutputFile(noise(5, 'application/pdf'), `${'中'.repeat(200)}.pdf`);
      await saveOutputFile(noise(1), '../a');
    });
    expect(phone.callsOf('beginFileShare')).toEqual([file, {filename: '-a', size: 1}]);
    expect(phone.files.map(({destination}) => destination)).toEqual([undefined, 'save']);
  });
}

test('a shell without the plugin offers no sharing, and does not pretend to save', async ({page}) => {
  await attachPhone(page, 'android', {plugins: []});
  const files = await openFiles(page);
  await files.evaluate(({showPanel, noise}) => showPanel({output: {blob: noise(1), filename: 'a.bin'}}));
  await expect(page.getByRole('button')).toHaveText(['Save']);
  await page.getByRole('button').click();
  await expect(page.getByRole('alert')).toHaveText('Could not save the file. Try again.');
});

test('a tool’s link goes to the phone’s share sheet under the page’s title', async ({page}) => {
  const phone = await attachPhone(page, 'ios');
  await visit(page, '/en/tools/base64/');
  const link = {url: 'https://quorvane.example/tools/base64', kind: 'tool', title: await page.title()};
  await page.getByRole('button', {name: 'Share tool'}).click();
  await expect.poll(() => phone.callsOf('shareLink')).toEqual([link]);
});

test('a late unsubscribe leaves the screen of a newer subscription protected', async ({page}) => {
  const phone = await attachPhone(page, 'android');
  const files = await openFiles(page);
  const heard = await page.evaluateHandle(() => [] as string[]);
  const subscribe = (name: string) =>
    files.evaluateHandle(
      ({observeVokProtection}, {name, heard}) =>
        observeVokProtection({
          onBackground: () => heard.push(`${name} background`),
          onCaptureChanged: (isCaptured) => heard.push(`${name} captured ${isCaptured}`),
          onScreenshot: () => heard.push(`${name} screenshot`),
        }),
      {name, heard},
    );

  const older = await subscribe('older');
  const release = phone.hold('removeListener');
  const ending = older.evaluate((end) => Promise.all([end(), end()]));
  const newer = await subscribe('newer');
  release();
  await ending;
  expect(phone.isProtected).toBe(true);

  await phone.emit('appBackgrounded');
  await phone.emit('screenCaptureChanged', {isCaptured: true});
  await phone.emit('screenshotTaken');
  expect(await heard.jsonValue()).toEqual(['newer background', 'newer captured true', 'newer screenshot']);

  await newer.evaluate((end) => end());
  expect(phone.isProtected).toBe(false);
});

test('a key that the phone holds opens one message, once', async ({page}) => {
  await attachPhone(page, 'ios');
  const files = await openFiles(page);
  const keys = await files.evaluateHandle(({NativeReceiverKeyProvider}) => new NativeReceiverKeyProvider());
  const capsule = sealFields('Grüße', 'inbox', await keys.evaluate((keys) => keys.createInboxKey('inbox', 1)), 1);
  const open = () =>
    keys.evaluate((keys, capsule) => keys.openCapsule(capsule).catch((error) => error.message), capsule);
  expect([await open(), await open()]).toEqual(['Grüße', 'KEY_DESTROYED']);
});
