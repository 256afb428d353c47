import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { Refusal } from './api/Refusal';
import type { Database } from './Database';

const second = 1000;
/** As long as a late save: a full disk may have room for less. */
const write = 'REPLACE INTO probes (id, content) VALUES (1, randomblob(100000))';

/** Tells those who watch the server whether a save would succeed. It does so in a second, whatever the database does. */
export function answerHealth(server: FastifyInstance, database: Database): void {
  let probe: Promise<unknown> | undefined;
  const forget = () => {
    probe = undefined;
  };
  server.get('/health', async () => {
    // Anybody may ask, and as often as she likes.
    probe ??= database.execute(write).finally(() => setTimeout(forget, second).unref());
    const silence = wait(second, undefined, { ref: false }).then(() => {
      throw new Refusal(503, 'The database is busy');
    });
    await Promise.race([probe, silence]);
    return { status: 'Success' };
  });
}
