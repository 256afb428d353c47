import { type GlobalRecord, rows } from '../record';

/** How far the player was when she was reminded to sign in: the number of the last open scene within its chapter. */
export function reminderMark({ chapters }: Pick<GlobalRecord, 'chapters'>): number | null {
  const scenes = rows(chapters).flatMap(({ levels }) => rows(levels).map(({ locked }, index) => ({ locked, number: index + 1 })));
  const firstLocked = scenes.findIndex(({ locked }) => locked);
  const open = firstLocked === -1 ? scenes : scenes.slice(0, firstLocked);
  return open.at(-1)?.number ?? null;
}
