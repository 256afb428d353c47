/*
 * Runs the rules of the login calendar on a faked clock. The first test plays a whole round as the
 * calendar does, and the others take single cases: the shop at its largest, the dates on which a
 * reward is due, and rounds with maps.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { defaultRecord } from '../../record';
import { rewardIsDue } from '../../record/dailyReward';
import { addGoods } from '../../record/goods';
import { startGame } from '../../record/samples/startGame';
import { dealRewards, endDay, goodsOfToday } from './days';

/**
 * A time without a zone is read as local, so the date is the wanted one wherever the tests run.
 */
const noon = (date: string) => vi.setSystemTime(new Date(`${date}T12:00:00`));

beforeEach(() => {
  vi.useFakeTimers();
  noon('2024-03-05');
});
afterEach(() => void vi.useRealTimers());

describe('the login calendar', () => {
  it('gives each of sixteen days its reward once, with a gap and a restart in between, and begins anew', () => {
    let { config } = startGame(defaultRecord());
    Object.assign(config, { coins: 0, diamonds: 0, tiles: 0, bricks: 0, cement: 0, wood: 0, surprise_boxes: 0 });
    // The steps of one visit in the order that they need: the goods are read before `endDay` moves
    // the count. It returns false when the day has had its reward.
    const visit = () => {
      if (!rewardIsDue(config)) return false;
      dealRewards(config);
      addGoods(config, goodsOfToday(config));
      endDay(config);
      return true;
    };
    // Sixteen visits: 5 to 12 March, then a month's gap, then 13 to 20 April.
    for (let day = 5; day < 21; day++) {
      noon(`2024-0${day > 12 ? 4 : 3}-${String(day).padStart(2, '0')}`);
      expect([visit(), visit()]).toEqual([true, false]);
      // The next day starts from a copy of the record, as after a restart.
      config = startGame(structuredClone(config)).config;
    }
    const { coins, diamonds, tiles, bricks, cement, wood, surprise_boxes } = config;
    // The order within a pool is random, but the sums are not. Coins are 95 + 40 + 115 = 250 and
    // diamonds 7 + 3 + 4 = 14 over the three pools.
    expect({ coins, diamonds, tiles, bricks, cement, wood, surprise_boxes }).toEqual({
      ...{ coins: 250, diamonds: 14, tiles: 3, bricks: 3, cement: 3, wood: 3, surprise_boxes: 0 },
    });
    expect(config.daily_reward_count).toBe(1);
    expect(config.global.extra_buildings.extra_building1.level).toBe(2);
    expect(config.global.extra_building_butterflies).toEqual({ have: true, amount: 15 });
  });

  it('gives boxes on the last day when the Flower Shop is as large as it gets', () => {
    const { config } = startGame(defaultRecord());
    config.global.extra_buildings.extra_building1.level = 3;
    config.daily_reward_count = 16;
    expect(goodsOfToday(config)).toEqual({ surprise_boxes: 3 });
    endDay(config);
    expect([config.daily_reward_count, config.global.extra_building_butterflies.have]).toEqual([1, false]);
  });

  // A date just ahead of today still blocks the reward, while one a year ahead doesn't lock the
  // player out.
  it.each([
    ['no visit yet', undefined, true],
    ['the day before', 'Mon Mar 04 2024', true],
    ['the same day', 'Tue Mar 05 2024', false],
    ['the day after, from before a flight west', 'Wed Mar 06 2024', false],
    ['next year, by a clock that went wrong', 'Wed Mar 05 2025', true],
  ])('after %s', (_, daily_reward_time, isDue) => {
    expect(rewardIsDue({ daily_reward_time })).toBe(isDue);
  });

  it('turns the maps of older rounds into coins', () => {
    const { config } = startGame(defaultRecord());
    // The count is 9, not 1, so the old list is kept and its maps are exchanged instead of a new
    // round being dealt.
    Object.assign(config, { daily_reward_count: 9, daily_rewards: Array(15).fill({ type: 'maps', amount: 1 }) });
    dealRewards(config);
    expect(goodsOfToday(config)).toEqual({ coins: 65 });
  });
});
