// Plain JavaScript, for which a thread needs no compiler.
import { parentPort, workerData } from 'node:worker_threads';
import { createClient } from '@libsql/client';

/** How many milliseconds a question waits for another program that is writing. */
const patience = 5000;

const database = createClient({ url: workerData, timeout: patience, concurrency: 1 });
await database.execute('PRAGMA journal_mode = WAL');
// Nobody waits for the disk: after a power cut the last saves may be missing, after a crash of the server none.
await database.execute('PRAGMA synchronous = NORMAL');

/** Since the last question was given up. Whoever has waited behind it as long is refused with it. */
let isLocked = false;

parentPort.on('message', async (question) => {
  if (question === 'close') {
    database.close();
    return parentPort.close();
  }
  const { id, method, words, time } = question;
  try {
    if (isLocked && Date.now() > time + patience) throw Object.assign(new Error('Still locked'), { code: 'SQLITE_BUSY' });
    parentPort.postMessage({ id, result: await database[method](...words) });
    isLocked = false;
  } catch ({ message, code }) {
    isLocked = code === 'SQLITE_BUSY';
    parentPort.postMessage({ id, failure: { message, code } });
  }
});
parentPort.postMessage('ready');
