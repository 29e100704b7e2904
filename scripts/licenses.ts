/**
 * The notices of other people's code and data that the site ships. They follow the lock file, since the bundler's own
 * list misses what only a worker imports; so they also name a few packages that no page ends up using.
 */
import {readdir, readFile} from 'node:fs/promises';

type LockedPackage = {version: string; license?: string; dev?: boolean; devOptional?: boolean; optional?: boolean};

const RULE = '='.repeat(80);

/** Kept by hand: the work inside a package, often compiled into its WebAssembly, that has no file of its own there. */
const EMBEDDED_NOTICES = 'scripts/embedded-notices.txt';

export async function collectLicenses() {
  const lock: {packages: Record<string, LockedPackage>} = JSON.parse(await readFile('package-lock.json', 'utf8'));
  const shipped = Object.entries(lock.packages).filter(
    ([folder, {dev, devOptional, optional}]) => folder && !dev && !devOptional && !optional,
  );
  const notices = await Promise.all(shipped.map(([folder, entry]) => noticeOf(folder, entry)));
  const embedded = await readFile(EMBEDDED_NOTICES, 'utf8');
  return ['Quorvane contains the following work of others.', ...notices, embedded].join('\n\n');
}

/** Work that a package has taken over lies in folders of its own, with their notices. */
async function noticeOf(folder: string, {version, license}: LockedPackage) {
  const files = (await readdir(folder, {recursive: true, withFileTypes: true}))
    .filter((file) => file.isFile() && /licen[cs]e|notice/i.test(file.name))
    .map(({parentPath, name}) => `${parentPath}/${name}`)
    .filter((path) => !path.slice(folder.length).includes('/node_modules/'));
  const texts = await Promise.all(files.sort().map(async (path) => (await readFile(path, 'utf8')).trim()));
  return [`${RULE}\n${folder.split('node_modules/').at(-1)} ${version}: ${license}`, ...texts].join('\n\n');
}
