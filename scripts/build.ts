/**
 * Builds the site: all ten languages, or those named as arguments. Each is built by a process of its own.
 * The last build stays in dist/, and may be served from there, until the new one is whole.
 */
import {spawn} from 'node:child_process';
import {createHash, type Hash} from 'node:crypto';
import {cp, mkdir, readFile, rename, rm, writeFile} from 'node:fs/promises';
import {dirname} from 'node:path';
import {build} from 'vite';
import {locales} from '../src/lib/locales.ts';
import {collectLicenses} from './licenses.ts';
import {NEXT_SITE, OCR_WORKER, packagedRootFiles, readPackagedFile} from './site-root.ts';
import {startPage} from './start-page.ts';

const known = locales.map(({slug}) => slug);
const wanted = process.argv.length > 2 ? [...new Set(process.argv.slice(2))] : known;
const unknown = wanted.filter((slug) => !known.includes(slug));
if (unknown.length) {
  console.error(`There is no language ${unknown.join(', ')}. The languages are ${known.join(', ')}.`);
  process.exit(1);
}

await rm(NEXT_SITE, {recursive: true, force: true});
await buildLanguages(await writeSiteRoot());
await rm('dist', {recursive: true, force: true});
await rename(NEXT_SITE, 'dist');
console.log(`Built ${wanted.join(', ')} in ${process.uptime().toFixed(1)} s`);

/** What all languages share: start page, icon, OCR worker, large binary files, licences. Gives the build's settings. */
async function writeSiteRoot() {
  await cp('public', NEXT_SITE, {recursive: true});
  await writeFile(`${NEXT_SITE}/index.html`, await startPage(wanted));
  await writeFile(`${NEXT_SITE}/licenses.txt`, await collectLicenses());

  // These files keep their names from release to release, so the scripts ask for them with their version.
  const packaged = createHash('sha256');
  for (const [address, file] of packagedRootFiles) {
    const bytes = await readPackagedFile(file);
    packaged.update(bytes);
    await mkdir(dirname(NEXT_SITE + address), {recursive: true});
    await writeFile(NEXT_SITE + address, bytes);
  }
  process.env.APP_PACKAGED_VERSION = versionOf(packaged);
  await buildOcrWorker();
  const worker = createHash('sha256').update(await readFile(NEXT_SITE + OCR_WORKER.address));
  return {APP_OCR_WORKER_VERSION: versionOf(worker), APP_LOCALES: wanted.join()};
}

function versionOf(hash: Hash) {
  return hash.digest('hex').slice(0, 8);
}

function buildOcrWorker() {
  const output = {entryFileNames: OCR_WORKER.address.slice(1)};
  return build({
    configFile: false,
    envPrefix: 'APP_',
    publicDir: false,
    logLevel: 'error', // it would warn of `fs` and `crypto`, which the engine asks for only under Node
    build: {outDir: NEXT_SITE, emptyOutDir: false, rolldownOptions: {input: OCR_WORKER.source, output}},
  });
}

async function buildLanguages(settings: Record<string, string>) {
  const waiting = [...wanted];
  const worker = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const child = spawn(process.execPath, [...process.execArgv, 'scripts/build-language.ts'], {
        env: {...process.env, ...settings, APP_LOCALE: next},
        stdio: 'inherit',
      });
      const code = await new Promise((done) => child.on('exit', done));
      if (code !== 0) throw new Error(`The ${next} build failed`);
    }
  };
  await Promise.all([worker(), worker(), worker(), worker()]);
}
