/** Finds the words and QR codes in one picture after another. It is built once for all languages, see `OCR_PATHS`. */
import {makeDarkOnWhite} from '../lib/ocr/dark-on-white.ts';
import type {PrivacyOcrReply, PrivacyOcrRequest, RecognizedCode} from '../lib/ocr/recognition.ts';
import {startWordReader} from '../lib/ocr/word-reader.ts';
import {findQrSymbols, type Pixels, prepareQrReader, type QrCorners} from '../lib/qr/reader.ts';
import {qrReaderWasmUrl} from '../lib/qr/reader-wasm.ts';

const MOST_CODES = 32;
const CODE_MARGIN = 2;

const start = () => Promise.all([startWordReader(), prepareQrReader(qrReaderWasmUrl())]);
/** A start that failed stays failed; the next scan has a new worker. */
let started: ReturnType<typeof start> | undefined;

async function recognize({pixels, width, height, codesOnly}: PrivacyOcrRequest): Promise<PrivacyOcrReply> {
  started ??= start();
  const [readWords] = await started;
  const picture = {data: pixels, width, height};
  const symbols = await findQrSymbols(picture, MOST_CODES);
  const codes = symbols.map(({position}) => boxAround(position, picture));
  if (codesOnly) return {words: [], codes};
  makeDarkOnWhite(picture);
  return {words: readWords(picture), codes};
}

function boxAround(corners: QrCorners, {width, height}: Pixels): RecognizedCode {
  const xs = Object.values(corners).map(({x}) => x);
  const ys = Object.values(corners).map(({y}) => y);
  return {
    left: Math.max(0, Math.floor(Math.min(...xs)) - CODE_MARGIN),
    top: Math.max(0, Math.floor(Math.min(...ys)) - CODE_MARGIN),
    right: Math.min(width, Math.ceil(Math.max(...xs)) + CODE_MARGIN),
    bottom: Math.min(height, Math.ceil(Math.max(...ys)) + CODE_MARGIN),
  };
}

// A failure must never look like a picture with nothing private in it.
addEventListener('message', async ({data}: MessageEvent<PrivacyOcrRequest>) =>
  postMessage(await recognize(data).catch((): PrivacyOcrReply => ({error: true}))),
);
