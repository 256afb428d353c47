import type { Game } from '../../Game';
import { type PlayerRecord, row } from '../../record';
import { noteBest } from './leaderboard';

/** Which scene was played; by now another one may be selected. */
export interface PlayedScene {
  chapter: number;
  level: number;
}

export const playedLevel = ({ global }: PlayerRecord, { chapter, level }: PlayedScene) => row(row(global.chapters, chapter).levels, level);

/** The last entries of a play, which is then saved and sent to the server. Tells whether its score beat an earlier best. */
export function closePlay(game: Game, scene: PlayedScene, points: number): boolean {
  const { config } = game;
  const hasRisen = noteBest(playedLevel(config, scene), points);
  markFrontier(config, scene);
  // Before her first scene a player has nothing worth saving.
  game.first_hog_completed = true;
  config.global.some_clue_found = false;
  game.saveGameManager.saveGame();
  game.syncApiManager.upload();
  return hasRisen;
}

/** The furthest scene of the player tells two saves apart. */
function markFrontier(config: PlayerRecord, { chapter, level }: PlayedScene): void {
  const { chapters } = config.global;
  const { levels } = row(chapters, chapter);
  const isFurthest = level < 6 ? row(levels, level + 1).locked : chapter === chapters.length - 1;
  if (!isFurthest) return;
  config.progress_chapter = chapter;
  config.progress_scene = level;
  config.progress_percent = Math.round(100 * row(levels, level).progress);
}
