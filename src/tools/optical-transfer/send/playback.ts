/** Shows a sender's frames one after another at a steady rate, whatever the display's own rate is. */
import {createOpticalQrRaster, type OpticalQrRaster} from '../../../files/optical/raster.ts';
import {nextSequence, type OpticalFountainSender} from '../../../files/optical/sender.ts';
import {createCanvas, releaseCanvas, resetCanvas} from '../../../lib/canvas.ts';

/** Slower than a camera's 60, so that each frame can be caught whole. */
export const SEND_FPS = 45;

const INTERVAL_MS = 1000 / SEND_FPS;
/** A run that is later than this takes up its pace from now, rather than hurrying through what it missed. */
const MAX_LAG_MS = 3 * INTERVAL_MS;
const FRAMES_AHEAD = 2;
const FIGURES_INTERVAL_MS = 250;
const MAX_CANVAS_SIDE = 640;

/** A sender and the number of its next frame, which outlasts a pause. */
export type Stream = {sender: OpticalFountainSender; sequence: number};

type Outputs = {
  draw: (raster: OpticalQrRaster) => void;
  /** The number of the last frame shown, plus one; told a few times a second. */
  onShown: (shownFrames: number) => void;
  /** A frame could not be made or drawn, and the run has ended. */
  onFailure: () => void;
};

/** Runs until the signal. */
export function startPlayback(stream: Stream, {draw, onShown, onFailure}: Outputs, signal: AbortSignal) {
  const prepared: {sequence: number; raster: OpticalQrRaster}[] = [];
  let due = performance.now();
  let publishedAt = Number.NEGATIVE_INFINITY;

  function prepare() {
    while (prepared.length < FRAMES_AHEAD) {
      const {sender, sequence} = stream;
      prepared.push({sequence, raster: createOpticalQrRaster(sender.frameAt(sequence))});
      stream.sequence = nextSequence(sequence);
    }
  }

  function show(now: number) {
    const {sequence, raster} = prepared.shift()!;
    draw(raster);
    if (now - publishedAt >= FIGURES_INTERVAL_MS) {
      publishedAt = now;
      onShown(sequence + 1);
    }
    due += INTERVAL_MS;
    if (now - due > MAX_LAG_MS) due = now + INTERVAL_MS;
  }

  function refresh(now?: number) {
    if (signal.aborted) return;
    try {
      if (now !== undefined && now >= due) show(now);
      prepare();
      requestAnimationFrame(refresh);
    } catch {
      onFailure();
    }
  }

  refresh();
}

/** Draws rasters enlarged by a whole number, each module a sharp square. The last one stays after the signal. */
export function createRasterPainter(canvas: HTMLCanvasElement, signal: AbortSignal) {
  let contexts: ReturnType<typeof openCanvases> | undefined;
  return ({pixels, size}: OpticalQrRaster) => {
    contexts ??= openCanvases(canvas, size, signal); // the frames of one file are all of one size
    contexts.small.putImageData(new ImageData(pixels, size), 0, 0);
    contexts.large.drawImage(contexts.small.canvas, 0, 0, canvas.width, canvas.height);
  };
}

function openCanvases(canvas: HTMLCanvasElement, size: number, signal: AbortSignal) {
  const side = size * Math.max(1, Math.floor(MAX_CANVAS_SIDE / size));
  const large = resetCanvas(canvas, {width: side, height: side}, {alpha: false});
  large.imageSmoothingEnabled = false;
  const small = createCanvas({width: size, height: size}, {alpha: false});
  signal.addEventListener('abort', () => releaseCanvas(small.canvas));
  return {small, large};
}
