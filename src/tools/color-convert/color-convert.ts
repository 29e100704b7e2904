/** One sRGB colour as HEX, RGB and HSL. HSL is only ever written, and there is no alpha channel. */

/** Whole numbers from 0 to 255. */
export type Rgb = readonly [red: number, green: number, blue: number];
/** Whole degrees from 0 to 360, and two whole percentages. */
type Hsl = readonly [hue: number, saturation: number, lightness: number];

function hexToRgb(text: string): Rgb | undefined {
  const digits = text.replace('#', '');
  if (!/^[0-9a-f]{6}$/i.test(digits)) return undefined;
  const channel = (start: number) => Number.parseInt(digits.slice(start, start + 2), 16);
  return [channel(0), channel(2), channel(4)];
}

const rgbToHex = (rgb: Rgb) => `#${rgb.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;

/** Three numbers between commas. What follows a number's digits is ignored; nothing is clamped. */
function parseRgbText(text: string): Rgb | undefined {
  const channels = text.split(',').map((piece) => Number.parseInt(piece, 10));
  const isColor = channels.length === 3 && channels.every((channel) => channel >= 0 && channel <= 255);
  return isColor ? [channels[0]!, channels[1]!, channels[2]!] : undefined;
}

/** Don't simplify the arithmetic: where the exact value is a half, the order of these steps decides how it rounds. */
function rgbToHsl([red, green, blue]: Rgb): Hsl {
  const [r, g, b] = [red / 255, green / 255, blue / 255];
  const max = Math.max(r, g, b);
  const min = Math.min(r, g, b);
  const lightness = (max + min) / 2;
  if (max === min) return [0, 0, Math.round(100 * lightness)];

  const chroma = max - min;
  let sextant: number;
  if (max === r) sextant = (g - b) / chroma + (g < b ? 6 : 0);
  else if (max === g) sextant = (b - r) / chroma + 2;
  else sextant = (r - g) / chroma + 4;
  const saturation = chroma / (lightness > 0.5 ? 2 - max - min : max + min);
  return [Math.round(360 * (sextant / 6)), Math.round(100 * saturation), Math.round(100 * lightness)];
}

export type ColorTexts = {hex: string; rgb: string; hsl: string};

export function writeColor(rgb: Rgb): ColorTexts {
  const [hue, saturation, lightness] = rgbToHsl(rgb);
  return {hex: rgbToHex(rgb), rgb: rgb.join(', '), hsl: `${hue}, ${saturation}%, ${lightness}%`};
}

/** The edited text stays as typed; the other two follow only when it names a colour. */
export function editColor(texts: ColorTexts, field: 'hex' | 'rgb', typed: string): ColorTexts {
  const rgb = field === 'hex' ? hexToRgb(typed) : parseRgbText(typed);
  return {...(rgb ? writeColor(rgb) : texts), [field]: typed};
}
