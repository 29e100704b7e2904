import {bytesToSpacedHex, hexToBytes} from '../../lib/hex.ts';
import {decodeUtf8, encodeUtf8} from '../../lib/utf8.ts';

export const encodeHexText = (text: string) => bytesToSpacedHex(encodeUtf8(text, {unpairedSurrogate: 'replace'}));

/** White space may stand anywhere, even within a byte; prefixes and other separators aren't accepted. */
export const decodeHexText = (hex: string) => decodeUtf8(hexToBytes(hex.replace(/\s+/g, '')), {byteOrderMark: 'drop'});
