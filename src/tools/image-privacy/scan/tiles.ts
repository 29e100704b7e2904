/** A long picture is searched in overlapping tiles. This is their arithmetic: where they lie, and how findings add up. */
import {type Size, scaleSize} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';
import type {Box} from '../../../lib/ocr/recognition.ts';
import {boxAroundAll, type PrivacyCandidate} from './match-recognition.ts';

const MAX_WIDTH = 1800;
const TILE_HEIGHT = 1792;
/** Neighbours share 256 rows, so that a line of text is whole in one of them. */
const TILE_STEP = 1536;
/** With the tiles half way between, a QR code up to this tall is whole in one wherever it lies. */
const TALLEST_WHOLE_CODE = TILE_HEIGHT - TILE_STEP / 2;
/** Enough to read such a code by: three pixels for each module of all but the densest. */
const OVERVIEW_CODE_HEIGHT = 512;
/** Two findings are one when they share more than this part of the smaller. */
const SAME_FINDING = 0.65;

/** In working pixels, of which `scale` make one of the picture's. What is under `leastHeight` is left to other tiles. */
export type Tile = Size & {top: number; scale: number; codesOnly: boolean; leastHeight?: number};

export function planTiles(picture: Size): Tile[] {
  const scale = Math.min(1, MAX_WIDTH / picture.width);
  const {width, height: rows} = scaleSize(picture, scale);
  const tileAt = (top: number, codesOnly: boolean) => ({
    top,
    width,
    height: Math.min(TILE_HEIGHT, rows - top),
    scale,
    codesOnly,
  });
  const tiles = [tileAt(0, false)];
  for (let top = 0; top + TILE_HEIGHT < rows; top += TILE_STEP) {
    // A QR code can be taller than the shared rows, and is then whole only in a tile half way between the two.
    tiles.push(tileAt(top + TILE_STEP / 2, true), tileAt(top + TILE_STEP, false));
  }
  if (tiles.length > 1 && width > TALLEST_WHOLE_CODE) tiles.push(overview(picture, TALLEST_WHOLE_CODE / scale));
  return tiles;
}

/** The whole picture from afar, for a code that no tile holds, as in the photo of a ticket. Its boxes are coarse. */
function overview({width, height}: Size, codeHeight: number): Tile {
  const scale = Math.min(OVERVIEW_CODE_HEIGHT / codeHeight, TILE_HEIGHT / height);
  const size = {width: Math.round(width * scale), height: Math.round(height * scale)};
  return {...size, top: 0, scale, codesOnly: true, leastHeight: 0.8 * codeHeight * scale};
}

/** A tile's finding in the picture's pixels, with a margin that takes in what the recogniser left out of its box. */
export function placeInPicture(found: PrivacyCandidate, {top, scale}: Tile, picture: Size): PrivacyCandidate {
  const margin = clamp(0.16 * (found.bottom - found.top), 3, 10);
  return {
    kind: found.kind,
    left: Math.max(0, Math.floor((found.left - margin) / scale)),
    top: Math.max(0, Math.floor((top + found.top - margin) / scale)),
    right: Math.min(picture.width, Math.ceil((found.right + margin) / scale)),
    bottom: Math.min(picture.height, Math.ceil((top + found.bottom + margin) / scale)),
  };
}

/** Joins what several tiles have found, and sorts it in reading order. */
export function mergeFindings(findings: readonly PrivacyCandidate[]) {
  const merged: PrivacyCandidate[] = [];
  for (const found of findings) {
    const earlier = merged.find((other) => other.kind === found.kind && isSamePlace(other, found));
    if (earlier) Object.assign(earlier, boxAroundAll([earlier, found]));
    else merged.push({...found});
  }
  return merged.sort((a, b) => a.top - b.top || a.left - b.left);
}

const areaOf = ({left, top, right, bottom}: Box) => Math.max(0, right - left) * Math.max(0, bottom - top);

function isSamePlace(a: Box, b: Box) {
  const shared = areaOf({
    left: Math.max(a.left, b.left),
    top: Math.max(a.top, b.top),
    right: Math.min(a.right, b.right),
    bottom: Math.min(a.bottom, b.bottom),
  });
  return shared > SAME_FINDING * Math.min(areaOf(a), areaOf(b));
}
