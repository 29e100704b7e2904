import {bytesToSpacedHex} from '../../lib/hex.ts';
import {decodeUtf8, encodeUtf8} from '../../lib/utf8.ts';

export const encodeUtf8ByteList = (text: string) => bytesToSpacedHex(encodeUtf8(text, {unpairedSurrogate: 'replace'}));

/** Takes bytes as source code lists them: "48 69", "0x48, 0x69". */
export function decodeUtf8ByteList(list: string) {
  const tokens = list.trim().split(/[\s,]+/);
  return decodeUtf8(Uint8Array.from(tokens, readByte), {byteOrderMark: 'drop'});
}

function readByte(token: string) {
  // `parseInt` alone would make a byte, and so a wrong character, of "148", "-1" and "4g".
  if (!/^\+?(0x)?0*[\da-f]{1,2}$/i.test(token)) throw new Error('INVALID_BYTE');
  return Number.parseInt(token, 16);
}
