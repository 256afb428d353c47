/*
 * Plays whole games on TestDevice against a real server process, which is started once and shared
 * by all the tests here. Tests keep out of each other's way by making their own players, often
 * with a random social id. A restart goes on with the settings of the device it is called on, a
 * new MemoryPage takes its local save away, and a fetch of the test's own brings in faults. What
 * counts in the end is mostly progress, the scene and the coins, and heard, the signals that the
 * game gave.
 */
import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { startSocialGraph } from '../../server/samples/startSocialGraph';
import { row } from '../record';
import { lateRecord } from '../record/samples/lateRecord';
import { MemoryPage } from '../record/samples/MemoryPage';
import { olderRecord } from '../record/samples/olderRecord';
import type { Fetch } from './GameServer';
import { untoldLoss } from './SaveTaker';
import type { ServerDeviceRecord } from './ServerDeviceRecord';
import { failAfter, faults } from './samples/faults';
import { type RunningServer, startServer } from './samples/startServer';
import { TestDevice } from './samples/TestDevice';
import type { ServerState } from './state/ServerState';

let graph: Awaited<ReturnType<typeof startSocialGraph>>;
let server: RunningServer;
beforeAll(async () => {
  graph = await startSocialGraph();
  // The graph has to run first, because its address is one of the server's settings.
  server = await startServer({ SOCIAL_GRAPH_URL: graph.address });
});
afterAll(async () => {
  await server.stop();
  await graph.stop();
});
// Also takes back aMomentLater, which moves the date without any fake timers. Otherwise the next
// test would begin with a shifted clock.
afterEach(() => void vi.useRealTimers());

/**
 * Reads server.address at the call, so it works only inside tests, after beforeAll. Settings that
 * a test passes win over that address.
 */
const device = (settings: Partial<TestDevice['settings']> = {}) => new TestDevice({ address: server.address, ...settings });
/** Saves carry whole seconds. */
const aMomentLater = () => vi.setSystemTime(Date.now() + 2000);

describe('the start', () => {
  it('makes an account at first and brings its save back later', async () => {
    const phone = device();
    expect(await phone.start()).toEqual(['showConnectWithFacebook']);
    await phone.play(2, 3);
    const { save_time, user_id } = phone.game.config;
    aMomentLater();
    // The clock has moved by two seconds and save_time must still be the old one: a start alone
    // may not date the save anew.
    expect((await phone.restart()).game).toMatchObject({ load_from: 'local', config: { save_time, user_id } });
    // The empty page has no local save, so whatever comes back here is the server's.
    const wiped = await phone.restart({ page: new MemoryPage() });
    expect(wiped.progress).toBe('2.3 with 203 coins');
    expect(wiped.game).toMatchObject({ load_from: 'server', config: { user_id, later_state: undefined } });
  });

  it('keeps a save of the first versions on the server, though that does not say how far its player is', async () => {
    const phone = device();
    phone.game.game_storage.set('game_config', olderRecord());
    // Nothing is played between this start and the next, so the start itself has to bring the old
    // save to the server.
    await phone.start();
    expect((await phone.restart({ page: new MemoryPage() })).progress).toBe('1.4 with 810 coins');
  });

  it('asks a player who is signed in on a new phone for the save of her old one', async () => {
    // The social id is what ties the two devices together. A random one keeps the players of other
    // tests out of the search.
    const socialId = String(Math.random());
    const old = device({ socialId });
    expect(await old.start()).toEqual(['loadGame']);
    await old.play(2, 3);
    expect(await device({ socialId }).start()).toEqual(['showGameSync']);
  });

  it("knows a player of the social network's page on every browser, and nobody else in her place", async () => {
    // At least 1,000,000, so it can't be the '1' that signs in as somebody else below.
    const id = String(10 ** 6 + Math.floor(Math.random() * 10 ** 9));
    const page = device({ id: `fb${id}`, kind: 'desktop', socialId: id });
    await page.start();
    await page.play(2, 3);
    expect((await page.restart({ page: new MemoryPage() })).progress).toBe('2.3 with 203 coins');
    // The id is still that of the first player, but the sign-in is another's. The 3420 coins of a
    // new game show that the id alone doesn't open her save.
    expect((await page.restart({ page: new MemoryPage(), socialId: '1' })).progress).toBe('1.1 with 3420 coins');

    // The guest goes on in the storage of the same page. Her scene 2.4 must turn up for the owner
    // of the page in the last line, but not for the player who comes as fb1 in between.
    const guest = await page.restart({ id: 'browser', socialId: '' });
    await guest.play(2, 4);
    expect((await page.restart({ id: 'fb1', socialId: '1' })).progress).toBe('1.1 with 3420 coins');
    expect((await page.restart()).progress).toBe('2.4 with 204 coins');
  });

  it('begins a new game when the only save is one of the server that is broken', async () => {
    const phone = device();
    await phone.start();
    // Replaces the conversion on this one game, so that what it uploads is broken. The new page at
    // the restart leaves no other save to fall back on.
    vi.spyOn(phone.game.gameConfigManager, 'convertToAPI').mockReturnValue({ save_time: 1, global: { debug: true } } as ServerState);
    await phone.play(2, 3);
    expect((await phone.restart({ page: new MemoryPage() })).progress).toBe('1.1 with 3420 coins');
  });

  it.each([
    ['a hole in the valley', { buildings: [null] }],
    ['a shop that is none', { shop_seen_group1: 7, pet_shop_group1: [{}, null] }],
  ])("takes what is whole of the server's save when it has %s", async (_, damage) => {
    const phone = device();
    await phone.start();
    const { gameConfigManager } = phone.game;
    // Bound before the spy takes its place. The mock calls it to get the true state and overwrites
    // just the fields of the row; a call through gameConfigManager would end in the mock again.
    const state = gameConfigManager.convertToAPI.bind(gameConfigManager);
    vi.spyOn(gameConfigManager, 'convertToAPI').mockImplementation(() => ({ ...state(), ...damage }) as unknown as ServerState);
    await phone.play(2, 3);
    const wiped = await phone.restart({ page: new MemoryPage() });
    expect(wiped.progress).toBe('2.3 with 203 coins');
    // In the first row this means that the null is dropped and not kept as an entry. In the second
    // the buildings are not damaged and are simply empty.
    expect(wiped.game.config.global.buildings).toEqual([]);
  });

  it('finds a save again in which somebody has written &quot;', async () => {
    const phone = device();
    await phone.start();
    phone.game.config.global.your_name = 'The &quot;Cat&quot;';
    await phone.play(2, 3);
    expect((await phone.restart({ page: new MemoryPage() })).progress).toBe('2.3 with 203 coins');
  });

  it('carries along what only a newer version knows, until it is updated itself', async () => {
    const newer = device();
    await newer.start();
    const { gameConfigManager } = newer.game;
    const own = gameConfigManager.convertToAPI.bind(gameConfigManager);
    // One stamp more than this version has, so that the surplus sits at the end of the list, where
    // the check with at(-1) looks for it.
    const stamps = [...own().stamp_group!, { recieved: true, copies: 2 }];
    const later = () => ({ ...own(), pearls: 7, stamp_group: stamps }) as ServerState;
    vi.spyOn(gameConfigManager, 'convertToAPI').mockImplementation(later);
    await newer.play(2, 3);

    const older = await newer.restart({ page: new MemoryPage() });
    // This play writes the server's save anew from a game without the mock. If it sent only what
    // it knows itself, pearls and the last stamp would be gone for the next device.
    await older.play(2, 4);
    const other = await newer.restart({ page: new MemoryPage() });
    const sent = other.game.gameConfigManager.convertToAPI();
    expect(sent).toMatchObject({ pearls: 7, stamp_group: { length: stamps.length } });
    expect(sent.stamp_group!.at(-1)).toEqual(stamps.at(-1));

    // Now the other way round: coins is a field that this version does know. At the next start the
    // value has to move from later_state into the config, and later_state has to disappear.
    other.game.config.later_state = { coins: 5000 };
    other.game.saveGameManager.saveGame();
    const updated = (await other.restart()).game.config;
    expect([updated.coins, updated.later_state]).toEqual([5000, undefined]);
  });

  it('keeps the progress in chapters that the device lacks within the save', async () => {
    const phone = device();
    await phone.start();
    const { chapters } = phone.game.config.global;
    // Gives this one game a fourth chapter. It is a clone, so that playing in it can't change the
    // entry it was made from.
    chapters.push({ ...structuredClone(row(chapters, 2)), id: 3 });
    await phone.play(3, 1);
    const wiped = await phone.restart({ page: new MemoryPage() });
    // The restarted game lacks the fourth chapter, so all four entries are kept aside in
    // synchronized_chapters, and synchronization marks that.
    expect(wiped.game.config).toMatchObject({ synchronization: true, synchronized_chapters: { length: 4 } });
    expect((await phone.restart()).game.config.synchronization).toBeFalsy();
  });

  it.each(['android', 'desktop'] as const)('keeps what was played on %s while the server was away', async (kind) => {
    const first = device({ kind });
    await first.start();
    await first.play(1, 4);
    aMomentLater();
    // No game server answers at this address, so the start has only the local save to go by.
    const offline = await first.restart({ address: 'http://localhost:1' });
    expect(offline.progress).toBe('1.4 with 104 coins');
    await offline.play(2, 1);
    // Called on first, so the real address is back, while the page is the one on which the offline
    // game was played.
    expect((await first.restart()).progress).toBe('2.1 with 201 coins');
  });

  it('keeps what was played in weeks without a connection', async () => {
    const phone = device();
    await phone.start();
    await phone.play(2, 1);
    // Each start has to pick up the coins that the one before left on the page, as no server hears
    // of them in between. The save begins with 201 coins, and 50 times 100 more make the 5201 at
    // the end.
    for (let day = 0; day < 50; day++) {
      const { game } = await phone.restart({ address: 'http://localhost:1' });
      game.config.coins += 100;
      game.saveGameManager.saveGame();
    }
    expect((await phone.restart()).progress).toBe('2.1 with 5201 coins');
  });

  describe('without a server', () => {
    async function startAlone() {
      // An object and not a plain value, so that a test can mend the connection later by clearing
      // fault: the fetch below looks at it anew for every request.
      const line: { fault?: Fetch } = { fault: faults['no connection'] };
      const socialId = String(Math.random());
      const phone = device({ socialId, fetch: (...request) => (line.fault ?? fetch)(...request) });
      // She may have played on another phone before: only the sign-in can tell.
      expect(await phone.start()).toEqual(['showConnectWithFacebook']);
      return { phone, socialId, line };
    }

    it('finds the save of a wiped phone as soon as the server answers', async () => {
      const phone = device();
      await phone.start();
      await phone.play(2, 3);
      const line: { fault?: Fetch } = { fault: faults['no connection'] };
      const wiped = await phone.restart({ page: new MemoryPage(), fetch: (...request) => (line.fault ?? fetch)(...request) });
      expect(wiped.progress).toBe('1.1 with 3420 coins');
      line.fault = undefined;
      await wiped.game.syncApiManager.compareWithKept();
      // The running game is first told about the other save. The restart in the next line is what
      // has to bring it.
      expect(wiped.heard.at(-1)).toEqual(['playedElsewhere']);
      expect((await wiped.restart()).progress).toBe('2.3 with 203 coins');
    });

    it('brings the save of an older version to its account as soon as the server answers', async () => {
      const known = device();
      await known.start();
      // Laid over the save that the start has made, so the server knows the device already but has
      // not seen this older save.
      known.game.game_storage.set('game_config', olderRecord());
      const line: { fault?: Fetch } = { fault: faults['no connection'] };
      const phone = await known.restart({ fetch: (...request) => (line.fault ?? fetch)(...request) });
      line.fault = undefined;
      await phone.game.syncApiManager.compareWithKept();
      // The upload may still be under way when compareWithKept returns, so the check is repeated.
      // Each try starts on an empty page and therefore sees what the server has.
      await vi.waitFor(async () => expect((await known.restart({ page: new MemoryPage() })).game.config.coins).toBe(810));
    });

    it.each([
      ['make', false],
      ['find', true],
    ])('leaves it to the first upload to %s the account', async (_, isKnown) => {
      const { phone, line } = await startAlone();
      line.fault = undefined;
      // Before her first scene the device keeps nothing of that.
      if (isKnown) await phone.restart({ page: new MemoryPage(), fetch });
      await phone.play(2, 3);
      await vi.waitFor(async () => expect((await phone.restart({ page: new MemoryPage() })).progress).toBe('2.3 with 203 coins'));
    });

    it('leaves it to the sign-in to make the account', async () => {
      const { phone, socialId, line } = await startAlone();
      const signIn = () => phone.game.signIn.updateUser(socialId);
      // A sign-in that fails must say so with false and not throw. The same call then has to
      // succeed once the line is back, whatever the failed tries have left behind.
      for (const fault of ['no connection', 'an error of the server', 'an error without words']) {
        line.fault = faults[fault];
        expect(await signIn()).toBe(false);
      }
      line.fault = undefined;
      expect(await signIn()).toBe(true);
      await phone.play(1, 1);
      // A second device gets the question only if the server finds an account under this social
      // id, so it proves that the sign-in has made one.
      expect(await device({ socialId, kind: 'desktop' }).start()).toEqual(['showGameSync']);
    });
  });

  describe.each(Object.entries(faults))('with %s', (_name, fault) => {
    it('always ends, with the best save at hand', async () => {
      const socialId = String(Math.random());
      // Two devices with one social id and a save each, so that the later starts have a second
      // account to find and read.
      const [phone, desktop] = [device({ socialId }), device({ kind: 'desktop', socialId })];
      for (const one of [phone, desktop]) {
        await one.start();
        await one.play(2, 2);
      }
      await phone.game.signIn.updateUser(socialId);

      // A known device: signs in, looks for accounts and reads the devices of both. A new one: signs in, makes its user and its device.
      const starts = [0, 1, 2, 3].map((requests) => new TestDevice({ ...phone.settings, fetch: failAfter(requests, fault) }));
      // Counting up from 0 lets the fault strike at each request of a start in turn: with 0 the
      // sign-in itself fails, with 2 the last of the three requests of a new device.
      const firstStarts = [0, 1, 2].map((requests) => device({ kind: 'desktop', fetch: failAfter(requests, fault) }));
      // Comes after all that was played above, which needs real time. setImmediate is left out of
      // the list on purpose: the loop below uses it to let real answers of the server come in.
      vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] });
      // Not awaited here, since time limits inside the starts can run out only while the loop
      // moves the clock.
      const ends = Promise.all([...starts, ...firstStarts].map((start) => start.start()));
      for (let second = 0; second < 15; second++) {
        // Two turns of the real event loop for the network, then one second of faked time. The 15
        // rounds make 15 seconds, enough for an answer that takes 6000 ms to come twice in a row.
        await new Promise((resolve) => setImmediate(() => setImmediate(resolve)));
        await vi.advanceTimersByTimeAsync(1000);
      }
      // Four known devices and three new ones make the 7. The promise stands first in the race, so
      // it wins if it has settled by now; a start that hangs shows up as 'still waiting' and not
      // as a test that runs out of time.
      expect(await Promise.race([ends, 'still waiting'])).toEqual(Array(7).fill(['loadGame']));
      for (const { progress } of starts) expect(progress).toBe('2.2 with 202 coins');
      for (const { game } of firstStarts) expect(game.config.coins).toBe(3420);
    });
  });
});

describe('two accounts of one social id', () => {
  /** A phone in chapter 3 and a desktop in chapter 2, and what the desktop is asked. */
  async function twoAccounts(fetch?: Fetch) {
    const socialId = String(Math.random());
    const phone = device({ socialId });
    await phone.start();
    await phone.game.signIn.updateUser(socialId);
    await phone.play(3, 1);
    const desktop = device({ kind: 'desktop', socialId });
    await desktop.game.signIn.checkIfDeviceExist();
    await desktop.play(2, 5);
    // The caller's fetch comes in only here, when both accounts and their saves have reached the
    // server undisturbed.
    const again = new TestDevice({ ...desktop.settings, fetch });
    await again.game.signIn.checkIfDeviceExist();
    // The signal carries the device's own record first and the other one second. Taking it out
    // with pop leaves heard without it, so that the tests can compare what comes after the choice.
    const [signal, own, other] = again.heard.pop() as [string, ServerDeviceRecord, ServerDeviceRecord];
    expect([signal, own.chapter, other.chapter]).toEqual(['showGameSync', 2, 3]);
    return { phone, desktop: again, own, other };
  }

  it('become one with the save of the other device', async () => {
    const { phone, desktop, own, other } = await twoAccounts();
    // The chosen record goes first and the rejected one second; the last argument says on which
    // side the chosen one lies.
    await desktop.game.signIn.synchronizeDevice(other, own, 'server');
    expect(desktop.heard).toEqual([['loadGame']]);
    expect(desktop.progress).toBe('3.1 with 301 coins');
    expect((await desktop.restart()).progress).toBe('3.1 with 301 coins');
    // The phone was not asked at all. It still has to move over to the user_id of the desktop at
    // its next start, or the two would go on as separate accounts.
    expect((await phone.restart()).game).toMatchObject({ device_synced: 1, config: { user_id: desktop.game.config.user_id } });
  });

  it('become one with the own save, also on the device that was further', async () => {
    const { phone, desktop, own, other } = await twoAccounts();
    // Puts the game on the screen map_build before the choice, which then has to restart it
    // exactly once.
    Object.assign(desktop.game, { screens: { key: 'map_build' } });
    await desktop.game.signIn.synchronizeDevice(own, other, 'local');
    expect(desktop.restarts).toBe(1);
    phone.heard.length = 0;
    const { chapters } = phone.game.config.global;
    chapters.push({ ...structuredClone(row(chapters, 2)), id: 3 });
    await phone.play(3, 4);
    // The phone has been played further without knowing of the choice. It must hear that there is
    // another save, and not quietly put its 3.4 over the chosen one.
    expect(phone.heard).toEqual([['playedElsewhere']]);

    // When she chose, she didn't see what she has done here since. Now she does.
    const again = new TestDevice(phone.settings);
    await again.game.signIn.checkIfDeviceExist();
    const [signal, here, there] = again.heard.pop() as [string, ServerDeviceRecord, ServerDeviceRecord];
    // The roles are changed now: the phone's own save is in chapter 3 and the shared one in
    // chapter 2. The next call picks the one that is less far, to show that her word counts more
    // than the progress.
    expect([signal, here.chapter, there.chapter]).toEqual(['showGameSync', 3, 2]);
    await again.game.signIn.synchronizeDevice(there, here, 'server');
    expect(again.progress).toBe('2.5 with 205 coins');
    // The fourth chapter was added on the phone and belongs to the save that she has just given
    // up, so it must not survive in the game.
    expect(again.game.config.global.chapters).toHaveLength(3);
    expect((await phone.restart()).progress).toBe('2.5 with 205 coins');
  });

  it('are the own one and that which was played last, if there are more', async () => {
    const socialId = String(Math.random());
    const devices = [device({ socialId }), device({ socialId }), device({ socialId })];
    for (const [index, one] of devices.entries()) {
      await one.start();
      await one.game.signIn.updateUser(socialId);
      // Gives chapters 5, 4 and 3 in the order of play. The device played last before the own one
      // is therefore not the furthest: a choice by progress would offer chapter 5 where chapter 4
      // is expected. The third save is the own one, so the pause after the first is enough to tell
      // the other two apart.
      await one.play(5 - index, 1);
      // The server dates saves by the second.
      if (index === 0) await new Promise((resolve) => setTimeout(resolve, 1000));
    }
    const last = devices[2];
    await last.game.signIn.checkUsersWithSameFB(socialId);
    expect(last.heard.at(-1)).toMatchObject(['showGameSync', { chapter: 3 }, { chapter: 4 }]);
  });

  it('keep what was played here since the last upload', async () => {
    const { desktop } = await twoAccounts();
    const { config } = desktop.game;
    // Set in the running game without saving or uploading it. The 777 coins at the end show that
    // 'local' means the game as it stands, not the record that came with the signal.
    config.coins = 777;
    await desktop.game.signIn.checkUsersWithSameFB(config.facebook_user_id);
    const [, own, other] = desktop.heard.pop() as [string, ServerDeviceRecord, ServerDeviceRecord];
    await desktop.game.signIn.synchronizeDevice(own, other, 'local');
    expect((await desktop.restart()).progress).toBe('2.5 with 777 coins');
  });

  describe('when the answer to the choice gets lost', () => {
    /** The server hears everything, and isn't heard from the choice on until the line is mended. */
    async function choiceWithoutAnswer() {
      vi.spyOn(console, 'warn').mockImplementation(() => {});
      let isMended = false;
      let hasChosen = false;
      const accounts = await twoAccounts(async (address, request) => {
        const answer = await fetch(address, request);
        // The request has already been answered when the error is thrown, so the server has heard
        // the choice although the desktop takes it for failed. The flag stays set, and later
        // answers get lost as well until isMended is true.
        hasChosen ||= address.endsWith('/device/synchronize');
        if (hasChosen && !isMended) throw new TypeError('fetch failed');
        return answer;
      });
      const { desktop, own, other } = accounts;
      // Without an answer the device can't know whether the choice has arrived, so it has to
      // report false.
      expect(await desktop.game.signIn.synchronizeDevice(other, own, 'server')).toBe(false);
      // She is asked again: the start doesn't begin a game that she has not chosen.
      expect(desktop.heard).toEqual([]);
      isMended = true;
      return accounts;
    }

    it('can be made again', async () => {
      const { phone, desktop, own, other } = await choiceWithoutAnswer();
      // The server hears the same choice for the second time here. It must accept it again and not
      // fail because the accounts were already joined.
      expect(await desktop.game.signIn.synchronizeDevice(other, own, 'server')).toBe(true);
      await desktop.play(3, 2);
      expect((await phone.restart()).progress).toBe('3.2 with 302 coins');
    });

    it('can be changed', async () => {
      const { phone, desktop, own, other } = await choiceWithoutAnswer();
      // The server has heard the opposite choice before. The later one has to win on both devices:
      // scene 2.6 on the phone shows it, where the first choice would have led on from chapter 3.
      expect(await desktop.game.signIn.synchronizeDevice(own, other, 'local')).toBe(true);
      await desktop.play(2, 6);
      expect((await phone.restart()).progress).toBe('2.6 with 206 coins');
    });
  });

  it('then never lose a scene, whichever device is played', async () => {
    const { phone, desktop, own, other } = await twoAccounts();
    await desktop.game.signIn.synchronizeDevice(other, own, 'server');
    let [one, two] = [await phone.restart(), await desktop.restart()];
    // In each turn the scene under left is behind the one under played, and yet it is saved later:
    // 4.1 against 3.6, for example. A rule that simply took the newest save would lose the scene.
    const turns: Record<'played' | 'left', [number, number]>[] = [
      { played: [4, 1], left: [3, 6] },
      { played: [4, 3], left: [4, 2] },
      { played: [5, 1], left: [4, 6] },
    ];
    for (const { played, left } of turns) {
      aMomentLater();
      await one.play(...played);
      // The other device was left open and still stands a scene back.
      await two.play(...left);
      aMomentLater();
      // Swaps the two, so that the device which was behind makes the next step forward.
      [one, two] = [await two.restart(), await one.restart()];
      // Both must agree on the further scene: [4, 1] is written as '4.1 with 401 coins'.
      expect([one.progress, two.progress]).toEqual(Array(2).fill(`${played.join('.')} with ${played.join('0')} coins`));
    }
  });
});

describe('two devices of one save', () => {
  /** Both stand in the same scene; then the tablet is played. */
  async function leftBehind() {
    const phone = device();
    await phone.start();
    await phone.play(2, 1);
    // Restarted from the phone's settings on an empty page, so it gets the same save from the
    // server and shares the account.
    const tablet = await phone.restart({ page: new MemoryPage() });
    tablet.game.config.coins = 5000;
    tablet.game.saveGameManager.saveGame();
    // Awaited, so that the 5000 coins are on the server before the phone is touched again.
    await tablet.game.syncApiManager.updateDevice();
    aMomentLater();
    return { phone, tablet };
  }

  it('keep what was played last, also when it moved no scene forward', async () => {
    const { phone } = await leftBehind();
    phone.heard.length = 0;
    // Plays scene 2.1 once more, so neither side is further. The tablet's coins reached the server
    // first and have to stay, while the phone's 201 give way.
    await phone.play(2, 1);
    await vi.waitFor(() => expect(phone.heard).toEqual([['playedElsewhere']]));
    expect((await phone.restart()).progress).toBe('2.1 with 5000 coins');
  });

  it('go on alike, however often the other was played in between', async () => {
    const { phone, tablet } = await leftBehind();
    await (await phone.restart()).play(2, 2);
    // The remainder runs through 0 to 5, so the scenes go from 3.1 to 3.6 and begin again. The
    // last day is 49, and 49 % 6 = 1 gives scene 3.2 with 302 coins.
    for (let day = 0; day < 50; day++) await (await tablet.restart()).play(3, 1 + (day % 6));
    const { game, progress } = await phone.restart();
    // The phone has nothing of its own that the tablet lacks, so no loss may be noted in its
    // storage, even after 50 days of play elsewhere.
    expect([progress, game.game_storage.check(untoldLoss)]).toEqual(['3.2 with 302 coins', false]);
  });

  it('go on with the one that is further when both were played', async () => {
    const { phone, tablet } = await leftBehind();
    // This time the phone gets past the tablet's scene 2.1, so its save wins although the tablet's
    // 5000 coins were there first.
    await phone.play(2, 2);
    await vi.waitFor(async () => expect((await tablet.restart()).progress).toBe('2.2 with 202 coins'));
    expect(phone.heard).not.toContainEqual(['playedElsewhere']);
  });
});

describe('uploads', () => {
  it('renew an old token once, and give up when that does not help', async () => {
    const phone = device();
    await phone.start();
    await phone.play(1, 2);
    // Spoils the token after the start, so that the next upload is the one to run into the
    // refusal. Scene 1.3 can reach the server only if the token is renewed and the save sent after
    // all.
    phone.game.config.token = 'Orvia of.long.ago';
    await phone.play(1, 3);
    expect((await phone.restart({ page: new MemoryPage() })).progress).toBe('1.3 with 103 coins');

    const expired = vi.fn(faults['an expired token for ever']);
    const { config, syncApiManager } = new TestDevice({ ...phone.settings, fetch: expired }).game;
    config.token = 'Orvia of.long.ago';
    await syncApiManager.updateDevice();
    // Two requests in all: a device that tried to renew its token at every refusal would go on
    // without end.
    expect(expired).toHaveBeenCalledTimes(2);
  });

  it('go the way of shared saves as soon as the server says that there is one', async () => {
    const paths: string[] = [];
    const phone = device({
      fetch: async (address, request) => {
        const answer = await fetch(address, request);
        paths.push(`${request.method} ${new URL(address).pathname}`);
        // Changes only successful answers to the reading of a device and passes on the rest.
        // Reading the JSON uses up the body, so a new Response has to carry the altered data.
        if (!address.includes('/device/read/') || !answer.ok) return answer;
        const read = await answer.json();
        return Response.json({ ...read, data: { ...read.data, sync: 1 } });
      },
    });
    await phone.start();
    await phone.game.syncApiManager.checkIfDeviceIsSyncronized();
    // The server already says sync: 1 here, but before first_hog_completed is set the check has to
    // leave device_synced alone.
    expect(phone.game.device_synced).toBe(0);
    phone.game.first_hog_completed = true;
    // Forgets the requests made so far, so that at(1) below means the second request from this
    // point on.
    paths.length = 0;
    await phone.game.syncApiManager.checkIfDeviceIsSyncronized();
    await vi.waitFor(() => expect(paths.at(1)).toBe('PUT /device/update_synchronized'));
  });

  it('find room behind a closing page, however much the save holds', async () => {
    const sizes: number[] = [];
    const phone = device({
      fetch: (address, request) => {
        // Counts only requests that may outlive their page. The length is one of bytes because the
        // body is a Uint8Array; that of a string would count characters.
        if (request.keepalive) sizes.push((request.body as Uint8Array).length);
        return fetch(address, request);
      },
    });
    await phone.start();
    await phone.play(2, 1);
    const { global } = lateRecord(43);
    Object.assign(phone.game.config, { global, coins: 9 });
    phone.game.saveGameManager.saveGame();
    await phone.game.syncApiManager.updateDevice({ isLast: true });
    // One keepalive request must do, however large the record. The Fetch standard allows 64 KiB of
    // such bodies under way together, and two of 30,000 bytes make 60,000 of those 65,536.
    expect(sizes).toEqual([expect.any(Number)]);
    // Two such uploads may be under way at once.
    expect(sizes[0]).toBeLessThan(30_000);
    expect((await phone.restart({ page: new MemoryPage() })).game.config.coins).toBe(9);
  });

  it("don't wait for the social network when its page closes", () => {
    const fetch = vi.fn(faults['no connection']);
    // Not awaited, and checked in the same turn: the request has to go out before updateDevice
    // first waits for anything, since a closing page leaves no time afterwards.
    void device({ id: 'fb5', kind: 'desktop', fetch }).game.syncApiManager.updateDevice({ isLast: true });
    expect(fetch).toHaveBeenCalledOnce();
  });

  it('leave the last save on the server, also when an older one is slow', async () => {
    let delay = 0;
    const phone = device({
      fetch: async (address, request) => {
        // The delay is read when a request begins. What play sends before it first waits is held
        // back for 300 ms, and requests after the reset go out with no such pause.
        await new Promise((resolve) => setTimeout(resolve, delay));
        return fetch(address, request);
      },
    });
    await phone.start();
    delay = 300;
    const older = phone.play(1, 2);
    delay = 0;
    // Marks the newer save. Both uploads are awaited below, so an older one that arrived late and
    // won would show its 102 coins.
    phone.game.config.coins = 7;
    await Promise.all([older, phone.game.syncApiManager.updateDevice()]);
    expect((await phone.restart({ page: new MemoryPage() })).progress).toBe('1.2 with 7 coins');
  });

  it('rest while a loading screen runs', async () => {
    const fetch = vi.fn(faults['no connection']);
    const { game } = device({ fetch });
    game.is_loading_state = true;
    game.config.global.sync = true;
    game.syncApiManager.upload();
    // The second case: the loading screen is over, but device_synced is 1, and upload must stay
    // silent for that reason too.
    game.is_loading_state = false;
    game.device_synced = 1;
    game.syncApiManager.upload();
    expect(fetch).not.toHaveBeenCalled();
  });
});

describe('deleting everything', () => {
  it('leaves the player as she was when the server fails, and nothing when it succeeds', async () => {
    const phone = device();
    await phone.start();
    await phone.play(2, 1);
    const { user_id, device_id } = phone.game.config;
    // From the third request on the line is dead, so the deletion has to reject. The phone then
    // starts again with the real fetch and must find its save untouched.
    const unlucky = new TestDevice({ ...phone.settings, fetch: failAfter(2, faults['no connection']) });
    await unlucky.start();
    await expect(unlucky.game.account.deleteAllData(user_id, device_id)).rejects.toThrow();
    const restored = await phone.restart();
    expect(restored.progress).toBe('2.1 with 201 coins');

    await restored.game.account.deleteAllData(restored.game.config.user_id, device_id);
    // Stays true after the deletion. As the uploads above show, upload sends nothing in that
    // state, so it can't bring back what has just been deleted.
    expect(restored.game.is_loading_state).toBe(true);
    expect((await phone.restart()).game.config.coins).toBe(3420);
  });

  it.each([
    ['ends at the next start when the game was closed meanwhile', { isHeard: true, isOffline: false }, '1.1 with 3420 coins'],
    ['ends as soon as the server is there after a start without it', { isHeard: true, isOffline: true }, '1.1 with 3420 coins'],
    ['has not begun when the server had not heard of it', { isHeard: false, isOffline: false }, '2.1 with 201 coins'],
  ])('%s', async (_, { isHeard, isOffline }, progress) => {
    const phone = device();
    await phone.start();
    await phone.play(2, 1);
    // Resolved from within the DELETE request, so the test goes on while the deletion is still
    // open, as if the game had been closed in the middle of it.
    await new Promise<void>((resolve) => {
      const close: Fetch = async (address, request) => {
        // With isHeard the server carries out the deletion and only its answer is lost; without it
        // the request doesn't leave the device. In both cases the game waits for ever.
        if (isHeard) await fetch(address, request);
        resolve();
        return new Promise(() => {});
      };
      // Not awaited, because this chain hangs on the answer that doesn't come.
      void phone
        .restart({ fetch: (address, request) => (request.method === 'DELETE' ? close : fetch)(address, request) })
        .then(({ game }) => game.account.deleteAllData(game.config.user_id, game.config.device_id));
    });
    if (isOffline) {
      const line: { fault?: Fetch } = { fault: faults['no connection'] };
      const offline = await phone.restart({ fetch: (...request) => (line.fault ?? fetch)(...request) });
      // The game has started without the server and so still plays the old save. The next play
      // meets the mended line and has to end in one restart; its scene 2.2 must be gone afterwards
      // with all the rest.
      line.fault = undefined;
      await offline.play(2, 2);
      expect(offline.restarts).toBe(1);
    }
    expect((await phone.restart()).progress).toBe(progress);
  });
});

describe('two people on one phone', () => {
  /** Signs in on a device, as the settings in the valley do. */
  async function signIn(one: TestDevice, socialId: string): Promise<TestDevice> {
    const device = await one.restart({ socialId });
    Object.assign(device.game, { screens: { key: 'map_build' } });
    device.game.config.facebook_user_id = socialId;
    device.game.saveGameManager.saveGame();
    // Clears what the start has signalled, so that heard tells only what updateUser leads to.
    device.heard.length = 0;
    await device.game.signIn.updateUser(socialId);
    return device;
  }

  /** Answers the question for the save of the account, in the place of that which the device plays. */
  async function takeHers({ game, heard }: TestDevice): Promise<void> {
    const [signal, own, other] = heard.pop() as [string, ServerDeviceRecord, ServerDeviceRecord];
    expect(signal).toBe('showGameSync');
    // Takes the account's record and rejects the device's own, so the scene that was played before
    // the sign-in is given up here.
    await game.signIn.synchronizeDevice(other, own, 'server');
  }

  /** A mother with a phone and perhaps a tablet, and her daughter with a toy. */
  async function family(hasTablet: boolean) {
    const [mother, daughter] = [String(Math.random()), String(Math.random())];
    const [phone, tablet, toy] = [device(), device(), device()];
    // The phone gets to scene 3.1 and the toy to 3.5. The scenes differ so that the progress
    // always tells whose game a device has.
    for (const [one, socialId, scene] of [
      [phone, mother, 1],
      [toy, daughter, 5],
    ] as const) {
      await one.start();
      await one.play(3, scene);
      await signIn(one, socialId);
    }
    if (hasTablet) {
      await tablet.start();
      // The tablet has not been played before it takes the mother's save, so from here on it
      // shares her account with the phone.
      await takeHers(await signIn(tablet, mother));
      await tablet.restart();
    }
    return { mother, daughter, phone: await phone.restart(), tablet, toy };
  }

  it.each([
    ['also has a tablet', true],
    ['has nothing else', false],
  ])('keep a game each when the mother, who %s, lets her daughter sign in', async (_, hasTablet) => {
    const { mother, daughter, phone, tablet, toy } = await family(hasTablet);
    await phone.play(3, 2);
    expect(await phone.game.signIn.facebookLogout()).toBe(true);
    const guest = await phone.restart();
    // A scene played by nobody in particular after the sign-out. It must not reach the mother's
    // account, which stands at 3.2.
    await guest.play(1, 1);

    const hers = await signIn(guest, daughter);
    await takeHers(hers);
    expect(hers.progress).toBe('3.5 with 305 coins');
    await hers.play(3, 6);
    expect((await toy.restart()).progress).toBe('3.6 with 306 coins');
    // The daughter has played scene 3.6 on the mother's phone by now, so a tablet that is still at
    // 3.2 shows that the two accounts stayed apart.
    if (hasTablet) expect((await tablet.restart()).progress).toBe('3.2 with 302 coins');

    await hers.game.signIn.facebookLogout();
    // The phone holds the daughter's 3.6 at this point, so the mother's 3.2 can come only from her
    // account. Her next scene, 4.1, must in turn leave the toy where it is.
    const again = await signIn(hers, mother);
    await takeHers(again);
    expect(again.progress).toBe('3.2 with 302 coins');
    await again.play(4, 1);
    expect((await toy.restart()).progress).toBe('3.6 with 306 coins');
  });

  it('ask nobody who signs in again where she has played on', async () => {
    const { mother, phone, tablet } = await family(true);
    await phone.game.signIn.facebookLogout();
    // Played on in the game she had before the sign-out, so the phone has all that her account has
    // and one scene more. There is nothing to choose between, and the sign-in must stay silent.
    await phone.play(4, 1);
    const again = await signIn(phone, mother);
    expect(again.heard).toEqual([]);
    await again.play(4, 2);
    expect((await tablet.restart()).progress).toBe('4.2 with 402 coins');
  });

  it('ask nobody who signs in again where she has done nothing that her account lacks', async () => {
    const { mother, phone, tablet } = await family(true);
    await phone.game.signIn.facebookLogout();
    // Here the tablet moves on and the phone stands still, so the account has all that the phone
    // has. The phone is told of the newer save without a question and takes it at the restart.
    await (await tablet.restart()).play(4, 1);
    const again = await signIn(phone, mother);
    expect(again.heard).toEqual([['playedElsewhere']]);
    expect((await again.restart()).progress).toBe('4.1 with 401 coins');
  });
});

it('signs out by deleting the account of before, and never the one that is played', async () => {
  const socialId = String(Math.random());
  const [old, phone] = [device({ socialId }), device({ socialId })];
  for (const one of [old, phone]) {
    await one.start();
    await one.play(2, 3);
    await one.game.signIn.updateUser(socialId);
  }
  const { game } = phone;
  // The account of the game that is running must be refused with false. Only the call for the
  // other account of the same social id may delete anything.
  expect(await game.account.updateDeviceAfterFacebookLoggedOut(game.config.user_id)).toBe(false);
  expect(await game.account.updateDeviceAfterFacebookLoggedOut(old.game.config.user_id)).toBe(true);
  // Without a local save and without a social id, a device can get back only what the server keeps
  // for it.
  const progress = async (one: TestDevice) => (await one.restart({ page: new MemoryPage(), socialId: '' })).progress;
  expect([await progress(phone), await progress(old)]).toEqual(['2.3 with 203 coins', '1.1 with 3420 coins']);
});

it('sends her words to the makers', async () => {
  const sent: unknown[] = [];
  const phone = device({
    fetch: async (address, request) => {
      const answer = await fetch(address, request);
      // Keeps the status next to the body, so that the 200 below shows that the server has
      // accepted the report and not only that it was sent.
      if (address.endsWith('/report/create/')) sent.push(answer.status, JSON.parse(String(request.body)));
      return answer;
    },
  });
  await phone.start();
  await phone.game.support.sendReport('The dog sings');
  expect(sent).toEqual([200, { device_uid: phone.game.config.device_id, facebook_id: '', description: 'The dog sings' }]);
});

it('opens the feedback page with a fresh token and the place where the player is', async () => {
  const phone = device();
  await phone.start();
  const { game, heard } = phone;
  // The screen key names chapter 1 and level 1, but the expected current_state ends in
  // chapter3_level2: the place has to come from the two selected fields set in the next line.
  Object.assign(game, { screens: { key: 'chapter1_level1' } });
  Object.assign(game.config.global, { selected_chapter: 3, selected_level: 2 });
  await game.support.openFeedbackForm();
  // The server's address serves as the base in case the page is opened by a relative path; a
  // complete address would ignore it.
  const { hash } = new URL(String(heard[0][1]), server.address);
  expect(Object.fromEntries(new URLSearchParams(hash.slice(1)))).toEqual({
    device_uid: game.config.device_id,
    facebook_id: '',
    current_state: 'v1.0.0chapter3_level2',
    platform: 'android',
    token: game.config.token.slice('Orvia '.length),
  });
});
