import {expect, test} from 'vitest';
import {errorCode} from '../../../lib/error-code.ts';
import {loadSources} from './load-sources.ts';
import {imageOf} from './test-sources.ts';

const MEBIBYTE = 2 ** 20;
type Picked = {size?: number; pixels?: number};

async function load(picked: Picked[], onDecode = (_run: AbortController) => {}) {
  const run = new AbortController();
  let decoded = 0;
  const decode = async () => {
    onDecode(run);
    return imageOf(picked[decoded++]!.pixels ?? 1, 1);
  };
  const files = picked.map(({size = 1}) => ({size}) as File);
  const outcome = await loadSources(files, decode, run.signal).then(() => 'loaded', errorCode);
  return {outcome, decoded};
}

const times = (count: number, picked: Picked = {}): Picked[] => Array(count).fill(picked);

test.each<[string, Picked[], string, number]>([
  ['20 files of 100 MiB in all', times(20, {size: 5 * MEBIBYTE}), 'loaded', 20],
  ['21 files', times(21), 'LIMIT', 0],
  ['25 MiB and 40 megapixels', [{size: 25 * MEBIBYTE, pixels: 40e6}], 'loaded', 1],
  ['a byte more', [{size: 25 * MEBIBYTE + 1}], 'LIMIT', 0],
  ['a pixel more', [{pixels: 40e6 + 1}], 'LIMIT', 1],
  ['a byte over 100 MiB', [...times(5, {size: 20 * MEBIBYTE}), {}], 'LIMIT', 0],
  ['a pixel over 48 million', [...times(2, {pixels: 24e6}), {}, {}], 'LIMIT', 3],
  ['an image without pixels', [{}, {pixels: 0}, {}], 'DECODE', 2],
])('%s', async (_, picked, outcome, decoded) => {
  expect(await load(picked)).toEqual({outcome, decoded});
});

test('an overtaken pick is decoded no further', async () => {
  expect(await load(times(3), (run) => run.abort(new Error('GONE')))).toEqual({outcome: 'GONE', decoded: 1});
});
