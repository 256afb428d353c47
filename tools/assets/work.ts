import type { AssetEntry } from '../../src/engine/AssetEntry';
import { ofFiles } from './fingerprint';
import type { Task, Work } from './Task';

const ofKind = <Kind extends AssetEntry['kind']>(entries: readonly AssetEntry[], kind: Kind) =>
  entries.filter((entry): entry is Extract<AssetEntry, { kind: Kind }> => entry.kind === kind);

/** Work that is done anew, too, when the workshop changes: the modules that it is made with. */
const madeWith = (modules: readonly string[], work: Work): Work => ({
  ...work,
  fingerprint: ofFiles(...modules.map((name) => `tools/assets/${name}.ts`)) + work.fingerprint,
});

/** Finds out who makes the files of a task. The workshops are opened when the first task needs them, because each takes a while. */
export async function workOf(task: Task): Promise<Work> {
  const { name, entries } = task;
  if (/^chapter\d+_level\d+$/.test(name)) return madeWith(['scenes', 'pictures'], (await import('./scenes')).sceneWork(task));
  if (name === 'ground') return madeWith(['ground', 'pictures'], (await import('./ground')).groundWork(task));
  const first = entries[0]!;
  switch (first.kind) {
    case 'json':
      return madeWith(['tables'], (await import('./tables')).tableWork(first));
    case 'audio':
      return madeWith(['sounds'], (await import('./sounds')).soundWork(ofKind(entries, 'audio')));
    case 'video':
      return madeWith(['films'], (await import('./films')).filmWork(first));
    case 'bitmapFont':
      return madeWith(['fonts', 'pictures'], (await import('./fonts')).fontWork(first));
    case 'atlas':
      return madeWith(['drawings', 'pictures', 'sheets'], (await import('./drawings')).animationWork(ofKind(entries, 'atlas')));
    case 'image':
      if (/^cutscene_chapter.*_thumb$/.test(first.key)) return madeWith(['films', 'pictures'], (await import('./films')).stillWork(first));
      return madeWith(['drawings', 'pictures'], (await import('./drawings')).pictureWork(ofKind(entries, 'image')));
    case 'spritesheet':
      return madeWith(['drawings', 'pictures'], (await import('./drawings')).pictureWork([first]));
  }
}
