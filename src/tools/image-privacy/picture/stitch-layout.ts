/** Places images one below the other at one common width. */
import type {Size} from '../../../lib/canvas.ts';

export type EditorSource = {
  /** The image's place in the pick. It stays when the order changes; boxes refer to it. */
  id: number;
  name: string;
  image: HTMLImageElement;
  /** The rows trimmed off at either end. At least one row is left. */
  top: number;
  bottom: number;
};

export type StitchStrip = {source: EditorSource; y: number; height: number};

/** `scaled`: at least one image is shown below its natural size. */
export type StitchLayout = Size & {strips: StitchStrip[]; scaled: boolean};

/** What a phone's canvas can be trusted with. */
const MAX_SIDE = 16_384;
const MAX_PIXELS = 12_000_000;

export const visibleRows = ({image, top, bottom}: EditorSource) => image.naturalHeight - top - bottom;

const stripHeight = (source: EditorSource, width: number) =>
  Math.max(1, Math.round((width * visibleRows(source)) / source.image.naturalWidth));

/** As wide as the widest image, or as the canvas allows. Null when even one column would be too tall. */
export function computeStitchLayout(sources: readonly EditorSource[]): StitchLayout | null {
  const widest = Math.max(1, ...sources.map(({image}) => image.naturalWidth));
  const heightAt = (width: number) => sources.reduce((sum, source) => sum + stripHeight(source, width), 0);
  const fits = (width: number) => heightAt(width) <= MAX_SIDE && width * heightAt(width) <= MAX_PIXELS;
  const width = largestThatFits(Math.min(MAX_SIDE, widest), fits);
  if (sources.length === 0 || !fits(width)) return null;

  let height = 0;
  const strips = sources.map((source) => {
    const strip = {source, y: height, height: stripHeight(source, width)};
    height += strip.height;
    return strip;
  });
  return {width, height, strips, scaled: width < widest};
}

/** By halving; 1 when nothing fits. */
function largestThatFits(most: number, fits: (value: number) => boolean) {
  let [low, high] = [1, most];
  while (low < high) {
    const middle = Math.ceil((low + high) / 2);
    if (fits(middle)) low = middle;
    else high = middle - 1;
  }
  return low;
}
