import type { Point } from '../../lib/brush';
import type { Plane } from '../../lib/perspective';

/** Adele's wardrobe is the round room of the corner turret, in centimetres, seen from its door. */
export const radius = 290;
const [middle, horizon] = [520, 226];
const [eye, toCentre, focal] = [165, 262, 600];

export const at = (right: number, up: number, deep: number): Point => [
  middle + (right * focal) / deep,
  horizon + ((eye - up) * focal) / deep,
];

/** A place along the round wall, counted from its middle, so high and so far in front of it. */
const onWall = (along: number, up: number, before = 0) => {
  const angle = along / radius;
  return [Math.sin(angle) * (radius - before), up, toCentre + Math.cos(angle) * (radius - before)] as const;
};
export const byTheWall = (along: number, up: number, before = 0): Point => at(...onWall(along, up, before));

/** Pixels for a centimetre there. */
export const sizeAt = (along: number, before = 0) => focal / onWall(along, 0, before)[2];

/** Flat drawings for the wall stand on y = 0; long lines must be made of short pieces to become round. */
export const wall =
  (before = 0): Plane =>
  (along, y) =>
    byTheWall(along, -y, before);

/** Boards that run along the wall: y counts how far they reach into the room. */
export const ledge =
  (up: number): Plane =>
  (along, before) =>
    byTheWall(along, up, before);

/** The floor, its middle at (0, 0), seen from above. */
export const floor: Plane = (x, y) => at(x, 0, toCentre - y);
