import {expect, test} from 'vitest';
import {looseFormatLabel, sourceFormatLabel} from './source-format.ts';

test.each([
  ['image/jpeg', 'JPEG', 'JPEG'],
  ['image/webp', 'WebP', 'WebP'],
  ['image/svg+xml', 'SVG', 'SVG'],
  ['image/x-icon', 'X-ICON', 'X-ICON'],
  ['image/x-png', 'X-PNG', 'PNG'],
  ['image/pjpeg', 'PJPEG', 'JPEG'],
  ['image/', '', '未知'],
])('%s is called %j, and %j on the Chinese screen', (mediaType, label, chineseLabel) => {
  expect(sourceFormatLabel(mediaType)).toBe(label);
  expect(looseFormatLabel(mediaType)).toBe(chineseLabel);
});
