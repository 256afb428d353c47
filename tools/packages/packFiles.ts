import { rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Journal } from '../assets/Journal';
import { occasionsFor } from '../assets/plan';
import { Progress } from '../Progress';
import { writeFile } from '../writeFile';
import { type Package, pack } from './pack';

/** All packages of the desktop build. A file that several occasions need stands with the first. */
function packages(isMade: (path: string) => boolean): Package[] {
  const found = new Map<string, Set<string>[]>();
  for (const entries of occasionsFor('desktop')) {
    const groups = new Map<string, Set<string>>();
    for (const entry of entries) {
      const before = found.get(entry.bundle) ?? [];
      const group = groups.get(entry.bundle) ?? new Set();
      const paths = 'tablePath' in entry ? [entry.path, entry.tablePath] : [entry.path];
      for (const path of paths) if (isMade(path) && !before.some((other) => other.has(path))) group.add(path);
      groups.set(entry.bundle, group);
    }
    for (const [name, group] of groups) found.set(name, [...(found.get(name) ?? []), group]);
  }
  return [...found].map(([name, groups]) => ({ name, groups: groups.map((group) => [...group]) }));
}

/** Until the packages are packed anew, they only name their files, and the page takes each by itself. */
export function unpackFiles(journal: Journal, folder: string): void {
  journal.packages = [];
  for (const { name, groups } of packages(() => true)) {
    const file = join(folder, 'packages', `${name}.package`);
    rmSync(`${file}.gz`, { force: true });
    writeFile(file, JSON.stringify(Object.fromEntries(groups.flat().map((path) => [path, path]))));
  }
}

/** Packs everything that was made. */
export function packFiles(journal: Journal, folder: string): void {
  const made = new Set(Object.values(journal.made).flatMap((task) => task!.files));
  const planned = packages((path) => made.has(path));
  const progress = new Progress('Packages', planned.length);
  journal.packages = planned.flatMap((part) => {
    const files = pack(part, folder);
    progress.advance();
    return files;
  });
}
