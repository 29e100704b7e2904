/** Draws the edited picture and writes it to a file. The file is made of the canvas alone: no layers, no metadata. */
import {withoutExtension} from '../../../files/file-names.ts';
import {encodeCanvas} from '../../../lib/canvas.ts';
import {coveredArea, type RedactionGroup} from './redaction.ts';
import {type EditorSource, type StitchLayout, type StitchStrip, visibleRows} from './stitch-layout.ts';
import {drawTiledWatermark} from './watermark.ts';

/** Throws CANVAS when the device has none to give. What is transparent in a source stays so. */
export function renderPrivacyCanvas(
  canvas: HTMLCanvasElement,
  layout: StitchLayout,
  groups: readonly RedactionGroup[],
  watermarkText: string,
) {
  // Setting a size, even the same, has the canvas's memory allocated anew.
  if (canvas.width !== layout.width) canvas.width = layout.width;
  if (canvas.height !== layout.height) canvas.height = layout.height;
  const context = canvas.getContext('2d');
  if (!context || context.isContextLost?.()) throw new Error('CANVAS');
  context.clearRect(0, 0, layout.width, layout.height);

  for (const strip of layout.strips) drawStrip(context, strip, layout.width);
  const text = watermarkText.trim();
  if (text) drawTiledWatermark(context, layout.width, layout.height, text);

  context.fillStyle = '#000';
  for (const rect of groups.flat()) {
    const area = coveredArea(layout, rect);
    if (area) context.fillRect(area.x, area.y, area.width, area.height);
  }
}

function drawStrip(context: CanvasRenderingContext2D, {source, y, height}: StitchStrip, width: number) {
  const {image, top, bottom} = source;
  const draw = (row: number, rows: number, toY: number, toHeight: number) =>
    context.drawImage(image, 0, row, image.naturalWidth, rows, 0, toY, width, toHeight);
  const rows = visibleRows(source);
  draw(top, rows, y, height);
  if (width <= image.naturalWidth) return;

  // Chromium smooths an enlarged strip with the rows beyond its edge, and a barcode that was trimmed off can still be
  // read there. So next to a trim the last row that is left goes on alone.
  const smoothed = Math.ceil(height / rows / 2);
  const repeat = (row: number, toY: number) => {
    context.clearRect(0, toY, width, smoothed);
    draw(row, 1, toY, smoothed);
  };
  context.imageSmoothingEnabled = false;
  if (top > 0) repeat(top, y);
  if (bottom > 0) repeat(top + rows - 1, y + height - smoothed);
  context.imageSmoothingEnabled = true;
}

export function editedFileName(sources: readonly Pick<EditorSource, 'name'>[]) {
  const base = sources.length === 1 ? withoutExtension(sources[0]!.name) : 'stitched';
  return `${base || 'image'}-edited.png`;
}

export async function exportEditedPng(canvas: HTMLCanvasElement, sources: readonly EditorSource[]) {
  const blob = await encodeCanvas(canvas, 'image/png');
  if (!blob) throw new Error('PNG');
  return new File([blob], editedFileName(sources), {type: 'image/png'});
}
