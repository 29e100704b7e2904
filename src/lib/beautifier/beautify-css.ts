/**
 * The beautifier would change what some selectors select: it drops a line break or a tab before a colon, it takes the
 * space that ends an escape (`#\31 `) for one between two names, and it gives a comment inside `.a.b` its own line.
 */
import css from 'js-beautify/js/src/css/index.js';
import {ESCAPE, STRING_OR_URL} from '../css-syntax.ts';
import {BEAUTIFIER_OPTIONS} from './beautifier.ts';

/** Noncharacters: Unicode keeps those out of texts, for a program's own use. */
const ESCAPE_END = '\uFDEF\uFDD0';
const INNER_COMMENT = '\uFDEF\uFDD2';
const PIECE = new RegExp(
  String.raw`(?<=[\w\])-])(/\*[^*]*\*/)(?=[.#:[])|/\*[^]*?(?:\*/|$)|${STRING_OR_URL}|(${ESCAPE})|([\t\n\r\f](?=:))`,
  'gi',
);

/** For the styles inside a page, `options` also tell how far they are indented. */
export function beautifyCss(sheet: string, options = BEAUTIFIER_OPTIONS) {
  const innerComments: string[] = [];
  const guarded = sheet.replace(PIECE, (piece, comment?: string, escaped?: string, gapBeforeColon?: string) => {
    if (comment) {
      innerComments.push(comment);
      return INNER_COMMENT;
    }
    if (escaped) return piece.replace(/^(\\[\da-f]+)\s+$|^(\\) $/i, `$1$2${ESCAPE_END}`);
    return gapBeforeColon ? `${piece} ` : piece;
  });
  return css(guarded, options)
    .replaceAll(ESCAPE_END, ' ')
    .replaceAll(INNER_COMMENT, () => innerComments.shift()!);
}
