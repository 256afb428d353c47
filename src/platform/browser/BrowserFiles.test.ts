/*
 * Runs BrowserFiles against a store, a shelf and a fetch that live in memory, so that lost
 * connections, changed archives and restarts can be played through. Each test queues its responses
 * in answers; the fake fetch takes them off in order and notes the Range header of each request.
 * What stored and shelf hold outlives a call of start(), so a second call within a test acts as
 * the next run of the app.
 */
import { strToU8, zipSync } from 'fflate';
import { beforeEach, describe, expect, it } from 'vitest';
import { BrowserFiles } from './BrowserFiles';
import type { Fetch } from './ResumableFetch';

/**
 * Level 0 packs the 280 bytes of the picture uncompressed, so the archive is sure to be longer
 * than the 150 bytes at which it is cut.
 */
const archive = zipSync({ 'chapter3/bg.jpg': [strToU8('picture'.repeat(40)), { level: 0 }] });
const half = 150;
const picture = 'orviaskeepsake/chapter3/bg.jpg';

let stored: Map<string, Blob>;
let files: BrowserFiles;
let shelf: Map<string, Response>;
/** The range of each request, and what the server answers to the next ones. */
let ranges: (string | undefined)[];
let answers: Response[];

/**
 * The length is what the header claims, not what the body holds: an interrupted answer announces
 * the whole archive but delivers 150 bytes.
 */
const answer = (body: BodyInit, { status = 200, version = 'one', length = archive.length } = {}) =>
  new Response(body, { status, headers: { etag: version, 'content-length': String(length) } });

/** The first half arrives, then the line goes dead. */
const interrupted = () => {
  const pieces = [archive.slice(0, half)];
  // The first pull hands over the half; the next finds no piece left and breaks the stream.
  const pull = (stream: ReadableStreamDefaultController) => {
    const piece = pieces.shift();
    if (piece) stream.enqueue(piece);
    else stream.error(new TypeError('network error'));
  };
  return answer(new ReadableStream({ pull }));
};

const install = () => files.install('https://content.example/chapter3_full.zip', 'orviaskeepsake');

/** The app starts, with what earlier runs have left. */
function start(): void {
  const store = {
    readAll: async () => stored,
    write: async (added: ReadonlyMap<string, Blob>) => added.forEach((file, path) => stored.set(path, file)),
    remove: async (path: string) => void stored.delete(path),
  };
  const fetch: Fetch = async (_, { headers, signal }) => {
    ranges.push((headers as Record<string, string>)['Range']);
    // Refuses under an aborted signal as the browser's fetch does, and leaves the answer in the
    // queue.
    signal?.throwIfAborted();
    return answers.shift()!;
  };
  // The files get a copy of the map, so stored changes only through write and remove and can be
  // checked apart from what is in memory.
  files = new BrowserFiles(new Map(stored), store, fetch, {
    match: async (url) => shelf.get(String(url)),
    put: async (url, response) => void shelf.set(String(url), response),
    delete: async (url) => shelf.delete(String(url)),
  });
}

beforeEach(() => {
  stored = new Map();
  shelf = new Map();
  ranges = [];
  answers = [];
  start();
});

describe('BrowserFiles', () => {
  it('installs an archive, reports its way and gives addresses to load from', async () => {
    answers = [answer(archive)];
    const percents: number[] = [];
    const download = install();
    download.progress.add((percent) => percents.push(percent));
    // At this moment the bytes have arrived, but nothing may have been written yet.
    download.received.add(() => expect(stored.size).toBe(0));
    await download.finished;
    expect(percents).toEqual([0, 100]);
    expect(await (await fetch(files.fileUrl(picture))).text()).toMatch(/^picturepicture/);
    expect(files.fileUrl('assets/boot/logo.webp')).toBe('assets/boot/logo.webp');
    await files.remove(picture);
    expect([files.exists(picture), stored.size]).toEqual([false, 0]);
  });

  it('goes on where the connection was lost', async () => {
    // The second answer holds the rest alone: status 206, with a length that counts only the bytes
    // still to come.
    answers = [interrupted(), answer(archive.slice(half), { status: 206, length: archive.length - half })];
    await expect(install().finished).rejects.toMatchObject({ reason: 'connection' });
    expect(stored.size).toBe(0);
    const download = install();
    const percents: number[] = [];
    download.progress.add((percent) => percents.push(percent));
    await download.finished;
    expect(ranges).toEqual([undefined, `bytes=${half}-`]);
    // The second download counts from the half it already has, not from 0.
    expect(percents).toEqual([Math.floor((100 * half) / archive.length), 100]);
    expect(files.exists(picture)).toBe(true);
  });

  it('goes on with what has come before the app was ended', async () => {
    answers = [interrupted(), answer(archive.slice(half), { status: 206, length: archive.length - half })];
    await expect(install().finished).rejects.toThrow();
    // The new instance shares no memory with the old one except stored and shelf, so the half must
    // come from the shelf, which is empty again once the archive is complete.
    start();
    await install().finished;
    expect(ranges).toEqual([undefined, `bytes=${half}-`]);
    expect([files.exists(picture), shelf.size]).toEqual([true, 0]);
  });

  // In the second case the rest carries another etag and cannot be joined to the old half, so one
  // more request has to fetch the whole archive.
  it.each([
    ['sends a newer archive whole', [answer(archive, { version: 'two' })]],
    ['has only the rest of a newer archive', [answer('rest', { status: 206, version: 'two' }), answer(archive, { version: 'two' })]],
    ['cannot continue', [answer('', { status: 416 }), answer(archive)]],
  ])('starts again when the server %s', async (_, next) => {
    answers = [interrupted(), ...next];
    await expect(install().finished).rejects.toThrow();
    await install().finished;
    expect(files.exists(picture)).toBe(true);
  });

  it('installs nothing when it is aborted, refused or given a wrong file', async () => {
    answers = [answer(archive)];
    const aborted = install();
    aborted.abort();
    await expect(aborted.finished).rejects.toMatchObject({ reason: 'aborted' });
    // Assigned afresh, so that an answer which the aborted download never took cannot reach the
    // next one.
    answers = [answer('Not found', { status: 404 }), answer('<html>Welcome</html>')];
    await expect(install().finished).rejects.toMatchObject({ reason: 'missing' });
    await expect(install().finished).rejects.toMatchObject({ reason: 'archive' });
    expect([stored.size, files.exists(picture)]).toEqual([0, false]);
  });

  it('says so when the browser has no room', async () => {
    // Without a store the bytes still arrive; it is the writing that fails.
    const full = new BrowserFiles(new Map(), undefined, async () => answer(archive));
    const { finished } = full.install('https://content.example/chapter3_full.zip', 'orviaskeepsake');
    await expect(finished).rejects.toMatchObject({ reason: 'storage' });
  });
});
