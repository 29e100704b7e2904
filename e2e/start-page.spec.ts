/*
 * Opens the site's root once for each row of a table and checks which language's page it leads to.
 * Each row sets up storage, the window and the browser's languages before the page's scripts run.
 * Where a row says so, the test also reads what storage holds afterwards; at the end it goes back
 * one step in the history.
 */
import {startPage} from '../scripts/start-page.ts';
import {expect, test} from './support/test.ts';

type Start = {
  /** The site's languages, where it hasn't all ten. */
  built?: string[];
  /** The language chosen in the settings, and the device's language at the last start. */
  chosen?: string;
  last?: string;
  /**
   * Put on the window as `__QUORVANE_LOCALE__` before the page starts.
   */
  global?: string;
  address?: string;
  /**
   * In order of preference; `en` alone where a row leaves it out.
   */
  browser?: string[];
  storageFails?: boolean;
  opens: string;
  /**
   * Checked only where given; null means that the key must be absent.
   */
  keeps?: {chosen: string | null; last: string | null};
};

/**
 * A choice holds until the device's language changes: with `ja` chosen and `ko` on the device, a
 * last start in `ko`, or none noted, opens Japanese, but a last start in `de` opens Korean and
 * drops the choice. Unknown languages are passed over, so `xx` and `nb-NO` give way to `zh_TW`. If
 * nothing fits, English opens, or German where only German and French are built.
 */
const starts: Start[] = [
  {browser: ['de-AT', 'en-US'], opens: '/de/index.html'},
  {chosen: 'ja', browser: ['de'], opens: '/ja/index.html'},
  {chosen: 'ja', global: 'ko', opens: '/ja/index.html', keeps: {chosen: 'ja', last: 'ko'}},
  {chosen: 'ja', last: 'de', global: 'ko', opens: '/ko/index.html', keeps: {chosen: null, last: 'ko'}},
  {chosen: 'ja', last: 'ko', global: 'ko', opens: '/ja/index.html', keeps: {chosen: 'ja', last: 'ko'}},
  {last: 'de', global: 'zh-Hant', opens: '/zh-hant/index.html', keeps: {chosen: null, last: 'de'}},
  {global: '', address: '/?app-locale=fr', browser: ['de'], opens: '/fr/index.html', keeps: {chosen: null, last: 'fr'}},
  {chosen: 'xx', browser: ['nb-NO', 'zh_TW'], opens: '/zh-hant/index.html'},
  {browser: ['zh-Hans-HK'], opens: '/zh/index.html'},
  {browser: ['zh-SG', 'fr'], opens: '/zh/index.html'},
  {browser: ['pt-BR'], opens: '/pt/index.html'},
  {browser: [], opens: '/en/index.html'},
  {
    address: '/?shared-images=multiple#x',
    browser: ['it'],
    opens: '/it/tools/image-privacy/index.html?shared-images=1#x',
  },
  {address: '/?shared-images=1', browser: ['it'], opens: '/it/index.html'},
  {storageFails: true, global: 'de', browser: ['en'], opens: '/de/index.html'},
  {built: ['de', 'fr'], chosen: 'ja', browser: ['zh-TW', 'fr'], opens: '/fr/index.html'},
  {built: ['de', 'fr'], browser: ['en'], opens: '/de/index.html'},
];

for (const [index, start] of starts.entries()) {
  test(`start ${index + 1} opens ${start.opens}`, async ({page, baseURL}) => {
    await page.addInitScript(({chosen, last, global, browser = ['en'], storageFails}) => {
      // This script runs in every document of the page. Without this line it would write the row's
      // values again on the page that opens, and hide what the start had changed.
      if (location.pathname !== '/') return;
      if (chosen) localStorage.setItem('quorvane-locale', chosen);
      if (last) localStorage.setItem('quorvane-native-locale', last);
      Object.assign(window, {__QUORVANE_LOCALE__: global});
      Object.defineProperty(navigator, 'languages', {value: browser});
      Object.defineProperty(navigator, 'language', {value: browser[0]});
      // Comes after the writes above, which would throw once the getter is in place.
      if (storageFails) {
        Object.defineProperty(window, 'localStorage', {
          get: () => {
            throw new DOMException('refused', 'SecurityError');
          },
        });
      }
    }, start);
    if (start.built) {
      const body = await startPage(start.built);
      await page.route(`${baseURL}/`, (route) => route.fulfill({contentType: 'text/html', body}));
    }
    // Gives the history an entry to go back to. Had the start page added an entry instead of
    // replacing its own, Back would land on it and not here.
    await page.goto('about:blank');
    await page.goto(start.address ?? '/');
    await expect(page).toHaveURL(baseURL + start.opens);
    if (start.keeps) {
      const kept = await page.evaluate(() => ({
        chosen: localStorage.getItem('quorvane-locale'),
        last: localStorage.getItem('quorvane-native-locale'),
      }));
      expect(kept).toEqual(start.keeps);
    }
    await page.goBack();
    await expect(page).toHaveURL('about:blank');
  });
}
