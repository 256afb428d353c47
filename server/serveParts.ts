import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';

/** A part has a megabyte at most. */
const mostInMemory = 64;

/** The first byte that is asked for: a page whose download broke off wants only the rest. */
const startOf = (range = '', size: number): number => {
  const from = Number(/^bytes=(\d+)-$/.exec(range)?.[1] ?? 0);
  return from < size ? from : 0;
};

/** The parts of the packages, which carry most of the game. Those asked for last stay in memory, since many players start at the same time. */
export function serveParts(server: FastifyInstance, folder: string): void {
  const recent = new Map<string, Promise<Buffer>>();
  const read = (name: string) => {
    const part = recent.get(name) ?? readFile(join(folder, name));
    recent.delete(name);
    recent.set(name, part);
    if (recent.size > mostInMemory) recent.delete(recent.keys().next().value!);
    return part;
  };
  server.get<{ Params: { name: string } }>('/packages/parts/:name', async ({ headers, params: { name } }, reply) => {
    if (!/^[\w-]{1,100}\.bin$/.test(name)) return reply.callNotFound();
    try {
      const part = await read(name);
      const from = startOf(headers.range, part.length);
      if (from > 0) reply.status(206).header('Content-Range', `bytes ${from}-${part.length - 1}/${part.length}`);
      return (
        reply
          // Named after its contents, so a copy never grows old.
          .header('Cache-Control', 'public, max-age=31536000, immutable')
          .header('ETag', `"${name}"`)
          .header('Accept-Ranges', 'bytes')
          .type('application/octet-stream')
          .send(part.subarray(from))
      );
    } catch (error) {
      recent.delete(name);
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
      return reply.callNotFound();
    }
  });
}
