/*
 * Checks how a stop becomes a prize and which prizes each kind of player can get. The first test
 * pins prizeAt and restFor at the borders of the fields. The second builds a player for each
 * situation, draws many stops and compares the set of fields that came up with the expected one,
 * so both a missing and a surplus field fail it.
 */
import { expect, it } from 'vitest';
import { type ChallengeRecord, defaultRecord, row } from '../../../record';
import { checkFunHouseGames } from '../../../record/reconcile/funHouseGames';
import { seeded } from '../../../record/samples/seeded';
import { startGame } from '../../../record/samples/startGame';
import { drawStop, prizeAt, restFor } from './drawStop';

const prizes = row(checkFunHouseGames(), 1).reward!;

it('reads the prize off the field under the pointer', () => {
  // Both sides of two borders, and both ends of the circle. For 329: floor(329 / 30) is 10, and
  // (23 - 10) % 12 gives field 1; 330 gives 0. A stop at 360 counts as a new turn and lands on
  // field 11, like 0.
  const stops = [0, 29, 30, 329, 330, 359, 360];
  expect(stops.map(prizeAt)).toEqual([11, 11, 10, 1, 0, 0, 11]);
  expect(stops.map(restFor)).toEqual([3, 27, 33, 327, 333, 357, 363]);
});

const all = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11];

interface Situation {
  energy?: number;
  mood_points?: number;
  task?: string;
  isCleared?: boolean;
  maps?: number;
}

it.each<[string, Situation, number[]]>([
  ['little energy', { energy: 299 }, all],
  ['little energy and a task with the dog', { energy: 299, task: 'dog' }, all],
  ['much energy', { energy: 300 }, [0, 1, 3, 4, 5, 6, 7, 9, 10, 11]],
  ['a merry dog', { mood_points: 100 }, [0, 1, 3, 4, 6, 7]],
  ['a task with the dog', { energy: 300, task: 'dog' }, [0, 1, 3, 4, 6, 7]],
  ['a merry dog and no bushland', { mood_points: 100, isCleared: true }, [0, 1, 3, 6, 7]],
  ['no bushland', { isCleared: true }, [0, 1, 3, 5, 6, 7, 9, 10, 11]],
  ['little energy and as many maps as she needs', { energy: 0, maps: 1000 }, all.filter((prize) => prize !== 4)],
])('offers a player with %s what she can use', (_, { energy = 0, mood_points = 0, task = '', isCleared = false, maps = 5 }, expected) => {
  const { config } = startGame(defaultRecord());
  const challenge = { type: task, completed: true } as ChallengeRecord;
  const daily_challenges = {
    challenge1: challenge,
    challenge2: challenge,
    challenge3: challenge,
    daily_claimed: true,
    weekly_claimed: true,
  };
  Object.assign(config, { energy, maps, mood_points, daily_challenges });
  if (isCleared) Object.assign(config.global, { allBushlandsClearedPopup: true, map_locks: [['-']] });
  const random = seeded();
  // A thousand draws give each allowed field ample chance to appear, and the seeded source repeats
  // the same ones in each run.
  const stops = Array.from({ length: 1000 }, () => drawStop(config, prizes, random));
  // Sorted by number, as the default order compares text and would put 10 before 2.
  expect([...new Set(stops.map(prizeAt))].sort((one, other) => one - other)).toEqual(expected);
});
