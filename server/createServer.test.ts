/*
 * Runs a whole server on a database file in a temporary folder and checks its answers and the rows
 * it leaves. Requests mostly go through ask, which injects them without a network; joinAs
 * registers a device first and binds its token. The tests share one server and one database, so
 * devices need names of their own, and counts of whole tables depend on what earlier tests left. A
 * client of the tests' own reads and changes rows past the server. Where a database goes back in
 * time, VACUUM INTO makes the copy, and a second server or client opens it.
 */
import { execFile } from 'node:child_process';
import { mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import process from 'node:process';
import { setTimeout as wait } from 'node:timers/promises';
import { pathToFileURL } from 'node:url';
import { promisify } from 'node:util';
import { gzipSync } from 'node:zlib';
import { createClient } from '@libsql/client';
import type { FastifyInstance, InjectOptions } from 'fastify';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { IdGenerator } from '../src/social/IdGenerator';
import { generateFakeToken } from '../src/sync/generateFakeToken';
import { createServer } from './createServer';
import { joinGame } from './samples/joinGame';

const folder = mkdtempSync(join(tmpdir(), 'server-'));
/**
 * A file and not a database in memory, because the server, the client below and the findPlayer
 * script, in a process of its own, must all see the same rows.
 */
const databaseUrl = pathToFileURL(join(folder, 'game.db')).href;
const database = createClient({ url: databaseUrl });
let server: FastifyInstance;
beforeAll(async () => {
  server = await createServer({ folder, databaseUrl });
});
afterAll(async () => {
  database.close();
  await server.close();
  // Windows removes nothing that this process has opened.
  if (process.platform !== 'win32') rmSync(folder, { recursive: true });
});

/**
 * The text goes straight behind FROM, so it may carry a condition, as in "users WHERE device_uid =
 * 'writer'".
 */
const count = async (rows: string) => Number((await database.execute(`SELECT count(*) AS count FROM ${rows}`)).rows[0].count);

/**
 * Puts the status code and the fields of the JSON answer into one object. Headers are merged one
 * by one, so that extra ones do not push out the authorization. Pages in HTML cannot be asked for
 * this way, since parsing them as JSON would throw.
 */
const askerOf =
  (server: FastifyInstance) =>
  async (method: InjectOptions['method'], url: string, authorization: string, payload?: object | Buffer, more: InjectOptions = {}) => {
    const { headers, ...others } = more;
    const answer = await server.inject({ method, url, payload, headers: { authorization, ...headers }, ...others });
    return { code: answer.statusCode, ...answer.json() };
  };
/**
 * Looks the server up at each call, because it does not exist before beforeAll has run.
 */
const ask: ReturnType<typeof askerOf> = (...question) => askerOf(server)(...question);

/**
 * The ask it returns shadows the one above in the tests and needs no token.
 */
async function joinAs(device: string) {
  const { token, save } = await joinGame(device, ask);
  const askAsPlayer = (method: InjectOptions['method'], url: string, payload?: object | Buffer, more?: InjectOptions) =>
    ask(method, url, token, payload, more);
  return { ask: askAsPlayer, save, token };
}

it('starts on a full disk: it writes nothing when all is there', async () => {
  const copy = join(folder, 'copy.db');
  await database.execute({ sql: 'VACUUM INTO ?', args: [copy] });
  const second = await createServer({ folder, databaseUrl: pathToFileURL(copy).href });
  // In WAL mode whatever is written lands in this file first, so a size of 0 proves that the start
  // wrote nothing.
  expect(statSync(`${copy}-wal`).size).toBe(0);
  expect((await second.inject('/health')).json()).toEqual({ status: 'Success' });
  await second.close();
});

it.each(['/help-center/', '/help-center/categories/3/valley', '/feedback', '/privacy'])('has the page %s', async (url) => {
  expect(await server.inject(url)).toMatchObject({ statusCode: 200, body: expect.stringContaining('<h1>') });
});

it('says which file it cannot open', async () => {
  const broken = join(folder, 'broken.db');
  // 12,000 bytes that do not begin with the header of an SQLite file.
  writeFileSync(broken, 'no database '.repeat(1000));
  await expect(createServer({ folder, databaseUrl: pathToFileURL(broken).href })).rejects.toThrow(broken);
});

it('lets only saves wait while another program writes', async () => {
  const { ask, save } = await joinAs('patient');
  const other = await database.transaction('write');
  // Must not be awaited here: the save gets its answer only after the commit below, so waiting for
  // it now would block the test.
  const saving = ask('PUT', '/device/update', save);
  expect(await server.inject('/privacy')).toMatchObject({ statusCode: 200 });
  expect(await ask('GET', '/device/read/patient')).toMatchObject({ code: 200 });
  expect(await server.inject('/health')).toMatchObject({ statusCode: 503 });
  await other.commit();
  expect(await saving).toMatchObject({ code: 200 });
});

it('keeps no more of a player than it can use, and nothing when she deletes her account', async () => {
  const { ask, save } = await joinAs('writer');
  // Thirty rounds go beyond both limits, 3 backups and 20 reports, so the counts show that older
  // rows were dropped.
  for (let time = 0; time < 30; time += 1) {
    expect(await ask('POST', '/backup/create', { ...save, game_state: '{}' })).toMatchObject({ code: 200 });
    expect(await ask('POST', '/report/create', { description: 'Hello' })).toMatchObject({ code: 200 });
  }
  // Counts the rows of all devices, so no test before this one may leave backups or reports
  // behind.
  expect([await count('backups'), await count('reports')]).toEqual([3, 20]);
  await ask('DELETE', '/device/delete', save);
  expect([await count('backups'), await count('reports'), await count("users WHERE device_uid = 'writer'")]).toEqual([0, 0, 0]);
});

it('keeps the saves of a player who has paved her whole valley, and joins them and their backups', async () => {
  const [{ ask, save }, tablet] = [await joinAs('paver'), await joinAs('tablet')];
  const tile = { index: 4000, item: 'map_shop_group3_item2', name: 'Cobblestone', price: 5, x: 2356, y: 874, status: 'built', id: 2 };
  // A tile takes about 118 bytes as JSON, so 4600 of them and the 90,000 letters make some 630 kB,
  // the size that largestSave in schemas.ts allows for.
  const game_state = { save_time: 2, tiles_roads: Array(4600).fill(tile), chapters: 'x'.repeat(90_000) };
  expect(await ask('PUT', '/device/update', { ...save, game_state })).toMatchObject({ code: 200 });
  const headers = { 'social-token': 'stand-in' };
  // Both devices sign in with the same facebook_id before their saves are joined.
  for (const one of [{ ask, save }, tablet]) await one.ask('PUT', '/user/update', { id: one.save.user_id, facebook_id: '4' }, { headers });
  const [device_from, device_to] = [save, tablet.save].map((one) => ({ ...one, game_state: JSON.stringify(game_state) }));
  expect(await tablet.ask('POST', '/backup/create', device_to)).toMatchObject({ code: 200 });
  // Carries two whole saves in one body, which is more than largestSave, and must be accepted all
  // the same.
  expect(await ask('PUT', '/device/synchronize', { device_from, device_to })).toMatchObject({ code: 200 });
  expect(await ask('DELETE', '/user/delete', { id: tablet.save.user_id })).toMatchObject({ code: 200 });
  expect(await count('backups')).toBe(1);
});

it('refuses a player who never stops asking, and only her', async () => {
  const [restless, calm] = [await joinAs('restless'), await joinAs('calm')];
  // Sent at once, so that they fall into the same short span of time. Calm asks from the same
  // address afterwards and is served, so the limit does not go by address alone.
  const answers = await Promise.all(Array.from({ length: 1100 }, () => restless.ask('GET', '/device/read/other')));
  expect(answers.at(-1)).toMatchObject({ code: 429, message: 'Too many requests' });
  expect(await calm.ask('PUT', '/device/update', calm.save)).toMatchObject({ code: 200 });
});

it('lets nobody use up what a player may ask by naming her device', async () => {
  const { ask, save } = await joinAs('well-known');
  // Names the same device, but with a token made from its name alone and from another address.
  const asStranger = () =>
    askerOf(server)('GET', '/device/read/well-known', generateFakeToken('well-known'), undefined, { remoteAddress: '203.0.113.8' });
  await Promise.all(Array.from({ length: 1100 }, asStranger));
  expect(await ask('PUT', '/device/update', save)).toMatchObject({ code: 200 });
});

it('has room for new players where a thousand reports came from', async () => {
  const askFromAfar = (device: string, url: string, payload: object) =>
    ask('POST', url, generateFakeToken(device), payload, { remoteAddress: '203.0.113.9' });
  // Four characters 5000 times make 20,000, exactly the longest description that the schema of a
  // report lets through.
  const description = 'Oh! '.repeat(5000);
  const reports = Array.from({ length: 1000 }, (_, index) => askFromAfar(`reporter ${index}`, '/error/create', { description }));
  expect((await Promise.all(reports)).at(-1)).toMatchObject({ code: 429 });
  // Comes from the address that has just been refused, under a new device name, and must still get
  // in.
  expect(await askFromAfar('late', '/user/create', { device_uid: 'late' })).toMatchObject({ code: 200 });
});

describe('what a request costs counts, not how long it is', () => {
  // A little below largestSave, which is 1,048,576 bytes, to leave room for the other fields.
  const large = { save_time: 2, things: 'x'.repeat(1_000_000) };

  it('for packed saves, which are not unpacked for strangers at all', async () => {
    const { ask, save } = await joinAs('packer');
    // A million equal letters shrink to very little, so the length of this request says almost
    // nothing about the work of unpacking it.
    const body = gzipSync(JSON.stringify({ ...save, game_state: large }));
    const more = { headers: { 'content-encoding': 'gzip' } };
    expect(await askerOf(server)('PUT', '/device/update', generateFakeToken('packer'), body, more)).toMatchObject({ code: 401 });
    const answers = await Promise.all(Array.from({ length: 40 }, () => ask('PUT', '/device/update', body, more)));
    // Both codes must occur and no third one: some saves are accepted before the limit refuses the
    // rest.
    expect(new Set(answers.map(({ code }) => code))).toEqual(new Set([200, 429]));
  });

  it("for a friend's valley, which is a small part of what is read", async () => {
    const [{ ask }, friend] = [await joinAs('visitor'), await joinAs('friend with a long story')];
    await friend.ask('PUT', '/device/update', { ...friend.save, game_state: large });
    const answers = await Promise.all(Array.from({ length: 60 }, () => ask('GET', `/device/read/user/${friend.save.user_id}`)));
    expect(new Set(answers.map(({ code }) => code))).toEqual(new Set([200, 429]));
  });

  it('for who signs in and out in turn and leaves a save behind each time', async () => {
    const { ask, save } = await joinAs('turncoat');
    await ask('PUT', '/device/update', { ...save, game_state: large });
    const before = await count('devices');
    let [answer, id] = [{ code: 200 }, save.user_id];
    // Ends at the first refusal. The 300 turns only keep the test from running on if none comes,
    // and then the check for 429 fails.
    for (let turn = 0; answer.code === 200 && turn < 300; turn += 1) {
      const facebook_id = turn % 2 ? '' : '900';
      const { data, ...rest } = await ask('PUT', '/user/update', { id, facebook_id }, { headers: { 'social-token': 'stand-in' } });
      // The next turn must name the account that this answer gave, since the id may change with
      // each turn. A refusal brings no data, but then the loop is over.
      [answer, id] = [rest, data?.id];
    }
    expect(answer).toMatchObject({ code: 429 });
    expect((await count('devices')) - before).toBeLessThan(50);
  });
});

it('keeps what is left of a lost account away from the others when the database has gone back to a copy', async () => {
  const copy = join(folder, 'yesterday.db');
  // Taken before the lost player joins, so the copy knows nothing of her while her token lives on.
  await database.execute({ sql: 'VACUUM INTO ?', args: [copy] });
  const { save: lost, token } = await joinAs('lost');
  const databaseUrl = pathToFileURL(copy).href;
  const restored = await createServer({ folder, databaseUrl });
  const ask = askerOf(restored);
  const newcomer = await joinGame('newcomer', ask);
  expect(newcomer.save.user_id).not.toBe(lost.user_id);

  const files = createClient({ url: databaseUrl });
  // Forces the clash that the check above rules out: the newcomer now has the lost player's id in
  // both tables. The deletions below must still pass her by.
  for (const change of ['users SET id', 'devices SET user_id'])
    await files.execute({ sql: `UPDATE ${change} = ? WHERE device_uid = 'newcomer'`, args: [lost.user_id] });
  files.close();
  await ask('DELETE', '/device/delete', token, lost);
  expect(await ask('DELETE', '/user/delete', token, { id: lost.user_id })).toMatchObject({ code: 404 });
  expect(await ask('GET', '/device/read/newcomer', newcomer.token)).toMatchObject({ code: 200 });
  await restored.close();
});

it('believes a social sign-in that it cannot check only on its own machine', async () => {
  const { ask, save } = await joinAs('social');
  const signIn = (more: InjectOptions) => ask('PUT', '/user/update', { id: save.user_id, facebook_id: '5' }, more);
  const proof = { 'social-token': 'stand-in' };
  expect(await signIn({ headers: proof, remoteAddress: '203.0.113.9' })).toMatchObject({ code: 403 });
  // Comes from the local address but was passed on, by its header, and is refused although that
  // header names 127.0.0.1.
  expect(await signIn({ headers: { ...proof, 'x-forwarded-for': '127.0.0.1' } })).toMatchObject({ code: 403 });
  expect(await signIn({ headers: proof })).toMatchObject({ code: 200 });
});

it('dates no gift before those that its receiver has read, whatever the clock says', async () => {
  const [giver, friend] = [await joinAs('giver'), await joinAs('friend')];
  const headers = { 'social-token': 'stand-in' };
  await giver.ask('PUT', '/user/update', { id: giver.save.user_id, facebook_id: '6' }, { headers });
  await friend.ask('PUT', '/user/update', { id: friend.save.user_id, facebook_id: '7' }, { headers });
  // Stands for a gift dated by a clock that ran far ahead. The insert in visitRoutes takes the
  // later of now and the receiver's newest date, so Ada's gift gets 2999-01-01 00:00:00 as well.
  await database.execute("INSERT INTO visits (facebook_id, visited_id, action, visited_at) VALUES ('8', '7', '{}', '2999-01-01 00:00:00')");
  // Must be one of the gifts in friendsGifts, or the schema refuses it and only one row is found
  // below.
  const action = { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 };
  await giver.ask('POST', '/social/create', { facebook_id: '6', visited_id: '7', action });
  const { data } = await friend.ask('POST', '/social/read/date/7', { date: '2999-01-01 00:00:00' });
  // The search includes the given date itself, so both rows come back. Dated by today's clock, the
  // new gift would be missing.
  expect(data).toHaveLength(2);
});

it('gives letters new numbers when the database has gone back to a copy, since games know those that they have seen', async () => {
  const copy = join(folder, 'last week.db');
  await database.execute({ sql: 'VACUUM INTO ?', args: [copy] });
  const write = async (file: typeof database) => {
    await file.execute("INSERT INTO visits (facebook_id, visited_id, action) VALUES ('11111111', '9', '{}')");
    return (await file.execute('SELECT max(id) AS id FROM visits')).rows[0].id;
  };
  const lost = await write(database);
  await wait(5);
  const restored = createClient({ url: pathToFileURL(copy).href });
  // Counting on from the highest row would give the first letter in the copy the same number as
  // the lost one, and the set would hold two.
  expect(new Set([lost, await write(restored), await write(restored)]).size).toBe(3);
  restored.close();
});

it('finds a player by the id that her settings show', async () => {
  const { save } = await joinAs('lost sheep');
  const id = await new IdGenerator('lost sheep').generate();
  const env = { ...process.env, DATABASE_URL: databaseUrl };
  // Runs the script as an operator would, in its own process. Its path is relative, so the tests
  // must start in the project's root folder.
  const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', 'server/findPlayer.ts', id!], { env });
  expect(stdout).toContain(`user_id: ${save.user_id}`);
});

describe('on a real connection', () => {
  let port: number;
  beforeAll(async () => {
    // Port 0 lets the system pick a free one, and the address that listen returns tells which.
    port = Number(new URL(await server.listen({ port: 0, host: '127.0.0.1' })).port);
  });
  // Announces 200,000 bytes but sends only the first, so the server is left waiting for a body
  // that never ends.
  const begin = (token: string) => {
    const socket = connect(port, '127.0.0.1');
    const headers = `Host: game\r\nAuthorization: ${token}\r\nContent-Type: application/json\r\nContent-Length: 200000`;
    socket.write(`PUT /device/update HTTP/1.1\r\n${headers}\r\n\r\n{`);
    return socket;
  };

  it('turns strangers away before they have sent their body', async () => {
    const socket = begin('');
    // Resolves with the first bytes that arrive. As the body is still open, they can only be an
    // answer given without it.
    const answer = await new Promise((resolve) => socket.once('data', (data) => resolve(String(data))));
    socket.destroy();
    expect(answer).toMatch('401 Unauthorized');
  });

  it('waits for nobody who has gone in the middle of a save', async () => {
    const { ask, save, token } = await joinAs('on a train');
    const sockets = Array.from({ length: 20 }, () => begin(token));
    // Gives the server time to begin reading the twenty saves before their sockets break off.
    await wait(50);
    for (const socket of sockets) socket.destroy();
    expect(await ask('PUT', '/device/update', save)).toMatchObject({ code: 200 });
  });
});
