/** Finds the words and QR codes in one picture after another. It is built once for all languages, see `OCR_PATHS`. */
import {makeDarkOnWhite} from '../lib/ocr/dark-on-white.ts';
import type {PrivacyOcrReply, PrivacyOcrRequest, RecognizedCode} from '../lib/ocr/recognition.ts';
import {startWordReader} from '../lib/ocr/word-reader.ts';
import {findQrSymbols, type Pixels, prepareQrReader, type QrCorners} from '../lib/qr/reader.ts';
import {qrReaderWasmUrl} from '../lib/qr/reader-wasm.ts';

const MOST_CODES = 32;
const CODE_MARGIN = 2;

/** Both start with the first request. A start that failed stays failed; the next scan has a new worker. */
let wordReader: ReturnType<typeof startWordReader> | undefined;
let qrReader: Promise<void> | undefined;

async function recognize({pixels, width, height, codesOnly}: PrivacyOcrRequest): Promise<PrivacyOcrReply> {
  wordReader ??= startWordReader();
  const picture = {data: pixels, width, height};
  const prepare = async () => {
    const codes = await findCodes(picture);
    if (codesOnly) return codes;
    makeDarkOnWhite(picture);
    for (const code of codes) erase(code, picture);
    return codes;
  };
  // The first picture is prepared while the engine is still on its way.
  const [readWords, codes] = await Promise.all([wordReader, prepare()]);
  return {words: codesOnly ? [] : readWords(picture), codes};
}

async function findCodes(picture: Pixels) {
  qrReader ??= prepareQrReader(qrReaderWasmUrl());
  await qrReader;
  return (await findQrSymbols(picture, MOST_CODES)).map(({position}) => boxAround(position, picture));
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

/** The engine would spend its time spelling a code's squares. */
function erase({left, top, right, bottom}: RecognizedCode, {data, width}: Pixels) {
  for (let row = top; row < bottom; row++) data.fill(255, 4 * (row * width + left), 4 * (row * width + right));
}

// A failure must never look like a picture with nothing private in it.
addEventListener('message', async ({data}: MessageEvent<PrivacyOcrRequest>) =>
  postMessage(await recognize(data).catch((): PrivacyOcrReply => ({error: true}))),
);
