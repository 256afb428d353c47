import type { Client } from '@libsql/client';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Identification } from './Identification';
import { Refusal } from './Refusal';
import { id, object, text } from './schemas';

/** The gifts of the game. The receiver's game grants what it reads here, so nothing else may come through. */
const gifts = [
  { gift_name: 'freePlays', gift_value: 3 },
  { gift_name: 'speedUp', gift_value: 20 },
  { gift_name: 'coins', gift_value: 30 },
];
const action = {
  ...object({ name: { type: 'string', maxLength: 100 }, gift_title: text, gift_name: text, gift_value: id }),
  additionalProperties: false,
  anyOf: gifts.map(({ gift_name, gift_value }) => ({ properties: { gift_name: { const: gift_name }, gift_value: { const: gift_value } } })),
};
const longestAnswer = 100;

interface Visit {
  id: number;
  facebook_id: string;
  visited_id: string;
  action: object;
}

/** Gifts between friends, and the operators' letters. An accepted one is not shown again. */
export function visitRoutes(server: FastifyInstance, database: Client, identify: Identification): void {
  server.post<{ Body: Visit }>(
    '/social/create',
    { schema: { body: object({ facebook_id: text, visited_id: text, action }) } },
    async (request) => {
      const { facebook_id, visited_id, action } = request.body;
      await checkSocialId(request, facebook_id);
      const { rowsAffected } = await database.execute({
        sql: `INSERT INTO visits (facebook_id, visited_id, action)
              SELECT :sender, :receiver, :action WHERE EXISTS (SELECT 1 FROM users WHERE facebook_id = :receiver)`,
        args: { sender: facebook_id, receiver: visited_id, action: JSON.stringify(action) },
      });
      if (rowsAffected === 0) throw new Refusal(404, 'No users found');
      return { status: 'Success' };
    },
  );

  server.get<{ Params: { socialId: string } }>('/social/read/:socialId', async (request) => {
    await checkSocialId(request, request.params.socialId);
    return { data: await visitsSince('', request.params.socialId) };
  });

  server.post<{ Params: { socialId: string }; Body: { date: string } }>(
    '/social/read/date/:socialId',
    { schema: { body: object({ date: text }) } },
    async (request) => {
      await checkSocialId(request, request.params.socialId);
      return { data: await visitsSince(request.body.date, request.params.socialId) };
    },
  );

  server.put<{ Body: Visit }>(
    '/social/update',
    { schema: { body: object({ id, facebook_id: text, visited_id: text }) } },
    async (request) => {
      const { id, facebook_id, visited_id } = request.body;
      await checkSocialId(request, visited_id);
      const { rowsAffected } = await database.execute({
        sql: 'UPDATE visits SET accept = 1 WHERE id = ? AND facebook_id = ? AND visited_id = ? AND accept = 0',
        args: [id, facebook_id, visited_id],
      });
      if (rowsAffected === 0) throw new Refusal(404, 'Social visit was not found or already accepted');
      return { status: 'Success' };
    },
  );

  async function checkSocialId(request: FastifyRequest, claimed: string): Promise<void> {
    const { socialId } = await identify.player(request);
    if (socialId !== claimed) throw new Refusal(403, 'Not allowed');
  }

  async function visitsSince(date: string, socialId: string) {
    const { rows } = await database.execute({
      sql: `SELECT id, facebook_id, visited_id, action, visited_at, accept FROM visits
            WHERE visited_id = ? AND accept = 0 AND visited_at >= ? ORDER BY id DESC LIMIT ?`,
      args: [socialId, date, longestAnswer],
    });
    if (rows.length === 0) throw new Refusal(404, 'No visits found');
    return rows;
  }
}
