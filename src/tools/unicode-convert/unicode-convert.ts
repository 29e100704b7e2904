/** An escape stands for one UTF-16 code unit: an emoji takes two, and an unpaired surrogate survives both ways. */

export const encodeUnicodeEscapes = (text: string) =>
  text.replace(/./gs, (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, '0')}`);

/** Whatever isn't exactly such an escape stays as it is. */
export const decodeUnicodeEscapes = (text: string) =>
  text.replace(/\\u([\da-fA-F]{4})/g, (_, digits) => String.fromCharCode(Number.parseInt(digits, 16)));
