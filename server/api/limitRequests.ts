import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Allowance } from './Allowance';
import { isFromThisMachine } from './isFromThisMachine';
import { MemoryGate } from './MemoryGate';
import { Refusal } from './Refusal';
import type { Tokens } from './Tokens';

const [minute, hour] = [60, 3600];

/** A request costs one, and one more for each 32 kB that it brings, unpacked, that are read for it, or that it gets. */
const portion = 32 * 1024;

/** Leaves something behind for good. */
const lasting = /\/create$|^\/user\/update$/;

interface Sender {
  address: string;
  device: string;
  /** Whose allowances her request uses up. */
  payers: [Allowance, who: string][];
  /** Makes room in the memory for the next. */
  leave?: () => void;
}

/** For what is only known later: more to pay, which may be refused, or less than was taken at first. */
export type Charge = (request: FastifyRequest, bytes: number) => void;

function pay({ payers }: Sender, amount: number): void {
  for (const [allowance, who] of payers) allowance.take(who, amount);
}

/**
 * What a request costs counts, not how long it is, and it is measured before any of it is done. Who is signed in pays with her device;
 * the client's own token may name any, so a stranger pays with her address, as all do together who share one.
 * Far beyond what the game asks for, also where thousands of phones have the same address.
 */
export function limitRequests(server: FastifyInstance, tokens: Tokens): Charge {
  const ofPlayer = new Allowance(1000, minute);
  const ofAddress = new Allowance(20_000, minute);
  // Each kind has its own: many reports must not keep new players out.
  const ofKind = new Allowance(1500, hour);
  // Nobody who reads waits for the saves, which may have to wait for another program.
  const [reading, writing] = [new MemoryGate(), new MemoryGate()];
  const senders = new WeakMap<FastifyRequest, Sender>();

  const senderOf = (request: FastifyRequest): Sender => {
    const { headers, ip, routeOptions } = request;
    const player = tokens.player(headers.authorization);
    const device = player?.device ?? tokens.device(headers.authorization);
    // A client that has gone meanwhile has none.
    const address = networkOf(ip ?? '');
    const payers: Sender['payers'] = [];
    if (player) payers.push([ofPlayer, device]);
    if (!isFromThisMachine(request)) payers.push([ofAddress, address]);
    const { url = '' } = routeOptions;
    if (lasting.test(url)) payers.push(...payers.map(([, who]): [Allowance, string] => [ofKind, `${url} ${who}`]));
    return { address, device, payers };
  };

  server.addHook('onRequest', async (request) => {
    const sender = senderOf(request);
    const { address, device, payers } = sender;
    // A refusal at once would only bring the next request.
    if (payers.some(([allowance, who]) => allowance.isUsedUpBy(who))) await wait(1000 * (0.5 + Math.random()));
    const bytes = broughtBy(request);
    pay(sender, 1 + bytes / portion);
    senders.set(request, sender);
    if (isReading(request)) return;

    const leave = await writing.enter(address, device, Math.max(bytes, portion));
    sender.leave = leave;
    if (request.raw.destroyed) throw new Refusal(400, 'Nobody waits for the answer');
    // Nothing follows on a body that never comes.
    request.raw.once('close', () => request.raw.readableEnded || leave());
  });
  server.addHook('preHandler', async (request) => {
    if (!isReading(request)) return;
    const sender = senders.get(request)!;
    sender.leave = await reading.enter(sender.address, sender.device, request.routeOptions.bodyLimit);
    // Those before her in the line may have been her own.
    pay(sender, 0);
  });
  server.addHook('onSend', async (request, reply, answer) => {
    const { payers = [], leave } = senders.get(request) ?? {};
    if (typeof answer === 'string') for (const [allowance, who] of payers) allowance.count(who, answer.length / portion);
    if (reply.raw.closed) leave?.();
    else if (leave) reply.raw.once('close', leave);
  });
  return (request, bytes) => pay(senders.get(request)!, bytes / portion);
}

const isReading = ({ method }: FastifyRequest) => method === 'GET' || method === 'HEAD';

/** A packed body, and one of unknown length, counts as the largest. */
function broughtBy({ headers, routeOptions }: FastifyRequest): number {
  const isKnown = !('content-encoding' in headers || 'transfer-encoding' in headers);
  return isKnown ? Math.min(Number(headers['content-length'] ?? 0), routeOptions.bodyLimit) : routeOptions.bodyLimit;
}

/** A household has billions of IPv6 addresses; the first four groups are the same in all. */
function networkOf(address: string): string {
  const [groups] = address.replace(/^::ffff:(?=\d+\.)/, '').split('::');
  return groups.split(':').slice(0, 4).join(':');
}
