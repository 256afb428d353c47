import { existsSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { takeJobs } from '../crew';
import { writeFile } from '../writeFile';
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

/** Another way of making files changes them all. */
const workshop = ofFiles('tools/assets');

takeJobs(async ({ task, before, folder }: MakingJob): Promise<Made> => {
  const { isPlaceholder = false, make, ...work } = await workOf(task);
  const fingerprint = workshop + work.fingerprint;
  if (before?.fingerprint === fingerprint && before.files.every((path) => existsSync(join(folder, path)))) return before;
  const files = await make();
  for (const [path, content] of files) writeFile(join(folder, path), content);
  return { fingerprint, isPlaceholder, files: [...files.keys()] };
});
