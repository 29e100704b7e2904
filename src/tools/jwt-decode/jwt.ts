/** Reads a JSON Web Token in compact form (RFC 7519). The signature is passed on as it is and never verified. */
import {base64UrlToBytes} from '../../lib/base64.ts';
import {ExactNumber, isJsonObject, type JsonObject, readJson, writeJson} from '../../lib/json.ts';
import {decodeUtf8} from '../../lib/utf8.ts';

export type DecodedJwt = {
  header: string;
  payload: string;
  signature: string;
  /** Undefined when the payload has no number as its `exp`. */
  expired: boolean | undefined;
};

/** Unpadded Base64url. A single character left over would hold less than a byte. */
const isSegment = (text: string) => !/[^\w-]/.test(text) && text.length % 4 !== 1;

/** Gives nothing for a text that is no token. `now` is in milliseconds. */
export function decodeJwt(token: string, now = Date.now()): DecodedJwt | undefined {
  const segments = token.trim().split('.');
  if (segments.length !== 3 || !segments.every(isSegment)) return undefined;
  try {
    const [header, payload] = segments.slice(0, 2).map(decodeJwtSegment);
    if (!header || !payload) return undefined;
    return {
      header: writeJson(header, 2),
      payload: writeJson(payload, 2),
      signature: segments[2]!,
      expired: hasExpired(payload, now),
    };
  } catch {
    return undefined;
  }
}

/** Throws unless the segment holds JSON in UTF-8; gives nothing when that is no object. */
function decodeJwtSegment(segment: string) {
  const value = readJson(decodeUtf8(base64UrlToBytes(segment), {byteOrderMark: 'drop'}));
  return isJsonObject(value) ? value : undefined;
}

function hasExpired({exp}: JsonObject, now: number) {
  const seconds = exp instanceof ExactNumber ? Number(exp.source) : exp;
  return typeof seconds === 'number' ? seconds <= now / 1000 : undefined;
}
