/** Draws one frame as a QR code, one pixel per module. */
import {encodeQR} from 'qr';

export type OpticalQrRaster = {pixels: Uint8ClampedArray<ArrayBuffer>; size: number};

const WHITE = 0xffffffff;
const BLACK = 0xff000000;

/**
 * A quiet zone of two modules leaves the code as much of the screen as readers allow, and a fixed mask spares the
 * search for the best of eight. The picture is transposed, as all senders of these frames draw it; readers take
 * mirrored codes too.
 */
export function createOpticalQrRaster(frame: Uint8Array): OpticalQrRaster {
  const rows = encodeQR('', 'raw', {ecc: 'low', encoding: 'byte', mask: 4, border: 2, textEncoder: () => frame});
  const size = rows.length;
  const pixels = new Uint32Array(size * size);
  for (let y = 0; y < size; y++) {
    const row = rows[y]!;
    for (let x = 0; x < size; x++) pixels[x * size + y] = row[x] ? BLACK : WHITE;
  }
  return {pixels: new Uint8ClampedArray(pixels.buffer), size};
}
