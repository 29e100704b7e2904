import {expect, test} from 'vitest';
import {legacyEscape, legacyUnescape} from './escape-encode.ts';

test.each([
  [' Grüße~ ', '%20Gr%FC%DFe%7E%20'],
  ['@*_+-./', '@*_+-./'],
  ['\uFEFF你😀\uD83D', '%uFEFF%u4F60%uD83D%uDE00%uD83D'],
])('%j is %s and comes back', (text, escaped) => {
  expect(legacyEscape(text)).toBe(escaped);
  expect(legacyUnescape(escaped)).toBe(text);
});

test.each([
  [' %u4f60%C3%A4\n', '你Ã¤'],
  ['%2541 %%41', '%41 %A'],
  ['%G1 %u12 %U4F60 100%', '%G1 %u12 %U4F60 100%'],
])('%j is read as %j', (escaped, text) => expect(legacyUnescape(escaped)).toBe(text));
