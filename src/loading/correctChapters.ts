import type { Game } from '../Game';
import { getApiChapters } from '../sync/apiChapters';

/** Brings the chapters up to date, each time some were loaded, with the progress that has waited for them. */
export function correctChapters(game: Game): void {
  const { config } = game;
  if (game.api_chapters_loaded) return;
  getApiChapters(game);
  // What is left belongs to chapters that have yet to come. It waits for them in the save.
  config.synchronization = game.apiChapters.length > 0;
  config.synchronized_chapters = config.synchronization ? game.apiChapters : null;
  game.api_chapters_loaded = true;
}
