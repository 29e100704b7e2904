/** The two that can read a tile: the iPhone's own recogniser, and everywhere else our OCR worker. */
import {getVokNativePlatform, recognizePrivacyImage} from '../../../files/native/vok-native.ts';
import {base64OfDataUrl} from '../../../lib/base64.ts';
import {
  OCR_PATHS,
  type PrivacyOcrReply,
  type PrivacyOcrRequest,
  type PrivacyRecognition,
} from '../../../lib/ocr/recognition.ts';
import {watchWorker} from '../../../lib/watch-worker.ts';

export type Recognizer = {
  read(tile: CanvasRenderingContext2D, codesOnly: boolean): Promise<PrivacyRecognition>;
  stop(): void;
};

export const startRecognizer = (signal: AbortSignal) =>
  getVokNativePlatform() === 'ios' ? phoneRecognizer : startOcrWorker(signal);

const JPEG_QUALITY = 0.94;

/** A call to the phone can't be interrupted. */
const phoneRecognizer: Recognizer = {
  async read({canvas}, codesOnly) {
    const address = canvas.toDataURL('image/jpeg', JPEG_QUALITY);
    const {words, codes} = await recognizePrivacyImage(base64OfDataUrl(address));
    return {words: codesOnly ? [] : words, codes};
  },
  stop() {},
};

const workerVersion = import.meta.env.APP_OCR_WORKER_VERSION;
const workerAddress = workerVersion ? `${OCR_PATHS.worker}?${workerVersion}` : OCR_PATHS.worker;

/** Reading rejects with OCR when the worker fails, and at once when the signal fires. */
function startOcrWorker(signal: AbortSignal): Recognizer {
  const worker = new Worker(workerAddress, {type: 'module'});
  const ended = watchWorker(worker, 'OCR', signal);

  return {
    async read(tile, codesOnly) {
      const {data: pixels, width, height} = tile.getImageData(0, 0, tile.canvas.width, tile.canvas.height);
      worker.postMessage({pixels, width, height, codesOnly} satisfies PrivacyOcrRequest, [pixels.buffer]);
      const answered = new Promise<PrivacyOcrReply>((resolve) => {
        worker.onmessage = ({data}) => resolve(data);
      });
      const reply = await Promise.race([answered, ended]);
      if ('error' in reply) throw new Error('OCR');
      return reply;
    },
    stop: () => worker.terminate(),
  };
}
