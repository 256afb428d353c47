/*
 * Tests how fun house games rest, reopen and are announced, with the time passed in as fixed Unix
 * seconds. Each test starts from a new record and a new list of games, and the helpers look up
 * config at each call because it is replaced.
 */
import { beforeEach, expect, it } from 'vitest';
import { defaultRecord } from './defaults/defaultRecord';
import { openDoors, playableGames, restLeft, startCoolDown } from './funHouseGames';
import { checkFunHouseGames } from './reconcile/funHouseGames';
import { startGame } from './samples/startGame';
import { type PlayerRecord, row } from './types';

const evening = 1_700_000_000;
const hours = 3600;
let config: PlayerRecord;
const game = (id: number) => row(config.global.fun_house_games, id);
const playable = (now: number) => playableGames(config, now).map(({ id }) => id);

beforeEach(() => {
  config = startGame(defaultRecord()).config;
  config.global.fun_house_games = checkFunHouseGames();
});

it('lets a game rest for its time, also over a restart', () => {
  startCoolDown(game(2), evening);
  expect(openDoors(config, evening + 3 * hours - 1)).toBe(false);
  // Passing a copy of the saved games through the check stands for a restart, which must keep the
  // running rest.
  config.global.fun_house_games = checkFunHouseGames(structuredClone(config.global.fun_house_games));
  expect(restLeft(game(2), evening + hours)).toBe(2 * hours);
  expect(openDoors(config, evening + 3 * hours)).toBe(true);
  expect(game(2)).toMatchObject({ played: false, startTimer: 0 });
});

it('makes nobody wait longer whose clock was set back', () => {
  // The start lies 1000 hours ahead. openDoors pulls it back to the present, which leaves 3 hours
  // to wait instead of 1003.
  startCoolDown(game(2), evening + 1000 * hours);
  openDoors(config, evening);
  expect(restLeft(game(2), evening)).toBe(3 * hours);
});

it('opens doors for good when the player has their stars', () => {
  config.stars = 20;
  openDoors(config, evening);
  expect([2, 3, 4, 5, 6, 7].filter((id) => !game(id).locked)).toEqual([2, 3, 4]);
  // Game 5 is still locked, so startCoolDown returns without touching it.
  startCoolDown(game(5), evening);
  expect(game(5).played).toBe(false);
});

it('announces the wheel alone until it was spun and the player has learnt to wait', () => {
  expect(playable(evening)).toEqual([1]);
  startCoolDown(game(1), evening);
  expect(playable(evening)).toEqual([1]);
  config.global.walkthrough_locked_game.pass = true;
  expect(playable(evening)).toEqual([2]);
  expect(playable(evening + 86_399)).toEqual([2]);
  // The wheel returns without a call to openDoors, since playableGames compares startTimer with
  // unlockTime and doesn't ask whether a later game was played.
  expect(playable(evening + 86_400)).toEqual([1, 2]);
});
