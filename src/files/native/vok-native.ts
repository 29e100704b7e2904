/**
 * The app's side of `VokNative`, the plugin of the phone's shell. This file fixes the contract with the native side.
 * In a plain browser the shell answers "web" and nothing here may be called but the queries.
 */
import {Capacitor, type PluginListenerHandle, registerPlugin} from '@capacitor/core';
import type {PrivacyRecognition} from '../../lib/ocr/recognition.ts';

type VokNativePlugin = {
  /** Opens a session, which `finishFileShare` or `cancelFileShare` ends. The size is that of all pieces together. */
  beginFileShare(file: {filename: string; size: number; mimeType?: string}): Promise<{sessionId: string}>;
  /** Takes the next bytes of the file. Each piece is Base64 of its own. */
  appendFileShareChunk(piece: {sessionId: string; data: string}): Promise<void>;
  /** Shows the share sheet, or offers to save; answers when the user is done with it. */
  finishFileShare(choice: {sessionId: string; destination?: 'save'}): Promise<{completed: boolean}>;
  /** Discards all that is kept for the session. */
  cancelFileShare(session: {sessionId: string}): Promise<void>;
  /** Turns the HEIF image handed over into one that the web view shows. It stays until the session is cancelled. */
  decodeHeifImage(session: {sessionId: string}): Promise<{uri: string}>;
  getStatus(): Promise<VokNativeStatus>;
  shareLink(link: {url: string; kind?: 'tool'; title?: string}): Promise<void>;
  /** Android only: keeps the screen out of screenshots, recordings and the list of recent apps. */
  setProtectionEnabled(protection: {enabled: boolean}): Promise<void>;
  /** Makes a P-256 key pair that the device holds; the public key is its uncompressed point in unpadded Base64url. */
  createInboxKey(key: {id: string; expiresAt: number}): Promise<{publicKey: string}>;
  /** Opens a message and destroys the key of its inbox. Fails with KEY_DESTROYED, DECRYPTION_FAILED or NATIVE_FAILURE. */
  openCapsule(capsule: VokCapsuleFields): Promise<{message: string}>;
  /** Succeeds without such a key, too. */
  deleteInboxKey(key: {id: string}): Promise<void>;
  /** iOS only: finds words and QR codes in a JPEG, given as Base64. */
  detectPrivacy(picture: {image: string}): Promise<PrivacyRecognition>;

  addListener(event: 'appBackgrounded' | 'screenshotTaken', handler: () => void): Promise<PluginListenerHandle>;
  addListener(
    event: 'screenCaptureChanged',
    handler: (change: {isCaptured: boolean}) => void,
  ): Promise<PluginListenerHandle>;
};

export type VokNativeStatus = {
  /** The screen is being recorded, mirrored or sent to another one. */
  isCaptured: boolean;
  /** iOS: keys lie in the Secure Enclave, not only in the device's keychain. */
  secureEnclaveAvailable: boolean;
};

/** A sealed message; the texts are unpadded Base64url, the time is in milliseconds. */
export type VokCapsuleFields = {
  inboxId: string;
  senderPublicKey: string;
  salt: string;
  iv: string;
  ciphertext: string;
  expiresAt: number;
};

export type PhonePlatform = 'ios' | 'android';

export const vokNative = registerPlugin<VokNativePlugin>('VokNative');

export function getVokNativePlatform(): PhonePlatform | undefined {
  const platform = Capacitor.getPlatform();
  return platform === 'ios' || platform === 'android' ? platform : undefined;
}

export const isVokNativeAvailable = () => getVokNativePlatform() !== undefined;

/** Whether this shell can take files; an older one may lack the plugin. */
export const canHandOverFiles = () => isVokNativeAvailable() && Capacitor.isPluginAvailable('VokNative');

/** Messages can be received everywhere: in a browser its own key vault stands in for the phone's. */
export const isVokReceiveAvailable = () => true;

export const getVokNativeStatus = async () => (isVokNativeAvailable() ? vokNative.getStatus() : undefined);

export const shareOneTimeSecret = (url: string) => vokNative.shareLink({url});

/** Opens the phone's share sheet for a tool's web address, under the page's title. */
export async function sharePublicToolLink(url: string) {
  const title = globalThis.document?.title.trim();
  await vokNative.shareLink({url, kind: 'tool', ...(title && {title})});
}

export const recognizePrivacyImage = (image: string) => vokNative.detectPrivacy({image});

/** Lets the phone hold the keys of message inboxes. */
export class NativeReceiverKeyProvider {
  async createInboxKey(id: string, expiresAt: number) {
    return (await vokNative.createInboxKey({id, expiresAt})).publicKey;
  }

  async openCapsule(capsule: VokCapsuleFields) {
    return (await vokNative.openCapsule(capsule)).message;
  }

  async deleteInboxKey(id: string) {
    await vokNative.deleteInboxKey({id});
  }
}
