/** Percent-encoding of one component of an address: "/", "?" and "&" are encoded too, and "+" is no space. */

/** Throws for an unpaired surrogate. */
export const encodeUrlText = (text: string) => encodeURIComponent(text);

/** Throws for a malformed escape and for escaped bytes that aren't UTF-8. */
export const decodeUrlText = (encoded: string) => decodeURIComponent(encoded);
