import { type FunHouseGameRecord, type PlayerRecord, rows, type UnixSeconds } from './types';

/** A play is over: the game rests. One that is closed already keeps the time that it has. */
export function startCoolDown(game: FunHouseGameRecord, now: UnixSeconds): void {
  if (game.locked || game.played) return;
  game.played = true;
  game.startTimer = now;
}

/** Seconds until a resting game opens again; 0 when it doesn't rest. */
export function restLeft({ played, startTimer, unlockTime }: FunHouseGameRecord, now: UnixSeconds): number {
  return played ? Math.max(0, startTimer + unlockTime - now) : 0;
}

/** Opens the doors that the player's stars have reached, and those behind which a game has rested. False when none has opened. */
export function openDoors({ global, stars }: Pick<PlayerRecord, 'global' | 'stars'>, now: UnixSeconds): boolean {
  let hasOpened = false;
  for (const game of rows(global.fun_house_games)) {
    const isDue = game.locked ? stars >= game.stars : game.played && restLeft(game, now) === 0;
    // A clock that was set back lets no game rest longer than its full time.
    game.startTimer = Math.min(game.startTimer, now);
    if (!isDue) continue;
    if (game.locked) game.locked = false;
    else Object.assign(game, { played: false, startTimer: 0 });
    hasOpened = true;
  }
  return hasOpened;
}

/** The games that wait for the player. Until she has spun the wheel and learnt what a closed door means it is the wheel alone. */
export function playableGames({ global }: Pick<PlayerRecord, 'global'>, now: UnixSeconds): FunHouseGameRecord[] {
  if (!global.fun_house_games) return [];
  const games = rows(global.fun_house_games);
  const [wheel] = games;
  if (!wheel.played || !global.walkthrough_locked_game.pass) return [wheel];
  return games.filter(({ locked, startTimer, unlockTime }) => !locked && now - startTimer > unlockTime);
}
