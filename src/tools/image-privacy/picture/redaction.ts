/**
 * Black boxes are kept in the pixels of their source image, so that they stay on the same content when the images are
 * reordered, trimmed or scaled. Both ways between canvas and source round outwards: what is partly covered is covered.
 */
import type {Area, Point} from '../../../lib/canvas.ts';
import type {Box} from '../../../lib/ocr/recognition.ts';
import {type StitchLayout, visibleRows} from './stitch-layout.ts';

/** Rows count from the untrimmed top of the source. */
export type RedactionRect = Box & {sourceId: number};

/** The boxes that one action made, and one undo takes back. */
export type RedactionGroup = RedactionRect[];

/** The part of the picture between two opposite corners. */
export const boxBetween = ({width, height}: StitchLayout, a: Point, b: Point): Box => ({
  left: Math.max(0, Math.min(a.x, b.x)),
  top: Math.max(0, Math.min(a.y, b.y)),
  right: Math.min(width, Math.max(a.x, b.x)),
  bottom: Math.min(height, Math.max(a.y, b.y)),
});

/** One rectangle for each strip that the area between two opposite corners touches. */
export function mapRectToSources(layout: StitchLayout, a: Point, b: Point): RedactionGroup {
  const box = boxBetween(layout, a, b);
  if (box.left >= box.right) return [];
  return layout.strips.flatMap(({source, y, height}) => {
    const top = Math.max(0, box.top - y);
    const bottom = Math.min(height, box.bottom - y);
    if (top >= bottom) return [];
    const scaleX = source.image.naturalWidth / layout.width;
    const scaleY = visibleRows(source) / height;
    return {
      sourceId: source.id,
      left: Math.floor(box.left * scaleX),
      top: source.top + Math.floor(top * scaleY),
      right: Math.ceil(box.right * scaleX),
      bottom: source.top + Math.ceil(bottom * scaleY),
    };
  });
}

/** Where a box is painted; nowhere when its image was removed or its rows are trimmed away. */
export function coveredArea(layout: StitchLayout, rect: RedactionRect): Area | undefined {
  const strip = layout.strips.find(({source}) => source.id === rect.sourceId);
  if (!strip) return;
  const {source} = strip;
  const scaleX = layout.width / source.image.naturalWidth;
  const scaleY = strip.height / visibleRows(source);
  // Scaling smears covered pixels past the box's edge, even across a trim, so on a scaled strip the box grows as far.
  const spread = scaleX === 1 ? 0 : Math.ceil(scaleX);
  const left = Math.floor(rect.left * scaleX) - spread;
  const right = Math.ceil(rect.right * scaleX) + spread;
  const top = Math.max(0, Math.floor((rect.top - source.top) * scaleY) - spread);
  const bottom = Math.min(strip.height, Math.ceil((rect.bottom - source.top) * scaleY) + spread);
  return bottom > top ? {x: left, y: strip.y + top, width: right - left, height: bottom - top} : undefined;
}
