/**
 * The beautifier misreads two kinds of white space in a selector, and would change what it selects: it drops a line
 * break or a tab before a colon, and it takes the space that ends an escape (`#\31 `) for one between two names.
 */
import css from 'js-beautify/js/src/css/index.js';
import {ESCAPE, STRING_OR_URL} from '../css-syntax.ts';
import {BEAUTIFIER_OPTIONS} from './beautifier.ts';

/** Noncharacters: Unicode keeps those out of texts, for a program's own use. */
const ESCAPE_END = '\uFDEF\uFDD0';
const PIECE = new RegExp(String.raw`/\*[^]*?(?:\*/|$)|${STRING_OR_URL}|(${ESCAPE})|([\t\n\r\f](?=:))`, 'gi');

/** For the styles inside a page, `options` also tell how far they are indented. */
export function beautifyCss(sheet: string, options = BEAUTIFIER_OPTIONS) {
  const guarded = sheet.replace(PIECE, (piece, escaped?: string, gapBeforeColon?: string) => {
    if (escaped) return piece.replace(/^(\\[\da-f]+)\s+$|^(\\) $/i, `$1$2${ESCAPE_END}`);
    return gapBeforeColon ? `${piece} ` : piece;
  });
  return css(guarded, options).replaceAll(ESCAPE_END, ' ');
}
