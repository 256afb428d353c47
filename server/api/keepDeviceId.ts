import type { FastifyReply } from 'fastify';
import { deviceCookie } from '../../src/platform/browser/pageDeviceId';
import { isFromThisMachine } from './isFromThisMachine';

/** Browsers keep nothing for longer. */
const longest = 400 * 24 * 3600;

/** Lets a page's browser keep the id that opens the player's account. The page alone reads it: no request is answered by it. */
export function keepDeviceId(reply: FastifyReply, device: string, seconds = longest): void {
  const cookie = deviceCookie(device);
  const secure = isFromThisMachine(reply.request) ? '' : '; Secure';
  if (cookie) reply.header('Set-Cookie', `${cookie}; Max-Age=${seconds}; Path=/; SameSite=Lax${secure}`);
}
