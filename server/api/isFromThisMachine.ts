import type { FastifyRequest } from 'fastify';

/** Whether the player sits at the machine that the server runs on. With a proxy in between, nobody does. */
export function isFromThisMachine({ headers, socket }: FastifyRequest): boolean {
  const isForwarded = 'x-forwarded-for' in headers || 'forwarded' in headers;
  return !isForwarded && /^(::ffff:)?127\.|^::1$/.test(socket.remoteAddress ?? '');
}
