/** Whether a corner keeps up with a dragging mouse, and how long the sheet takes. */
import {pickFromDisk} from '../e2e/support/picking.ts';
import {makePicture} from '../e2e/support/pictures.ts';
import {test, visit} from '../e2e/support/test.ts';
import {report} from './figures.ts';

test('a corner is dragged over a 4000 × 3000 photo, and the PDF made', async ({page}) => {
  await visit(page, '/en/tools/id-card-a4/');
  const photo = await makePicture(page, 'dusk.jpg', 4000, 3000, 'noise');
  for (const side of ['Front', 'Back side']) {
    // The wait begins before the click, because an event that fires during the click would
    // otherwise be missed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', {name: `${side} · Choose photo`}).click();
    await chooser;
    await pickFromDisk(page.locator('input[type=file]').first(), photo);
    await page.getByRole('button', {name: `Adjust ${side}`}).waitFor();
  }

  await page.getByRole('button', {name: 'Top left'}).hover();
  const {x, y, width, height} = (await page.locator('.id-card-frame').boundingBox())!;
  // The array stays in the page, where the observer keeps adding to it, and is copied out only
  // after the drag. Several changes made before the observer gets its turn arrive as one call and
  // count as one drawing.
  const drawings = await page.locator('.id-card-outline polygon').evaluateHandle((outline) => {
    const times: number[] = [];
    new MutationObserver(() => times.push(performance.now())).observe(outline, {attributes: true});
    return times;
  });
  await page.mouse.down();
  await page.mouse.move(x + 0.4 * width, y + 0.4 * height, {steps: 120});
  await page.mouse.up();
  // With the button up, the same 120 steps show how fast the mouse itself can go, as a measure for
  // the figure below: 1,500 ms would give 80 a second.
  const start = performance.now();
  await page.mouse.move(x + width, y + height, {steps: 120});
  report('moves of a mouse that drags nothing', 120_000 / (performance.now() - start), 'a second');
  const times = await drawings.jsonValue();
  // The first drawing only starts the clock, so 61 drawings within 1,000 ms make 60 a second.
  report('outlines drawn', ((times.length - 1) * 1000) / (times.at(-1)! - times[0]!), 'a second', {atLeast: 50});

  const press = performance.now();
  await page.getByRole('button', {name: 'Create single-page PDF'}).click();
  await page.getByRole('button', {name: 'Save PDF'}).waitFor();
  report('from the press to the PDF, its library included', performance.now() - press, 'ms');
});
