/**
 * Runs a module of `e2e/harness`, for what no page of the site reaches by itself: its bundle is loaded into an empty
 * tool surface, `#surface`, under the site's own origin, styles and content policy.
 */
import {readdir, readFile} from 'node:fs/promises';
import {join} from 'node:path';
import {fileURLToPath} from 'node:url';
import type {JSHandle, Page} from '@playwright/test';
import {bundleFolderOf, HARNESS_BASE, HARNESS_ENTRY} from './bundle-harnesses.ts';

async function emptyPage(bundle: string) {
  const [head = ''] = (await readFile('dist/en/index.html', 'utf8')).split('</head>');
  const stylesheets = (await readdir(bundle, {recursive: true})).filter((file) => file.endsWith('.css'));
  return `${head.replace(/<script.*?<\/script>|<link rel="modulepreload".*?>/g, '')}
${stylesheets.map((file) => `<link rel="stylesheet" href="${file}">`).join('')}</head>
<body><main class="app-content"><div class="app-page"><section class="tool-surface" id="surface">`;
}

/** Gives the module's exports: `await harness.evaluate((module) => module.show())`. */
export async function openHarness<Module>(page: Page, module: URL): Promise<JSHandle<Module>> {
  const bundle = bundleFolderOf(fileURLToPath(module));
  const html = await emptyPage(bundle);
  await page.context().route(`**${HARNESS_BASE}**`, (route) => {
    const name = new URL(route.request().url()).pathname.slice(HARNESS_BASE.length);
    return route.fulfill(name ? {path: join(bundle, name)} : {contentType: 'text/html', body: html});
  });
  await page.goto(HARNESS_BASE);
  const exports: JSHandle = await page.evaluateHandle((address) => import(address), HARNESS_BASE + HARNESS_ENTRY);
  return exports as JSHandle<Module>;
}
