/**
 * The frame of an optical transfer: a header and one block of the envelope, the whole content of one QR code.
 * Devices with other versions of the app read it, so the layout is fixed; all integers are little-endian:
 *
 *   0 magic "OF2", 4 · 4 session (4) · 8 sequence (4) · 12 block count (2) · 14 block bytes (2) ·
 *   16 envelope length (4) · 20 hash of the envelope (4) · 24 hash of the payload (4) · 28 token (16) · 44 relay (1) ·
 *   45 source block, or 65535 for a combination (2) · 47 payload
 *
 * Token and relay name a channel back to the sender that nothing opens; they only help to tell sessions apart.
 */

import {MAX_OPTICAL_FILE_BYTES} from './envelope.ts';

export type OpticalRelay = 'cn' | 'global';

export type OpticalFrameFields = {
  sessionId: number;
  sequence: number;
  blockCount: number;
  blockBytes: number;
  totalBytes: number;
  payloadHash: number;
  feedbackToken: Uint8Array;
  feedbackRelay: OpticalRelay;
  /** The source block that the payload is; undefined when it combines several. */
  repairBlock: number | undefined;
  block: Uint8Array;
};

const MAGIC = 0x0432464f;
const HEADER_BYTES = 47;
const TOKEN_OFFSET = 28;
const TOKEN_END = 44;
const COMBINATION = 0xffff;
const MIN_BLOCK_BYTES = 256;
const MAX_BLOCK_BYTES = 2200;
const MIN_TOTAL_BYTES = 44;
const MAX_TOTAL_BYTES = MAX_OPTICAL_FILE_BYTES + 512;
const relayCodes: Record<OpticalRelay, number> = {cn: 1, global: 2};

/** FNV-1a with 32 bits: quick, and enough to notice damage; the file itself is checked by SHA-256. */
export function fnv1a32(bytes: Uint8Array) {
  let hash = 0x811c9dc5;
  for (let index = 0; index < bytes.length; index++) hash = Math.imul(hash ^ bytes[index]!, 0x01000193);
  return hash >>> 0;
}

export function writeOpticalFrame(fields: OpticalFrameFields): Uint8Array<ArrayBuffer> {
  const frame = new Uint8Array(HEADER_BYTES + fields.block.length);
  const header = new DataView(frame.buffer);
  header.setUint32(0, MAGIC, true);
  header.setUint32(4, fields.sessionId, true);
  header.setUint32(8, fields.sequence, true);
  header.setUint16(12, fields.blockCount, true);
  header.setUint16(14, fields.blockBytes, true);
  header.setUint32(16, fields.totalBytes, true);
  header.setUint32(20, fields.payloadHash, true);
  header.setUint32(24, fnv1a32(fields.block), true);
  frame.set(fields.feedbackToken, TOKEN_OFFSET);
  header.setUint8(TOKEN_END, relayCodes[fields.feedbackRelay]);
  header.setUint16(45, fields.repairBlock ?? COMBINATION, true);
  frame.set(fields.block, HEADER_BYTES);
  return frame;
}

/** Answers undefined for anything but an undamaged frame: a camera sees many other codes. */
export function parseOpticalFrame(frame: Uint8Array): OpticalFrameFields | undefined {
  if (frame.length <= HEADER_BYTES) return;
  const header = new DataView(frame.buffer, frame.byteOffset, HEADER_BYTES);
  if (header.getUint32(0, true) !== MAGIC) return;
  const sessionId = header.getUint32(4, true);
  const blockCount = header.getUint16(12, true);
  const blockBytes = header.getUint16(14, true);
  const totalBytes = header.getUint32(16, true);
  const feedbackToken = frame.subarray(TOKEN_OFFSET, TOKEN_END);
  const relayCode = header.getUint8(TOKEN_END);
  const sourceBlock = header.getUint16(45, true);
  const block = frame.subarray(HEADER_BYTES);
  const isValid =
    sessionId > 0 &&
    blockCount > 0 &&
    blockBytes >= MIN_BLOCK_BYTES &&
    blockBytes <= MAX_BLOCK_BYTES &&
    blockBytes % 4 === 0 &&
    totalBytes >= MIN_TOTAL_BYTES &&
    totalBytes <= MAX_TOTAL_BYTES &&
    blockCount === Math.ceil(totalBytes / blockBytes) &&
    block.length === blockBytes &&
    feedbackToken.some(Boolean) &&
    Object.values(relayCodes).includes(relayCode) &&
    (sourceBlock === COMBINATION || sourceBlock < blockCount) &&
    fnv1a32(block) === header.getUint32(24, true);
  if (!isValid) return;

  return {
    sessionId,
    sequence: header.getUint32(8, true),
    blockCount,
    blockBytes,
    totalBytes,
    payloadHash: header.getUint32(20, true),
    feedbackToken,
    feedbackRelay: relayCode === relayCodes.cn ? 'cn' : 'global',
    repairBlock: sourceBlock === COMBINATION ? undefined : sourceBlock,
    block,
  };
}
