import { challengesOf } from './dailyChallenges';
import type { ChallengeRewardRecord, PlayerRecord } from './types';

/** The maps that clearing all bushland still takes, beyond those the player holds or can win today. Below 0 when there are too many. */
export function remainingMapNeed({ global, maps, daily_challenges }: PlayerRecord): number {
  const closed = global.map_locks.flat().filter((cell) => cell !== '-').length;
  return closed * global.map_locks_cost - maps - pendingChallengeMaps(daily_challenges);
}

function pendingChallengeMaps(set: PlayerRecord['daily_challenges']): number {
  if (!set) return 0;
  const rewards: ChallengeRewardRecord[] = challengesOf(set)
    .filter(({ completed }) => !completed)
    .map(({ reward }) => reward);
  if (!set.daily_claimed) rewards.push(set.daily_reward);
  if (!set.weekly_claimed) rewards.push(set.weekly_reward);
  return rewards.reduce((sum, reward) => sum + (reward.maps ?? 0), 0);
}
