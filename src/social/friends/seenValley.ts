import { rowOf } from '../../buildings/catalogue';
import type { SeenRanch } from '../../buildings/landmarks/RanchPicture';
import type { BushlandCell, GlobalRecord, PlacedBuildingRecord, Point, ShopItemRecord } from '../../record';
import type { FriendValleySnapshot } from '../../sync/FriendValleySnapshot';

/** A picture that stands in the valley; `depth` puts it before what is further up the map. */
interface Standing extends Point {
  picture: string;
  depth: number;
}

/** How it stands is left to chance. */
type SeenHorse = Omit<SeenRanch['horses'][number], 'isFromBehind'>;

/** What a visitor sees of a friend's valley. */
export interface SeenValley {
  width: number;
  bushes: { row: number; column: number; cell: BushlandCell }[];
  tiles: (Point & { item: string })[];
  buildings: (Point & { item: ShopItemRecord; isSite: boolean })[];
  /** The level of the Home. */
  home: number;
  /** The Lake Dock, the Airport and what has come to the valley with the story. */
  landmarks: Standing[];
  ship?: Standing;
  plane?: Standing;
  ranch: Omit<SeenRanch, 'horses'> & { horses: SeenHorse[] };
}

/** From this version on the valley has its eastern half. */
const firstWide = 15000;
const shipPlace = { x: 2045, y: 352 };

type Unknown = { readonly [key: string]: unknown };

/** Takes from a friend's save what this game knows how to draw. The rest of it, whatever it is, is left out. */
export function seenValley(save: Partial<Record<keyof FriendValleySnapshot, unknown>>, global: GlobalRecord): SeenValley {
  const built = [...placed(save.buildings), ...placed(save.constructed_premium_buildings)];
  const special = global.special_buildings.slice(1).flatMap((ours, at) => {
    const { name, x, y } = ours as { name: string } & Point;
    const theirs = entryOf(save.special_buildings, at + 1);
    const isDone = theirs.built === true && !(Number(theirs.timeLeft) > 0);
    return [{ name, x, y, depth: 0, isBuilt: theirs.built === true, picture: `special_building_${at + 1}${isDone ? '_completed' : ''}` }];
  });
  const dock = special.find(({ name, isBuilt }) => isBuilt && name === 'Lake Dock');
  const airport = special.find(({ name, isBuilt }) => isBuilt && name === 'Airport');
  return {
    width: Number(save.versionCode) >= firstWide ? global.map_with_extension_width : global.map_width,
    bushes: bushes(save.map_locks),
    tiles: placed(save.tiles).flatMap(({ x, y, item }) => (item.startsWith('map_shop_group3_item') ? [{ x, y, item }] : [])),
    buildings: built.flatMap(({ x, y, item: source, id, status }) => {
      const item = rowOf(global, { item: source, id } as PlacedBuildingRecord);
      return item?.source === source ? [{ x, y, item, isSite: status === 'in_construction' }] : [];
    }),
    home: level(save.home_building, 0),
    landmarks: [...special.map(({ picture, x, y, depth }) => ({ picture, x, y, depth })), ...extraBuildings(save.extra_buildings, global)],
    ship: dock && { ...shipPlace, picture: 'lake_dock_boat', depth: dock.y - shipPlace.y + 1 },
    plane: airport && { x: airport.x - 135, y: airport.y + 10, picture: 'special_building_2_plane', depth: 1 },
    ranch: { stable: level(save.stable, 1), hippodrome: level(save.hippodrome, 1), horses: horses(save.horses, global) },
  };
}

const isObject = (value: unknown): value is Unknown => typeof value === 'object' && value !== null;
const objects = (list: unknown): Unknown[] => (Array.isArray(list) ? list.filter(isObject) : []);
const isPoint = (thing: Unknown): thing is Unknown & Point => Number.isFinite(thing.x) && Number.isFinite(thing.y);

function entryOf(list: unknown, key: string | number): Unknown {
  const entry = isObject(list) && Object.hasOwn(list, key) ? list[key] : undefined;
  return isObject(entry) ? entry : {};
}

/** What the friend has bought in the shop and put somewhere. */
const placed = (list: unknown) =>
  objects(list).filter((thing): thing is Unknown & Point & { item: string } => isPoint(thing) && typeof thing.item === 'string');

/** Buildings of the valley's own have at most three levels. */
function level(building: unknown, first: number): number {
  const { level } = isObject(building) ? building : {};
  return Number.isInteger(level) ? Math.max(first, Math.min(3, level as number)) : first;
}

/** Only the friend can clear her land: a visitor sees no box that lies open. */
const seenCells = new Map<unknown, BushlandCell>([
  ['1', '2'],
  ['2', '2'],
  ['11', '2'],
  ['12', '12'],
]);

function bushes(rows: unknown): SeenValley['bushes'] {
  if (!Array.isArray(rows)) return [];
  return rows.flatMap((cells: unknown, row) => {
    if (!Array.isArray(cells)) return [];
    return cells.flatMap((theirs, column) => {
      const cell = seenCells.get(theirs);
      return cell ? [{ row, column, cell }] : [];
    });
  });
}

function extraBuildings(theirs: unknown, { extra_buildings }: GlobalRecord): Standing[] {
  return Object.entries(extra_buildings).flatMap(([key, { index, sorty }]) => {
    const building = entryOf(theirs, key);
    if (!isPoint(building)) return [];
    return [{ x: building.x, y: building.y, picture: `map_build_extra_building${index}_level${level(building, 1)}`, depth: sorty }];
  });
}

function horses(places: unknown, { horse_shop }: GlobalRecord): SeenHorse[] {
  return objects(places).flatMap(({ horse_id, horse_type, mirror_x: x, mirror_y: y, on_event }) => {
    const horse = { type: Number(horse_type), x: x as number, y: y as number, isAway: isObject(on_event) && on_event.onEvent === true };
    return horse_id && horse.type > 0 && horse_shop[horse.type] && isPoint(horse) ? [horse] : [];
  });
}
