/*
 * Checks both directions of the escape conversion with Vitest, from exact round trips to input
 * that only partly matches an escape.
 */
import {expect, test} from 'vitest';
import {decodeUnicodeEscapes, encodeUnicodeEscapes} from './unicode-convert.ts';

test.each([
  [' é你\n', '\\u0020\\u00e9\\u4f60\\u000a'],
  ['😀', '\\ud83d\\ude00'],
  ['\uFEFF\uD800', '\\ufeff\\ud800'],
])('%j is %s and comes back', (text, escapes) => {
  expect(encodeUnicodeEscapes(text)).toBe(escapes);
  expect(decodeUnicodeEscapes(escapes)).toBe(text);
});

test.each([
  [' x\\u00E91 ', ' xé1 '],
  ['\\\\u0041', '\\A'],
  ['\\u005cu0041', '\\u0041'],
  ['\\U0041 \\u{41} \\u004 \\x41', '\\U0041 \\u{41} \\u004 \\x41'],
])('%j is read as %j', (escapes, text) => expect(decodeUnicodeEscapes(escapes)).toBe(text));
