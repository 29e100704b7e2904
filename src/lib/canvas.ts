/** Making, filling, scaling, encoding and releasing canvases, with the same outcome in every engine. */

export type Size = {width: number; height: number};
export type Point = {x: number; y: number};
export type Area = Size & Point;

export const naturalSize = (image: HTMLImageElement): Size => ({
  width: image.naturalWidth,
  height: image.naturalHeight,
});

/** All of a picture of that size. */
export const wholeArea = ({width, height}: Size): Area => ({x: 0, y: 0, width, height});

/** Never enlarges. */
export function shrinkToFit({width, height}: Size, longestSide: number): Size {
  const scale = Math.min(1, longestSide / Math.max(width, height));
  return {width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale))};
}

/** Gives a canvas its size, which empties it. Throws CANVAS_UNAVAILABLE when the device has none to give. */
export function resetCanvas(canvas: HTMLCanvasElement, size: Size, settings?: CanvasRenderingContext2DSettings) {
  canvas.width = size.width;
  canvas.height = size.height;
  const context = canvas.getContext('2d', settings);
  if (context) return context;
  releaseCanvas(canvas);
  throw new Error('CANVAS_UNAVAILABLE');
}

/** A new canvas, by its context. Whoever makes one releases it. */
export const createCanvas = (size: Size, settings?: CanvasRenderingContext2DSettings) =>
  resetCanvas(document.createElement('canvas'), size, settings);

/** Phones keep little memory for canvases, and give it back late unless told. */
export function releaseCanvas(canvas: HTMLCanvasElement) {
  canvas.width = 1;
  canvas.height = 1;
}

/** Lends a canvas until `use` has come to its end, whichever that is. */
export async function withCanvas<Result>(
  size: Size,
  use: (context: CanvasRenderingContext2D) => Result | Promise<Result>,
  settings?: CanvasRenderingContext2DSettings,
) {
  const context = createCanvas(size, settings);
  try {
    return await use(context);
  } finally {
    releaseCanvas(context.canvas);
  }
}

/** A JPEG encoder turns what is transparent black, and dark writing would vanish in it. */
export function fillWhite(context: CanvasRenderingContext2D) {
  context.fillStyle = '#ffffff';
  context.fillRect(0, 0, context.canvas.width, context.canvas.height);
}

/**
 * Draws the area `from` of a picture onto the area `to`. Firefox and WebKit skip pixels when they shrink by more than
 * half, and fine stripes come out anywhere from black to white; so the picture is halved until the rest is safe.
 */
export function drawScaled(
  context: CanvasRenderingContext2D,
  picture: CanvasImageSource,
  from: Area,
  to: Area = wholeArea(context.canvas),
) {
  const halve = (side: keyof Size) => (from[side] > 2 * Math.max(1, to[side]) ? Math.ceil(from[side] / 2) : from[side]);
  const half = {width: halve('width'), height: halve('height')};
  if (half.width === from.width && half.height === from.height) {
    context.imageSmoothingQuality = 'high';
    return drawArea(context, picture, from, to);
  }
  const step = createCanvas(half); // its plain smoothing gives the mean of each pair of pixels
  try {
    drawArea(step, picture, from, wholeArea(step.canvas));
    drawScaled(context, step.canvas, wholeArea(step.canvas), to);
  } finally {
    releaseCanvas(step.canvas);
  }
}

function drawArea(context: CanvasRenderingContext2D, picture: CanvasImageSource, from: Area, to: Area) {
  // Engines disagree on what a part of a vector image without a size of its own is, but not on the whole of it.
  const isWhole =
    'naturalWidth' in picture && from.width === picture.naturalWidth && from.height === picture.naturalHeight;
  if (isWhole) context.drawImage(picture, to.x, to.y, to.width, to.height);
  else context.drawImage(picture, from.x, from.y, from.width, from.height, to.x, to.y, to.width, to.height);
}

/** What the encoders can write (WebP: RFC 9649; JPEG: libjpeg). Chromium cuts a longer picture off without a word. */
const LONGEST_SIDE: Record<string, number> = {'image/webp': 16_383, 'image/jpeg': 65_500};

/**
 * Null when the picture can't be written whole, as when it is too large for the device or the format. A browser that
 * doesn't know the type writes PNG: the blob's own type holds.
 */
export async function encodeCanvas(canvas: HTMLCanvasElement, type: string, quality?: number) {
  if (Math.max(canvas.width, canvas.height) > (LONGEST_SIDE[type] ?? Infinity)) return null;
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality));
  return blob?.size ? blob : null;
}
