/** What a recogniser, the phone's or our own worker, tells about a picture, and how the worker is asked. */

/** In pixels; right and bottom lie just outside. */
export type Box = {left: number; top: number; right: number; bottom: number};

/** The words of one text line share `line`. */
export type RecognizedWord = Box & {line: string | number; text: string};
export type RecognizedCode = Box;

/** Words come in reading order. */
export type PrivacyRecognition = {words: RecognizedWord[]; codes: RecognizedCode[]};

/** The worker, its engine and its model lie at the site root, so that all languages share one copy. */
export const OCR_PATHS = {
  worker: '/privacy-ocr/worker.js',
  engine: '/privacy-ocr/engine.wasm',
  model: '/privacy-ocr/eng.traineddata',
};

export type PrivacyOcrRequest = {
  /** RGBA, rows from top to bottom. */
  pixels: Uint8ClampedArray<ArrayBuffer>;
  width: number;
  height: number;
  /** Spares the reading of words, which takes nearly all of the time. */
  codesOnly: boolean;
};

export type PrivacyOcrReply = PrivacyRecognition | {error: true};
