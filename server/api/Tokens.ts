import { createHmac, timingSafeEqual } from 'node:crypto';
import { Refusal } from './Refusal';
import { longestText } from './schemas';

export interface Visitor {
  device: string;
  user: number;
}

const prefix = 'Orvia ';

/**
 * Reads and makes the tokens of the header "Authorization". The client's own token names its device and is good for signing in;
 * the server's token, which it gets in return, is good for everything else until it expires.
 */
export class Tokens {
  constructor(
    private readonly secret: string,
    private readonly lifetimeSeconds: number,
    private readonly client: { clientWord: string; clientKey: string },
  ) {}

  issue({ device, user }: Visitor): string {
    const expires = Math.floor(Date.now() / 1000) + this.lifetimeSeconds;
    const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ device, user, exp: expires })}`;
    return `${content}.${this.sign(content)}`;
  }

  /** Any token that the client has to renew counts as expired: an old one, one of another server, or its own where the server's is needed. */
  visitor(authorization = ''): Visitor {
    const visitor = this.player(authorization);
    if (!visitor) throw new Refusal(401, 'Token expired', 'Expired');
    return visitor;
  }

  device(authorization = ''): string {
    const device = this.readClientToken(authorization) ?? this.player(authorization)?.device;
    if (!device || device.length > longestText) throw new Refusal(401, 'Token expired', 'Expired');
    return device;
  }

  /** Nobody can make up a token of the server's. */
  player(authorization = ''): Visitor | undefined {
    const [header, content, signature] = withoutPrefix(authorization).split('.');
    if (!signature || !isSame(signature, this.sign(`${header}.${content}`))) return undefined;
    const { exp, device, user } = JSON.parse(Buffer.from(content, 'base64url').toString()) as Visitor & { exp: number };
    return exp > Date.now() / 1000 ? { device, user } : undefined;
  }

  private readClientToken(authorization: string): string | undefined {
    const [word, key, device] = withoutPrefix(authorization).split('.');
    const { clientWord, clientKey } = this.client;
    if (!device || unwrap(word, 15) !== clientWord || unwrap(key, 128) !== clientKey) return undefined;
    const text = unwrap(device, 10);
    return text.endsWith(clientKey) ? text.slice(0, -clientKey.length) : undefined;
  }

  private sign(content: string): string {
    return createHmac('sha256', this.secret).update(content).digest('base64url');
  }
}

function withoutPrefix(authorization: string): string {
  return authorization.startsWith(prefix) ? authorization.slice(prefix.length) : '';
}

function encode(content: object): string {
  return Buffer.from(JSON.stringify(content)).toString('base64url');
}

/** The text stands in Base64 between as many random letters on each side, and the whole in Base64 again. */
function unwrap(wrapped: string, letters: number): string {
  const padded = Buffer.from(wrapped, 'base64').toString();
  return Buffer.from(padded.slice(letters, -letters), 'base64').toString();
}

function isSame(text: string, expected: string): boolean {
  const [one, other] = [Buffer.from(text), Buffer.from(expected)];
  return one.length === other.length && timingSafeEqual(one, other);
}
