/*
 * Sends records through writeState, JSON and readState, and checks what arrives, what stays behind
 * and what the receiving record keeps. The helpers form the path: newPlayer or busyPlayer makes a
 * record, send turns it into what would travel, and restore writes that onto another record.
 * Further cases feed hand-written states to readState, partial ones and those in older forms, and
 * the last one checks the end of the story on written chapters.
 */
import { describe, expect, it } from 'vitest';
import { completeRecord, defaultRecord, type PlayerRecord, row, rows } from '../../record';
import { isStoryFinished, writeChapters } from '../../record/chapterProgress';
import { olderRecord } from '../../record/samples/olderRecord';
import { shippedTables, startGame } from '../../record/samples/startGame';
import { readState } from './readState';
import type { ServerState } from './ServerState';
import { writeState } from './writeState';

/**
 * A function and not a shared constant, because readState and the tests change records in place.
 */
const newPlayer = () => startGame(defaultRecord()).config;
/**
 * The trip through JSON drops keys that are undefined, turns undefined in arrays into null, and
 * cuts the references that state and record would otherwise share.
 */
const send = (record: PlayerRecord): ServerState => JSON.parse(JSON.stringify(writeState(record)));
/**
 * The default record is made anew on each call. The record that is passed in is changed and
 * returned, not copied.
 */
const restore = (state: object, record = newPlayer()) => {
  readState(state as ServerState, record);
  return record;
};

/** A player who has done a bit of everything. */
function busyPlayer(): PlayerRecord {
  const record = startGame(olderRecord()).config;
  const { global } = record;
  // The values touch different rules of the field lists: 0 cement must travel as a value,
  // entered_map_once only because it is true, and speedups because it isn't null.
  Object.assign(record, { coins: 77, cement: 0, entered_map_once: true, speedups: 2, daily_reward_count: 4 });
  Object.assign(global, {
    your_name: 'Wren',
    your_avatar: 5,
    dog_found: true,
    dog_found_temp: true,
    user_email: 'wren@example.com',
    stable_in_construction: 1,
    first_building_builded: true,
  });
  // 2700 seconds are the fountain's 45 minutes, which the state carries as a mark and not as a
  // number.
  Object.assign(row(global.map_shop_group2, 1), { seen: true, buildingTime: 2700 });
  Object.assign(row(global.pet_upgrade_group2, 2), { seen: true, bought: true, equipped: true });
  Object.assign(row(global.stamp_group, 4), { recieved: true, placed: true, copies: 2, row: 1, column: 3 });
  Object.assign(row(global.stamp_rewards, 1), { recieved: true });
  Object.assign(global.stable, { level: 2, startConstruction: 1234 });
  Object.assign(row(global.horse_shop, 3), { locked: false, owned: true });
  // One building is left, moved and raised, since level, x and y are what the state holds of it.
  global.extra_buildings = { extra_building1: { ...global.extra_buildings.extra_building1, x: 5, y: 6, level: 2 } };
  global.activeMessages = [{ index: 2, time: 9, read: true, collected: true }];
  global.walkthrough_first_item.pass = global.walkthrough_click_on_btn_build.pass = true;
  record.customMessages = [
    { title: 'Hello', message: 'Text', rewards: null, date: 1, read: true, claimed: false, id: '11111111', social_index: 8 },
  ];
  // Index 0 keeps a place in both lists, so this is the second scene of the first chapter.
  const level = row(row(global.chapters, 1).levels, 2);
  Object.assign(level, { locked: false, progress: 0.4, your_best: 900 });
  level.conversation.passed = true;
  level.clues[1].found = true;
  return record;
}

describe("the server's form of a record", () => {
  it('brings everything that it carries back to a new device', () => {
    const sent = send(busyPlayer());
    const config = defaultRecord();
    // The tables must be in place before the state is read, because readState fills existing rows
    // and adds none. The game is then started on the restored record, as a device would do.
    completeRecord({ ...startGame(defaultRecord()), config }, shippedTables, { random: Math.random });
    const again = send(startGame(restore(sent, config)).config);
    // Two states are compared, not two records: a field that is sent but not read back would show
    // up as a difference, provided its value isn't the default. Hence the busy player. The save
    // time is levelled because it says nothing about what was carried.
    expect({ ...again, save_time: 0 }).toEqual({ ...sent, save_time: 0 });
  });

  it('carries progress, but no tables, texts or account', () => {
    const record = busyPlayer();
    // One word in three fields lets a single pattern find a leak of any of them.
    Object.assign(record, { token: 'secret', device_id: 'secret', salt_id: 'secret' });
    const text = JSON.stringify(send(record));
    // The text contains the keys too, so naming fields of the tables is enough to show that no
    // table went along.
    expect(text).not.toMatch(/secret|message_position|stars_needed|butterflies_needed/);
    expect(text.length).toBeLessThan(60_000);
  });

  it('has an empty object or nothing where the record has nothing', () => {
    const record = newPlayer();
    const { global } = record;
    Object.assign(global, { stable: undefined, extra_buildings: undefined, fun_house_games: undefined });
    Object.assign(row(global.special_buildings, 2), { name: undefined });
    const state = send(record);
    expect(state).not.toHaveProperty('stable');
    expect(state).not.toHaveProperty('stable_startConstruction');
    expect(state).not.toHaveProperty('fountain_45min');
    // Passes when the field is missing altogether, which is what the "set" rule makes of false.
    expect(state).not.toHaveProperty('materials_mod', false);
    expect(state).toMatchObject({ extra_buildings: {}, is_priority: false });
    // The nameless row becomes an empty object instead of vanishing; otherwise the rows behind it
    // would move up and be read into the wrong entries.
    expect(state.special_buildings).toEqual([{}, expect.objectContaining({ name: 'Lake Dock' }), {}]);
    // An equal length keeps each flag at the index of its item.
    expect(state.shop_seen_group1).toHaveLength(global.map_shop.length);
    expect(state.shop_seen_group1![0]).toBe(true);
  });

  it('leaves the texts of the welcome-back letter at home', () => {
    const record = newPlayer();
    const letter = { title: 'T', message: 'M', rewards: [], date: 1, read: false, claimed: false, id: '1' };
    record.customMessages = [
      { ...letter, social_index: 99999999 },
      { ...letter, social_index: 5 },
    ];
    // Called directly and not through send, because the effect on the record itself is what counts
    // here: the letter with the shared number loses its title, the other keeps it.
    writeState(record);
    expect(record.customMessages.map(({ title }) => title)).toEqual([undefined, 'T']);
  });
});

it('brings a letter once that this device has received, too, and the fun house as it was left', () => {
  const sent = newPlayer();
  const letter = (social_index: number, date: number) => ({ title: 'T', date, read: false, claimed: false, id: '1', social_index });
  sent.customMessages = [letter(5, 1), letter(99999999, 1)];
  Object.assign(row(sent.global.fun_house_games, 2), { played: true, startTimer: 77 });
  Object.assign(row(sent.global.fun_house_games, 3), { level_completed: 4, firstTimeOpen: true });
  const record = newPlayer();
  // The same two numbers as in the sent record, but received on another date.
  record.customMessages = [letter(5, 2), letter(99999999, 2)];
  restore(send(sent), record);
  // Letter 5 is there once, since its number alone identifies it. The welcome-back letters of
  // dates 1 and 2 count as two, and the one that only the device has follows the saved ones.
  expect(record.customMessages.map(({ social_index }) => social_index)).toEqual([5, 99999999, 99999999]);
  expect(row(record.global.fun_house_games, 2)).toMatchObject({ played: true, startTimer: 77, name: 'Match 3' });
  expect(row(record.global.fun_house_games, 3)).toMatchObject({ level_completed: 4, firstTimeOpen: true });
});

it('keeps a half eaten meal, what a clue has opened in the shop of the dog, and when the gardener comes again', () => {
  const sent = newPlayer();
  sent.global.gardener.next_appearing_stars = 44;
  // A lock opened by play must win over the lock that the new record's table has set.
  row(sent.global.pet_upgrade_group2, 1).locked = false;
  Object.assign(sent.global.requiredItemsInfo.horse_1, { array: [{ item: 3, given: true }], needsChangeArray: false });
  // Restoring onto a new player means that the changed values can only have come from the state.
  const { global } = restore(send(sent));
  expect(global.gardener.next_appearing_stars).toBe(44);
  expect(row(global.pet_upgrade_group2, 1).locked).toBe(false);
  expect(global.requiredItemsInfo.horse_1).toEqual({ array: [{ item: 3, given: true }], needsChangeArray: false });
});

describe('a state that covers less than the record', () => {
  it('leaves the rest as it is', () => {
    const record = busyPlayer();
    // A deep copy is needed, as readState changes the record itself and a plain reference would be
    // compared with itself.
    const before = structuredClone(record);
    readState({ coins: 1 }, record);
    // With the coins put back, two fields may differ though the state doesn't name them: the
    // construction id falls back to -1, and dog_found_temp follows dog_found, which is true for
    // this player.
    expect({ ...record, coins: before.coins }).toEqual({
      ...before,
      global: { ...before.global, special_building_id_in_construction: -1, dog_found_temp: true },
    });
  });

  // Each row gives a label, a state, a way to read the result and the value expected. For the
  // shops, a list of two flags reaches index 1, so rows 1 to 3 read true, false, false.
  it.each([
    [
      'shops',
      { shop_seen_group2: [true, true] },
      ({ global }: PlayerRecord) =>
        rows(global.map_shop_group2)
          .map(({ seen }) => Boolean(seen))
          .slice(0, 3),
      [true, false, false],
    ],
    [
      'construction',
      { special_building_id_in_construction: 0 },
      ({ global }: PlayerRecord) => global.special_building_id_in_construction,
      -1,
    ],
    ['flags', { entered_map_once: false, materials_mod: null }, (record: PlayerRecord) => record.entered_map_once, true],
    ['the dog', { dog_found: true, dog_found_temp: false }, ({ global }: PlayerRecord) => global.dog_found_temp, true],
  ])('counts for %s as the game expects it', (_name, state, read, expected) => {
    const record = newPlayer();
    // Set beforehand so that the case of the flags can show that a saved false doesn't clear it.
    record.entered_map_once = true;
    expect(read(restore(state, record))).toEqual(expected);
  });
});

describe('states of older versions', () => {
  it('bring letters, clues and tutorial steps in their old forms', () => {
    const record = newPlayer();
    const { global } = record;
    global.activeMessages = [2, 5].map((index) => ({ index, time: 1, read: false, collected: false }));
    // An old clue is a whole object with a name of its own; beside it in the level stands the
    // newer form, a bare true.
    const clue = { ...row(row(global.chapters, 1).levels, 1).clues[0], name: 'Old clue', found: true };
    const level = {
      locked: false,
      completed: true,
      progress: 1,
      number_of_playing: 3,
      coefficient: 1,
      conversation: { passed: true },
      clues: [clue, true],
    };
    // The old letter 5 has "date" for the time and keeps "collected" inside its gift; letter 3
    // lacks the flag, which must come out as false.
    restore(
      {
        activeMessages: [
          { index: 5, read: true, date: 77, gift: { collected: true } },
          { index: 3, read: false, time: 4 },
        ],
        chapters: ['', { levels: ['', level] }],
        walkthrough_first_item: { message: 'Old text', pass: true },
        pet_seen_group1: [true, true],
      },
      record,
    );
    // Letter 2 is untouched, 3 is new, and 5 takes the saved values; the order is by index, not by
    // arrival.
    expect(global.activeMessages).toEqual([
      { index: 2, time: 1, read: false, collected: false },
      { index: 3, time: 4, read: false, collected: false },
      { index: 5, time: 77, read: true, collected: true },
    ]);
    const read = row(row(global.chapters, 1).levels, 1);
    // The name stays that of the record's table, the bare true marks the second clue as found, and
    // the old form of the conversation leaves "passed" at false.
    expect([read.clues[0].name, read.clues[1].found, read.conversation.passed]).toEqual(['Dog', true, false]);
    expect(global.walkthrough_first_item).toMatchObject({ message: 'Click on the Dog.', pass: true });
    // The old list of flags alone is enough to mark the item as seen.
    expect(row(global.pet_upgrade_group1, 1).seen).toBe(true);
  });
});

it("calls a story finished when the last chapter's last scene has given all clues", () => {
  const { chapters } = newPlayer().global;
  expect(isStoryFinished(writeChapters(chapters))).toBe(false);
  // Only the last chapter's sixth scene gets its clues. The scenes before it stay unsolved, which
  // shows that they don't count for the ending.
  for (const clue of row(row(chapters, chapters.length - 1).levels, 6).clues) clue.found = true;
  expect(isStoryFinished(writeChapters(chapters))).toBe(true);
  // Without chapters there is no last scene to look at, and the answer must be false and not an
  // error.
  expect(isStoryFinished([])).toBe(false);
});
