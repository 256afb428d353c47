/*
 * Runs a real `GameServer` on fetch functions written for each case, so that token renewal, kinds
 * of failure and patience are checked without a network. The `kind` matters because `askAgain`
 * repeats a question only after a silent failure.
 */
import { expect, it } from 'vitest';
import { type Fetch, GameServer } from './GameServer';
import { faults } from './samples/faults';

const answer = (body: object) => new Response(JSON.stringify(body));
const serverWith = (fetch: Fetch) => new GameServer({ config: { device_id: 'device', token: 'old', user_id: 0 }, shell: {} }, '', fetch);

it('has each question wait for a new token as long as it can, whoever asked for that first', async () => {
  const server = serverWith(async (path, request) => {
    // The sign-in takes 200 milliseconds: too long for the question that waits 50, short enough
    // for the other.
    if (path.startsWith('/device/read/'))
      return new Promise((resolve) => setTimeout(() => resolve(answer({ jwt: 'new', data: { user_id: 5 } })), 200));
    const { Authorization } = request.headers as Record<string, string>;
    return Authorization === 'Orvia new' ? answer({ data: 1 }) : faults['an expired token for ever'](path, request);
  });
  // Both questions share one sign-in, and this one giving up must not end it for the other.
  const hasty = server.ask('GET', '/notices', { patience: 50 });
  const patient = server.ask('GET', '/valley');
  await expect(hasty).rejects.toMatchObject({ kind: 'silent' });
  expect(await patient).toEqual({ data: 1 });
});

// 429 and everything from 500 up count as broken; other failed statuses are refusals.
it.each([
  { status: 403, kind: 'refused' },
  { status: 429, kind: 'broken' },
  { status: 503, kind: 'broken' },
])('knows whether it helps to ask later: $status', async ({ status, kind }) => {
  const server = serverWith(async () => new Response('{"status":"Error","message":"No"}', { status }));
  await expect(server.ask('PUT', '/user/update/')).rejects.toMatchObject({ kind, message: 'No' });
});

it('reads an answer that came while the page stood still for longer than it would wait', async () => {
  const server = serverWith(async () => {
    // It comes in pieces.
    for (let piece = 0; piece < 2; piece++) await new Promise((resolve) => setTimeout(resolve, 20));
    return answer({ data: 1 });
  });
  const question = server.ask('GET', '/valley', { patience: 1100 });
  // Blocks the whole thread for 1200 milliseconds, longer than the patience of 1100. The timers of
  // the answer can only run afterwards, and the question must still wait for them.
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, 1200);
  expect(await question).toEqual({ data: 1 });
});
