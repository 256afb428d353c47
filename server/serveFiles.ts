import { join } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** The built page, the assets and their packages, and the archives of later chapters, compressed where the build has laid such a copy beside them. */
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
  await serve('/', page);
  await serve('/assets/', [join(page, 'assets'), join(built, 'assets')]);
}
