import { existsSync, mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { takeJobs } from '../crew';
import { ofFiles } from './fingerprint';
import type { Made, Task } from './Task';
import { workOf } from './work';

export interface MakingJob {
  task: Task;
  /** What came of the task the last time. */
  before?: Made;
  /** The folder that holds "assets". */
  folder: string;
}

sharp.concurrency(1); // there is a helper for every processor

/** Whoever reads a file while it is written finds the old one or the new one. */
function write(file: string, content: string | Uint8Array): void {
  mkdirSync(dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}

/** Another way of making files changes them all. */
const workshop = ofFiles('tools/assets');

takeJobs(async ({ task, before, folder }: MakingJob): Promise<Made> => {
  const { isPlaceholder = false, make, ...work } = await workOf(task);
  const fingerprint = workshop + work.fingerprint;
  if (before?.fingerprint === fingerprint && before.files.every((path) => existsSync(join(folder, path)))) return before;
  const files = await make();
  for (const [path, content] of files) write(join(folder, path), content);
  return { fingerprint, isPlaceholder, files: [...files.keys()] };
});
