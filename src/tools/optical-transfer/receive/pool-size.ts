/** How many workers it takes to keep up with the camera. More than that would only warm the phone. */
import {clamp} from '../../../lib/clamp.ts';

const MIN_POOL_SIZE = 2;
export const MAX_POOL_SIZE = 4;
const MIN_SAMPLES = 8;
const MAX_SAMPLES = 120;
const MAX_CAMERA_FPS = 60;

export const initialPoolSize = (processors = 0) => (processors >= 6 ? 3 : MIN_POOL_SIZE);

export type PoolLoad = {
  averageDecodeMs: number;
  /** The share of camera pictures that found no free worker. */
  busyRatio: number;
  sampleCount: number;
};

/** One step at a time, and with a gap between the two thresholds, so that the size doesn't swing. */
export function chooseDecoderPoolSize(load: PoolLoad & {current: number; cameraFps: number}) {
  const size = clamp(Math.floor(load.current), MIN_POOL_SIZE, MAX_POOL_SIZE);
  if (load.sampleCount < MIN_SAMPLES) return size;
  const cameraFps = Math.min(MAX_CAMERA_FPS, load.cameraFps || MAX_CAMERA_FPS);
  const fpsOf = (workers: number) => (workers * 1000) / Math.max(1, load.averageDecodeMs);
  if (size > MIN_POOL_SIZE && load.busyRatio < 0.04 && fpsOf(size - 1) > 1.25 * cameraFps) return size - 1;
  if (size < MAX_POOL_SIZE && load.busyRatio >= 0.08 && fpsOf(size) < 1.15 * cameraFps) return size + 1;
  return size;
}

/** Counts the pool's work from one look at it to the next. */
export class PoolLoadMeter {
  private seen = 0;
  private submitted = 0;
  private decodeTimes: number[] = [];

  countPicture(wasSubmitted: boolean) {
    this.seen++;
    if (wasSubmitted) this.submitted++;
  }

  countDecode(milliseconds: number) {
    if (milliseconds > 0) this.decodeTimes.push(milliseconds);
  }

  /** Starts counting afresh. */
  take(): PoolLoad {
    const samples = this.decodeTimes.splice(0).slice(-MAX_SAMPLES);
    const busyRatio = this.seen && 1 - this.submitted / this.seen;
    this.seen = 0;
    this.submitted = 0;
    const averageDecodeMs = samples.reduce((sum, time) => sum + time / samples.length, 0);
    return {averageDecodeMs, busyRatio, sampleCount: samples.length};
  }
}
