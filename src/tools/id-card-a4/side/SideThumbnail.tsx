import {useLayoutEffect, useRef} from 'react';
import {drawScaled, releaseCanvas, resetCanvas, shrinkToFit, wholeArea} from '../../../lib/canvas.ts';

const LONGEST_SIDE = 1000;

/** A side's photo on the screen. It is drawn once: a dragged corner leaves it alone. */
export function SideThumbnail({source}: {source: HTMLCanvasElement}) {
  const element = useRef<HTMLCanvasElement>(null);
  useLayoutEffect(() => {
    const canvas = element.current!;
    try {
      drawScaled(resetCanvas(canvas, shrinkToFit(source, LONGEST_SIDE)), source, wholeArea(source));
    } catch {
      // Out of canvas memory. The picture stays blank, and the photo and its corners are kept.
    }
    return () => releaseCanvas(canvas);
  }, [source]);
  // biome-ignore lint/a11y/noAriaHiddenOnFocusable: a canvas takes no focus.
  return <canvas ref={element} aria-hidden="true" />;
}
