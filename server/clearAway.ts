import type { FastifyInstance } from 'fastify';
import type { Database } from './Database';

const hour = 3_600_000;

/** Once an hour the running server drops reports and accepted gifts that are older than 90 days. */
export function clearAway(server: FastifyInstance, database: Database): void {
  const old = "< datetime('now', '-90 days')";
  const clear = () =>
    database
      .batch([`DELETE FROM reports WHERE reported_at ${old}`, `DELETE FROM visits WHERE accept = 1 AND visited_at ${old}`], 'write')
      .catch((error) => console.error('Old reports and gifts could not be cleared away:', error));
  let timer: NodeJS.Timeout;
  server.addHook('onListen', async () => {
    timer = setInterval(clear, hour);
    await clear();
  });
  server.addHook('onClose', async () => clearInterval(timer));
}
