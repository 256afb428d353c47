import { join } from 'node:path';
import fastifyStatic, { type FastifyStaticOptions } from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { servePage } from './servePage';

/** The built page, the assets and their packages, and the archives of later chapters. */
export async function serveFiles(server: FastifyInstance, { folder }: { folder: string }): Promise<void> {
  servePage(server, join(folder, 'dist'));
  // In a list, since a lone folder is searched anew at each request.
  const serve = (name: string, options: Partial<FastifyStaticOptions>) =>
    server.register(fastifyStatic, { prefix: `/${name}/`, root: [join(folder, 'built', name)], decorateReply: false, ...options });
  const changing = {
    cacheControl: false,
    setHeaders: (reply: { header(name: string, value: string): void }) => reply.header('Cache-Control', 'no-cache'),
  };
  await serve('assets', changing);
  await serve('content', changing);
  await serve('packages', { ...changing, preCompressed: true });
  // Named after their contents, so a copy never grows old.
  await serve('packages/parts', { immutable: true, maxAge: '1y' });
}
