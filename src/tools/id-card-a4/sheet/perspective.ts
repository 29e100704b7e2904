/** Undoes the perspective of a photographed rectangle. Plain arithmetic: a 2D canvas can shear, but not foreshorten. */
import type {Area, Size} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';
import {type Corners, mapCorners} from '../side/corners.ts';

type Pixels = Size & {data: Uint8ClampedArray};

/**
 * The projective map of the unit square onto a convex quadrilateral (Heckbert, "Fundamentals of Texture Mapping and
 * Image Warping", 2.2.3): x = (a·u + b·v + c) / w and y = (d·u + e·v + f) / w, where w = g·u + h·v + 1.
 */
function squareToQuad([p0, p1, p2, p3]: Corners) {
  const [dx1, dx2, sx] = [p1.x - p2.x, p3.x - p2.x, p0.x - p1.x + p2.x - p3.x];
  const [dy1, dy2, sy] = [p1.y - p2.y, p3.y - p2.y, p0.y - p1.y + p2.y - p3.y];
  const determinant = dx1 * dy2 - dx2 * dy1;
  const g = (sx * dy2 - dx2 * sy) / determinant;
  const h = (dx1 * sy - sx * dy1) / determinant;
  const [a, b, c] = [p1.x - p0.x + g * p1.x, p3.x - p0.x + h * p3.x, p0.x];
  const [d, e, f] = [p1.y - p0.y + g * p1.y, p3.y - p0.y + h * p3.y, p0.y];
  return {a, b, c, d, e, f, g, h};
}

/**
 * Fills `card` with what lies between the corners of a photo, of which `read` is asked once for the part around them.
 * Each pixel of the card looks up its place on the photo, so none is left out. A corner at 0 or 1 is the centre of the
 * photo's first or last pixel.
 */
export function straighten(photo: Size, corners: Corners, read: (area: Area) => Pixels, card: Pixels) {
  const [lastColumn, lastRow] = [photo.width - 1, photo.height - 1];
  const box = boxAround(mapCorners(corners, ({x, y}) => ({x: x * lastColumn, y: y * lastRow})));
  const part = read(box);
  const {a, b, c, d, e, f, g, h} = squareToQuad(corners);
  const {width, height, data} = card;

  for (let row = 0; row < height; row++) {
    const v = (row + 0.5) / height;
    for (let column = 0; column < width; column++) {
      const u = (column + 0.5) / width;
      const w = g * u + h * v + 1;
      const x = ((a * u + b * v + c) / w) * lastColumn - box.x;
      const y = ((d * u + e * v + f) / w) * lastRow - box.y;
      sampleBilinear(part, x, y, data, 4 * (row * width + column));
    }
  }
}

function boxAround(corners: Corners): Area {
  const [xs, ys] = [corners.map(({x}) => x), corners.map(({y}) => y)];
  const [x, y] = [Math.floor(Math.min(...xs)), Math.floor(Math.min(...ys))];
  return {x, y, width: Math.ceil(Math.max(...xs)) - x + 1, height: Math.ceil(Math.max(...ys)) - y + 1};
}

/** Writes the opaque colour between four pixels to `target` at the offset `at`. Past an edge, the edge goes on. */
function sampleBilinear({data, width, height}: Pixels, x: number, y: number, target: Uint8ClampedArray, at: number) {
  const insideX = clamp(x, 0, width - 1);
  const insideY = clamp(y, 0, height - 1);
  const column = Math.floor(insideX);
  const row = Math.floor(insideY);
  const across = insideX - column;
  const down = insideY - row;
  const toRight = column + 1 < width ? 4 : 0;
  const toLower = row + 1 < height ? 4 * width : 0;

  for (let channel = 0; channel < 3; channel++) {
    const from = 4 * (row * width + column) + channel;
    const upper = data[from]! * (1 - across) + data[from + toRight]! * across;
    const lower = data[from + toLower]! * (1 - across) + data[from + toLower + toRight]! * across;
    target[at + channel] = upper * (1 - down) + lower * down;
  }
  target[at + 3] = 255;
}
