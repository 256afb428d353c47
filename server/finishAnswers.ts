import type { FastifyInstance } from 'fastify';

/** Containers are killed ten seconds after they were told to stop. */
const patience = 8000;

/** A server that is told to close answers the requests that are under way, and ends their connections. */
export function finishAnswers(server: FastifyInstance): void {
  server.addHook('preClose', async () => {
    const http = server.server;
    const sweep = setInterval(() => http.closeIdleConnections(), 50);
    const end = setTimeout(() => http.closeAllConnections(), patience);
    http.once('close', () => {
      clearInterval(sweep);
      clearTimeout(end);
    });
  });
}
