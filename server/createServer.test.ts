import { mkdtempSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { gzipSync } from 'node:zlib';
import { createClient } from '@libsql/client';
import type { FastifyInstance, InjectOptions } from 'fastify';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { generateFakeToken } from '../src/sync/generateFakeToken';
import { createServer } from './createServer';
import { joinGame } from './samples/joinGame';

const folder = mkdtempSync(join(tmpdir(), 'server-'));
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

const count = async (rows: string) => Number((await database.execute(`SELECT count(*) AS count FROM ${rows}`)).rows[0].count);

const askerOf =
  (server: FastifyInstance) =>
  async (method: InjectOptions['method'], url: string, authorization: string, payload?: object | Buffer, more: InjectOptions = {}) => {
    const { headers, ...others } = more;
    const answer = await server.inject({ method, url, payload, headers: { authorization, ...headers }, ...others });
    return { code: answer.statusCode, ...answer.json() };
  };
const ask: ReturnType<typeof askerOf> = (...question) => askerOf(server)(...question);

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
  expect(statSync(`${copy}-wal`).size).toBe(0);
  expect((await second.inject('/health')).json()).toEqual({ status: 'Success' });
  await second.close();
});

it('says which file it cannot open', async () => {
  const broken = join(folder, 'broken.db');
  writeFileSync(broken, 'no database '.repeat(1000));
  await expect(createServer({ folder, databaseUrl: pathToFileURL(broken).href })).rejects.toThrow(broken);
});

it('lets only saves wait while another program writes', async () => {
  const { ask, save } = await joinAs('patient');
  const other = await database.transaction('write');
  const saving = ask('PUT', '/device/update', save);
  expect(await server.inject('/privacy')).toMatchObject({ statusCode: 200 });
  expect(await ask('GET', '/device/read/patient')).toMatchObject({ code: 200 });
  expect(await server.inject('/health')).toMatchObject({ statusCode: 503 });
  await other.commit();
  expect(await saving).toMatchObject({ code: 200 });
});

it('keeps no more of a player than it can use, and nothing when she deletes her account', async () => {
  const { ask, save } = await joinAs('writer');
  for (let time = 0; time < 30; time += 1) {
    expect(await ask('POST', '/backup/create', { ...save, game_state: '{}' })).toMatchObject({ code: 200 });
    expect(await ask('POST', '/report/create', { description: 'Hello' })).toMatchObject({ code: 200 });
  }
  expect([await count('backups'), await count('reports')]).toEqual([3, 20]);
  await ask('DELETE', '/device/delete', save);
  expect([await count('backups'), await count('reports'), await count("users WHERE device_uid = 'writer'")]).toEqual([0, 0, 0]);
});

it('keeps the saves of a player who has paved her whole valley, and joins them and their backups', async () => {
  const [{ ask, save }, tablet] = [await joinAs('paver'), await joinAs('tablet')];
  const tile = { index: 4000, item: 'map_shop_group3_item2', name: 'Cobblestone', price: 5, x: 2356, y: 874, status: 'built', id: 2 };
  const game_state = { save_time: 2, tiles_roads: Array(4600).fill(tile), chapters: 'x'.repeat(90_000) };
  expect(await ask('PUT', '/device/update', { ...save, game_state })).toMatchObject({ code: 200 });
  const headers = { 'social-token': 'stand-in' };
  for (const one of [{ ask, save }, tablet]) await one.ask('PUT', '/user/update', { id: one.save.user_id, facebook_id: '4' }, { headers });
  const [device_from, device_to] = [save, tablet.save].map((one) => ({ ...one, game_state: JSON.stringify(game_state) }));
  expect(await tablet.ask('POST', '/backup/create', device_to)).toMatchObject({ code: 200 });
  expect(await ask('PUT', '/device/synchronize', { device_from, device_to })).toMatchObject({ code: 200 });
  expect(await ask('DELETE', '/user/delete', { id: tablet.save.user_id })).toMatchObject({ code: 200 });
  expect(await count('backups')).toBe(1);
});

it('refuses a player who never stops asking, and only her', async () => {
  const [restless, calm] = [await joinAs('restless'), await joinAs('calm')];
  const answers = await Promise.all(Array.from({ length: 1100 }, () => restless.ask('GET', '/device/read/other')));
  expect(answers.at(-1)).toMatchObject({ code: 429, message: 'Too many requests' });
  expect(await calm.ask('PUT', '/device/update', calm.save)).toMatchObject({ code: 200 });
});

it('has room for new players where a thousand reports came from', async () => {
  const askFromAfar = (device: string, url: string, payload: object) =>
    ask('POST', url, generateFakeToken(device), payload, { remoteAddress: '203.0.113.9' });
  const reports = Array.from({ length: 1001 }, (_, index) => askFromAfar(`reporter ${index}`, '/error/create', { description: 'Oh!' }));
  expect((await Promise.all(reports)).at(-1)).toMatchObject({ code: 429 });
  expect(await askFromAfar('late', '/user/create', { device_uid: 'late' })).toMatchObject({ code: 200 });
});

it('unpacks nothing for strangers, and not without end for a player', async () => {
  const { ask, save } = await joinAs('packer');
  const json = JSON.stringify({ ...save, game_state: { save_time: 2, things: Array(300_000).fill({}) } });
  const packed: [string, Buffer, InjectOptions] = ['/device/update', gzipSync(json), { headers: { 'content-encoding': 'gzip' } }];
  const stranger = await askerOf(server)('PUT', packed[0], generateFakeToken('packer'), packed[1], packed[2]);
  expect(stranger).toMatchObject({ code: 401 });
  expect(await ask('PUT', ...packed)).toMatchObject({ code: 200 });
  for (let count = 0; count < 40; count += 1) await ask('PUT', ...packed);
  expect(await ask('PUT', ...packed)).toMatchObject({ code: 429 });
});

it('keeps what is left of a lost account away from the others when the database has gone back to a copy', async () => {
  const copy = join(folder, 'yesterday.db');
  await database.execute({ sql: 'VACUUM INTO ?', args: [copy] });
  const { save: lost, token } = await joinAs('lost');
  const databaseUrl = pathToFileURL(copy).href;
  const restored = await createServer({ folder, databaseUrl });
  const ask = askerOf(restored);
  const newcomer = await joinGame('newcomer', ask);
  expect(newcomer.save.user_id).not.toBe(lost.user_id);

  const files = createClient({ url: databaseUrl });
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
  expect(await signIn({ headers: { ...proof, 'x-forwarded-for': '127.0.0.1' } })).toMatchObject({ code: 403 });
  expect(await signIn({ headers: proof })).toMatchObject({ code: 200 });
});

it('dates no gift before those that its receiver has read, whatever the clock says', async () => {
  const [giver, friend] = [await joinAs('giver'), await joinAs('friend')];
  const headers = { 'social-token': 'stand-in' };
  await giver.ask('PUT', '/user/update', { id: giver.save.user_id, facebook_id: '6' }, { headers });
  await friend.ask('PUT', '/user/update', { id: friend.save.user_id, facebook_id: '7' }, { headers });
  await database.execute("INSERT INTO visits (facebook_id, visited_id, action, visited_at) VALUES ('8', '7', '{}', '2999-01-01 00:00:00')");
  const action = { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 };
  await giver.ask('POST', '/social/create', { facebook_id: '6', visited_id: '7', action });
  const { data } = await friend.ask('POST', '/social/read/date/7', { date: '2999-01-01 00:00:00' });
  expect(data).toHaveLength(2);
});

it('turns strangers away before they have sent their body', async () => {
  const port = Number(new URL(await server.listen({ port: 0, host: '127.0.0.1' })).port);
  const socket = connect(port, '127.0.0.1');
  socket.write('PUT /device/update HTTP/1.1\r\nHost: game\r\nContent-Type: application/json\r\nContent-Length: 200000\r\n\r\n{');
  const answer = await new Promise((resolve) => socket.once('data', (data) => resolve(String(data))));
  socket.destroy();
  expect(answer).toMatch('401 Unauthorized');
});
