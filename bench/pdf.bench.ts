/** What merging adds to the library's own work, what the parts of a split weigh, and when the library is fetched. */
import {randomBytes} from 'node:crypto';
import {readFile} from 'node:fs/promises';
import {PDFDocument} from '@cantoo/pdf-lib';
import type {Page} from '@playwright/test';
import {asPdfFile} from '../e2e/support/pdfs.ts';
import {pickFromDisk} from '../e2e/support/picking.ts';
import {saveResult} from '../e2e/support/screen.ts';
import {test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';

/** One picture of 200 KB on each page, and one list of all pictures for all pages, as many producers write it. */
async function makeScan(name: string, pageCount: number) {
  const pdf = await PDFDocument.create();
  const {context} = pdf;
  // One byte for each grey pixel makes 400 × 512 = 204,800 bytes a picture, and random bytes leave
  // nothing for compression to save.
  const picture = {Subtype: 'Image', Width: 400, Height: 512, ColorSpace: 'DeviceGray', BitsPerComponent: 8};
  const pictures = Array.from({length: pageCount}, (_, index) => [
    `Im${index}`,
    context.register(context.stream(randomBytes(400 * 512), picture)),
  ]);
  // Registered once and referred to by each page, so whoever follows the references of a single
  // page reaches all the pictures.
  const resources = context.register(context.obj({XObject: Object.fromEntries(pictures)}));
  for (const [pictureName] of pictures) {
    // A picture is drawn as a unit square, which this matrix stretches over the whole page of 400
    // × 512.
    const contents = context.register(context.flateStream(`400 0 0 512 0 0 cm /${pictureName} Do`));
    const {node} = pdf.addPage([400, 512]);
    for (const [key, value] of context.obj({Resources: resources, Contents: contents}).entries()) node.set(key, value);
  }
  return asPdfFile(name, await pdf.save());
}

/** Clocks the next press until its result, and notes whether a frame with a status came before the first reading. */
const watchTask = (page: Page) =>
  page.evaluateHandle(() => {
    const run = {start: 0, end: 0, isDrawn: false, wasDrawnFirst: undefined as boolean | undefined};
    const outcome = document.querySelector<HTMLElement>('.file-task-outcome')!;
    // Only the first click starts the clock, and the capture phase puts that ahead of the page's
    // own handlers.
    addEventListener('click', () => (run.start ||= performance.now()), true);
    new MutationObserver(() => {
      if (outcome.dataset.state === 'done') run.end ||= performance.now();
      else requestAnimationFrame(() => (run.isDrawn = true));
    }).observe(outcome, {attributeFilter: ['data-state']});
    // Set on File alone, so reading other blobs is not noticed, while Blob's method still does the
    // reading. The first reading decides: if no animation frame has run since the status changed,
    // the note stays false whatever follows.
    File.prototype.arrayBuffer = function () {
      run.wasDrawnFirst ??= run.isDrawn;
      return Blob.prototype.arrayBuffer.call(this);
    };
    return run;
  });

type LibraryPage = {PDFLib: {PDFDocument: typeof PDFDocument}; picked: File[]};

/**
 * Does the same merge with nothing around it, as the base for the ratio. It needs PDFLib and the
 * picked files on the window, which the test puts there first.
 */
const timeLibraryAlone = (page: Page) =>
  page.evaluate(async () => {
    const {PDFLib, picked} = window as unknown as LibraryPage;
    const start = performance.now();
    const merged = await PDFLib.PDFDocument.create();
    for (const file of picked) {
      const source = await PDFLib.PDFDocument.load(await file.arrayBuffer());
      for (const copy of await merged.copyPages(source, source.getPageIndices())) merged.addPage(copy);
    }
    // The blob is thrown away; it is built so that its cost counts here too.
    new Blob([(await merged.save({useObjectStreams: true})) as Uint8Array<ArrayBuffer>]);
    return performance.now() - start;
  });

test('merging two files of 100 pages and 20 MB', async ({page}) => {
  await visit(page, '/en/tools/pdf-merge/');
  // Must follow the visit, as a navigation would clear the library from the window.
  await page.evaluate(await readFile('node_modules/@cantoo/pdf-lib/dist/pdf-lib.min.js', 'utf8'));
  await page.evaluate(() => {
    // The list is copied into an array, so the files stay at hand whatever becomes of the input.
    const keep = ({target}: Event) => Object.assign(window, {picked: [...(target as HTMLInputElement).files!]});
    addEventListener('change', keep, true);
  });
  await pickFromDisk(page, await makeScan('a.pdf', 100), await makeScan('b.pdf', 100));

  const rounds: {time: number; alone: number; wasDrawnFirst?: boolean}[] = [];
  while (rounds.length < 9) {
    const alone = await timeLibraryAlone(page);
    await page.locator('.file-list button:enabled').first().click(); // drops the last result
    // Comes after the click above, which would otherwise be taken for the press that starts the
    // clock. Each round's watch replaces the last one's reading hook, so the readings of
    // timeLibraryAlone fall to a run whose figures are already taken.
    const watch = await watchTask(page);
    await saveResult(page);
    const {start, end, wasDrawnFirst} = await watch.jsonValue();
    rounds.push({time: end - start, alone, wasDrawnFirst});
  }
  report('from the press to the result', median(rounds.map(({time}) => time)), 'ms');
  report('against the library alone', median(rounds.map(({time, alone}) => time / alone)), 'times', {atMost: 1.2});
  report('work begun before its status was drawn', rounds.filter((one) => !one.wasDrawnFirst).length, 'runs', {
    atMost: 0,
  });
});

test('splitting 20 MB into 100 parts', async ({page}) => {
  const scan = await makeScan('scan.pdf', 100);
  await visit(page, '/en/tools/pdf-split/');
  await pickFromDisk(page, scan);
  await page.locator('.file-caption').waitFor();
  // Set up once the file is listed, so that readings made while picking do not count as the start
  // of the work.
  const watch = await watchTask(page);
  const {bytes} = await saveResult(page);
  const {start, end} = await watch.jsonValue();
  report('from the press to the result', end - start, 'ms');
  // Parts that hold just their own picture add up to about the source, near 1. If each carried all
  // 100 pictures, the archive would come to about 100 times the source.
  report('the archive against its source', bytes.length / scan.buffer.length, 'times', {atMost: 1.1});
});

test('opening the pages that use the library', async ({page}) => {
  let requests = 0;
  // The listener outlasts each navigation, so the sum covers all the pages visited below.
  page.on('request', (request) => (requests += Number(/assets\/(documents|zip)-/.test(request.url()))));
  for (const slug of ['image-to-pdf', 'pdf-merge', 'pdf-split', 'image-privacy', 'id-card-a4']) {
    await visit(page, `/en/tools/${slug}/`);
  }
  report('requests for it', requests, 'in all', {atMost: 0});
});
