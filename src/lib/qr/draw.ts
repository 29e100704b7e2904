/** Draws a text as a QR code that can be saved and sent on. */
import {encodeQR} from 'qr';
import {base64OfDataUrl, base64ToBytes} from '../base64.ts';
import {createCanvas, fillWhite, releaseCanvas} from '../canvas.ts';

const QUIET_ZONE = 2;

/**
 * Gives the data address of a square PNG picture, or throws when the text is too long for any QR code. Every module
 * gets the same whole number of pixels, and what is left over becomes margin: a dense code that is stretched to the
 * exact width often can't be read.
 */
export function drawQrCode(text: string, {width, dark}: {width: number; dark: string}) {
  const rows = encodeQR(text, 'raw', {ecc: 'medium', border: QUIET_ZONE});
  const module = Math.floor(width / rows.length);
  const margin = Math.floor((width - module * rows.length) / 2);
  const context = createCanvas({width, height: width}, {willReadFrequently: true});
  try {
    fillWhite(context);
    context.fillStyle = dark;
    for (const [y, row] of rows.entries()) {
      for (const [x, isDark] of row.entries()) {
        if (isDark) context.fillRect(margin + x * module, margin + y * module, module, module);
      }
    }
    return context.canvas.toDataURL('image/png');
  } finally {
    releaseCanvas(context.canvas);
  }
}

/** The file behind an address that `drawQrCode` gave. */
export const qrCodeBlob = (address: string) => new Blob([base64ToBytes(base64OfDataUrl(address))], {type: 'image/png'});
