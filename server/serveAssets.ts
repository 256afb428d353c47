import { existsSync } from 'node:fs';
import { join } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { isBeingBuilt, noteWish } from './wishes';

/** Far more than there are assets: anybody may ask for what there will never be. */
const mostWishes = 10_000;

/** The assets one by one. Of those that are still being made, the page is told to ask again in a moment. */
export async function serveAssets(server: FastifyInstance, { built }: { built: string }): Promise<void> {
  const wished = new Set<string>();
  server.addHook('onRequest', async ({ url }, reply) => {
    if (!isBeingBuilt(built)) return;
    const path = decodeURIComponent(url.slice(1).split('?')[0]!);
    if (existsSync(join(built, path))) return;
    if (!wished.has(path) && wished.size < mostWishes) {
      noteWish(built, path);
      wished.add(path);
    }
    return reply.status(503).header('Retry-After', '1').send({ status: 'Error', message: 'Not made yet' });
  });
  await server.register(fastifyStatic, {
    // In a list, since a lone folder is searched anew at each request.
    root: [join(built, 'assets')],
    decorateReply: false,
    cacheControl: false,
    setHeaders: (reply) => void reply.header('Cache-Control', 'no-cache'),
  });
}
