/*
 * Follows a finished file out of the app: downloaded, saved on the phone, shared, previewed as a
 * PDF, or encoded from a canvas. giveShareSheet replaces the browser's share functions and returns
 * a handle to the list of shared names, which the tests read again after each step. showPanel
 * starts with a finished output, while showPreparingPanel returns a function through which the
 * test delivers the file later, or delivers none. The last test drives the image output hook
 * directly, without a panel.
 */
import {readFile} from 'node:fs/promises';
import type {Page} from '@playwright/test';
import {openFiles} from './harness/open-files.ts';
import {attachPhone} from './support/phone.ts';
import {button} from './support/screen.ts';
import {expect, test} from './support/test.ts';

/**
 * The browser logs this when a revoked blob address is loaded. Two tests do so on purpose and
 * announce it through expectFault.
 */
const REVOKED_ADDRESS = /ERR_FILE_NOT_FOUND \(blob:/;

/** A share sheet for all but empty files, which ends as told, one answer for each opening. Gives the names shared. */
const giveShareSheet = (page: Page, failures: string[] = []) =>
  page.evaluateHandle((failures) => {
    const shared: string[] = [];
    Object.assign(navigator, {
      canShare: ({files}: {files: File[]}) => files[0]!.size > 0,
      share: async ({files}: {files: File[]}) => {
        // An opening without a live user gesture is refused before the list is touched, so it uses
        // up none of the planned answers. Once the list is empty, shift gives undefined and the
        // share succeeds.
        const failure = navigator.userActivation.isActive ? failures.shift() : 'NotAllowedError';
        if (failure) throw new DOMException('', failure);
        shared.push(files[0]!.name);
      },
    });
    return shared;
  }, failures);

test('a browser without sharing downloads the result under the typed name', async ({page}) => {
  // An own property on navigator hides the inherited share function. It must be in place before
  // the page looks for it.
  await page.addInitScript(() => Object.defineProperty(navigator, 'share', {value: undefined}));
  const files = await openFiles(page);
  await files.evaluate(({showPanel}) =>
    showPanel({output: {blob: new Blob(['bytes'], {type: 'image/jpeg'}), filename: 'photo?.jpg'}, rename: true}),
  );
  await expect(page.getByRole('button', {disabled: false})).toHaveText(['Save', 'Send to computer']);

  const name = page.getByLabel('File name');
  // The "?" of the suggested name has become "-", and the extension is kept out of the field.
  await expect(name).toHaveValue('photo-');
  // A typed slash is not replaced like the "?" above: it brings up a message and disables both
  // buttons.
  await name.fill('a/b');
  await expect(name).toHaveAccessibleDescription(/^\.jpg Use a shorter file name/);
  await expect(page.getByRole('button', {disabled: true})).toHaveCount(2);

  // The spaces and the typed extension go, and the output's own extension is added: " Holiday.JPEG
  // " is saved as "Holiday.jpg".
  await name.fill(' Holiday.JPEG ');
  let downloads = 0;
  page.on('download', () => downloads++);
  // waitForEvent sees only the first download, so the counter is what would reveal a second one
  // from the double click.
  const [download] = await Promise.all([page.waitForEvent('download'), button(page, 'Save').dblclick({delay: 50})]);
  expect(download.suggestedFilename()).toBe('Holiday.jpg');
  expect(await readFile(await download.path(), 'utf8')).toBe('bytes');
  await expect(name).toHaveValue('Holiday');
  expect(downloads).toBe(1);
});

test('a failed share is told, a dismissed one is not', async ({page}) => {
  const files = await openFiles(page);
  // Each press takes one answer: first a real failure, then AbortError, which is how a browser
  // reports that the user closed the sheet.
  await giveShareSheet(page, ['DataError', 'AbortError']);
  await files.evaluate(({showPanel, noise}) => showPanel({output: {blob: noise(1), filename: 'a.zip'}}));
  await expect(page.getByRole('button')).toHaveText(['Save', 'Share']);
  await button(page, 'Share').click();
  await expect(page.getByRole('alert')).toHaveText('Could not share the file. Try again.');
  await button(page, 'Share').click();
  // Waiting for the button first makes sure the second share has ended before the missing alert is
  // judged. The alert of the first failure has to be gone as well.
  await expect(button(page, 'Share')).toBeEnabled();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a file that takes longer to build than the tap lasts is shared by a second tap', async ({page}) => {
  const files = await openFiles(page);
  const shared = await giveShareSheet(page);
  const complete = await files.evaluateHandle(({showPreparingPanel}) => showPreparingPanel('application/pdf', 'a.pdf'));
  await button(page, 'Share').click();
  await expect(button(page, 'Sharing…')).toBeDisabled();
  await complete.evaluate(async (complete) => {
    // The file is delivered only after the gesture of the tap has expired, so the share function
    // would refuse it and a new tap is needed.
    while (navigator.userActivation.isActive) await new Promise((resolve) => setTimeout(resolve, 100));
    complete({blob: new Blob(['%PDF'], {type: 'application/pdf'}), filename: 'images.pdf'});
  });
  await expect(page.getByRole('status')).toHaveText('Your file is ready. Tap Share again.');
  expect(await shared.jsonValue()).toEqual([]);

  // The key press works on the focused Share button and counts as a new gesture. The name shared
  // is that of the delivered file, not the "a.pdf" announced at first.
  await page.keyboard.press('Enter');
  await expect.poll(() => shared.jsonValue()).toEqual(['images.pdf']);
  await expect(page.getByRole('status')).toBeHidden();
});

test('a file built on demand: none, one that can’t be shared, one for a panel that has gone', async ({page}) => {
  const files = await openFiles(page);
  const shared = await giveShareSheet(page);
  // Shows a new panel each time and returns while its file is still outstanding, so the caller
  // decides how the build ends.
  const pressShare = async () => {
    const complete = await files.evaluateHandle(({showPreparingPanel}) => showPreparingPanel('image/png', 'a.png'));
    await button(page, 'Share').click();
    return complete;
  };

  // A build that ends without a file is no error: the button comes back and no alert appears.
  await (await pressShare()).evaluate((complete) => complete());
  await expect(button(page, 'Share')).toBeEnabled();
  await expect(page.getByRole('alert')).toBeHidden();

  // The blob is empty, which is the one case where canShare above says no.
  await (await pressShare()).evaluate((complete) => complete({blob: new Blob(), filename: 'a.png'}));
  await expect(page.getByRole('alert')).toHaveText('Your device can’t share this format. You can save the file.');

  const complete = await pressShare();
  // The panel goes before its file arrives, so the late file must not open a share sheet.
  await files.evaluate(({showNothing}) => showNothing());
  await complete.evaluate((complete) => complete({blob: new Blob(['x']), filename: 'a.png'}));
  expect(await shared.jsonValue()).toEqual([]);
});

test('two taps save once, the focus stays, and a message lasts as long as its result', async ({page}) => {
  const phone = await attachPhone(page, 'android');
  const files = await openFiles(page);
  const showResult = (filename: string) =>
    files.evaluate(
      ({showPanel, noise}, filename) => showPanel({output: {blob: noise(9), filename}, rename: true}),
      filename,
    );
  await showResult('first.zip');
  const name = page.getByLabel('File name');
  await name.fill('mine');

  const release = phone.hold('finishFileShare');
  // Both clicks happen in one synchronous call, leaving no time between them for the page to
  // redraw the button as disabled. focus() is called because click() from a script doesn't move
  // the focus.
  await button(page, 'Save').evaluate((save: HTMLElement) => [save.focus(), save.click(), save.click()]);
  await expect(button(page, 'Saving…')).toBeDisabled();
  await expect(name).toBeDisabled();
  // The disabled button has lost the focus, so it has to be given back once the save is finished.
  await expect(page.locator(':focus')).toHaveCount(0);
  release();
  await expect(button(page, 'Save')).toBeFocused();
  // One call for two clicks, with the typed name and the output's extension put together, and the
  // 9 bytes of noise(9).
  expect(phone.callsOf('beginFileShare')).toEqual([{filename: 'mine.zip', size: 9}]);

  phone.fail('beginFileShare');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Could not save the file. Try again.');
  await expect(name).toHaveValue('mine');
  // The failure left the typed name in place. A new result clears the alert and brings its own
  // name.
  await showResult('second.zip');
  await expect(page.getByRole('alert')).toBeHidden();
  await expect(name).toHaveValue('second');
});

test('a PDF is previewed page by page, whichever pictures are missing', async ({page, expectFault}) => {
  expectFault(REVOKED_ADDRESS);
  const files = await openFiles(page);
  await files.evaluate(async ({showPanel, noise, picture}) => {
    // One good picture, one missing and one of random bytes labelled as JPEG: the last two must
    // lead to the same message without blocking the way through the pages.
    const previewPages = [await picture(30, 40), undefined, noise(9, 'image/jpeg')];
    showPanel({output: {blob: noise(9, 'application/pdf'), filename: 'a.pdf'}, previewPages});
  });
  await button(page, 'Preview PDF').click();
  const dialog = page.getByRole('dialog', {name: 'Preview PDF'});
  const first = dialog.getByRole('img', {name: 'Page 1 of 3'});
  await expect(first).toHaveJSProperty('naturalWidth', 30);
  await expect(button(page, 'Previous')).toBeDisabled();
  // Kept so that it can be fetched after the page was left; the rejection then shows that the
  // address was revoked.
  const address = await first.getAttribute('src');

  for (const counter of ['Page 2 of 3', 'Page 3 of 3']) {
    await button(page, 'Next').press('Enter');
    await expect(dialog).toContainText(counter);
    await expect(dialog.getByRole('status')).toContainText('The preview is unavailable.');
  }
  // After the last page the focus has to move to Previous instead of being lost.
  await expect(button(page, 'Previous')).toBeFocused();
  await expect(page.evaluate((address) => fetch(address!), address)).rejects.toThrow();

  await page.keyboard.press('Escape');
  await expect(button(page, 'Preview PDF')).toBeFocused();
  await page.keyboard.press('Enter');
  // Reopening starts again at page 1. The old address is revoked, so the picture can only appear
  // through a new one.
  await expect(first).toHaveJSProperty('naturalWidth', 30);
});

test('an image result is named after its source, and an overtaken one is dropped', async ({page, expectFault}) => {
  expectFault(REVOKED_ADDRESS);
  const files = await openFiles(page);
  const outcome = await files.evaluate(async ({mountImageOutput, showNothing}) => {
    const hook = mountImageOutput(true);
    const canvasOf = (width: number) => Object.assign(document.createElement('canvas'), {width});
    // clearOutput gives the token of a new run, and encodeOutput needs that token to deliver its
    // result. hook() is called afresh each time to get the current state.
    const encode = async (canvas: HTMLCanvasElement, type: string, name: string, suffix?: string) => {
      await hook().encodeOutput(hook().clearOutput(true), canvas, type as 'image/png', 0.9, name, suffix);
      return hook().output;
    };
    // Only the last extension is taken off: "holiday.photo.png" with "-cropped" gives
    // "holiday.photo-cropped.jpg". A canvas encodes a type it doesn't know as PNG, so the third
    // result must be named ".png" whatever was asked for.
    const results = [
      await encode(canvasOf(8), 'image/jpeg', 'holiday.photo.png', '-cropped'),
      await encode(canvasOf(8), 'image/jpeg', 'holiday.png'),
      await encode(canvasOf(8), 'image/unknown-to-the-browser', 'a:b.webp', ''),
    ];
    // A canvas without width has no pixels to encode, which must surface as an error.
    const failure = await encode(canvasOf(0), 'image/png', 'a').catch((error) => error.message);

    const canvas = canvasOf(8);
    const token = hook().clearOutput(true);
    // The run is started but not awaited, and the next clearOutput makes its token outdated. Its
    // result must be dropped, and finish with the old token must not end the newer run, so
    // processing stays true. Its canvas is shrunk to width 1 all the same.
    const overtaken = hook().encodeOutput(token, canvas, 'image/png', 1, 'old');
    hook().clearOutput(true);
    await overtaken;
    hook().finish(token);
    const afterwards = {hasOutput: !!hook().output, processing: hook().processing, width: canvas.width};

    results.push(await encode(canvasOf(8), 'image/webp', 'scan'));
    // Tries every address made so far. A new result revokes the one before it, so just the last
    // still loads, and once the hook is unmounted none does.
    const alive = async () =>
      (await Promise.allSettled(results.map((one) => fetch(one!.url)))).map(({status}) => status);
    const whileShown = await alive();
    showNothing();
    const names = results.map((one) => `${one!.filename} ${one!.formatLabel}`);
    return {names, failure, afterwards, whileShown, whenGone: await alive()};
  });
  expect(outcome).toEqual({
    names: ['holiday.photo-cropped.jpg JPEG', 'holiday.jpeg JPEG', 'a-b.png PNG', 'scan.webp WebP'],
    failure: 'EXPORT_FAILED',
    afterwards: {hasOutput: false, processing: true, width: 1},
    whileShown: ['rejected', 'rejected', 'rejected', 'fulfilled'],
    whenGone: Array(4).fill('rejected'),
  });
});
