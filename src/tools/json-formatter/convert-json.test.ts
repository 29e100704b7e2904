import {expect, test} from 'vitest';
import {convertJson} from './convert-json.ts';

test.each([
  [
    String.raw`[{"id":1,"tags":["a","b"],"meta":{"x":1},"note":"say \"hi\", ok","n":null},{"id":2,"extra":true},
      {"id":3.0,"tags":[1,[2,3],null],"note":"two\nlines"}]`,
    'id,tags,meta,note,n,extra\n1,"a,b","{""x"":1}","say ""hi"", ok",,\n2,,,,,true\n3,"1,2,3,",,"two\nlines",,',
  ],
  ['[[1,2],[3],[4,5,6]]', '0,1\n1,2\n3,\n4,5'],
  ['["ab","cde","x"]', '0,1\na,b\nc,d\nx,'],
  ['[1,true,null]', '\n\n\n'],
  ['[{"email":"a"},{"email":null},{"email":"b"}]', 'email\na\n""\nb'],
  [String.raw`[{"a,b":"c\rd","2":12345678901234567890,"1":-0}]`, '1,2,"a,b"\n0,12345678901234567890,"c\rd"'],
  ['[{"constructor":1,"length":2,"source":3},{},[7],"ab",1e400]', 'constructor,length,source\n1,2,3\n,,\n,,\n,,\n,,'],
])('%s as CSV', (json, csv) => expect(convertJson(json, 'csv').output).toBe(csv));

test.each([
  ['{"a":"Ann","b":{"c":null,"d":{}},"e":[],"f":1.50}', 'a: "Ann"\nb:\n  c: null\n  d:\n    {}\ne:\n  []\nf: 1.5'],
  ['[[1,[2,3]],{"n":1e400,"m":{"k":true}},[]]', '- - 1\n  - - 2\n    - 3\n- n: 1e400\n  m:\n    k: true\n- []'],
  [
    '[{" a":1,"":2,"No":3,"a: b":4,"7":5,"größe":6}]',
    '- "7": 5\n  " a": 1\n  "": 2\n  "No": 3\n  "a: b": 4\n  größe: 6',
  ],
  ['[1e-7,-1E21,1.5e300,"1e-7"]', '- 1.0e-7\n- -1.0e+21\n- 1.5e+300\n- "1e-7"'],
  [String.raw`"a\nb\u0085"`, String.raw`"a\nb\u0085"`],
  [`[{"${'k'.repeat(1100)}":1}]`, `- ? ${'k'.repeat(1100)}\n  : 1`],
])('YAML, case %#', (json, yaml) => expect(convertJson(json, 'yaml').output).toBe(yaml));

const deepAndWide = `${'['.repeat(400)}${'1,'.repeat(30_000)}1${']'.repeat(400)}`;

test.each([
  ['pretty', /^Please enter/, '\u00A0\n'],
  ['pretty', /^JSON syntax error: ./, '\uFEFF1'],
  ['minify', /nested too deeply/, `${'['.repeat(250_000)}${']'.repeat(250_000)}`],
  ['yaml', /too large/, deepAndWide],
  ['csv', /^CSV conversion requires a non-empty JSON array$/, '[]'],
  ['csv', /^CSV conversion requires/, '{"length":1}'],
  ['csv', /null/, '[{"a":1},null]'],
] as const)('%s fails with %s', (mode, message, json) => {
  expect(convertJson(json, mode)).toEqual({output: '', error: expect.stringMatching(message)});
});
