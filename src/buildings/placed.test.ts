/*
 * Checks the life of shop buildings in the player's record: opened as a site, finished, emptied
 * and removed, with the prices around it. Each test starts from a new player's record and calls
 * the functions of `placed` directly, so no time has to pass for a construction to end. Restarts
 * are played by copying the record and starting a game from the copy. The last test takes a full
 * record instead and looks up the shop row of everything placed.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord, row } from '../record';
import { lateRecord } from '../record/samples/lateRecord';
import { startGame } from '../record/samples/startGame';
import { isFirstFountain, priceOf, rowOf, salePriceOf, tableOf } from './catalogue';
import { addBuilding, butterfliesOf, emptyBuilding, finishBuilding, noticeOf, placedBuildings, removeBuilding } from './placed';

const place = { x: 2216, y: 970 };
const newPlayer = () => startGame(defaultRecord()).config;
/**
 * Going through JSON keeps only what can be written as text and shares no object with the
 * original, so nothing survives a restart by reference alone.
 */
const copy = (record: PlayerRecord): PlayerRecord => JSON.parse(JSON.stringify(record));

describe('a building from the shop', () => {
  it('becomes a site, then a building with butterflies, also after restarts in between', () => {
    let config = newPlayer();
    const fountain = tableOf(config.global, 2)[1];
    addBuilding(config.global, 2, fountain, place);
    expect(config.global.buildings).toMatchObject([
      { item: 'map_shop_group2_item1', ...place, status: 'in_construction', buildingTime: 0 },
    ]);

    config = startGame(copy(config)).config;
    // The building is fetched from the restarted record, because the object that `addBuilding`
    // made belongs to the record before the copy.
    finishBuilding(config.global, config.global.buildings[0]);
    config = startGame(copy(config)).config;
    const [building] = config.global.buildings;
    expect(building).toMatchObject({ status: 'built', wait_butterflies_to_receive: true });
    expect(butterfliesOf(config.global, building)).toBe(18);
    emptyBuilding(config.global, building);
    expect(config.global).toMatchObject({ first_butterflies: true, buildings: [{ wait_butterflies_to_receive: false }] });
  });

  // The first two get 1001 and 1002. Removing the first frees 1001, which the third then takes,
  // while the second keeps 1002; a number taken from the position in the list would have shifted.
  it('keeps the number of its notification when buildings are numbered anew', () => {
    const { global } = newPlayer();
    const [first, second] = [1, 2].map((id) => addBuilding(global, 2, tableOf(global, 2)[id], place));
    for (const building of [first, second]) noticeOf(global, building);
    removeBuilding(global, first);
    const third = addBuilding(global, 2, tableOf(global, 2)[3], place);
    const notices = [second, third].map((building) => noticeOf(global, building));
    expect(new Set(notices).size).toBe(2);
    const restarted = startGame(copy({ ...newPlayer(), global })).config.global;
    expect(restarted.buildings.map((building) => noticeOf(restarted, building))).toEqual(notices);
  });

  it('gives the butterflies of a premium building once', () => {
    const { global } = newPlayer();
    global.owned_premium_buildings.push({ group: 4, index: 1, built_once: false, seen: true });
    const observatory = tableOf(global, 4)[1];
    const first = addBuilding(global, 4, observatory, place);
    finishBuilding(global, first);
    expect([first.wait_butterflies_to_receive, butterfliesOf(global, first)]).toEqual([true, 100]);
    emptyBuilding(global, first);
    // Removing the building leaves `built_once` set on the owned row, so the second observatory
    // finds nothing left to give.
    removeBuilding(global, first);
    const second = addBuilding(global, 4, observatory, place);
    finishBuilding(global, second);
    expect(global.constructed_premium_buildings).toEqual([second]);
    expect(second.wait_butterflies_to_receive).toBe(false);
  });

  it('opens the fun house once', () => {
    const { global } = newPlayer();
    // The flags are set by hand to bring the fun house into the shop. Opening the site takes it
    // out again, but the ready flag falls only when construction ends.
    Object.assign(global, { map_shop_fun_house: true, funhouse_ready_to_build_flag: true });
    const funHouse = addBuilding(global, 1, tableOf(global, 1)[0], place);
    expect(global).toMatchObject({ funhouse_builded: true, map_shop_fun_house: false });
    finishBuilding(global, funHouse);
    expect(global.funhouse_ready_to_build_flag).toBe(false);
    expect(butterfliesOf(global, funHouse)).toBe(30);
  });
});

describe('prices', () => {
  it('never keep a player from her first fountain, and only from that one', () => {
    const config = Object.assign(newPlayer(), { coins: 100 });
    const fountain = row(config.global.map_shop_group2, 1);
    // `fountain` is the row of the table itself, so the building time that `addBuilding` writes
    // there, 2700 seconds instead of 0, shows up in the second check without fetching the row
    // again.
    expect([isFirstFountain(config.global, fountain), priceOf(config, fountain), fountain.buildingTime]).toEqual([true, { coins: 100 }, 0]);
    addBuilding(config.global, 2, fountain, place);
    expect([isFirstFountain(config.global, fountain), priceOf(config, fountain), fountain.buildingTime]).toEqual([
      false,
      { coins: 540 },
      2700,
    ]);
  });

  it('come back by half, rounded up', () => {
    const { global } = newPlayer();
    expect(salePriceOf(tableOf(global, 1)[3])).toEqual({ coins: 975 });
    // Half of 25 is 12.5, which comes back as 13.
    expect(salePriceOf({ ...tableOf(global, 1)[3], price: 25 })).toEqual({ coins: 13 });
  });
});

it('knows the row of everything that stands in a full valley', () => {
  const { global } = lateRecord();
  // A building whose row isn't found is kept by the filter as well, since undefined differs from
  // its item, so the empty list rules out both missing and wrong rows.
  expect(placedBuildings(global).filter((building) => rowOf(global, building)?.source !== building.item)).toEqual([]);
});
