/*
 * Ways for a request to go wrong, each used in the place of fetch: a rejection, a bad or late
 * answer, or none at all. failAfter switches from the real fetch to one of them in the middle of a
 * run.
 */
import type { Fetch } from '../GameServer';

const expired = { status: 'Expired', message: 'Token expired' };
const json =
  (body: object, status = 200) =>
  async () =>
    new Response(JSON.stringify(body), { status });

/** What can go wrong between the game and its server. */
export const faults: Record<string, Fetch> = {
  'no connection': () => Promise.reject(new TypeError('fetch failed')),
  // Never settles, so a caller gets past it only by a time limit of its own.
  silence: () => new Promise(() => {}),
  'an error of the server': json({ status: 'Error', message: 'Internal Server Error' }, 500),
  'an error without words': async () => new Response('', { status: 502 }),
  'broken JSON': async () => new Response('{"data": {"user'),
  'half an answer': json({ jwt: 'a.b.c' }),
  'an expired token for ever': json(expired, 401),
  'an old token at every slow answer': () =>
    new Promise((resolve) => setTimeout(() => resolve(new Response(JSON.stringify(expired), { status: 401 })), 6000)),
};

/** Lets the first requests through; all later ones meet the fault. */
export function failAfter(requests: number, fault: Fetch): Fetch {
  // Belongs to this one wrapper: with requests = 2 the third call is the first to meet the fault.
  let sent = 0;
  return (address, request) => (sent++ < requests ? fetch(address, request) : fault(address, request));
}
