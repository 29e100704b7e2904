/** The geometry of a crop, in whole pixels of the image. A box is never empty and never leaves the image. */
import type {Area, Point, Size} from '../../lib/canvas.ts';
import {clamp} from '../../lib/clamp.ts';

export type CropBox = Area;

export const cropPresets = ['free', '1:1', '4:3', '16:9'] as const;
export type CropPreset = (typeof cropPresets)[number];

const CROP_ASPECT_RATIOS = {'1:1': 1, '4:3': 4 / 3, '16:9': 16 / 9};

export function normalizeCropBox(box: CropBox, image: Size): CropBox {
  const x = clamp(Math.round(box.x), 0, image.width - 1);
  const y = clamp(Math.round(box.y), 0, image.height - 1);
  const width = clamp(Math.round(box.width), 1, image.width - x);
  const height = clamp(Math.round(box.height), 1, image.height - y);
  return {x, y, width, height};
}

/**
 * `shown` is where the whole image lies on the screen; a pointer beyond it is pinned to its edge. A point lies between
 * pixels, so it may lie on the far edge, where no box can start.
 */
export const toImagePoint = (pointer: Point, shown: Area, image: Size): Point => ({
  x: clamp(Math.round(((pointer.x - shown.x) / shown.width) * image.width), 0, image.width),
  y: clamp(Math.round(((pointer.y - shown.y) / shown.height) * image.height), 0, image.height),
});

/** The largest box of the preset's ratio, in the middle of the image. */
export function centeredBox(image: Size, preset: Exclude<CropPreset, 'free'>): CropBox {
  const ratio = CROP_ASPECT_RATIOS[preset];
  const isWider = Math.round(image.width / ratio) > image.height;
  const width = isWider ? Math.round(image.height * ratio) : image.width;
  const height = isWider ? image.height : Math.round(image.width / ratio);
  return {x: Math.round((image.width - width) / 2), y: Math.round((image.height - height) / 2), width, height};
}

/** The box has a corner at the anchor, and shrinks to the preset's ratio inside the dragged rectangle. */
export function draggedBox(anchor: Point, point: Point, preset: CropPreset, image: Size): CropBox {
  let width = Math.max(1, Math.abs(point.x - anchor.x));
  let height = Math.max(1, Math.abs(point.y - anchor.y));
  if (preset !== 'free') {
    const ratio = CROP_ASPECT_RATIOS[preset];
    if (width / height > ratio) width = Math.round(height * ratio);
    else height = Math.round(width / ratio);
  }
  const x = point.x >= anchor.x ? anchor.x : anchor.x - width;
  const y = point.y >= anchor.y ? anchor.y : anchor.y - height;
  return normalizeCropBox({x, y, width, height}, image);
}
