/*
 * Checks how an image is brought under a byte target, and how that fails, without a real encoder.
 * A fake canvas takes the place of `document.createElement`, answers each encoding with a size the
 * test chooses, and records the dimensions and quality asked for. The tests read the search's path
 * from that record and its outcome from the result. The stub is global, so it is removed after
 * each test.
 */
import {afterEach, expect, test, vi} from 'vitest';
import {type CompressionSettings, compressImage} from './compress-image.ts';

type Encoding = {width: number; height: number; quality: number};

afterEach(() => vi.unstubAllGlobals());

/** A canvas whose encodings weigh what `weigh` says; nothing stands for a device that gives no bytes. */
function fakeCanvas(weigh: (encoding: Encoding) => number | null, answeredType?: string) {
  const encodings: Encoding[] = [];
  const drawImage = vi.fn();
  const canvas = {
    width: 300,
    height: 150,
    getContext(): object {
      return {canvas: this, fillRect() {}, drawImage, getImageData: () => ({data: []})};
    },
    toBlob(done: (blob: Pick<Blob, 'size' | 'type'> | null) => void, type: string, quality: number) {
      // Rounded because halving the interval leaves binary fractions slightly off the decimals in
      // the tables.
      const encoding = {width: canvas.width, height: canvas.height, quality: Number(quality.toFixed(6))};
      encodings.push(encoding);
      const size = weigh(encoding);
      done(size === null ? null : {size, type: answeredType ?? type});
    },
  };
  const canvases = [canvas]; // any further one is a step of a shrinking
  vi.stubGlobal('document', {createElement: () => canvases.pop() ?? {...canvas}});
  return {canvas, encodings, drawImage};
}

const image = {naturalWidth: 4000, naturalHeight: 3000} as HTMLImageElement;
/**
 * Just a few bytes, so it is under the targets it is used with. It gets encoded all the same,
 * because it doesn't start like a JPEG.
 */
const png = new File(['\x89PNG'], 'photo.png', {type: 'image/png'});
const under = (bytes: number): CompressionSettings => ({mode: 'target', bytes});
const compress = (settings: CompressionSettings, file = png, signal = new AbortController().signal) =>
  compressImage({file, image}, settings, signal);

// At 700,000 bytes 0.92 is too heavy and 0.42 fits, then five halvings follow: 0.67 fits, 0.795,
// 0.7325 and 0.70125 don't, 0.685625 does. In the last row no halving fits, so the encoding at
// 0.42 stays the best.
test.each([
  [920_000, [0.92], 920_000],
  [700_000, [0.92, 0.42, 0.67, 0.795, 0.7325, 0.70125, 0.685625], 685_625],
  [420_000, [0.92, 0.42, 0.67, 0.545, 0.4825, 0.45125, 0.435625], 420_000],
])('under %i bytes it tries %j on one drawing and keeps the best that fits', async (target, qualities, size) => {
  const {canvas, encodings, drawImage} = fakeCanvas(({quality}) => Math.round(quality * 1e6));
  expect(await compress(under(target))).toMatchObject({blob: {size, type: 'image/jpeg'}, width: 4000, height: 3000});
  expect(encodings.map(({quality}) => quality)).toEqual(qualities);
  expect(drawImage).toHaveBeenCalledOnce();
  expect(canvas).toMatchObject({width: 1, height: 1});
});

// The scales are 0.95 × √(200,000 / 800,000) = 0.475, then 0.85 because the estimate of about
// 0.906 is capped, and 0.5 when there are no bytes to estimate from.
test.each([
  ['far too large', 800_000, 1900, 1425],
  ['a near miss', 220_000, 3400, 2550],
  ['more than the device can hold', null, 2000, 1500],
])('when the full size is %s, it shrinks', async (_, bytes, width, height) => {
  fakeCanvas((encoding) => (encoding.width === 4000 ? bytes : 1));
  expect(await compress(under(200_000))).toMatchObject({width, height});
});

const webp: CompressionSettings = {mode: 'quality', format: 'image/webp', quality: 0.7};

// The first two rows shrink down to 1 × 1 before giving up. A wrong format ends the search at
// once, and a chosen quality never shrinks, so those two stop at the full width of 4000.
test.each([
  ['TARGET_UNREACHABLE', under(1000), 1001, undefined, 1],
  ['CANVAS_UNAVAILABLE', under(1000), null, undefined, 1],
  ['UNSUPPORTED_FORMAT', under(1000), 1, 'image/png', 4000],
  ['CANVAS_UNAVAILABLE', webp, 0, undefined, 4000],
])('fails with %s for %j and gives the canvas back', async (code, settings, bytes, answeredType, lastWidth) => {
  const {canvas, encodings} = fakeCanvas(() => bytes, answeredType);
  await expect(compress(settings)).rejects.toThrow(code);
  expect(encodings.at(-1)?.width).toBe(lastWidth);
  expect(canvas).toMatchObject({width: 1, height: 1});
});

test('a cancelled search encodes no further', async () => {
  const run = new AbortController();
  // Aborts during the first encoding, so it is the check after it that must stop the search.
  const {encodings} = fakeCanvas(() => {
    run.abort();
    return 1e6;
  });
  await expect(compress(under(1000), png, run.signal)).rejects.toThrow('CANCELLED');
  expect(encodings).toHaveLength(1);
});

// Five bytes fit a target of 5 and are returned unencoded; at 4 the same file goes through the
// canvas.
test('a JPEG is known by its bytes, and kept up to the very last byte of the target', async () => {
  const {encodings} = fakeCanvas(() => 1);
  const bytes = Uint8Array.of(0xff, 0xd8, 0xff, 0xe0, 7);
  const file = new File([bytes], 'photo.png');

  const kept = await compress(under(5), file);
  expect(kept).toMatchObject({blob: {type: 'image/jpeg'}, original: true});
  expect(new Uint8Array(await kept.blob.arrayBuffer())).toEqual(bytes);
  expect(encodings).toEqual([]);

  expect(await compress(under(4), file)).not.toHaveProperty('original');
});
