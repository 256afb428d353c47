/*
 * Checks what a save keeps and what it takes from the shipped tables when followVersion runs over
 * it. Each test starts a new game, changes the record as play or an older version would have left
 * it, and sends it through the tables once more. Values such as a price of 1 are planted to show
 * which side wins: the table's value must replace them, while the player's own marks must survive.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord } from '../defaults/defaultRecord';
import { shippedTables, startGame } from '../samples/startGame';
import { type PlayerRecord, row } from '../types';
import { followVersion } from './followVersion';

/** A started record after some play, taken through the next start's tables. */
function nextStart(play: (record: PlayerRecord) => void): PlayerRecord {
  // The record has been through one full start, so what a test changes in it is the only
  // difference from a settled save.
  const { config } = startGame(defaultRecord());
  play(config);
  // Works on the record in place, so play must change the object it is given; what it returns is
  // ignored.
  followVersion(config, shippedTables);
  return config;
}

describe('the shops', () => {
  it('follow their files but for what the player did', () => {
    const { global } = nextStart((record) => {
      record.stars = 40;
      Object.assign(row(record.global.map_shop_group2, 1), { seen: true, price: 1, name: 'Old fountain' });
      Object.assign(row(record.global.pet_upgrade_group3, 1), { bought: true, equipped: true, price: 1 });
      // Takes away the last row, number 6, as if the save came from before the Chicken Leg. It
      // must come back unbought and unseen.
      record.global.pet_upgrade_group1.pop();
    });
    expect(row(global.map_shop_group2, 1)).toMatchObject({ name: 'Fountain', price: 540, seen: true, source: 'map_shop_group2_item1' });
    expect(global.map_shop[0]).toMatchObject({ name: 'Fun House', source: 'map_build_funhouse' });
    // Exactly the stars that the pool needs; the gazebo before it needs more.
    expect(global.map_shop.slice(1, 3).map(({ locked }) => locked)).toEqual([true, false]);
    // Bought and equipped are the player's and stay; the price of 1 gives way to the table's 80.
    expect(row(global.pet_upgrade_group3, 1)).toMatchObject({ bought: true, equipped: true, price: 80, locked: false });
    expect(row(global.pet_upgrade_group1, 6)).toMatchObject({
      name: 'Chicken Leg',
      bought: false,
      equipped: false,
      seen: false,
      locked: true,
    });
  });
});

describe('special buildings', () => {
  it('keep levels, gifts and a running construction', () => {
    const { global } = nextStart(({ global }) => {
      // A construction under way: the third step has 1200 left and a start time is set, so the
      // remaining time must not be reset.
      Object.assign(global.hippodrome, { level: 2, built: [true, true, false], timeLeft: [0, 0, 1200], startConstruction: 1_700_000_000 });
      Object.assign(row(global.special_buildings, 1), { built: true, timeLeft: 0, giftReceive: true, amount: 1 });
      Object.assign(row(global.special_building_more_levels, 1), { giftReceive: true, gift_value: 33 });
      global.special_building_construction.building_1_start_construction = 5;
    });
    expect(global.hippodrome).toMatchObject({ level: 2, timeLeft: [0, 0, 1200], startConstruction: 1_700_000_000 });
    // The amount of 1 was planted and returns to the table's 30, while the built and gift marks
    // stay.
    expect(row(global.special_buildings, 1)).toMatchObject({ name: 'Lake Dock', built: true, timeLeft: 0, giftReceive: true, amount: 30 });
    expect(row(global.special_building_more_levels, 1)).toMatchObject({ giftReceive: true, gift_value: 33 });
    // This start mark is not carried over, unlike the hippodrome's own startConstruction.
    expect(global.special_building_construction.building_1_start_construction).toBeNull();
  });

  it('give an idle stable its full times back', () => {
    const { global } = nextStart(({ global }) => Object.assign(global.stable, { timeLeft: [0, 7, 7] }));
    // No construction is running, so the leftover 7s mean nothing and the full times return. The 0
    // of the first step stays.
    expect(global.stable.timeLeft).toEqual([0, 26000, 48000]);
  });

  it('leave the extra building where the player put it, and one that the file lacks as it was', () => {
    const { global } = nextStart(({ global }) => {
      Object.assign(global.extra_buildings.extra_building1, { level: 2, x: 1500, y: 700, name: 'Kiosk' });
      // Copied after the renaming, so it is a Kiosk too. With no row in the file to overwrite it,
      // it keeps that name, while building 1 becomes the Flower Shop again.
      global.extra_buildings.extra_building9 = { ...global.extra_buildings.extra_building1, index: 9 };
    });
    expect(global.extra_buildings.extra_building1).toMatchObject({ level: 2, x: 1500, y: 700, name: 'Flower Shop' });
    expect(global.extra_buildings.extra_building9).toMatchObject({ index: 9, name: 'Kiosk' });
  });
});

it('gives the ranch a missing place, and its horses the fields that they lack', () => {
  const { global } = nextStart(({ global }) => {
    // The place in the ranch comes from the file, so x goes from 1 to -140. A 0 counts as missing
    // in the other two: updateMainProgress becomes 0.07 and eventCounter null.
    Object.assign(row(global.horses, 1), { x: 1, horse_id: 1, horse_type: 2, progress: 0.5, updateMainProgress: 0, eventCounter: 0 });
    global.horses.pop();
  });
  // Four places and the filler at 0.
  expect(global.horses).toHaveLength(5);
  expect(row(global.horses, 1)).toMatchObject({ x: -140, horse_type: 2, progress: 0.5, updateMainProgress: 0.07, eventCounter: null });
});

it('brings what is new in a table to who has played without it', () => {
  const tables = ['fun_house_games', 'foodItemsConf', 'stamp_group', 'horse_shop'] as const;
  const { global } = nextStart(({ global }) => {
    // Dropping the last row makes the save look older than the table.
    for (const table of tables) global[table].pop();
    row(global.fun_house_games, 3).level_completed = 4;
  });
  const fresh = startGame(defaultRecord()).config.global;
  for (const table of tables) {
    expect(global[table]).toHaveLength(fresh[table].length);
    // The stars that a food needs are drawn anew.
    expect(global[table].at(-1)).toEqual({ ...fresh[table].at(-1), ...(table === 'foodItemsConf' && { starsNeed: expect.any(Number) }) });
  }
  // Each new food asks for 6 to 9 stars more than the one before, so the order holds for any draw.
  expect(global.foodItemsConf.at(-1)!.starsNeed).toBeGreaterThan(global.foodItemsConf.at(-2)!.starsNeed);
  expect(row(global.fun_house_games, 3).level_completed).toBe(4);
});

it('fills tables that are null like those that are missing', () => {
  // A default parameter or a check for undefined would let null through, so these tables need
  // their own test.
  const empty = { extra_buildings: null, fun_house_games: null, map_shop_group4: null };
  const { global } = nextStart(({ global }) => Object.assign(global, empty));
  const fresh = startGame(defaultRecord()).config.global;
  for (const table of Object.keys(empty) as (keyof typeof empty)[]) expect(global[table]).toEqual(fresh[table]);
});

it('shares nothing with the tables', () => {
  // A deep snapshot, since a change in a nested list would show in a shallow one as well.
  const untouched = structuredClone(shippedTables);
  const { config } = startGame(defaultRecord());
  // These changes reach into nested lists and objects, which copying a row with a spread would
  // still share with the table.
  config.global.stable.timeLeft[1] = 0;
  row(config.global.horses, 1).progress_2.pr1 = 1;
  config.global.map_shop[0].selection?.pop();
  expect(shippedTables).toEqual(untouched);
});
