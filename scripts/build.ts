/** Builds the site into dist/: all ten languages, or those named as arguments. Each is built by a process of its own. */
import {spawn} from 'node:child_process';
import {cp, mkdir, readFile, rm, writeFile} from 'node:fs/promises';
import {pathToFileURL} from 'node:url';
import {build, type Manifest} from 'vite';
import {locales} from '../src/lib/locales.ts';
import {collectLicenses} from './licenses.ts';
import {OCR_WORKER, packagedRootFiles, readPackagedFile} from './site-root.ts';

const locale = process.env.APP_LOCALE;
const wanted = process.argv.length > 2 ? process.argv.slice(2) : locales.map(({slug}) => slug);
await (locale ? buildOne(locale) : buildAll([...wanted]));

async function buildAll(waiting: string[]) {
  await rm('dist', {recursive: true, force: true});
  await copySiteRoot();
  const worker = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const child = spawn(process.execPath, [...process.execArgv, 'scripts/build.ts'], {
        env: {...process.env, APP_LOCALE: next},
        stdio: 'inherit',
      });
      const code = await new Promise((done) => child.on('exit', done));
      if (code !== 0) throw new Error(`The ${next} build failed`);
    }
  };
  await Promise.all([worker(), worker(), worker(), worker()]);
  console.log(`Built ${wanted.join(', ')} in ${process.uptime().toFixed(1)} s`);
}

/** What all languages share: the start page, the icon, the OCR worker, large binary files and the licences. */
async function copySiteRoot() {
  await cp('public', 'dist', {recursive: true});
  await buildOcrWorker();
  await writeFile('dist/licenses.txt', await collectLicenses());
  for (const [address, file] of packagedRootFiles) await writeFile(`dist${address}`, await readPackagedFile(file));
}

function buildOcrWorker() {
  const output = {entryFileNames: OCR_WORKER.address.slice(1)};
  return build({
    configFile: false,
    publicDir: false,
    logLevel: 'error', // it would warn of `fs` and `crypto`, which the engine asks for only under Node
    build: {emptyOutDir: false, rolldownOptions: {input: OCR_WORKER.source, output}},
  });
}

async function buildOne(locale: string) {
  const out = `dist/${locale}`;
  const server = `node_modules/.prerender/${locale}`;
  await Promise.all([
    build({logLevel: 'warn'}),
    build({logLevel: 'warn', build: {ssr: 'src/app/prerender.tsx', outDir: server, manifest: false, minify: false}}),
  ]);
  const {render, routePaths, dataFiles}: typeof import('../src/app/prerender.tsx') = await import(
    pathToFileURL(`${server}/prerender.js`).href
  );
  const template = await readFile(`${out}/index.html`, 'utf8');
  const manifest: Manifest = JSON.parse(await readFile(`${out}/.vite/manifest.json`, 'utf8'));
  const chunks = (key: string, seen = new Set<string>()) => {
    if (!seen.has(key)) {
      seen.add(key);
      for (const next of manifest[key]?.imports ?? []) chunks(next, seen);
    }
    return seen;
  };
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
    const html = (await render(path)).fill(template).replace('</head>', () => `${ownFiles(source)}</head>`);
    const folder = path === '/' ? out : out + path;
    await mkdir(folder, {recursive: true});
    await writeFile(`${folder}/index.html`, html);
    if (path === '/404') await writeFile(`${out}/404.html`, html);
  }
  for (const [name, content] of dataFiles) await writeFile(`${out}/${name}`, content);
  await Promise.all([server, `${out}/.vite`].map((folder) => rm(folder, {recursive: true})));
}
