import { defaultRecord } from './defaults/defaultRecord';
import type { BootTables } from './reconcile/BootTables';
import { followVersion } from './reconcile/followVersion';
import { configAnimations } from './tables/animations';
import { configAvatars } from './tables/avatars';
import { type Conversations, configConversations } from './tables/conversations';
import { fillMissing } from './tables/fillMissing';
import { configParameters, type StartingGame, type Surroundings } from './tables/parameters';
import { configRanch } from './tables/ranch';

/** Gives a record that was taken up for play, and the game around it, all that this version knows. */
export function completeRecord(game: StartingGame & { global: Conversations }, tables: BootTables, surroundings: Surroundings): void {
  // A save may be older than some of the fields that a new record is born with.
  const { global, ...fields } = defaultRecord();
  fillMissing(game.config, fields);
  fillMissing(game.config.global, global);
  configAnimations(game);
  configConversations(game);
  configRanch(game);
  configAvatars(game);
  configParameters(game, surroundings);
  followVersion(game.config, tables, surroundings.random);
}
