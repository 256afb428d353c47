import type { GlobalRecord } from '../record';
import { scenesOf } from '../record/scenesOf';

/** How far the player was when she was reminded to sign in: the number of the last open scene within its chapter. */
export function reminderMark(global: Pick<GlobalRecord, 'chapters'>): number | null {
  const scenes = scenesOf(global);
  const firstLocked = scenes.findIndex(({ record }) => record.locked);
  const open = firstLocked === -1 ? scenes : scenes.slice(0, firstLocked);
  return open.at(-1)?.level ?? null;
}
