/** A page as the output panel shows it. Drawing it a second time spares the app a PDF viewer. */
import {drawScaled, encodeCanvas, fillWhite, scaleSize, wholeArea, withCanvas} from '../../lib/canvas.ts';
import type {PageLayout} from './page-layout.ts';

const LONGER_SIDE = 960;
const QUALITY = 0.86;

export async function renderPdfPreviewPage(picture: HTMLCanvasElement, {page, place}: PageLayout) {
  const scale = LONGER_SIDE / Math.max(page.width, page.height);

  return withCanvas(scaleSize(page, scale), async (context) => {
    fillWhite(context);
    drawScaled(context, picture, wholeArea(picture), {
      x: place.x * scale,
      y: (page.height - place.y - place.height) * scale, // a page counts upwards, a canvas downwards
      width: place.width * scale,
      height: place.height * scale,
    });
    const preview = await encodeCanvas(context.canvas, 'image/jpeg', QUALITY);
    if (!preview) throw new Error('IMAGE_EXPORT_FAILED');
    return preview;
  });
}
