import { lastLevelReached } from './scenesOf';
import { type PlayerRecord, row } from './types';

/** Says how far the player has come in the story, which new records and those of the first versions don't. */
export function noteStanding(config: PlayerRecord): void {
  if (config.progress_chapter != null) return;
  const { chapter, level } = lastLevelReached(config.global);
  const progress_percent = Math.round(100 * row(chapter.levels, level).progress);
  Object.assign(config, { progress_chapter: chapter.id, progress_scene: level, progress_percent });
}
