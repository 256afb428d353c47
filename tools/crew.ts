import { fork, type Serializable } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';
import { fileURLToPath } from 'node:url';

type Answer<Result> = { result: Result } | { error: string };

/** In a helper process: does one job after the other. */
export function takeJobs<Job, Result>(work: (job: Job) => Promise<Result>): void {
  // Nobody waits for the answer any more. Whoever is about to send one may notice it first.
  for (const end of ['disconnect', 'error']) process.on(end, () => process.exit());
  process.on('message', async (job: Job) => {
    const answer: Answer<Result> = await work(job).then(
      (result) => ({ result }),
      (error: Error) => ({ error: error.stack ?? String(error) }),
    );
    process.send!(answer);
  });
}

/** The memory of pictures and their many layers is kept and used again: asking for it anew took a third of the time. */
const env = {
  ...process.env,
  MIMALLOC_PURGE_DELAY: '1000',
  MIMALLOC_ALLOW_LARGE_OS_PAGES: '1',
  GLIBC_TUNABLES: ['hugetlb=1', 'mmap_threshold=1000000000', 'trim_threshold=1000000000', 'top_pad=67108864']
    .map((setting) => `glibc.malloc.${setting}`)
    .join(':'),
};

/** One for each processor, as far as the memory reaches: a film takes 1.5 GB. */
const mostHelpers = Math.max(1, Math.min(availableParallelism(), Math.floor(totalmem() / 2e9)));

/**
 * Has jobs done by helper processes. A job that fails is told about, and the others go on.
 * `choose` takes the next one out of those that wait.
 */
export async function handOut<Job, Result>(
  module: URL,
  jobs: readonly Job[],
  onDone: (job: Job, answer: Answer<Result>) => void,
  choose = (waiting: Job[]) => waiting.shift(),
): Promise<void> {
  const file = fileURLToPath(module);
  const waiting = [...jobs];
  const work = (): Promise<void> =>
    new Promise((resolve) => {
      const helper = fork(file, { env });
      let job = choose(waiting);
      const next = () => (job === undefined ? helper.disconnect() : helper.send(job as Serializable));
      helper.on('message', (answer: Answer<Result>) => {
        onDone(job!, answer);
        job = choose(waiting);
        next();
      });
      helper.on('exit', (code) => {
        if (job === undefined) return resolve();
        onDone(job, { error: `The helper ended with ${code}` });
        resolve(waiting.length > 0 ? work() : undefined);
      });
      next();
    });
  await Promise.all(Array.from({ length: Math.min(mostHelpers, jobs.length) }, work));
}
