import {expect, test} from 'vitest';
import {beautify} from './beautify.ts';

test('the scripts and styles inside a page are laid out too', () => {
  expect(beautify('<style>a{b:c}</style><script>if(a){b()}</script>', 'html')).toBe(
    '<style>\n  a {\n    b: c\n  }\n</style>\n<script>\n  if (a) {\n    b()\n  }\n</script>',
  );
});

test.each([
  ['js', '{'],
  ['html', '<div>'],
] as const)('%s: endless nesting fails before it fills the memory', (language, opener) => {
  expect(() => beautify(opener.repeat(2000), language)).toThrow('CODE_TOO_DEEP');
});

test('a style inside a page still selects the same', () =>
  expect(beautify('<style>.menu\n:hover{b:c}</style>', 'html')).toContain('.menu :hover {'));

test.each([
  'await / a  b,c/.test(d)',
  'void /a,b/',
  'i++ / 2 + "/a,b" + c.new / 2 + "/d,e"',
  // biome-ignore lint/suspicious/noTemplateCurlyInString: this is the script under test
  '`${f({a:1},`b,c`,"}",/`/)} d,\\`e`',
  '<p title="a>b" onClick={()=>{f({a:"</p>"})}}>it\'s,<br/>{a<b&&<p>c,d</p>}\n e,f</p>',
  '<>a,b</>',
  'a\n{\n  b\n}',
])('%j is left as it is, and what follows is laid out', (code) => {
  expect(beautify(`x=${code}\nf(1,2)`, 'js')).toBe(`x = ${code}\nf(1, 2)`);
});

test.each(['"a,\nb"', '`a,b', '<p>a,b'])('%j is refused, because its end is not known', (code) => {
  expect(() => beautify(`x=${code}`, 'js')).toThrow('UNCLOSED_LITERAL');
});

test.each([
  ['let a\n(b)()', 'let a\n  (b)()'],
  ['if (a) return\n[b, c] = [c, b]', 'if (a) return\n  [b, c] = [c, b]'],
  ['a=b\n!c', 'a = b\n  !c'],
  ['return\n"a"', 'return\n"a"'],
  ['a = {\n  b:\n    "c"\n}', 'a = {\n  b: "c"\n}'],
])('%j: a line break that may end a statement stays', (code, expected) => expect(beautify(code, 'js')).toBe(expected));

test.each([
  '<a href="x"">b</a> <a href="c d">e</a>',
  '<a href=https://example.com/>a</a>',
  '<a href="x"\n" title="a  b">c</a>',
  '<p title="<?= "a" ?>">a < b, 1<2 <= 3 > d</p>',
  '<script>\n  <!--//--><![CDATA[//><!--\n  a(1, 2)\n  //--><!]]>\n</script>',
  '<style>\n  <!--/*--><![CDATA[/*><!--*/\n  a {\n    b: c\n  }\n\n  /*]]>*/\n  -->\n</style>',
])('%j is a page that stays as it is', (page) => expect(beautify(page, 'html')).toBe(page));
