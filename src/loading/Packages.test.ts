/*
 * Checks how `Packages` gets from an asset's path to its bytes or text, against a server that is a
 * plain table of files. The fake fetch notes the addresses it is asked for in `asked`, which tells
 * a kept answer from a repeated request. Tests change `files` and `isCutOff` midway to renew the
 * server or break the line; `beforeEach` sets both back and makes new `Packages`.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { AssetEntry } from '../engine/AssetEntry';
import { Packages } from './Packages';

/**
 * Both pictures share one part: of the six bytes "hatcat", 0-3 gives "hat" and 3-6 gives "cat",
 * the end not included. The names are text and stand in the package itself, so reading them needs
 * no further request.
 */
const builtFiles: Readonly<Record<string, string>> = {
  './packages/game.package': JSON.stringify({
    'assets/hat.png': 'packages/parts/1f3a.bin#0-3',
    'assets/cat.png': 'packages/parts/1f3a.bin#3-6',
    'assets/names.json': '["Orvia"]',
  }),
  './packages/parts/1f3a.bin': 'hatcat',
  './packages/broken.package': '<html>',
};
let files: Record<string, string>;
let asked: string[];
let isCutOff: boolean;
let packages: Packages;

const entry = (key: string, bundle = 'game'): AssetEntry => ({ kind: 'image', key, bundle, path: `assets/${key}.png` });
const read = async (entry: AssetEntry) => new TextDecoder().decode(await packages.read(entry, entry.path));

beforeEach(() => {
  // A copy, since tests delete and replace files; without it their changes would last into the
  // next test.
  files = { ...builtFiles };
  asked = [];
  isCutOff = false;
  packages = new Packages('.', async (url) => {
    asked.push(String(url));
    if (isCutOff) throw new TypeError('Failed to fetch');
    const file = files[String(url)];
    return new Response(file, { status: file === undefined ? 404 : 200 });
  });
});

describe('packages', () => {
  it('give their files, and fetch what lies together once', async () => {
    expect(await Promise.all(['hat', 'cat'].map((key) => read(entry(key))))).toEqual(['hat', 'cat']);
    expect(await packages.readText(entry('names'), 'assets/names.json')).toBe('["Orvia"]');
    expect(asked).toEqual(['./packages/game.package', './packages/parts/1f3a.bin']);
  });

  it.each(['nowhere', 'broken'])('that are %s fail at once, and are asked for again', async (bundle) => {
    await expect(read(entry('hat', bundle))).rejects.toThrow();
    await expect(packages.open(bundle)).rejects.toThrow();
    // Once for `read` and once for `open`: a package that failed is not kept, so the second call
    // asks afresh.
    expect(asked).toHaveLength(2);
  });

  it('give the new files when the server has been renewed since they were opened', async () => {
    await packages.open('game');
    delete files['./packages/parts/1f3a.bin'];
    files['./packages/parts/77c0.bin'] = 'a hat';
    files['./packages/game.package'] = JSON.stringify({
      'assets/hat.png': 'packages/parts/77c0.bin#2-5',
      'assets/cat.png': 'packages/parts/lost.bin#0-3',
    });
    // The package opened above still names 1f3a.bin, which is gone. That failure makes `Packages`
    // forget what it opened, so the next read learns of 77c0.bin, where bytes 2-5 of "a hat" are
    // "hat".
    await expect(read(entry('hat'))).rejects.toThrow();
    expect(await read(entry('hat'))).toBe('hat');
    await expect(read(entry('cat'))).rejects.toThrow();
  });

  it('ask again for a part in whose place something else has come', async () => {
    files['./packages/parts/1f3a.bin'] = 'Hi';
    // Two bytes are fewer than the ends 3 and 6, so both reads fail and the part is dropped.
    await expect(Promise.all([read(entry('hat')), read(entry('cat'))])).rejects.toThrow();
    files['./packages/parts/1f3a.bin'] = 'hatcat';
    expect(await Promise.all([read(entry('hat')), read(entry('cat'))])).toEqual(['hat', 'cat']);
    // The package once and the part twice.
    expect(asked).toHaveLength(3);
  });

  it('wait for the connection', async () => {
    // Must come before the read, which sets its timers for silence and for the next attempt as it
    // goes.
    vi.useFakeTimers();
    isCutOff = true;
    const hat = read(entry('hat'));
    await vi.advanceTimersByTimeAsync(5000);
    expect(packages.isCutOff).toBe(true);
    isCutOff = false;
    await vi.advanceTimersByTimeAsync(5000);
    vi.useRealTimers();
    expect([await hat, packages.isCutOff]).toEqual(['hat', false]);
  });
});

describe('files that are not packed yet', () => {
  it('come one by one, as soon as the server has made them', async () => {
    vi.useFakeTimers();
    let isMade = false;
    packages = new Packages('.', async (url) => {
      if (String(url).endsWith('.package'))
        return Response.json(Object.fromEntries(['assets/hat.png', 'assets/names.json'].map((path) => [path, path])));
      return isMade ? new Response(`made ${url}`) : new Response('', { status: 503, headers: { 'Retry-After': '1' } });
    });
    const hat = read(entry('hat'));
    await vi.advanceTimersByTimeAsync(5000);
    // An answer of 503 is still a sign of the server, so waiting for a file does not count as a
    // lost connection.
    expect(packages.isCutOff).toBe(false);
    isMade = true;
    await vi.advanceTimersByTimeAsync(2000);
    vi.useRealTimers();
    expect(await hat).toBe('made ./assets/hat.png');
    expect(await packages.readText(entry('names'), 'assets/names.json')).toBe('made ./assets/names.json');
  });
});
