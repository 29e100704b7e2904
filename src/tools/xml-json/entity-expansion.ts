/**
 * A few hundred characters of entities that refer to each other can expand to gigabytes, and WebKit's parser lets them.
 * This estimate is made before parsing. It errs upwards: what looks like a declaration or a reference counts as one,
 * even in a comment.
 */

const MAX_EXPANSION = 1_000_000;
const MAX_NESTING = 40;

/** Only a lookahead, so that a false declaration in a comment can't swallow a true one. */
const DECLARATION = /<!ENTITY(?=[ \t\r\n]+(%[ \t\r\n]+)?([^ \t\r\n"'<]+)[ \t\r\n]*(?:"([^"]*)"|'([^']*)'))/g;
const REFERENCE = /[&%]([^ \t\r\n&%;]+);/g;

export function entitiesExpandTooFar(xml: string) {
  const values = new Map<string, string>();
  for (const [, isParameter, name = '', doubleQuoted, singleQuoted] of xml.matchAll(DECLARATION)) {
    const literal = doubleQuoted ?? singleQuoted ?? '';
    // Such a parameter entity could spell declarations that aren't seen here.
    if (isParameter && /%|&#/.test(literal)) return true;
    values.set(name, (values.get(name) ?? '') + replaceCharacterReferences(literal));
  }
  return values.size > 0 && expansionOf(xml, values) > Math.max(MAX_EXPANSION, xml.length);
}

/** The parser does so when it reads the declaration, so `&#38;a;` is a reference to `a`. */
const replaceCharacterReferences = (literal: string) =>
  literal.replace(/&#(x[\da-fA-F]+|\d+);/g, (reference, digits) => {
    const codePoint = Number(`0${digits}`);
    return codePoint <= 0x10ffff ? String.fromCodePoint(codePoint) : reference;
  });

/** The number of characters that the references in a document stand for. */
function expansionOf(xml: string, values: Map<string, string>) {
  const lengths = new Map<string, number>();

  function expand(text: string, depth: number) {
    if (depth > MAX_NESTING) return Infinity; // also ends a circle
    let total = 0;
    for (const [, name = ''] of text.matchAll(REFERENCE)) {
      const value = values.get(name);
      if (value === undefined) continue;
      if (!lengths.has(name)) lengths.set(name, value.length + expand(value, depth + 1));
      total += lengths.get(name)!;
    }
    return total;
  }
  return expand(xml, 0);
}
