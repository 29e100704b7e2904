/** Which part of the camera's picture is read, and what to tell the user about the code's place in it. */
import texts from '#texts/tools/optical-transfer';
import type {Point} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';
import type {QrCorners} from '../../../lib/qr/reader.ts';

/** Of the picture's shorter side. The guide frame in `optical-transfer.css` shows the same square. */
const CROP_SHARE = 0.88;
/** More pixels take longer to read and read no better. */
const MAX_OUTPUT_SIDE = 800;

const TOO_FAR_RATIO = 0.58;
const TOO_CLOSE_RATIO = 0.92;
const LOST_AFTER_MS = 1200;
export const NOT_SEEN_AFTER_MS = 2500;

export type ScanGuidance = 'too-far' | 'too-close' | 'focus' | 'aligned' | 'searching';

/** The square in the middle of a picture, and the side at which it is read. */
export function captureSquare(width: number, height: number) {
  const side = Math.floor(CROP_SHARE * Math.min(width, height));
  return {
    x: Math.floor((width - side) / 2),
    y: Math.floor((height - side) / 2),
    side,
    outputSide: clamp(side, 1, MAX_OUTPUT_SIDE),
  };
}

const distance = (from: Point, to: Point) => Math.hypot(from.x - to.x, from.y - to.y);

/** The mean of a symbol's four sides, as a share of the square in which it was found. */
export function symbolSizeRatio({topLeft, topRight, bottomLeft, bottomRight}: QrCorners, side: number) {
  const across = distance(topLeft, topRight) + distance(bottomLeft, bottomRight);
  const down = distance(topLeft, bottomLeft) + distance(topRight, bottomRight);
  return (across + down) / 4 / side;
}

/** `ratio` is that of the last symbol, however long ago it was seen: when reading stops, it is the likely reason. */
export function scanGuidance(ratio: number | undefined, msSinceSymbol: number): ScanGuidance {
  if (ratio === undefined) return 'searching';
  if (ratio < TOO_FAR_RATIO) return 'too-far';
  if (ratio > TOO_CLOSE_RATIO) return 'too-close';
  return msSinceSymbol > LOST_AFTER_MS ? 'focus' : 'aligned';
}

export const scanGuidanceText = (guidance: ScanGuidance, notSeen: boolean) =>
  guidance === 'searching' && notSeen ? texts.scanning.notSeen : texts.guidance[guidance];
