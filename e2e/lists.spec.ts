import type {Page} from '@playwright/test';
import {tools} from '../src/shell/catalogue/catalogue.ts';
import {expect, ready, test, visit} from './support/test.ts';

const scrollTop = (page: Page) => page.locator('main.app-content').evaluate((content) => Math.round(content.scrollTop));
const back = (page: Page) => page.locator('.tool-header-back');

test('a list is found again as it was left', async ({page}) => {
  await visit(page, '/en/tools/');
  const search = page.getByLabel('Search tools, units, or calculators');
  await search.fill('image');
  await page.locator('main.app-content').evaluate((content) => content.scrollTo(0, 300));
  const card = page.getByRole('link', {name: /^Crop Image/});
  await card.evaluate((link: HTMLElement) => link.click()); // without scrolling to it first
  await expect(page.getByRole('heading', {level: 1, name: 'Crop Image'})).toBeVisible();
  expect(await scrollTop(page)).toBe(0);

  const expectList = async () => {
    await expect(search).toHaveValue('image');
    await expect.poll(() => scrollTop(page)).toBe(300);
  };
  await page.goBack();
  await expectList();
  await page.goForward();
  await page.reload();
  await ready(page);
  await back(page).click();
  await expectList();
  await page.reload();
  await expectList();

  await page.getByRole('navigation').getByRole('link', {name: 'Tools'}).click();
  await expect(search).toHaveValue('');
  expect(await scrollTop(page)).toBe(0);
  await page.goBack(); // the tab that was shown already has added no step
  await expect(page).toHaveURL('about:blank');
});

test('a long result of the home page’s search is scrolled back after a reload', async ({page}) => {
  await visit(page, '/en/');
  await page.getByRole('textbox').fill('e');
  const lastCard = page.getByRole('link', {name: /^XML-JSON/});
  await lastCard.scrollIntoViewIfNeeded();
  await lastCard.click();
  await back(page).click();
  await expect(lastCard).toBeInViewport();
  await page.reload();
  await expect(lastCard).toBeInViewport();
});

test('each page is told, and on the way back the keyboard goes on at the link that was followed', async ({page}) => {
  const told = page.locator('[data-speaker]');
  await visit(page, '/en/tools/');
  for (const {query, name} of [
    {query: '', name: 'Hash Generator'},
    {query: 'kva', name: 'Unit Converter'}, // its link leads to a calculator within the tool
  ]) {
    await page.getByRole('textbox').fill(query);
    const link = page.getByRole('link', {name: new RegExp(`^${name}`)});
    await link.press('Enter');
    await expect(told).toHaveText(new RegExp(`^${name}.* · Quorvane$`));
    await page.goBack();
    await expect(told).toHaveText('Tools · Quorvane');
    await expect(link).toBeFocused();
  }
  await expect(page).toHaveURL(/\/tools\/$/);
});

test('a tool opened by its address gives way to the list of tools', async ({page}) => {
  await visit(page, '/en/settings/');
  await visit(page, '/en/tools/base64/');
  await back(page).click();
  await expect(page).toHaveURL(/\/en\/tools\/$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/en\/settings\/$/);
});

test('the home page searches, and shows the tools used last', async ({page}) => {
  await visit(page, '/en/');
  await expect(page.getByRole('heading', {name: 'Featured tools'})).toBeVisible();
  const search = page.getByLabel('Search tools, units, or calculators');
  await search.fill('SGVsbG8');
  await expect(page.getByRole('status')).toHaveText('1 tool found');
  await page.getByRole('link', {name: /^Base64 Encoder/}).click();
  await back(page).click();
  await expect(search).toHaveValue('SGVsbG8');
  await search.fill('nothing like this');
  await expect(page.getByRole('status')).toHaveText('No matching tools, units, or scenarios');
  await page.getByRole('button', {name: 'Clear search'}).click();
  await expect(search).toBeFocused();
  await expect(page.getByRole('heading', {name: 'Recently used'})).toBeVisible();
  await expect(page.locator('article')).toHaveCount(1);
});

test('favourites follow the star in every language and document', async ({page, context}) => {
  const other = await context.newPage();
  await visit(other, '/de/favorites/');
  await expect(other.getByRole('heading', {name: 'Noch keine Lieblings-Tools'})).toBeVisible();

  // A tool of another version of the app is not shown, and not lost either.
  await other.evaluate(() => localStorage.setItem('quorvane.favorite-tools.v1', '["unknown"]'));
  await visit(page, '/en/tools/');
  for (const slug of ['qr-code', 'base64']) {
    await page.locator(`article:has(a[href$="/${slug}/"])`).getByRole('button', {name: 'Add to favorites'}).click();
  }
  await expect(other.locator('article strong').first()).toHaveText('QR-Code-Generator');
  await expect(other.locator('article')).toHaveCount(2);

  await other.getByRole('link', {name: /^Base64/}).click();
  await other.locator('.tool-header').getByRole('button', {name: 'Aus Favoriten entfernen'}).click();
  await back(other).click();
  await expect(other.locator('article')).toHaveCount(1);
  expect(await other.evaluate(() => localStorage.getItem('quorvane.favorite-tools.v1'))).toBe('["unknown","qr-code"]');
  await other.getByRole('button', {name: 'Aus Favoriten entfernen'}).press('Enter');
  await expect(other.locator('.favorites-empty a')).toBeFocused();
});

test('without storage every screen stands and every link leads on', async ({page}) => {
  await page.addInitScript(() => {
    for (const name of ['localStorage', 'sessionStorage']) {
      Object.defineProperty(window, name, {
        get: () => {
          throw new DOMException('refused', 'SecurityError');
        },
      });
    }
    history.replaceState = () => {
      throw new DOMException('refused', 'SecurityError');
    };
  });
  await visit(page, '/en/favorites/');
  await page.getByRole('link', {name: 'Browse all tools'}).click();
  await page.getByRole('link', {name: /^Base64 Encoder/}).click();
  await page.locator('.tool-header-favorite').click();
  await back(page).click();
  await expect(page).toHaveTitle('Tools · Quorvane');
});

test.describe('under a thumb', () => {
  test.use({hasTouch: true, isMobile: true});

  test('the list stands still while the search gains and loses the focus', async ({page}) => {
    await visit(page, '/de/tools/');
    const card = page.locator('article').nth(40);
    await card.scrollIntoViewIfNeeded();
    const place = (await card.boundingBox())!;
    const search = (await page.getByRole('textbox').boundingBox())!;
    await page.touchscreen.tap(search.x + 50, search.y + 20);
    await expect(page.getByRole('textbox')).toBeFocused();
    await page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));
    expect(await card.boundingBox()).toEqual(place);
    const href = await card.getByRole('link').getAttribute('href');
    await page.touchscreen.tap(place.x + 100, place.y + 20);
    await expect(page).toHaveURL(href!);
  });

  test('the results are seen above the keyboard, and Enter puts it away', async ({page}) => {
    await visit(page, '/en/');
    const search = page.getByRole('textbox');
    await search.tap();
    await page.setViewportSize({width: 390, height: 508});
    await search.fill('qr reader');
    await expect(page.locator('article')).toHaveCount(1);
    await expect(page.locator('article')).toBeInViewport({ratio: 1});
    const place = await search.boundingBox();

    // Who scrolls on purpose isn't brought back, until another query has other results.
    await search.fill('pdf');
    await page.locator('.app-content').dispatchEvent('touchmove');
    await page.locator('article').last().scrollIntoViewIfNeeded();
    await page.setViewportSize({width: 390, height: 490});
    await expect(page.locator('article').last()).toBeInViewport();
    await search.press('End');
    await page.keyboard.type(' m');
    await expect(page.locator('article').first()).toBeInViewport({ratio: 1});

    await search.press('Enter');
    await expect(search).not.toBeFocused();
    await page.setViewportSize({width: 390, height: 844});
    expect(await search.boundingBox()).toEqual(place);
  });
});

test('a double tap on the back button goes back once', async ({page}) => {
  await visit(page, '/en/settings/');
  await visit(page, '/en/');
  await page.getByRole('link', {name: /^Base64 Encoder/}).click();
  await expect(back(page)).toBeVisible();
  const steps = await back(page).evaluate(async (button: HTMLElement) => {
    let steps = 0;
    history.back = () => {
      steps++;
      history.go(-1);
    };
    const arrived = new Promise((done) => addEventListener('popstate', done));
    button.click();
    button.click(); // before the step is taken
    await arrived;
    button.click(); // after it, while the tool is still shown
    return steps;
  });
  expect(steps).toBe(1);
  // Later still, the second tap falls on the list.
  await page.getByRole('link', {name: /^Base64 Encoder/}).dispatchEvent('click', {detail: 2});
  await expect(page).toHaveURL(/\/en\/$/);
});

test('the favourites are scrolled back after a reload', async ({page}) => {
  const slugs = tools.slice(0, 12).map(({slug}) => slug);
  await page.addInitScript((slugs) => localStorage.setItem('quorvane.favorite-tools.v1', slugs), JSON.stringify(slugs));
  await visit(page, '/en/favorites/');
  const lastCard = page.locator('article a').last();
  await lastCard.click();
  await back(page).click();
  await expect(lastCard).toBeInViewport();
  await page.reload();
  await expect(lastCard).toBeInViewport();
});

test('a double tap on a favourite’s star spares the card that moves up', async ({page}) => {
  await page.addInitScript(() => localStorage.setItem('quorvane.favorite-tools.v1', '["base64","uuid-gen"]'));
  await visit(page, '/en/favorites/');
  await page.getByRole('button', {name: 'Remove from favorites'}).first().dblclick();
  await expect(page.locator('article')).toHaveCount(1);
});

test('going backwards by keyboard, the focus stays below the search field', async ({page}) => {
  await visit(page, '/en/tools/');
  await page.locator('article a').nth(20).focus();
  const search = (await page.locator('.app-search').boundingBox())!;
  for (let press = 0; press < 16; press++) {
    await page.keyboard.press('Shift+Tab');
    const top = await page.evaluate(() => document.activeElement!.getBoundingClientRect().top);
    expect(top).toBeGreaterThanOrEqual(search.y + search.height);
  }
});

test('on the smallest phone only the content scrolls, and a tool stored twice is one card', async ({page}) => {
  await page.setViewportSize({width: 320, height: 568});
  await page.addInitScript(() => localStorage.setItem('quorvane-recent-tools', '["base64","uuid-gen","base64"]'));
  await visit(page, '/de/');
  await expect(page.locator('article')).toHaveCount(2);
  expect(await page.evaluate(() => document.documentElement.scrollHeight)).toBe(568);
});
