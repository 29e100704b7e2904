/** Hands the codes that were read to a receiver, one after another, and tells the screen how the file is coming on. */
import type {OpticalFile} from '../../../files/optical/envelope.ts';
import {createOpticalFountainReceiver, type OpticalReceiveResult} from './receiver.ts';

export type Reception = {
  /** Blocks that are solved, of `total`; that is 0 until a frame has told it. */
  received: number;
  total: number;
  /** Different frames a second, and the kilobytes that they carry. */
  effectiveFps: number;
  transferRate: number;
  /** A whole file has just failed its check. */
  isInvalid: boolean;
  file?: OpticalFile;
};

export const NOTHING_RECEIVED: Reception = {received: 0, total: 0, effectiveFps: 0, transferRate: 0, isInvalid: false};

/** Figures that change more often can't be read. */
const FIGURES_INTERVAL_MS = 250;
/** The next good frame follows within milliseconds; the notice stays long enough to be read all the same. */
const INVALID_NOTICE_MS = 6000;

/** Gives the function that takes a code's bytes. Nothing is published after the signal. */
export function startReception(publish: (change: Partial<Reception>) => void, signal: AbortSignal) {
  const receiver = createOpticalFountainReceiver();
  let chain = Promise.resolve();
  let sessionStart = 0;
  let publishedAt = Number.NEGATIVE_INFINITY;
  let invalidAt = Number.NEGATIVE_INFINITY;

  function tell(result: OpticalReceiveResult) {
    if (signal.aborted || result.kind === 'ignored') return;
    if (result.kind === 'complete') return publish({file: result.file});
    const now = performance.now();
    if (result.kind === 'invalid') {
      invalidAt = now;
      return publish({...NOTHING_RECEIVED, isInvalid: true});
    }
    if (result.isFirstFrame) sessionStart = now;
    if (now - publishedAt < FIGURES_INTERVAL_MS) return;
    publishedAt = now;
    const effectiveFps = (1000 * result.validFrames) / Math.max(FIGURES_INTERVAL_MS, now - sessionStart);
    publish({
      received: result.received,
      total: result.sourceBlocks,
      effectiveFps,
      transferRate: (effectiveFps * result.blockBytes) / 1024,
      isInvalid: now - invalidAt < INVALID_NOTICE_MS,
    });
  }

  return (bytes: Uint8Array) => {
    chain = chain
      .then(async () => (signal.aborted ? undefined : tell(await receiver.accept(bytes))))
      .catch(() => tell({kind: 'invalid', reason: 'integrity'}));
    return chain;
  };
}
