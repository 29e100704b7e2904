import {expect, test} from 'vitest';
import {type Base, convertBase} from './base-convert.ts';

test.each<[string, Base, string]>([
  [' 255\u3000', 10, '11111111 377 255 FF'],
  ['fF', 16, '11111111 377 255 FF'],
  ['-0X1f', 16, '-11111 -37 -31 -1F'],
  ['0o12', 8, '1010 12 10 A'],
  ['0b101', 2, '101 5 5 5'],
  ['0b101', 16, '1011000100000001 130401 45313 B101'],
  ['-0', 10, '0 0 0 0'],
  ['+007', 10, '111 7 7 7'],
  ['18446744073709551617', 10, `1${'0'.repeat(63)}1 2000000000000000000001 18446744073709551617 10000000000000001`],
])('%j in base %i', (input, base, outputs) => expect(Object.values(convertBase(input, base)).join(' ')).toBe(outputs));

test.each<[Base, string[]]>([
  [2, ['12', '0b']],
  [8, ['8']],
  [10, ['0x1f', '--5', '+-5', '- 5', '1 0', '-', '1.5', '1e3', '1_000', '１２', '٣']],
  [16, ['0o17', '0x', '0x-1f', '0x0x1', 'g']],
])('base %i refuses %j', (base, inputs) =>
  expect(inputs.filter((input) => convertBase(input, base) !== 'invalid')).toEqual([]),
);
