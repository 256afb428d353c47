import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { createServer } from './createServer';

const folder = mkdtempSync(join(tmpdir(), 'files-'));
const files: Record<string, string | Buffer> = {
  'dist/index.html': 'page',
  'dist/assets/main-1a2b.js': 'script'.repeat(500),
  'built/assets/boot/logo.webp': 'logo',
  'built/packages/boot.package': '{"a":1}',
  'built/packages/boot.package.br': brotliCompressSync('{"a":1}'),
  'built/packages/parts/1f3a.bin': 'pictures'.repeat(500),
  'built/content/chapter3_full.zip': 'chapter',
  'built/cache/secret.txt': 'not for the page',
};
let server: Awaited<ReturnType<typeof createServer>>;

beforeAll(async () => {
  for (const [path, text] of Object.entries(files)) {
    mkdirSync(dirname(join(folder, path)), { recursive: true });
    writeFileSync(join(folder, path), text);
  }
  server = await createServer({ folder });
});
afterAll(async () => {
  await server.close();
  rmSync(folder, { recursive: true });
});

describe('files', () => {
  it.each([
    ['/', 'page', 'no-cache'],
    ['/assets/main-1a2b.js', 'script'.repeat(500), 'public, max-age=31536000, immutable'],
    ['/assets/boot/logo.webp', 'logo', 'no-cache'],
    ['/packages/boot.package', '{"a":1}', 'no-cache'],
    ['/packages/parts/1f3a.bin', 'pictures'.repeat(500), 'public, max-age=31536000, immutable'],
    ['/content/chapter3_full.zip', 'chapter', 'no-cache'],
  ])('serves %s', async (url, body, caching) => {
    const answer = await server.inject(url);
    expect([answer.statusCode, answer.body, answer.headers['cache-control']]).toEqual([200, body, caching]);
  });

  it('compresses scripts, and nothing that is small already', async () => {
    const encoding = async (url: string) => {
      const answer = await server.inject({ url, headers: { 'accept-encoding': 'gzip' } });
      return answer.headers['content-encoding'];
    };
    expect(await encoding('/assets/main-1a2b.js')).toBe('gzip');
    expect(await encoding('/packages/parts/1f3a.bin')).toBeUndefined();
  });

  it('sends the compressed copy where there is one', async () => {
    const answer = await server.inject({ url: '/packages/boot.package', headers: { 'accept-encoding': 'gzip, br' } });
    expect(answer.headers['content-encoding']).toBe('br');
    expect(answer.rawPayload).toEqual(files['built/packages/boot.package.br']);
  });

  it.each(['/cache/secret.txt', '/assets/../cache/secret.txt', '/assets/%2e%2e/cache/secret.txt', '/content/nothing.zip'])(
    'has no %s',
    async (url) => {
      expect((await server.inject(url)).statusCode).toBeGreaterThanOrEqual(400);
    },
  );
});
