/** The digests (FIPS 180-4) of a text's UTF-8 bytes. Nothing is trimmed or normalised first. */
import {bytesToHex} from '../../lib/hex.ts';
import {encodeUtf8} from '../../lib/utf8.ts';

const HASH_ALGORITHMS = ['SHA-1', 'SHA-256', 'SHA-384', 'SHA-512'] as const;

type HashAlgorithm = (typeof HASH_ALGORITHMS)[number];

export type Digest = {algorithm: HashAlgorithm; hex: string};

export const computeDigests = (text: string): Promise<Digest[]> =>
  Promise.all(HASH_ALGORITHMS.map(async (algorithm) => ({algorithm, hex: await digestHex(algorithm, text)})));

async function digestHex(algorithm: HashAlgorithm, text: string) {
  const digest = await crypto.subtle.digest(algorithm, encodeUtf8(text, {unpairedSurrogate: 'replace'}));
  return bytesToHex(new Uint8Array(digest));
}
