/**
 * Tells a JPEG, PNG or WebP file that ends before its picture does. Browsers show the half that is there and report
 * no error; asking the file's own structure is the same in every engine and spares a large photo a second decoding.
 */

/** False for every other format. What follows a picture's end, such as a phone's motion clip, does no harm. */
export function isCutOffImage(bytes: Uint8Array) {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  const holds = (text: string, at: number) => [...text].every((sign, i) => bytes[at + i] === sign.charCodeAt(0));
  if (holds('\xff\xd8\xff', 0)) return !hasJpegEnd(view);
  if (holds('\x89PNG', 0)) return !hasPngEnd(view);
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

const IEND = 0x49454e44;

/** After the signature, each chunk is its length, its type, its data and a checksum (RFC 2083, 3.2). */
function hasPngEnd(view: DataView) {
  for (let chunk = 8; chunk + 8 <= view.byteLength; chunk += 12 + view.getUint32(chunk)) {
    if (view.getUint32(chunk + 4) === IEND) return true;
  }
  return false;
}
