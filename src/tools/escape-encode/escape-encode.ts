/**
 * The percent escapes of old scripts (ECMA-262, Annex B): code units by their own value, as %E4 or %u4F60, and not as
 * UTF-8 bytes. The platform's functions are deprecated for addresses, but they are the definition of this format.
 */

export const legacyEscape = (text: string) => escape(text);

/** Malformed escapes stay as they are. Escaped text holds no white space, so any around it came with the paste. */
export const legacyUnescape = (escaped: string) => unescape(escaped.trim());
