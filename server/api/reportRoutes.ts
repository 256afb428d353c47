import type { FastifyInstance } from 'fastify';
import type { Database } from '../Database';
import type { Identification } from './Identification';
import { object } from './schemas';

const report = object({ description: { type: 'string', minLength: 1, maxLength: 20_000 } });

/** Players' reports and the script errors of their games, for the operators to read in the table "reports". The last twenty of a device stay. */
export function reportRoutes(server: FastifyInstance, database: Database, identify: Identification): void {
  for (const kind of ['report', 'error']) {
    server.post<{ Body: { description: string } }>(`/${kind}/create`, { schema: { body: report } }, async (request) => {
      const device = await identify.device(request);
      await database.batch(
        [
          {
            sql: 'INSERT INTO reports (kind, device_uid, description) VALUES (?, ?, ?)',
            args: [kind, device, request.body.description],
          },
          {
            sql: `DELETE FROM reports WHERE device_uid = :device AND kind = :kind
                  AND id NOT IN (SELECT id FROM reports WHERE device_uid = :device AND kind = :kind ORDER BY id DESC LIMIT 20)`,
            args: { device, kind },
          },
        ],
        'write',
      );
      return { status: 'Success' };
    });
  }
}
