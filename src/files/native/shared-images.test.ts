import {afterEach, expect, test, vi} from 'vitest';
import {MAX_IMAGE_SIZE} from '../file-sizes.ts';
import {readSharedImages} from './shared-images.ts';

const listImages = vi.hoisted(() => vi.fn());
vi.mock('@capacitor/core', () => ({
  Capacitor: {convertFileSrc: (uri: string) => uri},
  registerPlugin: () => ({listImages}),
}));
// The limits in bytes instead of MiB: copying 100 MiB takes seconds on a busy machine.
vi.mock('../file-sizes.ts', () => ({MAX_IMAGE_SIZE: 25, MAX_TOTAL_SIZE: 100}));
afterEach(() => vi.unstubAllGlobals());

const image = (size: number) => `capacitor://localhost/_capacitor_content_/${size}`;
const fullLoad = Array(4).fill(image(MAX_IMAGE_SIZE));

test.each([
  ['images at both limits', fullLoad, '4 files', 4],
  ['an image one byte too large', [image(MAX_IMAGE_SIZE + 1), image(1)], 'INPUT_LIMIT', 1],
  ['one byte too many in all', [...fullLoad, image(1), image(1)], 'INPUT_LIMIT', 5],
  ['an empty image', [image(1), image(0)], 'INVALID_IMAGE', 2],
  ['another host', ['capacitor://elsewhere/_capacitor_content_/1'], 'INVALID_IMAGE', 0],
  ['another scheme', ['https://localhost/_capacitor_content_/1'], 'INVALID_IMAGE', 0],
  ['a way out of the shared content', [`${image(1)}/../../_capacitor_file_/1`], 'INVALID_IMAGE', 0],
])('reading %s', async (_, uris, outcome, fetches) => {
  const fetch = vi.fn(async ({pathname}: URL) => new Response(new Uint8Array(Number(pathname.split('/').at(-1)))));
  vi.stubGlobal('fetch', fetch);
  vi.stubGlobal('location', new URL('capacitor://localhost/en/'));
  listImages.mockResolvedValue({items: uris.map((uri) => ({uri, name: 'a.png', type: 'image/png'}))});

  const read = readSharedImages(new AbortController().signal).then(({length}) => `${length} files`);
  expect(await read.catch((error) => error.message)).toBe(outcome);
  expect(fetch).toHaveBeenCalledTimes(fetches);
});
