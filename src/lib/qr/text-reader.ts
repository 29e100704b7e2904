/** The page's side of the worker that reads the text of QR codes. */
import type {QrTextAnswer} from '../../workers/qr-text-worker.ts';
import {watchWorker} from '../watch-worker.ts';
import type {Pixels} from './reader.ts';

/** Takes the pixels away from the caller. Gives nothing for a picture without a code; fails with READER_FAILED. */
export type ReadQrText = (image: Pixels) => Promise<string | undefined>;

/** The worker lives until the signal fires. */
export function startQrTextReader(signal: AbortSignal): ReadQrText {
  signal.throwIfAborted();
  const worker = new Worker(new URL('../../workers/qr-text-worker.ts', import.meta.url), {type: 'module'});
  const ended = watchWorker(worker, 'READER_FAILED', signal);

  return async ({data, width, height}) => {
    const {port1, port2} = new MessageChannel();
    worker.postMessage({data, width, height}, [data.buffer, port2]);
    const answered = new Promise<QrTextAnswer>((resolve) => {
      port1.onmessage = (event) => resolve(event.data);
    });
    const answer = await Promise.race([ended, answered]).finally(() => port1.close());
    if (answer.kind === 'failed') throw new Error('READER_FAILED');
    return answer.text;
  };
}
