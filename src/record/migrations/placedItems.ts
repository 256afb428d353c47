import type { GlobalRecord, PlacedTileRecord, PlayerRecord, Point } from '../types';

/** Older versions kept unfinished buildings in a list of their own. */
export function moveConstructions(global: GlobalRecord): void {
  for (const building of global.buildings_in_construction ?? []) {
    building.status = 'in_construction';
    const list = building.special === 'premium_building' ? global.constructed_premium_buildings : global.buildings;
    list.push(building);
  }
  global.buildings_in_construction = null;
}

/** Points on a straight line. */
const line = (count: number, x: number, y: number, dx: number, dy: number): Point[] =>
  Array.from({ length: count }, (_, step) => ({ x: x + dx * step, y: y + dy * step }));

const roadPlaces = (): Point[] => [
  ...line(10, 2356, 874, -38, -23),
  ...line(11, 2394, 897, 38, 23),
  { x: 2394, y: 851 },
  { x: 2812, y: 1150 },
  { x: 2850, y: 1127 },
];

/** The road that every valley starts with, laid once. */
export function layFirstRoad(config: PlayerRecord): void {
  if (config.first_tiles_placed) return;
  config.first_tiles_placed = true;
  const tiles = roadPlaces().map(
    (place): PlacedTileRecord => ({
      index: 0,
      item: 'map_shop_group3_item2',
      name: 'Cobblestone',
      price: 5,
      ...place,
      status: 'built',
      id: 2,
    }),
  );
  config.global.tiles.push(...tiles);
}

/** Numbers everything that stands on the valley from 1 on and leaves the counter at the next free number. */
export function renumberPlacedItems(global: GlobalRecord): void {
  const items = [...global.buildings, ...global.constructed_premium_buildings, ...global.tiles];
  items.forEach((item, at) => {
    item.status ??= 'built';
    item.index = at + 1;
  });
  global.build_index = items.length + 1;
}
