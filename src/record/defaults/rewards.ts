/*
 * Supplies the reward fields of a new record, chiefly a long flat list in which the same reward
 * fills many rows.
 */
import { materials } from '../goods';
import type { RewardFields } from '../types';

type RewardRow = RewardFields['rewards_1'][number];

function rewardRows(count: number, name: RewardRow['name'], value: number): RewardRow[] {
  // Each row is an object of its own, so marking one as obtained leaves its twins alone.
  return Array.from({ length: count }, () => ({ name, value, obtain: false }));
}

/**
 * Nine rows for each material: three calls with 2 and one with 4 give it 27 rows of 2 and 9 of 4.
 */
function materialRows(value: number): RewardRow[] {
  return materials.flatMap((material) => rewardRows(9, material, value));
}

export function rewardDefaults(): RewardFields {
  return {
    daily_gift_sent: false,
    daily_gifts: ['surprise_box', 'match3_game'],
    reward_from_bonus_games: 0,
    rewards_1: [
      ...materialRows(2),
      ...materialRows(2),
      ...materialRows(2),
      ...materialRows(4),
      ...rewardRows(3, 'coins', 30),
      ...rewardRows(11, 'energy', 10),
      ...rewardRows(12, 'diamonds', 1),
      ...rewardRows(10, 'map', 1),
    ],
    rewards_index: 1,
  };
}
