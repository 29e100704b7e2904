/**
 * JSON (RFC 8259) read and written as the platform does it, except that no number changes its value on the way:
 * `JSON.parse` turns the id 12345678901234567890 into 12345678901234567000, and 1e400 into Infinity.
 * A reviver can't help, because the older web views don't show it the source text.
 */
import {BoundedText} from './bounded-text.ts';

/** Every engine's call stack holds this many levels, so whoever walks a value that was read here may recurse. */
export const MAX_JSON_DEPTH = 500;

/** A number that would be written with another value if it were held as a double. */
export class ExactNumber {
  constructor(readonly source: string) {}
}

export type JsonValue = null | boolean | number | ExactNumber | string | JsonValue[] | JsonObject;

/** Has no prototype, so that `constructor` and `__proto__` are names like any other. */
export type JsonObject = {[name: string]: JsonValue};

export const isJsonObject = (value: JsonValue | undefined): value is JsonObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof ExactNumber);

/** Throws a SyntaxError with the platform's description of the fault, or JSON_TOO_DEEP. */
export function readJson(text: string): JsonValue {
  JSON.parse(text); // judges the syntax, so that what follows may trust it
  const nextToken = tokenize(text);

  function readValue(first: string, depth: number): JsonValue {
    if (depth > MAX_JSON_DEPTH) throw new RangeError('JSON_TOO_DEEP');
    if (first === '[') {
      const array: JsonValue[] = [];
      for (let token = nextToken(); token !== ']'; token = nextToken()) array.push(readValue(token, depth + 1));
      return array;
    }
    if (first === '{') {
      const object: JsonObject = Object.create(null);
      for (let name = nextToken(); name !== '}'; name = nextToken()) {
        object[JSON.parse(name)] = readValue(nextToken(), depth + 1);
      }
      return object;
    }
    const value: JsonValue = JSON.parse(first);
    return typeof value === 'number' && !keepsValue(first, value) ? new ExactNumber(first) : value;
  }
  return readValue(nextToken(), 0);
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

/** `indent` is the number of spaces per level; without it there is no white space at all. Throws TEXT_TOO_LONG. */
export function writeJson(root: JsonValue, indent = 0): string {
  const step = ' '.repeat(indent);
  const colon = indent ? ': ' : ':';
  const text = new BoundedText();

  function write(value: JsonValue, margin: string): void {
    const isList = Array.isArray(value);
    if (!isList && !isJsonObject(value)) {
      text.add(value instanceof ExactNumber ? value.source : JSON.stringify(value));
      return;
    }
    const inner = margin + step;
    const items = Object.entries(value);
    text.add(isList ? '[' : '{');
    for (const [index, [name, item]] of items.entries()) {
      text.add((index ? ',' : '') + inner + (isList ? '' : JSON.stringify(name) + colon));
      write(item, inner);
    }
    text.add((items.length ? margin : '') + (isList ? ']' : '}'));
  }
  write(root, indent ? '\n' : '');
  return text.toString();
}
