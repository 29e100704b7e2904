import {expect, test} from 'vitest';
import {fillText} from './fill-text.ts';

test.each([
  ['{n} of {count}, {n} left', {n: 0, count: 3}, '0 of 3, 0 left'],
  ['“{name}”', {name: ''}, '“”'],
  ['{name} · {size}', {name: '$& {size}', size: 1}, '$& {size} · 1'],
  ['{unknown}', {}, '{unknown}'],
])('%j with %j is %j', (text, values, filled) => expect(fillText(text, values)).toBe(filled));
