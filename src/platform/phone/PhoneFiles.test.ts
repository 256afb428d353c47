/*
 * Runs PhoneFiles on a fake phone, with a fetch that answers from the served record. Each test
 * begins with an empty disk and a first start. Calling start again plays a restart of the app: the
 * new object knows only what the disk holds, so it shows what really lasts.
 */
import { strToU8, zipSync } from 'fflate';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { PhoneFiles } from './PhoneFiles';
import { FakePhone } from './samples/FakePhone';

const phone = new FakePhone('android');
/**
 * Loaded here because a static import would run before the fake phone exists; the import at the
 * top brings only the type.
 */
const { PhoneFiles: Files } = await import('./PhoneFiles');

let files: PhoneFiles;
/** What the server has, by address. */
let served: Record<string, Uint8Array<ArrayBuffer> | string>;

const archive = (...names: string[]) => zipSync(Object.fromEntries(names.map((name) => [name, strToU8(name)])));
const install = (name: string) => files.install(name, 'orviaskeepsake').finished;

/** The app starts, with what earlier runs have left. */
async function start(): Promise<void> {
  files = await Files.open();
}

beforeEach(async () => {
  phone.disk.clear();
  served = { 'chapter3.zip': archive('chapter3/a.json', 'chapter3/b.png'), 'chapter3_z1.zip': archive('chapter3/b.png') };
  vi.stubGlobal('fetch', async (url: string) => new Response(served[url], { headers: { etag: 'one' } }));
  await start();
});
afterEach(() => void vi.restoreAllMocks());

it('keeps what it has installed, and gives the newest of each file', async () => {
  await install('chapter3.zip');
  await install('chapter3_z1.zip');
  await start();
  const address = 'https://localhost/_app_file_/data/downloads';
  expect(files.fileUrl('orviaskeepsake/chapter3/a.json')).toBe(`${address}/1/orviaskeepsake/chapter3/a.json`);
  // Both archives hold b.png, so the second download, in folder 2, takes it over. Folder 1 stays,
  // as a.json still comes from it.
  expect(files.fileUrl('orviaskeepsake/chapter3/b.png')).toBe(`${address}/2/orviaskeepsake/chapter3/b.png`);
  expect(atob(phone.disk.get('downloads/2/orviaskeepsake/chapter3/b.png')!)).toBe('chapter3/b.png');
  expect(files.fileUrl('assets/boot/logo.png')).toBe('assets/boot/logo.png');
});

it('clears away what a later download has replaced whole', async () => {
  // The second round replaces both paths of the first, so nothing points to folder 1 any more and
  // it is dropped.
  for (const _ of [1, 2]) await install('chapter3.zip');
  expect([...phone.disk.keys()].every((path) => path.startsWith('downloads/2/'))).toBe(true);
});

it('installs all of an archive or nothing', async () => {
  // The spy takes the place of set, so the real one is kept for the paths that should still
  // succeed.
  const set = phone.disk.set.bind(phone.disk);
  vi.spyOn(phone.disk, 'set').mockImplementation((path, data) => {
    if (path.endsWith('b.png')) throw new Error('The disk is full');
    return set(path, data);
  });
  await expect(install('chapter3.zip')).rejects.toMatchObject({ reason: 'storage' });
  // The disk had already taken a.json when b.png failed, so an empty disk shows that the whole
  // folder was dropped.
  expect([files.exists('orviaskeepsake/chapter3/a.json'), phone.disk.size]).toEqual([false, 0]);
  served['bad.zip'] = archive('good.json', '../../bad.json');
  await expect(install('bad.zip')).rejects.toMatchObject({ reason: 'archive' });
});

it('forgets what was not finished when the app ended', async () => {
  // Folder 7 has no files.json, so its list reads as empty and the start clears it away.
  phone.disk.set('downloads/7/orviaskeepsake/chapter3/a.json', 'half');
  await start();
  expect([files.exists('orviaskeepsake/chapter3/a.json'), phone.disk.size]).toEqual([false, 0]);
});

it('removes one file for good', async () => {
  await install('chapter3.zip');
  // The folder is still needed for b.png, so its list is rewritten without a.json, and the restart
  // goes by that list.
  await files.remove('orviaskeepsake/chapter3/a.json');
  await start();
  expect([files.exists('orviaskeepsake/chapter3/a.json'), files.exists('orviaskeepsake/chapter3/b.png')]).toEqual([false, true]);
  served['face.jpg'] = 'face';
  await files.save('face.jpg', 'orviaskeepsake/face.jpg').finished;
  // This file was alone in its download, so the folder goes as a whole, list included.
  await files.remove('orviaskeepsake/face.jpg');
  expect([...phone.disk.keys()].some((path) => path.includes('face'))).toBe(false);
});
