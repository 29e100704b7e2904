/** The compressor counts in thousands of bytes: a file under "200 KB" then passes an upload form that counts either way. */

const KILOBYTE = 1000;
const MEGABYTE = 1000 * KILOBYTE;

export const MAX_TARGET_KILOBYTES = 25_000;

/** The bytes of a limit given in whole kilobytes, or null for any other text. */
export function customTargetBytes(text: string) {
  const kilobytes = Number(text);
  return /^\d+$/.test(text) && kilobytes >= 1 && kilobytes <= MAX_TARGET_KILOBYTES ? kilobytes * KILOBYTE : null;
}

export function formatImageSize(bytes: number) {
  if (bytes < KILOBYTE) return `${bytes} B`;
  if (bytes < MEGABYTE) return `${Number((bytes / KILOBYTE).toFixed(1))} KB`;
  return `${Number((bytes / MEGABYTE).toFixed(2))} MB`;
}

/** `kind` names the label; equal sizes count as a reduction by nothing. */
export const sizeChange = (before: number, after: number) =>
  ({
    kind: after <= before ? 'reduction' : 'increase',
    percent: Math.round(Math.abs(100 * (1 - after / before))),
  }) as const;
