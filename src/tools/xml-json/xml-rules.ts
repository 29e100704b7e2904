/** What may stand in an XML 1.0 document, and how the rest is written. */

/** The production `Char`. In Unicode mode a surrogate is a character of its own only where it has no partner. */
const forbiddenCharacter = /[^\t\n\r -\uD7FF\uE000-\uFFFD\u{10000}-\u{10FFFF}]/u;

export const isXmlText = (text: string) => !forbiddenCharacter.test(text);

/** By Unicode category, which is close to the production `Name`; the parser has the last word. */
export const isXmlName = (name: string) =>
  /^[\p{L}\p{Nl}_:][\p{L}\p{Nl}\p{M}\p{Nd}_.:\u00B7\u203F\u2040-]*$/u.test(name);

const references: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&apos;',
  '\t': '&#9;',
  '\n': '&#10;',
  '\r': '&#13;',
};

/** A parser reads a bare CR as LF, and in an attribute reads every tab and line end as a blank. */
export function escapeXml(text: string, inAttribute: boolean) {
  if (!isXmlText(text)) throw new Error('Invalid XML character');
  return text.replace(inAttribute ? /[&<>\r"'\t\n]/g : /[&<>\r]/g, (character) => references[character]!);
}
