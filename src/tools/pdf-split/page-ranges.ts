/** The indices of consecutive pages, counted from 0: what becomes one PDF. */
export type Part = readonly number[];

export const RANGE_FAILURES = ['EMPTY_RANGE', 'INVALID_RANGE', 'RANGE_OUT_OF_BOUNDS'];

/** "1-3,5,8-10" as parts, in the order typed; they may overlap. Throws one of `RANGE_FAILURES`. */
export function parsePageRanges(text: string, pageCount: number): Part[] {
  const items = text.split(',').flatMap((item) => item.trim() || []);
  if (items.length === 0) throw new Error('EMPTY_RANGE');
  return items.map((item) => {
    const numbers = /^(\d+)(?:\s*-\s*(\d+))?$/.exec(item);
    if (!numbers) throw new Error('INVALID_RANGE');
    const [start, end] = [Number(numbers[1]), Number(numbers[2] ?? numbers[1])];
    if (start < 1 || end < start || end > pageCount) throw new Error('RANGE_OUT_OF_BOUNDS');
    return Array.from({length: end - start + 1}, (_, offset) => start - 1 + offset);
  });
}

export const singlePages = (pageCount: number): Part[] => Array.from({length: pageCount}, (_, index) => [index]);

/** What the field holds after a pick: an example that fits the file. */
export const defaultRange = (pageCount: number) => (pageCount > 1 ? `1-${Math.min(pageCount, 3)}` : '1');

export function splitPartLabel(part: Part) {
  const [first, last] = [part[0]! + 1, part.at(-1)! + 1];
  return first === last ? `page-${first}` : `pages-${first}-${last}`;
}
