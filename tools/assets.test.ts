/*
 * Checks the building of assets from the plan to the finished file: that what a device may load is
 * planned, that pictures and tables have their sources, and that the files made have the right
 * form. The plan is drawn up once and shared; make runs the work of a single task and hands back
 * its files by path. Films, fingerprints and the lock are tried on their own, the lock with real
 * files in a temporary folder.
 */
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, describe, expect, it } from 'vitest';
import { artworks } from '../art/artworks';
import type { AssetEntry, AtlasEntry, VideoEntry } from '../src/engine/AssetEntry';
import { notedDensity } from '../src/engine/files/density';
import { filmWork } from './assets/films';
import { ofDrawing } from './assets/fingerprint';
import { assetsFor, plan } from './assets/plan';
import { workOf } from './assets/work';
import { Lock } from './Lock';

const tasks = plan();
/**
 * The exclamation mark only quiets the type check: for a key that no task has, this is undefined
 * and make fails on it.
 */
const taskWith = (key: string) => tasks.find(({ entries }) => entries.some((entry) => entry.key === key))!;

/**
 * A task can serve several keys, so the entry of the wanted one comes along: its path is what
 * finds the right file among those made.
 */
async function make(key: string) {
  const task = taskWith(key);
  const files = await (await workOf(task)).make();
  return { files, entry: task.entries.find((entry) => entry.key === key)! };
}

describe('the plan of the assets', () => {
  it.each(['android', 'ios', 'desktop'] as const)('has a file for every asset that %s may load', (device) => {
    // Key and path are joined into one string, so an asset planned under the right key but with
    // another path still counts as missing.
    const planned = new Set(tasks.flatMap(({ entries }) => entries.map(({ key, path }) => `${key} ${path}`)));
    expect(assetsFor(device).filter(({ key, path }) => !planned.has(`${key} ${path}`))).toEqual([]);
  });

  it('has a drawing for every picture, and a file for every table', () => {
    // Scenes and films are looked at with their chapters.
    const entries = tasks.filter(({ name }) => !/^(ground|chapter\d+_level\d+)$/.test(name)).flatMap((task) => task.entries);
    const pictures = entries.filter(
      ({ key, kind }) => ['image', 'atlas', 'spritesheet'].includes(kind) && !/^cutscene_.*_thumb$/.test(key),
    );
    // Goes by path and not by key: where several keys share a file, a drawing under one of them is
    // enough.
    const drawn = new Set(pictures.filter(({ key }) => artworks[key]).map(({ path }) => path));
    const tables = entries.filter(({ kind }) => kind === 'json');
    expect(pictures.filter(({ path }) => !drawn.has(path)).map(({ key }) => `${key} is drawn nowhere in art`)).toEqual([]);
    // The source of a table has the same path under another folder: assets/a.json is looked for as
    // content/a.json.
    expect(tables.filter(({ path }) => !existsSync(path.replace(/^assets/, 'content'))).map(({ path }) => path)).toEqual([]);
  });

  // The name must stay the first capturing group of each pattern, as the test reads only that one,
  // and matchAll throws without the g flag. In src only plain names in single quotes are found;
  // one put together in a template string, such as the arrows around a path tile, goes unnoticed.
  it.each([
    ['src', '.ts', /(?:new Picture|add(?:Button|Scenery)\(\w+,|play(?:Once|Forever)|sounds\.play)[ (]'(\w+)'/g],
    ['content', '.json', /"(?:source|avatar|iconSrc|graphics|character_key|cutscene|info_img|background|music)": ?"([^"]+)"/g],
  ])('holds every picture and sound that files in %s name', (folder, ending, mention) => {
    const keys = tasks.flatMap(({ entries }) => entries.map(({ key }) => key));
    // Some rows of tables name only how the keys of all their pictures begin.
    const isKnown = (name: string) => keys.some((key) => key === name || key.startsWith(`${name}_`));
    const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith(ending));
    const missing = files.flatMap((file) => {
      const named = [...readFileSync(join(folder, file), 'utf8').matchAll(mention)].map(([, name]) => name!);
      return named.filter((name) => !isKnown(name)).map((name) => `${name} of ${file} is in no loading set`);
    });
    expect(missing).toEqual([]);
  });

  it('makes every file once', () => {
    const makers = new Map<string, string>();
    for (const { name, entries } of tasks) {
      for (const { path } of entries) {
        // The first task that names a path is compared with itself and passes. A later task with
        // another name fails, while the same path twice within one task is allowed.
        expect(makers.get(path) ?? name, path).toBe(name);
        makers.set(path, name);
      }
    }
  });

  it('draws the same for all keys that share a picture', () => {
    // Keys without a drawing drop out here, so they neither fail the test nor count as a
    // difference.
    const drawings = (entries: readonly AssetEntry[]) =>
      entries.flatMap(({ key }) => (artworks[key] ? [ofDrawing(JSON.stringify(artworks[key]()))] : []));
    const shared = tasks.filter(({ entries }) => entries.length > 1 && entries.every(({ kind }) => kind === 'image'));
    expect(shared.filter(({ entries }) => new Set(drawings(entries)).size > 1).map(({ name }) => name)).toEqual([]);
  });
});

describe('the files of an asset', () => {
  it('hold a picture at the size of its drawing', async () => {
    const { files, entry } = await make('btn_cancel');
    const { width, height } = artworks['btn_cancel']!().pictures[0]!;
    const file = files.get(entry.path) as Buffer;
    const density = notedDensity(file);
    expect(density).toBeGreaterThan(1);
    // The density is read from the file itself, and the size in pixels must fit it after rounding:
    // a width of 101 at a density of 1.5 makes 152.
    expect(await sharp(file).metadata()).toMatchObject({ width: Math.round(width * density!), height: Math.round(height * density!) });
  });

  it('hold an animation, whose frames lie inside its sheet', async () => {
    const { files, entry } = await make('item_found_animation');
    const sheet = await sharp(files.get(entry.path) as Buffer).metadata();
    const table = JSON.parse(String(files.get((entry as AtlasEntry).tablePath)));
    const frames: { frame: { x: number; y: number; w: number; h: number } }[] = Object.values(table.frames);
    expect(frames).toHaveLength(artworks['item_found_animation']!().order!.length);
    for (const { frame } of frames) {
      // A frame may end exactly on the edge: x 90 and w 10 still fit a sheet that is 100 wide.
      expect(frame.x + frame.w).toBeLessThanOrEqual(sheet.width);
      expect(frame.y + frame.h).toBeLessThanOrEqual(sheet.height);
    }
  });

  it.each([
    ['a bitmap font', 'Grado', /^RIFF/],
    ['a table', 'buildings_config', /^\{"group1"/],
  ])('hold %s', async (_, key, start) => {
    const { files, entry } = await make(key);
    // In latin1 each byte becomes one character, so a pattern can be held against the start of a
    // binary file, too.
    expect(Buffer.from(files.get(entry.path)!).toString('latin1')).toMatch(start);
  });
});

describe('a film', () => {
  const missing: VideoEntry = { kind: 'video', key: 'cutscene_of_tomorrow', path: 'film.mp4', bundle: 'intro' };

  it('is a title card until somebody makes it, and the same file every time', async () => {
    const { isPlaceholder, make } = filmWork(missing);
    const [first, second] = [await make(), await make()].map((files) => Buffer.from(files.get('film.mp4')!)) as [Buffer, Buffer];
    expect(isPlaceholder).toBe(true);
    // An MP4 file opens with four bytes of length and then this mark. The s flag lets the dots
    // match any byte, even a line break.
    expect(first.toString('latin1')).toMatch(/^....ftyp/s);
    expect(first.equals(second)).toBe(true);
  });
});

describe('a fingerprint', () => {
  // The id stands in all three places where a drawing can use it here: on the element, in a link
  // and in a fill.
  const drawing = (id: string, colour: string) => `<g id="${id}" fill="${colour}"/><use href="#${id}"/><path fill="url(#${id})"/>`;

  it('stays when a drawing only got other ids, and changes with what is seen', () => {
    expect(ofDrawing(drawing('i7', 'red'))).toBe(ofDrawing(drawing('i12', 'red')));
    expect(ofDrawing(drawing('i7', 'red'))).not.toBe(ofDrawing(drawing('i7', 'blue')));
  });
});

describe('a lock', () => {
  const folder = mkdtempSync(join(tmpdir(), 'lock-'));
  afterAll(() => rmSync(folder, { recursive: true }));

  it('lets the second one in when the first is done', async () => {
    // Both locks have the same process as owner. That doesn't matter, since taking one depends on
    // whether the file exists and not on who wrote it.
    const [first, second] = [new Lock(join(folder, 'lock')), new Lock(join(folder, 'lock'))];
    const steps: string[] = [];
    await first.take(() => steps.push('first waits'));
    // Not awaited, or the test would hang: the first lock is still held. The call runs up to its
    // first pause at once, which is why the second one's waiting is noted before the first one
    // leaves.
    const entered = second.take(() => steps.push('second waits')).then(() => steps.push('second enters'));
    steps.push('first leaves');
    first.release();
    await entered;
    // Also ends the heartbeat, which would otherwise go on writing into a folder that is about to
    // be removed.
    second.release();
    expect(steps).toEqual(['second waits', 'first leaves', 'second enters']);
  });
});
