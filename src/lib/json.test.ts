/*
 * Sends texts through `readJson` and `writeJson` and compares the result with the platform's own,
 * or with the text itself where a double can't hold a number.
 */
import {expect, test} from 'vitest';
import {MAX_JSON_DEPTH, readJson, writeJson} from './json.ts';

const rewrite = (text: string, indent?: number) => writeJson(readJson(text), indent);

// Names that are array indices come first and in ascending order, and a repeated name keeps its
// first place but takes its last value.
test.each([
  ' { "b" : 1,\r\n\t"a": [1, [], {}, [true, false, null]], "": {"c": -2.5} } ',
  '{"x":0,"2":1,"1":2,"01":3,"4294967295":4,"4294967294":5}',
  '{"a":1,"b":2,"a":3}',
  '{"__proto__":{"a":1},"constructor":2,"toJSON":3,"source":"4"}',
  String.raw`["]", "}", "\\", "\"", "\\\"", "\u00e9\/\ud800\u001B", "12345678901234567890"]`,
  '[1.50, 0.10, 1E3, 100e-2, 0.00015E+4, -0, -0.0e9, 1e21, 0.00000015, 9007199254740992, 5e-324]',
  '"alone"',
])('%s comes out as the platform writes it', (text) => {
  for (const indent of [0, 2]) expect(rewrite(text, indent)).toBe(JSON.stringify(JSON.parse(text), null, indent));
});

// 1e-400 parses to a finite 0, so the comparison of normal forms has to tell them apart: "1e-399"
// against "0".
test.each(['12345678901234567890', '-9007199254740993', '1e400', '-1E+400', '1e-400', '0.10000000000000000001'])(
  '%s keeps its value by keeping its text',
  (number) => expect(rewrite(`{"n": [${number}]}`)).toBe(`{"n":[${number}]}`),
);

test.each(['', '[1,]', '[1 2]', '{"a" 1}', "{'a':1}", '1 // one', '007', 'NaN', '\uFEFF1', '\u00A01', '"a\nb"', '"a'])(
  'refuses %j',
  (text) => expect(() => readJson(text)).toThrow(SyntaxError),
);

test('very long strings and numbers come back whole', () => {
  const text = `["${'\\"x'.repeat(1_000_000)}",1${'0'.repeat(1_000_000)}.5,0.1${'0'.repeat(1_000_000)}1]`;
  // Compared outside `toBe`, so that a failure doesn't print millions of characters.
  expect(rewrite(text) === text).toBe(true);
});

test('nesting has one limit in every engine, and indentation can not fill the memory', () => {
  // The core is read at a depth equal to the number of brackets, so 500 passes and 501 throws.
  const nested = (depth: number, core = '1') => '['.repeat(depth) + core + ']'.repeat(depth);
  expect(rewrite(nested(MAX_JSON_DEPTH))).toBe(nested(MAX_JSON_DEPTH));
  expect(() => readJson(nested(MAX_JSON_DEPTH + 1))).toThrow('JSON_TOO_DEEP');
  // Each of the 30,001 ones gets a line with 1,000 spaces before it: about 61,000 characters would
  // grow to over 30 million.
  expect(() => rewrite(nested(MAX_JSON_DEPTH, `${'1,'.repeat(30_000)}1`), 2)).toThrow('TEXT_TOO_LONG');
});
