/** The receiver at work: camera → the picture's middle square → a free worker → the reception. */
import {onEachVideoFrame, startCamera} from '../../../lib/camera.ts';
import {createCanvas, releaseCanvas, resetCanvas} from '../../../lib/canvas.ts';
import {errorCode} from '../../../lib/error-code.ts';
import {qrReaderWasmUrl} from '../../../lib/qr/reader-wasm.ts';
import {captureSquare, NOT_SEEN_AFTER_MS, type ScanGuidance, scanGuidance, symbolSizeRatio} from './aiming.ts';
import {type DecodedFrame, OpticalDecoderPool} from './decoder-pool.ts';
import {chooseDecoderPoolSize, initialPoolSize, MAX_POOL_SIZE, PoolLoadMeter} from './pool-size.ts';
import {NOTHING_RECEIVED, type Reception, startReception} from './reception.ts';

export type Scan = Reception & {
  cameraFps: number;
  guidance: ScanGuidance;
  /** No code has been found at all, though there was time for it. */
  notSeen: boolean;
  failure?: 'camera' | 'decoder';
};

export const SCAN_START: Scan = {...NOTHING_RECEIVED, cameraFps: 0, guidance: 'searching', notSeen: false};

const PICTURE_SIZE = {width: {ideal: 1280}, height: {ideal: 720}};
/** Phones give 30 pictures a second unless 60 are demanded, and a camera that has no 60 refuses the demand. */
const CAMERA_WISHES = [
  {...PICTURE_SIZE, frameRate: {exact: 60}},
  {...PICTURE_SIZE, frameRate: {ideal: 60}},
];
const GUIDANCE_INTERVAL_MS = 250;
const RESIZE_INTERVAL_MS = 1000;

/** Runs from its creation until the file is there or it is stopped. */
export class CameraLoop {
  private readonly life = new AbortController();
  private readonly load = new PoolLoadMeter();
  /** The side of each picture that a worker is reading, by its number. */
  private readonly sides = new Map<number, number>();
  private readonly pool: OpticalDecoderPool;
  private readonly accept: (bytes: Uint8Array) => void;
  private readonly timers: number[];
  private poolSize = initialPoolSize(navigator.hardwareConcurrency);
  private cameraFps = 0;
  /** Until a symbol is found, `seenAt` is the loop's start. */
  private lastSymbol: {ratio?: number; seenAt: number} = {seenAt: performance.now()};

  constructor(
    private readonly video: HTMLVideoElement,
    private readonly publish: (change: Partial<Scan>) => void,
  ) {
    this.accept = startReception((change) => {
      if (change.file) this.stop();
      publish(change);
    }, this.life.signal);
    this.pool = new OpticalDecoderPool(
      this.poolSize,
      qrReaderWasmUrl(),
      (frame) => this.takeResult(frame),
      () => this.fail('decoder'),
      MAX_POOL_SIZE,
    );
    this.timers = [
      window.setInterval(() => this.guide(), GUIDANCE_INTERVAL_MS),
      window.setInterval(() => this.resizePool(), RESIZE_INTERVAL_MS),
    ];
    this.film().catch((error) => this.fail(errorCode(error) === 'CANVAS_UNAVAILABLE' ? 'decoder' : 'camera'));
  }

  stop() {
    this.life.abort();
    this.timers.forEach(clearInterval);
    this.pool.destroy();
  }

  private fail(failure: Scan['failure']) {
    if (!this.life.signal.aborted) this.publish({failure});
  }

  private async film() {
    const surface = createCanvas({width: 1, height: 1}, {willReadFrequently: true});
    this.life.signal.addEventListener('abort', () => releaseCanvas(surface.canvas));
    const track = await startCamera(this.video, CAMERA_WISHES, this.life.signal);
    // Unplugged, or no longer allowed: the last picture would stay and look like a camera that finds nothing.
    track.addEventListener('ended', () => this.fail('camera'));
    this.cameraFps = Math.round(track.getSettings().frameRate ?? 0);
    this.publish({cameraFps: this.cameraFps});
    onEachVideoFrame(this.video, () => this.load.countPicture(this.capture(surface)), this.life.signal);
  }

  /** Tells whether a worker took the picture. Pixels are costly to get at, so they are left alone when none is free. */
  private capture(surface: CanvasRenderingContext2D) {
    const {video, pool} = this;
    if (!pool.canAcceptFrame()) return false;
    const {x, y, side, outputSide} = captureSquare(video.videoWidth, video.videoHeight);
    if (surface.canvas.width !== outputSide) resetCanvas(surface.canvas, {width: outputSide, height: outputSide});
    surface.drawImage(video, x, y, side, side, 0, 0, outputSide, outputSide);
    this.sides.set(pool.submit(surface.getImageData(0, 0, outputSide, outputSide))!, outputSide);
    return true;
  }

  private takeResult({frameId, bytes, position, decodeMs}: DecodedFrame) {
    const side = this.sides.get(frameId);
    this.sides.delete(frameId);
    this.load.countDecode(decodeMs);
    if (side && position) this.lastSymbol = {ratio: symbolSizeRatio(position, side), seenAt: performance.now()};
    if (bytes) this.accept(bytes);
  }

  private guide() {
    const {ratio, seenAt} = this.lastSymbol;
    const elapsed = performance.now() - seenAt;
    this.publish({guidance: scanGuidance(ratio, elapsed), notSeen: ratio === undefined && elapsed > NOT_SEEN_AFTER_MS});
  }

  private resizePool() {
    this.poolSize = chooseDecoderPoolSize({...this.load.take(), current: this.poolSize, cameraFps: this.cameraFps});
    this.pool.resize(this.poolSize);
  }
}
