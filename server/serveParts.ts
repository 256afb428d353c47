import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';

/** A part has a megabyte at most. */
const mostInMemory = 64;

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
  server.get<{ Params: { name: string } }>('/packages/parts/:name', async ({ params: { name } }, reply) => {
    if (!/^[\w-]+\.bin$/.test(name)) return reply.callNotFound();
    try {
      const part = await read(name);
      // Named after its contents, so a copy never grows old.
      return reply.header('Cache-Control', 'public, max-age=31536000, immutable').type('application/octet-stream').send(part);
    } catch (error) {
      recent.delete(name);
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
      return reply.callNotFound();
    }
  });
}
