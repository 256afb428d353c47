import type { FunHouseReward, PlayerRecord } from '../../record';
import { remainingMapNeed } from '../../record/bushland';
import { challengesOf } from '../../record/dailyChallenges';
import { type Random, shuffle } from '../../record/random';

export const hasDogChallenge = ({ daily_challenges }: PlayerRecord): boolean =>
  challengesOf(daily_challenges).some(({ type }) => type === 'dog');

/** Another spin is a prize of the wheel alone. */
export type WonGoods = FunHouseReward & { type: Exclude<FunHouseReward['type'], 'spin_again'> };

/** What a won game gives: one of the record's rewards, but nothing that the player has no use for. */
export function drawReward(config: PlayerRecord, random: Random): WonGoods {
  const { global } = config;
  const isUseful = (reward: FunHouseReward): reward is WonGoods => {
    if (reward.type === 'mood_points') return config.mood_points < global.max_pet_mood && !hasDogChallenge(config);
    if (reward.type === 'maps') return remainingMapNeed(config) > 0;
    return reward.type !== 'spin_again';
  };
  global.fun_house_rewards_array = shuffle(global.fun_house_rewards_array, random);
  return global.fun_house_rewards_array.find(isUseful)!;
}
