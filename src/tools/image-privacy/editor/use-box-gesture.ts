/** Turns presses on the picture into corners and boxes. A finger that travels scrolls: the browser then cancels it. */
import {type PointerEvent, useRef, useState} from 'react';
import type {Point} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';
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
      const point = toCanvasPoint(event);
      if (canDraw) edit(isDrag(press, event) ? addArea(press.point, point) : tapCorner(point));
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
