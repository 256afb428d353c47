import type { FastifyRequest } from 'fastify';
import { socialIdOf } from '../../src/sync/socialIdOf';
import type { Accounts, Player } from './Accounts';
import type { SocialIdentity } from './SocialIdentity';
import type { Tokens, Visitor } from './Tokens';

/** Says who sends a request. What its body claims counts for nothing here. */
export class Identification {
  constructor(
    private readonly tokens: Tokens,
    private readonly accounts: Accounts,
    private readonly socialIdentity: SocialIdentity,
  ) {}

  visitor(request: FastifyRequest): Visitor {
    return this.tokens.visitor(request.headers.authorization);
  }

  async player(request: FastifyRequest): Promise<Player> {
    return this.accounts.player(this.visitor(request));
  }

  /** Also knows devices that have no account yet. */
  async device(request: FastifyRequest): Promise<string> {
    const device = this.tokens.device(request.headers.authorization);
    const socialId = socialIdOf(device);
    if (socialId) await this.socialIdentity.check(request, socialId);
    return device;
  }
}
