import { type Area, type Point, pen } from '../../lib/brush';
import { laid, room } from '../../lib/perspective';

/** The stairwell in metres: to the right, up from the floor, and into the depth. */
export type Place = readonly [right: number, up: number, deep: number];

export const hall = { left: -3.6, right: 0.95, back: 8.5, height: 5.2 };

/** The first flight leads into the depth along the right wall, the second one to the left behind the lift. */
export const flight = { left: -0.6, near: 3.95, tread: 0.32, rise: 0.16, steps: 11 };
export const landing = flight.steps * flight.rise;
export const turning = flight.near + flight.steps * flight.tread;

export const shaft = { left: -2.4, near: 4.9, width: 1.5, depth: 1.5 };

/** Flat drawings are made at so many pixels a metre. */
export const metre = 100;

/** It is seen from the third step of the house door, into its far corner. */
export const house = room({ corner: [503.3, 347.4], horizon: 198, eye: 2.3 * metre, turn: 20, focal: 660 });

export const at = ([right, up, deep]: Place): Point => house.at((right - hall.left) * metre, up * metre, (hall.back - deep) * metre);

/** Pixels for a metre at a place. */
export const scale = ([right, , deep]: Place) => house.scale((right - hall.left) * metre, (hall.back - deep) * metre) * metre;

/** The closed path through places. */
export const around = (...places: readonly Place[]) =>
  `M${places
    .map((place) => {
      const [x, y] = at(place);
      return pen`${x} ${y}`;
    })
    .join('L')}Z`;

/** Lays a flat drawing of an area on a surface that begins at a place and reaches so far across and down. */
export const surface = (drawing: string, area: Area, from: Place, across: Place, down: Place) =>
  laid(drawing, (x, y) => {
    const [right, lower] = [(x - area.x) / area.width, (y - area.y) / area.height];
    const along = (axis: 0 | 1 | 2) => from[axis] + across[axis] * right + down[axis] * lower;
    return at([along(0), along(1), along(2)]);
  });
