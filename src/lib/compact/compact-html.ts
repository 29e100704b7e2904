/** Only the white space inside tags changes: between them it may count, depending on styles that we can't see. */
import {Scanner} from './scanner.ts';

const TEXT = /[^<]+/y;
const DOCTYPE = /<!doctype[ \t\f\r\n]+html[ \t\f\r\n]*>/iy;
const COMMENT = /<!--(?!-?>)(?:(?!--)[\s\S])*-?-->/y;
const TAG_START = /<\/?[a-z][a-z\d:-]*/iy;
const SPACE = /[ \t\f\r\n]+/y;
const TAG_END = /\/?>/y;
const ATTRIBUTE = /[^ \t\f\r\n"'<>/=]+(?:[ \t\f\r\n]*=[ \t\f\r\n]*(?:"[^"]*"|'[^']*'|[^ \t\f\r\n"'=<>`]+))?/y;

/** What looks like a tag inside these is text. */
const RAW_TEXT_TAG = /^<\/?(?:script|style|textarea|title|xmp|iframe|noembed|noframes|noscript|plaintext)$/i;

/** Undefined where the text holds something that isn't understood. */
export function compactHtml(text: string) {
  const scanner = new Scanner(text);
  let result = '';
  while (!scanner.isDone) {
    const piece = scanner.take(TEXT) || scanner.take(DOCTYPE) || scanner.take(COMMENT) || compactTag(scanner);
    if (!piece) return undefined;
    result += piece;
  }
  return result;
}

function compactTag(scanner: Scanner) {
  let tag = scanner.take(TAG_START);
  if (!tag || RAW_TEXT_TAG.test(tag)) return undefined;
  for (;;) {
    const space = scanner.take(SPACE);
    const end = scanner.take(TAG_END);
    const next = end || (space && scanner.take(ATTRIBUTE));
    if (!next) return undefined;
    // A space stays before "/>", where the slash would become part of an unquoted value.
    if (/[\f\r\n]/.test(space)) tag += space;
    else if (space && end !== '>') tag += ' ';
    tag += next;
    if (end) return tag;
  }
}
