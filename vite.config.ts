import {existsSync} from 'node:fs';
import {readFile} from 'node:fs/promises';
import react from '@vitejs/plugin-react';
import {loadEnv, normalizePath, type Plugin} from 'vite';
import {defineConfig} from 'vitest/config';
import {NEXT_SITE, OCR_WORKER, packagedRootFiles, readPackagedFile} from './scripts/site-root.ts';

const locale = loadEnv('', import.meta.dirname, 'APP_').APP_LOCALE || 'en';

/** The dev server renders pages as the build does, so that a difference between page and script shows at once. */
const livePages = (): Plugin => ({
  name: 'live-pages',
  apply: 'serve',
  configureServer: (server) => {
    server.middlewares.use(async (req, res, next) => {
      // The site root's own files stand outside the language's folder.
      const packaged = packagedRootFiles.get(req.url ?? '');
      if (packaged) {
        if (packaged.endsWith('.wasm')) res.setHeader('content-type', 'application/wasm');
        return void res.end(await readPackagedFile(packaged));
      }
      if (req.url === OCR_WORKER.address) req.url = `/${locale}/${OCR_WORKER.source}?worker_file&type=module`;
      else if (req.url !== '/' && existsSync(`public${req.url}`)) req.url = `/${locale}${req.url}`;
      next();
    });
    return () => {
      server.middlewares.use(async (req, res, next) => {
        try {
          const {render, dataFiles} = await server.ssrLoadModule('/src/app/prerender.tsx');
          const data = dataFiles.get(req.url?.slice(1));
          if (data) return void res.setHeader('content-type', 'application/json').end(data);
          if (!req.headers.accept?.includes('text/html')) return next();
          const address = req.originalUrl ?? '/';
          const page = await render(new URL(address, 'http://localhost').pathname);
          const template = await server.transformIndexHtml(address, await readFile('index.html', 'utf8'));
          res.setHeader('content-type', 'text/html').end(page.fill(template));
        } catch (error) {
          next(error);
        }
      });
    };
  },
});

/**
 * Lets `src/lib/library.ts` ask again for what it couldn't load. The entry's imports are the pages, for which the router
 * starts a new document instead.
 */
const repeatableImports = (): Plugin => ({
  name: 'repeatable-imports',
  apply: 'build',
  applyToEnvironment: ({name}) => name === 'client',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      for (const chunk of Object.values(bundle)) {
        if (chunk.type !== 'chunk' || chunk.isEntry) continue;
        let count = 0;
        chunk.code = chunk.code.replace(/import\(`[^`]+(?=`\))/g, (start) => {
          count++;
          return `${start}\${globalThis.importQuery??""}`;
        });
        if (count !== chunk.dynamicImports.length) this.error(`${chunk.name} has an import that can't be repeated`);
      }
    },
  },
});

/**
 * What many pages need together travels as one file, with all it imports; an earlier group has the first pick.
 * A dozen small files weigh more, and so do their names in the table of routes, which every page carries.
 */
const group = (name: string, ...paths: string[]) => ({
  name,
  paths,
  test: (id: string) => paths.some((path) => normalizePath(id).includes(path)),
});
const groups = [
  group(
    'frame',
    ...['AppShell', 'AppErrorScreen', 'FavoriteButton', 'ToolIcon', 'list-memory', 'recent-tools'].map(
      (file) => `src/shell/${file}.`,
    ),
    ...['src/lib/fill-text.', 'src/lib/announce.', 'src/lib/fresh-document.', 'preload-helper', '/react-dom/'],
    ...['src/ui/double-tap.', 'src/ui/use-brought-to-top.'],
  ),
  group('lists', 'src/browser/', 'src/pages/texts/', 'icons/wifi-off.', 'icons/arrow-right.'),
  group(
    'tool-frame',
    ...['src/shell/ToolPageFrame.', 'src/ui/'],
    ...['base64', 'hex', 'utf8', 'yield-to-page'].map((file) => `src/lib/${file}.`),
  ),
  group('text-form', 'src/forms/text-form/', 'src/forms/CopyList.'),
  {...group('icons', 'lucide-react/dist/esm/icons/'), minShareCount: 2},
  group(
    'files',
    ...['FilePicker', 'FileOutputActions', 'SharedImagePicker', 'load-image', 'file-output'].map(
      (file) => `src/files/${file}.`,
    ),
  ),
];

/** A file that has got another name would leave its group without a word, and pages would grow. */
const groupsInUse = (): Plugin => ({
  name: 'groups-in-use',
  apply: (_config, {command, isSsrBuild}) => command === 'build' && !isSsrBuild,
  generateBundle() {
    const ids = [...this.getModuleIds()].map(normalizePath);
    if (!ids.some((id) => id.endsWith('/index.html'))) return; // a journey's harness, which is a few modules only
    for (const path of groups.flatMap(({paths}) => paths)) {
      if (!ids.some((id) => id.includes(path))) this.error(`No module is named ${path}, which a group asks for`);
    }
  },
});

export default defineConfig({
  appType: 'custom',
  base: `/${locale}/`,
  envPrefix: 'APP_',
  plugins: [react(), livePages(), repeatableImports(), groupsInUse()],
  resolve: {alias: [{find: /^#texts\/(.+)$/, replacement: `${import.meta.dirname}/src/$1/texts/${locale}.ts`}]},
  build: {
    outDir: `${NEXT_SITE}/${locale}`,
    emptyOutDir: true,
    manifest: true,
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 1200, // the PDF library and the Chinese dictionaries, which load on demand
    copyPublicDir: false,
    modulePreload: {
      polyfill: false,
      // Firefox and WebKit remember a preload that failed. What comes on demand must stay to be had at the next try.
      resolveDependencies: (_file, files, {hostId}) => (/index[.-]/.test(hostId) ? files : []),
    },
    rolldownOptions: {output: {codeSplitting: {groups: groups.map(({paths: _, ...group}) => group)}}},
  },
  worker: {format: 'es'},
  // Only workers import these. Finding them late, the dev server would reload the page in the middle of a scan.
  optimizeDeps: {include: ['tesseract.js-core/tesseract-core-simd-lstm.js', 'zxing-wasm/reader']},
  test: {include: ['src/**/*.test.{ts,tsx}']},
});
