/** A decoded picture: its measures, and the one way in which the image tools put it on a canvas to encode it. */
import type {OutputFormat} from '../../files/output-formats.ts';

export type Size = {width: number; height: number};
export type Area = Size & {x: number; y: number};

export type Drawing = {
  image: HTMLImageElement;
  format: OutputFormat;
  size: Size;
  /** The part of the image that fills the canvas; without it, all of the image. */
  area?: Area;
};

export const naturalSize = (image: HTMLImageElement): Size => ({
  width: image.naturalWidth,
  height: image.naturalHeight,
});

export const formatSize = ({width, height}: Size) => `${width} × ${height}`;

/** Throws CANVAS_UNAVAILABLE when the device has no canvas of that size to give. */
export function drawImage(canvas: HTMLCanvasElement, {image, format, size: {width, height}, area}: Drawing) {
  Object.assign(canvas, {width, height});
  const context = canvas.getContext('2d');
  if (!context) throw new Error('CANVAS_UNAVAILABLE');
  if (format === 'image/jpeg') {
    // A JPEG encoder turns what is transparent black, and dark writing would vanish in it.
    context.fillStyle = '#ffffff';
    context.fillRect(0, 0, width, height);
  }
  if (area) {
    context.drawImage(image, area.x, area.y, area.width, area.height, 0, 0, width, height);
  } else {
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, 0, 0, width, height);
  }
}

/** Whether `loadImage` refused a picture for its size rather than its bytes. */
export const hasTooManyPixels = (failure: unknown) => failure instanceof Error && failure.message === 'IMAGE_TOO_LARGE';
