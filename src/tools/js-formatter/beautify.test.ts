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
