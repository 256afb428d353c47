import type { Game } from '../../Game';
import { type PlayerRecord, startRecord } from '../../record';
import { mend } from '../../record/mend';
import { bootTablesOf } from '../../record/reconcile/bootTablesOf';
import { newPlayer } from '../newPlayer';

type CheckedGame = Pick<Game, 'cache' | 'game_storage' | 'logError' | 'shell'>;

/** A save that the game can't open with must not keep the player out: what is broken in it makes room for a new player's. */
export function checkSave({ cache, game_storage, logError, shell }: CheckedGame, opens: (record: PlayerRecord) => boolean): void {
  const save = game_storage.get<PlayerRecord>('game_config');
  if (save === null || opens(save)) return;
  game_storage.putAside();
  logError('A save is damaged');
  if (!save.global) return;
  const player = newPlayer(shell.device);
  // A save of an older version lacks fields, and the start completes them by what it has.
  const { global } = startRecord(structuredClone(player), bootTablesOf(cache)).config;
  const known = Object.fromEntries(Object.entries(global).filter(([field]) => field in save.global));
  const mended = mend(save, { ...player, global: { ...player.global, ...known } }, opens);
  // A whole one that the server keeps is better.
  delete mended.save_history;
  game_storage.set('game_config', mended);
}
