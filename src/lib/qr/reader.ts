/** The QR reader. For workers only: the pages' content policy lets no WebAssembly run. */
import {prepareZXingModule, type ReaderOptions, readBarcodes} from 'zxing-wasm/reader';
import type {Point} from '../canvas.ts';

/** RGBA, rows from top to bottom. */
export type Pixels = Pick<ImageData, 'data' | 'width' | 'height'>;

export type QrCorners = Record<'topLeft' | 'topRight' | 'bottomLeft' | 'bottomRight', Point>;

/** `bytes` are the symbol's content as it stands, not read as a text. */
export type QrSymbol = {bytes: Uint8Array<ArrayBuffer>; position: QrCorners};

/** One dark symbol on a light ground, mirrored or not: each further search would cost camera frames. */
const CAMERA_OPTIONS: ReaderOptions = {
  formats: ['QRCode'],
  maxNumberOfSymbols: 1,
  tryHarder: true,
  tryRotate: false,
  tryInvert: false,
  tryDownscale: false,
};

/** Ends after a first read, so that the first real picture doesn't wait for the reader to load. */
export async function prepareQrReader(wasmUrl: string) {
  // Left to itself, the package would fetch its WebAssembly file from a public host.
  const locateFile = (file: string, prefix: string) => (file.endsWith('.wasm') ? wasmUrl : prefix + file);
  prepareZXingModule({overrides: {locateFile}});
  await readQrSymbol({data: new Uint8ClampedArray(8 * 8 * 4), width: 8, height: 8});
}

export async function readQrSymbol(image: Pixels): Promise<QrSymbol | undefined> {
  const results = await readBarcodes(image as ImageData, CAMERA_OPTIONS);
  const found = results.find(({isValid, bytes}) => isValid && bytes.length > 0);
  return found && {bytes: new Uint8Array(found.bytes), position: found.position};
}

/** The texts and places of up to `most` symbols in any picture, dark on light or light on dark. */
export async function findQrSymbols(image: Pixels, most: number) {
  // The default mode would spell control characters out, as "<LF>".
  const options: ReaderOptions = {formats: ['QRCode'], maxNumberOfSymbols: most, textMode: 'Plain'};
  const results = await readBarcodes(image as ImageData, options);
  // Damaged symbols are left out. An invalid result is how the reader tells that it has failed itself.
  if (results.some(({isValid}) => !isValid)) throw new Error('READER_FAILED');
  return results.map(({text, position}) => ({text, position}));
}
