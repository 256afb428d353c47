import { challengesOf } from './dailyChallenges';
import type { BushlandCell, ChallengeRewardRecord, PlayerRecord } from './types';

/** A closed cell beside open ground can be cleared. */
export function openedUp(cell: BushlandCell): BushlandCell {
  if (cell === '2') return '1';
  return cell === '12' ? '11' : cell;
}

/** Clears one cell, so that those beside it can be reached; gives the places of these. */
export function clearCell(cells: BushlandCell[][], row: number, column: number): { row: number; column: number }[] {
  cells[row][column] = '-';
  const beside = [
    { row: row + 1, column },
    { row: row - 1, column },
    { row, column: column + 1 },
    { row, column: column - 1 },
  ].filter(({ row, column }) => cells[row]?.[column]);
  for (const { row, column } of beside) cells[row][column] = openedUp(cells[row][column]);
  return beside;
}

export const canBeReached = (cell: BushlandCell): boolean => cell === '1' || cell === '11';
export const hidesBox = (cell: BushlandCell): boolean => cell.length === 2;

/** Whether any bushland is left to clear in the valley. */
export const haveBushlands = ({ global }: PlayerRecord): boolean => global.map_locks.flat().some((cell) => cell !== '-');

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
