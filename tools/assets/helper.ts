import { existsSync } from 'node:fs';
import { setPriority } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { takeJobs } from '../crew';
import { writeFile } from '../writeFile';
import type { Made, Task } from './Task';
import { workOf } from './work';

export interface MakingJob {
  task: Task;
  /** What came of the task the last time. */
  before?: Made;
  /** The folder that holds "assets". */
  folder: string;
  /** Somebody plays already, and shall not notice. */
  quietly: boolean;
}

const lowPriority = 10;

sharp.concurrency(1); // there is a helper for every processor

takeJobs(async ({ task, before, folder, quietly }: MakingJob): Promise<Made> => {
  if (quietly) setPriority(lowPriority);
  const { fingerprint, isPlaceholder = false, make } = await workOf(task);
  if (before?.fingerprint === fingerprint && before.files.every((path) => existsSync(join(folder, path)))) return before;
  const files = await make();
  for (const [path, content] of files) writeFile(join(folder, path), content);
  return { fingerprint, isPlaceholder, files: [...files.keys()] };
});
