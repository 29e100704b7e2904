import {expect, test} from 'vitest';
import {decodeHexText, encodeHexText} from './hex-encode.ts';

test.each([
  // RFC 4648, section 10
  ['', ''],
  ['f', '66'],
  ['foobar', '66 6F 6F 62 61 72'],
  [' ä😀\n', '20 C3 A4 F0 9F 98 80 0A'],
  ['\0A\uFEFF', '00 41 EF BB BF'],
])('%j is %s and comes back', (text, hex) => {
  expect(encodeHexText(text)).toBe(hex);
  expect(decodeHexText(hex)).toBe(text);
});

test('a leading byte order mark is written, but dropped when read', () => {
  expect(encodeHexText('\uFEFFA')).toBe('EF BB BF 41');
  expect(decodeHexText('EF BB BF 41')).toBe('A');
});

test('an unpaired surrogate becomes U+FFFD', () => expect(encodeHexText('\uD83Dx')).toBe('EF BF BD 78'));

test.each(['4a6F', '4 a 6 f', '\uFEFF4A\u3000\n6F\u00A0'])('forgives %j', (hex) =>
  expect(decodeHexText(hex)).toBe('Jo'),
);

test.each(['0x48', '48,65', '48 6', '4g', '48\u008565', 'C3', 'C0 80', 'ED A0 80', 'F4 90 80 80'])(
  'refuses %j',
  (hex) => expect(() => decodeHexText(hex)).toThrow(),
);
