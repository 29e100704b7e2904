/** A decoded picture: its measures, and the one way in which the image tools put it on a canvas to encode it. */

import type {OutputFormat} from '../../files/output-formats.ts';
import {type Area, drawScaled, fillWhite, naturalSize, resetCanvas, type Size, wholeArea} from '../../lib/canvas.ts';

export type Drawing = {
  image: HTMLImageElement;
  format: OutputFormat;
  size: Size;
  /** The part of the image that fills the canvas; without it, all of the image. */
  area?: Area;
};

export const formatSize = ({width, height}: Size) => `${width} × ${height}`;

/** Throws CANVAS_UNAVAILABLE when the device has no canvas of that size to give. */
export function drawImage(canvas: HTMLCanvasElement, {image, format, size, area}: Drawing) {
  const context = resetCanvas(canvas, size);
  if (format === 'image/jpeg') fillWhite(context);
  drawScaled(context, image, area ?? wholeArea(naturalSize(image)));
}
