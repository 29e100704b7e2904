/** Builds the pages of the one language that `APP_LOCALE` names: its scripts first, then each page's markup. */
import {mkdir, readFile, rm, writeFile} from 'node:fs/promises';
import {pathToFileURL} from 'node:url';
import {build, type Manifest} from 'vite';
import {NEXT_SITE} from './site-root.ts';

const locale = process.env.APP_LOCALE!;
const out = `${NEXT_SITE}/${locale}`;
const server = `node_modules/.prerender/${locale}`;
// The browser's files and the renderer for Node don't depend on each other, so they are built side
// by side.
await Promise.all([
  build({logLevel: 'warn'}),
  build({logLevel: 'warn', build: {ssr: 'src/app/prerender.tsx', outDir: server, manifest: false, minify: false}}),
]);
/**
 * Can be loaded only now, as the build above has just written it.
 */
const {render, routePaths, dataFiles}: typeof import('../src/app/prerender.tsx') = await import(
  pathToFileURL(`${server}/prerender.js`).href
);
const template = await readFile(`${out}/index.html`, 'utf8');
const manifest: Manifest = JSON.parse(await readFile(`${out}/.vite/manifest.json`, 'utf8'));
/**
 * Collects a chunk and all that it imports statically, directly or not. `seen` is both the result
 * and the guard against circular imports.
 */
const chunks = (key: string, seen = new Set<string>()) => {
  if (!seen.has(key)) {
    seen.add(key);
    for (const next of manifest[key]?.imports ?? []) chunks(next, seen);
  }
  return seen;
};
/**
 * The template already loads these, so `ownFiles` leaves them out.
 */
const shared = chunks('index.html');
/** A page's own files start loading with the page, not after the scripts that name them. */
const ownFiles = (source: string) => {
  const own = [...chunks(source)].filter((key) => !shared.has(key)).map((key) => manifest[key]);
  return [
    ...own
      .flatMap((chunk) => chunk?.css ?? [])
      .map((css) => `<link rel="stylesheet" crossorigin href="/${locale}/${css}">`),
    ...own.map((chunk) => `<link rel="modulepreload" crossorigin href="/${locale}/${chunk?.file}">`),
  ].join('');
};
for (const {path, source} of routePaths) {
  // A function as the replacement keeps any `$` in the tags from being read as a pattern.
  const html = (await render(path)).fill(template).replace('</head>', () => `${ownFiles(source)}</head>`);
  // `/` goes to the language's folder itself, and `/about` would go to `about/index.html` in it.
  const folder = path === '/' ? out : out + path;
  await mkdir(folder, {recursive: true});
  await writeFile(`${folder}/index.html`, html);
  // Static hosts look for this name when an address is unknown.
  if (path === '/404') await writeFile(`${out}/404.html`, html);
}
for (const [name, content] of dataFiles) await writeFile(`${out}/${name}`, content);
// Both were needed only during the build.
await Promise.all([server, `${out}/.vite`].map((folder) => rm(folder, {recursive: true})));
