/** Finds a Chromium for the browser tests; run by itself, it installs one where there is none. */
import {execFileSync} from 'node:child_process';
import {accessSync, constants, existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import {pathToFileURL} from 'node:url';
import {chromium} from '@playwright/test';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/**
 * Gives the first executable file of that name in the order of PATH, or undefined.
 */
function onPath(name: string) {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find((file) => {
      try {
        // Throws instead of answering no, hence the `try`.
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

/** `CHROMIUM` names one outright. */
export function findBrowser() {
  // With `||` an empty `CHROMIUM` counts as unset. The order of `names` outranks that of the
  // folders in PATH.
  const installed = process.env.CHROMIUM || names.map(onPath).find(Boolean);
  return installed ?? (existsSync(chromium.executablePath()) ? chromium.executablePath() : undefined);
}

function install() {
  const run = (command: string, ...args: string[]) => execFileSync(command, args, {stdio: 'inherit'});
  // Installing by apt needs root; `getuid` doesn't exist on Windows.
  if (onPath('apt-get') && process.getuid?.() === 0) {
    run('apt-get', 'update');
    run('apt-get', 'install', '--yes', 'chromium');
  } else {
    run(process.execPath, 'node_modules/@playwright/test/cli.js', 'install', 'chromium');
  }
}

// True only when this script is started directly, so importing `findBrowser` never installs
// anything.
if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href && !findBrowser()) install();
