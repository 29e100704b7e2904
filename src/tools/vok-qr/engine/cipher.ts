/**
 * All the cryptography of a message: ECDH on P-256 between the inbox's key and a key made for this one message, then
 * HKDF-SHA-256 (RFC 5869), then AES-256-GCM. No private key can be extracted. The sender is not authenticated: whoever
 * has seen an inbox code can write to it.
 */
import type {VokCapsuleFields} from '../../../files/native/vok-native.ts';
import {base64UrlToBytes, bytesToBase64Url} from '../../../lib/base64.ts';
import {randomBytes} from '../../../lib/bytes.ts';
import type {VokInboxFields} from './codes.ts';

type Bytes = Uint8Array<ArrayBuffer>;

const ECDH = {name: 'ECDH', namedCurve: 'P-256'};
const KEY_BITS = 256;
const SALT_BYTES = 16;
const NONCE_BYTES = 12;

/** P-256 is y² = x³ − 3x + B modulo P (NIST SP 800-186, section 3.2.1.3). */
const P = 0xffffffff00000001000000000000000000000000ffffffffffffffffffffffffn;
const B = 0x5ac635d8aa3a93e7b3ebbd55769886bc651d06b0cc53b0f63bce3c3e27d2604bn;

const utf8 = (text: string) => new TextEncoder().encode(text);

export async function generateVokKeyPair() {
  const {privateKey, publicKey} = await crypto.subtle.generateKey(ECDH, false, ['deriveBits']);
  return {privateKey, publicKey: bytesToBase64Url(new Uint8Array(await crypto.subtle.exportKey('raw', publicKey)))};
}

export async function seal(plaintext: Bytes, {id, publicKey, expiresAt}: VokInboxFields): Promise<VokCapsuleFields> {
  const inboxKey = await importPublicKey(publicKey);
  const sender = await generateVokKeyPair();
  const salt = randomBytes(SALT_BYTES);
  const iv = randomBytes(NONCE_BYTES);
  const key = await deriveVokMessageKey(sender.privateKey, inboxKey, salt, id);
  const additionalData = vokAdditionalData(id, expiresAt);
  const ciphertext = await crypto.subtle.encrypt({name: 'AES-GCM', iv, additionalData}, key, plaintext);
  return {
    inboxId: id,
    senderPublicKey: sender.publicKey,
    salt: bytesToBase64Url(salt),
    iv: bytesToBase64Url(iv),
    ciphertext: bytesToBase64Url(new Uint8Array(ciphertext)),
    expiresAt,
  };
}

/** Fails when any field of the capsule was altered. */
export async function unseal(capsule: VokCapsuleFields, inboxKey: CryptoKey) {
  const senderKey = await importPublicKey(capsule.senderPublicKey);
  const key = await deriveVokMessageKey(inboxKey, senderKey, base64UrlToBytes(capsule.salt), capsule.inboxId);
  const additionalData = vokAdditionalData(capsule.inboxId, capsule.expiresAt);
  const algorithm = {name: 'AES-GCM', iv: base64UrlToBytes(capsule.iv), additionalData};
  return new Uint8Array(await crypto.subtle.decrypt(algorithm, key, base64UrlToBytes(capsule.ciphertext)));
}

/** Binds a capsule to its inbox and its expiry, so that neither can be changed on the way. */
const vokAdditionalData = (inboxId: string, expiresAt: number) => utf8(`${inboxId}:${expiresAt}`);

async function deriveVokMessageKey(privateKey: CryptoKey, publicKey: CryptoKey, salt: Bytes, inboxId: string) {
  const secret = await crypto.subtle.deriveBits({name: 'ECDH', public: publicKey}, privateKey, KEY_BITS);
  return crypto.subtle.deriveKey(
    {name: 'HKDF', hash: 'SHA-256', salt, info: utf8(`vok-qr:${inboxId}`)},
    await crypto.subtle.importKey('raw', secret, 'HKDF', false, ['deriveKey']),
    {name: 'AES-GCM', length: KEY_BITS},
    false,
    ['encrypt', 'decrypt'],
  );
}

/** Some WebKit builds derive from a point that is not on the curve, and such points can give a private key away. */
function importPublicKey(text: string) {
  const point = base64UrlToBytes(text);
  if (!isP256Point(point)) throw new Error('NOT_A_P256_POINT');
  return crypto.subtle.importKey('raw', point, ECDH, false, []);
}

/** Only the uncompressed form counts: the byte 4, then x and y in 32 bytes each (SEC 1, section 2.3.3). */
function isP256Point(point: Bytes) {
  if (point.length !== 65 || point[0] !== 4) return false;
  const toNumber = (bytes: Bytes) => bytes.reduce((sum, byte) => sum * 256n + BigInt(byte), 0n);
  const [x, y] = [toNumber(point.subarray(1, 33)), toNumber(point.subarray(33))];
  return x < P && y < P && (y ** 2n - (x ** 3n - 3n * x + B)) % P === 0n;
}
