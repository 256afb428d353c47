import { expect, it } from 'vitest';
import { homePlace } from '../../buildings/home/homePlace';
import { defaultRecord, row } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { waitingPlace } from './waitingPlace';

it('leads to butterflies first, then to the reward of the day, which comes after the first home', () => {
  const { config } = startGame(defaultRecord());
  const { buildings, extra_buildings, home_building } = config.global;
  expect(waitingPlace(config)).toBeUndefined();
  home_building.level = 1;
  expect(waitingPlace(config)).toBe(Object.values(extra_buildings)[0]);
  buildings.push({ x: 2000, y: 900, wait_butterflies_to_receive: true } as (typeof buildings)[number]);
  expect(waitingPlace(config)).toBe(buildings[0]);
  buildings[0].wait_butterflies_to_receive = false;
  const dock = row(config.global.special_buildings, 1);
  dock.giftReceive = true;
  expect(waitingPlace(config)).toBe(dock);
  home_building.giftReceive = true;
  expect(waitingPlace(config)).toBe(homePlace);
  home_building.giftReceive = dock.giftReceive = false;
  config.daily_reward_time = new Date().toDateString();
  expect(waitingPlace(config)).toBeUndefined();
});
