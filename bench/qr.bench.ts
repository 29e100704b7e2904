/** How long a phone's photo of the densest message takes from its pick to its text. Each reading starts a new worker. */
import {pickFromDisk} from '../e2e/support/picking.ts';
import {paintQr} from '../e2e/support/qr-pictures.ts';
import {expect, test, visit} from '../e2e/support/test.ts';
import {peerInbox, sealTo} from '../e2e/support/vok-peer.ts';
import {median, report} from './figures.ts';

test('a 12-megapixel photo with a QR code', async ({page}) => {
  const capsule = sealTo(peerInbox().code, 'x'.repeat(900));
  // The photo is painted once and its bytes serve all five runs, so the painting stays out of the
  // times.
  const {buffer} = await paintQr(page, capsule, {width: 4000, isPhoto: true});
  const times = [];
  for (let run = 0; run < 5; run++) {
    await visit(page, '/en/tools/qr-reader/');
    // The object lives in the page and is reached through a handle. Its listeners must be in place
    // before the file is picked.
    const span = await page.evaluateHandle(() => {
      const span = {start: 0, end: 0};
      // Capturing on the window comes before handlers further down the tree, so their work falls
      // inside the span.
      addEventListener('change', () => Object.assign(span, {start: performance.now()}), true);
      new MutationObserver(() => {
        // Later mutations find the end already set and leave it, so the first sight of the result
        // counts.
        if (document.querySelector('#qr-result')) span.end ||= performance.now();
      }).observe(document.body, {childList: true, subtree: true});
      return span;
    });
    await pickFromDisk(page, {name: 'photo.jpg', buffer});
    await expect(page.locator('#qr-result')).toHaveValue(capsule);
    times.push(await span.evaluate(({start, end}) => end - start));
  }
  report('QR code in a 12-megapixel photo, from pick to text', median(times), 'ms', {atMost: 1000});
});
