import {expect, test} from 'vitest';
import {decodeUtf8ByteList, encodeUtf8ByteList} from './utf8-encode.ts';

test.each([
  [' ß😀\n', '20 C3 9F F0 9F 98 80 0A'],
  ['\uD83Dx', 'EF BF BD 78'],
])('%j is %s', (text, list) => expect(encodeUtf8ByteList(text)).toBe(list));

test.each([
  [' 48,65, 6c\n6C\u30006F ', 'Hello'],
  ['0x48 0X69', 'Hi'],
  ['+48 +0x69', 'Hi'],
  ['0048 a 0', 'H\n\0'],
  ['F0 9F 98 80', '😀'],
  ['EF BB BF 48 EF BB BF', 'H\uFEFF'],
])('%j is read as %j', (list, text) => expect(decodeUtf8ByteList(list)).toBe(text));

test.each(['148 69', '100', '4869', '4g 69', '-B8', '48 zz', '0x', ',48', '48,'])('%j holds what is no byte', (list) =>
  expect(() => decodeUtf8ByteList(list)).toThrow('INVALID_BYTE'),
);

test.each(['FF', 'C3', 'ED A0 80'])('%j is no UTF-8', (list) => expect(() => decodeUtf8ByteList(list)).toThrow());
