/*
 * Starts a fresh manager for each run of the game and feeds it one offer as the server's notice,
 * under a faked clock and time zone. The record outlives the managers within a test, so a second
 * start stands for a later run that meets what the first one saved. The tests cover when an offer
 * runs, which notices are refused, how it ends, what is remembered of it, its style and its popup.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import packs from '../../content/boot/specialPacks.json';
import { defaultRecord, type PackRewardRecord } from '../record';
import { SpecialPackageManager } from './SpecialPackageManager';
import type { SpecialPacks } from './specialPack';

const hour = 3600;
/** Ten in the morning on the player's clock, two hours east of Greenwich. */
const ten = Date.UTC(2027, 0, 1, 10) / 1000;
const premium = (value: number): PackRewardRecord => ({ type: 'premium_building', value });

const offer = {
  id: 7,
  title: 'Weekend Pack!',
  sticker: {},
  store_item_id: { android: 'weekend', ios: 'weekend', facebook: 'weekend_web' },
  style: '2',
  allowed: true,
  start_time: ten,
  end_time: ten + 2 * hour,
  reward: [{ type: 'rubies', value: 100 }],
  version_code: '120',
};

/**
 * Tests may replace or fill this before they call `start`, which hands the manager whatever it
 * holds at that moment.
 */
let config: ReturnType<typeof defaultRecord>;
const saveGame = vi.fn();
const upload = vi.fn();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  // The offset is negative east of Greenwich: -120 minutes puts the player's clock two hours
  // ahead, which `setClock` takes off again.
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-120);
  vi.clearAllMocks();
  config = defaultRecord();
  config.global.owned_premium_buildings = [];
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

/** What the player's clock shows. */
const setClock = (seconds: number) => vi.setSystemTime((seconds - 2 * hour) * 1000);

/** A start of the game with this offer in the server's notices. */
function start(notice: object | string = offer, { time = ten + hour, code = 120 } = {}): SpecialPackageManager {
  // The clock has to stand before the offer is taken, because `setServerPackage` decides there and
  // then whether it is running.
  setClock(time);
  const manager = new SpecialPackageManager({
    config,
    shell: { device: { kind: 'android', appVersion: { name: '', code } } },
    saveGameManager: { saveGame },
    syncApiManager: { upload },
    serverNotificationManager: { getData: () => (typeof notice === 'string' ? notice : JSON.stringify(notice)) },
  });
  manager.onSpecialPacksLoaded(packs as SpecialPacks);
  manager.setServerPackage();
  return manager;
}

describe('an offer', () => {
  // Both ends are exclusive: at exactly ten, and at exactly two hours later, the offer is off. The
  // app's code may equal the one asked for, so 120 runs and 119 doesn't.
  it.each([
    ["between its hours on the player's clock", offer, {}, true],
    ['not before', offer, { time: ten }, false],
    ['not after', offer, { time: ten + 2 * hour }, false],
    ['not in an older app', offer, { code: 119 }, false],
    ['not when it is withdrawn', { ...offer, allowed: false }, {}, false],
    ['not for the owner of its building', { ...offer, reward: [premium(3)] }, {}, false],
    ['with a building that the player lacks', { ...offer, reward: [premium(4)] }, {}, true],
  ])('runs %s', (_, notice, circumstances, isActive) => {
    // Ownership goes by `index` alone. The group is 4 here, and still a pack with building 4
    // counts as one that the player lacks.
    config.global.owned_premium_buildings.push({ group: 4, index: 3, built_once: true, seen: true });
    expect(start(notice, circumstances).isActive()).toBe(isActive);
  });

  it.each([
    ['no JSON', 'Weekend Pack!'],
    ['nothing', 'null'],
    ['without a title', { ...offer, title: undefined }],
    ['without a product in this store', { ...offer, store_item_id: { ios: 'weekend' } }],
    ['without a list of rewards', { ...offer, reward: 'rubies' }],
    ['with a reward that this version does not know', { ...offer, reward: [{ type: 'horses', value: 1 }] }],
    ['without an amount', { ...offer, reward: [{ type: 'coins' }] }],
  ])('that is %s is none, and leaves nothing in the save', (_, notice) => {
    // A refused notice ends `setServerPackage` before it looks the offer up in the record. That
    // lookup is what adds an entry, so the later calls have nothing to mark either.
    const manager = start(notice);
    expect([manager.getSpecialPackage(), manager.isActive()]).toEqual([undefined, false]);
    manager.updateActivePackage();
    manager.onActivePackageSeen();
    expect(config.savedSpecialPackages?.server ?? []).toEqual([]);
  });

  // Each update judges by the time that the one before it stored. One second past the end it finds
  // 0, stays active and stores -1; the next finds -1 and ends the offer.
  it('ends one update after its time was first below 0', () => {
    const manager = start();
    const ticks = [-1, 0, 1, 2].map((second) => {
      setClock(offer.end_time + second);
      manager.updateActivePackage();
      return [manager.getSpecialPackage()!.offer_time, manager.isActive()];
    });
    expect(ticks).toEqual([
      [1, true],
      [0, true],
      [-1, true],
      [-2, false],
    ]);
  });

  it('stays bought, also in later runs', () => {
    const manager = start();
    manager.onActivePackagePurchased();
    // A purchase before the offer was seen is ignored. Of the calls after it only the first `seen`
    // saves and uploads: the second changes nothing, and the purchase is marked with saving turned
    // off.
    expect(manager.isActivePackagePurchased()).toBe(false);
    manager.onActivePackageSeen();
    manager.onActivePackageSeen();
    manager.onActivePackagePurchased(false);
    expect([saveGame, upload].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
    manager.updateActivePackage();
    expect(manager.isActive()).toBe(false);
    config = JSON.parse(JSON.stringify(config));
    // The id comes back as text, and ids are compared as text, so '7' finds the entry of 7 and no
    // second one is added.
    const later = start({ ...offer, id: '7' });
    expect(later.isActive()).toBe(false);
    expect(config.savedSpecialPackages!.server).toHaveLength(1);
  });

  // The first start leaves offer 7 in the record under the same product. A search by product would
  // find that one first and give 100 rubies, so the manager must prefer the offer it holds, even
  // when that is no longer active.
  it('that ends while the player pays gives its own goods, not those of an older one with the same product', () => {
    start();
    const reward = [{ type: 'coins', value: 900 }];
    const manager = start({ ...offer, id: 8, reward });
    manager.deactivatePackage();
    expect(manager.rewardsOf('weekend')).toEqual(reward);
  });

  // Style '2' finds the numeric id 2, as both are compared as text. An unknown 99 falls back to
  // style 0, and a style that is an object is used without any lookup.
  it.each([
    ['its own', '2', 2],
    ['the first for one that nobody knows', 99, 0],
    ['the one that comes along', { id: 'snow' }, 'snow'],
  ])('has a style: %s', (_, style, id) => {
    expect(start({ ...offer, style }).getStyle()?.id).toBe(id);
  });

  it('opens by itself at the first question of a run, for players with 30 stars', () => {
    config.stars = 29;
    const manager = start();
    // The question at 29 stars uses up the chance of this run, so reaching 30 afterwards changes
    // nothing until a new manager is made.
    expect(manager.popupShouldAutoShow()).toBe(false);
    config.stars = 30;
    expect(manager.popupShouldAutoShow()).toBe(false);
    const later = start();
    expect([later.popupShouldAutoShow(), later.popupShouldAutoShow()]).toEqual([true, false]);
  });
});
