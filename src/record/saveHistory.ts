import { goodsNames } from './goods';
import type { PlayerRecord } from './types';

/** One run of the game, from its start to its end, and how many saves it has made after the player had done something. */
interface SavedRun {
  run: string;
  saves: number;
}

/**
 * The runs that have led to a save, the latest last. Whatever she does gives the save a last entry that no other save has:
 * by that it is known which of two was made on top of the other. To open the game, look around and close it leaves no trace here.
 */
export type SaveHistory = SavedRun[];

/** The run for which her deeds on this device count, and what was hers when it was saved last, as a sum. */
export interface CurrentRun {
  name: string;
  hers: number;
}

/** Who was away for longer than so many runs seems to have played apart. */
const longest = 40;

/** Whether a save holds all that she has done in another one. Nobody knows that of saves from before there were histories. */
export function includes(save?: SaveHistory, other?: SaveHistory): boolean {
  if (!save || !other) return false;
  const latest = other.at(-1);
  return !latest || save.some(({ run, saves }) => run === latest.run && saves >= latest.saves);
}

/** The record goes on from this save. Where another one has given way to it, it counts as made on top of both. */
export function beginRun(record: PlayerRecord, from: SaveHistory | undefined, other = from): void {
  const histories = includes(from, other) ? [from] : [from, other];
  const known = new Map<string, number>();
  for (const { run, saves } of histories.flatMap((history) => history ?? [])) known.set(run, Math.max(saves, known.get(run) ?? 0));
  record.save_history = Array.from(known, ([run, saves]) => ({ run, saves }));
  record.run = { name: Math.random().toString(36).slice(2), hers: sumOf(record) };
  if (histories.length > 1) addEntry(record, record.run);
}

/** Enters into the history of a record that is about to be saved whether she has done something since the last time. */
export function noteDeeds(record: PlayerRecord): void {
  const { run } = record;
  const hers = sumOf(record);
  if (!run || run.hers === hers) return;
  run.hers = hers;
  addEntry(record, run);
}

/** What has just changed is no deed of hers: the game gives it to whoever looks in. */
export function overlook(record: PlayerRecord): void {
  if (record.run) record.run.hers = sumOf(record);
}

function addEntry(record: PlayerRecord, { name }: CurrentRun): void {
  const earlier = record.save_history ?? [];
  const latest = earlier.at(-1);
  if (latest?.run === name) latest.saves += 1;
  else record.save_history = [...earlier, { run: name, saves: 1 }].slice(-longest);
}

/** The fields that she alone changes, wherever they stand in the record. Time does nothing to them, and what the game tells her neither. */
const hers = [
  ...['progress_chapter', 'progress_scene', 'progress_percent'],
  ...['stars', ...goodsNames.filter((name) => !['energy', 'mood_points', 'freePlays'].includes(name))],
  ...['global', 'buildings', 'constructed_premium_buildings', 'item', 'x', 'y'],
  ...['stamp_group', 'coin_group', 'postcard_group', 'placed', 'row', 'column'],
];

function sumOf(record: PlayerRecord): number {
  const text = JSON.stringify(record, hers);
  let sum = 0;
  for (let at = 0; at < text.length; at += 1) sum = (Math.imul(sum, 31) + text.charCodeAt(at)) | 0;
  return sum;
}
