import { type ChildProcess, fork, type Serializable } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';

type Answer<Result> = { result: Result } | { error: string };

/** In a helper process: does one job after the other. */
export function takeJobs<Job, Result>(work: (job: Job) => Promise<Result>): void {
  process.on('disconnect', () => process.exit()); // nobody waits for the answer any more
  process.on('message', async (job: Job) => {
    const answer: Answer<Result> = await work(job).then(
      (result) => ({ result }),
      (error: Error) => ({ error: error.stack ?? String(error) }),
    );
    process.send!(answer);
  });
}

/** Has jobs done by helper processes, one for each processor. A job that fails is told about, and the others go on. */
export async function handOut<Job, Result>(
  helper: URL,
  jobs: readonly Job[],
  onDone: (job: Job, answer: Answer<Result>) => void,
): Promise<void> {
  const waiting = [...jobs];
  const work = (process: ChildProcess): Promise<void> =>
    new Promise((resolve, reject) => {
      let job = waiting.shift();
      const next = () => (job === undefined ? process.disconnect() : process.send(job as Serializable));
      process.on('message', (answer: Answer<Result>) => {
        onDone(job!, answer);
        job = waiting.shift();
        next();
      });
      process.on('exit', (code) => (job === undefined ? resolve() : reject(new Error(`A helper ended with ${code}`))));
      next();
    });
  const count = Math.min(availableParallelism(), jobs.length);
  await Promise.all(Array.from({ length: count }, () => work(fork(fileURLToPath(helper)))));
}
