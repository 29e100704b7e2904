import {useEffect, useRef} from 'react';
import {releaseCanvas} from '../../../lib/canvas.ts';
import type {Sides} from '../side/side.ts';
import {composeIdCardSheet, IdCardSheetLayout} from './compose.ts';

const PIXELS_PER_MM = 2;
/** The sheet waits for a pause, so that dragging and typing never wait for the sheet. */
const DELAY_MS = 110;

export function SheetPreview({sides, mark, title}: {sides: Sides; mark: string; title: string}) {
  const paper = useRef<HTMLCanvasElement>(null);
  const {width, height} = IdCardSheetLayout.sheet;

  useEffect(() => {
    const timer = setTimeout(() => drawPreview(paper.current, sides, mark), DELAY_MS);
    return () => clearTimeout(timer);
  }, [sides, mark]);

  return (
    <canvas
      ref={paper}
      className="id-card-paper"
      width={width * PIXELS_PER_MM}
      height={height * PIXELS_PER_MM}
      role="img"
      aria-label={title}
    />
  );
}

function drawPreview(paper: HTMLCanvasElement | null, sides: Sides, mark: string) {
  try {
    const sheet = composeIdCardSheet(sides, mark, PIXELS_PER_MM);
    paper?.getContext('2d')?.drawImage(sheet, 0, 0);
    releaseCanvas(sheet);
  } catch {
    // Out of canvas memory. The last picture stays, and the next change tries again.
  }
}
