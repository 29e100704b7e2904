/** The stand-in phone's security module: it holds the keys of message inboxes, each good for one opening. */
import {createDecipheriv, createECDH, type ECDH, hkdfSync} from 'node:crypto';
import type {VokCapsuleFields} from '../../src/files/native/vok-native.ts';

const TAG_BYTES = 16;

const bytes = (text: string) => Buffer.from(text, 'base64url');

export class PhoneKeys {
  private readonly pairs = new Map<string, ECDH>();

  /**
   * These are arrow functions held in fields because Phone copies create, open and delete into its
   * native table, where an ordinary method would lose its `this`. A second call with the same id
   * replaces the earlier pair.
   */
  create = ({id}: {id: string}) => {
    const pair = createECDH('prime256v1');
    this.pairs.set(id, pair);
    return {publicKey: pair.generateKeys('base64url')};
  };

  delete = ({id}: {id: string}) => void this.pairs.delete(id);

  open = ({inboxId, senderPublicKey, salt, iv, ciphertext, expiresAt}: VokCapsuleFields) => {
    const pair = this.pairs.get(inboxId);
    if (!pair) throw new Error('KEY_DESTROYED');
    try {
      const key = hkdfSync('sha256', pair.computeSecret(bytes(senderPublicKey)), bytes(salt), `vok-qr:${inboxId}`, 32);
      const sealed = bytes(ciphertext);
      const cipher = createDecipheriv('aes-256-gcm', Buffer.from(key), bytes(iv));
      // The tag is the last 16 bytes of the ciphertext field. A changed expiry alters the
      // authenticated data, so `final` throws.
      cipher.setAAD(Buffer.from(`${inboxId}:${expiresAt}`)).setAuthTag(sealed.subarray(-TAG_BYTES));
      const message = Buffer.concat([cipher.update(sealed.subarray(0, -TAG_BYTES)), cipher.final()]).toString();
      // Only reached once `final` has accepted the tag, so a failed opening leaves the key in
      // place.
      this.pairs.delete(inboxId);
      return {message};
    } catch {
      throw new Error('DECRYPTION_FAILED');
    }
  };
}
