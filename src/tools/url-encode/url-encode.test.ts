import {expect, test} from 'vitest';
import {decodeUrlText, encodeUrlText} from './url-encode.ts';

test.each([
  [' a/b?c=d&e+f#g ', '%20a%2Fb%3Fc%3Dd%26e%2Bf%23g%20'],
  ['\uFEFFä😀', '%EF%BB%BF%C3%A4%F0%9F%98%80'],
  ["-_.!~*'()", "-_.!~*'()"],
])('%j is %s and comes back', (text, encoded) => {
  expect(encodeUrlText(text)).toBe(encoded);
  expect(decodeUrlText(encoded)).toBe(text);
});

test('what was never encoded stays, a plus sign too', () => expect(decodeUrlText(' a+ü%c3%a4')).toBe(' a+üä'));

test.each(['100%', '%zz', '%E4%B8', '%C0%AF', '%ED%A0%80'])('refuses %j', (encoded) =>
  expect(() => decodeUrlText(encoded)).toThrow(),
);

test('an unpaired surrogate is no text to encode', () => expect(() => encodeUrlText('a\uD83D')).toThrow());
