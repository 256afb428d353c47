/*
 * Draws many rewards from one prepared record and compares the set of kinds that come up with a
 * sorted list, so a test sees which kinds can be won, not how often.
 */
import { beforeEach, expect, it } from 'vitest';
import { defaultRecord, type PlayerRecord } from '../../record';
import { seeded } from '../../record/samples/seeded';
import { startGame } from '../../record/samples/startGame';
import { drawReward } from './drawReward';

let config: PlayerRecord;
beforeEach(() => {
  config = startGame(defaultRecord()).config;
  config.global.fun_house_rewards_array.push({ type: 'mood_points', amount: 50 });
});

function drawn(): string[] {
  const random = seeded();
  return [...new Set(Array.from({ length: 200 }, () => drawReward(config, random).type))].sort();
}

it('draws from all that the player can use', () => {
  // Mood is drawn only below max_pet_mood: 99 still leaves room, 100 in the next test doesn't.
  config.mood_points = 99;
  expect(drawn()).toEqual(['coins', 'diamonds', 'energy', 'maps', 'mood_points', 'surprise_boxes']);
});

it('leaves out maps that nobody needs and mood that the dog has', () => {
  config.mood_points = 100;
  // Gifts may have brought more than it takes to clear the land.
  config.maps = 1000;
  expect(drawn()).toEqual(['coins', 'diamonds', 'energy', 'surprise_boxes']);
});
