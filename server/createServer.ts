import { createReadStream } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import Fastify, { type FastifyInstance } from 'fastify';
import { answerRequests } from './api/answerRequests';
import { seedBots } from './bots/seedBots';
import { openDatabase } from './database';
import { serveFiles } from './serveFiles';

const project = fileURLToPath(new URL('..', import.meta.url));
const notices = fileURLToPath(new URL('notices.json', import.meta.url));
const feedbackPage = new URL('feedback.html', import.meta.url);

interface ServerOptions {
  /** Holds dist/ and built/, and data/ for the players' saves. */
  folder?: string;
  /** The address of a libSQL server in place of the file in data/. */
  databaseUrl?: string;
  databaseToken?: string;
  /** The address of the social network's graph, where sign-ins are checked. */
  socialGraph?: string;
  tokenSeconds?: number;
}

export async function createServer(options: ServerOptions = {}): Promise<FastifyInstance> {
  const { folder = project, databaseUrl, databaseToken, socialGraph, tokenSeconds = 3600 } = options;
  const server = Fastify({
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true },
    // null is no 0, and a list with one number no number.
    ajv: { customOptions: { coerceTypes: false } },
  });
  server.addHook('onRequest', async (request, reply) => {
    // The phone apps' pages have an address of their own. Nothing here goes by cookies, so any page may ask.
    reply.header('Access-Control-Allow-Origin', '*');
    if (request.method !== 'OPTIONS') return;
    reply
      .header('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE')
      .header('Access-Control-Allow-Headers', 'Authorization, Content-Type, Social-Token');
    return reply.status(204).send();
  });

  server.setNotFoundHandler((_request, reply) => reply.status(404).send({ status: 'Error', message: 'Not found' }));

  const database = await openDatabase(databaseUrl ?? pathToFileURL(join(folder, 'data', 'game.db')).href, databaseToken);
  server.addHook('onClose', async () => database.close());
  await seedBots(database);
  await server.register(answerRequests, { database, notices, tokenSeconds, socialGraph });
  server.get('/feedback', (_request, reply) => reply.type('text/html').send(createReadStream(feedbackPage)));
  await server.register(serveFiles, { folder });
  return server;
}
