/*
 * Plays the upgrades of the special buildings with a real purse, record clock and works, while
 * saving and notifications do nothing. A helper makes a rich player and hands out the steps of an
 * upgrade: paying and starting it, letting seconds pass, and sending the record through a restart.
 * The tests follow a whole row of upgrades until their butterflies are taken, then a gift that is
 * noted only in the ranch's flags, and last the upgrades that end without waiting.
 */
import { describe, expect, it } from 'vitest';
import { Purse } from '../economy/Purse';
import { defaultRecord, type PlayerRecord, type UpgradeName } from '../record';
import { RecordClock } from '../record/RecordClock';
import { startGame } from '../record/samples/startGame';
import { siteOf, upgradeWorks } from '../record/UpgradeSite';
import { materialPrice, upgradePlan } from '../record/upgradePlan';
import { Works } from './Works';

/** A player with everything that all upgrades need. `restart` is what the next start of the app makes of her save. */
function owner() {
  const goods = { stars: 2000, bricks: 9000, wood: 9000, tiles: 9000, cement: 9000, diamonds: 500 };
  const game = {
    config: Object.assign(startGame(defaultRecord()).config, goods),
    saveGameManager: { saveGame: () => {} },
    recordClock: new RecordClock(),
    shell: {},
    notificationManager: { scheduleNotification: () => {}, cancelNotification: () => {} },
  };
  const purse = new Purse(game);
  const works = new Works({
    ...game,
    purse,
    // `restart` replaces `game.config`. The spread above copied only the first record, so without
    // this getter the works would go on with the old one.
    get config() {
      return game.config;
    },
  } as unknown as ConstructorParameters<typeof Works>[0]);
  works.addSite(upgradeWorks);
  return {
    game,
    works,
    pass: (seconds: number) => game.recordClock.passed.dispatch(seconds),
    start(name: UpgradeName) {
      const site = siteOf(game.config.global, name);
      // The start is handed to the purse along with the price, and the work is announced only if
      // the payment went through.
      const isStarted = purse.pay(materialPrice(upgradePlan(game.config, name).needs), () => site.start());
      if (isStarted) works.announce(site);
    },
    // The clone shares no object with the record before it, so a site found earlier still points
    // to the old record and has to be looked up again.
    restart() {
      game.config = startGame(structuredClone(game.config) as PlayerRecord).config;
    },
  };
}

/**
 * Names come back because a building is upgraded more than once, home three times. Each upgrade
 * must be ready at its turn, so the order matters.
 */
const order: UpgradeName[] = ['home', 'lakeDock', 'stable', 'hippodrome', 'home', 'airport', 'stable', 'hippodrome', 'home'];

describe('the upgrades of the special buildings', () => {
  it('are built one after the other, also over restarts, and each gives its butterflies once', () => {
    const { game, start, restart, pass, works } = owner();
    const earned = order.map((name) => {
      expect(upgradePlan(game.config, name)).toMatchObject({ state: 'ready', canStart: true });
      start(name);
      restart();
      pass(10_000);
      restart();
      // Work that is still running after the first 10 000 seconds and a restart gets 40 000 more.
      if (works.running.length > 0) pass(40_000);
      expect(upgradePlan(game.config, name).state).toBe('waiting');
      restart();
      const site = siteOf(game.config.global, name);
      // Read before the site is emptied, while the gift is still waiting.
      const { butterflies } = site;
      site.empty();
      restart();
      expect(siteOf(game.config.global, name).isWaiting).toBe(false);
      return butterflies;
    });
    expect(earned).toEqual([15, 30, 42, 42, 42, 45, 99, 99, 84]);
    // The nine amounts add up to 4132, so 4868 bricks must be left. An upgrade paid twice or not
    // at all would change that.
    expect(game.config.bricks).toBe(9000 - (2 + 140 + 280 + 360 + 1030 + 180 + 280 + 640 + 1220));
    // The upgrades ask for stars but don't use them up.
    expect(game.config.stars).toBe(2000);
  });

  it("give the ranch's butterflies of a save that has noted them only there", () => {
    const { game } = owner();
    const { global } = game.config;
    Object.assign(global.stable, { level: 2, built: [true, true, false] });
    // The test sets no mark of a gift in the stable's own record; this flag alone has to make the
    // site wait.
    global.butterflies_in_ranch.stable = true;
    const stable = siteOf(global, 'stable');
    expect([stable.isWaiting, stable.butterflies]).toEqual([true, 42]);
    stable.empty();
    expect(stable.isWaiting).toBe(false);
  });

  it('end at once where they take no time, and for rubies', () => {
    const { game, start, works } = owner();
    start('home');
    // No seconds have passed here: the start itself must have finished the upgrade and laid out
    // its gift.
    expect(game.config.global.home_building).toMatchObject({ level: 1, giftReceive: true });
    siteOf(game.config.global, 'home').empty();
    start('lakeDock');
    const { special_building_construction: begun } = game.config.global;
    expect(begun).toEqual({ building_1_start_construction: expect.any(Number), building_2_start_construction: null });
    expect(works.speedUp(works.running[0], { diamonds: 52 })).toBe(true);
    expect(game.config.global.special_buildings[1]).toMatchObject({ built: true, timeLeft: 0, giftReceive: true });
    // Ending the work early also has to clear the start time that was noted above.
    expect(begun.building_1_start_construction).toBeNull();
    // 500 - 52 = 448.
    expect(game.config.diamonds).toBe(448);
  });
});
