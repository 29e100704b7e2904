import {expect, test} from 'vitest';
import {caseStyles, splitCaseWords} from './case-convert.ts';

test.each([
  ['parseHTMLString', ['parse', 'HTMLString']],
  ['eBook 15 Pro', ['e', 'Book', '15', 'Pro']],
  ['user_id2Name', ['user', 'id2Name']],
  [' path/to\\my-_file.txt\t', ['path', 'to', 'my', 'file', 'txt']],
  ['größeÄnderung hello,world', ['größeÄnderung', 'hello,world']],
  ['你好\u3000世界', ['你好', '世界']],
  ['-_.', []],
])('%j splits into %j', (text, words) => expect(splitCaseWords(text)).toEqual(words));

test.each([
  [['MY', 'ßig'], 'mySSig|MySSig|my_ßig|MY_SSIG|my-ßig|MY SSIG|my ßig|My SSig'],
  [['𐐨𐐀'], '𐐨𐐨|𐐀𐐨|𐐨𐐨|𐐀𐐀|𐐨𐐨|𐐀𐐀|𐐨𐐨|𐐀𐐨'],
  [[], '|||||||'],
])('%j in the eight styles', (words, outputs) =>
  expect(caseStyles.map(({convert}) => convert(words)).join('|')).toBe(outputs),
);
