/**
 * Turns the contents of QR codes into a verified file. It follows whichever sender it saw last: a frame of another
 * session drops what was collected, so that pointing the camera elsewhere is all it takes to start anew.
 */
import {type OpticalFile, parseOpticalEnvelope} from '../../../files/optical/envelope.ts';
import {OpticalFountainDecoder} from '../../../files/optical/fountain.ts';
import {fnv1a32, type OpticalFrameFields, parseOpticalFrame} from '../../../files/optical/frame.ts';
import {yieldToPage} from '../../../lib/yield-to-page.ts';

type OpticalReceiverStatus = {
  /** Blocks that are solved, of `sourceBlocks`. */
  received: number;
  sourceBlocks: number;
  blockBytes: number;
  /** Different frames of this session. */
  validFrames: number;
};

export type OpticalReceiveResult =
  | {kind: 'ignored'}
  | ({kind: 'progress'; isFirstFrame: boolean} & OpticalReceiverStatus)
  | {kind: 'invalid'; reason: 'integrity'}
  | {kind: 'complete'; file: OpticalFile};

export type OpticalFountainReceiver = {
  /** Takes one code at a time: wait for the answer before handing in the next. */
  accept: (bytes: Uint8Array) => Promise<OpticalReceiveResult>;
};

const sessionKey = (frame: OpticalFrameFields) =>
  [
    frame.sessionId,
    frame.blockCount,
    frame.blockBytes,
    frame.totalBytes,
    frame.payloadHash,
    frame.feedbackToken,
    frame.feedbackRelay,
  ].join();

export function createOpticalFountainReceiver(): OpticalFountainReceiver {
  let session: {key: string; decoder: OpticalFountainDecoder} | undefined;
  return {
    async accept(bytes) {
      const frame = parseOpticalFrame(bytes);
      if (!frame) return {kind: 'ignored'};
      const {blockCount, blockBytes, sessionId, totalBytes} = frame;
      const key = sessionKey(frame);
      if (session?.key !== key) {
        session = {key, decoder: new OpticalFountainDecoder(blockCount, blockBytes, sessionId, totalBytes)};
      }
      const {decoder} = session;
      const isFirstFrame = decoder.uniqueFrames === 0;
      await decoder.addFrame(frame.sequence, frame.block, frame.repairBlock);
      const envelope = decoder.assemble();
      if (!envelope) {
        const {solvedCount: received, uniqueFrames: validFrames} = decoder;
        return {kind: 'progress', isFirstFrame, received, sourceBlocks: blockCount, blockBytes, validFrames};
      }

      // Nothing tells which block of a damaged file is the wrong one, so the same stream is then collected afresh.
      session = undefined;
      const file = await verify(envelope, frame.payloadHash);
      return file ? {kind: 'complete', file} : {kind: 'invalid', reason: 'integrity'};
    },
  };
}

/** Each step goes through up to ten megabytes; the page gets its turn between them. */
async function verify(envelope: Uint8Array, payloadHash: number) {
  await yieldToPage();
  if (fnv1a32(envelope) !== payloadHash) return;
  await yieldToPage();
  const file = await parseOpticalEnvelope(envelope);
  await yieldToPage();
  return file;
}
