/*
 * Covers both sides of each unit's threshold; the unit is chosen before rounding, hence 1024.0 KB
 * for 1048575.
 */
import {expect, test} from 'vitest';
import {formatBytes, MAX_TOTAL_SIZE} from './file-sizes.ts';

test.each([
  [0, '0 B'],
  [1023, '1023 B'],
  [1024, '1.0 KB'],
  [1280, '1.3 KB'],
  [1048575, '1024.0 KB'],
  [1048576, '1.00 MB'],
  [1179648, '1.13 MB'],
  [MAX_TOTAL_SIZE, '100.00 MB'],
])('%i bytes are written %s', (bytes, text) => {
  expect(formatBytes(bytes)).toBe(text);
});
