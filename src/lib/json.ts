/**
 * JSON (RFC 8259) read and written as the platform does it, except that no number changes its value on the way:
 * `JSON.parse` turns the id 12345678901234567890 into 12345678901234567000, and 1e400 into Infinity.
 * A reviver can't help, because the older web views don't show it the source text.
 */

/** A number that would be written with another value if it were held as a double. */
export class ExactNumber {
  constructor(readonly source: string) {}
}

export type JsonValue = null | boolean | number | ExactNumber | string | JsonValue[] | JsonObject;

/** Has no prototype, so that `constructor` and `__proto__` are names like any other. */
export type JsonObject = {[name: string]: JsonValue};

/** Throws the platform's description of a syntax error, and a RangeError for nesting deeper than the call stack. */
export function readJson(text: string): JsonValue {
  JSON.parse(text); // judges the syntax, so that what follows may trust it
  const nextToken = tokenize(text);

  function readValue(first: string): JsonValue {
    if (first === '[') {
      const array: JsonValue[] = [];
      for (let token = nextToken(); token !== ']'; token = nextToken()) array.push(readValue(token));
      return array;
    }
    if (first === '{') {
      const object: JsonObject = Object.create(null);
      for (let name = nextToken(); name !== '}'; name = nextToken()) object[JSON.parse(name)] = readValue(nextToken());
      return object;
    }
    const value: JsonValue = JSON.parse(first);
    return typeof value === 'number' && !keepsValue(first, value) ? new ExactNumber(first) : value;
  }
  return readValue(nextToken());
}

/** Hands out the brackets, strings and literals of a valid text one by one; commas and colons are passed over. */
function tokenize(text: string) {
  const token = /["[\]{}]|[\w.+-]+/g;
  return () => {
    const {0: found, index: start} = token.exec(text)!;
    if (found !== '"') return found;
    // By hand, because a pattern for a whole string runs out of stack on a very long one.
    let end = start + 1;
    while (text[end] !== '"') end += text[end] === '\\' ? 2 : 1;
    token.lastIndex = end + 1;
    return text.slice(start, end + 1);
  };
}

function keepsValue(source: string, value: number) {
  const written = String(value);
  return written === source || (Number.isFinite(value) && normalForm(written) === normalForm(source));
}

/** One spelling for each magnitude: 1.50, 15e-1 and 0.15E1 all give "15e1", for 0.15 × 10¹. */
function normalForm(number: string) {
  const [, whole = '', fraction = '', exponent = '0'] = /(\d+)(?:\.(\d+))?(?:e(.+))?/i.exec(number)!;
  const significant = /[1-9](?:\d*[1-9])?/.exec(whole + fraction);
  return significant ? `${significant[0]}e${Number(exponent) + whole.length - significant.index}` : '0';
}

/** `indent` is the number of spaces per level; without it there is no white space at all. */
export function writeJson(root: JsonValue, indent = 0): string {
  const step = ' '.repeat(indent);
  const colon = indent ? ': ' : ':';

  function write(value: JsonValue, margin: string): string {
    if (value instanceof ExactNumber) return value.source;
    if (value === null || typeof value !== 'object') return JSON.stringify(value);
    const inner = margin + step;
    const items = Array.isArray(value)
      ? value.map((element) => write(element, inner))
      : Object.entries(value).map(([name, member]) => JSON.stringify(name) + colon + write(member, inner));
    const body = items.length ? inner + items.join(`,${inner}`) + margin : '';
    return Array.isArray(value) ? `[${body}]` : `{${body}}`;
  }
  return write(root, indent ? '\n' : '');
}
