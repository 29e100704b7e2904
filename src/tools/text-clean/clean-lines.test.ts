import {expect, test} from 'vitest';
import {cleanLines, cleanText, type LineOperation} from './clean-lines.ts';

// Two spellings of "é" that differ in their code units and sort as equals.
const [composed, decomposed] = ['\u00E9', 'e\u0301'];

test.each<[LineOperation[], string, string]>([
  [[], 'b\r\n\n b\nb\n', 'b\r\n\n b\nb\n'],
  [['dedup'], 'x\n\nX\n\n x\nx', 'x\n\nX\n x'],
  [['dedup', 'trim'], ' a\r\na\u3000', 'a'],
  [['remove-empty'], '   \n a \n', ' a '],
  [['sort-asc'], 'C\n9\nb\n10\n1', '1\n10\n9\nb\nC'],
  [['reverse'], 'b\nc\na', 'a\nc\nb'],
  [['sort-desc', 'sort-asc'], `a\n${composed}\n${decomposed}`, `${composed}\n${decomposed}\na`],
  [['reverse', 'sort-asc', 'dedup'], `${composed}\na\n${decomposed}`, `${decomposed}\n${composed}\na`],
])('%j on %j', (operations, text, output) => expect(cleanLines(text, new Set(operations))).toBe(output));

test('an empty last line counts, and a blank text has no result', () => {
  expect(cleanText('a\na\n', new Set(['dedup']))).toEqual({output: 'a\n', inputCount: 3, outputCount: 2});
  expect(cleanText(' \n\n', new Set())).toBeUndefined();
});
