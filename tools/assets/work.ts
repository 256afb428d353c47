import type { AssetEntry } from '../../src/engine/AssetEntry';
import type { Task, Work } from './Task';

const ofKind = <Kind extends AssetEntry['kind']>(entries: readonly AssetEntry[], kind: Kind) =>
  entries.filter((entry): entry is Extract<AssetEntry, { kind: Kind }> => entry.kind === kind);

/** Finds out who makes the files of a task. The workshops are opened when the first task needs them, because each takes a while. */
export async function workOf(task: Task): Promise<Work> {
  const { name, entries } = task;
  if (/^chapter\d+_level\d+$/.test(name)) return (await import('./scenes')).sceneWork(task);
  if (name === 'ground') return (await import('./ground')).groundWork(task);
  const first = entries[0]!;
  switch (first.kind) {
    case 'json':
      return (await import('./tables')).tableWork(first);
    case 'audio':
      return (await import('./sounds')).soundWork(first);
    case 'video':
      return (await import('./films')).filmWork(first);
    case 'bitmapFont':
      return (await import('./fonts')).fontWork(first);
    case 'atlas':
      return (await import('./drawings')).animationWork(ofKind(entries, 'atlas'));
    case 'image':
      return (await import('./drawings')).pictureWork(ofKind(entries, 'image'));
    case 'spritesheet':
      return (await import('./drawings')).pictureWork([first]);
  }
}
