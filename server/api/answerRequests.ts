import { randomBytes } from 'node:crypto';
import type { Client } from '@libsql/client';
import type { FastifyError, FastifyInstance } from 'fastify';
import { clientKey, clientWord } from '../../content/gameClient.json';
import { Accounts } from './Accounts';
import { accountRoutes } from './accountRoutes';
import { Identification } from './Identification';
import { noticeRoutes } from './noticeRoutes';
import { Refusal } from './Refusal';
import { reportRoutes } from './reportRoutes';
import { SocialIdentity } from './SocialIdentity';
import { Tokens } from './Tokens';
import { visitRoutes } from './visitRoutes';

interface ApiOptions {
  database: Client;
  notices: string;
  tokenSeconds: number;
  socialGraph?: string;
}

/** Accounts, saves, visits, notices and reports. Every error answer has the fields "status" and "message". */
export async function answerRequests(server: FastifyInstance, options: ApiOptions): Promise<void> {
  const { database, notices, tokenSeconds, socialGraph } = options;
  server.setErrorHandler((error: FastifyError | Refusal, _request, reply) => {
    const { statusCode = 500 } = error;
    if (statusCode >= 500) console.error(error);
    const status = error instanceof Refusal ? error.status : 'Error';
    reply.status(statusCode).send({ status, message: statusCode < 500 ? error.message : 'Internal Server Error' });
  });
  // Some requests come without a content type.
  server.removeContentTypeParser('text/plain');
  server.addContentTypeParser('*', { parseAs: 'string' }, server.getDefaultJsonParser('error', 'error'));

  const accounts = new Accounts(database);
  const tokens = new Tokens(await tokenSecret(database), tokenSeconds, { clientWord, clientKey });
  const socialIdentity = new SocialIdentity(database, socialGraph);
  const identify = new Identification(tokens, accounts, socialIdentity);
  accountRoutes(server, { accounts, tokens, identify, socialIdentity });
  visitRoutes(server, database, identify);
  noticeRoutes(server, notices, identify);
  reportRoutes(server, database, identify);
}

/** Made once and kept, so that a restart or a second server on the same data leaves the players signed in. */
async function tokenSecret(database: Client): Promise<string> {
  const [, { rows }] = await database.batch(
    [
      { sql: "INSERT INTO secrets (name, value) VALUES ('tokens', ?) ON CONFLICT DO NOTHING", args: [randomBytes(32).toString('hex')] },
      "SELECT value FROM secrets WHERE name = 'tokens'",
    ],
    'write',
  );
  return String(rows[0].value);
}
