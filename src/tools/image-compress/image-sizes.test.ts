import {expect, test} from 'vitest';
import {customTargetBytes, formatImageSize, sizeChange} from './image-sizes.ts';

test.each<readonly [string, number | null]>([
  ['1', 1000],
  ['007', 7000],
  ['25000', 25_000_000],
  ...['', '0', '25001', '1.5', ' 5', '+5', '-3', '1e3', '５'].map((text) => [text, null] as const),
])('the limit %j is %j bytes', (text, bytes) => expect(customTargetBytes(text)).toBe(bytes));

test.each([
  [999, '999 B'],
  [1049, '1 KB'],
  [1250, '1.3 KB'],
  [500_000, '500 KB'],
  [999_950, '1000 KB'],
  [1_000_000, '1 MB'],
  [1_125_000, '1.13 MB'],
  [1_500_000, '1.5 MB'],
])('%i bytes read %s', (bytes, text) => expect(formatImageSize(bytes)).toBe(text));

test.each([
  [1_200_000, 300_000, 'reduction', 75],
  [1000, 1000, 'reduction', 0],
  [1_000_000, 1_500_000, 'increase', 50],
])('from %i to %i bytes: %s by %i %%', (before, after, kind, percent) =>
  expect(sizeChange(before, after)).toEqual({kind, percent}),
);
