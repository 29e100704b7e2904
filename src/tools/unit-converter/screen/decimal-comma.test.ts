/*
 * Pins down when a comma is entered as a decimal point and when the text is left alone, by page
 * language and digit grouping.
 */
import {expect, test} from 'vitest';
import {withDecimalPoint} from './decimal-comma.ts';

test.each([
  ['de', ',', '.'],
  ['de', '1,500', '1.500'],
  ['de', '-1.234,5', '-1234.5'],
  ['fr', '1\u202f234,5\n', '1234.5'],
  ['de', '1,234.5', undefined],
  ['de', '1,234,567', undefined],
  ['en', '1,5', '1.5'],
  ['en', '1,500', undefined],
  ['en', ',', undefined],
])('on the %s page %j is entered as %j', (language, text, entered) =>
  expect(withDecimalPoint(text, language)).toBe(entered),
);
