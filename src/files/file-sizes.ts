/** What a tool takes at most, and how a size is written. Every limit is itself still accepted. */

const MEBIBYTE = 1024 * 1024;

export const MAX_IMAGE_SIZE = 25 * MEBIBYTE;
export const MAX_PDF_SIZE = 50 * MEBIBYTE;
/** All inputs of one operation together, and the largest file that is handed to the phone. */
export const MAX_TOTAL_SIZE = 100 * MEBIBYTE;
export const MAX_IMAGE_PIXELS = 40_000_000;
export const MAX_FILE_COUNT = 20;
export const MAX_PDF_PAGES = 200;

export const totalFileSize = (files: readonly File[]) => files.reduce((sum, {size}) => sum + size, 0);

/** The same in every language: "1.3 KB". */
export function formatBytes(bytes: number) {
  if (bytes < 1024) return `${bytes} B`;
  if (bytes < MEBIBYTE) return `${(bytes / 1024).toFixed(1)} KB`;
  return `${(bytes / MEBIBYTE).toFixed(2)} MB`;
}
