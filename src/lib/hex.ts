/** Bytes as pairs of hexadecimal digits (RFC 4648, section 8). */

const PAIRS = Array.from({length: 256}, (_, byte) => byte.toString(16).toUpperCase().padStart(2, '0'));

/** Upper case, a space between the bytes: "48 69". */
export const bytesToSpacedHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => PAIRS[byte]).join(' ');

/** Lower case, nothing between the bytes, as digests are written: "2cf2". */
export const bytesToHex = (bytes: Uint8Array) =>
  Array.from(bytes, (byte) => PAIRS[byte])
    .join('')
    .toLowerCase();

/** Takes digits of either case and nothing else. */
export function hexToBytes(hex: string) {
  if (hex.length % 2 || /[^\da-f]/i.test(hex)) throw new Error('INVALID_HEX');
  return new Uint8Array(hex.length / 2).map((_, index) => Number.parseInt(hex.slice(2 * index, 2 * index + 2), 16));
}
