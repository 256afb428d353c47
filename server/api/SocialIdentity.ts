import type { FastifyRequest } from 'fastify';
import { operators } from '../../src/record/mail';
import { isFromThisMachine } from './isFromThisMachine';
import { Refusal } from './Refusal';

/**
 * Checks that a player is who she says she is on the social network, by the access token that its sign-in gave her device.
 * Without a network to ask, nobody can sign in but who plays on the server's own machine, where the network is made up.
 */
export class SocialIdentity {
  constructor(private readonly graphAddress?: string) {}

  async check(request: FastifyRequest, socialId: string): Promise<void> {
    const token = request.headers['social-token'];
    const isProven =
      typeof token === 'string' &&
      token !== '' &&
      socialId !== operators &&
      (this.graphAddress ? (await this.idOf(token)) === socialId : isFromThisMachine(request));
    if (!isProven) throw new Refusal(403, 'Social sign-in needed');
  }

  /** Whose token it is; nobody's when the network refuses it. */
  private async idOf(token: string): Promise<string | undefined> {
    try {
      const answer = await fetch(`${this.graphAddress}/me?fields=id`, {
        headers: { Authorization: `Bearer ${token}` },
        signal: AbortSignal.timeout(5000),
      });
      if (answer.status >= 400 && answer.status < 500) return undefined;
      const { id } = (await answer.json()) as { id?: string | number | null };
      return id ? String(id) : undefined;
    } catch {
      throw new Refusal(503, 'The social network gives no answer');
    }
  }
}
