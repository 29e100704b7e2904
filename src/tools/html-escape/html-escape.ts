/** Only the five characters that are special in HTML, each in one spelling; other references are left alone. */

const references = new Map([
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['"', '&quot;'],
  ["'", '&#39;'],
]);
const characters = new Map([...references].map(([character, reference]) => [reference, character]));

/** In a single pass, so that exactly one level is added or undone. */
const replaceByTable = (text: string, table: Map<string, string>) =>
  text.replace(new RegExp([...table.keys()].join('|'), 'g'), (found) => table.get(found)!);

export const escapeHtmlText = (text: string) => replaceByTable(text, references);

export const unescapeHtmlText = (html: string) => replaceByTable(html, characters);
