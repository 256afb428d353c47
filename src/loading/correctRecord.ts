import type { Game } from '../Game';
import { ConfigChapterModifications } from '../record/migrations/ConfigChapterModifications';
import { ConfigModifications } from '../record/migrations/ConfigModifications';
import { readChapters } from '../sync/state/chapters';

/** Brings the record up to date before the first area of a run, and its chapters after each download. */
export function correctRecord(game: Game): void {
  const { config, syncApiManager } = game;
  if (config.synchronization) {
    // The player has chosen the save of another device, which may know chapters that have only just come here.
    readChapters(config.synchronized_chapters ?? [], config.global.chapters);
    config.synchronized_chapters = null;
    config.synchronization = null;
  }
  if (!game.modifiedConfig) {
    new ConfigModifications(game, { random: Math.random, startChallenges: () => {} }).changeOnce();
    game.modifiedConfig = true;
  }
  if (!game.api_chapters_loaded) {
    syncApiManager.getApiChapters();
    new ConfigChapterModifications(game).changeChapters();
    game.api_chapters_loaded = true;
  }
}
