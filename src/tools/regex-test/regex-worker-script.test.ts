import {runInNewContext} from 'node:vm';
import {expect, test} from 'vitest';
import {type RegexMatch, regexWorkerScript} from './regex-worker-script.ts';

function ask(pattern: string, flags: string, text: string) {
  let reply!: {matches: RegexMatch[]; error?: string};
  runInNewContext(`${regexWorkerScript}; onmessage({data})`, {
    data: {pattern, flags, text},
    postMessage: (message: typeof reply) => {
      reply = message;
    },
  });
  return reply;
}

test.each([
  ['a*', 'g', 'baa', ['0:', '1:aa', '3:']],
  ['x*', 'g', '😀a', ['0:', '1:', '2:', '3:']],
  ['a', '', 'baa', ['1:a']],
  ['^b.c', 'smig', 'a\nB\nc', ['2:B\nc']],
  ['(a)|(?<second>b)', 'g', 'ab', ['0:a:a:', '1:b::b']],
  ['z', 'g', 'abc', []],
])('/%s/%s on %j', (pattern, flags, text, expected) => {
  const {matches} = ask(pattern, flags, text);
  expect(matches.map(({index, text, groups}) => [index, text, ...groups].join(':'))).toEqual(expected);
});

test('a faulty pattern is answered in the words of the engine', () =>
  expect(ask('(a', 'g', 'a').error).toMatch(/Unterminated group/));

test.each([
  ['huge', '(?=([^]*))'],
  ['countless', '()'.repeat(250)],
])('the reply stays small when groups are %s', (_, pattern) => {
  const {matches} = ask(pattern, 'g', 'x'.repeat(50_000));
  expect(matches).toHaveLength(5000);
  expect(matches[0]!.groups.at(-1)).toMatch(/…$/);
  expect(JSON.stringify(matches).length).toBeLessThan(1_000_000);
});

test('a long group is cut without taking the next one with it', () =>
  expect(ask('(a+)(b)', '', `${'a'.repeat(2000)}b`).matches[0]!.groups).toEqual([`${'a'.repeat(1000)}…`, 'b']));
