/*
 * Writes a small set of built files into a temporary folder and asks a whole server for them
 * through inject, which needs no port. The tests cover caching, compressed copies, ranges, paths
 * that must not be served, and assets that are still being made. They share one server and one
 * folder, so what a test leaves there is met by those after it.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { brotliCompressSync, gzipSync } from 'node:zlib';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { createServer } from './createServer';
import { wishesFor } from './wishes';

const folder = mkdtempSync(join(tmpdir(), 'files-'));
/**
 * The entry in built/cache does two things: it must stay out of reach, and it makes the folder
 * into which the last test writes its lock.
 */
const files: Record<string, string | Buffer> = {
  'dist/index.html': 'page',
  'dist/assets/main-1a2b.js': 'script',
  'dist/assets/main-1a2b.js.gz': gzipSync('script'),
  'built/assets/boot/logo.webp': 'logo',
  'built/packages/boot.package': '{"a":1}',
  'built/packages/boot.package.br': brotliCompressSync('{"a":1}'),
  'built/packages/parts/1f3a.bin': 'pictures',
  'built/content/chapter3_full.zip': 'chapter',
  'built/cache/secret.txt': 'not for the page',
};
let server: Awaited<ReturnType<typeof createServer>>;

beforeAll(async () => {
  for (const [path, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, path)), { recursive: true });
    writeFileSync(join(folder, path), text);
  }
  // Without a databaseUrl the database is made in data/ of the same folder. So the server has to
  // be closed, and the database with it, before the folder is removed.
  server = await createServer({ folder });
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

describe('files', () => {
  // Two files under /assets/ differ here: the page's script from dist/ may be kept for a year (365
  // * 24 * 3600 = 31536000 seconds), while the logo from built/ has to be checked each time.
  it.each([
    ['/', 'page', 'no-cache'],
    ['/assets/main-1a2b.js', 'script', 'public, max-age=31536000, immutable'],
    ['/assets/boot/logo.webp', 'logo', 'no-cache'],
    ['/packages/boot.package', '{"a":1}', 'no-cache'],
    ['/packages/parts/1f3a.bin', 'pictures', 'public, max-age=31536000, immutable'],
    ['/content/chapter3_full.zip', 'chapter', 'no-cache'],
  ])('serves %s', async (url, body, caching) => {
    const answer = await server.inject(url);
    expect([answer.statusCode, answer.body, answer.headers['cache-control']]).toEqual([200, body, caching]);
  });

  it.each([
    ['/packages/boot.package', 'br', 'built/packages/boot.package.br'],
    ['/assets/main-1a2b.js', 'gzip', 'dist/assets/main-1a2b.js.gz'],
    ['/packages/parts/1f3a.bin', undefined, 'built/packages/parts/1f3a.bin'],
  ])('sends %s compressed where there is such a copy', async (url, encoding, file) => {
    const answer = await server.inject({ url, headers: { 'accept-encoding': 'gzip, br' } });
    expect(answer.headers['content-encoding']).toBe(encoding);
    // inject leaves the body packed, so it is compared with the bytes of the copy. The script has
    // only a .gz beside it and comes as gzip although br is accepted too; the part has no copy and
    // comes plain.
    expect(answer.rawPayload).toEqual(Buffer.from(files[file]));
  });

  it('lets the phone apps, whose pages are elsewhere, go on with half a chapter', async () => {
    const url = '/content/chapter3_full.zip';
    const permission = await server.inject({ method: 'OPTIONS', url });
    expect(permission.headers['access-control-allow-headers']).toMatch(/\bRange\b/);
    // Byte 4 of "chapter" is its "t", so "ter" is what is left.
    const { headers, body, statusCode } = await server.inject({ url, headers: { range: 'bytes=4-' } });
    expect([statusCode, body, headers['access-control-allow-origin']]).toEqual([206, 'ter', '*']);
    expect([headers['access-control-expose-headers'], typeof headers.etag]).toEqual(['ETag', 'string']);
  });

  // "pictures" has the bytes 0 to 7. From 4 on that leaves "ures"; 8 lies behind the end, and then
  // the whole file is expected with status 200 rather than a refusal.
  it.each([
    ['bytes=4-', 206, 'ures', 'bytes 4-7/8'],
    ['bytes=8-', 200, 'pictures', undefined],
  ])('gives the page what it lacks of a part: %s', async (range, status, rest, place) => {
    const { headers, body, statusCode } = await server.inject({ url: '/packages/parts/1f3a.bin', headers: { range } });
    expect([statusCode, body, headers['content-range'], headers.etag]).toEqual([status, rest, place, '"1f3a.bin"']);
  });

  it('hints at the first package only where the page will ask for it', async () => {
    const hint = async (url: string) => (await server.inject(url)).headers.link;
    expect([await hint('/'), await hint('/?device=ios')]).toEqual([expect.stringContaining('boot.package'), undefined]);
  });

  it.each([
    '/packages/parts/none.bin',
    '/packages/parts/..%2Fboot.package',
    '/cache/secret.txt',
    '/assets/../cache/secret.txt',
    '/assets/%2e%2e/cache/secret.txt',
    '/content/nothing.zip',
    `/packages/parts/${'x'.repeat(300)}.bin`,
  ])('has no %s', async (url) => {
    const { statusCode } = await server.inject(url);
    // Any status from 400 to 499 will do, since the paths may be turned down at different places.
    expect(Math.floor(statusCode / 100)).toBe(4);
  });
});

it('asks for patience while an asset is made, and tells the build which one', async () => {
  const built = join(folder, 'built');
  const wishes = wishesFor(built);
  const ask = async () => (await server.inject('/assets/boot/a%20hat.png')).statusCode;
  // Before there is a lock, a missing asset is simply not found and no wish is noted.
  expect(await ask()).toBe(404);
  writeFileSync(join(built, 'cache/lock'), '');
  expect([await ask(), await ask()]).toEqual([503, 503]);
  // Two requests leave one wish, with %20 decoded to a space, and reading the wishes empties the
  // list. The lock stays behind, so a test added after this one would get 503 for missing assets.
  expect([wishes(), wishes()]).toEqual([['assets/boot/a hat.png'], []]);
});
