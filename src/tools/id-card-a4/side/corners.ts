/** Where the card lies on its photo: four points, as fractions of the photo's width and height. */
import type {Point} from '../../../lib/canvas.ts';
import {clamp} from '../../../lib/clamp.ts';

/** Top left, top right, bottom right, bottom left. They always form a convex shape that turns clockwise on screen. */
export type Corners = readonly [Point, Point, Point, Point];

export const WHOLE_PHOTO: Corners = [
  {x: 0, y: 0},
  {x: 1, y: 0},
  {x: 1, y: 1},
  {x: 0, y: 1},
];

/** With three corners on one line there is no perspective to undo: its equations would divide by zero. */
const LEAST_TURN = 0.0001;

export const mapCorners = (corners: Corners, change: (corner: Point, index: number) => Point) =>
  corners.map(change) as unknown as Corners;

/** A point off the photo stays on its edge. Gives nothing where the shape would cross itself, cave in or go flat. */
export function moveIdCardCorner(corners: Corners, index: number, {x, y}: Point) {
  const onPhoto = {x: clamp(x, 0, 1), y: clamp(y, 0, 1)};
  const moved = mapCorners(corners, (corner, at) => (at === index ? onPhoto : corner));
  const isConvex = moved.every((corner, at) => turn(corner, moved[(at + 1) % 4]!, moved[(at + 2) % 4]!) > LEAST_TURN);
  return isConvex ? moved : undefined;
}

/** Positive where the way from `a` over `b` to `c` bends clockwise. */
const turn = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - b.y) - (b.y - a.y) * (c.x - b.x);

/** The same places on the photo after its quarter turn to the right. What was the left edge is then the top. */
export const turnCornersRight = ([topLeft, topRight, bottomRight, bottomLeft]: Corners) =>
  mapCorners([bottomLeft, topLeft, topRight, bottomRight], ({x, y}) => ({x: 1 - y, y: x}));
