import {splitIntoBlocks} from '../../forms/split-into-blocks.ts';

/**
 * A text in blocks that can be laid out one by one. In each, plain and matched pieces take turns, beginning with a
 * plain one. Empty matches are left out: they have nothing to show, and one could part the two halves of an emoji.
 */
export function markedBlocks(text: string, matches: {index: number; text: string}[]) {
  let blockEnd = 0;
  return splitIntoBlocks(text).map((block) => {
    let cursor = blockEnd;
    blockEnd += block.length;
    const pieces: string[] = [];
    for (const match of matches) {
      const start = Math.max(match.index, cursor);
      const end = Math.min(match.index + match.text.length, blockEnd);
      if (start >= end) continue;
      pieces.push(text.slice(cursor, start), text.slice(start, end));
      cursor = end;
    }
    return [...pieces, text.slice(cursor, blockEnd)];
  });
}
