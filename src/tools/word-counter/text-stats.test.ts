import {expect, test} from 'vitest';
import {countTextStats} from './text-stats.ts';

test.each([
  ['', 0, 0, 0, 0, 0, 1],
  [' \n ', 3, 0, 0, 0, 0, 2],
  ['a — well-known', 14, 12, 3, 1, 1, 1],
  ['Hi?! Wait... 3.5 more', 21, 18, 4, 3, 1, 1],
  ['A\nB\n \nC\n', 8, 3, 3, 1, 3, 5],
  ['你好。今天好吗？很好！', 11, 11, 1, 1, 1, 1],
  ['😀\u3000e\u0301\u00A0x', 7, 5, 3, 1, 1, 1],
])('%j', (text, chars, charsNoSpace, words, sentences, paragraphs, lines) =>
  expect(countTextStats(text)).toEqual({chars, charsNoSpace, words, sentences, paragraphs, lines, readingMinutes: 1}),
);

test.each([
  [200, 1],
  [201, 2],
  [401, 3],
])('%i words take %i min', (words, minutes) =>
  expect(countTextStats('word '.repeat(words)).readingMinutes).toBe(minutes),
);
