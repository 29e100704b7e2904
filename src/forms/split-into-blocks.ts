/** Cuts a long text into blocks that can be laid out one by one. Joined, they are the text again. */

export const BLOCK_LENGTH = 8192;

export function splitIntoBlocks(text: string) {
  const blocks: string[] = [];
  let start = 0;
  while (text.length - start > BLOCK_LENGTH) {
    const block = shortenToBreak(text.slice(start, start + BLOCK_LENGTH));
    blocks.push(block);
    start += block.length;
  }
  return [...blocks, text.slice(start)];
}

/** A block ends its line, so it is best cut where a line ends anyway, else after a word, and never within a pair. */
function shortenToBreak(block: string) {
  const end = block.lastIndexOf('\n') + 1 || block.lastIndexOf(' ') + 1;
  return end ? block.slice(0, end) : block.replace(/[\uD800-\uDBFF]$/, '');
}
