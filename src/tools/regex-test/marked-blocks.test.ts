import {expect, test} from 'vitest';
import {BLOCK_LENGTH} from '../../forms/split-into-blocks.ts';
import {markedBlocks} from './marked-blocks.ts';

test('a match goes on in the next block, and an empty one marks nothing', () => {
  const filler = 'x'.repeat(BLOCK_LENGTH - 1);
  const matches = [
    {index: 3, text: ''},
    {index: filler.length, text: 'ab'},
    {index: filler.length + 3, text: 'c'},
  ];
  expect(markedBlocks(`${filler}ab-c!`, matches)).toEqual([
    [filler, 'a', ''],
    ['', 'b', '-', 'c', '!'],
  ]);
});
