// Plain JavaScript, for which a thread needs no compiler.
import { parentPort, workerData } from 'node:worker_threads';
import { createClient } from '@libsql/client';

/** How many milliseconds a question waits for its turn, and then for another program that is writing. */
const patience = 5000;

const database = createClient({ url: workerData, timeout: patience, concurrency: 1 });
await database.execute('PRAGMA journal_mode = WAL');
// Nobody waits for the disk: after a power cut the last saves may be missing, after a crash of the server none.
await database.execute('PRAGMA synchronous = NORMAL');

parentPort.on('message', async (question) => {
  if (question === 'close') {
    database.close();
    return parentPort.close();
  }
  const { id, method, words, time } = question;
  try {
    if (Date.now() > time + patience) throw Object.assign(new Error('Others have waited too long'), { code: 'SQLITE_BUSY' });
    parentPort.postMessage({ id, result: await database[method](...words) });
  } catch ({ message, code }) {
    parentPort.postMessage({ id, failure: { message, code } });
  }
});
parentPort.postMessage('ready');
