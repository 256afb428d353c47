/*
 * Draws a friend's valley from the plain data of seenValley in one pass. Bushes and paths come
 * first, then whatever stands on the map goes through `map.stand`, with a depth where the data has
 * one. Landmarks, tiles and buildings are named after a friend's save, so they are drawn only if
 * the cache holds their picture.
 */
import { dressBuilding } from '../../buildings/dressBuilding';
import { HomePicture } from '../../buildings/home/HomePicture';
import { homePlace } from '../../buildings/home/homePlace';
import { RanchPicture, ranchPlace } from '../../buildings/landmarks/RanchPicture';
import { Picture } from '../../engine/Picture';
import { Bush } from '../../map/Bush';
import type { MapView } from '../../map/MapView';
import type { SeenValley } from './seenValley';

/** Puts all that a friend has made of her valley on the map. Nothing of it can be pressed. */
export function drawValley(map: MapView, valley: SeenValley): void {
  const { game, layers } = map;
  for (const { row, column, cell } of valley.bushes) new Bush(map, row, column, cell);
  for (const { x, y, item } of valley.tiles) if (game.cache.has(item)) new Picture(item, { x, y, anchor: 0.5, parent: layers.paths });

  const { home, landmarks, ship, plane } = valley;
  const house = new HomePicture({ level: home });
  house.position.copyFrom(homePlace);
  map.stand(house);
  for (const { picture, x, y, depth } of landmarks) {
    if (game.cache.has(picture)) map.stand(new Picture(picture, { x, y, anchor: 0.5 }), { depth });
  }
  // The save doesn't say how a horse stands, so about three in ten are turned round, by chance and
  // anew at each drawing.
  const ranch = new RanchPicture({
    ...valley.ranch,
    horses: valley.ranch.horses.map((horse) => ({ ...horse, isFromBehind: Math.random() > 0.7 })),
  });
  ranch.position.copyFrom(ranchPlace);
  map.stand(ranch);
  if (ship) {
    const boat = new Picture(ship.picture, { x: ship.x, y: ship.y, anchor: 0.5 });
    map.stand(boat, ship);
    // With yoyo and no end to the repeats, the boat swings between upright and 1.4 degrees, again
    // and again.
    const rocking = { yoyo: true, repeat: Number.POSITIVE_INFINITY };
    game.clock.tween(boat, { rotation: (-1.4 * Math.PI) / 180 }, 1000, rocking);
  }
  if (plane) map.stand(new Picture(plane.picture, { x: plane.x, y: plane.y, scale: 0.5, anchor: 0.5 }), plane);

  for (const { x, y, item, isSite } of valley.buildings) {
    // Without its picture a building is left out whole, since dressBuilding needs something to
    // dress.
    if (!game.cache.has(item.source)) continue;
    const building = new Picture(item.source, { x, y, anchor: 0.5 });
    map.stand(building, { depth: item.sorty });
    dressBuilding(game, building, item, isSite);
  }
}
