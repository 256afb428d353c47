import { type DailyRewardRecord, type ExtraBuildingRecord, type PlayerRecord, today } from '../../record';
import { flowerShop } from '../../record/dailyReward';
import type { Goods } from '../../record/goods';
import { shuffle } from '../../record/random';

/** The last day of the calendar is the Flower Shop's. */
export const lastDay = 16;

/** Each is dealt out in a new order, the first pool on the first days. */
const pools: readonly (readonly [DailyRewardRecord['type'], number])[][] = [
  [
    ['coins', 30],
    ['diamonds', 2],
    ['coins', 35],
    ['diamonds', 3],
    ['coins', 30],
    ['diamonds', 2],
  ],
  [
    ['coins', 40],
    ['diamonds', 3],
    ['tiles', 3],
    ['bricks', 3],
    ['cement', 3],
    ['wood', 3],
  ],
  [
    ['coins', 50],
    ['diamonds', 4],
    ['coins', 65],
  ],
];

/** The rewards of this round, in the order of their days. The first day brings a new round. */
export function dealRewards(config: PlayerRecord, random = Math.random): DailyRewardRecord[] {
  const isNew = config.daily_reward_count === 1 || !config.daily_rewards;
  const rewards = isNew
    ? pools.flatMap((pool) => shuffle(pool, random).map(([type, amount]): DailyRewardRecord => ({ type, amount })))
    : config.daily_rewards!;
  // Rounds of older versions had maps.
  config.daily_rewards = rewards.map((reward) => (reward.type === 'maps' ? { type: 'coins', amount: 65 } : reward));
  return config.daily_rewards;
}

/** The butterflies that its next level brings; undefined when it can't grow any more. */
export function nextButterflies(shop: ExtraBuildingRecord | undefined): number | undefined {
  return shop && shop.level < shop.max_level ? shop.butterflies[shop.level - 1] : undefined;
}

/** What the player gets today. On the last day that is nothing when the Flower Shop grows instead. */
export function goodsOfToday(config: PlayerRecord): Goods {
  const day = config.daily_reward_count;
  if (day === lastDay) return nextButterflies(flowerShop(config)) === undefined ? { surprise_boxes: 3 } : {};
  const { type, amount } = (config.daily_rewards ?? dealRewards(config))[day - 1];
  return { [type]: amount };
}

/** Enters today's visit into the record. On the last day the Flower Shop grows, and the next round begins. */
export function endDay(config: PlayerRecord): void {
  const isLast = config.daily_reward_count === lastDay;
  config.daily_reward_time = today();
  config.daily_reward_count = isLast ? 1 : config.daily_reward_count + 1;
  const shop = flowerShop(config);
  const butterflies = nextButterflies(shop);
  if (!isLast || !shop || butterflies === undefined) return;
  shop.level += 1;
  // Those of the level before may still wait there.
  const { have, amount } = config.global.extra_building_butterflies;
  config.global.extra_building_butterflies = { have: true, amount: butterflies + (have ? (amount ?? 0) : 0) };
}
