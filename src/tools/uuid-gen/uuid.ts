/** Random UUIDs (version 4 of RFC 4122), always from the platform's secure source. */

import {randomBytes} from '../../lib/bytes.ts';
import {bytesToHex} from '../../lib/hex.ts';

const formatters = {
  default: (uuid: string) => uuid,
  'no-dash': (uuid: string) => uuid.replaceAll('-', ''),
  upper: (uuid: string) => uuid.toUpperCase(),
};

export type UuidFormat = keyof typeof formatters;
export const uuidFormats = Object.keys(formatters) as UuidFormat[];

/** Older web views lack it, and so does every page that isn't served securely. */
export const hasRandomUuid = () => typeof crypto.randomUUID === 'function';

export const generateUuids = (count: number, format: UuidFormat) =>
  Array.from({length: count}, () => formatters[format](hasRandomUuid() ? crypto.randomUUID() : uuidFromRandomBytes()));

/** RFC 4122, section 4.4: all bits are random but the six that tell version and variant. */
function uuidFromRandomBytes() {
  const bytes = randomBytes(16);
  bytes[6] = (bytes[6]! & 0x0f) | 0x40;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const digits = bytesToHex(bytes);
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
