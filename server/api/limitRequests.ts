import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Allowance } from './Allowance';
import { isFromThisMachine } from './isFromThisMachine';
import type { Tokens } from './Tokens';

const [minute, hour] = [60, 3600];

/** A request counts as one, and as one more for each 32 kB that it brings or gets. */
const portion = 32 * 1024;

/** For a request that turns out to be longer than it has announced. */
export type TakeMore = (request: FastifyRequest, bytes: number) => void;

/** Far beyond what the game asks for, also where thousands of phones share an address. */
export function limitRequests(server: FastifyInstance, tokens: Tokens): TakeMore {
  const ofPlayer = new Allowance(1000, minute);
  const ofAddress = new Allowance(20_000, minute);
  // What takes room for good. Each kind has its own: many reports must not keep new players out.
  const creations = new Allowance(1000, hour);
  const payers = new WeakMap<FastifyRequest, [Allowance, string][]>();

  // Comes before the body is read, so that nobody without a token can fill the memory with one.
  server.addHook('onRequest', async (request) => {
    // A client that has gone meanwhile leaves none.
    const address = networkOf(request.ip ?? '');
    const { url = '' } = request.routeOptions;
    const paying: [Allowance, string][] = [[ofPlayer, tokens.device(request.headers.authorization)]];
    if (!isFromThisMachine(request)) {
      paying.push([ofAddress, address]);
      if (url.endsWith('/create')) creations.take(`${url} ${address}`);
    }
    for (const [allowance, who] of paying) allowance.take(who, 1 + announcedBytes(request) / portion);
    payers.set(request, paying);
  });
  server.addHook('onSend', async (request, _reply, answer) => {
    if (typeof answer !== 'string') return;
    for (const [allowance, who] of payers.get(request) ?? []) allowance.count(who, answer.length / portion);
  });
  return (request, bytes) => {
    for (const [allowance, who] of payers.get(request)!) allowance.take(who, bytes / portion);
  };
}

/** Whoever doesn't say how much will come may send the most. */
function announcedBytes({ headers, routeOptions }: FastifyRequest): number {
  const length = 'transfer-encoding' in headers ? Number.POSITIVE_INFINITY : Number(headers['content-length'] ?? 0);
  return Math.min(length, routeOptions.bodyLimit);
}

/** A household has billions of IPv6 addresses; the first four groups are the same in all. */
function networkOf(address: string): string {
  const [groups] = address.replace(/^::ffff:(?=\d+\.)/, '').split('::');
  return groups.split(':').slice(0, 4).join(':');
}
