import { type PlayerRecord, row } from '../record';
import { none } from '../record/none';
import { noteProgress } from './noteProgress';

/** Opens a scene for good. Its price is taken by whoever calls this, before anything is saved. */
export function openScene(config: PlayerRecord, chapter: number, level: number): void {
  const { global } = config;
  row(row(global.chapters, chapter).levels, level).locked = false;
  noteProgress(config, chapter, level);
  global.temp_new_unlocked_scene = none;
  global.selected_chapter_animation = 0;
}
