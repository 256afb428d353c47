import type { Game } from '../../Game';
import { type PlayerRecord, row } from '../../record';
import { selectedLevel } from '../selectedLevel';
import { noteBest } from './leaderboard';

/** The last entries of a play, which is then saved and sent to the server. Tells whether its score beat an earlier best. */
export function closePlay(game: Game, points: number): boolean {
  const { config } = game;
  const hasRisen = noteBest(selectedLevel(config.global), points);
  markFrontier(config);
  // Before her first scene a player has nothing worth saving.
  game.first_hog_completed = true;
  config.global.some_clue_found = false;
  game.saveGameManager.saveGame();
  game.syncApiManager.upload();
  return hasRisen;
}

/** The furthest scene of the player tells two saves apart. */
function markFrontier(config: PlayerRecord): void {
  const { chapters, selected_chapter: chapter, selected_level: level } = config.global;
  const { levels } = row(chapters, chapter);
  const isFurthest = level < 6 ? row(levels, level + 1).locked : chapter === chapters.length - 1;
  if (!isFurthest) return;
  config.progress_chapter = chapter;
  config.progress_scene = level;
  config.progress_percent = Math.round(100 * row(levels, level).progress);
}
