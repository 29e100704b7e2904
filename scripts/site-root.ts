/** Files of the site root that come from packages, by their address: too large to commit, or to ship ten times. */
import {readFile} from 'node:fs/promises';
import {gunzipSync} from 'node:zlib';
import {OCR_PATHS} from '../src/lib/ocr/recognition.ts';
import {QR_READER_WASM_PATH} from '../src/lib/qr/reader-wasm.ts';

/** Where a build grows. It becomes dist/ once it is whole. */
export const NEXT_SITE = 'dist-next';

export const packagedRootFiles = new Map([
  [QR_READER_WASM_PATH, 'node_modules/zxing-wasm/dist/reader/zxing_reader.wasm'],
  [OCR_PATHS.engine, 'node_modules/tesseract.js-core/tesseract-core-simd-lstm.wasm'],
  [OCR_PATHS.model, 'node_modules/@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz'],
]);

export async function readPackagedFile(file: string) {
  const bytes = await readFile(file);
  return file.endsWith('.gz') ? gunzipSync(bytes) : bytes;
}

/** It has no texts, so one build of it serves all languages. */
export const OCR_WORKER = {address: OCR_PATHS.worker, source: 'src/workers/privacy-ocr-worker.ts'};
