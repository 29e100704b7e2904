/**
 * Takes `otpauth://host/path?query#fragment` apart. Not with the URL class: older web views give it no host for a scheme
 * they don't know, and every valid key would be refused.
 */

export const isOtpauthUri = (text: string) => /^\s*otpauth:\/\//i.test(text);

/** `path` is still percent-encoded and has lost its leading slashes. Throws INVALID_URI. */
export function splitOtpauthUri(uri: string) {
  const unwrapped = uri.trim().replace(/[\t\n\r]/g, '');
  const pieces = /^otpauth:\/\/([\w.-]*)(?=[/?#]|$)\/*([^?#]*)([^#]*)/i.exec(unwrapped);
  if (!pieces) throw new Error('INVALID_URI');
  const [, host = '', path = '', query = ''] = pieces;
  return {host: host.toLowerCase(), path, parameters: new URLSearchParams(query)};
}

/** "ACME:alice" names an issuer and an account; a colon at the very start belongs to the account. */
export function splitTotpLabel(text: string) {
  const label = text.trim();
  const colon = label.indexOf(':');
  if (colon < 1) return {issuer: '', label};
  return {issuer: label.slice(0, colon).trim(), label: label.slice(colon + 1).trim()};
}
