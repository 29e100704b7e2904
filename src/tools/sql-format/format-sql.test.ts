import {expect, test} from 'vitest';
import {formatSql} from './format-sql.ts';

const format = (query: string) =>
  formatSql(query, {mode: 'format', dialect: 'sql', indent: 2, uppercaseKeywords: true});

test.each([
  ["select 'a'\n  'b','c'  'd'\n", "SELECT\n  'a'\n  'b',\n  'c' 'd'"],
  ["select e'\\n',b'01',date'x'", "SELECT\n  e'\\n',\n  b'01',\n  date 'x'"],
  ["select -- it's\ndelimiter\n,' \n'", "SELECT -- it's\n  delimiter,\n  ' \n'"],
])('%j keeps its meaning', (query, expected) => expect(format(query)).toBe(expected));

test('a script with a delimiter of its own is refused', () =>
  expect(() => format('DELIMITER //\nselect 1//\nDELIMITER ;')).toThrow('DELIMITER is not supported'));
