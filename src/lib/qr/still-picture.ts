/** Finds the QR code in a photo or a screenshot. */
import {drawScaled, naturalSize, shrinkToFit, wholeArea, withCanvas} from '../canvas.ts';
import type {Pixels} from './reader.ts';
import {startQrTextReader} from './text-reader.ts';

const QR_READ_MAX_SIDE = 2500;

/**
 * Gives the code's text, or nothing where there is none; fails when the loading or the search does. It takes a picture
 * that is still loading, so that the reader starts up meanwhile.
 */
export async function findQrText(loading: Promise<HTMLImageElement>, signal: AbortSignal) {
  signal.throwIfAborted();
  const reader = new AbortController();
  signal.addEventListener('abort', () => reader.abort(), {signal: reader.signal});
  const read = startQrTextReader(reader.signal);
  try {
    const pixels = await pixelsOf(await loading);
    if (isOpaque(pixels)) return await read(pixels);
    // The reader is blind to transparency, and the code may have been drawn for a light page or a dark one.
    return (await read(onGround(pixels, 255))) || (await read(onGround(pixels, 0)));
  } finally {
    reader.abort();
  }
}

function pixelsOf(image: HTMLImageElement) {
  const size = shrinkToFit(naturalSize(image), QR_READ_MAX_SIDE);
  const draw = (context: CanvasRenderingContext2D) => {
    drawScaled(context, image, wholeArea(naturalSize(image)));
    return context.getImageData(0, 0, size.width, size.height);
  };
  return withCanvas(size, draw, {willReadFrequently: true});
}

function isOpaque({data}: Pixels) {
  for (let at = 3; at < data.length; at += 4) if (data[at] !== 255) return false;
  return true;
}

/** A copy, as it looks on a ground of that brightness. */
function onGround({data, width, height}: Pixels, ground: number): Pixels {
  const flat = new Uint8ClampedArray(data.length).fill(255);
  for (let at = 0; at < data.length; at += 4) {
    const opacity = data[at + 3]! / 255;
    for (let channel = at; channel < at + 3; channel++) flat[channel] = ground + (data[channel]! - ground) * opacity;
  }
  return {data: flat, width, height};
}
