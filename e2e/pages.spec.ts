/** Every page of every language: sound, accessible, and in its own language alone. */
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join} from 'node:path';
import AxeBuilder from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {locales} from '../src/lib/locales.ts';
import {expect, test, visit} from './support/test.ts';

const filesOf = (folder: string, ending: string) =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter((file) => file.endsWith(ending))
    .map((file) => join(folder, file));

const pagesOf = (locale: string) =>
  filesOf(`dist/${locale}`, 'index.html').map((file) => `${dirname(file).slice('dist'.length)}/`);

for (const {slug: locale, tag} of locales) {
  test(`every page in ${locale}`, async ({page}) => {
    test.setTimeout(120_000);
    const pages = pagesOf(locale);
    expect(pages).toHaveLength(58);
    for (const address of pages) {
      await visit(page, address);
      await expect(page.locator('html')).toHaveAttribute('lang', tag);
    }
  });
}

// The markup is the same in all languages. The check is slow, so the pages are dealt out to several workers.
const SHARES = 4;
for (let share = 0; share < SHARES; share++) {
  test(`no page has a serious barrier, ${share + 1} of ${SHARES}`, async ({page}) => {
    test.setTimeout(120_000);
    for (const address of pagesOf('en').filter((_, index) => index % SHARES === share)) {
      await visit(page, address);
      expect(await findBarriers(page), address).toEqual([]);
    }
  });
}

async function findBarriers(page: Page) {
  const {violations} = await new AxeBuilder({page}).setLegacyMode().analyze();
  return violations
    .filter(({impact}) => impact === 'serious' || impact === 'critical')
    .map(({id, nodes}) => `${id}: ${nodes[0]?.html}`);
}

test('no language carries the texts of another', async () => {
  const files = filesOf('src', '/texts/en.ts').map(dirname);
  const textsOf = async (locale: string) => {
    const texts = new Map<string, string[]>();
    for (const room of files) {
      const found: string[] = [];
      JSON.stringify((await import(`../${room}/${locale}.ts`)).default, (_, value) => {
        if (typeof value === 'string') found.push(value);
        return value;
      });
      texts.set(room, found);
    }
    return texts;
  };
  const all = new Map(await Promise.all(locales.map(async ({slug}) => [slug, await textsOf(slug)] as const)));
  for (const {slug: locale} of locales) {
    const scripts = filesOf(`dist/${locale}/assets`, '.js')
      .map((file) => readFileSync(file, 'utf8'))
      .join();
    const allowed = new Set([all.get(locale)!, all.get('en')!].flatMap((texts) => [...texts.values()].flat()));
    for (const texts of all.values()) {
      for (const room of texts.values()) {
        const foreign = room.filter((text) => !allowed.has(text)).sort((a, b) => b.length - a.length)[0];
        if (foreign) expect(scripts.includes(foreign), `${locale} holds "${foreign}"`).toBe(false);
      }
    }
  }
});
