/*
 * Runs the server in process, with a temporary folder and a social graph started for it, and
 * checks through its HTTP routes what a device may read and change. Player stands for one device:
 * joining makes a user, then a device record, and from then on its requests carry the token that
 * the server gave out. All tests share one server and one database, so each relies on device names
 * and social ids that do not collide with those of the others. The database comes from the
 * environment, which lets libsql.test.ts run the same tests on another one.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { generateFakeToken } from '../../src/sync/generateFakeToken';
import { createServer } from '../createServer';
import { startSocialGraph } from '../samples/startSocialGraph';

const folder = mkdtempSync(join(tmpdir(), 'api-'));
let graph: Awaited<ReturnType<typeof startSocialGraph>>;
let server: FastifyInstance;
// The graph has to run first, because the server is given its address. DATABASE_URL is read only
// here, after libsql.test.ts has had the chance to set it.
beforeAll(async () => {
  graph = await startSocialGraph();
  server = await createServer({ folder, databaseUrl: process.env.DATABASE_URL, socialGraph: graph.address });
});
// The folder goes last, when the server that was given it has closed.
afterAll(async () => {
  await server.close();
  await graph.stop();
  rmSync(folder, { recursive: true });
});

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
/**
 * Counts up before use, so the first player without a name of her own is device-1. Nobody may
 * reset it, or two tests would share an account.
 */
let players = 0;

/** A device with an account. */
class Player {
  /**
   * Stays 0 until join has the id from the server.
   */
  user = 0;
  /**
   * The whole authorization header, scheme included. It starts as the client's own token, which
   * names a device but no user.
   */
  token: string;

  /**
   * Private, so that a player comes only from join; one made directly would have no account behind
   * her.
   */
  private constructor(readonly device: string) {
    this.token = generateFakeToken(device);
  }

  /**
   * The order matters: the user's id goes into the request for the device, and only the answer to
   * that one brings the signed token. What a test passes as state is laid over save_time 1 and
   * could replace it.
   */
  static async join(state: object = {}, device = `device-${++players}`): Promise<Player> {
    const player = new Player(device);
    const { data } = await player.ask('POST', '/user/create/', { device_uid: player.device });
    player.user = data.id;
    const { jwt } = await player.ask('POST', '/device/create/', {
      ...{ device_uid: player.device, platform: 'android', user_id: player.user },
      game_state: { save_time: 1, ...state },
    });
    player.token = `Orvia ${jwt}`;
    return player;
  }

  /**
   * Puts the status code beside the fields of the JSON answer, so that one comparison covers both.
   * The token is read anew at each call, and headers given by a test come last, so they can
   * replace it.
   */
  async ask(method: Method, url: string, payload?: object, headers: object = {}) {
    const answer = await server.inject({ method, url, payload, headers: { authorization: this.token, ...headers } });
    return { code: answer.statusCode, ...answer.json() };
  }

  /**
   * Sends save_time 2, level 1 and 50 percent unless the state says otherwise about the time;
   * tests vary the chapter to recognise a save. The other path a test uses is the one for accounts
   * with several devices.
   */
  upload(chapter: number, state: object = {}, path = '/device/update') {
    const progress = { chapter, level: 1, percent: 50 };
    return this.ask('PUT', path, { device_uid: this.device, user_id: this.user, game_state: { save_time: 2, ...state }, ...progress });
  }

  /**
   * The proof travels in a header, apart from the id it is for: id 500 goes with "proof of 500".
   * An empty id signs her out.
   */
  async signInSocially(socialId: string, proof = `proof of ${socialId}`) {
    return this.ask('PUT', '/user/update/', { id: this.user, facebook_id: socialId }, { 'social-token': proof });
  }

  /**
   * The server hands out the game state as text, so it is parsed here for tests to compare single
   * fields. It needs an existing account, as an answer without data would throw.
   */
  async save() {
    const { data } = await this.ask('GET', `/device/read/${this.device}`);
    return { ...data, game_state: JSON.parse(data.game_state) };
  }
}

/**
 * Compared with toEqual, so that a refusal which also brought data would fail the test.
 */
const refused = { code: 403, status: 'Error', message: 'Not allowed' };

/**
 * Also counted up before use, so the first is 801. That keeps clear of the ids written out in the
 * tests, among them 799, which must belong to nobody.
 */
let socialIds = 800;

describe('accounts', () => {
  it('keep what their device has uploaded', async () => {
    const player = await Player.join({ coins: 5 });
    // The chapter, level and percent were not sent by join; these are the values that a new record
    // starts with.
    expect(await player.save()).toMatchObject({ user_id: player.user, facebook_id: null, chapter: 1, level: 1, percent: 0, sync: 0 });
    await player.upload(2, { coins: 9 });
    expect(await player.save()).toMatchObject({ chapter: 2, percent: 50, game_state: { coins: 9 } });
  });

  it('are not made twice when an answer got lost, or a device asks several times at once', async () => {
    const player = await Player.join({ coins: 5 });
    // Back to the client's own token, as if the answer with the signed one had never arrived.
    // Asking again must give the same user id.
    player.token = generateFakeToken(player.device);
    expect(await player.ask('POST', '/user/create/', { device_uid: player.device })).toMatchObject({ data: { id: player.user } });
    const headers = { authorization: generateFakeToken('hasty') };
    // All five requests start before any is awaited, under a token for the device "hasty" instead
    // of the player's own. One distinct id among the answers means that one account was made.
    const asked = Array.from({ length: 5 }, () => player.ask('POST', '/user/create/', { device_uid: 'hasty' }, headers));
    expect(new Set((await Promise.all(asked)).map(({ data }) => data.id)).size).toBe(1);
  });

  it('are there for devices with long names', async () => {
    const player = await Player.join({ coins: 5 }, 'x'.repeat(200));
    expect(await player.save()).toMatchObject({ game_state: { coins: 5 } });
  });

  it('answer "Device not found" to a device that has none', async () => {
    const headers = { authorization: generateFakeToken('nobody') };
    const answer = await server.inject({ url: '/device/read/nobody', headers });
    expect([answer.statusCode, answer.json()]).toEqual([404, { status: 'Error', message: 'Device not found' }]);
  });

  it('belong to whoever holds the token, whatever a body says', async () => {
    // Both have valid tokens, so what is tested is the right to an account and not the sign-in.
    const owner = await Player.join({ coins: 5 });
    const thief = await Player.join();
    const { device: device_uid, user: user_id } = owner;
    const save = { game_state: { save_time: 3 }, chapter: 9, level: 1, percent: 1 };
    // The route that synchronizes takes records as they are read, with the game state as text,
    // while an upload carries it as an object.
    const record = { ...save, device_uid, user_id, game_state: '{}' };
    // Some attempts name the owner outright, one pairs the thief's own device with the owner's
    // user, and one names no device at all. The social ones use ids that the thief has not signed
    // in with.
    const attempts: [Method, string, object?][] = [
      ['GET', `/device/read/${device_uid}`],
      ['PUT', '/device/update', { ...save, device_uid, user_id }],
      ['PUT', '/device/update', { ...save, device_uid: thief.device, user_id }],
      ['PUT', '/device/update_synchronized', { ...save, user_id }],
      ['PUT', '/device/synchronize', { device_from: record, device_to: { ...record, device_uid: thief.device, user_id: thief.user } }],
      ['PUT', '/user/update/', { id: user_id, facebook_id: '77' }],
      ['DELETE', '/user/delete/', { id: user_id }],
      ['DELETE', '/device/delete', { device_uid, user_id }],
      [
        'POST',
        '/social/create/',
        { facebook_id: '1', visited_id: '2', action: { name: 'A', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 } },
      ],
      ['GET', '/social/read/1/'],
      ['POST', '/social/read/date/1/', { date: '2020-01-01' }],
      ['PUT', '/social/update', { id: 1, facebook_id: '1', visited_id: '2' }],
    ];
    for (const [method, path, body] of attempts) expect(await thief.ask(method, path, body), `${method} ${path}`).toEqual(refused);
    // A refusal alone would not prove that nothing was written. Had an attempt got through,
    // chapter 9 or the id 77 could show here.
    expect(await owner.save()).toMatchObject({ chapter: 1, facebook_id: null, game_state: { coins: 5 } });
  });

  it('can be played on after a very odd save', async () => {
    const player = await Player.join();
    const save_history = [{ run: 'phone', saves: 1 }];
    // Lists nested 1200 deep are valid JSON, but could exhaust code that descends into them by
    // recursion. The next upload has to get past this stored save, and repeats its history so that
    // it does not count as outdated.
    await player.upload(1, { save_history, valley: JSON.parse('['.repeat(1200) + ']'.repeat(1200)) });
    expect(await player.upload(2, { save_history })).toMatchObject({ code: 200 });
    expect(await player.save()).toMatchObject({ chapter: 2 });
  });

  it('refuse what is no save, and change nothing', async () => {
    const player = await Player.join({ coins: 5 });
    const upload = { device_uid: player.device, user_id: player.user, game_state: { save_time: 3 }, chapter: 1, level: 1, percent: 1 };
    // Each body spoils one thing: a state that is text, a state without its time, a chapter below
    // 1, then values of the wrong type. The last two are no upload at all.
    const bodies = [
      { ...upload, game_state: '{}' },
      { ...upload, game_state: {} },
      { ...upload, chapter: 0 },
      { ...upload, percent: 'many' },
      { ...upload, percent: null },
      { ...upload, chapter: [2] },
      [],
      {},
    ];
    for (const body of bodies) {
      const answer = await player.ask('PUT', '/device/update', body);
      expect(answer, JSON.stringify(body)).toMatchObject({ code: 400, status: 'Error', message: expect.any(String) });
    }
    // Sent directly as a string, since ask takes an object, which would always arrive as
    // well-formed JSON.
    const broken = await server.inject({
      method: 'PUT',
      url: '/device/update',
      payload: '{"device',
      headers: { authorization: player.token },
    });
    expect(broken.json()).toEqual({ status: 'Error', message: expect.any(String) });
    // The bodies that gave a usable percent gave 1, so 0 shows that not even the valid fields of a
    // refused upload were kept.
    expect(await player.save()).toMatchObject({ percent: 0, game_state: { coins: 5 } });
  });

  it('vanish whole when they are deleted, also at the second try', async () => {
    const player = await Player.join();
    // The second round finds nothing left to delete and must still succeed, so that a client which
    // missed the first answer can simply repeat it.
    for (const _ of [1, 2]) {
      expect(await player.ask('DELETE', '/device/delete', { device_uid: player.device, user_id: player.user })).toMatchObject({
        code: 200,
      });
      expect(await player.ask('DELETE', '/user/delete/', { id: player.user })).toMatchObject({ code: 200 });
    }
    expect(await player.ask('GET', `/device/read/${player.device}`)).toMatchObject({ code: 404 });
  });
});

describe('the cookie that keeps the id of a page', () => {
  const page = 'c0ffee'.padEnd(32, '0');
  // The forwarding header makes isFromThisMachine say no, and so the cookie gets its Secure mark.
  // Without it the expected text would depend on the address that the request seems to come from.
  const cookieOf = async (player: Player, method: Method, url: string, payload?: object) => {
    const headers = { authorization: player.token, 'x-forwarded-for': '203.0.113.7' };
    return (await server.inject({ method, url, payload, headers })).headers['set-cookie'];
  };

  it('comes with her account and goes with it', async () => {
    const player = await Player.join({}, page);
    const account = { device_uid: page, user_id: player.user };
    // The age is the 400 days of keepDeviceId in seconds: 400 × 24 × 3600 = 34560000.
    const cookie = `device-id=${page}; Max-Age=34560000; Path=/; SameSite=Lax; Secure`;
    expect(await cookieOf(player, 'POST', '/device/create/', { ...account, platform: 'desktop', game_state: { save_time: 1 } })).toBe(
      cookie,
    );
    expect(await cookieOf(player, 'GET', `/device/read/${page}`)).toBe(cookie);
    // An age of 0 makes the browser drop the cookie at once. The read after it must not set it
    // again, as the account is gone.
    expect(await cookieOf(player, 'DELETE', '/device/delete', account)).toContain('Max-Age=0;');
    expect(await cookieOf(player, 'GET', `/device/read/${page}`)).toBeUndefined();
  });

  it('opens no account by itself, and none that she has signed out of', async () => {
    const player = await Player.join({}, page);
    const headers = { cookie: `device-id=${page}` };
    // The cookie is the only thing sent here, with no authorization header, and that must not be
    // enough.
    expect(await server.inject({ url: `/device/read/${page}`, headers })).toMatchObject({ statusCode: 401 });
    await player.signInSocially('450');
    // Signing out moves the device to another user without a social id. player.user still holds
    // the id from before, which is what the last line compares with.
    await player.signInSocially('');
    const { user_id, facebook_id } = await player.save();
    expect(facebook_id).toBeNull();
    expect(user_id).not.toBe(player.user);
  });
});

describe('tokens', () => {
  it("count as expired when they are old, forged or only the device's own", async () => {
    const player = await Player.join();
    // Cut at the dots, the first piece still has the scheme "Orvia " in front, so the tokens put
    // together below need none of their own.
    const [header, content, signature] = player.token.split('.');
    const hour = 3_600_000;
    const later = Date.now() + hour + 1000;
    // Claims another user and a time of expiry still to come, so that only the signature, made for
    // the original content, can give it away.
    const forged = Buffer.from(JSON.stringify({ device: player.device, user: 1, exp: later })).toString('base64url');
    const expired = { code: 401, status: 'Expired', message: 'Token expired' };
    for (const token of [
      '',
      'Orvia ',
      'Orvia a.b.c',
      `${header}.${forged}.${signature}`,
      `${header}.${content}.é`,
      generateFakeToken(player.device),
    ]) {
      expect(await player.ask('GET', '/social/read/1/', undefined, { authorization: token }), token).toEqual(expired);
    }
    // Moves the date alone, an hour and a second ahead; timers run on, so the server still
    // answers. The same token that was just issued must now be too old. The clock has to be set
    // back for the tests that follow.
    vi.setSystemTime(later);
    expect(await player.ask('GET', '/social/read/1/')).toEqual(expired);
    vi.useRealTimers();
  });
});

describe('two accounts of one player', () => {
  it('need the proof that the social id is hers', async () => {
    const [owner, thief] = [await Player.join(), await Player.join()];
    expect(await owner.signInSocially('500')).toMatchObject({ code: 200 });
    for (const proof of ['', 'guess'])
      expect(await thief.signInSocially('500', proof)).toMatchObject({ code: 403, message: 'Social sign-in needed' });
    // These two are refused even with the proof that fits their id by the usual pattern.
    for (const id of ['11111111', 'null']) expect(await thief.signInSocially(id)).toMatchObject({ code: 403 });
    // Even the owner, with an id she already has, gets 503 for this proof: an answer kept apart
    // from the 403 for a wrong one.
    expect(await owner.signInSocially('500', 'trouble')).toMatchObject({ code: 503 });
  });

  it('become one with the chosen save, which then goes to both devices', async () => {
    const [phone, tablet] = [await Player.join({ coins: 1 }), await Player.join({ coins: 2 })];
    await phone.upload(3, { coins: 1 });
    await tablet.upload(5, { coins: 2 });
    // Signing in with the same id does not merge anything yet: two users now share 600, and the
    // list that follows shows both.
    for (const device of [phone, tablet]) await device.signInSocially('600');
    const { data: users } = await phone.ask('GET', '/user/read/fb/600');
    expect(users).toEqual([{ id: phone.user }, { id: tablet.user }]);
    // As both users share a social id, the phone gets the tablet's full record here, where a mere
    // friend would see only the valley.
    const [own, other] = [
      await phone.ask('GET', `/device/read/user/${phone.user}`),
      await phone.ask('GET', `/device/read/user/${tablet.user}`),
    ];
    // The save in device_from is the one that stays, so chapter 3 of the phone wins over chapter 5
    // of the tablet.
    const body = { device_from: own.data[0], device_to: other.data[0] };
    // The answer brings back the record that was given up, to be stored as a backup, and a new
    // token, which the phone uses from here on.
    const { backup_data, jwt } = await phone.ask('PUT', '/device/synchronize', body);
    phone.token = `Orvia ${jwt}`;
    expect(backup_data).toMatchObject({ device_uid: tablet.device, chapter: 5 });
    expect(await phone.ask('POST', '/backup/create', backup_data)).toMatchObject({ code: 200 });
    expect(await phone.ask('DELETE', '/user/delete/', { id: tablet.user })).toMatchObject({ code: 200 });

    // The tablet still plays the save that was given up, and hears that there is another one.
    expect(await tablet.upload(5, { coins: 2 })).toMatchObject({ code: 409, status: 'Outdated' });
    const device = { device_uid: tablet.device, platform: 'android', game_state: { save_time: 1 } };
    // The tablet joins the phone's user with a nearly empty state. That must not overwrite the
    // shared save, which is checked next.
    expect(await tablet.ask('POST', '/device/create/', { ...device, user_id: phone.user })).toMatchObject({ code: 200 });
    const shared = { user_id: phone.user, sync: 1, chapter: 3 };
    // is_priority stands only in the copy for the tablet, which has not played the chosen save
    // yet. It is gone once the tablet has uploaded.
    expect(await tablet.save()).toMatchObject({ ...shared, game_state: { coins: 1, is_priority: true } });
    expect((await phone.save()).game_state.is_priority).toBeUndefined();

    // Uploads name this user, so it must be the shared one before the tablet sends anything. One
    // synchronized upload then changes the records of both devices.
    tablet.user = phone.user;
    await tablet.upload(4, { coins: 4 }, '/device/update_synchronized');
    for (const device of [phone, tablet]) expect(await device.save()).toMatchObject({ ...shared, chapter: 4, game_state: { coins: 4 } });
    expect((await tablet.save()).game_state.is_priority).toBeUndefined();
  });

  // An upload counts only if its history holds every run that the stored one has, with at least as
  // many saves. With phone 3 and tablet 2 stored, phone 9 alone lacks the tablet, and tablet 1 is
  // behind; an upload without a history lacks both. Phone 9, tablet 2 and a new run has everything
  // and is taken.
  it('never lose what was played to a device, or a slow upload, that missed it', async () => {
    const player = await Player.join();
    const upload = (...save_history: [run: string, saves: number][]) =>
      player.upload(1, { save_history: save_history.map(([run, saves]) => ({ run, saves })) });
    // Hides the constant of the same name for this test: outdated is 409, not 403.
    const refused = { code: 409, status: 'Outdated' };
    expect(await upload(['phone', 3])).toMatchObject({ code: 200 });
    expect(await upload(['phone', 3], ['tablet', 2])).toMatchObject({ code: 200 });
    expect(await upload(['phone', 9])).toMatchObject(refused);
    expect(await upload(['phone', 3], ['tablet', 1])).toMatchObject(refused);
    expect(await player.upload(5)).toMatchObject(refused);
    expect(await upload(['phone', 9], ['tablet', 2], ['phone again', 1])).toMatchObject({ code: 200 });
  });
});

describe('friends', () => {
  it('see a valley and nothing else', async () => {
    const friend = await Player.join({ buildings: [{ id: 1 }], stars: 7, user_email: 'a@b.c', coins: 5 });
    const { data } = await (await Player.join()).ask('GET', `/device/read/user/${friend.user}`);
    expect(data).toHaveLength(1);
    // Compared as a whole, so the device's id or the progress must not come along. In the state,
    // the coins and the e-mail address have to be missing too, and so does save_time.
    expect(data[0]).toEqual({ user_id: friend.user, game_state: expect.any(String) });
    expect(JSON.parse(data[0].game_state)).toEqual({ buildings: [{ id: 1 }], stars: 7 });
  });

  it('have an id of a sensible length', async () => {
    expect(await (await Player.join()).ask('GET', `/device/read/user/${'9'.repeat(400)}`)).toMatchObject({ code: 400 });
  });

  // No test creates these users, yet each must be readable like a friend, with more than 5
  // buildings, 10 map locks and 5 horses.
  it.each([13813, 13819, 14232, 14237])("can be the game's own people, like user %i", async (user) => {
    const { data } = await (await Player.join()).ask('GET', `/device/read/user/${user}`);
    const { buildings, map_locks, horses } = JSON.parse(data[0].game_state);
    expect([buildings.length > 5, map_locks.length, horses.length]).toEqual([true, 10, 5]);
  });

  it('give each other gifts, which can be accepted on one device', async () => {
    const [giver, friend, tablet] = [await Player.join(), await Player.join(), await Player.join()];
    await giver.signInSocially('701');
    // Two devices of the same social id, so that either could accept the gift.
    for (const device of [friend, tablet]) await device.signInSocially('702');
    const gift = { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 };
    const visit = { facebook_id: '701', visited_id: '702', action: gift };
    expect(await giver.ask('POST', '/social/create/', visit)).toMatchObject({ code: 200 });
    expect(await giver.ask('POST', '/social/create/', visit)).toMatchObject({ code: 409, message: 'Gift already sent' });
    // Value and title are checked by the server, since the title is text that another player gets
    // to read.
    for (const change of [{ gift_value: 30_000 }, { gift_title: 'Free rubies at my page' }])
      expect(await giver.ask('POST', '/social/create/', { ...visit, action: { ...gift, ...change } })).toMatchObject({ code: 400 });
    expect(await giver.ask('POST', '/social/create/', { ...visit, visited_id: '701' })).toEqual(refused);
    expect(await giver.ask('POST', '/social/create/', { ...visit, visited_id: '799' })).toMatchObject({ message: 'No users found' });

    const { data } = await friend.ask('GET', '/social/read/702/');
    // Exactly one visit, so the refused ones above left nothing behind. The action comes back as
    // text, with its fields in the order they were sent.
    expect(data).toEqual([
      {
        id: expect.any(Number),
        ...visit,
        action: JSON.stringify(gift),
        visited_at: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/),
        accept: 0,
      },
    ]);
    const accept = (device: Player) => device.ask('PUT', '/social/update', { id: data[0].id, facebook_id: '701', visited_id: '702' });
    // The first answer may have got lost.
    for (const _ of ['first', 'again']) expect(await accept(friend)).toMatchObject({ code: 200 });
    // The device that accepted may ask again, but a second one of the same player may not, or the
    // gift would be paid out twice.
    expect(await accept(tablet)).toMatchObject({ message: 'Social visit was not found or already accepted' });
    expect(await friend.ask('POST', '/social/read/date/702/', { date: data[0].visited_at })).toMatchObject({ message: 'No visits found' });
  });
});

describe("a friend's gift", () => {
  // The day is a text that the giver's client sends. Tomorrow's date, 86400000 ms ahead, opens a
  // new gift; another spelling of today, or a date years away, does not.
  it.each([
    { day: 'the next', sentOn: new Date(Date.now() + 86_400_000).toDateString(), code: 200 },
    { day: 'the same, written in another way', sentOn: new Date().toISOString(), code: 409 },
    { day: 'no possible', sentOn: 'Mon Jan 01 2001', code: 409 },
  ])('comes once a day by the calendar of who gives it: again on $day day', async ({ sentOn, code }) => {
    const [giver, friend] = [await Player.join(), await Player.join()];
    // A pair of its own for each case, such as 801 and 802, because a gift from an earlier case
    // would count against the next.
    const [facebook_id, visited_id] = [`${++socialIds}`, `${++socialIds}`];
    await giver.signInSocially(facebook_id);
    await friend.signInSocially(visited_id);
    const visit = { facebook_id, visited_id, action: { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 } };
    expect(await giver.ask('POST', '/social/create/', { ...visit, day: new Date().toDateString() })).toMatchObject({ code: 200 });
    expect(await giver.ask('POST', '/social/create/', { ...visit, day: sentOn })).toMatchObject({ code });
  });

  // Today and tomorrow are accepted, which leaves room for midnight between two gifts. Yesterday
  // is then refused although no gift bears that day, so the limit cannot hang on the day alone.
  it('comes twice within an hour at most, whatever days its sender makes up', async () => {
    const [giver, friend] = [await Player.join(), await Player.join()];
    const [facebook_id, visited_id] = [`${++socialIds}`, `${++socialIds}`];
    await giver.signInSocially(facebook_id);
    await friend.signInSocially(visited_id);
    const visit = { facebook_id, visited_id, action: { name: 'Ada', gift_title: '30 Coins', gift_name: 'coins', gift_value: 30 } };
    const codes = [];
    for (const day of [0, 1, -1, 2, -2]) {
      const sentOn = new Date(Date.now() + day * 86_400_000).toDateString();
      // Awaited one by one, as the expected codes depend on the order of the days.
      codes.push((await giver.ask('POST', '/social/create/', { ...visit, day: sentOn })).code);
    }
    expect(codes).toEqual([200, 200, 409, 409, 409]);
  });
});

describe('notices and reports', () => {
  it('come and go with any device that knows the game', async () => {
    const player = await Player.join();
    const { data } = await player.ask('GET', '/notification/read/all');
    expect(data).toContainEqual({ type: 'last_released_chapter', message: expect.any(String) });
    for (const path of ['/report/create/', '/error/create/']) {
      const body = { device_uid: player.device, facebook_id: '', description: 'The dog is too cute' };
      // Reports come without a content type.
      const headers = { authorization: player.token };
      // The body is sent as a string because inject would add a JSON content type to an object. It
      // has to be read all the same, by the parser that readBodies registers for everything.
      const answer = await server.inject({ method: 'POST', url: path, payload: JSON.stringify(body), headers });
      expect(answer.json()).toEqual({ status: 'Success' });
      // An empty token replaces the player's own: reports too need a device that can name itself.
      expect(await player.ask('POST', path, body, { authorization: '' })).toMatchObject({ code: 401 });
    }
  });
});
