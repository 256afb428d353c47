/*
 * Checks which places call for the player and which of them is nearest. The first test moves a
 * single record from an empty valley through the groups in their order of precedence, so its steps
 * can't be rearranged.
 */
import { expect, it } from 'vitest';
import { tableOf } from '../../buildings/catalogue';
import { homePlace } from '../../buildings/home/homePlace';
import { addBuilding, finishBuilding } from '../../buildings/placed';
import { defaultRecord, row } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { nearest, waitingPlaces } from './waitingPlace';

it('leads to butterflies first, then to the goods of a ship or the reward of the day, which comes after the first home', () => {
  const { config } = startGame(defaultRecord());
  const { buildings, extra_building_butterflies, extra_buildings, home_building } = config.global;
  const [flowerShop] = Object.values(extra_buildings);
  const dock = row(config.global.special_buildings, 1);
  expect(waitingPlaces(config)).toEqual([]);
  home_building.level = 1;
  // Home level 1 opens the daily reward, which waits at the flower shop.
  expect(waitingPlaces(config)).toEqual([flowerShop]);
  const fountain = addBuilding(config.global, 2, tableOf(config.global, 2)[1], { x: 2000, y: 900 });
  finishBuilding(config.global, fountain);
  expect(waitingPlaces(config)).toEqual(buildings);
  // The filter works on each group before one is chosen, so ruling out the fountain lets the daily
  // reward through.
  expect(waitingPlaces(config, (place) => place !== fountain)).toEqual([flowerShop]);
  dock.giftReceive = home_building.giftReceive = extra_building_butterflies.have = true;
  // Within the butterfly group the order is fixed: placed buildings, Home, special buildings, then
  // the shop.
  expect(waitingPlaces(config)).toEqual([buildings[0], homePlace, dock, flowerShop]);
  buildings[0].wait_butterflies_to_receive = dock.giftReceive = home_building.giftReceive = extra_building_butterflies.have = false;
  // A reward time of today means that none is due, which empties the last group too.
  config.daily_reward_time = new Date().toDateString();
  expect(waitingPlaces(config)).toEqual([]);
  dock.built = config.global.lakeDockConfig.firstSeen = true;
  expect(waitingPlaces(config)).toEqual([dock]);
});

it('leads to what the player has before her', () => {
  const [far, near] = [homePlace, { x: 500, y: 1200 }];
  expect(nearest([far, near], { x: 700, y: 900 })).toBe(near);
  expect(nearest([], near)).toBeUndefined();
});
