/*
 * Feeds lists of addresses to the reader and compares the outcome with the number of fetches made.
 * The count matters as much as the error: a refused address must not be fetched at all, while a
 * size is only discovered by reading. The last part of each address tells the fake `fetch` how
 * many bytes to serve.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {MAX_IMAGE_SIZE} from '../file-sizes.ts';
import {readSharedImages} from './shared-images.ts';

const [listImages, getPlatform] = vi.hoisted(() => [vi.fn(), vi.fn()]);
vi.mock('@capacitor/core', () => ({
  Capacitor: {convertFileSrc: (uri: string) => uri, getPlatform},
  registerPlugin: () => ({listImages}),
}));
// The limits in bytes instead of MiB: copying 100 MiB takes seconds on a busy machine.
vi.mock('../file-sizes.ts', () => ({MAX_IMAGE_SIZE: 25, MAX_TOTAL_SIZE: 100}));
afterEach(() => vi.unstubAllGlobals());

const image = (size: number) => `capacitor://localhost/_capacitor_content_/${size}`;
/**
 * 4 * 25 = 100 uses up the whole total, so the room left is 0 and a fifth image of one byte
 * crosses it; a sixth is not fetched.
 */
const fullLoad = Array(4).fill(image(MAX_IMAGE_SIZE));

// In the last row `URL` resolves the dots before the path is checked, which leaves
// `/_capacitor_file_/1`.
test.each([
  ['images at both limits', fullLoad, '4 files', 4],
  ['an image one byte too large', [image(MAX_IMAGE_SIZE + 1), image(1)], 'INPUT_LIMIT', 1],
  ['one byte too many in all', [...fullLoad, image(1), image(1)], 'INPUT_LIMIT', 5],
  ['an empty image', [image(1), image(0)], 'INVALID_IMAGE', 2],
  ['another host', ['capacitor://elsewhere/_capacitor_content_/1'], 'INVALID_IMAGE', 0],
  ['another scheme', ['https://localhost/_capacitor_content_/1'], 'INVALID_IMAGE', 0],
  ['a way out of the shared content', [`${image(1)}/../../_capacitor_file_/1`], 'INVALID_IMAGE', 0],
])('reading %s', async (_, uris, outcome, fetches) => {
  expect(await read(...uris)).toEqual({outcome, fetches});
});

// `URL` keeps `%2F` as it is, so that way up shows only once the path is decoded. Plain dots are
// resolved earlier and take `Containers` out of the path.
test.each([
  ['ios', 'Shared/AppGroup/9A-1F/inbox/1', 1],
  ['ios', 'Data/Application/9A-1F/Library/Caches/1', 1],
  ['android', 'Data/Application/9A-1F/tmp/1', 0],
  ['ios', 'Data/Application/9A-1F/Library/WebKit/1', 0],
  ['ios', 'Data/Application/9A-1F/tmp/..%2FLibrary/WebKit/1', 0],
  ['ios', '../../../keys/1', 0],
])('on %s a copy at %s is fetched %i times', async (platform, path, fetches) => {
  getPlatform.mockReturnValue(platform);
  const {fetches: made} = await read(`capacitor://localhost/_capacitor_file_/private/var/mobile/Containers/${path}`);
  expect(made).toBe(fetches);
});

async function read(...uris: string[]) {
  const fetch = vi.fn(async ({pathname}: URL) => new Response(new Uint8Array(Number(pathname.split('/').at(-1)))));
  vi.stubGlobal('fetch', fetch);
  // Own addresses are recognised by the protocol and host of this page.
  vi.stubGlobal('location', new URL('capacitor://localhost/en/'));
  listImages.mockResolvedValue({items: uris.map((uri) => ({uri, name: 'a.png', type: 'image/png'}))});
  const reading = readSharedImages(new AbortController().signal).then(({length}) => `${length} files`);
  return {outcome: await reading.catch((error) => error.message), fetches: fetch.mock.calls.length};
}
