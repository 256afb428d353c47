/*
 * Starts two game servers over one database file in a temporary folder and lets twenty players
 * save through both at once. Each save must be answered with a token, over ten rounds and then for
 * bodies that are still on their way when the servers are told to stop.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { type RunningServer, startServer } from '../src/sync/samples/startServer';
import { joinGame } from './samples/joinGame';

const folder = mkdtempSync(join(tmpdir(), 'processes-'));
let servers: RunningServer[];
beforeAll(async () => {
  const settings = { DATABASE_URL: pathToFileURL(join(folder, 'game.db')).href };
  servers = await Promise.all([startServer(settings), startServer(settings)]);
});
afterAll(async () => {
  await Promise.all(servers.map((server) => server.stop()));
  rmSync(folder, { recursive: true });
});

/** The end of the body comes late when it has to wait for something. */
async function ask(server: RunningServer, method: string, path: string, token: string, body?: object, isDue?: Promise<unknown>) {
  const text = JSON.stringify(body);
  async function* inTwoParts() {
    yield Buffer.from(text.slice(0, 20));
    await isDue;
    yield Buffer.from(text.slice(20));
  }
  const headers = { Authorization: token, 'Content-Type': 'application/json' };
  // Node's fetch takes a body that comes in pieces only with duplex set to 'half'.
  const sent = { method, headers, body: isDue ? inTwoParts() : text, duplex: 'half' } as RequestInit;
  const answer = await fetch(server.address + path, sent);
  return (await answer.json()) as { jwt?: string; data?: { game_state: string } };
}

it('loses no save when two processes share a file, and answers what it has begun to read when it is told to stop', async () => {
  const players = await Promise.all(
    Array.from({ length: 20 }, (_, index) => joinGame(`player-${index}`, (...question) => ask(servers[index % 2], ...question))),
  );
  // The round picks the server too: player 3 goes to server (3 + 1) % 2 = 0 in round 1 and to
  // server 1 in round 2, so a player's next save comes through the other process.
  const saveAll = (coins: number, isDue?: Promise<unknown>) =>
    Promise.all(
      players.map(({ token, save }, index) =>
        ask(servers[(index + coins) % 2], 'PUT', '/device/update', token, { ...save, game_state: { save_time: coins, coins } }, isDue),
      ),
    );
  const allSaved = players.map(() => ({ jwt: expect.any(String) }));
  for (let coins = 1; coins <= 10; coins += 1) expect(await saveAll(coins)).toEqual(allSaved);

  if (process.platform === 'win32') return; // whoever is told to stop there ends at once
  let finish = () => {};
  const answers = saveAll(11, new Promise<void>((resolve) => (finish = resolve)));
  // Time for the first 20 bytes of each body to arrive, so that the stop meets requests half read.
  // The next pause lets the closing begin, and stays well under the 8 seconds that finishAnswers
  // grants.
  await wait(500);
  const stops = servers.map((server) => server.stop());
  await wait(500);
  finish();
  expect(await answers).toEqual(allSaved);
  await Promise.all(stops);
}, 60_000);
