/*
 * Runs lines of text through the matcher and turns each finding's box back into the words it
 * covers. The words come from the text as written, so full-width signs stay full-width in what is
 * expected, though matching sees their plain forms.
 */
import {expect, test} from 'vitest';
import {matchRecognition} from './match-recognition.ts';

/** Word n stands in columns n to n + 1, so a finding's box tells which words it took. */
function findIn(text: string) {
  const texts = text.split(/[ \n]/);
  const lines = text.split('\n').flatMap((line, number) => line.split(' ').map(() => number));
  const words = texts.map((text, left) => ({text, line: lines[left]!, left, right: left + 1, top: 0, bottom: 1}));
  return matchRecognition({words, codes: []}).map(
    ({kind, left, right}) => `${kind} ${texts.slice(left, right).join(' ')}`,
  );
}

// Sixteen digits are too many for one number; the first twelve could be one, but 3456 is left
// over, so nothing is found. The date is blanked first, or its eight digits would be left over
// likewise.
test.each([
  ['Tel: 123 4567 8901', ['phone 123 4567 8901']],
  ['+1 (234) 567-8901 today', ['phone +1 (234) 567-8901']],
  ['123456789', []],
  ['ID1234567890', ['phone ID1234567890']],
  ['12345\n67890', []],
  ['12345678901 2 34567890123', ['phone 12345678901', 'phone 2 34567890123']],
  ['0049 30 1234567 0171 1234567', ['phone 0049 30 1234567', 'phone 0171 1234567']],
  ['1234 5678 9012 3456', []],
  ['2024-01-15 12345678901', ['phone 12345678901']],
  ['电话 （０１０）８７６５－４３２１', ['phone （０１０）８７６５－４３２１']],
  ['to Anna . Berg @ mail . ORG now', ['email Anna . Berg @ mail . ORG']],
  ['root@localhost a@b.c a@b。com', []],
  ['ﬃ ﬃ ａ＠ｂ．ｃｎ x', ['email ａ＠ｂ．ｃｎ']],
  ['13812345678@example.cn', ['email 13812345678@example.cn', 'phone 13812345678@example.cn']],
])('%j', (text, findings) => {
  expect(findIn(text)).toEqual(findings);
});
