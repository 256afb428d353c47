/*
 * Gathers what desktop and iOS may load and sorts it into tasks, whose files are made together.
 * The occasions need tables from content, which are read anew for each device by paths relative to
 * the working directory. Every entry gets a task name from taskOf, and entries with equal names
 * end up in one task.
 */
import { readFileSync } from 'node:fs';
import type { AssetEntry } from '../../src/engine/AssetEntry';
import { occasions, type Shipped } from '../../src/loading/sets/occasions';
import type { DeviceKind } from '../../src/platform/AppShell';
import { speakers, toldChapters } from './chapters';
import type { Task } from './Task';

const read = (table: string) => JSON.parse(readFileSync(`content/boot/${table}.json`, 'utf8'));

function shipped(): Shipped {
  const { group1, group2, group3, group4 } = read('buildings');
  return { shop: [group1, group2, group3, group4], extraBuildings: read('extraBuildings'), chapters: toldChapters(), speakers: speakers() };
}

/** What a device may load, in lists of what is needed together. */
export const occasionsFor = (device: DeviceKind) => occasions(device, shipped());

export const assetsFor = (device: DeviceKind): AssetEntry[] => occasionsFor(device).flat();

/** The scene to which a file belongs. */
export const sceneOf = ({ key }: AssetEntry): string | undefined => {
  // Thumbnails carry only the numbers of their scene: thumb_3_2 belongs to chapter3_level2.
  const thumb = /^thumb_(\d+)_(\d+)$/.exec(key);
  if (thumb) return `chapter${thumb[1]}_level${thumb[2]}`;
  return /^(chapter\d+_level\d+)_(bg|item\d+|items_positions|(big|small)clue\d+)$/.exec(key)?.[1];
};

function taskOf(entry: AssetEntry): string {
  if (['map', 'map2'].includes(entry.key)) return 'ground';
  const [, horse] = /^horse_(?:eyes|eating)_(\d+)/.exec(entry.key) ?? [];
  if (horse) return `moves of horse ${horse}`; // most of it stays the same
  // What fits no group goes by its path, so several keys for one file still share a task.
  return sceneOf(entry) ?? entry.path;
}

/** All files of the game, each in one task. */
export function plan(): Task[] {
  const tasks = new Map<string, Map<string, AssetEntry>>();
  for (const entry of (['desktop', 'ios'] as const).flatMap(assetsFor)) {
    const name = taskOf(entry);
    if (!tasks.has(name)) tasks.set(name, new Map());
    // Key and path together drop what both devices share, yet keep two keys of one path apart.
    tasks.get(name)!.set(`${entry.key} ${entry.path}`, entry);
  }
  return [...tasks].map(([name, entries]) => ({ name, entries: [...entries.values()] }));
}
