import {expect, test} from 'vitest';
import {compactCode} from './compact-code.ts';

test.each([
  ['sql', '  SELECT  a,\t b\nFROM   t  ', 'SELECT a, b\nFROM t'],
  ['sql', "SELECT 'a  b'  ,  x   -- c  d  \n  FROM t", "SELECT 'a  b' , x -- c  d  \nFROM t"],
  ['sql', `'it''s  ok'   "a  b"  \`c  d\`  /*/ e  f */  copy_of`, `'it''s  ok' "a  b" \`c  d\` /*/ e  f */ copy_of`],
  ['sql', 'SELECT\r\n  a  \r\n -- b\r  c', 'SELECT\r\na\r\n-- b\r  c'],
  ['mysql', 't  # note  x\n[a  b]', 't # note  x\n[a b]'],
  ['tsql', 't  # note  x\n[a]]  b]  c', 't # note x\n[a]]  b] c'],
  ['postgresql', "t  # note  x\n[a  b]  '$'", "t # note x\n[a b] '$'"],
  ['js', "let  a  =  'x  y' ;  // c  d\n   b  =  2", "let a = 'x  y' ; // c  d\nb = 2"],
  ['js', String.raw`s  = 'it\'s  <ok>'  + "\\"  /* a  / b */`, String.raw`s = 'it\'s  <ok>' + "\\" /* a  / b */`],
  ['js', '// a\u2028  b  \u00A0  c', '// a\u2028b \u00A0 c'],
  ['js', ' \t ', ''],
  [
    'html',
    "<div   class='a  b'    id = x   >  text   here  </div  >",
    "<div class='a  b' id = x>  text   here  </div>",
  ],
  ['html', '<br   /><img src=a.png    alt="x"/><a  \n  b  \n>', '<br /><img src=a.png alt="x"/><a  \n  b  \n>'],
  ['html', "<!DOCTYPE html>\n<!--  <b  >  --->  <a  href='#' >", "<!DOCTYPE html>\n<!--  <b  >  --->  <a href='#'>"],
])('%s: %j is compacted', (language, text, expected) => expect(compactCode(text, language)).toBe(expected));

test.each([
  ['sql', ["'\\'", 'Copy', '-- delimiter', '$1', "'open", '`open', '/* open', '/* a /* b */ */']],
  ['tsql', ['[open', '[open]]']],
  ['js', ['a / b', '`a`', 'a < b', 'a => b', "'open", '"open\\"', '/* open']],
  [
    'html',
    ['1 < 2', '<Script>', '</title>', "<a b='x'c>", '<a', '<a b=>', '<a / >', '<!-- a -- b -->', '<!-->-->', '<?x>'],
  ],
])('%s: what is not understood leaves the whole text alone', (language, obstacles) => {
  for (const obstacle of obstacles) {
    const text = `${language === 'html' ? '<p  >' : 'a  b'} ${obstacle}`;
    expect(compactCode(text, language)).toBe(text);
  }
});

test('a script for a shell is left alone', () => expect(compactCode('#!node  -x', 'js')).toBe('#!node  -x'));
