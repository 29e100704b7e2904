import {base64ToBytes, bytesToBase64} from '../../lib/base64.ts';
import {decodeUtf8, encodeUtf8} from '../../lib/utf8.ts';

export const encodeBase64Text = (text: string) => bytesToBase64(encodeUtf8(text));

/** Line breaks and missing padding are forgiven; the URL-safe alphabet isn't accepted. */
export const decodeBase64Text = (base64: string) => decodeUtf8(base64ToBytes(base64.trim()));
