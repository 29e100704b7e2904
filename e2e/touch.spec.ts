/** Tools under a thumb, which taps twice, covers what it presses, and sees only half of the form. */
import type {Page} from '@playwright/test';
import {button} from './support/screen.ts';
import {expect, test, visit} from './support/test.ts';
import {doubleTap} from './support/touch.ts';

const content = (page: Page) => page.locator('main');
/**
 * The box is relative to the viewport, so it holds only for the current scroll position.
 */
const placeOf = async (page: Page, name: string) => (await button(page, name).boundingBox())!;

for (const viewport of [
  {width: 390, height: 844},
  {width: 320, height: 568},
]) {
  test.describe(`at ${viewport.width} × ${viewport.height}`, () => {
    test.use({hasTouch: true, isMobile: true, viewport});

    test('a double tap on a card opens the tool and presses nothing in it', async ({page}) => {
      await visit(page, '/en/tools/base64/');
      const decode = await placeOf(page, 'Decode');
      await visit(page, '/en/tools/');
      const card = page.getByRole('link', {name: /^Base64 Encoder/});
      const {y, height} = (await card.boundingBox())!;
      // Scrolls main until the card's middle is level with where Decode's middle will be on the
      // tool's page. With the card's middle at 700 and Decode's at 300, it scrolls by 400. A
      // second tap at the same spot would then hit Decode.
      await content(page).evaluate((main, way) => main.scrollBy(0, way), y + height / 2 - decode.y - decode.height / 2);
      await doubleTap(card, {across: 0.75, after: () => button(page, 'Decode').waitFor()});
      await expect(button(page, 'Decode')).toHaveAttribute('aria-pressed', 'false');
    });

    test('a double tap converts once, and a quick hand still presses one button twice', async ({page}) => {
      await visit(page, '/en/tools/hex-encode/');
      await page.getByRole('textbox').fill('abc');
      await doubleTap(page.locator('.action-row button').first(), {across: 0.9});
      await expect(button(page, 'Swap')).toBeVisible();
      // Swap appears with the result. Had the second tap reached it, the field would no longer
      // hold abc, whose bytes are 61 62 63.
      await expect(page.getByRole('textbox')).toHaveValue('abc');
      await expect(page.getByText('61 62 63')).toBeInViewport({ratio: 1});

      await visit(page, '/en/tools/relatives/');
      const term = page.locator('.relatives-panel strong');
      await button(page, 'Father').tap();
      await expect(term).toHaveText('爸爸');
      // Takes the single step back, so that the double tap starts from nothing: two steps of
      // Father lead to 爷爷, one would stop at 爸爸.
      await button(page, 'Undo last step').tap();
      await doubleTap(button(page, 'Father'));
      await expect(term).toHaveText('爷爷');
      await button(page, 'Wife').tap();
      await expect(term).toBeInViewport({ratio: 1});
    });

    test('a change that takes the result away moves nothing, and leaves no hole', async ({page}) => {
      await visit(page, '/en/tools/css-formatter/');
      const length = () => content(page).evaluate((main) => main.scrollHeight);
      const emptyLength = await length();
      await page.getByRole('textbox').fill('a{b:c;d:e}'.repeat(9));
      await page.locator('.action-row button').tap();
      await button(page, 'Copy').waitFor();
      // Brings the mode buttons to the top edge of main, with the result below them. If the page
      // simply got shorter now, the browser would have to reduce the scroll position and the
      // pressed button would slip from under the thumb.
      await content(page).evaluate((main) => {
        const modes = main.querySelector('.mode-switch')!;
        main.scrollBy(0, modes.getBoundingClientRect().top - main.getBoundingClientRect().top);
      });
      const minify = page.locator('.mode-switch button').last();
      const place = await minify.boundingBox();
      await minify.tap();
      await expect(button(page, 'Copy')).toHaveCount(0);
      expect(await minify.boundingBox()).toEqual(place);

      // Back at the top, no extra length is needed to hold the scroll position, so after the next
      // tap the page must be exactly as long as it was when empty.
      await content(page).evaluate((main) => main.scrollTo(0, 0));
      await minify.tap();
      expect(await length()).toBe(emptyLength);
    });
  });
}

test('on a wide screen too, the surface ends with what it holds', async ({page}) => {
  await page.setViewportSize({width: 1280, height: 900});
  await visit(page, '/en/tools/json-formatter/');
  const surface = page.locator('.tool-surface');
  await button(page, 'Load Example').click();
  // Measured with the example already loaded, so that the result's coming and going is the one
  // difference left.
  const {height} = (await surface.boundingBox())!;
  await button(page, 'Format JSON').click();
  await button(page, 'Copy').waitFor();
  await page.locator('.mode-button').last().click();
  await expect(button(page, 'Copy')).toHaveCount(0);
  expect((await surface.boundingBox())!.height).toBe(height);
});
