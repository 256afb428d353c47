import type { Game } from '../../Game';
import { type PlayerRecord, startRecord } from '../../record';
import { ScoreManager } from '../../scene/ScoreManager';
import { bootTables } from './bootTables';

/** A save that the game can't open with must not keep the player out: it goes aside, and the start does without it. */
export function checkSave({ cache, game_storage, logError }: Pick<Game, 'cache' | 'game_storage' | 'logError'>): void {
  const save = game_storage.get<PlayerRecord>('game_config');
  if (save === null) return;
  const tables = bootTables(cache);
  try {
    new ScoreManager(startRecord(structuredClone(save), tables));
  } catch (error) {
    game_storage.putAside();
    logError(`A save can't be opened: ${error}`);
  }
}
