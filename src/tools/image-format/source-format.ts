/** What the converter calls the format of a picked file. */

const labels = new Map([
  ['image/webp', 'WebP'],
  ['image/svg+xml', 'SVG'],
]);

/** The Chinese screen also knows a format by a piece of its type, as in "image/x-png"; the first match counts. */
const labelsByPiece: [RegExp, string][] = [
  [/png/, 'PNG'],
  [/jpe?g/, 'JPEG'],
  [/webp/, 'WebP'],
  [/gif/, 'GIF'],
  [/bmp/, 'BMP'],
  [/svg/, 'SVG'],
];

const subtypeOf = (mediaType: string) => mediaType.replace('image/', '').toUpperCase();

export const sourceFormatLabel = (mediaType: string) => labels.get(mediaType) ?? subtypeOf(mediaType);

export const looseFormatLabel = (mediaType: string) =>
  labelsByPiece.find(([piece]) => piece.test(mediaType))?.[1] ?? (subtypeOf(mediaType) || '未知');
