/** What a camera makes of a QR code on a dark screen: far or near, tilted, out of focus, noisy. */

/** One byte for each module, quiet zone included, row by row: 0 is dark, 255 light. */
export type Code = Uint8Array;

export type Shot = {
  /** The code's side as a share of the picture's height. */
  fill?: number;
  /** Degrees around the line of sight. */
  turn?: number;
  /** By what share the code's near edge looks longer than its far one. */
  tilt?: number;
  /** How often each pixel is smeared into its neighbours. */
  blur?: number;
  /** The most that a pixel's brightness is off. */
  noise?: number;
};

export const WIDTH = 1280;
export const HEIGHT = 720;

/** So poor that no picture reads as it is: it takes the second try. */
export const POOR_SHOT: Shot = {fill: 0.6, turn: 9, tilt: 0.1, blur: 3, noise: 8};

const DARK = 30;
const LIGHT = 220;
/** Each pixel sees two by two points of the screen. */
const SAMPLES = 4;
const LEFT = (WIDTH - HEIGHT) / 2;

/** Gives the function that films codes of one size: the brightness of each pixel, row by row. */
export function setUpCamera(modules: number, {blur = 0, noise = 0, ...place}: Shot = {}) {
  const sights = linesOfSight(modules, place);
  let random = 1;
  return (code: Code) => {
    let square = new Uint8Array(HEIGHT * HEIGHT);
    for (let sample = 0; sample < sights.length; sample++) {
      const isLight = sights[sample]! >= 0 && code[sights[sample]!]! > 127;
      square[Math.floor(sample / SAMPLES)]! += (isLight ? LIGHT : DARK) / SAMPLES;
    }
    for (let pass = 0; pass < blur; pass++) square = smear(smear(square, 1), HEIGHT);
    for (let index = 0; noise && index < square.length; index++) {
      random = (Math.imul(random, 1664525) + 1013904223) | 0;
      square[index]! += (random / 2 ** 31) * noise;
    }
    const picture = new Uint8Array(WIDTH * HEIGHT).fill(DARK);
    for (let y = 0; y < HEIGHT; y++) picture.set(square.subarray(y * HEIGHT, (y + 1) * HEIGHT), y * WIDTH + LEFT);
    return picture;
  };
}

/** The module that each sample of the picture's middle square falls on, or −1 beside the code. */
function linesOfSight(modules: number, {fill = 0.74, turn = 0, tilt = 0}: Shot) {
  const sights = new Int32Array(HEIGHT * HEIGHT * SAMPLES);
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)];
  for (let sample = 0; sample < sights.length; sample++) {
    const pixel = Math.floor(sample / SAMPLES);
    const x = (((pixel % HEIGHT) + 0.25 + (sample & 1) / 2) / HEIGHT - 0.5) / fill;
    const y = ((Math.floor(pixel / HEIGHT) + 0.25 + (sample & 2) / 4) / HEIGHT - 0.5) / fill;
    const [across, down] = [x * cos + y * sin, y * cos - x * sin];
    const column = Math.floor((across / (1 + tilt * down) + 0.5) * modules);
    const row = Math.floor((down / (1 + tilt * down) + 0.5) * modules);
    sights[sample] = Math.min(column, row) >= 0 && Math.max(column, row) < modules ? row * modules + column : -1;
  }
  return sights;
}

function smear(pixels: Uint8Array, step: number) {
  const smeared = pixels.slice();
  for (let index = step; index < pixels.length - step; index++) {
    smeared[index] = (pixels[index - step]! + 2 * pixels[index]! + pixels[index + step]! + 2) >> 2;
  }
  return smeared;
}
