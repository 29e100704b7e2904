/** One side of the card: its photo, and where the card's corners are on it. */
import {MAX_IMAGE_SIZE} from '../../../files/file-sizes.ts';
import {loadImage} from '../../../files/load-image.ts';
import {
  createCanvas,
  drawScaled,
  fillWhite,
  naturalSize,
  releaseCanvas,
  scaleSize,
  shrinkToFit,
  wholeArea,
} from '../../../lib/canvas.ts';
import {type Corners, turnCornersRight, WHOLE_PHOTO} from './corners.ts';

/** `source` is opaque and never drawn on again, so sides that differ only in their corners share it. */
export type IdCardSide = Readonly<{source: HTMLCanvasElement; corners: Corners}>;

/** The front and the back. */
export type Sides = readonly [IdCardSide | undefined, IdCardSide | undefined];

/** A card that fills two fifths of such a photo's width still has a pixel for each printed one. */
const LONGEST_SIDE = 2200;
const PHOTO_TYPE = /^image\/(jpeg|png|webp|heic|heif)(-sequence)?$/i;
const HEIF_NAME = /\.hei[cf]$/i;

/** A working canvas, whose pixels are quick to read back. */
export function createIdCardCanvas(width: number, height: number) {
  const ctx = createCanvas(scaleSize({width, height}, 1), {willReadFrequently: true});
  return {canvas: ctx.canvas, ctx};
}

export const isCardPhoto = ({name, type, size}: Pick<File, 'name' | 'type' | 'size'>) =>
  size > 0 && size <= MAX_IMAGE_SIZE && (type ? PHOTO_TYPE.test(type) : HEIF_NAME.test(name));

/** Rejects with IMAGE for a file of the wrong kind or size, else as `loadImage` and `createCanvas` do. */
async function loadIdCardSide(file: File): Promise<IdCardSide> {
  if (!isCardPhoto(file)) throw new Error('IMAGE');
  const image = await loadImage(file);
  const {width, height} = shrinkToFit(naturalSize(image), LONGEST_SIDE);
  const {canvas, ctx} = createIdCardCanvas(width, height);
  fillWhite(ctx);
  drawScaled(ctx, image, wholeArea(naturalSize(image)));
  return {source: canvas, corners: WHOLE_PHOTO};
}

/** All or none, and one after the other: a decoded photo may take 160 MB. */
export async function loadIdCardSides(files: readonly File[], signal: AbortSignal) {
  const sides: IdCardSide[] = [];
  try {
    for (const file of files) {
      sides.push(await loadIdCardSide(file));
      signal.throwIfAborted();
    }
    return sides;
  } catch (failure) {
    for (const {source} of sides) releaseCanvas(source);
    throw failure;
  }
}

/** A quarter turn to the right. Gives nothing when the device has no canvas left for it. */
export function rotateIdCardSide({source, corners}: IdCardSide): IdCardSide | undefined {
  try {
    const {canvas, ctx} = createIdCardCanvas(source.height, source.width);
    ctx.translate(canvas.width, 0);
    ctx.rotate(Math.PI / 2);
    ctx.drawImage(source, 0, 0);
    return {source: canvas, corners: turnCornersRight(corners)};
  } catch {
    return undefined;
  }
}
