/** Searches a picture for phone numbers, e-mail addresses and QR codes, on this device. */
import {drawScaled, fillWhite, releaseCanvas, resetCanvas} from '../../../lib/canvas.ts';
import type {Box} from '../../../lib/ocr/recognition.ts';
import {matchRecognition, type PrivacyCandidate} from './match-recognition.ts';
import {startRecognizer} from './recognizers.ts';
import {mergeFindings, placeInPicture, planTiles, type Tile} from './tiles.ts';
import {isPartOfAddress, widenToSpaces} from './whole-address.ts';

/** A failure on any tile fails the whole search: half a list would pass for a whole one. */
export async function findPrivacyRegions(picture: HTMLCanvasElement, signal: AbortSignal) {
  signal.throwIfAborted();
  const recognizer = startRecognizer(signal);
  const canvas = document.createElement('canvas');
  try {
    const findings: PrivacyCandidate[] = [];
    for (const tile of planTiles(picture)) {
      const context = drawTile(canvas, picture, tile);
      const {words, codes} = await recognizer.read(context, tile.codesOnly);
      signal.throwIfAborted();
      const wholeWords = words.map((word) =>
        isPartOfAddress(word) ? widenToSpaces(word, rowsOf(word, context)) : word,
      );
      const inTile = matchRecognition({words: wholeWords, codes}).filter(
        ({top, bottom}) => bottom - top >= (tile.leastHeight ?? 0),
      );
      findings.push(...inTile.map((found) => placeInPicture(found, tile, picture)));
    }
    return mergeFindings(findings);
  } finally {
    recognizer.stop();
    releaseCanvas(canvas);
  }
}

function drawTile(canvas: HTMLCanvasElement, picture: HTMLCanvasElement, tile: Tile) {
  const context = resetCanvas(canvas, tile, {willReadFrequently: true});
  fillWhite(context);
  const {top, height, scale} = tile;
  // Fine smoothing takes its time even where there is nothing to smooth.
  if (scale === 1) context.drawImage(picture, 0, -top);
  else drawScaled(context, picture, {x: 0, y: top / scale, width: picture.width, height: height / scale});
  return context;
}

/** With the row below, where small print has its underscores. */
const rowsOf = ({top, bottom}: Box, context: CanvasRenderingContext2D) =>
  context.getImageData(0, top, context.canvas.width, Math.max(1, bottom + 1 - top));
