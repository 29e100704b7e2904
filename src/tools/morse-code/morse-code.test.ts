import {expect, test} from 'vitest';
import {decodeMorseText, encodeMorseText} from './morse-code.ts';

test.each([
  ['Hallo \t\nWelt', '.... .- .-.. .-.. --- / .-- . .-.. -'],
  [' e\n', ' / . / '],
  ['ßä😀', '... ... Ä 😀'],
  ['ABCDEFGHIJKLM', '.- -... -.-. -.. . ..-. --. .... .. .--- -.- .-.. --'],
  ['NOPQRSTUVWXYZ', '-. --- .--. --.- .-. ... - ..- ...- .-- -..- -.-- --..'],
  ['0123456789', '----- .---- ..--- ...-- ....- ..... -.... --... ---.. ----.'],
  [`.,:?'-/()`, '.-.-.- --..-- ---... ..--.. .----. -....- -..-. -.--. -.--.-'],
  ['"=+@!&;_$', '.-..-. -...- .-.-. .--.-. -.-.-- .-... -.-.-. ..--.- ...-..-'],
])('%j is sent as %j', (text, morse) => expect(encodeMorseText(text)).toBe(morse));

test.each([
  [' .... ../-\n.... . .-. . ', 'HI THERE'],
  ['...---...', '?'],
  ['//', '? ? ?'],
  ['... /', 'S ?'],
  ['constructor __proto__', '??'],
])('%j is read as %j', (morse, text) => expect(decodeMorseText(morse)).toBe(text));

test('every symbol has a code of its own', () => {
  const symbols = `ABCDEFGHIJKLMNOPQRSTUVWXYZ 0123456789 .,?'!/()&:;=+-_"$@`;
  expect(decodeMorseText(encodeMorseText(symbols))).toBe(symbols);
});
