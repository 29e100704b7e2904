/** Secret keys as services hand them out: Base32 (RFC 4648, section 6) in any case, grouped at will, padded or not. */

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const MIN_SYMBOLS = 8;

export const normalizeBase32Secret = (text: string) =>
  text
    .toUpperCase()
    .replace(/[\s-]/g, '')
    .replace(/(?<!=)=+$/, ''); // looking behind keeps a long run of "=" from being tried at each of its signs

/** Bits that fill no last byte are dropped unseen. Throws SECRET_TOO_SHORT or INVALID_BASE32. */
export function decodeBase32Secret(text: string) {
  const symbols = normalizeBase32Secret(text);
  if (symbols.length < MIN_SYMBOLS) throw new Error('SECRET_TOO_SHORT');
  if (/[^A-Z2-7]/.test(symbols)) throw new Error('INVALID_BASE32');
  const bytes: number[] = [];
  let waiting = 0;
  let waitingBits = 0;
  for (const symbol of symbols) {
    waiting = (waiting << 5) | ALPHABET.indexOf(symbol);
    waitingBits += 5;
    if (waitingBits < 8) continue;
    waitingBits -= 8;
    bytes.push(waiting >> waitingBits);
    waiting &= (1 << waitingBits) - 1;
  }
  return Uint8Array.from(bytes);
}
