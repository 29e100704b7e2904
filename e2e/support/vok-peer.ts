/** The other device of a Vok QR exchange, on Node's own cryptography. It shares no code with the app. */
import {createCipheriv, createECDH, hkdfSync, randomBytes} from 'node:crypto';
import {PhoneKeys} from './phone-keys.ts';

export function sealFields(message: string | Buffer, inboxId: string, inboxKey: string, expiresAt: number) {
  const [sender, salt, iv] = [createECDH('prime256v1'), randomBytes(16), randomBytes(12)];
  const senderPublicKey = sender.generateKeys('base64url');
  const key = hkdfSync('sha256', sender.computeSecret(inboxKey, 'base64url'), salt, `vok-qr:${inboxId}`, 32);
  const cipher = createCipheriv('aes-256-gcm', Buffer.from(key), iv).setAAD(Buffer.from(`${inboxId}:${expiresAt}`));
  const ciphertext = Buffer.concat([cipher.update(message), cipher.final(), cipher.getAuthTag()]).toString('base64url');
  return {
    inboxId,
    senderPublicKey,
    salt: salt.toString('base64url'),
    iv: iv.toString('base64url'),
    ciphertext,
    expiresAt,
  };
}

/** The capsule that answers an inbox code. */
export function sealTo(inboxCode: string, message: string | Buffer) {
  const [id, publicKey, expiresAt] = inboxCode.split(':').slice(3);
  return ['vok:m:1', ...Object.values(sealFields(message, id!, publicKey!, Number(expiresAt)))].join(':');
}

/** Puts another text into a field of a code, counted from 1. */
export const withField = (code: string, field: number, text: string | number) =>
  code
    .split(':')
    .with(field - 1, String(text))
    .join(':');

export function peerInbox(expiresAt = Date.now() + 3_600_000) {
  const keys = new PhoneKeys();
  const id = randomBytes(12).toString('base64url');
  const open = (capsule: string) => {
    const [inboxId = '', senderPublicKey = '', salt = '', iv = '', ciphertext = '', expiry] = capsule
      .split(':')
      .slice(3);
    return keys.open({inboxId, senderPublicKey, salt, iv, ciphertext, expiresAt: Number(expiry)}).message;
  };
  return {code: `vok:i:1:${id}:${keys.create({id}).publicKey}:${expiresAt}`, open};
}
