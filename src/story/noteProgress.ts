import type { PlayerRecord } from '../record';

/** Remembers the furthest scene that the player has opened: by it the game tells which of two saves is ahead. */
export function noteProgress(
  config: Pick<PlayerRecord, 'progress_chapter' | 'progress_scene' | 'progress_percent'>,
  chapter: number,
  level: number,
): void {
  const { progress_chapter, progress_scene } = config;
  const isFurther = chapter > progress_chapter || (chapter === progress_chapter && level > progress_scene);
  if (isFurther) Object.assign(config, { progress_chapter: chapter, progress_scene: level, progress_percent: 0 });
}
