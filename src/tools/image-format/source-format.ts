/** What the converter calls the format of a picked file. */
import type {LanguageKey} from '../../lib/locales.ts';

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

export function sourceFormatLabel(mediaType: string, language: LanguageKey) {
  const subtype = mediaType.replace('image/', '').toUpperCase();
  if (language !== 'zh') return labels.get(mediaType) ?? subtype;
  return labelsByPiece.find(([piece]) => piece.test(mediaType))?.[1] ?? (subtype || '未知');
}
