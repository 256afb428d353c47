import { beforeEach, expect, it } from 'vitest';
import { defaultRecord } from '../../record';
import { seeded } from '../../record/samples/seeded';
import { startGame } from '../../record/samples/startGame';
import { drawReward } from './drawReward';

let game: ReturnType<typeof startGame>;
beforeEach(() => {
  game = startGame(defaultRecord());
  game.config.global.fun_house_rewards_array.push({ type: 'mood_points', amount: 50 });
});

function drawn(): string[] {
  const random = seeded();
  return [...new Set(Array.from({ length: 200 }, () => drawReward(game, random).type))].sort();
}

it('draws from all that the player can use', () => {
  game.config.mood_points = 99;
  expect(drawn()).toEqual(['coins', 'diamonds', 'energy', 'maps', 'mood_points', 'surprise_boxes']);
});

it('leaves out maps that nobody needs and mood that the dog has', () => {
  game.config.mood_points = 100;
  // Gifts may have brought more than it takes to clear the land.
  game.remainMapNeeds = -1;
  expect(drawn()).toEqual(['coins', 'diamonds', 'energy', 'surprise_boxes']);
});
