/** Time-based one-time codes (RFC 6238). Nothing is kept between two calls, least of all the key. */
import {decodeBase32Secret} from './base32-secret.ts';

/** From an algorithm's name in a URI to the name that people and Web Crypto know. */
export const TOTP_HASHES = {SHA1: 'SHA-1', SHA256: 'SHA-256', SHA512: 'SHA-512'} as const;

export type TotpAlgorithm = keyof typeof TOTP_HASHES;

/** `period` is in seconds. */
export type TotpSettings = {algorithm: TotpAlgorithm; digits: 6 | 8; period: number};

export type TotpConfig = TotpSettings & {secret: string; label: string; issuer: string};

/** `time` is in milliseconds since the Unix epoch. */
export async function computeTotp({secret, algorithm, digits, period}: TotpConfig, time = Date.now()) {
  if (!globalThis.crypto?.subtle) throw new Error('WEB_CRYPTO_UNAVAILABLE');
  const counter = new DataView(new ArrayBuffer(8));
  counter.setBigUint64(0, BigInt(Math.floor(time / 1000 / period)));
  const hmac = {name: 'HMAC', hash: TOTP_HASHES[algorithm]};
  const key = await crypto.subtle.importKey('raw', decodeBase32Secret(secret), hmac, false, ['sign']);
  const mac = new DataView(await crypto.subtle.sign('HMAC', key, counter));
  // Dynamic truncation, RFC 4226, section 5.3.
  const offset = mac.getUint8(mac.byteLength - 1) & 0x0f;
  const value = mac.getUint32(offset) & 0x7fffffff;
  return String(value % 10 ** digits).padStart(digits, '0');
}

/** Runs from the whole period down to 1. */
export const secondsLeft = (period: number, time: number) => period - (Math.floor(time / 1000) % period);

/** In two halves, "316 057"; dots stand in for a code that is not there yet. */
export function formatTotpCode(code: string | undefined, digits: number) {
  const shown = code || '•'.repeat(digits);
  return `${shown.slice(0, digits / 2)} ${shown.slice(digits / 2)}`;
}
