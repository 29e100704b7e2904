/** Pieces of patterns that read a style sheet (CSS Syntax, section 4). */

export const SPACE = String.raw`[ \t\n\r\f]`;
export const ESCAPE = String.raw`\\(?:[\da-f]{1,6}(?:\r\n|${SPACE})?|\r\n|[^]|$)`;
/** An unclosed string ends with its line, so the line break belongs to it. */
const string = (quote: string) => String.raw`${quote}(?:[^${quote}\\\n\r\f]+|${ESCAPE})*[^]?`;
const UNQUOTED_URL = String.raw`url\((?!${SPACE}*["'])(?:[^)\\]+|${ESCAPE})*\)?`;
/** What stands in these is copied as it is. */
export const STRING_OR_URL = `${string('"')}|${string("'")}|${UNQUOTED_URL}`;
