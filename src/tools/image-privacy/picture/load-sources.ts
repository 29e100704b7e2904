/** Decodes the picked files one after another, and stops at the first that the editor can't hold. */
import {
  MAX_FILE_COUNT,
  MAX_IMAGE_PIXELS,
  MAX_IMAGE_SIZE,
  MAX_TOTAL_SIZE,
  totalFileSize,
} from '../../../files/file-sizes.ts';
import {errorCode} from '../../../lib/error-code.ts';
import type {EditorSource} from './stitch-layout.ts';

const MAX_TOTAL_PIXELS = 48_000_000;

/** Rejects with LIMIT, DECODE or the decoder's own failure. */
export async function loadSources(
  files: readonly File[],
  decode: (file: File) => Promise<HTMLImageElement>,
  signal: AbortSignal,
) {
  const isTooMuch =
    files.length > MAX_FILE_COUNT ||
    files.some(({size}) => size > MAX_IMAGE_SIZE) ||
    totalFileSize(files) > MAX_TOTAL_SIZE;
  if (isTooMuch) throw new Error('LIMIT');

  const sources: EditorSource[] = [];
  let totalPixels = 0;
  for (const [id, file] of files.entries()) {
    const image = await decode(file);
    signal.throwIfAborted();
    const pixels = image.naturalWidth * image.naturalHeight;
    if (pixels === 0) throw new Error('DECODE');
    totalPixels += pixels;
    if (pixels > MAX_IMAGE_PIXELS || totalPixels > MAX_TOTAL_PIXELS) throw new Error('LIMIT');
    sources.push({id, name: file.name, image, top: 0, bottom: 0});
  }
  return sources;
}

/** The phone's decoder has codes of its own for it. */
export const isOverCapacity = (failure: unknown) => /^LIMIT$|PIXEL|TOO_LARGE/.test(errorCode(failure));
