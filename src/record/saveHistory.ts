import { dogWear } from './dog';
import { amountOf, goodsNames } from './goods';
import { type PlayerRecord, rows } from './types';

/** One device, and how much the player had done there. Earlier versions have such an entry for each run of the game, and count its saves. */
interface DeedsThere {
  run: string;
  saves: number;
}

/**
 * Where all that was done which has led to a save; the latest stands last. So whatever she does gives the save a last entry
 * that no other save has, and it is known which of two was made on top of the other. To look around leaves no trace here.
 */
export type SaveHistory = DeedsThere[];

/** What she does on this device, whoever's game is played. */
export interface DeedsHere {
  /** By chance, as long as the device keeps it. */
  name: string;
  count: number;
  /** What was hers when it was saved last, as a sum. */
  hers: number;
}

/** More than there are devices, but not than earlier versions had runs. */
const longest = 40;

/** Whether a save holds all that she has done in another one. Nobody knows that of saves from before there were histories. */
export function includes(save?: SaveHistory, other?: SaveHistory): boolean {
  if (!save || !other) return false;
  const latest = other.at(-1);
  return !latest || save.some(({ run, saves }) => run === latest.run && saves >= latest.saves);
}

/** The record goes on from this save, and from now on also knows of the other one, which gives way to it. */
export function goOnFrom(record: PlayerRecord, save: SaveHistory | undefined, other: SaveHistory | undefined): void {
  const known = new Map<string, number>();
  for (const { run, saves } of [...(other ?? []), ...(save ?? [])]) {
    const most = Math.max(saves, known.get(run) ?? 0);
    // The last entry of the save stays the last.
    known.delete(run);
    known.set(run, most);
  }
  record.save_history = Array.from(known, ([run, saves]) => ({ run, saves })).slice(-longest);
  // To go back to an earlier save is a deed, too.
  const goesBack = includes(other, save) && !includes(save, other);
  if (!save || goesBack) addDeed(record, record.deeds!);
}

/** What the record holds now is no deed of hers: it has been taken up, or the game gives it to whoever looks in. */
export function overlook(record: PlayerRecord): void {
  const { name = Math.random().toString(36).slice(2), count = 0 } = record.deeds ?? {};
  record.deeds = { name, count, hers: sumOf(record) };
}

/** Enters into the history of a record that is about to be saved whether she has done something since the last time. */
export function noteDeeds(record: PlayerRecord): void {
  const { deeds } = record;
  if (!deeds) return;
  const hers = sumOf(record);
  if (deeds.hers === hers) return;
  deeds.hers = hers;
  addDeed(record, deeds);
}

function addDeed(record: PlayerRecord, deeds: DeedsHere): void {
  const { name } = deeds;
  const history = record.save_history ?? [];
  // A device that has ended suddenly may have kept less than the server.
  deeds.count = 1 + Math.max(deeds.count, ...history.filter(({ run }) => run === name).map(({ saves }) => saves));
  record.save_history = [...history.filter(({ run }) => run !== name), { run: name, saves: deeds.count }].slice(-longest);
}

/** Those that don't change with the time. */
const lastingGoods = goodsNames.filter((name) => name !== 'energy' && name !== 'mood_points');

/** All that she alone changes: time does nothing to it, and what the game tells her neither. */
function whatIsHers(record: PlayerRecord): unknown[] {
  const { global, progress_chapter, progress_scene, progress_percent, stars } = record;
  const { buildings, constructed_premium_buildings, extra_buildings, tiles } = global;
  const { clothing, toy } = dogWear(global);
  return [
    [progress_chapter, progress_scene, progress_percent, stars],
    lastingGoods.map((name) => amountOf(record, name)),
    [...buildings, ...constructed_premium_buildings, ...tiles].map(({ item, x, y }) => [item, x, y]),
    Object.values(extra_buildings).map(({ x, y }) => [x, y]),
    [global.stamp_group, global.coin_group, global.postcard_group].flatMap(rows).map(({ placed, row, column }) => [placed, row, column]),
    // The letters whose gifts she has taken: energy is all that some of them bring.
    [record.customMessages.filter(({ claimed }) => claimed).length, global.activeMessages.filter(({ collected }) => collected).length],
    // How often each horse has left for an event.
    rows(global.horses).map(({ second_event }) => second_event),
    [global.your_name, global.your_avatar, clothing?.id, toy?.id],
  ];
}

function sumOf(record: PlayerRecord): number {
  const text = JSON.stringify(whatIsHers(record));
  let sum = 0;
  for (let at = 0; at < text.length; at += 1) sum = (Math.imul(sum, 31) + text.charCodeAt(at)) | 0;
  return sum;
}
