import { randomBytes } from 'node:crypto';
import compress from '@fastify/compress';
import type { FastifyInstance } from 'fastify';
import { clientKey, clientWord } from '../../content/gameClient.json';
import type { Database } from '../Database';
import { Accounts } from './Accounts';
import { accountRoutes } from './accountRoutes';
import { Identification } from './Identification';
import { limitRequests } from './limitRequests';
import { noticeRoutes } from './noticeRoutes';
import { readBodies } from './readBodies';
import { reportRoutes } from './reportRoutes';
import { SocialIdentity } from './SocialIdentity';
import { Tokens } from './Tokens';
import { visitRoutes } from './visitRoutes';

interface ApiOptions {
  database: Database;
  notices: string;
  tokenSeconds: number;
  socialGraph?: string;
}

/** Accounts, saves, visits, notices and reports. */
export async function answerRequests(server: FastifyInstance, options: ApiOptions): Promise<void> {
  const { database, notices, tokenSeconds, socialGraph } = options;
  const accounts = new Accounts(database);
  const tokens = new Tokens(await tokenSecret(database), tokenSeconds, { clientWord, clientKey });
  const socialIdentity = new SocialIdentity(socialGraph);
  const charge = limitRequests(server, tokens);
  readBodies(server, charge);
  await server.register(compress, { encodings: ['gzip'], globalDecompression: false });
  const identify = new Identification(tokens, accounts, socialIdentity);
  accountRoutes(server, { accounts, tokens, identify, socialIdentity, charge });
  visitRoutes(server, database, identify);
  noticeRoutes(server, notices, identify);
  reportRoutes(server, database, identify);
}

/** Made once and kept, so that a restart or a second server on the same data leaves the players signed in. */
async function tokenSecret(database: Database): Promise<string> {
  const read = "SELECT value FROM secrets WHERE name = 'tokens'";
  const { rows } = await database.execute(read);
  if (rows.length > 0) return String(rows[0].value);
  const secret = randomBytes(32).toString('hex');
  const make = { sql: "INSERT INTO secrets (name, value) VALUES ('tokens', ?) ON CONFLICT DO NOTHING", args: [secret] };
  const [, made] = await database.batch([make, read], 'write');
  return String(made.rows[0].value);
}
