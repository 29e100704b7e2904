/**
 * Reads the pictures of a running camera. A dense code that is a little out of focus often fails as it is, and reads
 * once it is sharpened and enlarged; that takes several times as long, so it is tried only where it pays.
 */

import type {Point} from '../canvas.ts';
import type {Pixels, QrSymbol} from './reader.ts';

const SHARPENING = 2;
const ENLARGEMENT = 1.5;

/** The share of first tries that succeed is an average over about this many pictures. */
const MEMORY = 16;
const GOOD_SHARE = 0.5;
/** So many second tries in a row may fail before they are rationed to one in as many. */
const PATIENCE = 4;

type Read = (image: Pixels) => Promise<QrSymbol | undefined>;

export function withSecondTry(read: Read): Read {
  let firstTryShare = 0;
  let missesSinceRescue = 0;
  return async (image) => {
    const symbol = await read(image);
    firstTryShare += ((symbol ? 1 : 0) - firstTryShare) / MEMORY;
    if (symbol) return symbol;

    // When most pictures read at once and no second try helps, the rest were taken while the screen changed.
    const isHopeless = firstTryShare > GOOD_SHARE && missesSinceRescue > PATIENCE;
    missesSinceRescue++;
    if (isHopeless && missesSinceRescue % PATIENCE !== 0) return;
    const rescued = await read(enlarge(sharpenedGrey(image), image.width, image.height));
    if (!rescued) return;
    missesSinceRescue = 0;
    return inOriginalPixels(rescued);
  };
}

/** Moves each pixel away from the mean of its four neighbours. Green stands for brightness: the code has no colour. */
function sharpenedGrey({data, width, height}: Pixels) {
  const grey = new Uint8ClampedArray(width * height);
  for (let y = 0; y < height; y++) {
    const up = y > 0 ? width * 4 : 0;
    const down = y < height - 1 ? width * 4 : 0;
    for (let x = 0; x < width; x++) {
      const at = (y * width + x) * 4 + 1;
      const around =
        data[at - up]! + data[at + down]! + data[x > 0 ? at - 4 : at]! + data[x < width - 1 ? at + 4 : at]!;
      grey[y * width + x] = data[at]! + SHARPENING * (data[at]! - around / 4);
    }
  }
  return grey;
}

/** Bilinear, so that the edges of modules may fall between the camera's pixels. */
function enlarge(grey: Uint8ClampedArray, greyWidth: number, greyHeight: number): Pixels {
  const width = Math.floor((greyWidth - 1) * ENLARGEMENT);
  const height = Math.floor((greyHeight - 1) * ENLARGEMENT);
  const words = new Uint32Array(width * height);
  for (let y = 0; y < height; y++) {
    const row = Math.floor(y / ENLARGEMENT);
    const downwards = y / ENLARGEMENT - row;
    for (let x = 0; x < width; x++) {
      const column = Math.floor(x / ENLARGEMENT);
      const across = x / ENLARGEMENT - column;
      const at = row * greyWidth + column;
      const upper = grey[at]! + (grey[at + 1]! - grey[at]!) * across;
      const lower = grey[at + greyWidth]! + (grey[at + greyWidth + 1]! - grey[at + greyWidth]!) * across;
      words[y * width + x] = 0xff000000 | (((upper + (lower - upper) * downwards) | 0) * 0x010101);
    }
  }
  return {data: new Uint8ClampedArray(words.buffer), width, height};
}

function inOriginalPixels({bytes, position}: QrSymbol): QrSymbol {
  const shrink = ({x, y}: Point) => ({x: x / ENLARGEMENT, y: y / ENLARGEMENT});
  return {
    bytes,
    position: {
      topLeft: shrink(position.topLeft),
      topRight: shrink(position.topRight),
      bottomLeft: shrink(position.bottomLeft),
      bottomRight: shrink(position.bottomRight),
    },
  };
}
