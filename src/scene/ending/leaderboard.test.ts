/*
 * Checks the invented leaderboard and the remembered best score. The helper puts a player with
 * given points on a board made from the shipped names and finds her row by its mark. The points
 * come from real random numbers, so the checks are on bounds and order, not on exact boards.
 */
import { expect, it } from 'vitest';
import { leaderboard as players } from '../../../content/leaderboardPanel/leaderboard.json';
import type { LevelRecord } from '../../record';
import { inventLeaderboard, noteBest } from './leaderboard';

const board = (points: number) => {
  const entries = inventLeaderboard(players, { fullname: 'You', avatar_id: 0, points });
  return { entries, place: entries.findIndex(({ is_you }) => is_you) };
};

it('ranks the player among twenty-nine others', () => {
  const { entries, place } = board(3000);
  expect(entries).toHaveLength(30);
  const points = entries.map((entry) => entry.points);
  expect(points).toEqual([...points].sort((a, b) => b - a));
  expect(entries[place + 1].points).toBeLessThanOrEqual(3000);
  // The largest draw is 5100 plus 50, so 5150 is the top and 5200 is out of reach.
  for (const { points, is_you } of entries) if (!is_you) expect([points % 50, points >= 1900 && points < 5200]).toEqual([0, true]);
});

it('puts the best first and nobody last', () => {
  // With 5200 she beats every possible draw, whatever the random numbers were.
  expect(board(5200).place).toBe(0);
  const { entries, place } = board(1500);
  // 1500 is below the lowest draw of 1900, so the last rival is lowered to 1400 and she takes
  // index 28, just ahead of him.
  expect([place, entries[29].points]).toEqual([28, 1400]);
});

it('keeps the great names at the top', () => {
  const top = board(1500).entries.slice(0, 3);
  expect(top.map(({ fullname }) => fullname).sort()).toEqual(
    players
      .slice(0, 3)
      .map(({ fullname }) => fullname)
      .sort(),
  );
});

it('celebrates only who beats an earlier best', () => {
  for (const level of [{}, { your_best: 0 }] as LevelRecord[]) {
    // The calls share one record: 2000 only sets the first best, 2500 beats it, and 2100 falls
    // short and leaves 2500 standing.
    expect([2000, 2500, 2100].map((points) => noteBest(level, points))).toEqual([false, true, false]);
    expect(level.your_best).toBe(2500);
  }
});
