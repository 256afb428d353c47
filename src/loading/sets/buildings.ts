import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

interface BuildingRow {
  animation?: boolean;
  uses_custom_thumbnail?: boolean;
  /** Set by no row: it lets the empty one at place 0 pass. */
  filler?: never;
}

/** The four tables of the building shop. Rows count from 1; row 0 of the first table is the fun house, elsewhere it is a filler. */
export type BuildingShop = readonly (readonly BuildingRow[])[];

/** Buildings that grow by levels, as the player record keeps them. */
export type ExtraBuildings = Readonly<Record<string, { index: number; max_level: number }>>;

const pathTiles = 3;
const keyOf = (group: number, row: number) => (group === 1 ? `map_build_item${row}` : `map_shop_group${group}_item${row}`);

/** The shop's own pictures of those buildings that don't show themselves there. */
export const buildingThumbnails = (shop: BuildingShop): AssetEntry[] =>
  shop.flatMap((rows, at) => {
    const group = at + 1;
    const shown = [...rows.keys()].filter((row) => row > 0 && (group === pathTiles || rows[row].uses_custom_thumbnail));
    return folder('game', `assets/mapShopMobilna/group${group}`, {
      images: shown.map((row) => [`${keyOf(group, row)}_thumbnail`, `item${row}`]),
    });
  });

/** Everything that can be built in the valley, with the animations of what moves. */
export const buildings = (shop: BuildingShop): AssetEntry[] => [
  ...folder('game', 'assets/buildings', {
    images: [
      ['tile_selected', 'group3/tileSelected'],
      ['map_build_funhouse', 'funhouse/item'],
      ['btn_enter_funhouse', 'funhouse/btn_enter'],
    ],
    atlases: shop[0]?.[0]?.animation ? [['map_build_funhouse_animation', 'funhouse/item_animation']] : [],
  }),
  ...shop.flatMap((rows, at) => {
    const group = at + 1;
    const sold = [...rows.keys()].slice(1);
    return folder('game', `assets/buildings/group${group}`, {
      images: sold.map((row) => [keyOf(group, row), `item${row}`]),
      atlases: sold.filter((row) => rows[row].animation).map((row) => [`${keyOf(group, row)}_animation`, `item${row}_animation`]),
    });
  }),
];

/** All levels of the growing buildings, each with its number in the file names. */
const levelsOf = (extra: ExtraBuildings, first: number) =>
  Object.entries(extra).flatMap(([name, { index, max_level }]) =>
    Array.from({ length: Math.max(0, max_level - first + 1) }, (_, at) => ({
      key: `${name}_level${first + at}`,
      file: `building${index}_level${first + at}`,
    })),
  );

/** Level 1 is a present; the calendar of daily rewards announces the others. */
export const extraBuildingThumbnails = (extra: ExtraBuildings): AssetEntry[] =>
  folder('game', 'assets/popUpDailyReward/extraBuildings', {
    images: levelsOf(extra, 2).map(({ key, file }) => [`daily_reward_${key}_thumbnail`, file]),
  });

export const extraBuildings = (extra: ExtraBuildings): AssetEntry[] => [
  ...folder('map', 'assets/mapBuildMobilna/extraBuildings', {
    images: levelsOf(extra, 1).map(({ key, file }) => [`map_build_${key}`, file]),
  }),
  ...folder('map', 'assets/mapBuildMobilna', { images: ['gardener_mark'] }),
];
