import { readFile } from 'node:fs/promises';
import type { FastifyInstance } from 'fastify';
import type { Identification } from './Identification';

/** The file is read anew for every game that starts, so that an edit counts at once. */
export function noticeRoutes(server: FastifyInstance, file: string, identify: Identification): void {
  server.get('/notification/read/all', async (request) => {
    await identify.device(request);
    return { data: JSON.parse(await readFile(file, 'utf8')) };
  });
}
