/** Hands files to a page's file input. Megabytes sent as a buffer take many seconds, so large files go other ways. */
import {mkdir, writeFile} from 'node:fs/promises';
import {dirname} from 'node:path';
import {type Locator, type Page, test} from '@playwright/test';

export type PickedFile = {
  name: string;
  mimeType: string;
  buffer: Buffer;
  /** For trying a limit: the page fills the file up to this many bytes with zeros. */
  size?: number;
};

/** A page stands for its only file input. */
const inputOf = (target: Page | Locator) => ('goto' in target ? target.locator('input[type=file]') : target);

export async function pick(target: Page | Locator, ...files: PickedFile[]) {
  if (!files.some(({size}) => size)) return inputOf(target).setInputFiles(files);
  const packed = files.map(({buffer, ...file}) => ({size: buffer.length, ...file, base64: buffer.toString('base64')}));
  await inputOf(target).evaluate((input: HTMLInputElement, packed) => {
    const transfer = new DataTransfer();
    for (const {name, mimeType, base64, size} of packed) {
      const bytes = new Uint8Array(size);
      bytes.set(Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)));
      transfer.items.add(new File([bytes], name, {type: mimeType}));
    }
    input.files = transfer.files;
    input.dispatchEvent(new Event('change', {bubbles: true}));
  }, packed);
}

/** For large files whose every byte counts. The browser takes each one's type from its name. */
export async function pickFromDisk(target: Page | Locator, ...files: Pick<PickedFile, 'name' | 'buffer'>[]) {
  const paths = files.map(async ({name, buffer}) => {
    const path = test.info().outputPath('picked', name);
    await mkdir(dirname(path), {recursive: true});
    await writeFile(path, buffer);
    return path;
  });
  await inputOf(target).setInputFiles(await Promise.all(paths));
}
