/*
 * The line to the game's files and its server, in place of the browser's `fetch`.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import { fileAt, PageFile } from './elements';
import { waitOutside } from './time';

export const line = {
  isOnline: true,
  /** Takes questions and never answers. */
  isSilent: false,
  /** The real game server, where a test wants one. */
  server: undefined as FastifyInstance | undefined,
};

const answer = (status: number, bytes: Uint8Array, headers: Record<string, unknown> = {}) => {
  const file = new PageFile([bytes]);
  const chunks = [bytes];
  return {
    ok: status < 300,
    status,
    statusText: '',
    headers: { get: (name: string) => (name === 'content-length' ? String(bytes.length) : ((headers[name] as string) ?? null)) },
    body: { getReader: () => ({ read: async () => ({ done: chunks.length === 0, value: chunks.pop() }) }) },
    blob: async () => file,
    arrayBuffer: () => file.arrayBuffer(),
    text: () => file.text(),
    json: async () => JSON.parse(await file.text()),
  };
};

const folders = ['built', 'built/assets'];

export async function ask(address: string, { method = 'GET', headers = {}, body }: RequestInit = {}): Promise<object> {
  const own = fileAt(address);
  if (own) return answer(200, own.bytes);
  if (!line.isOnline) throw new TypeError('There is no network');
  if (line.isSilent) return new Promise(() => {});
  const { pathname, search } = new URL(address, document.baseURI);
  const path = decodeURIComponent(pathname);
  const file = folders.map((folder) => join(folder, path)).find((file) => existsSync(file) && statSync(file).isFile());
  if (file) return answer(200, readFileSync(file));
  if (!line.server) throw new TypeError(`Nobody answers at ${address}`);
  const question = { method: method as 'GET', url: pathname + search, headers: headers as Record<string, string>, payload: body as string };
  const { statusCode, rawPayload, headers: told } = await waitOutside(line.server.inject(question));
  return answer(statusCode, rawPayload, told);
}
