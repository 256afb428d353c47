import { join } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { serveAssets } from './serveAssets';
import { servePage } from './servePage';
import { serveParts } from './serveParts';

/** The built page, the assets and their packages, and the archives of later chapters. */
export async function serveFiles(server: FastifyInstance, { folder }: { folder: string }): Promise<void> {
  servePage(server, join(folder, 'dist'));
  serveParts(server, join(folder, 'built', 'packages', 'parts'));
  await server.register(serveAssets, { prefix: '/assets', built: join(folder, 'built') });
  for (const name of ['content', 'packages']) {
    await server.register(fastifyStatic, {
      prefix: `/${name}/`,
      // In a list, since a lone folder is searched anew at each request.
      root: [join(folder, 'built', name)],
      decorateReply: false,
      preCompressed: name === 'packages',
      cacheControl: false,
      setHeaders: (reply) => void reply.header('Cache-Control', 'no-cache'),
    });
  }
}
