/**
 * Text to UTF-8 and back. Ill-formed bytes always throw instead of becoming replacement characters; what callers
 * disagree on, unpaired surrogates and the byte order mark, is theirs to choose.
 */

type EncodeOptions = {
  /** `replace` writes it as U+FFFD. */
  unpairedSurrogate?: 'refuse' | 'replace';
};

type DecodeOptions = {
  /** Concerns only a mark at the very start; further on it is a character like any other. */
  byteOrderMark?: 'keep' | 'drop';
};

export function encodeUtf8(text: string, {unpairedSurrogate = 'refuse'}: EncodeOptions = {}) {
  if (unpairedSurrogate === 'refuse' && !text.isWellFormed()) throw new Error('UNPAIRED_SURROGATE');
  return new TextEncoder().encode(text);
}

export const decodeUtf8 = (bytes: Uint8Array, {byteOrderMark = 'keep'}: DecodeOptions = {}) =>
  new TextDecoder('utf-8', {fatal: true, ignoreBOM: byteOrderMark === 'keep'}).decode(bytes);
