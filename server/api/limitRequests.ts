import type { FastifyInstance } from 'fastify';
import { Allowance } from './Allowance';
import { isFromThisMachine } from './isFromThisMachine';
import type { Tokens } from './Tokens';

const [minute, hour] = [60, 3600];

/** Far beyond what the game asks for, also where thousands of phones share an address. */
export function limitRequests(server: FastifyInstance, tokens: Tokens): void {
  const ofPlayer = new Allowance(1000, minute);
  const ofAddress = new Allowance(6000, minute);
  // Accounts and reports, which take room for good.
  const creations = new Allowance(1000, hour);

  // Comes before the body is read, so that nobody without a token can fill the memory with one.
  server.addHook('onRequest', async (request) => {
    ofPlayer.take(tokens.device(request.headers.authorization));
    if (isFromThisMachine(request)) return;
    const address = networkOf(request.ip);
    ofAddress.take(address);
    if (request.routeOptions.url?.endsWith('/create')) creations.take(address);
  });
}

/** A household has billions of IPv6 addresses; the first four groups are the same in all. */
function networkOf(address: string): string {
  const [groups] = address.replace(/^::ffff:(?=\d+\.)/, '').split('::');
  return groups.split(':').slice(0, 4).join(':');
}
