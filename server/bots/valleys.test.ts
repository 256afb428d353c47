/*
 * Checks that each bot's valley keeps to the rules of building: enough stars, and no building on
 * an obstacle, a thicket or another building. Shapes become lists of corners in map coordinates,
 * and overlap compares them two by two.
 */
import { describe, expect, it } from 'vitest';
import shop from '../../content/boot/buildings.json';
import { mapCollision } from '../../src/record/tables/mapCollision';
import { botValleys } from './valleys';

type Point = [x: number, y: number];
type Building = { stars_needed: number; selection: number[] };

const points = (flat: number[]): Point[] => Array.from({ length: flat.length / 2 }, (_, index) => [flat[2 * index], flat[2 * index + 1]]);

function contains(polygon: Point[], [x, y]: Point): boolean {
  const edges = polygon.map((corner, index) => [corner, polygon.at(index - 1)!] as const);
  // Counts the edges that a line from the point to the right crosses; an odd number means inside.
  // In a square from 0 to 200, the point 100, 100 crosses one edge, the point -50, 100 two.
  return edges.filter(([[ax, ay], [bx, by]]) => ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax).length % 2 === 1;
}
const overlap = (one: Point[], other: Point[]) =>
  one.some((point) => contains(other, point)) || other.some((point) => contains(one, point));

function building(item: string): Building {
  const id = Number(/\d+$/.exec(item) ?? 0);
  return (item.startsWith('map_build') ? shop.group1[id] : shop.group2[id]) as Building;
}

describe.each(botValleys)('the valley of $name', ({ places, bushland, stars }) => {
  it('could have been built by a player', () => {
    const footprints = places.map(([item, x, y]) => points(building(item).selection).map(([dx, dy]): Point => [x + dx, y + dy]));
    const thickets = bushland.flatMap((row, at) =>
      row.split(' ').flatMap((cell, column) => {
        const [x, y] = [column * 200, at * 200];
        return cell === '.' ? [] : [points([x, y, x + 200, y, x + 200, y + 200, x, y + 200])];
      }),
    );
    const obstacles = [...Object.values(mapCollision).map(points), ...thickets];
    const faults = places.filter(([item], index) => {
      // Compares a building only with those listed before it, so each pair is tested once and none
      // with itself. Of two that overlap, the later one is reported.
      const inTheWay = [...obstacles, ...footprints.slice(0, index)];
      return building(item).stars_needed > stars || inTheWay.some((polygon) => overlap(polygon, footprints[index]));
    });
    expect(faults).toEqual([]);
  });
});
