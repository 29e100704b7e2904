import {expect, test} from 'vitest';
import {formatSql} from './format-sql.ts';
import type {SqlDialect} from './sql-options.ts';

const format = (query: string, dialect: SqlDialect = 'sql') =>
  formatSql(query, {mode: 'format', dialect, indent: 2, uppercaseKeywords: true});

test.each([
  ["select 'a'\n  'b','c'  'd'\n", "SELECT\n  'a'\n  'b',\n  'c' 'd'"],
  ["select e'\\n',b'01',date'x'", "SELECT\n  e'\\n',\n  b'01',\n  date 'x'"],
  ['select 1 from user', 'SELECT\n  1\nFROM\n  user'],
  ["select -- it's\ndelimiter\n,' \n'", "SELECT -- it's\n  delimiter,\n  ' \n'"],
])('%j keeps its meaning', (query, expected) => expect(format(query)).toBe(expected));

test('a script with a delimiter of its own is refused', () =>
  expect(() => format('DELIMITER //\nselect 1//\nDELIMITER ;')).toThrow('DELIMITER is not supported'));

test.each([
  ['sql', '|| -> ->> == << >> => <=> <-> ** <> != <= >='],
  ['postgresql', '->> #>> @> ?| ?~ ?@ ?@> ?<@ ^~ ^@> ^<@ <<->> <<#>> %% #<=# ~== &@~ <=>'],
  ['mysql', '->> <=> := && ||'],
  ['tsql', '!< += <> << ||'],
] as const)('%s: the operators %s stay whole', (dialect, operators) => {
  for (const operator of operators.split(' ')) {
    expect(format(`select a${operator}'b'`, dialect)).toBe(`SELECT\n  a ${operator} 'b'`);
  }
});

test('text in dollars is refused where the dialect would lay it out', () => {
  const comment = 'COMMENT ON TABLE t IS $$a,b$$';
  expect(() => format(comment, 'mysql')).toThrow('Choose PostgreSQL');
  expect(format(comment, 'postgresql')).toContain('$$a,b$$');
});
