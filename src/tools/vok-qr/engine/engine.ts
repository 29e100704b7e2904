/**
 * The three steps of an exchange: the receiver creates an inbox, the sender seals a capsule to it, the receiver opens
 * that once. On a phone the native side holds the inbox's key and opens the capsule; in a browser the vault holds it.
 * Failures are errors whose message is a code.
 */
import type {VokCapsuleFields} from '../../../files/native/vok-native.ts';
import {decodeUtf8, encodeUtf8} from '../../../lib/utf8.ts';
import {generateVokKeyPair, seal, unseal} from './cipher.ts';
import {formatVokCapsule, formatVokInbox, parseVokCapsule, parseVokInbox, randomVokId} from './codes.ts';
import type {VokKeyVault} from './key-vault.ts';

/** In UTF-8. A capsule of this size is a QR code of version 31, about the densest that a camera reads off a screen. */
export const VOK_MESSAGE_MAX_BYTES = 900;
export const VOK_INBOX_LIFETIME_MS = 24 * 60 * 60 * 1000;

/** Owns a key from its making to its end: `openCapsule` burns it when it succeeds. */
export type VokReceiverKeyProvider = {
  createInboxKey(id: string, expiresAt: number): Promise<string>;
  openCapsule(capsule: VokCapsuleFields): Promise<string>;
  deleteInboxKey(id: string): Promise<void>;
};

const encodeMessage = (message: string) => encodeUtf8(message, {unpairedSurrogate: 'replace'});

export const countMessageBytes = (message: string) => encodeMessage(message).length;

export const isValidMessage = (message: string, bytes = countMessageBytes(message)) =>
  message.trim() !== '' && bytes <= VOK_MESSAGE_MAX_BYTES;

export class VokQrEngine {
  constructor(
    private readonly vault: Pick<VokKeyVault, 'get' | 'put' | 'consume' | 'delete'>,
    readonly now = () => Date.now(),
    private readonly receiverKeyProvider?: VokReceiverKeyProvider,
  ) {}

  async createInbox() {
    const id = randomVokId();
    const expiresAt = this.now() + VOK_INBOX_LIFETIME_MS;
    const publicKey = await (this.receiverKeyProvider?.createInboxKey(id, expiresAt) ?? this.createVaultKey(id));
    if (!publicKey) throw new Error('NATIVE_FAILURE'); // or the code would go out, and no sender could use it
    return {id, expiresAt, payload: formatVokInbox({id, publicKey, expiresAt})};
  }

  async createCapsule(inboxCode: string, message: string) {
    const inbox = parseVokInbox(inboxCode.trim());
    if (inbox.expiresAt < this.now()) throw new Error('INBOX_EXPIRED');
    if (!isValidMessage(message)) throw new Error('INVALID_MESSAGE_LENGTH');
    return formatVokCapsule(await seal(encodeMessage(message), inbox));
  }

  async openCapsule(capsuleText: string, expectedInboxId?: string) {
    const capsule = parseVokCapsule(capsuleText.trim(), expectedInboxId);
    if (capsule.expiresAt < this.now()) throw new Error('CAPSULE_EXPIRED');
    if (!this.receiverKeyProvider) return this.openWithVaultKey(capsule);
    const message = await this.receiverKeyProvider.openCapsule(capsule);
    if (!isValidMessage(message)) throw new Error('INVALID_MESSAGE_LENGTH');
    return message;
  }

  /** Succeeds when the key is gone already, too. */
  destroyInbox(id: string) {
    return this.receiverKeyProvider?.deleteInboxKey(id) ?? this.vault.delete(id);
  }

  private async createVaultKey(id: string) {
    const {privateKey, publicKey} = await generateVokKeyPair();
    await this.vault.put(id, privateKey);
    return publicKey;
  }

  /** The burn comes last: a forged capsule must not cost the key, and no message leaves here while its key exists. */
  private async openWithVaultKey(capsule: VokCapsuleFields) {
    const record = await this.vault.get(capsule.inboxId);
    if (!record) throw new Error('KEY_DESTROYED');
    const {message, bytes} = await decrypt(capsule, record.key).catch(failDecryption);
    if (!isValidMessage(message, bytes)) throw new Error('INVALID_MESSAGE_LENGTH');
    const isBurned = await this.vault.consume(capsule.inboxId, record.token).catch(failDecryption);
    if (!isBurned) throw new Error('KEY_DESTROYED');
    return message;
  }
}

async function decrypt(capsule: VokCapsuleFields, inboxKey: CryptoKey) {
  const plaintext = await unseal(capsule, inboxKey);
  return {message: decodeUtf8(plaintext, {byteOrderMark: 'drop'}), bytes: plaintext.length};
}

function failDecryption(cause: unknown): never {
  throw new Error('DECRYPTION_FAILED', {cause});
}
