/*
 * Checks the Loader with files that arrive only when the test answers for them, so that the order
 * of requests can be seen. The first test covers single arrivals, the second try and failures that
 * are forgotten; the second covers lists that follow one another and are replaced.
 */
import { expect, it, vi } from 'vitest';
import type { AssetEntry } from '../AssetEntry';

// The stub has to be there before the modules below load, hence the dynamic imports.
vi.stubGlobal('navigator', { userAgent: '' });
const { AssetCache } = await import('./AssetCache');
const { Loader } = await import('./Loader');

const table = (key: string): AssetEntry => ({ kind: 'json', key, bundle: 'game', path: `${key}.json` });

/** A loader whose files come when the test wants them to. */
function slowLoader() {
  // Holds the resolver of each requested path, so a key in it also proves that the file was asked
  // for.
  const arrivals = new Map<string, (text: string) => void>();
  const readText = (_entry: AssetEntry, path: string) => new Promise<string>((resolve) => arrivals.set(path, resolve));
  const load = new Loader({ atOnce: 8, readText, read: () => Promise.reject(new Error('There are only texts')) }, new AssetCache());
  return { arrivals, load };
}

it('has each asset that follows as soon as it comes, and asks for one that fails a second time, and when it is wanted again', async () => {
  const { arrivals, load } = slowLoader();
  const [slow, quick] = [table('slow'), table('quick')];
  const answer = async (name: string, text: string) => {
    await expect.poll(() => arrivals.has(name)).toBe(true);
    const arrive = arrivals.get(name)!;
    // Without this, the next answer for the same name would find the old resolver instead of
    // waiting for a new request.
    arrivals.delete(name);
    arrive(text);
  };
  const all = load.addLater([slow, quick]);
  await answer('quick.json', '{}');
  await expect.poll(() => load.isComing('quick')).toBe(false);
  expect(load.isComing('slow')).toBe(true);
  // This text is no JSON, so it cannot be opened. The second answer meets the repeated request.
  await answer('slow.json', 'no table');
  await answer('slow.json', 'no table');
  await all;
  // An asset that failed twice does not count as lacking until the failures are forgotten.
  expect(load.lacks([slow])).toBe(false);
  load.forgetFailures();
  expect(load.lacks([slow])).toBe(true);
  const again = load.addLater([slow]);
  await answer('slow.json', 'no table');
  await answer('slow.json', '{}');
  await again;
  expect([load.lacks([slow, quick]), load.isFollowing]).toEqual([false, false]);
});

it('brings what follows list by list, until other lists take their place', async () => {
  const { arrivals, load } = slowLoader();
  const [one, two, three, other] = ['one', 'two', 'three', 'other'].map(table) as [AssetEntry, AssetEntry, AssetEntry, AssetEntry];
  load.follow([[one], [two], [three]]);
  // Only the first list is asked for, though three assets could load side by side.
  await expect.poll(() => arrivals.size).toBe(1);
  expect(load.isComing('three')).toBe(true);
  arrivals.get('one.json')!('{}');
  await expect.poll(() => [...arrivals.keys()]).toEqual(['one.json', 'two.json']);
  load.follow([[one, other]]);
  expect(load.isComing('three')).toBe(false);
  // This one was requested before the lists changed, so it still has to arrive, and it counts as
  // loaded at the end.
  arrivals.get('two.json')!('{}');
  await expect.poll(() => arrivals.has('other.json')).toBe(true);
  arrivals.get('other.json')!('{}');
  await expect.poll(() => load.isFollowing).toBe(false);
  expect(load.lacks([one, two, other])).toBe(false);
  // "three" was dropped before its turn and never requested.
  expect([...arrivals.keys()]).toEqual(['one.json', 'two.json', 'other.json']);
});
