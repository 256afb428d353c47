import type { Game } from '../Game';
import { ConfigChapterModifications } from '../record/migrations/ConfigChapterModifications';
import { ConfigModifications } from '../record/migrations/ConfigModifications';

/** Brings the record up to date before the first area of a run, and its chapters after each download. */
export function correctRecord(game: Game): void {
  if (!game.modifiedConfig) {
    new ConfigModifications(game, { random: Math.random, startChallenges: () => {} }).changeOnce();
    game.modifiedConfig = true;
  }
  if (!game.api_chapters_loaded) {
    new ConfigChapterModifications(game).changeChapters();
    game.api_chapters_loaded = true;
  }
}
