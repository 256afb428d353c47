import { type FunHouseGameRecord, type PlayerRecord, rows, type UnixSeconds } from './types';

/** A play is over: the game rests. One that is closed already keeps the time that it has. */
export function startCoolDown(game: FunHouseGameRecord, now: UnixSeconds): void {
  if (game.locked || game.played) return;
  game.played = true;
  game.startTimer = now;
}

/** The games that wait for the player. Until she has spun the wheel and learnt what a closed door means it is the wheel alone. */
export function playableGames({ global }: Pick<PlayerRecord, 'global'>, now: UnixSeconds): FunHouseGameRecord[] {
  if (!global.fun_house_games) return [];
  const games = rows(global.fun_house_games);
  const [wheel] = games;
  if (!wheel.played || !global.walkthrough_locked_game.pass) return [wheel];
  return games.filter(({ locked, startTimer, unlockTime }) => !locked && now - startTimer > unlockTime);
}
