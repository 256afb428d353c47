import { type ClueRecord, type PlayerRecord, row, rows } from '../types';

const rippedCloth = (found: boolean): ClueRecord => ({
  name: 'Ripped Cloth',
  found,
  appears_in: 3,
  item_index: 14,
  conversation: 'conversation_chapter1_level1_clue2',
  cutscene: '',
});

/** In the first chapter the clues turn up early: the first at once, the second from the middle of the scene on. */
export function correctFirstClues({ global }: PlayerRecord): void {
  const { levels } = row(global.chapters, 1);
  // Older versions had a single clue in the first scene; whoever has left it behind needn't find the new one.
  row(levels, 1).clues[1] ??= rippedCloth(!row(levels, 2).locked);
  rows(levels).forEach(({ clues: [first, second] }, at) => {
    first.appears_in = 1;
    second.appears_in = at < 2 ? 3 : 4;
  });
}
