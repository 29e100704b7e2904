/**
 * Encodes one image under a byte target, or at a chosen format and quality.
 *
 * Under a target, pixels are worth more than quality: the picture only shrinks when the lowest quality that still
 * looks right doesn't fit. Nothing of the source's metadata is carried into a new encoding.
 */

import type {OutputFormat} from '../../files/output-formats.ts';
import {drawImage} from '../../forms/image-form/picture.ts';
import {encodeCanvas, naturalSize, releaseCanvas, type Size} from '../../lib/canvas.ts';
import {errorCode} from '../../lib/error-code.ts';

export type CompressionSource = {file: File; image: HTMLImageElement};

export type CompressionSettings =
  {mode: 'target'; bytes: number} | {mode: 'quality'; format: OutputFormat; quality: number};

/** `original` marks the source file itself, untouched. */
export type CompressionResult = Size & {blob: Blob; original?: true};

type Encode = (size: Size, quality: number) => Promise<Blob>;

const HIGHEST_QUALITY = 0.92;
const LOWEST_QUALITY = 0.42;
const BISECTION_STEPS = 5;
/** A near miss still shrinks the sides by this much, or the search would creep. */
const GENTLEST_SCALE = 0.85;
/** Bytes fall more slowly than the number of pixels, so the estimate aims a little low. */
const SCALE_MARGIN = 0.95;
/** The start-of-image marker of ITU-T T.81 and the first byte of the marker after it. */
const JPEG_START = [0xff, 0xd8, 0xff];

/** Rejects with CANCELLED, CANVAS_UNAVAILABLE, UNSUPPORTED_FORMAT or TARGET_UNREACHABLE. */
export async function compressImage(
  {file, image}: CompressionSource,
  settings: CompressionSettings,
  signal: AbortSignal,
): Promise<CompressionResult> {
  const size = naturalSize(image);
  stopIfCancelled(signal);
  if (settings.mode === 'target' && file.size <= settings.bytes && (await isJpeg(file, signal))) {
    const blob = file.type === 'image/jpeg' ? file : file.slice(0, file.size, 'image/jpeg');
    return {blob, ...size, original: true};
  }

  const canvas = document.createElement('canvas');
  const encode = canvasEncoder(canvas, image, settings.mode === 'target' ? 'image/jpeg' : settings.format, signal);
  try {
    if (settings.mode === 'target') return await fitToByteTarget(size, settings.bytes, encode);
    return {blob: await encode(size, settings.quality), ...size};
  } finally {
    releaseCanvas(canvas);
  }
}

function stopIfCancelled(signal: AbortSignal) {
  if (signal.aborted) throw new Error('CANCELLED');
}

/** By its bytes: a file's name and declared type may say anything. */
async function isJpeg(file: Blob, signal: AbortSignal) {
  const start = new Uint8Array(await file.slice(0, JPEG_START.length).arrayBuffer());
  stopIfCancelled(signal);
  return JPEG_START.every((byte, index) => start[index] === byte);
}

/** Draws once for each size, and always from the source, so that the losses of scaling don't add up. */
function canvasEncoder(
  canvas: HTMLCanvasElement,
  image: HTMLImageElement,
  format: OutputFormat,
  signal: AbortSignal,
): Encode {
  let drawn: Size | undefined;
  return async (size, quality) => {
    stopIfCancelled(signal);
    if (size.width !== drawn?.width || size.height !== drawn.height) {
      drawImage(canvas, {image, format, size});
      drawn = size;
    }
    const blob = await encodeCanvas(canvas, format, quality);
    if (!blob) throw new Error('CANVAS_UNAVAILABLE');
    if (blob.type !== format) throw new Error('UNSUPPORTED_FORMAT');
    stopIfCancelled(signal);
    return blob;
  };
}

async function fitToByteTarget(fullSize: Size, target: number, encode: Encode): Promise<CompressionResult> {
  for (let size = fullSize; ; ) {
    const isSmallest = size.width === 1 && size.height === 1;
    let scale = 0.5; // for a size that the device can't hold
    try {
      const blob = await searchQuality(target, (quality) => encode(size, quality));
      if (blob.size <= target) return {blob, ...size};
      scale = Math.min(GENTLEST_SCALE, SCALE_MARGIN * Math.sqrt(target / blob.size));
    } catch (error) {
      if (isSmallest || errorCode(error) !== 'CANVAS_UNAVAILABLE') throw error;
    }
    if (isSmallest) throw new Error('TARGET_UNREACHABLE');
    size = {width: Math.max(1, Math.floor(size.width * scale)), height: Math.max(1, Math.floor(size.height * scale))};
  }
}

/** The best encoding that fits, after seven tries at most; when none does, the smallest. */
async function searchQuality(target: number, encodeAt: (quality: number) => Promise<Blob>) {
  const finest = await encodeAt(HIGHEST_QUALITY);
  if (finest.size <= target) return finest;
  let best = await encodeAt(LOWEST_QUALITY);
  if (best.size > target) return best;

  let [low, high] = [LOWEST_QUALITY, HIGHEST_QUALITY];
  for (let step = 0; step < BISECTION_STEPS; step++) {
    const quality = (low + high) / 2;
    const blob = await encodeAt(quality);
    if (blob.size <= target) [best, low] = [blob, quality];
    else high = quality;
  }
  return best;
}
