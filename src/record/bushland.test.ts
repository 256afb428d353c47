/*
 * Checks how clearing a cell opens its neighbours, and how many maps the remaining bushland still
 * takes.
 */
import { expect, it } from 'vitest';
import { clearCell, remainingMapNeed } from './bushland';
import { defaultRecord } from './defaults/defaultRecord';
import { readBushland } from './defaults/valley';
import { startGame } from './samples/startGame';
import type { DailyChallengesRecord } from './types';

it('opens the cells beside the cleared one, with what they hide, and no others', () => {
  const cells = readBushland(['11 12 2', '2 - 1', '2 2 12']);
  // In this corner the places outside the grid drop out; the `2` below becomes `1` and the `12` to
  // the right becomes `11`.
  clearCell(cells, 0, 0);
  expect(cells).toEqual(readBushland(['- 11 2', '1 - 1', '2 2 12']));
  clearCell(cells, 1, 2);
  expect(cells).toEqual(readBushland(['- 11 1', '1 - -', '2 2 11']));
});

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
  // Closed cells times their cost give 960, and 5 maps are held. The 3 are 1 from the open
  // challenge and 2 from the unclaimed daily reward.
  expect(remainingMapNeed(config)).toBe(192 * 5 - 5 - 3);

  config.maps = 1000;
  // 960 - 1000 - 3 is -43: a surplus is not cut off at 0.
  expect(remainingMapNeed(config)).toBeLessThan(0);
});
