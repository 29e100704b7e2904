import {expect, test} from 'vitest';
import {diffLines} from './diff-lines.ts';

const signs = {same: '=', add: '+', remove: '-'};

test.each([
  ['', 'x', '-|+x'],
  ['a\nb', '', '-a|-b|+'],
  ['a', 'a\n', '=a|+'],
  ['x\ny', 'y\nx', '-x|=y|+x'],
  ['1\n2\n3', '1\nX\n3', '=1|-2|+X|=3'],
  ['a\nb\nc', 'c\nb\na', '-a|-b|=c|+b|+a'],
  ['a\na\nb', 'b\nx\na\na', '+b|+x|=a|=a|-b'],
  ['a\nb\nc', 'A\nb \nc\r', '-a|-b|-c|+A|+b |+c\r'],
])('%j against %j', (original, changed, expected) => {
  const rows = diffLines(original, changed).map(({type, text}) => signs[type] + text);
  expect(rows.join('|')).toBe(expected);
});

test('a side may have 1,000 lines and no more', () => {
  const full = '\n'.repeat(999);
  expect(diffLines(full, full)).toHaveLength(1000);
  expect(() => diffLines(`${full}\n`, '')).toThrow('TOO_MANY_LINES');
  expect(() => diffLines('', `${full}\n`)).toThrow('TOO_MANY_LINES');
});
