import type { FastifyInstance, FastifyRequest } from 'fastify';
import { friendsGifts } from '../../src/record/tables/gameFields';
import type { Database } from '../Database';
import type { Player } from './Accounts';
import type { Identification } from './Identification';
import { Refusal } from './Refusal';
import { id, object, text } from './schemas';

/** The receiver's game shows and grants what it reads here, so nothing but the game's own gifts may come through. */
const action = {
  ...object({ name: { type: 'string', maxLength: 100 }, gift_title: text, gift_name: text, gift_value: id }),
  additionalProperties: false,
  anyOf: friendsGifts().map(({ title, gift }) => ({
    properties: { gift_title: { const: title }, gift_name: { const: gift.name }, gift_value: { const: gift.value } },
  })),
};
const longestAnswer = 100;

interface Visit {
  id: number;
  facebook_id: string;
  visited_id: string;
  action: { gift_name: string };
  /** The date on the sender's device. */
  day?: string;
}

/** Gifts between friends, and the operators' letters. An accepted one is not shown again. */
export function visitRoutes(server: FastifyInstance, database: Database, identify: Identification): void {
  server.post<{ Body: Visit }>(
    '/social/create',
    { schema: { body: object({ facebook_id: text, visited_id: text, action }, { day: text }) } },
    async (request) => {
      const { facebook_id, visited_id } = request.body;
      await checkSocialId(request, facebook_id);
      if (visited_id === facebook_id) throw new Refusal(403, 'Not allowed');
      const { rows } = await database.execute({ sql: 'SELECT 1 FROM users WHERE facebook_id = ? LIMIT 1', args: [visited_id] });
      if (rows.length === 0) throw new Refusal(404, 'No users found');
      if (!(await isNewGift(request.body))) throw new Refusal(409, 'Gift already sent');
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
      const { device } = await checkSocialId(request, visited_id);
      // The device asks again when the answer got lost; browsers do so by themselves.
      const { rowsAffected } = await database.execute({
        sql: `UPDATE visits SET accept = 1, accepted_by = :device
              WHERE id = :id AND facebook_id = :facebook_id AND visited_id = :visited_id AND (accept = 0 OR accepted_by = :device)`,
        args: { id, facebook_id, visited_id, device },
      });
      if (rowsAffected === 0) throw new Refusal(404, 'Social visit was not found or already accepted');
      return { status: 'Success' };
    },
  );

  async function checkSocialId(request: FastifyRequest, claimed: string): Promise<Player> {
    const player = await identify.player(request);
    if (player.socialId !== claimed) throw new Refusal(403, 'Not allowed');
    return player;
  }

  /**
   * A player gives a friend one gift of each kind a day, so one whose answer got lost can be sent again without coming twice.
   * Two may come shortly one after the other, around her midnight; more only when she makes days up.
   * A clock that was set back must not date a gift before those that its receiver has read.
   */
  async function isNewGift({ facebook_id: sender, visited_id: receiver, action, day }: Visit): Promise<boolean> {
    const { rowsAffected } = await database.execute({
      sql: `INSERT INTO visits (facebook_id, visited_id, action, sent_on, visited_at)
            SELECT :sender, :receiver, :action, :day,
              max(CURRENT_TIMESTAMP, (SELECT ifnull(max(visited_at), '') FROM visits WHERE visited_id = :receiver))
            WHERE (
              SELECT count(*) < 2 AND ifnull(max(sent_on = :day), 0) = 0 FROM visits
              WHERE facebook_id = :sender AND visited_id = :receiver AND json_extract(action, '$.gift_name') = :gift
              AND (sent_on = :day OR visited_at BETWEEN datetime('now', '-20 hours') AND CURRENT_TIMESTAMP))`,
      args: { sender, receiver, action: JSON.stringify(action), gift: action.gift_name, day: dayOf(day) },
    });
    return rowsAffected > 0;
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

const longestDifference = 48 * 3_600_000;

/** Her day may have begun sooner or later than the server's; a device whose clock is wrong goes by the server's. */
function dayOf(claimed = ''): string {
  const time = Date.parse(claimed);
  return new Date(Math.abs(time - Date.now()) < longestDifference ? time : Date.now()).toDateString();
}
