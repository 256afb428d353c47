/*
 * Checks on sample records which cards a tab offers, which of them count as news and with which
 * card the tab opens.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from '../../record';
import { startGame } from '../../record/samples/startGame';
import { countNews, itemsIn, markSeen, newestCard } from './offer';

const playerWith = (stars: number) => Object.assign(startGame(defaultRecord()).config, { stars });

it('opens a tab at the newest card while something there is new', () => {
  const config = playerWith(20);
  // The number from `newestCard` is a place among the cards of `itemsIn`, not a row of the table,
  // so it has to be looked up there.
  expect([countNews(config, 2), itemsIn(config, 2)[newestCard(config, 2)].name]).toEqual([5, 'Peacocks']);
  markSeen(config, 2);
  expect([countNews(config, 2), countNews(config, 3)]).toEqual([0, 7]);
  // Two more stars open one more row of tab 2. Its own mark is still unset, so it counts although
  // the tab was looked into.
  config.stars = 22;
  expect(countNews(config, 2)).toBe(1);
  // Stars don't rise from row to row: the pool is open, the gazebo before it is not.
  expect([countNews(playerWith(45), 1), newestCard(playerWith(45), 1)]).toEqual([1, 0]);
});

it('offers the fun house and premium buildings only to those who may place them', () => {
  const config = playerWith(0);
  expect([itemsIn(config, 1)[0].name, itemsIn(config, 4)]).toEqual(['Gazeboo', []]);
  config.global.map_shop_fun_house = true;
  // The second comes from a newer version.
  for (const index of [3, 99]) config.global.owned_premium_buildings.push({ group: 4, index, built_once: false, seen: false });
  expect(itemsIn(config, 1)[0].name).toBe('Fun House');
  // Index 99 has no row in the table, so it gives neither a card nor news.
  expect(itemsIn(config, 4).map(({ name }) => name)).toEqual(["Santa's Sleigh"]);
  expect([countNews(config, 4), newestCard(config, 4)]).toEqual([1, 0]);
});
