import { createHash } from 'node:crypto';
import type { Client } from '@libsql/client';
import type { FastifyRequest } from 'fastify';
import { Refusal } from './Refusal';

/** The operators' letters come from this sender. */
const operators = '11111111';

/**
 * Checks that a player is who she says she is on the social network, by the access token that its sign-in gave her device.
 * Without a network to ask, the first token seen for an id is the one that it needs from then on.
 */
export class SocialIdentity {
  constructor(
    private readonly database: Client,
    private readonly graphAddress?: string,
  ) {}

  async check(request: FastifyRequest, socialId: string): Promise<void> {
    const token = request.headers['social-token'];
    const isProven =
      typeof token === 'string' &&
      token !== '' &&
      socialId !== operators &&
      (this.graphAddress ? (await this.idOf(token)) === socialId : await this.isFirstToken(socialId, token));
    if (!isProven) throw new Refusal(403, 'Social sign-in needed');
  }

  private async idOf(token: string): Promise<string | undefined> {
    const answer = await fetch(`${this.graphAddress}/me?fields=id`, {
      headers: { Authorization: `Bearer ${token}` },
      signal: AbortSignal.timeout(5000),
    });
    return answer.ok ? String(((await answer.json()) as { id: unknown }).id) : undefined;
  }

  private async isFirstToken(socialId: string, token: string): Promise<boolean> {
    const name = `social ${socialId}`;
    const hash = createHash('sha256').update(token).digest('hex');
    const [, known] = await this.database.batch(
      [
        { sql: 'INSERT INTO secrets (name, value) VALUES (?, ?) ON CONFLICT DO NOTHING', args: [name, hash] },
        { sql: 'SELECT value FROM secrets WHERE name = ?', args: [name] },
      ],
      'write',
    );
    return known.rows[0].value === hash;
  }
}
