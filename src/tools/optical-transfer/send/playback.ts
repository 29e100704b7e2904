/** Shows a sender's frames one after another at a steady rate, whatever the display's own rate is. */
import {createOpticalQrRaster, type OpticalQrRaster} from '../../../files/optical/raster.ts';
import {nextSequence, type OpticalFountainSender} from '../../../files/optical/sender.ts';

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
  /** A frame could not be made, and the run has ended. */
  onFailure: () => void;
};

/** Gives the function that ends the run. */
export function startPlayback(stream: Stream, {draw, onShown, onFailure}: Outputs) {
  const prepared: {sequence: number; raster: OpticalQrRaster}[] = [];
  let due = performance.now();
  let publishedAt = Number.NEGATIVE_INFINITY;
  let request = requestAnimationFrame(refresh);
  const stop = () => cancelAnimationFrame(request);

  function prepare() {
    try {
      while (prepared.length < FRAMES_AHEAD) {
        const {sender, sequence} = stream;
        prepared.push({sequence, raster: createOpticalQrRaster(sender.frameAt(sequence))});
        stream.sequence = nextSequence(sequence);
      }
    } catch {
      stop();
      onFailure();
    }
  }

  function refresh(now: number) {
    request = requestAnimationFrame(refresh);
    if (now < due) return;
    const {sequence, raster} = prepared.shift()!;
    draw(raster);
    if (now - publishedAt >= FIGURES_INTERVAL_MS) {
      publishedAt = now;
      onShown(sequence + 1);
    }
    due += INTERVAL_MS;
    if (now - due > MAX_LAG_MS) due = now + INTERVAL_MS;
    prepare();
  }

  prepare();
  return stop;
}

/** Draws rasters enlarged by a whole number, each module a sharp square. */
export function createRasterPainter(canvas: HTMLCanvasElement) {
  const small = document.createElement('canvas').getContext('2d', {alpha: false});
  const large = canvas.getContext('2d', {alpha: false});
  return ({pixels, size}: OpticalQrRaster) => {
    if (!small || !large) return;
    const side = size * Math.max(1, Math.floor(MAX_CANVAS_SIDE / size));
    if (small.canvas.width !== size) {
      small.canvas.width = small.canvas.height = size;
      canvas.width = canvas.height = side;
    }
    small.putImageData(new ImageData(pixels, size), 0, 0);
    large.imageSmoothingEnabled = false;
    large.drawImage(small.canvas, 0, 0, side, side);
  };
}
