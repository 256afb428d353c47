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
  const serve = (prefix: string, root: string | string[]) =>
    server.register(fastifyStatic, {
      prefix,
      root,
      decorateReply: prefix === '/content/',
      preCompressed: true,
      cacheControl: false,
      setHeaders: (response, path) => {
        const isHashed = hashedFiles.some((hashed) => path.startsWith(hashed));
        response.header('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
      },
    });
  await serve('/content/', join(built, 'content'));
  await serve('/packages/', join(built, 'packages'));
  // Those are as small as they get; the page's scripts are compressed on their way.
  await server.register(compress, { encodings: ['gzip'] });
  await serve('/', page);
  await serve('/assets/', [join(page, 'assets'), join(built, 'assets')]);
}
