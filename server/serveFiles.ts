import { join } from 'node:path';
import compress from '@fastify/compress';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** The built page, the assets and their packages, and the archives of later chapters. */
export async function serveFiles(server: FastifyInstance, { folder }: { folder: string }): Promise<void> {
  const page = join(folder, 'dist');
  const built = join(folder, 'built');
  // These files are named after their contents, so a copy never grows old.
  const hashedFiles = [join(page, 'assets'), join(built, 'packages', 'parts')];
  const folders = [
    { prefix: '/', root: page },
    { prefix: '/assets/', root: [join(page, 'assets'), join(built, 'assets')] },
    { prefix: '/packages/', root: join(built, 'packages') },
    { prefix: '/content/', root: join(built, 'content') },
  ];
  // Packages lie there compressed; this is for the page's own scripts.
  await server.register(compress, { encodings: ['gzip'] });
  for (const [index, { prefix, root }] of folders.entries()) {
    await server.register(fastifyStatic, {
      prefix,
      root,
      decorateReply: index === 0,
      preCompressed: true,
      cacheControl: false,
      setHeaders: (response, path) => {
        const isHashed = hashedFiles.some((hashed) => path.startsWith(hashed));
        response.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
      },
    });
  }
}
