import { completeRecord } from './completeRecord';
import { ConfigModifications } from './migrations/ConfigModifications';
import type { BootTables } from './reconcile/BootTables';
import type { Conversations } from './tables/conversations';
import { gameFields } from './tables/gameFields';
import type { StartFields } from './tables/StartFields';
import type { PlayerRecord } from './types';

export interface StartedGame extends StartFields {
  config: PlayerRecord;
  global: Conversations;
  game_width: number;
  game_height: number;
}

/** Takes a record through a whole start of the game, as far as no screen and no server is needed. Fails when the record is broken. */
export function startRecord(config: PlayerRecord, tables: BootTables, random = Math.random): StartedGame {
  const game: StartedGame = {
    ...gameFields(config.device),
    ...{ first_hog_completed: false, assetsPackage: 'first_time' },
    ...{ config, global: {}, game_width: 1138, game_height: 640 },
  };
  completeRecord(game, tables, { random });
  new ConfigModifications(game).changeOnce();
  return game;
}
