import type {InputEvent} from 'react';

/** Without a language: the browser's own. `navigator.language` may be no valid tag, such as "C". */
const writesDecimalComma = (language?: string) => (1.5).toLocaleString(language).includes(',');

/**
 * A number field follows the browser's language, not the page's. In an English browser it drops the comma typed on
 * the German page without a word, and 1,5 becomes 15. There the comma is entered as the point that the field knows.
 */
export function keepDecimalComma(event: InputEvent<HTMLInputElement>) {
  if (event.data !== ',') return;
  if (!writesDecimalComma(document.documentElement.lang) || writesDecimalComma()) return;
  event.preventDefault();
  document.execCommand('insertText', false, '.'); // a number field has no other way to write at its caret
}
