/** Strict UTF-8: what is ill-formed on either side throws instead of becoming a replacement character. */

const encoder = new TextEncoder();
const decoder = new TextDecoder('utf-8', {fatal: true, ignoreBOM: true});

export function encodeUtf8(text: string) {
  if (!text.isWellFormed()) throw new Error('UNPAIRED_SURROGATE');
  return encoder.encode(text);
}

/** A leading byte order mark stays in the text. */
export const decodeUtf8 = (bytes: Uint8Array) => decoder.decode(bytes);
