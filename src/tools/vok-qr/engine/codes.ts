/**
 * The two texts that travel between devices as QR codes. Fields are joined by colons, bytes are unpadded Base64url,
 * and fields after the last are ignored:
 *
 *     vok:i:1:id:publicKey:expiresAt                                 the inbox code, from the receiver
 *     vok:m:1:inboxId:senderPublicKey:salt:iv:ciphertext:expiresAt   the capsule, from the sender
 *
 * Parsing checks the form alone. Nothing in either text can be trusted until a capsule has been decrypted.
 */
import type {VokCapsuleFields} from '../../../files/native/vok-native.ts';
import {bytesToBase64Url} from '../../../lib/base64.ts';
import {randomBytes} from '../../../lib/bytes.ts';

const VOK_INBOX_PREFIX = 'vok:i:1';
const VOK_CAPSULE_PREFIX = 'vok:m:1';

const ID_BYTES = 12;

export type VokInboxCode = string;
export type VokCapsule = string;

/** `expiresAt` counts milliseconds since the Unix epoch. */
export type VokInboxFields = {id: string; publicKey: string; expiresAt: number};

export const randomVokId = () => bytesToBase64Url(randomBytes(ID_BYTES));

export const looksLikeVokInbox = (text: string) => text.startsWith(`${VOK_INBOX_PREFIX}:`);

export const looksLikeVokCapsule = (text: string) => text.startsWith(`${VOK_CAPSULE_PREFIX}:`);

export const formatVokInbox = ({id, publicKey, expiresAt}: VokInboxFields): VokInboxCode =>
  [VOK_INBOX_PREFIX, id, publicKey, expiresAt].join(':');

export const formatVokCapsule = ({
  inboxId,
  senderPublicKey,
  salt,
  iv,
  ciphertext,
  expiresAt,
}: VokCapsuleFields): VokCapsule =>
  [VOK_CAPSULE_PREFIX, inboxId, senderPublicKey, salt, iv, ciphertext, expiresAt].join(':');

export function parseVokInbox(text: string): VokInboxFields {
  const [id, publicKey, expiry] = fieldsOf(text);
  const expiresAt = Number(expiry);
  if (!looksLikeVokInbox(text) || !id || !publicKey || !Number.isSafeInteger(expiresAt)) {
    throw new Error('INVALID_INBOX');
  }
  return {id, publicKey, expiresAt};
}

export function parseVokCapsule(text: string, expectedInboxId?: string): VokCapsuleFields {
  const [inboxId, senderPublicKey, salt, iv, ciphertext, expiry] = fieldsOf(text);
  const expiresAt = Number(expiry);
  const isComplete = inboxId && senderPublicKey && salt && iv && ciphertext;
  if (!looksLikeVokCapsule(text) || !isComplete || !Number.isSafeInteger(expiresAt)) throw new Error('INVALID_CAPSULE');
  if (expectedInboxId !== undefined && inboxId !== expectedInboxId) throw new Error('WRONG_INBOX');
  return {inboxId, senderPublicKey, salt, iv, ciphertext, expiresAt};
}

const fieldsOf = (text: string) => text.split(':').slice(3);
