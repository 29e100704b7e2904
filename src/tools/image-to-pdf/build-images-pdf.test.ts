import {expect, test, vi} from 'vitest';
import {buildImagesPdf} from './build-images-pdf.ts';

// An image is as large as its name says; any other name is the decoder's failure. No preview can be drawn here.
vi.mock('../../files/load-image.ts', () => ({
  imageToJpeg: async ({name}: File, look: (picture: object) => Promise<void>) => {
    const [width, height] = name.split('x').map(Number);
    if (!height) throw new Error(name);
    await look({width, height});
    const header = Uint8Array.of(0xff, 0xd8, 0xff, 0xc0, 0, 17, 8, 0, 1, 0, 1, 3);
    return {bytes: header, width, height};
  },
}));

const build = (...names: string[]) =>
  buildImagesPdf(
    names.map((name) => new File([], name)),
    {pageSize: 'a4', margin: 24, withPreviews: true, onImage: async () => {}},
  );

test('80 million pixels pass, and a preview that fails keeps its place', async () => {
  expect((await build('8000x5000', '5000x8000')).previewPages).toEqual([undefined, undefined]);
});

test.each([
  [['8000x5000', '5000x8000', '1x1', 'broken.png'], 'TOTAL_PIXELS_EXCEEDED'],
  [['8000x5000', '5000x8000', 'broken.png'], 'INVALID_IMAGE:broken.png'],
  [['IMAGE_TOO_LARGE'], 'IMAGE_TOO_LARGE'],
])('%j fails with %s', (names, message) => expect(build(...names)).rejects.toMatchObject({message}));
