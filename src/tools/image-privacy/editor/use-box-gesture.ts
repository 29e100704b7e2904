/** Turns presses on the picture into corners and boxes. A finger that travels scrolls: the browser then cancels it. */
import {type PointerEvent, useRef, useState} from 'react';
import type {Point} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';
import {isRepeatedLift} from '../../../lib/repeated-tap.ts';
import {addArea, type Editor, tapCorner} from './editor-state.ts';

type CanvasEvent = PointerEvent<HTMLCanvasElement>;
type PointerGesture = {pointerId: number; clientX: number; clientY: number; point: Point};

/** In pixels of the page. */
const LONGEST_TAP = 5;

export function useBoxGesture({state, edit}: Editor) {
  const pointerGesture = useRef<PointerGesture>(undefined);
  const [dragOutline, setDragOutline] = useState<[Point, Point]>();
  const canDraw = state.activeTab === 'redact' && state.detectionState !== 'busy';

  const pressOf = ({pointerId}: CanvasEvent) =>
    pointerGesture.current?.pointerId === pointerId ? pointerGesture.current : undefined;
  const end = () => {
    pointerGesture.current = undefined;
    setDragOutline(undefined);
  };

  const handlers = {
    onPointerDown(event: CanvasEvent) {
      if (!canDraw || !event.isPrimary || event.button !== 0) return;
      const {pointerId, clientX, clientY} = event;
      pointerGesture.current = {pointerId, clientX, clientY, point: toCanvasPoint(event)};
      event.currentTarget.setPointerCapture(pointerId);
    },
    onPointerMove(event: CanvasEvent) {
      const press = pressOf(event);
      if (press && event.pointerType !== 'touch' && isDrag(press, event)) {
        setDragOutline([press.point, toCanvasPoint(event)]);
      }
    },
    onPointerUp(event: CanvasEvent) {
      const press = pressOf(event);
      if (!press) return;
      end();
      if (!canDraw) return;
      const point = toCanvasPoint(event);
      if (isDrag(press, event)) edit(addArea(press.point, point));
      // A double tap's first half may have brought the picture under the finger, and a new box takes the PNG away.
      else if (state.firstCorner || !isRepeatedLift()) edit(tapCorner(point));
    },
    onPointerCancel: end,
  };
  return {dragOutline: canDraw ? dragOutline : undefined, handlers};
}

const isDrag = (press: PointerGesture, {clientX, clientY}: CanvasEvent) =>
  Math.hypot(clientX - press.clientX, clientY - press.clientY) > LONGEST_TAP;

function toCanvasPoint({currentTarget: canvas, clientX, clientY}: CanvasEvent): Point {
  const shown = canvas.getBoundingClientRect();
  return {
    x: clamp(((clientX - shown.left) * canvas.width) / shown.width, 0, canvas.width),
    y: clamp(((clientY - shown.top) * canvas.height) / shown.height, 0, canvas.height),
  };
}
