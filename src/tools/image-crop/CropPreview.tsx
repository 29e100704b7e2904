/** The image with everything but the box dimmed. A drag across it marks a new box. */

import {type PointerEvent, useLayoutEffect, useRef} from 'react';
import texts from '#texts/tools/image-crop';
import {
  drawScaled,
  naturalSize,
  type Point,
  releaseCanvas,
  resetCanvas,
  type Size,
  scaleSize,
  wholeArea,
} from '../../lib/canvas.ts';
import {type CropBox, type CropPreset, draggedBox, toImagePoint} from './crop-box.ts';

/** Small enough to be drawn afresh at every move of a drag. */
const LARGEST_PREVIEW = {width: 880, height: 520};
const FRAME_WIDTH = 2;

type Props = {image: HTMLImageElement; box: CropBox; preset: CropPreset; onChange: (box: CropBox) => void};

export function CropPreview({image, box, preset, onChange}: Props) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const anchor = useRef<Point>(undefined);
  const size = naturalSize(image);

  const backdrop = useRef<HTMLCanvasElement>(undefined);
  useLayoutEffect(() => {
    const shrunk = shrinkForPreview(image);
    backdrop.current = shrunk;
    return () => releaseCanvas(shrunk);
  }, [image]);
  useLayoutEffect(() => drawCropPreview(canvas.current!, backdrop.current!, naturalSize(image), box), [image, box]);
  useLayoutEffect(() => {
    const preview = canvas.current!;
    return () => releaseCanvas(preview);
  }, []);

  const pointOf = ({clientX, clientY, currentTarget}: PointerEvent) =>
    toImagePoint({x: clientX, y: clientY}, currentTarget.getBoundingClientRect(), size);
  const move = (event: PointerEvent) => {
    if (anchor.current) onChange(draggedBox(anchor.current, pointOf(event), preset, size));
  };
  const press = (event: PointerEvent) => {
    if (event.button !== 0) return; // a context menu would swallow the release
    event.currentTarget.setPointerCapture(event.pointerId);
    anchor.current = pointOf(event);
    move(event);
  };
  const release = () => {
    anchor.current = undefined;
  };

  return (
    <div className="field crop-stage">
      <p className="field-label">{texts.caption}</p>
      <canvas
        ref={canvas}
        className="crop-preview"
        // The page can't be scrolled by the picture, so a tall one must not outgrow the screen.
        style={{maxInlineSize: `${(75 * size.width) / size.height}vh`}}
        role="img"
        aria-label={texts.area}
        onPointerDown={press}
        onPointerMove={move}
        onPointerUp={release}
        onPointerCancel={release}
      />
    </div>
  );
}

/** Once for each picture: shrinking without moiré takes too long for every move of a drag. */
function shrinkForPreview(image: HTMLImageElement) {
  const {width, height} = naturalSize(image);
  const scale = Math.min(LARGEST_PREVIEW.width / width, LARGEST_PREVIEW.height / height, 1);
  const shrunk = document.createElement('canvas');
  const size = scaleSize({width, height}, scale);
  try {
    drawScaled(resetCanvas(shrunk, size), image, wholeArea({width, height}));
  } catch {
    // Without a canvas the preview stays blank; the crop itself reports the failure.
  }
  return shrunk;
}

function drawCropPreview(canvas: HTMLCanvasElement, backdrop: HTMLCanvasElement, {width, height}: Size, box: CropBox) {
  canvas.width = backdrop.width;
  canvas.height = backdrop.height;
  const context = canvas.getContext('2d');
  if (!context) return;
  context.drawImage(backdrop, 0, 0);

  const [across, down] = [canvas.width / width, canvas.height / height];
  const [left, top, wide, high] = [box.x * across, box.y * down, box.width * across, box.height * down];
  // The shade has a hole, because drawing ever new parts of a large photo over it makes a drag stutter.
  context.rect(0, 0, canvas.width, canvas.height);
  context.rect(left, top, wide, high);
  context.fillStyle = 'rgba(0, 0, 0, 0.58)';
  context.fill('evenodd');

  const inset = FRAME_WIDTH / 2;
  context.strokeStyle = '#ffffff';
  context.lineWidth = FRAME_WIDTH;
  context.strokeRect(left + inset, top + inset, Math.max(0, wide - FRAME_WIDTH), Math.max(0, high - FRAME_WIDTH));
}
