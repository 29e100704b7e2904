/** A slanted text, repeated like bricks over the whole picture. Dark with a light outline, it shows on any ground. */

const SLANT = -Math.PI / 9;

export function drawTiledWatermark(context: CanvasRenderingContext2D, width: number, height: number, text: string) {
  const fontSize = Math.max(1, Math.min(Math.max(12, width / 26), height / 3));
  context.save();
  context.font = `600 ${fontSize}px sans-serif`;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillStyle = 'rgba(30, 30, 30, 0.50)';
  context.strokeStyle = 'rgba(255, 255, 255, 0.55)';
  context.lineWidth = Math.max(1, fontSize / 16);
  context.lineJoin = 'round';

  const textWidth = Math.min(0.78 * width, context.measureText(text).width);
  const step = Math.max(width / 3, textWidth + 1.5 * fontSize);
  const rows = Math.max(1, Math.ceil(height / Math.max(14, 3.7 * fontSize, 0.45 * textWidth)));
  // Even rows have a copy on the centre line, odd rows a gap.
  const firstX = width / 2 - Math.ceil(width / step / 2) * step;
  for (let row = 0; row < rows; row++) {
    for (let x = firstX + ((row % 2) * step) / 2; x < width + textWidth / 2; x += step) {
      context.save();
      context.translate(x, (height / rows) * (row + 0.5));
      context.rotate(SLANT);
      context.strokeText(text, 0, 0, Math.max(1, textWidth));
      context.fillText(text, 0, 0, Math.max(1, textWidth));
      context.restore();
    }
  }
  context.restore();
}
