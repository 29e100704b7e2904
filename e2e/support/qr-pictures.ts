/** Pictures of QR codes to give to a page, and the text of those that a page draws. */
import {readFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import type {Locator, Page} from '@playwright/test';
import {encodeQR} from 'qr';
import {prepareZXingModule, readBarcodes} from 'zxing-wasm/reader';
import type {PickedFile} from './picking.ts';

const wasm = readFileSync(createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({overrides: {wasmBinary: new Uint8Array(wasm).buffer}});

/** A clean picture, as a messenger passes it on. */
export const qrFile = (text: string): PickedFile => ({
  name: 'code.gif',
  mimeType: 'image/gif',
  buffer: Buffer.from(encodeQR(text, 'gif', {scale: 3, border: 4})),
});

/** For the fake camera. */
export const qrModules = (text: string, version?: number) =>
  Uint8Array.from(encodeQR(text, 'raw', {border: 4, version}).flat(), (isDark) => (isDark ? 0 : 255));

type Look = {
  width?: number;
  ink?: string;
  ground?: string;
  /** Turned, out of focus and compressed. */
  isPhoto?: boolean;
};

/** The code stands in the middle of a picture of four by three. */
export async function paintQr(page: Page, text: string, look: Look): Promise<PickedFile> {
  const mimeType = look.isPhoto ? 'image/jpeg' : 'image/png';
  const address = await page.evaluate(
    ({path, modules, mimeType, width = 400, ink = '#333', ground = '#ccc', isPhoto}) => {
      const canvas = Object.assign(document.createElement('canvas'), {width, height: (width * 3) / 4});
      const context = canvas.getContext('2d')!;
      const module = width / 2 / modules;
      context.fillStyle = ground;
      context.fillRect(0, 0, width, width);
      context.translate(width / 2, canvas.height / 2);
      if (isPhoto) Object.assign(context, {filter: `blur(${module / 5}px)`}).rotate(0.3);
      context.scale(module, module);
      context.translate(-modules / 2, -modules / 2);
      context.fillStyle = ink;
      context.fill(new Path2D(path));
      return canvas.toDataURL(mimeType, 0.6);
    },
    {...outline(text), mimeType, ...look},
  );
  return {name: 'picture', mimeType, buffer: bytesOf(address)};
}

function outline(text: string) {
  const rows = encodeQR(text, 'raw');
  const squares = rows.flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : '')));
  return {path: squares.join(''), modules: rows.length};
}

const bytesOf = (address: string) => Buffer.from(address.split(',')[1]!, 'base64');

/** Reads a PNG file, or the one that an image element shows. */
export async function readQr(picture: Buffer | Locator) {
  const bytes = Buffer.isBuffer(picture) ? picture : bytesOf((await picture.getAttribute('src'))!);
  const [symbol] = await readBarcodes(bytes, {formats: ['QRCode']});
  return Buffer.from(symbol!.bytes).toString();
}
