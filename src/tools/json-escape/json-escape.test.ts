import {expect, test} from 'vitest';
import {escapeJsonText, minifyJsonText, unescapeJsonText} from './json-escape.ts';

test('escaping touches only what a string literal can’t hold', () =>
  expect(escapeJsonText(' "\\\t\u001B\uD800é/😀\u2028\n')).toBe(' \\"\\\\\\t\\u001b\\ud800é/😀\u2028\\n'));

test.each([
  [' Hallo\\nWelt\u00A0', 'Hallo\nWelt'],
  ['"Hallo\\nWelt"', 'Hallo\nWelt'],
  ['""', ''],
  ['\\"a\\"', '"a"'],
  ['1.50', '1.50'],
  ['\\n1E3', '\n1E3'],
  ['[not JSON]', '[not JSON]'],
  ['\\t{\\"a\\":[1.50,12345678901234567890]}', '{\n  "a": [\n    1.5,\n    12345678901234567890\n  ]\n}'],
])('%j is unescaped to %j', (escaped, text) => expect(unescapeJsonText(escaped)).toBe(text));

test.each(['a"b', '"a', '"a" b', '\\x41', 'a\nb', 'a\\'])('%j is no string literal', (escaped) =>
  expect(() => unescapeJsonText(escaped)).toThrow(),
);

test('minifying changes no value, and forgives only JSON’s own white space', () => {
  expect(minifyJsonText('\n{ "b": 0.10,\t"a": [1e400, "x y"] }\n')).toBe('{"b":0.1,"a":[1e400,"x y"]}');
  expect(() => minifyJsonText('\uFEFF{}')).toThrow();
});
