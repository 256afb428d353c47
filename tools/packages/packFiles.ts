import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { fingerprint, ofFiles } from '../assets/fingerprint';
import type { Journal } from '../assets/Journal';
import { occasionsFor } from '../assets/plan';
import { handOut } from '../crew';
import { Progress } from '../Progress';
import { writeFile } from '../writeFile';
import type { PackingJob } from './helper';
import type { Package } from './Package';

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

/** Another way of packing changes all packages. */
const packing = ofFiles('tools/packages');

/** Until the packages are packed anew, they only name their files, and the page takes each by itself. */
export function unpackFiles(journal: Journal, folder: string): void {
  journal.packages = {};
  for (const { name, groups } of packages(() => true)) {
    const file = join(folder, 'packages', `${name}.package`);
    rmSync(`${file}.gz`, { force: true });
    writeFile(file, JSON.stringify(Object.fromEntries(groups.flat().map((path) => [path, path]))));
  }
}

/** Packs the packages of which any file has changed. */
export async function packFiles(journal: Journal, folder: string): Promise<void> {
  const fingerprints = new Map(
    Object.values(journal.made).flatMap((made) => made!.files.map((path) => [path, made!.fingerprint] as const)),
  );
  const planned = packages((path) => fingerprints.has(path));
  const jobs = planned
    .map(({ name, groups }): PackingJob => {
      const contents = groups.map((paths) => fingerprint(...paths.flatMap((path) => [path, fingerprints.get(path)!])));
      return { name, groups, folder, fingerprint: fingerprint(packing, ...contents) };
    })
    .filter((job) => journal.packages[job.name]?.fingerprint !== job.fingerprint);
  const progress = new Progress('Packages', jobs.length);
  await handOut<PackingJob, string[]>(new URL('helper.ts', import.meta.url), jobs, ({ name, fingerprint }, answer) => {
    if ('error' in answer) throw new Error(`Package "${name}" could not be packed. ${answer.error}`);
    journal.packages[name] = { fingerprint, files: answer.result };
    progress.advance();
  });
  const names = new Set(planned.map(({ name }) => name));
  for (const name of Object.keys(journal.packages)) if (!names.has(name)) delete journal.packages[name];
}
