/*
 * Runs whole starts of the game on sample records and checks the configuration and the assets
 * package that come out. A new record, an old save and a nearly finished one go through startGame,
 * some of them twice, since a start must also leave a settled record as it is. Where a test
 * compares before and after, it hands the start a copy or builds the sample twice, so that the
 * expected side stays untouched.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord } from '../defaults/defaultRecord';
import { lateRecord } from '../samples/lateRecord';
import { olderRecord } from '../samples/olderRecord';
import { shippedTables, startGame } from '../samples/startGame';
import { type PlayerRecord, row, rows } from '../types';

/**
 * Stands in for saving and loading. JSON turns NaN and gaps in arrays into null and a Date into a
 * string, and it drops properties that are undefined.
 */
const copy = (record: PlayerRecord): PlayerRecord => JSON.parse(JSON.stringify(record));

describe('the first start of a new player', () => {
  // The tests of this block share one start and only read it, so their order doesn't matter.
  const game = startGame(defaultRecord());
  const { config } = game;

  it('begins with the first scene and all welcome gifts', () => {
    expect(game).toMatchObject({ assetsPackage: 'first_time' });
    expect(config).toMatchObject({ stars: 0, coins: 3420, diamonds: 180, energy: 270, maps: 5, surprise_boxes: 3, mood_points: 80 });
    expect(config).toMatchObject({ butterflies: 45, bricks: 2, wood: 2, tiles: 2, cement: 2, speedups: 0, entered_map_once: false });
  });

  it('lays the first road and leaves the next number free', () => {
    const { tiles, build_index } = config.global;
    // Numbers run from 1 while array places run from 0: tiles[9] below is the tile with index 10,
    // and after 24 tiles the next free number is 25.
    expect(tiles.map((tile) => tile.index)).toEqual(Array.from({ length: 24 }, (_, at) => at + 1));
    expect([tiles[9], tiles[20], tiles[23]]).toMatchObject([
      { x: 2014, y: 667 },
      { x: 2774, y: 1127 },
      { x: 2850, y: 1127 },
    ]);
    expect(build_index).toBe(25);
  });

  it('fills the shops from the shipped tables, and the fountain stands at once', () => {
    const { global } = config;
    const groups = [global.map_shop, global.map_shop_group2, global.map_shop_group3, global.map_shop_group4];
    const { group1, group2, group3, group4 } = shippedTables.buildings;
    // Groups 2 to 4 keep a filler at place 0 in the file and in the record alike, so whole lengths
    // can be compared.
    expect(groups.map((group) => group.length)).toEqual([group1, group2, group3, group4].map((group) => group.length));
    expect(row(global.map_shop_group2, 1)).toMatchObject({ name: 'Fountain', buildingTime: 0, locked: true, seen: false });
    expect(rows(global.map_shop_group3).filter((tile) => tile.seen)).toMatchObject([{ name: 'Grass', locked: false }]);
  });

  it('opens the first horse food only', () => {
    // With 0 stars the first food asks for 0 and is open. The second asks for 6 to 9 more, so it
    // stays locked whatever is drawn.
    expect(config.global.foodItemsConf.filter(({ locked }) => !locked).map(({ id }) => id)).toEqual([1]);
  });

  it('leaves plain data that comes back unchanged from storage', () => {
    // toEqual overlooks a property that is undefined, but a NaN or a Date in the record would come
    // back different and fail here.
    expect(copy(config)).toEqual(config);
  });
});

describe('a later start', () => {
  it('finds nothing left to do', () => {
    // Two cells of the bushland see their opened neighbour only at the second start.
    const settled = startGame(copy(startGame(defaultRecord()).config)).config;
    // The start gets a copy: if it worked in place on settled itself, the comparison would hold
    // whatever it changed.
    expect(startGame(copy(settled)).config).toEqual(settled);
  });

  it('keeps what the player has, also where it is false or 0', () => {
    const record = startGame(defaultRecord()).config;
    // Defaults may fill only what is absent. Filling whatever is falsy would bring the 45 welcome
    // butterflies back to a player who has spent them.
    record.butterflies = 0;
    record.global.walkthrough = false;
    // The hooks have no filler row, so place 3 holds the fourth one, with id 1. The start finds
    // its saved state by that id, not by its place.
    record.global.hookArray[3].canceled = 2;
    record.global.walkthrough_speed_up.pass = true;
    const { config } = startGame(copy(record));
    expect(config.butterflies).toBe(0);
    expect(config.global).toMatchObject({ walkthrough: false, walkthrough_speed_up: { pass: true } });
    expect(config.global.hookArray[3].canceled).toBe(2);
  });
});

describe('the save of an older version', () => {
  // Built separately from the record that is started, so it still shows the save as it was.
  const before = olderRecord();
  const game = startGame(olderRecord());
  const { config } = game;
  const { global } = config;

  it('has every field that a new record has', () => {
    const fresh = startGame(defaultRecord()).config;
    // The check goes one way: the old save may keep further fields, but may lack none of the new
    // ones.
    expect(Object.keys(config)).toEqual(expect.arrayContaining(Object.keys(fresh)));
    expect(Object.keys(global)).toEqual(expect.arrayContaining(Object.keys(fresh.global)));
  });

  it('has also those that new records had early on, and what became of a broken number', () => {
    const record = olderRecord();
    // JSON writes NaN as null, so this is how a broken number looks in a save. It counts as
    // missing and takes the first value, 3420.
    record.coins = null as never;
    for (const field of ['pet_moods', 'postcard_group', 'activeMessages', 'max_energy']) Reflect.deleteProperty(record.global, field);
    const { coins, global } = startGame(record).config;
    expect([coins, global.pet_moods.length, global.postcard_group.length, global.max_energy]).toEqual([3420, 4, 9, 300]);
  });

  it('loses none of the progress', () => {
    // The welcome gift of 45 butterflies is added to the 21 saved ones, while coins and diamonds
    // stay as the player had them.
    expect(config).toMatchObject({ stars: 14, coins: 810, diamonds: 12, butterflies: 21 + 45, maps: 1, bricks: 2, mood_points: 100 });
    expect(global.your_name).toBe('Marta');
    expect(global.home_building).toMatchObject({
      level: 1,
      built: [true, true, false, false],
      timeLeft: [0, 0, 26000, 48000],
      gift_value: 5,
    });
    expect(global.map_locks[2].slice(5, 9)).toEqual(['2', '1', '-', '-']);
    // Exactly these four fields remain of a received letter. Its text comes from the shipped
    // table, and a gift's collected mark moves up into the letter's state.
    expect(global.activeMessages).toEqual([{ index: 0, time: 1_490_000_000, read: true, collected: true }]);
    const progress = ({ global: { chapters } }: PlayerRecord) => rows(row(chapters, 1).levels).map((level) => level.progress);
    expect(progress(config)).toEqual(progress(before));
  });

  it('goes on where the player was', () => {
    expect(game).toMatchObject({ assetsPackage: 'scene_select', first_hog_completed: true });
    expect(global.selected_level).toBe(4);
  });

  it('puts unfinished buildings beside the others and numbers everything anew', () => {
    const list = (items: { item: string; status: string; index: number }[]) =>
      items.map(({ item, status, index }) => [item, status, index]);
    // One count runs through the three lists: buildings take 1 and 2, the premium building 3, and
    // the tiles go on from 4. The old list of unfinished buildings is null afterwards, its entry
    // having moved to the others.
    expect(list(global.buildings)).toEqual([
      ['map_shop_group2_item1', 'built', 1],
      ['map_build_item1', 'in_construction', 2],
    ]);
    expect(list(global.constructed_premium_buildings)).toEqual([['map_shop_group4_item1', 'in_construction', 3]]);
    expect(list(global.tiles)[0]).toEqual(['map_shop_group3_item1', 'built', 4]);
    expect(global.buildings_in_construction).toBeNull();
  });

  it('gains the clue that the first scene lacked, as found', () => {
    // The clue counts as found because the second scene is already open in this save. A player
    // still in the first scene would have to look for it.
    expect(row(row(global.chapters, 1).levels, 1).clues[1]).toMatchObject({ name: 'Ripped Cloth', found: true, appears_in: 3 });
  });

  it('drops the story texts that come with the game now', () => {
    // The removal starts only if the save has conversation_chapter1_level1, and then takes every
    // key that contains conversation_chapter.
    expect(Object.keys(global).filter((key) => key.startsWith('conversation_chapter'))).toEqual([]);
  });

  it('closes the fun house until 40 stars are there, and takes a marker that was a bare flag', () => {
    // The save has 14 stars, short of the 40. Its walkthrough_map was a plain boolean, which
    // becomes the pass mark of a full step.
    expect(global).toMatchObject({ funhouse_ready_to_build: false, walkthrough_map: { pass: true } });
  });
});

it('has the next challenges drawn where a save holds an empty set', () => {
  // An empty object is not null, so a check for absence alone would keep it as if challenges had
  // been drawn.
  const { config } = startGame({ ...defaultRecord(), daily_challenges: {} as never });
  expect(config).not.toHaveProperty('daily_challenges');
});

it('widens the ground that a save of an older device has brought, and gives no gift twice', () => {
  const record = startGame(defaultRecord()).config;
  // The record has had its gifts from the first start. Taking back the flag and the ground makes
  // the second start handle both again, and bricks must stay at 2 instead of growing to 4.
  record.materials_mod = false;
  record.global.map_locks = defaultRecord().global.map_locks;
  const { config } = startGame(record);
  expect(config.global.map_locks.every((cells) => cells.length === 29)).toBe(true);
  expect(config).toMatchObject({ bricks: 2, materials_mod: true });
});

describe('a nearly finished game', () => {
  const before = lateRecord(6);
  const { assetsPackage, config } = startGame(copy(before));

  it('goes on in the valley, with nothing changed', () => {
    expect(assetsPackage).toBe('map');
    // Compares the whole record, so a start that redraws, renumbers or resets anything in a
    // settled save fails here.
    expect(config).toEqual(before);
  });

  it('has the scene titles of this version', () => {
    // Titles come from the shipped chapters; the save gives them only the player's progress.
    expect(row(row(config.global.chapters, 1).levels, 4).title).toBe('Piano Room');
  });
});
