import type { FunHouseGameRecord, UnixSeconds } from './types';

/** A play is over: the game rests. One that is closed already keeps the time that it has. */
export function startCoolDown(game: FunHouseGameRecord, now: UnixSeconds): void {
  if (game.locked || game.played) return;
  game.played = true;
  game.startTimer = now;
}
