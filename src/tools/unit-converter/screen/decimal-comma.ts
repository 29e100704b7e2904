import type {InputEvent} from 'react';

/** Without a language: the browser's own. `navigator.language` may be no valid tag, such as "C". */
const writesDecimalComma = (language?: string) => (1.5).toLocaleString(language).includes(',');

/** Typed or pasted text as a number field wants it, if its comma is a decimal sign: "1.234,5" is "1234.5". */
export function withDecimalPoint(text: string, language: string) {
  const [, whole, fraction] = /^([^,]*),([^,.]*)$/.exec(text.trim()) ?? [];
  if (whole === undefined || fraction === undefined) return undefined;
  // Where commas group thousands, only a finished number that can't be grouped so, such as 1,5, says otherwise.
  const mayGroup = !fraction || /^\d{3}(?!\d)/.test(fraction);
  if (mayGroup && !writesDecimalComma(language)) return undefined;
  return `${whole.replace(/[.\s]/g, '')}.${fraction}`;
}

/**
 * A number field follows the browser's language, not the page's. In an English browser it drops a comma without a
 * word, and the German page's 1,5 becomes 15. There the comma is entered as the point that the field knows.
 */
export function keepDecimalComma(event: InputEvent<HTMLInputElement>) {
  const text = withDecimalPoint(event.data ?? '', document.documentElement.lang);
  if (!text || writesDecimalComma()) return;
  event.preventDefault();
  document.execCommand('insertText', false, text); // a number field has no other way to write at its caret
}
