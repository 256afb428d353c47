import { expect, it, vi } from 'vitest';
import type { AssetEntry } from '../AssetEntry';

vi.stubGlobal('navigator', { userAgent: '' });
const { AssetCache } = await import('./AssetCache');
const { Loader } = await import('./Loader');

const table = (key: string): AssetEntry => ({ kind: 'json', key, bundle: 'game', path: `${key}.json` });

it('has each asset that follows as soon as it comes, and asks again for one that failed', async () => {
  const arrivals = new Map<string, (text: string) => void>();
  const readText = (_entry: AssetEntry, path: string) => new Promise<string>((resolve) => arrivals.set(path, resolve));
  const load = new Loader({ atOnce: 8, readText, read: () => Promise.reject(new Error('There are only texts')) }, new AssetCache());
  const [slow, quick] = [table('slow'), table('quick')];
  const all = load.addLater([slow, quick]);
  await expect.poll(() => arrivals.size).toBe(2);
  arrivals.get('quick.json')!('{}');
  await expect.poll(() => load.isComing('quick')).toBe(false);
  expect(load.isComing('slow')).toBe(true);
  arrivals.get('slow.json')!('no table');
  await all;
  arrivals.clear();
  const again = load.addLater([slow]);
  await expect.poll(() => arrivals.size).toBe(1);
  arrivals.get('slow.json')!('{}');
  await again;
  expect([load.lacks([slow, quick]), load.isFollowing]).toEqual([false, false]);
});
