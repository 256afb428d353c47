/*
 * Takes default records through a whole start and looks at the game that comes out. The `start`
 * helper lays the fields of a case over a new record, so the cases don't affect each other.
 */
import { describe, expect, it } from 'vitest';
import { defaultRecord } from '../defaults/defaultRecord';
import { startGame } from '../samples/startGame';
import { type DailyChallengesRecord, type PlayerRecord, row, rows } from '../types';

/**
 * Empty at run time; it only lends its type to the set below.
 */
const challenges = {} as DailyChallengesRecord;

/**
 * Object.assign is shallow, so `global` has its own parameter: inside `fields` it would replace
 * the whole default `global`. The progress goes to scene 1 of chapter 1.
 */
const start = (fields: Partial<PlayerRecord>, global: Partial<PlayerRecord['global']> = {}, firstSceneProgress = 0) => {
  const record = defaultRecord();
  Object.assign(record, fields);
  Object.assign(record.global, global);
  row(row(record.global.chapters, 1).levels, 1).progress = firstSceneProgress;
  return startGame(record);
};

describe('the first area', () => {
  // The first three columns fill the title, and the first two are also what is expected. A
  // `selected_level` of 0 must come out as 1.
  it.each([
    ['first_time', 1, 'a new player', {}, { selected_level: 0, dog_found: false }, 0],
    ['first_time', 1, 'progress, but no dog', {}, { selected_level: 3, dog_found: false }, 0.4],
    ['first_time', 1, 'no scene chosen yet', { entered_map_once: true }, { selected_level: 0, dog_found: true }, 0.4],
    ['map', 3, 'has been to the valley', { entered_map_once: true }, { selected_level: 3, dog_found: true }, 0.4],
    ['scene_select', 3, 'has not been there', { entered_map_once: false }, { selected_level: 3, dog_found: true }, 0.4],
  ])('is "%s" at scene %i: %s', (area, level, _who, fields, global, progress) => {
    const { assetsPackage, config } = start(fields, global, progress);
    expect([assetsPackage, config.global.selected_level]).toEqual([area, level]);
  });
});

it('knows from the daily challenges that an old save has seen the valley', () => {
  const withoutRewards = { completed: true };
  const set = {
    ...challenges,
    challenge1: withoutRewards,
    challenge2: withoutRewards,
    challenge3: withoutRewards,
    daily_claimed: true,
    weekly_claimed: true,
  };
  // `recordDefaults` is told only whether `daily_challenges` is there, not what it holds.
  expect(start({ daily_challenges: set as DailyChallengesRecord }).config.entered_map_once).toBe(true);
});

it('gives butterflies to a save that was never given any', () => {
  // 3 + 45 = 48, and the flag keeps the next start from adding more.
  expect(start({ bonus_butterflies: false, butterflies: 3 }).config).toMatchObject({ bonus_butterflies: true, butterflies: 48 });
});

it('ships chapters 1 and 2 with the phone app, and none with the page', () => {
  expect(start({ device: 'ios' })).toMatchObject({
    downloadedChapters: ['', { z2: true }, { z2: true }],
    path_to_folder: 'orviaskeepsake',
  });
  expect(start({ device: 'desktop' })).toMatchObject({ downloadedChapters: [''], path_to_folder: 'assets' });
});

it('has a reminder for each day away and each scene of the first chapters', () => {
  const { global } = start({}).config;
  // Day 1 and day 4 both take set 0 in `setOfDay`.
  expect(global.push_notifications_day4.map(({ message }) => message)).toEqual(
    global.push_notifications_day1.map(({ message }) => message),
  );
  expect(global.push_notifications_day10[0]).toMatchObject({ type: 'day10', location: '' });
  // Four chapters of six scenes make 24, so index 23 is the last scene of chapter 4.
  expect(global.push_notifications_daily).toHaveLength(24);
  expect(global.push_notifications_daily[23].location).toBe('chapter4_level6');
});

it('counts as seen what the stars had unlocked before the shop counted', () => {
  const { global } = start({ stars: 10 }).config;
  // Seen are the rows that need 10 stars or fewer.
  const seen = rows(global.map_shop_group2).filter((building) => building.seen);
  expect(seen.map(({ name }) => name)).toEqual(['Fountain', 'Table and Bench', 'Swing Set']);
});
