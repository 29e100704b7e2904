import {expect, test} from 'vitest';
import {minifyCss} from './minify-css.ts';

test.each([
  ['\uFEFF h1,\r\nh2 {\r\n  color : red;\r\n  margin: 0\r\n    auto;\r\n}\r\n', 'h1,h2{color:red;margin:0 auto}'],
  ['a  >  b { c: d;; } /* e */', 'a  >  b{c:d;}'],
  ['@media (min-width : 1px) { a { b: c; } }', '@media (min-width:1px){a{b:c}}'],
  ['a { b: c } /* open { d: e; }', 'a{b:c}/* open{d:e}'],
  [' /* a */ /*/ b */\n', ''],
])('%j is minified', (sheet, expected) => expect(minifyCss(sheet)).toBe(expected));

test.each([
  ["a { content: \"/* b */ , ;}\" '\\' : '; }", "a{content:\"/* b */ , ;}\" '\\' : '}"],
  ['a { b: URL(x/*y*/;}, z) , url( "a) ," ); }', 'a{b:URL(x/*y*/;}, z),url( "a) ," )}'],
  ['a { margin: 1px/**/2px 1/**/.5em }', 'a{margin:1px 2px 1 .5em}'],
  ['.a/**/.b, a/**/:hover {}', '.a.b,a:hover{}'],
  ['.menu  :hover, :focus { a : b; & :is(c\n:d) { e : f } }', '.menu :hover,:focus{a:b;& :is(c :d){e:f}}'],
  ['@custom-selector :--x .a :hover, .b;', '@custom-selector :--x .a :hover,.b;'],
  ['@supports selector(a :b) { @scope (c :d) {} }', '@supports selector(a :b){@scope (c :d){}}'],
  ['.a\\: b, .c\\ , .\\31/**/ d { e: f\\; }', '.a\\: b,.c\\ ,.\\31  d{e:f\\;}'],
  ['a { --on: ; --block: { b: c; }; }', 'a{--on: ;--block:{b:c;}}'],
  ['a { b: "open\n; c: d,\u00A0e }', 'a{b:"open\n;c:d,\u00A0e}'],
])('%j keeps its meaning', (sheet, expected) => expect(minifyCss(sheet)).toBe(expected));
