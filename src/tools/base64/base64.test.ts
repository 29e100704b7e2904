import {expect, test} from 'vitest';
import {decodeBase64Text, encodeBase64Text} from './base64.ts';

test.each([
  // RFC 4648, section 10
  ['', ''],
  ['f', 'Zg=='],
  ['fo', 'Zm8='],
  ['foo', 'Zm9v'],
  ['foob', 'Zm9vYg=='],
  ['fooba', 'Zm9vYmE='],
  ['foobar', 'Zm9vYmFy'],
  ['€ 😀', '4oKsIPCfmIA='],
  ['\uFEFFA', '77u/QQ=='],
])('%j is %s and comes back', (text, base64) => {
  expect(encodeBase64Text(text)).toBe(base64);
  expect(decodeBase64Text(base64)).toBe(text);
});

test.each([
  ['w6Q', 'ä', 'no padding'],
  ['w6 Q=', 'ä', 'a space inside'],
  ['SGVs\r\nbG8=\n', 'Hello', 'broken into lines'],
  ['\u00A0w6Q=\v', 'ä', 'other white space around it'],
  ['Zh', 'f', 'leftover bits'],
])('forgives %j', (base64, text) => expect(decodeBase64Text(base64)).toBe(text));

test.each(['w6Q==', 'YQ=', '-_8', '/w==', 'w6\u00A0Q=', 'YWJj='])('refuses %j', (base64) =>
  expect(() => decodeBase64Text(base64)).toThrow(),
);

test('an unpaired surrogate is no text to encode', () => expect(() => encodeBase64Text('a\uD83D')).toThrow());

test('a long text comes back whole', () => {
  const text = 'ä😀x'.repeat(50_000);
  expect(decodeBase64Text(encodeBase64Text(text))).toBe(text);
});
