/*
 * Writes old forms by hand over a default record and returns it without starting it, so that a
 * later start or load has something to convert. Among these forms are a walkthrough_map that is a
 * bare true instead of an object with pass, a letter whose collected mark sits inside its gift,
 * and a Home with three levels and no startConstruction. Bringing them up to date here would
 * defeat the sample.
 */
import { defaultRecord } from '../defaults/defaultRecord';
import { type PlayerRecord, row, rows } from '../types';

/**
 * The save of a player who has not played for years: four scenes done, a few buildings up,
 * and everything in the form that the first versions gave it.
 */
export function olderRecord(): PlayerRecord {
  const record = defaultRecord();
  const { global } = record;
  Object.assign(record, {
    device: 'android',
    save_time: 1_500_000_000,
    intro_played: true,
    stars: 14,
    coins: 810,
    diamonds: 12,
    energy: 45,
    butterflies: 21,
    maps: 1,
    mood_points: 130,
    daily_reward_count: 3,
    daily_rewards: [
      { type: 'coins', amount: 30 },
      { type: 'maps', amount: 1 },
    ],
  });

  const { levels } = row(global.chapters, 1);
  // Four of the six scenes are done, each with progress below 1, so stars are left to win in them.
  for (const level of rows(levels).slice(0, 4)) {
    Object.assign(level, { locked: false, completed: true, progress: 0.8 });
    for (const clue of level.clues) clue.found = true;
  }
  // The yard had one clue only.
  row(levels, 1).clues.pop();

  // Opens a single cell of the bushland.
  global.map_locks[2][7] = '-';
  // Spread first in the entries below, so that their own values win: the two constructions replace
  // the buildingTime of 0 by 600 and 3600 seconds.
  const placed = { butterflies: 0, buildingTime: 0, wait_butterflies_to_receive: false, paymentMethod: 'coins' };
  Object.assign(global, {
    selected_level: 4,
    selected_scene_to_play: 'chapter1_level4',
    dog_found: true,
    your_name: 'Marta',
    buildings: [{ ...placed, index: 7, item: 'map_shop_group2_item1', x: 1900, y: 1200, id: 1, special: '' }],
    tiles: [{ index: 3, item: 'map_shop_group3_item1', name: 'Grass', price: 30, x: 2000, y: 1300, id: 1 }],
    buildings_in_construction: [
      { ...placed, index: 8, item: 'map_shop_group4_item1', x: 2300, y: 1400, id: 1, buildingTime: 600, special: 'premium_building' },
      { ...placed, index: 9, item: 'map_build_item1', x: 2500, y: 1500, id: 1, buildingTime: 3600, special: '' },
    ],
    home_building: {
      name: 'Home',
      level: 1,
      built: [true, true, false],
      timeLeft: [0, 0, 26000],
      giftReceive: false,
      gift_value: 5,
    },
    funhouse_ready_to_build: true,
    activeMessages: [
      { index: 0, date: 1_490_000_000, read: true, gift: { type: 'rubies', value: 10, collected: true }, name: 'For Orvia' },
    ],
    walkthrough_map: true,
    conversation_chapter1_level1: ['', { character_left: 1, character_right: 2, talk: 'left', message: 'What happened here?' }],
    conversation_chapter1_level1_clue1: ['', { character_left: 1, character_right: 0, talk: 'left', message: 'A dog!' }],
  });
  return record;
}
