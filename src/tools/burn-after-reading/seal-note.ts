/**
 * Seals a note under a fresh pickup code. The web service's pickup page undoes exactly this, so nothing here may change
 * alone. The code has 49 bits and the note's id is a plain digest of it: whoever holds a request and can afford to try
 * all codes can open the note.
 */
import {bytesToBase64Url} from '../../lib/base64.ts';
import {randomBytes} from '../../lib/bytes.ts';
import {encodeUtf8} from '../../lib/utf8.ts';

type OneTimeNotePayload = {version: 1; byteLength: number; ciphertext: string; iv: string; salt: string};
export type OneTimeNoteRequest = {id: string; payload: OneTimeNotePayload};

/** Without I, L, O, U, 0 and 1, which are misread when a code is typed by hand. */
const ALPHABET = 'ABCDEFGHJKMNPQRSTVWXYZ23456789';
const CODE_LENGTH = 10;
/** Bytes from here on are skipped; they would favour the alphabet's first symbols. */
const FAIR_BYTE_LIMIT = 256 - (256 % ALPHABET.length);
const KEY_ITERATIONS = 150_000;

/** `code` is written as people see it, "ABCDE-FGHJK"; key and id are made from it without the hyphen. */
export async function sealNote(note: Uint8Array<ArrayBuffer>): Promise<{code: string; request: OneTimeNoteRequest}> {
  const code = drawPickupCode();
  const salt = randomBytes(16);
  const iv = randomBytes(12);
  const [key, id] = await Promise.all([
    deriveNoteKey(code, salt),
    crypto.subtle.digest('SHA-256', encodeUtf8(`burn-note:${code}`)),
  ]);
  const ciphertext = await crypto.subtle.encrypt({name: 'AES-GCM', iv}, key, note);
  const payload: OneTimeNotePayload = {
    version: 1,
    byteLength: note.length,
    ciphertext: bytesToBase64Url(new Uint8Array(ciphertext)),
    iv: bytesToBase64Url(iv),
    salt: bytesToBase64Url(salt),
  };
  return {code: `${code.slice(0, 5)}-${code.slice(5)}`, request: {id: bytesToBase64Url(new Uint8Array(id)), payload}};
}

function drawPickupCode() {
  let code = '';
  while (code.length < CODE_LENGTH) {
    for (const byte of randomBytes(CODE_LENGTH)) {
      if (byte < FAIR_BYTE_LIMIT) code += ALPHABET[byte % ALPHABET.length];
    }
  }
  return code.slice(0, CODE_LENGTH);
}

async function deriveNoteKey(code: string, salt: BufferSource) {
  const material = await crypto.subtle.importKey('raw', encodeUtf8(code), 'PBKDF2', false, ['deriveKey']);
  const derivation = {name: 'PBKDF2', hash: 'SHA-256', salt, iterations: KEY_ITERATIONS};
  return crypto.subtle.deriveKey(derivation, material, {name: 'AES-GCM', length: 256}, false, ['encrypt']);
}
