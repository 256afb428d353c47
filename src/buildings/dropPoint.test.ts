import { expect, it } from 'vitest';
import { besidePath, freePlace } from './dropPoint';

it('lets a building come down beside the one that has its place', () => {
  const fountain = (place: { x: number; y: number }) => Math.hypot(place.x - besidePath.x, place.y - besidePath.y) < 150;
  const place = freePlace(besidePath, (spot) => !fountain(spot));
  expect(Math.hypot(place.x - besidePath.x, place.y - besidePath.y)).toBeCloseTo(156, -1);
  expect(freePlace(besidePath, () => true)).toEqual(besidePath);
  expect(freePlace(besidePath, () => false)).toEqual(besidePath);
});
