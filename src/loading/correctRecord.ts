import type { Game } from '../Game';
import { ConfigChapterModifications } from '../record/migrations/ConfigChapterModifications';
import { ConfigModifications } from '../record/migrations/ConfigModifications';

/** Brings the record up to date before the first area of a run, and its chapters after each download. */
export function correctRecord(game: Game): void {
  const { config, syncApiManager } = game;
  if (!game.modifiedConfig) {
    new ConfigModifications(game).changeOnce();
    game.modifiedConfig = true;
  }
  if (!game.api_chapters_loaded) {
    syncApiManager.getApiChapters();
    // What is left belongs to chapters that have yet to come. It waits for them in the save.
    config.synchronization = game.apiChapters.length > 0;
    config.synchronized_chapters = config.synchronization ? game.apiChapters : null;
    new ConfigChapterModifications(game).changeChapters();
    game.api_chapters_loaded = true;
  }
}
