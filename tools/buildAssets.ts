/*
 * Brings the folder "built" up to date, with one journal shared by all steps. The sources are
 * fingerprinted, the lock is taken, and the build ends early if the journal is complete for them.
 * Otherwise files are unpacked, made by helpers and packed, and leftovers go last, because removal
 * keeps only what the journal lists by then.
 */
import { readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { wishesFor } from '../server/wishes';
import { ofFiles } from './assets/fingerprint';
import type { MakingJob } from './assets/helper';
import { Journal } from './assets/Journal';
import { inOrder, wishedFirst } from './assets/order';
import { plan } from './assets/plan';
import type { Made } from './assets/Task';
import { handOut } from './crew';
import { Lock } from './Lock';
import { Progress } from './Progress';
import { packFiles, unpackFiles } from './packages/packFiles';

// Makes every file that the game loads, and the packages that carry them: npm run assets

const folder = 'built';

/** Makes what has changed. Of what fails, the last files stay; the result tells why, and which assets were to be made. */
async function makeFiles(journal: Journal, sources: string): Promise<Map<string, string[]>> {
  const { tasks, start } = inOrder(plan());
  const jobs = tasks.map((task): MakingJob => {
    // Without a parent process there is no `process.send`, so no task is quiet; with one, only the
    // tasks of the start are heard.
    const quietly = process.send !== undefined && !start.has(task.name);
    return { task, before: journal.made[task.name], folder, quietly };
  });
  const progress = new Progress('Assets', jobs.length);
  const failures = new Map<string, string[]>();
  let saved = 0;
  await handOut<MakingJob, Made>(
    new URL('assets/helper.ts', import.meta.url),
    jobs,
    ({ task: { name } }, answer) => {
      // Failures are grouped by their text: three tasks with the same error become one entry, told
      // at the end as the first name "and 2 more". A failed task keeps its former journal entry.
      if ('error' in answer) failures.set(answer.error, [...(failures.get(answer.error) ?? []), name]);
      else journal.made[name] = answer.result;
      progress.advance();
      // `delete` is true only for a task of the start, so this holds once, when the last of them
      // is answered, even if it failed.
      const isStartDone = start.delete(name) && start.size === 0;
      if (isStartDone) journal.start = sources;
      // `saved` begins at 0, so the first answer is saved at once and later ones about a second
      // apart. The end of the start is saved without waiting, before anybody is told.
      if (isStartDone || Date.now() > saved + 1000) {
        journal.save(); // a build that is stopped goes on from here
        saved = Date.now();
      }
      if (isStartDone) tellOfStart();
    },
    wishedFirst(wishesFor(folder)),
  );
  const planned = new Set(tasks.map(({ name }) => name));
  // This has to precede `removeOthers`, which keeps every file that an entry names.
  for (const name of Object.keys(journal.made)) if (!planned.has(name)) delete journal.made[name];
  return failures;
}

/** Whoever has started the build may want to know that the game can begin. */
const tellOfStart = () => process.send?.('start');

/** Removes files that nothing loads any more. */
function removeOthers(journal: Journal): void {
  const wanted = new Set([...Object.values(journal.made).flatMap((made) => made!.files), ...journal.packages]);
  for (const part of ['assets', 'packages', 'content']) {
    for (const file of readdirSync(join(folder, part), { recursive: true, encoding: 'utf8' })) {
      // The journal's paths are compared with forward slashes: on Windows, `a\b.png` in "assets"
      // becomes `assets/a/b.png`.
      const path = `${part}/${file.replaceAll('\\', '/')}`;
      if (!wanted.has(path) && statSync(join(folder, path)).isFile()) rmSync(join(folder, path));
    }
  }
}

async function build(sources: string): Promise<void> {
  const journal = new Journal(folder);
  if (journal.isComplete(sources)) return console.log('The assets are up to date');
  const start = performance.now();
  unpackFiles(journal, folder);
  const failures = await makeFiles(journal, sources);
  packFiles(journal, folder);
  removeOthers(journal);
  journal.sources = failures.size ? '' : sources;
  journal.save();
  console.log(`Assets made in ${Math.round((performance.now() - start) / 1000)} s`);
  const missing = Object.keys(journal.made).filter((name) => journal.made[name]!.isPlaceholder);
  if (missing.length) console.warn(`Nobody has made these yet; placeholders stand for them:\n  ${missing.join('\n  ')}`);
  for (const [error, [first, ...others]] of failures) {
    console.error(`${first}${others.length ? ` and ${others.length} more` : ''} could not be made: ${error}`);
  }
  if (failures.size) process.exitCode = 1;
}

const sources = ofFiles('art', 'sound', 'content', 'src/loading/sets', 'src/ui/goodsLooks.ts', 'tools/assets', 'tools/packages');
const lock = new Lock(join(folder, 'cache', 'lock'));
// Stopped or left alone, it makes room for the next build.
process.on('exit', () => lock.release());
// A signal without a listener would end the process with no "exit" event, and the lock would stay.
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(1));
process.on('disconnect', () => process.exit(1));
await lock.take(() => {
  console.log('Another build makes the assets');
  // While it waits, this build reads the other's journal each second, and passes the news on once
  // the same sources have their start.
  const look = setInterval(() => {
    if (new Journal(folder).start !== sources) return;
    clearInterval(look);
    tellOfStart();
  }, 1000).unref();
});
await build(sources);
// Listening for "disconnect" keeps the channel to a parent open, so the process wouldn't end by
// itself. Without an argument, the exit code set for failures stays.
process.exit();
