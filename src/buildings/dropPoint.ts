import type { PointData } from 'pixi.js';
import { contains } from '../map/footprint';

/** Where the first building and the fun house come down: on open ground in front of the Home. */
export const besidePath: PointData = { x: 2216, y: 970 };
const besideHome: PointData = { x: 2356, y: 1070 };
/** As the Home is seen on the map. */
const home = [2300, 540, 2750, 540, 2750, 940, 2300, 940];

/** Where something from the shop comes down for a player who looks at this point: there, but never onto the Home or behind it. */
export const dropPoint = (seen: PointData): PointData =>
  contains(home, seen) ? besideHome : { x: seen.x - (seen.x % 20), y: seen.y - (seen.y % 20) };

/** How far from there it may come down on crowded ground, in steps. */
const step = 40;
const reach = 9;

/** In front of something it would hide that. */
const detour = ({ x, y }: PointData) => Math.hypot(x, y > 0 ? 3 * y : y);

const around = Array.from({ length: 2 * reach + 1 }, (_, at) => step * (at - reach))
  .flatMap((y, _, steps) => steps.map((x): PointData => ({ x, y })))
  .sort((one, other) => detour(one) - detour(other));

type Test = (place: PointData) => boolean;

/**
 * The nearest place where it can stand, rather beside than before what is there, and where it hides nothing and can be seen if there is any.
 * When all around is taken it comes down where it is, and the player is told.
 */
export function freePlace({ x, y }: PointData, isFree: Test, isClear: Test = () => true): PointData {
  const places = around.map((way): PointData => ({ x: x + way.x, y: y + way.y }));
  return places.find((place) => isClear(place) && isFree(place)) ?? places.find(isFree) ?? { x, y };
}

/** Whether the sign of one building site would cover the other site or its sign. */
export const signsOverlap = (one: PointData, other: PointData) => Math.abs(one.x - other.x) < 210 && Math.abs(one.y - other.y) < 340;

/** Whether the sign of a building site would stand before this building, which then can't be seen for hours. */
export const signHides = (sign: PointData, building: PointData) =>
  Math.abs(sign.x - building.x) < 180 && Math.abs(sign.y - building.y) < 130;

interface Standing extends PointData {
  picture: { width: number; height: number };
}

/** Whether a building would stand before what comes down at this place. */
export const hides = ({ picture, x, y }: Standing, place: PointData) =>
  y > place.y && y - place.y < picture.height / 2 && Math.abs(x - place.x) < picture.width / 2;
