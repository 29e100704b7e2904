import {expect, test} from 'vitest';
import {defaultRange, parsePageRanges, splitPartLabel} from './page-ranges.ts';

test('ranges give every index between their ends, in the order typed', () => {
  expect(parsePageRanges('8-10,5,4-5', 10)).toEqual([[7, 8, 9], [4], [3, 4]]);
});

test.each([
  [' 2 - 4 ,,\u00a07,', ['pages-2-4', 'page-7']],
  ['5-5,007', ['page-5', 'page-7']],
])('%j is labelled %j', (text, labels) => expect(parsePageRanges(text, 10).map(splitPartLabel)).toEqual(labels));

test.each([
  ['EMPTY_RANGE', ['', ' , ,']],
  ['INVALID_RANGE', ['1;2', '1 2', '1–3', '-3', '3-', '1-2-3', '１', '1.5', '1,x,99']],
  ['RANGE_OUT_OF_BOUNDS', ['0', '3-1', '11', '9-11', `1-${'9'.repeat(400)}`]],
])('%s', (code, texts) => {
  for (const text of texts) expect(() => parsePageRanges(text, 10), text).toThrow(code);
});

test('the range that is offered fits the file', () => {
  expect([1, 2, 3, 200].map(defaultRange)).toEqual(['1', '1-2', '1-3', '1-3']);
});
