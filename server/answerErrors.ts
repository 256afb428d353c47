import type { FastifyError, FastifyInstance } from 'fastify';
import { Refusal } from './api/Refusal';

const minute = 60_000;

/** Every error answer has the fields "status" and "message"; the server's own faults go into its log. */
export function answerErrors(server: FastifyInstance): void {
  let nextStack = 0;
  server.setNotFoundHandler((_request, reply) => reply.status(404).send({ status: 'Error', message: 'Not found' }));
  server.setErrorHandler((error: FastifyError | Refusal, { method, routeOptions }, reply) => {
    const { statusCode = 500 } = error;
    const status = error instanceof Refusal ? error.status : 'Error';
    if (statusCode < 500) return reply.status(statusCode).send({ status, message: error.message });
    // The route and not the address, in which the keys of players stand.
    console.error(`${new Date().toISOString()} ${method} ${routeOptions.url}: ${error.message}`);
    if (Date.now() >= nextStack) {
      nextStack = Date.now() + minute;
      console.error(error);
    }
    return reply.status(statusCode).send({ status, message: 'Internal Server Error' });
  });
}
