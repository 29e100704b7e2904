/** What the page adds to its library's work on 200,000 characters: from the press to the frame that shows the result. */
import {readdirSync, readFileSync} from 'node:fs';
import type {Page} from '@playwright/test';
import {writeClipboard} from '../e2e/support/clipboard.ts';
import {test, visit} from '../e2e/support/test.ts';
import {median, report} from './figures.ts';

const LENGTH = 200_000;
const RUNS = 5;

/** `call` is the function of the built `chunk` that wraps the library, with the arguments that follow the text. */
const cases = [
  {
    name: 'SQL',
    slug: 'sql-format',
    chunk: 'format-sql',
    call: ['formatSql', {dialect: 'sql', indent: 2, uppercaseKeywords: true}],
    sample: "select a, count(*) from t join u on t.id = u.id where b = 'x' and c in (1, 2, 3) group by a;\n",
  },
  {
    name: 'JavaScript',
    slug: 'js-formatter',
    chunk: 'beautify',
    call: ['beautify', 'js'],
    sample: 'function f(a,b){if(a>b){return [a,{b:"text"}]}for(let i=0;i<9;i++)g(i)}\n',
  },
  {
    name: 'CSS',
    slug: 'css-formatter',
    chunk: 'beautify-css',
    call: ['beautifyCss'],
    sample: '.menu>a:hover,.b{color:#fff;margin:0 auto;background:url(a.png) no-repeat}\n',
  },
  {
    name: 'Markdown',
    slug: 'markdown-preview',
    chunk: 'render-markdown',
    call: ['renderMarkdown', ''],
    sample:
      '## Title\n\nA paragraph with **bold** words, `code` and [a link](/a) in it, as long as a line.\n\n- one\n- two\n\n',
  },
] as const;

for (const {name, slug, chunk, call, sample} of cases) {
  test(`200,000 characters of ${name}`, async ({page}) => {
    const text = sample.repeat(Math.floor(LENGTH / sample.length));
    const file = findChunk(chunk, call[0]);
    const alone: number[] = [];
    const shown: number[] = [];
    // Each is timed on a fresh page, so that neither finds the code warmed up by the other.
    for (let run = 0; run < RUNS; run++) {
      await openFilled(page, slug, text);
      alone.push(await page.evaluate(timeLibrary, {address: `/en/assets/${file}`, call, text}));
      await openFilled(page, slug, text);
      shown.push(await page.evaluate(timePress));
    }
    report(`${name}, the library alone`, median(alone), 'ms');
    report(`${name}, formatted and shown`, median(shown), 'ms', {atMost: Math.round(1.3 * median(alone) + 100)});
  });
}

/** What several chunks share may lie in another file of the same name. */
const findChunk = (chunk: string, exported: string) =>
  readdirSync('dist/en/assets').find(
    (file) =>
      new RegExp(`^${chunk}-.{8}\\.js$`).test(file) &&
      readFileSync(`dist/en/assets/${file}`, 'utf8').includes(` as ${exported}`),
  );

async function openFilled(page: Page, slug: string, text: string) {
  await visit(page, `/en/tools/${slug}/`);
  await writeClipboard(page, text);
  await page.getByRole('textbox').press('ControlOrMeta+v');
  await page.waitForLoadState('networkidle');
}

test.use({permissions: ['clipboard-read', 'clipboard-write']});

type Call = {address: string; call: readonly [string, unknown?]; text: string};

async function timeLibrary({address, call: [name, options], text}: Call) {
  const library = await import(address);
  const start = performance.now();
  library[name](text, options);
  return performance.now() - start;
}

async function timePress() {
  const start = performance.now();
  const runButton = document.querySelector<HTMLElement>('.action-row button');
  if (runButton) runButton.click();
  else document.execCommand('insertText', false, 'x'); // the preview follows a key
  // What the first frame finds to be in view is laid out in the second.
  for (let frame = 0; frame < 2; frame++)
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
  if (!document.querySelector('.result-text, .prose-preview h2')) throw new Error('No result is shown');
  return performance.now() - start;
}
