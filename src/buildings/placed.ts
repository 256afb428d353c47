import { type GlobalRecord, type PlacedBuildingRecord, type Point, row, type ShopItemRecord } from '../record';
import { fountainSeconds } from '../record/fountainSeconds';
import { isFunHouse, rowOf, type ShopTab, tabOf } from './catalogue';

/** What becomes of the player's buildings, in her record. Who calls these saves. */

/** Every building from the shop that stands on the valley or is being built there. */
export const placedBuildings = ({ buildings, constructed_premium_buildings }: GlobalRecord): PlacedBuildingRecord[] => [
  ...buildings,
  ...constructed_premium_buildings,
];

const listOf = (global: GlobalRecord, special: PlacedBuildingRecord['special']): PlacedBuildingRecord[] =>
  special === 'premium_building' ? global.constructed_premium_buildings : global.buildings;

/** The player has built something: from now on the fountain takes its time. */
export function noteFirstBuilding(global: GlobalRecord): void {
  global.first_building_builded = true;
  row(global.map_shop_group2, 1).buildingTime = fountainSeconds;
}

/** Opens the site of a bought building. */
export function addBuilding(global: GlobalRecord, tab: ShopTab, item: ShopItemRecord, { x, y }: Point): PlacedBuildingRecord {
  const special = tab === 4 ? 'premium_building' : isFunHouse(item) ? 'funhouse' : '';
  const building: PlacedBuildingRecord = {
    index: global.build_index++,
    item: item.source,
    x,
    y,
    id: item.id,
    status: 'in_construction',
    buildingTime: item.buildingTime,
    wait_butterflies_to_receive: false,
    special,
    paymentMethod: item.diamonds ? 'diamond' : 'coins',
  };
  listOf(global, special).push(building);
  noteFirstBuilding(global);
  if (special === 'funhouse') {
    global.funhouse_builded = true;
    global.map_shop_fun_house = false;
    item.locked = true;
  }
  return building;
}

/** Placed things are numbered anew at each start, but a notification that waits keeps its number. */
export function noticeOf(global: GlobalRecord, building: PlacedBuildingRecord): number {
  building.notice ??= freeNotice(global);
  return building.notice;
}

function freeNotice(global: GlobalRecord): number {
  const taken = placedBuildings(global).map(({ notice }) => notice);
  let notice = 1001;
  while (taken.includes(notice)) notice++;
  return notice;
}

export function removeBuilding(global: GlobalRecord, building: PlacedBuildingRecord): void {
  const list = listOf(global, building.special);
  const at = list.indexOf(building);
  if (at !== -1) list.splice(at, 1);
}

/** The construction has ended; its butterflies wait on it. */
export function finishBuilding(global: GlobalRecord, building: PlacedBuildingRecord): void {
  building.status = 'built';
  delete building.notice;
  building.wait_butterflies_to_receive = butterfliesOf(global, building) > 0;
  if (building.special === 'funhouse') global.funhouse_ready_to_build_flag = false;
}

/** What collecting from a finished building gives; a premium building gives it once. */
export function butterfliesOf(global: GlobalRecord, building: PlacedBuildingRecord): number {
  const hasGiven =
    tabOf(building) === 4 && global.owned_premium_buildings.some(({ index, built_once }) => index === building.id && built_once);
  return hasGiven ? 0 : (rowOf(global, building)?.butterflies ?? 0);
}

/** The butterflies are collected. */
export function emptyBuilding(global: GlobalRecord, building: PlacedBuildingRecord): void {
  building.wait_butterflies_to_receive = false;
  global.first_butterflies = true;
  if (building.special !== 'premium_building') return;
  for (const owned of global.owned_premium_buildings) if (owned.index === building.id) owned.built_once = true;
}
