import { today } from './now';
import type { ExtraBuildingRecord, PlayerRecord } from './types';

/** The building that has a reward for the player each day. */
export const flowerShop = ({ global }: PlayerRecord): ExtraBuildingRecord | undefined =>
  Object.values(global.extra_buildings).find(({ action }) => action === 'dailyReward');

const oneDay = 24 * 60 * 60 * 1000;

/**
 * Whether a reward waits: only on a later day than the last one, however often she crosses the date line.
 * A last day further ahead than any journey leads was written by a clock that went wrong, and counts for nothing.
 */
export function rewardIsDue({ daily_reward_time: last }: Pick<PlayerRecord, 'daily_reward_time'>, day = today()): boolean {
  const ahead = (Date.parse(last ?? '') - Date.parse(day)) / oneDay;
  return !(ahead > -0.5 && ahead < 1.5);
}
