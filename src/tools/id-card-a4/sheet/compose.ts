/** Both sides in true size, one above the other in the middle of a white A4 sheet. Preview and PDF are this one drawing. */
import {type Area, fillWhite, releaseCanvas} from '../../../lib/canvas.ts';
import {createIdCardCanvas, type IdCardSide, type Sides} from '../side/side.ts';
import {straighten} from './perspective.ts';

/** In millimetres: A4 of ISO 216, and the ID-1 card of ISO/IEC 7810. */
export const IdCardSheetLayout = {sheet: {width: 210, height: 297}, card: {width: 85.6, height: 53.98}, gap: 20};

/** Lengths are shares of the card's width; `lines` are shares of its height, counted from its centre. */
const MARK = {slant: -Math.PI / 9, fontSize: 0.053, outline: 0.003, longestLine: 0.77, lines: [-0.29, 0, 0.29]};

/** An empty side leaves its place white. The caller releases the canvas. */
export function composeIdCardSheet(sides: Sides, mark: string, pixelsPerMm: number) {
  const {sheet, card, gap} = IdCardSheetLayout;
  const {canvas, ctx} = createIdCardCanvas(sheet.width * pixelsPerMm, sheet.height * pixelsPerMm);
  const [width, height] = [card.width * pixelsPerMm, card.height * pixelsPerMm];
  const left = (sheet.width - card.width) / 2;
  const firstTop = (sheet.height - 2 * card.height - gap) / 2;
  fillWhite(ctx);

  for (const [index, side] of sides.entries()) {
    if (!side) continue;
    const warped = warpIdCardSide(side, width, mark);
    const top = firstTop + index * (card.height + gap);
    ctx.drawImage(warped, left * pixelsPerMm, top * pixelsPerMm, width, height);
    releaseCanvas(warped);
  }
  return canvas;
}

function warpIdCardSide({source, corners}: IdCardSide, cardWidth: number, mark: string) {
  const {card} = IdCardSheetLayout;
  const {canvas, ctx} = createIdCardCanvas(cardWidth, (card.height * cardWidth) / card.width);
  const pixels = ctx.createImageData(canvas.width, canvas.height);
  const read = ({x, y, width, height}: Area) => source.getContext('2d')!.getImageData(x, y, width, height);
  straighten(source, corners, read, pixels);
  ctx.putImageData(pixels, 0, 0);
  if (mark.trim()) drawMark(ctx, mark.trim(), cardWidth);
  return canvas;
}

/** Dark with a light outline, it shows on any card. */
function drawMark(context: CanvasRenderingContext2D, text: string, cardWidth: number) {
  const {width, height} = context.canvas;
  context.translate(width / 2, height / 2);
  context.rotate(MARK.slant);
  Object.assign(context, {
    font: `600 ${MARK.fontSize * cardWidth}px sans-serif`,
    textAlign: 'center',
    textBaseline: 'middle',
    lineWidth: MARK.outline * cardWidth,
    strokeStyle: 'rgba(255,255,255,.75)',
    fillStyle: 'rgba(35,42,51,.64)',
  } satisfies Partial<CanvasRenderingContext2D>);
  for (const line of MARK.lines) {
    context.strokeText(text, 0, line * height, MARK.longestLine * cardWidth);
    context.fillText(text, 0, line * height, MARK.longestLine * cardWidth);
  }
}
