/** Standard Base64 (RFC 4648, section 4) in steps small enough for inputs of any length. */

const STEP = 0x3000; // a multiple of 3, so that the pieces join without padding

export function bytesToBase64(bytes: Uint8Array) {
  let result = '';
  for (let at = 0; at < bytes.length; at += STEP) {
    result += btoa(String.fromCharCode(...bytes.subarray(at, at + STEP)));
  }
  return result;
}

/** Takes what the WHATWG Infra Standard's forgiving decoder takes; throws for anything else. */
export function base64ToBytes(base64: string) {
  const binary = atob(base64);
  return new Uint8Array(binary.length).map((_, index) => binary.charCodeAt(index));
}

/** The alphabet for addresses (RFC 4648, section 5), without padding. */
export const bytesToBase64Url = (bytes: Uint8Array) =>
  bytesToBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

/** Takes the standard alphabet and padding too. */
export const base64UrlToBytes = (text: string) => base64ToBytes(text.replaceAll('-', '+').replaceAll('_', '/'));

/** What follows the comma in "data:image/png;base64,…". */
export const base64OfDataUrl = (address: string) => address.slice(address.indexOf(',') + 1);
