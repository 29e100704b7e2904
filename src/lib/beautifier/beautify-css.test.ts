import {expect, test} from 'vitest';
import {beautifyCss} from './beautify-css.ts';

test.each([
  ['.menu\n:hover\t::before', '.menu :hover ::before'],
  [String.raw`#\31  a`, String.raw`#\31  a`],
  [String.raw`.a\ :hover`, String.raw`.a\ :hover`],
  ['.a/* b */.c/**/:hover', '.a/* b */.c/**/:hover'],
  ['[a="\t:"]', '[a="\t:"]'],
])('%j still selects the same', (selector, expected) => {
  expect(beautifyCss(`${selector}{b\n:c}`)).toBe(`${expected} {\n  b: c\n}`);
});
