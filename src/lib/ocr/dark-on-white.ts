/**
 * The engine parts ink from paper by one threshold for the whole picture, and so takes a blue chat bubble on a white
 * page for a blot, white number and all. Here every even ground, whatever its colour, becomes white first, and what is
 * written on it dark. Where there is no even ground, as in a grainy photo, the picture only loses its colours.
 */
import type {Pixels} from '../qr/reader.ts';

/** In grey levels: a ground may vary this much, as it does in a JPEG. */
const EVEN = 24;
/** An even patch of this size is ground: it is wider than a letter and thicker than an underline. */
const PATCH = {width: 80, height: 7};
/** What lies between two pixels of ground this close is writing. */
const WIDEST_WRITING = 200;

type Greys = {levels: Uint8Array; width: number};

/** Changes the picture in place. */
export function makeDarkOnWhite({data, width}: Pixels) {
  const levels = new Uint8Array(data.length / 4);
  for (let at = 0; at < levels.length; at++) {
    levels[at] = (77 * data[4 * at]! + 150 * data[4 * at + 1]! + 29 * data[4 * at + 2]!) >> 8; // ITU-R BT.601
  }
  const isGround = findGround({levels, width});
  for (let at = 0; at < levels.length; at += width) {
    redrawWriting(levels.subarray(at, at + width), isGround.subarray(at, at + width));
  }
  for (let at = 0; at < levels.length; at++) {
    data[4 * at] = data[4 * at + 1] = data[4 * at + 2] = isGround[at] ? 255 : levels[at]!;
  }
}

/** Marks each even patch and all that a paint bucket would fill from there. */
function findGround(greys: Greys) {
  const {levels, width} = greys;
  const isGround = new Uint8Array(levels.length);
  for (let row = 0; (row + PATCH.height) * width <= levels.length; row += 2) {
    for (let column = 0; column + PATCH.width <= width; column += 8) {
      const at = row * width + column;
      if (!isGround[at] && isEvenPatch(greys, at)) fill(greys, isGround, at);
    }
  }
  return isGround;
}

function isEvenPatch({levels, width}: Greys, corner: number) {
  for (let row = 0; row < PATCH.height; row++) {
    for (let column = 0; column < PATCH.width; column++) {
      if (Math.abs(levels[corner + row * width + column]! - levels[corner]!) > EVEN) return false;
    }
  }
  return true;
}

/** Run by run: most of a screenshot is ground, and pixel by pixel this would take as long as the reading. */
function fill({levels, width}: Greys, isGround: Uint8Array, start: number) {
  const level = levels[start]!;
  const isOpen = (at: number) => isGround[at] === 0 && Math.abs(levels[at]! - level) <= EVEN;
  const waiting = [start];
  for (let from = waiting.pop(); from !== undefined; from = waiting.pop()) {
    if (!isOpen(from)) continue;
    const rowStart = from - (from % width);
    let to = from + 1;
    while (from > rowStart && isOpen(from - 1)) from--;
    while (to < rowStart + width && isOpen(to)) to++;
    isGround.fill(1, from, to);
    for (const shift of [-width, width]) {
      if (from + shift < 0 || to + shift > levels.length) continue;
      for (let at = from + shift; at < to + shift; at++) {
        if (!isOpen(at)) continue;
        waiting.push(at);
        while (at + 1 < to + shift && isOpen(at + 1)) at++;
      }
    }
  }
}

/** Ink is what differs from the ground on both sides of it. The soft edge between two grounds lies between them. */
function redrawWriting(row: Uint8Array, isGround: Uint8Array) {
  if (!isGround.includes(1)) return;
  for (let from = isGround.indexOf(0), to = 0; from >= 0; from = isGround.indexOf(0, to)) {
    for (to = from; to < row.length && !isGround[to]; ) to++;
    if (to - from > WIDEST_WRITING) continue;
    const before = row[from > 0 ? from - 1 : to]!;
    const after = to < row.length ? row[to]! : before;
    const [dark, light] = [Math.min(before, after), Math.max(before, after)];
    for (let at = from; at < to; at++) {
      const ink = Math.max(0, dark - row[at]!, row[at]! - light) / Math.max(light, 255 - dark);
      row[at] = 255 - 255 * ink;
    }
  }
}
