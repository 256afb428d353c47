import { readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { ofFiles } from './assets/fingerprint';
import type { MakingJob } from './assets/helper';
import { Journal } from './assets/Journal';
import { plan } from './assets/plan';
import type { Made, Task } from './assets/Task';
import { handOut } from './crew';
import { Lock } from './Lock';
import { Progress } from './Progress';
import { packFiles } from './packages/packFiles';

// Makes every file that the game loads, and the packages that carry them: npm run assets

const folder = 'built';

/** What takes long comes first, so that all processors are done at the same time. */
function slowness({ name, entries }: Task): number {
  if (name === 'ground') return 0;
  if (entries.length > 50) return 1; // a scene
  return ['video', 'audio', 'atlas'].includes(entries[0]!.kind) ? 2 : 3;
}

/** Makes what has changed. Of what fails, the last files stay; the result tells why, and which assets were to be made. */
async function makeFiles(journal: Journal): Promise<Map<string, string[]>> {
  const tasks = plan().sort((one, other) => slowness(one) - slowness(other));
  const jobs = tasks.map((task): MakingJob => ({ task, before: journal.made[task.name], folder }));
  const progress = new Progress('Assets', jobs.length);
  const failures = new Map<string, string[]>();
  await handOut<MakingJob, Made>(new URL('assets/helper.ts', import.meta.url), jobs, ({ task: { name } }, answer) => {
    if ('error' in answer) failures.set(answer.error, [...(failures.get(answer.error) ?? []), name]);
    else journal.made[name] = answer.result;
    if (progress.advance() % 50 === 0) journal.save(); // a build that is stopped goes on from here
  });
  const planned = new Set(tasks.map(({ name }) => name));
  for (const name of Object.keys(journal.made)) if (!planned.has(name)) delete journal.made[name];
  return failures;
}

/** Removes files that nothing loads any more. */
function removeOthers(journal: Journal): void {
  const wanted = new Set([...Object.values(journal.made), ...Object.values(journal.packages)].flatMap((made) => made!.files));
  for (const part of ['assets', 'packages', 'content']) {
    for (const file of readdirSync(join(folder, part), { recursive: true, encoding: 'utf8' })) {
      const path = join(part, file);
      if (!wanted.has(path) && statSync(join(folder, path)).isFile()) rmSync(join(folder, path));
    }
  }
}

async function build(): Promise<void> {
  const sources = ofFiles('art', 'sound', 'content', 'src/loading/sets', 'tools');
  const journal = new Journal(folder);
  if (journal.isComplete(sources)) return console.log('The assets are up to date');
  const start = performance.now();
  const failures = await makeFiles(journal);
  await packFiles(journal, folder);
  removeOthers(journal);
  journal.sources = failures.size ? '' : sources;
  journal.save();
  const placeholders = Object.values(journal.made).filter((made) => made!.isPlaceholder).length;
  console.log(`Assets made in ${Math.round((performance.now() - start) / 1000)} s; ${placeholders} still have a placeholder`);
  for (const [error, [first, ...others]] of failures) {
    console.error(`${first}${others.length ? ` and ${others.length} more` : ''} could not be made: ${error}`);
  }
  if (failures.size) process.exitCode = 1;
}

const lock = new Lock(join(folder, 'cache', 'lock'));
await lock.take(() => console.log('Waiting for another build of the assets'));
try {
  await build();
} finally {
  lock.release();
}
