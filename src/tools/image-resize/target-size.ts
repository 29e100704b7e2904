/** The size that the user asks for. While it is typed it may be anything; it is judged when the work starts. */

import {MAX_IMAGE_PIXELS} from '../../files/file-sizes.ts';
import type {Size} from '../../lib/canvas.ts';

export const MAX_SIDE = 12_000;

/** The other side follows from the image's own ratio, so that rounding doesn't drift from edit to edit. */
export function proportionalSize(source: Size, side: keyof Size, length: number): Size {
  const scaled = (other: number) => Math.max(1, Math.round((length * other) / source[side]));
  return {width: scaled(source.width), height: scaled(source.height), [side]: length};
}

export const isWithinBounds = ({width, height}: Size) =>
  [width, height].every((side) => Number.isInteger(side) && side >= 1 && side <= MAX_SIDE) &&
  width * height <= MAX_IMAGE_PIXELS;
