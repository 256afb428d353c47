/*
 * Checks the map count against a started default record whose challenges are replaced by a set
 * that mixes open, completed and claimed rewards.
 */
import { expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { remainingMapNeed } from './remainingMapNeed';
import { startGame } from './samples/startGame';
import type { DailyChallengesRecord } from './types';

it('counts the maps that are still needed, less those that today’s challenges promise', () => {
  const { config } = startGame(defaultRecord());
  const challenge = (maps: number, completed = false) => ({ completed, reward: { coins: 5, maps } });
  config.daily_challenges = {
    challenge1: challenge(1),
    challenge2: challenge(1, true),
    challenge3: { completed: false, reward: { energy: 5 } },
    daily_reward: { maps: 2 },
    daily_claimed: false,
    weekly_reward: { maps: 4 },
    weekly_claimed: true,
  } as unknown as DailyChallengesRecord;
  // The 3 is 1 from the open challenge1 and 2 from the unclaimed daily reward. The completed
  // challenge2, the energy reward and the claimed weekly reward add nothing.
  expect(remainingMapNeed(config)).toBe(192 * 5 - 5 - 3);

  // 960 - 1000 - 3 gives -43.
  config.maps = 1000;
  expect(remainingMapNeed(config)).toBeLessThan(0);
});
