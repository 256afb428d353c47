import type { FastifyError, FastifyInstance } from 'fastify';
import { Refusal } from './api/Refusal';

const minute = 60_000;
/** Between two lines, so that nobody can fill the disk with them. */
const pause = 100;

/** Every error answer has the fields "status" and "message"; the server's own faults go into its log. */
export function answerErrors(server: FastifyInstance): void {
  let nextLine = 0;
  let nextStack = 0;
  server.setNotFoundHandler((_request, reply) => reply.status(404).send({ status: 'Error', message: 'Not found' }));
  server.setErrorHandler((error: FastifyError | Refusal, { method, routeOptions }, reply) => {
    const { statusCode = 500 } = error;
    const isRefusal = error instanceof Refusal;
    const answer = isRefusal || statusCode < 500 ? error.message : 'Internal Server Error';
    reply.status(statusCode).send({ status: isRefusal ? error.status : 'Error', message: answer });
    if (statusCode < 500 || Date.now() < nextLine) return;
    nextLine = Date.now() + pause;
    // The route and not the address, in which the keys of players stand.
    console.error(`${new Date().toISOString()} ${method} ${routeOptions.url}: ${error.message}`);
    if (!isRefusal && Date.now() >= nextStack) {
      nextStack = Date.now() + minute;
      console.error(error);
    }
  });
}
