import {expect, test} from 'vitest';
import {editColor, writeColor} from './color-convert.ts';

const before = writeColor([1, 2, 3]);

test.each(['#3B82F6', '3b82f6', '3b#82f6'])('HEX %j stays as typed and the others follow', (hex) =>
  expect(editColor(before, 'hex', hex)).toEqual({hex, rgb: '59, 130, 246', hsl: '217, 91%, 60%'}),
);

test.each([
  ['255,255,255', '#ffffff', '0, 0%, 100%'],
  ['-0, 0, 0', '#000000', '0, 0%, 0%'],
  ['12px, 3.9, 0x10', '#0c0300', '15, 100%, 2%'],
  ['34, 197, 94', '#22c55e', '142, 71%, 45%'],
  ['255, 0, 1', '#ff0001', '360, 100%, 50%'],
  // Exact halves: a hue of 220.5 and a saturation of 87.5
  ['0, 13, 40', '#000d28', '220, 100%, 8%'],
  ['7, 7, 105', '#070769', '240, 87%, 22%'],
])('RGB %j is %s and %s', (rgb, hex, hsl) => expect(editColor(before, 'rgb', rgb)).toEqual({hex, rgb, hsl}));

test.each([
  ['hex', ['', '##3b82f6', '#fff', ' #3b82f6', '#3b82f6ff', '#3b82fg']],
  ['rgb', ['59 130 246', 'rgb(59, 130, 246)', '59, 130, 246,', '59, , 246', '256, 0, 0', '-1, 0, 0']],
] as const)('a %s text that names no colour changes nothing else', (field, inputs) => {
  for (const typed of inputs) expect(editColor(before, field, typed)).toEqual({...before, [field]: typed});
});
