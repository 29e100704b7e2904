/**
 * Runs a module that no page of the site reaches by itself: it is bundled on the spot and loaded into an empty tool
 * surface, `#surface`, under the site's own origin, styles and content policy. Nothing of it is written to the site.
 */
import {readFile} from 'node:fs/promises';
import {extname} from 'node:path';
import {fileURLToPath} from 'node:url';
import type {JSHandle, Page} from '@playwright/test';
import {build, type Rolldown} from 'vite';

const BASE = '/en/harness/';
const types: Record<string, string> = {'.js': 'text/javascript', '.css': 'text/css', '.wasm': 'application/wasm'};

const bundles = new Map<string, Promise<Rolldown.RolldownOutput>>();

function bundle(input: string) {
  const options = {input, preserveEntrySignatures: 'strict'} as const;
  if (!bundles.has(input)) {
    const built = build({base: BASE, logLevel: 'warn', build: {write: false, rolldownOptions: options}});
    bundles.set(input, built as Promise<Rolldown.RolldownOutput>);
  }
  return bundles.get(input)!;
}

async function emptyPage(stylesheets: string[]) {
  const [head = ''] = (await readFile('dist/en/index.html', 'utf8')).split('</head>');
  return `${head.replace(/<script.*?<\/script>|<link rel="modulepreload".*?>/g, '')}
${stylesheets.map((file) => `<link rel="stylesheet" href="${file}">`).join('')}</head>
<body><main class="app-content"><div class="app-page"><section class="tool-surface" id="surface">`;
}

/** Gives the module's exports: `await harness.evaluate((module) => module.show())`. */
export async function openHarness<Module>(page: Page, module: URL): Promise<JSHandle<Module>> {
  const {output} = await bundle(fileURLToPath(module));
  const html = await emptyPage(output.map(({fileName}) => fileName).filter((name) => name.endsWith('.css')));
  await page.context().route(`**${BASE}**`, (route) => {
    const name = new URL(route.request().url()).pathname.slice(BASE.length);
    const file = output.find(({fileName}) => fileName === name);
    if (!file) return route.fulfill({contentType: 'text/html', body: html});
    const body = Buffer.from(file.type === 'chunk' ? file.code : file.source);
    return route.fulfill({contentType: types[extname(name)], body});
  });
  await page.goto(BASE);
  const exports: JSHandle = await page.evaluateHandle((address) => import(address), BASE + output[0].fileName);
  return exports as JSHandle<Module>;
}
