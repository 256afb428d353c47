/*
 * Runs StandInAdverts under faked timers and writes what its four signals tell into `heard`, in
 * order. The play callback given to it shows nothing: it hands `earn` and `closeAdvert` to the
 * test, which so takes the viewer's part. Both are set anew whenever show gets as far as playing.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { StandInAdverts } from './StandInAdverts';

let heard: string[];
let adverts: StandInAdverts;
let closeAdvert: () => void;
let earn: () => void;
const network = { online: true };

beforeEach(() => {
  vi.useFakeTimers();
  heard = [];
  network.online = true;
  adverts = new StandInAdverts(network, (onEarned) => {
    earn = onEarned;
    return new Promise((resolve) => (closeAdvert = resolve));
  });
  adverts.loaded.add(() => heard.push('loaded'));
  adverts.loadFailed.add((reason) => heard.push(reason));
  adverts.rewardEarned.add(() => heard.push('earned'));
  adverts.dismissed.add(() => heard.push('dismissed'));
  // Vitest runs a function returned from beforeEach after the test, so the faked timers do not
  // leak into the next one.
  return () => void vi.useRealTimers();
});

const load = () => {
  adverts.load();
  vi.runAllTimers();
};

it('shows each loaded advert once, with or without a reward', async () => {
  await expect(adverts.show()).rejects.toThrow();
  load();
  await adverts.show();
  earn();
  closeAdvert();
  // The dismissal comes in a promise callback after closeAdvert, so the list is complete only a
  // moment later.
  await vi.waitFor(() => expect(heard).toEqual(['loaded', 'earned', 'dismissed']));
  expect(adverts.isLoaded()).toBe(false);
  load();
  await adverts.show();
  closeAdvert();
  await vi.waitFor(() => expect(heard).toEqual(['loaded', 'earned', 'dismissed', 'loaded', 'dismissed']));
});

it('tells why there is none', async () => {
  load();
  // Setting the plan drops the loaded advert and starts a load by itself; only the timers still
  // have to run.
  adverts.plan = 'none at hand';
  vi.runAllTimers();
  expect(adverts.isLoaded()).toBe(false);
  network.online = false;
  load();
  expect(heard).toEqual(['loaded', 'noAdvert', 'connection']);
  network.online = true;
  adverts.plan = 'fails to show';
  vi.runAllTimers();
  expect(adverts.isLoaded()).toBe(true);
  await expect(adverts.show()).rejects.toThrow();
});
