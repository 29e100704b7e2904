/**
 * The file envelope of an optical transfer: one byte string that holds a file's name, media type, length, digest and
 * content. The fountain code cuts it into blocks. Devices with other versions of the app read it, so the layout is
 * fixed; all integers are little-endian:
 *
 *   0 magic "OFF2" · 4 name length (2) · 6 type length (2) · 8 file size (4) · 12 SHA-256 of the file (32) ·
 *   44 name, type (both UTF-8), file
 */

import {decodeUtf8} from '../../lib/utf8.ts';
import {yieldToPage} from '../../lib/yield-to-page.ts';
import {MAX_SENT_NAME_BYTES, withoutDirectionControls} from '../file-names.ts';

export type OpticalFile = {name: string; type: string; bytes: Uint8Array<ArrayBuffer>};

export const MAX_OPTICAL_FILE_BYTES = 10 * 1024 * 1024;

const MAGIC = 0x3246464f;
const HEADER_BYTES = 44;
const DIGEST_OFFSET = 12;
const MAX_TYPE_BYTES = 160;
const DEFAULT_TYPE = 'application/octet-stream';

// biome-ignore lint/suspicious/noControlCharactersInRegex: names with control characters are what this refuses.
const FORBIDDEN_IN_NAME = /[\u0000-\u001f"<>:/\\|?*]/;

/** The receiver saves the file under this name, so it must be no path. */
const isFileName = (name: string) =>
  name.trim() !== '' && name !== '.' && name !== '..' && !FORBIDDEN_IN_NAME.test(name);

const isFileSize = (size: number) => size > 0 && size <= MAX_OPTICAL_FILE_BYTES;

const digestOf = async (bytes: Uint8Array<ArrayBuffer>) => new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));

/** Fails with "INVALID_FILE" when the receiver would refuse the file. */
export async function buildOpticalEnvelope(file: OpticalFile): Promise<Uint8Array<ArrayBuffer>> {
  const name = new TextEncoder().encode(file.name);
  const type = new TextEncoder().encode(file.type || DEFAULT_TYPE);
  const isValid =
    isFileName(file.name) &&
    name.length <= MAX_SENT_NAME_BYTES &&
    type.length <= MAX_TYPE_BYTES &&
    isFileSize(file.bytes.length);
  if (!isValid) throw new Error('INVALID_FILE');

  const envelope = new Uint8Array(HEADER_BYTES + name.length + type.length + file.bytes.length);
  const header = new DataView(envelope.buffer);
  header.setUint32(0, MAGIC, true);
  header.setUint16(4, name.length, true);
  header.setUint16(6, type.length, true);
  header.setUint32(8, file.bytes.length, true);
  envelope.set(await digestOf(file.bytes), DIGEST_OFFSET);
  envelope.set(name, HEADER_BYTES);
  envelope.set(type, HEADER_BYTES + name.length);
  envelope.set(file.bytes, HEADER_BYTES + name.length + type.length);
  return envelope;
}

/** Answers undefined for anything but an undamaged envelope. The page gets a turn between copying and hashing. */
export async function parseOpticalEnvelope(envelope: Uint8Array): Promise<OpticalFile | undefined> {
  if (envelope.length < HEADER_BYTES) return;
  const header = new DataView(envelope.buffer, envelope.byteOffset, HEADER_BYTES);
  const nameLength = header.getUint16(4, true);
  const typeLength = header.getUint16(6, true);
  const fileSize = header.getUint32(8, true);
  const typeOffset = HEADER_BYTES + nameLength;
  const fileOffset = typeOffset + typeLength;
  const isWellFormed =
    header.getUint32(0, true) === MAGIC &&
    nameLength > 0 &&
    nameLength <= MAX_SENT_NAME_BYTES &&
    typeLength <= MAX_TYPE_BYTES &&
    isFileSize(fileSize) &&
    fileOffset + fileSize === envelope.length;
  if (!isWellFormed) return;

  try {
    const textAt = (start: number, end: number) => decodeUtf8(envelope.subarray(start, end), {byteOrderMark: 'drop'});
    const name = withoutDirectionControls(textAt(HEADER_BYTES, typeOffset));
    const type = textAt(typeOffset, fileOffset) || DEFAULT_TYPE;
    if (!isFileName(name)) return;
    const bytes = new Uint8Array(envelope.subarray(fileOffset));
    await yieldToPage();
    const digest = await digestOf(bytes);
    return digest.every((byte, index) => byte === envelope[DIGEST_OFFSET + index]) ? {name, type, bytes} : undefined;
  } catch {
    return;
  }
}
