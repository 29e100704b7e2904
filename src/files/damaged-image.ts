/**
 * Tells a JPEG, PNG or WebP file that ends before its picture does, and a PNG that is damaged within. Browsers show the
 * part that they can read and report no error; asking the file's own structure is the same in every engine and spares a
 * large photo a second decoding.
 */
import {yieldToPage} from '../lib/yield-to-page.ts';

/** False for every other format. What follows a picture's end, such as a phone's motion clip, does no harm. */
export async function isDamagedImage(bytes: Uint8Array) {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  const holds = (text: string, at: number) => [...text].every((sign, i) => bytes[at + i] === sign.charCodeAt(0));
  if (holds('\xff\xd8\xff', 0)) return !hasJpegEnd(view);
  if (holds('\x89PNG', 0)) return !(await isWholePng(view));
  return holds('RIFF', 0) && holds('WEBP', 8) && 8 + view.getUint32(4, true) > bytes.length;
}

// ITU-T T.81, table B.1
const MARKER = 0xff;
const START_OF_SCAN = 0xda;
const END_OF_IMAGE = 0xffd9;

/** The segments before the first scan are stepped over: a thumbnail among them has an end marker of its own. */
function hasJpegEnd(view: DataView) {
  let scan = 2;
  while (scan + 4 <= view.byteLength) {
    const code = view.getUint8(scan + 1);
    if (view.getUint8(scan) !== MARKER || code === MARKER || code === 0)
      scan += 1; // filling, which decoders skip too
    else if (code === START_OF_SCAN) break;
    else scan += 2 + view.getUint16(scan + 2);
  }
  for (let at = view.byteLength - 2; at > scan; at--) {
    if (view.getUint16(at) === END_OF_IMAGE) return true;
  }
  return false;
}

const IDAT = 0x49444154;
const IEND = 0x49454e44;

/** After the signature, each chunk is its length, its type, its data and a checksum (RFC 2083, 3.2). */
async function isWholePng(view: DataView) {
  const checksumOf = startChecksums(view);
  for (let chunk = 8; chunk + 8 <= view.byteLength; chunk += 12 + view.getUint32(chunk)) {
    const type = view.getUint32(chunk + 4);
    if (type === IEND) return true;
    if (type !== IDAT) continue; // browsers do without the other chunks, or report the fault themselves
    const end = chunk + 8 + view.getUint32(chunk);
    if (end + 4 > view.byteLength || (await checksumOf(chunk + 4, end)) !== view.getInt32(end)) return false;
  }
  return false;
}

/** How long the page may have to wait, and how much is done in far less time. */
const MOST_MS = 50;
const PIECE_BYTES = 0x80000;

/** CRC-32 of any part of the file, as in RFC 2083, 15. The largest picture would hold a phone's page for half a second. */
function startChecksums(view: DataView) {
  const table = Int32Array.from({length: 256}, (_, byte) => {
    for (let bit = 0; bit < 8; bit++) byte = (byte >>> 1) ^ (byte & 1 && 0xedb88320);
    return byte;
  });
  const bytes = new Uint8Array(view.buffer, view.byteOffset, view.byteLength);
  let pause = performance.now() + MOST_MS;

  return async (start: number, end: number) => {
    let sum = -1;
    for (let at = start; at < end; ) {
      for (const stop = Math.min(end, at + PIECE_BYTES); at < stop; at++) {
        sum = (sum >>> 8) ^ table[(sum ^ bytes[at]!) & 0xff]!;
      }
      if (performance.now() < pause) continue;
      await yieldToPage();
      pause = performance.now() + MOST_MS;
    }
    return ~sum;
  };
}
