import type { Client } from '@libsql/client';
import type { FastifyInstance } from 'fastify';
import type { Identification } from './Identification';
import { object } from './schemas';

const report = object({ description: { type: 'string', minLength: 1, maxLength: 20_000 } });

/** Players' reports and the script errors of their games, for the operators to read in the table "reports". */
export function reportRoutes(server: FastifyInstance, database: Client, identify: Identification): void {
  for (const kind of ['report', 'error']) {
    server.post<{ Body: { description: string } }>(`/${kind}/create`, { schema: { body: report } }, async (request) => {
      await database.execute({
        sql: 'INSERT INTO reports (kind, device_uid, description) VALUES (?, ?, ?)',
        args: [kind, await identify.device(request), request.body.description],
      });
      return { status: 'Success' };
    });
  }
}
