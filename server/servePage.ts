import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';
import type { FastifyInstance } from 'fastify';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.txt': 'text/plain',
  '.woff2': 'font/woff2',
};
/** The page's first question, known before it can ask. */
const first = '<packages/boot.package>; rel=preload; as=fetch; crossorigin';
/** Developers play the phone versions in the browser; these don't ask for packages. */
const asPhone = /[?&](device|app)=/;
const copies = { br: '.br', gzip: '.gz' };

/** Every visitor wants all files of the page, and they are small: the server reads them once, with their compressed copies. */
export function servePage(server: FastifyInstance, folder: string): void {
  if (!existsSync(folder)) return;
  const paths = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((path) => extname(path));
  const files = new Map(paths.map((path) => [path.replaceAll('\\', '/'), readFileSync(join(folder, path))]));
  for (const [name, file] of files) {
    if (Object.values(copies).includes(extname(name))) continue;
    const isPage = name === 'index.html';
    server.get(isPage ? '/' : `/${name}`, ({ headers, url }, reply) => {
      const accepted = headers['accept-encoding'] ?? '';
      const encoding = Object.entries(copies).find(([encoding, ending]) => accepted.includes(encoding) && files.has(name + ending));
      if (encoding) reply.header('Content-Encoding', encoding[0]);
      if (isPage && !asPhone.test(url)) reply.header('Link', first);
      return (
        reply
          .header('Vary', 'Accept-Encoding')
          // The others are named after their contents, so a copy never grows old.
          .header('Cache-Control', isPage ? 'no-cache' : 'public, max-age=31536000, immutable')
          .type(types[extname(name)] ?? 'application/octet-stream')
          .send(encoding ? files.get(name + encoding[1]) : file)
      );
    });
  }
}
