/*
 * Looks up the selected chapter first and then, among its levels, the selected one, both through
 * `row`.
 */
import { type GlobalRecord, type LevelRecord, row } from '../record';

type Selection = Pick<GlobalRecord, 'chapters' | 'selected_chapter' | 'selected_level'>;

/** The scene that is played. */
export const selectedLevel = ({ chapters, selected_chapter, selected_level }: Selection): LevelRecord =>
  row(row(chapters, selected_chapter).levels, selected_level);
