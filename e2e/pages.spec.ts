/**
 * Every page of every language that is built: sound, accessible, and in its own language alone.
 * One tool is checked by `npx playwright test pages -g <slug>`.
 */
import {existsSync, readdirSync, readFileSync} from 'node:fs';
import {basename, dirname, join} from 'node:path';
import AxeBuilder from '@axe-core/playwright';
import type {Page} from '@playwright/test';
import {locales} from '../src/lib/locales.ts';
import {tools} from '../src/shell/catalogue/catalogue.ts';
import {bundle} from './support/bundle.ts';
import {expect, test, visit} from './support/test.ts';

const filesOf = (folder: string, ending: string) =>
  readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter((file) => file.endsWith(ending))
    .map((file) => join(folder, file));

const routesOf = (locale: string) =>
  filesOf(`dist/${locale}`, 'index.html').map((file) => `${dirname(file).slice(`dist/${locale}`.length)}/`);

const built = locales.filter(({slug}) => existsSync(`dist/${slug}`));

/** Each worker sweeps in one tab. It keeps the frame's compiled script, which halves the cost of a page. */
const sweep = test.extend<object, {tab: Page}>({
  tab: [
    async ({browser}, use, {project}) => {
      const context = await browser.newContext({baseURL: project.use.baseURL, viewport: project.use.viewport});
      await use(await context.newPage());
      await context.close();
    },
    {scope: 'worker'},
  ],
  context: ({tab}, use) => use(tab.context()),
  page: async ({tab}, use) => {
    await use(tab);
    await tab.evaluate(() => localStorage.clear());
  },
});

for (const route of routesOf('en')) {
  sweep(`${route} comes alive in each language`, async ({page}) => {
    for (const {slug: locale, tag} of built) {
      const {errorTitle} = (await import(`../src/shell/texts/${locale}.ts`)).default;
      await visit(page, `/${locale}${route}`);
      const {lang, text, keptFields} = await readSettledPage(page);
      expect(lang).toBe(tag);
      expect(keptFields, 'fields whose text the browser writes to its own files').toEqual([]);
      expect(text, `/${locale}${route} shows the error screen`).not.toContain(errorTitle);
    }
  });

  // The check is slow, and the markup the same in all languages.
  sweep(`${route} has no serious barrier`, async ({page}) => {
    await visit(page, `/en${route}`);
    expect(await findBarriers(page)).toEqual([]);
  });
}

/** What the effects of the first drawing set off, a failure too, is drawn a frame later. */
const readSettledPage = (page: Page) =>
  page.evaluate(async () => {
    await new Promise(requestAnimationFrame);
    const fields = [...document.querySelectorAll('input:not([type="file"]), textarea, select')];
    const keptFields = fields.filter((field) => field.getAttribute('autocomplete') !== 'off');
    return {
      lang: document.documentElement.lang,
      text: document.querySelector('main')!.textContent,
      keptFields: keptFields.map((field) => field.outerHTML),
    };
  });

test('all ten languages are built, with the same pages', () => {
  expect(routesOf('en').filter((route) => route.startsWith('/tools/'))).toHaveLength(tools.length + 1);
  for (const {slug} of locales) expect(routesOf(slug).sort()).toEqual(routesOf('en').sort());
});

test('the site carries the notice of each dependency, and none of the tools that only build it', async ({request}) => {
  const notices = await (await request.get('/licenses.txt')).text();
  const {dependencies} = JSON.parse(readFileSync('package.json', 'utf8'));
  for (const [name, version] of Object.entries(dependencies)) expect(notices).toContain(`\n${name} ${version}: `);
  expect(notices).toContain(readFileSync('node_modules/react/LICENSE', 'utf8').trim());
  expect(notices).not.toContain('\nvite ');
});

test('the content policy lets a page reach no other host and run no text as code', async ({page, expectFault}) => {
  expectFault(/Content Security Policy/);
  await visit(page, '/en/tools/base64/');
  // Whatever the policy lets through would succeed, with or without a network.
  await page.route('https://elsewhere.example/**', (route) => route.fulfill());
  const outcomes = await page.evaluate(async () => {
    await new Promise((resolve) => setTimeout(resolve)); // the test's own call is exempt from the policy
    const attempts = await Promise.allSettled([
      fetch('https://elsewhere.example/', {mode: 'no-cors'}),
      Promise.resolve('').then(Function),
    ]);
    return attempts.map(({status}) => status);
  });
  expect(outcomes).toEqual(['rejected', 'rejected']);
});

async function findBarriers(page: Page) {
  const {violations} = await new AxeBuilder({page})
    .setLegacyMode()
    .options({resultTypes: ['violations']})
    .analyze();
  return violations
    .filter(({impact}) => impact === 'serious' || impact === 'critical')
    .map(({id, nodes}) => `${id}: ${nodes[0]?.html}`);
}

test('no language carries the texts of another', async () => {
  const rooms = Object.entries(await loadAllTexts()).map(([file, texts]) => ({file, texts: stringsOf(texts)}));
  expect(rooms).toHaveLength(filesOf('src', '/texts/en.ts').length * locales.length);
  for (const {slug: locale} of locales) {
    const scripts = Buffer.concat(filesOf(`dist/${locale}/assets`, '.js').map((file) => readFileSync(file)));
    const own = rooms.filter(({file}) => [locale, 'en'].includes(basename(file, '.ts')));
    const allowed = new Set(own.flatMap(({texts}) => texts));
    const longestForeign = rooms.flatMap(({texts}) =>
      texts
        .filter((text) => !allowed.has(text))
        .sort((a, b) => b.length - a.length)
        .slice(0, 1),
    );
    const held = longestForeign.filter((text) => scripts.includes(text));
    expect(held, `what ${locale} holds of other languages`).toEqual([]);
  }
});

/** As one bundle: imported one by one, the hundreds of files take a busy machine longer than a journey may last. */
async function loadAllTexts(): Promise<Record<string, object>> {
  const code = await bundle('e2e/support/all-texts.ts');
  return (await import(`data:text/javascript;base64,${Buffer.from(code).toString('base64')}`)).default;
}

function stringsOf(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(stringsOf) : [];
}
