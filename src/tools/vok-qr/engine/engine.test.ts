import {afterEach, expect, test, vi} from 'vitest';
import {peerInbox, sealTo, withField} from '../../../../e2e/support/vok-peer.ts';
import {VokQrEngine} from './engine.ts';
import {memoryVault} from './memory-vault.ts';

const NOW = 1_800_000_000_000;
const LONGEST = '密'.repeat(300);

afterEach(() => vi.restoreAllMocks());

async function receiver() {
  const vault = memoryVault();
  const engine = new VokQrEngine(vault, () => NOW);
  return {vault, engine, ...(await engine.createInbox())};
}

test.each([' Grüße\n🔥 ', LONGEST])('messages go to another implementation and come from it', async (message) => {
  const {engine, id, payload} = await receiver();
  expect(payload).toMatch(/^vok:i:1:[\w-]{16}:[\w-]{87}:1800086400000$/);
  expect(await engine.openCapsule(` ${sealTo(payload, message)}:later\n`, id)).toBe(message);

  const peer = peerInbox(NOW); // valid to its last millisecond
  const capsule = await engine.createCapsule(`${peer.code}\n`, message);
  expect(peer.open(capsule)).toBe(message);
  const again = (await engine.createCapsule(peer.code, message)).split(':');
  expect(capsule.split(':').filter((field) => !again.includes(field))).toHaveLength(4); // key, salt, nonce, ciphertext
});

const inbox = peerInbox(NOW).code;

test.each([
  [withField(inbox, 3, 2), 'a', 'INVALID_INBOX'],
  [withField(inbox, 4, ''), 'a', 'INVALID_INBOX'],
  [withField(inbox, 6, 1.5), 'a', 'INVALID_INBOX'],
  [inbox.replace(/:\d+$/, ''), 'a', 'INVALID_INBOX'],
  [withField(inbox, 6, ''), 'a', 'INBOX_EXPIRED'],
  [withField(inbox, 6, NOW - 1), 'a', 'INBOX_EXPIRED'],
  [inbox, ' \n', 'INVALID_MESSAGE_LENGTH'],
  [inbox, `${LONGEST}a`, 'INVALID_MESSAGE_LENGTH'],
])('sealing is refused: %#', async (code, message, failure) => {
  await expect((await receiver()).engine.createCapsule(code, message)).rejects.toThrow(failure);
});

test('a key that is no point of the curve never reaches the platform', async () => {
  const {engine} = await receiver();
  const importKey = vi.spyOn(crypto.subtle, 'importKey');
  const point = Buffer.from(inbox.split(':')[4]!, 'base64url');
  const compressed = point.subarray(0, 33).with(0, 2);
  for (const key of [point.with(64, point[64]! ^ 1), point.with(0, 6), compressed]) {
    await expect(
      engine.createCapsule(withField(inbox, 5, Buffer.from(key).toString('base64url')), 'a'),
    ).rejects.toThrow();
  }
  expect(importKey).not.toHaveBeenCalled();
});

test.each<[string, (inboxCode: string) => string, string]>([
  ['a longer life', (code) => withField(sealTo(code, 'a'), 9, NOW * 2), 'DECRYPTION_FAILED'],
  ['another ciphertext', (code) => withField(sealTo(code, 'a'), 8, 'A'.repeat(23)), 'DECRYPTION_FAILED'],
  ['a salt that is no Base64', (code) => withField(sealTo(code, 'a'), 6, '!'), 'DECRYPTION_FAILED'],
  ['bytes that are no text', (code) => sealTo(code, Buffer.of(0xff)), 'DECRYPTION_FAILED'],
  ['a blank message', (code) => sealTo(code, ' '), 'INVALID_MESSAGE_LENGTH'],
  ['an overlong message', (code) => sealTo(code, `${LONGEST}a`), 'INVALID_MESSAGE_LENGTH'],
  ['a past expiry', (code) => sealTo(withField(code, 6, NOW - 1), 'a'), 'CAPSULE_EXPIRED'],
  ['another inbox', () => sealTo(inbox, 'a'), 'WRONG_INBOX'],
  ['another inbox and no expiry', () => withField(sealTo(inbox, 'a'), 9, 'x'), 'INVALID_CAPSULE'],
])('a capsule with %s fails and leaves the key, which then opens one message', async (_, forge, failure) => {
  const {engine, id, payload} = await receiver();
  await expect(engine.openCapsule(forge(payload), id)).rejects.toThrow(failure);
  expect(await engine.openCapsule(sealTo(payload, 'first'), id)).toBe('first');
  await expect(engine.openCapsule(sealTo(payload, 'second'), id)).rejects.toThrow('KEY_DESTROYED');
});

test('no message is given while its key could not be burned', async () => {
  const {engine, vault, payload} = await receiver();
  vi.spyOn(vault, 'consume').mockRejectedValueOnce(new Error('disk full')).mockResolvedValueOnce(false);
  await expect(engine.openCapsule(sealTo(payload, 'a'))).rejects.toThrow('DECRYPTION_FAILED');
  await expect(engine.openCapsule(sealTo(payload, 'a'))).rejects.toThrow('KEY_DESTROYED');
});

test('a phone that answers without a key has made no inbox', async () => {
  const phone = {createInboxKey: async () => '', openCapsule: async () => '', deleteInboxKey: async () => {}};
  await expect(new VokQrEngine(memoryVault(), undefined, phone).createInbox()).rejects.toThrow('NATIVE_FAILURE');
});
