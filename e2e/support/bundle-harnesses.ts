/** Bundles the modules of `e2e/harness` once, before the first journey. Nothing of them is written to the site. */
import {readdir} from 'node:fs/promises';
import {join, parse} from 'node:path';

const root = join(import.meta.dirname, '../..');

export const HARNESS_BASE = '/en/harness/';
export const HARNESS_ENTRY = 'harness.js';

export const bundleFolderOf = (module: string) => join(root, 'node_modules/.harness', parse(module).name);

export default async function bundleHarnesses() {
  const {build} = await import('vite'); // not at the top: every worker reads this file for its constants
  const folder = join(root, 'e2e/harness');
  // Files named `open-…` are the journeys' side of a harness.
  const modules = (await readdir(folder)).filter((name) => /^(?!open-).+\.tsx?$/.test(name));
  const bundles = modules.map((module) =>
    build({
      root,
      base: HARNESS_BASE,
      logLevel: 'error',
      build: {
        outDir: bundleFolderOf(module),
        manifest: false,
        rolldownOptions: {
          input: join(folder, module),
          preserveEntrySignatures: 'strict',
          output: {entryFileNames: HARNESS_ENTRY},
        },
      },
    }),
  );
  await Promise.all(bundles);
}
