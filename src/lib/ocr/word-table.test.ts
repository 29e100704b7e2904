/*
 * Feeds a small table to `readWordTable`, with spaces standing for the tabs.
 */
import {expect, test} from 'vitest';
import {readWordTable} from './word-table.ts';

test('only rows of words that have a text are read', () => {
  // A line's row, a blank word and the empty last row drop out; "a b" spans two fields and is
  // joined again.
  const rows = ['4 1 2 1 3 0 5 6 90 20 -1 line', '5 1 2 1 3 1 5 6 40 20 0.4 a b', '5 1 2 1 3 2 50 6 9 20 95 ', ''];
  expect(readWordTable(rows.join('\n').replaceAll(' ', '\t'))).toEqual([
    {line: '1-2-1-3', text: 'a b', left: 5, top: 6, right: 45, bottom: 26},
  ]);
});
