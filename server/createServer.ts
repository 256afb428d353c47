import { createReadStream } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import Fastify, { type FastifyInstance } from 'fastify';
import { answerErrors } from './answerErrors';
import { answerHealth } from './answerHealth';
import { answerRequests } from './api/answerRequests';
import { longestText } from './api/schemas';
import { seedBots } from './bots/seedBots';
import { clearAway } from './clearAway';
import { finishAnswers } from './finishAnswers';
import { openDatabase } from './openDatabase';
import { serveFiles } from './serveFiles';

const project = fileURLToPath(new URL('..', import.meta.url));
const notices = fileURLToPath(new URL('notices.json', import.meta.url));
const feedbackPage = new URL('feedback.html', import.meta.url);
const helpPage = new URL('help.html', import.meta.url);
const privacyPage = new URL('privacy.html', import.meta.url);

interface ServerOptions {
  /** Holds dist/ and built/, and data/ for the players' saves. */
  folder?: string;
  /** The address of a libSQL server in place of the file in data/. */
  databaseUrl?: string;
  databaseToken?: string;
  /** The address of the social network's graph, where sign-ins are checked. */
  socialGraph?: string;
  /** The addresses of the proxies in front, whose word on the players' addresses counts. */
  proxies?: string;
  tokenSeconds?: number;
}

export async function createServer(options: ServerOptions = {}): Promise<FastifyInstance> {
  const { folder = project, databaseUrl, databaseToken, socialGraph, proxies = 'loopback', tokenSeconds = 3600 } = options;
  const server = Fastify({
    trustProxy: proxies,
    // A long report; saves may have more.
    bodyLimit: 128 * 1024,
    // As long as the game waits for an upload.
    requestTimeout: 60_000,
    forceCloseConnections: 'idle',
    return503OnClosing: false,
    // A character of a device id can take three in an address.
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 3 * longestText },
    // null is no 0, and a list with one number no number.
    ajv: { customOptions: { coerceTypes: false } },
  });
  server.addHook('onRequest', async (request, reply) => {
    // The phone apps' pages have an address of their own. Nothing here goes by cookies, so any page may ask.
    // An archive's version tells whether a download that broke off can go on.
    reply.header('Access-Control-Allow-Origin', '*').header('Access-Control-Expose-Headers', 'ETag');
    if (request.method !== 'OPTIONS') return;
    reply
      .header('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE')
      .header('Access-Control-Allow-Headers', 'Authorization, Content-Encoding, Content-Type, Range, Social-Token')
      .header('Access-Control-Max-Age', '86400');
    return reply.status(204).send();
  });
  answerErrors(server);
  finishAnswers(server);

  const database = await openDatabase(databaseUrl ?? pathToFileURL(join(folder, 'data', 'game.db')).href, databaseToken);
  server.addHook('onClose', () => database.close());
  await seedBots(database);
  clearAway(server, database);
  await server.register(answerRequests, { database, notices, tokenSeconds, socialGraph });
  answerHealth(server, database);
  server.get('/feedback', (_request, reply) => reply.type('text/html').send(createReadStream(feedbackPage)));
  for (const address of ['/help-center', '/help-center/*'])
    server.get(address, (_request, reply) => reply.type('text/html').send(createReadStream(helpPage)));
  server.get('/privacy', (_request, reply) => reply.type('text/html').send(createReadStream(privacyPage)));
  await server.register(serveFiles, { folder });
  return server;
}
