import { fileURLToPath } from 'node:url';
import Fastify, { type FastifyInstance } from 'fastify';
import { serveFiles } from './serveFiles';

const project = fileURLToPath(new URL('..', import.meta.url));

/** The folder holds dist/ and built/. */
export async function createServer(folder = project): Promise<FastifyInstance> {
  const server = Fastify({ forceCloseConnections: true });
  await server.register(serveFiles, { folder });
  return server;
}
