/** Turns a file into an endless row of frames: first its blocks in order, then combinations of them. */

import {randomBytes} from '../../lib/bytes.ts';
import {buildOpticalEnvelope, type OpticalFile} from './envelope.ts';
import {OpticalFountainEncoder} from './fountain.ts';
import {fnv1a32, type OpticalRelay, writeOpticalFrame} from './frame.ts';

/** Fills a QR code that phones still read from a screen. */
const BLOCK_BYTES = 2200;
const MAX_SEQUENCE = 0xffffffff;

export type OpticalFountainSender = {
  sourceBlockCount: number;
  frameAt: (sequence: number) => Uint8Array<ArrayBuffer>;
};

/** Frame numbers are unsigned 32-bit numbers and start again after the last. */
export const nextSequence = (sequence: number) => (sequence === MAX_SEQUENCE ? 0 : sequence + 1);

/** Fails with "INVALID_FILE" when the file can't be sent: its size, name or type. */
export async function createOpticalFountainSender(
  file: OpticalFile,
  relay: OpticalRelay,
): Promise<OpticalFountainSender> {
  const envelope = await buildOpticalEnvelope(file);
  const sessionId = crypto.getRandomValues(new Uint32Array(1))[0] || 1;
  const encoder = new OpticalFountainEncoder(envelope, BLOCK_BYTES, sessionId);
  const session = {
    sessionId,
    blockCount: encoder.blockCount,
    blockBytes: BLOCK_BYTES,
    totalBytes: envelope.length,
    payloadHash: fnv1a32(envelope),
    feedbackToken: randomBytes(16),
    feedbackRelay: relay,
  };
  return {
    sourceBlockCount: encoder.blockCount,
    frameAt: (sequence) => {
      if (!Number.isInteger(sequence) || sequence < 0 || sequence > MAX_SEQUENCE) {
        throw new RangeError('INVALID_FRAME_SEQUENCE');
      }
      const isSource = sequence < encoder.blockCount;
      const block = isSource ? encoder.encodeSourceBlock(sequence) : encoder.encode(sequence);
      return writeOpticalFrame({...session, sequence, repairBlock: isSource ? sequence : undefined, block});
    },
  };
}
