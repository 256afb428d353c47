import { defaultRecord } from './defaults/defaultRecord';
import type { BootTables } from './reconcile/BootTables';
import { scenesPerChapter } from './scenesOf';
import { startRecord } from './startRecord';
import { type PlayerRecord, rows } from './types';

/** A save without these has lost them: its player must not begin them anew without a word. */
const progress = ['chapters', 'map_locks', 'buildings'] as const;

/** Takes records through a start of the game, on trial. The answer says whether the game can be played with one; the record stays as it is. */
export function trialStart(tables: BootTables): (record: PlayerRecord) => boolean {
  const sound = startRecord(defaultRecord(), tables).config;
  return (record) => {
    try {
      if (progress.some((field) => record.global[field] == null)) return false;
      const { config } = startRecord(structuredClone(record), tables);
      // The start gives fields even to a row that is none, so the lists are looked at before, too.
      const lists = Object.entries(sound.global).filter(([, field]) => Array.isArray(field));
      return isLike(record.global, Object.fromEntries(lists)) && isLike(config, sound) && hasWholeStory(config);
    } catch {
      return false;
    }
  };
}

/** Whether a value is of the kind of a sound one. Absent and null mean the same, and what is empty at first may become a text or a number. */
function isLike(value: unknown, sound: unknown): boolean {
  if (value == null || sound == null) return true;
  if (Array.isArray(sound))
    return Array.isArray(value) && value.every((entry, at) => entry != null && isLike(entry, sound[at] ?? sound.at(-1)));
  if (typeof sound !== 'object') return sound === '' ? typeof value !== 'object' : typeof value === typeof sound;
  const fields = value as Record<string, unknown>;
  return typeof value === 'object' && Object.entries(sound).every(([key, field]) => isLike(fields[key], field));
}

const hasWholeStory = ({ global }: PlayerRecord): boolean =>
  rows(global.chapters).every(({ id, levels }, at) => id === at + 1 && rows(levels).length === scenesPerChapter);
