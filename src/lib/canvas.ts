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

/** In whole pixels, and at least one each way. */
export const scaleSize = ({width, height}: Size, scale: number): Size => ({
  width: Math.max(1, Math.round(width * scale)),
  height: Math.max(1, Math.round(height * scale)),
});

/** Never enlarges. */
export const shrinkToFit = (size: Size, longestSide: number) =>
  scaleSize(size, Math.min(1, longestSide / Math.max(size.width, size.height)));

/**
 * Gives a canvas its size, which empties it. Throws CANVAS_UNAVAILABLE when the device has none to give, or none that
 * can be read where `willReadFrequently` says that it will be.
 */
export function resetCanvas(canvas: HTMLCanvasElement, size: Size, settings?: CanvasRenderingContext2DSettings) {
  if (settings?.willReadFrequently) refuseFalsified();
  canvas.width = size.width;
  canvas.height = size.height;
  const context = canvas.getContext('2d', settings);
  if (context) return context;
  releaseCanvas(canvas);
  throw new Error('CANVAS_UNAVAILABLE');
}

let isTruthful = false;

const PROBE = {size: 4, colour: [192, 128, 64]};
/** Some browsers change the last bit or two, which nobody sees. */
const FAR_OFF = 48;

/**
 * Against fingerprinting, some browsers show a canvas as it is and give a page that reads it coloured stripes. Asked
 * again after a refusal, since the user can allow it meanwhile.
 */
function refuseFalsified() {
  if (isTruthful) return;
  const {size, colour} = PROBE;
  const canvas = Object.assign(document.createElement('canvas'), {width: size, height: size});
  const context = canvas.getContext('2d', {willReadFrequently: true});
  if (!context) throw new Error('CANVAS_UNAVAILABLE');
  context.fillStyle = `rgb(${colour})`;
  context.fillRect(0, 0, size, size);
  const {data} = context.getImageData(0, 0, size, size);
  releaseCanvas(canvas);
  isTruthful = data.every((value, at) => Math.abs(value - (colour[at % 4] ?? value)) < FAR_OFF);
  if (!isTruthful) throw new Error('CANVAS_UNAVAILABLE');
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
  const [across, down] = [halve(from.x, from.width, to.width), halve(from.y, from.height, to.height)];
  if (across.length === from.width && down.length === from.height) {
    context.imageSmoothingQuality = 'high';
    return drawArea(context, picture, from, to);
  }
  const half = {width: across.length, height: down.length};
  const step = createCanvas({width: Math.ceil(half.width), height: Math.ceil(half.height)});
  try {
    for (const [x, width, toX, toWidth] of across.spans) {
      for (const [y, height, toY, toHeight] of down.spans) {
        drawArea(step, picture, {x, y, width, height}, {x: toX, y: toY, width: toWidth, height: toHeight});
      }
    }
    drawScaled(context, step.canvas, wholeArea(half), to);
  } finally {
    releaseCanvas(step.canvas);
  }
}

type Span = [start: number, length: number, toStart: number, toLength: number];

/**
 * One side of a halving. Plain smoothing gives the mean of each pair of pixels only at exactly two to one, so a last
 * pixel without a partner is copied by itself, and counts as half of one.
 */
function halve(start: number, length: number, target: number): {length: number; spans: Span[]} {
  const pixels = Math.ceil(length);
  if (length <= 2 * Math.max(1, target)) return {length, spans: [[start, pixels, 0, pixels]]};
  const pairs = Math.floor(pixels / 2);
  const spans: Span[] = [[start, 2 * pairs, 0, pairs]];
  if (pixels % 2) spans.push([start + 2 * pairs, 1, pairs, 1]);
  return {length: length / 2, spans};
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
 * doesn't know the type writes PNG: the blob's own type holds. Rejects with CANVAS_UNAVAILABLE where canvases can't be read.
 */
export async function encodeCanvas(canvas: HTMLCanvasElement, type: string, quality?: number) {
  refuseFalsified();
  if (Math.max(canvas.width, canvas.height) > (LONGEST_SIDE[type] ?? Infinity)) return null;
  const stopWaking = wakeIdleWork();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, quality)).finally(stopWaking);
  return blob?.size ? blob : null;
}

const WAKE_INTERVAL_MS = 50;

/**
 * Chromium encodes in the page's idle time, and after a frame that ran late it may grant none until the next frame.
 * On a busy device even a tiny picture then waits for a fall-back timer, up to seven seconds. An empty frame ends that.
 */
function wakeIdleWork() {
  const timer = setInterval(() => requestAnimationFrame(() => {}), WAKE_INTERVAL_MS);
  return () => clearInterval(timer);
}
