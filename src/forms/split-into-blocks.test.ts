/*
 * Checks where `splitIntoBlocks` cuts: at a line end, else after a blank, else between whole
 * characters.
 */
import {expect, test} from 'vitest';
import {BLOCK_LENGTH, splitIntoBlocks} from './split-into-blocks.ts';

test.each([
  ['after a line', 'one line of several words\n', /\n$/],
  ['after a word', 'words ', / $/],
  ['between the characters of an unbroken text', 'x😀', /(x|😀)$/],
])('a long text is cut %s, and nothing is lost', (_, sample, ending) => {
  // Even the shortest sample, three code units, gives 24,576, so every case needs several blocks.
  const text = sample.repeat(BLOCK_LENGTH);
  const blocks = splitIntoBlocks(text);
  expect(blocks.join('')).toBe(text);
  for (const block of blocks) {
    expect(block.length).toBeLessThanOrEqual(BLOCK_LENGTH);
    // For `x😀` the first 8192 units end in half an emoji (2730 × 3 + 2), so that block must shrink
    // to 8191 and end in `x`.
    expect(block).toMatch(ending);
  }
});
