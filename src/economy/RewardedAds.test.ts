import { beforeEach, expect, it, vi } from 'vitest';
import products from '../../content/boot/shop_products.json';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { GameSignals } from '../GameSignals';
import { StandInAdverts } from '../platform/standIn/StandInAdverts';
import { defaultRecord } from '../record';
import { startGame } from '../record/samples/startGame';
import { Purse } from './Purse';
import type { Reward } from './Reward';
import { RewardedAds } from './RewardedAds';

let game: Game;
let service: StandInAdverts;
let ads: RewardedAds;
let closeAdvert: () => void;
let watch: () => void;
let apologize: () => void;
/** What keeps the player from pressing anything. */
const locks = new Set<string>();

const network = { online: true, cameOnline: new Signal() };

beforeEach(() => {
  vi.useFakeTimers();
  network.online = true;
  service = new StandInAdverts(network, (onEarned) => {
    watch = onEarned;
    return new Promise((resolve) => (closeAdvert = resolve));
  });
  game = Object.assign(new GameSignals(), {
    config: startGame(defaultRecord()).config,
    shell: { device: { kind: 'android' }, network, adverts: service },
    screens: { key: 'level_select' },
    attention: { ask: (show: () => void) => show() },
    input: {
      lock: (name: string) => locks.add(name),
      unlock: (name: string) => locks.delete(name),
      releasePointers: () => {},
    },
    saveGameManager: { saveGame: () => {} },
    cache: { table: () => products },
  }) as unknown as Game;
  // The purse works on this same game object, so what it pays lands in the config that `play`
  // compares.
  game.purse = new Purse(game);
  apologize = vi.fn();
  // Handing over claims at once here, so `show` can settle when the advert closes, without a popup
  // to put away.
  ads = new RewardedAds(game, (_, onClaim) => onClaim(), apologize);
  ads.load();
  vi.runAllTimers();
  return () => void vi.useRealTimers();
});

const reward: Reward = { name: 'coins', value: 40 };

/** Shows an advert and tells what it has brought, and what the player was told that she has. */
async function play(reward: Reward | undefined, isWatched: boolean): Promise<{ coins: number; energy: number; got?: Reward }> {
  const { coins, energy } = game.config;
  const end = ads.show('Buy energy', reward);
  // `end` can't be awaited yet, because it settles only after `closeAdvert`. That function and
  // `watch` are set anew by the showing, so neither may be called before the advert is up.
  await vi.waitFor(() => expect(service.isLoaded()).toBe(false));
  if (isWatched) watch();
  expect(locks.size).toBe(1);
  closeAdvert();
  const got = await end;
  expect(locks.size).toBe(0);
  return { coins: game.config.coins - coins, energy: game.config.energy - energy, got };
}

// With a reward the coins rise by 40 while `got` says 80: the player owned the first 40 already,
// the advert pays 40 more, and she is told of the sum.
it.each([
  ['pays a reward once more', reward, true, { coins: 40, energy: 0, got: { name: 'coins', value: 80 } }],
  ['that is closed too early leaves the reward as it was', reward, false, { coins: 0, energy: 0, got: reward }],
  ['without a reward brings energy', undefined, true, { coins: 0, energy: 75, got: { name: 'energy', value: 75 } }],
  ['without a reward that is closed too early brings nothing', undefined, false, { coins: 0, energy: 0 }],
])('an advert %s', async (_, reward, isWatched, payment) => {
  expect(await play(reward, isWatched)).toEqual(payment);
  vi.runAllTimers();
  expect(service.isLoaded()).toBe(true);
});

it('an advert that could not be shown is excused, and leaves nothing for the next one to pay', async () => {
  service.plan = 'fails to show';
  vi.runAllTimers();
  for (const asked of [reward, undefined]) expect(await ads.show('Buy energy', asked)).toBeUndefined();
  expect(apologize).toHaveBeenCalledTimes(2);
  expect(locks.size).toBe(0);
  // Set only once an advert has really been shown, so the failed try without a reward must leave
  // it false.
  expect(game.config.first_watch_ad).toBe(false);
  service.plan = 'plays';
  vi.runAllTimers();
  expect(await play(undefined, true)).toMatchObject({ energy: 75 });
  expect(game.show_ad_from).toBe('Buy energy');
});

it('an advert whose reward is reported after its end pays all the same, once', async () => {
  const { energy } = game.config;
  const closeShop = vi.fn();
  game.closeProductShop.add(closeShop);
  const end = ads.show('Buy energy');
  await vi.waitFor(() => expect(service.isLoaded()).toBe(false));
  closeAdvert();
  await end;
  expect(closeShop).not.toHaveBeenCalled();
  // The closed showing is kept, so the first report still finds it, pays 75 and closes the shop.
  // The second finds `hasEarned` set and pays nothing, or the energy would have risen by 150.
  for (const _ of [1, 2]) service.rewardEarned.dispatch();
  expect(closeShop).toHaveBeenCalledOnce();
  expect(game.config.energy - energy).toBe(75);
});
