/*
 * The line to the game's files and its server, in place of the browser's `fetch`.
 */
import { existsSync, readFileSync, statSync } from 'node:fs';
import { request } from 'node:http';
import { join } from 'node:path';
import { fileAt, PageFile } from './elements';
import { waitOutside } from './time';

export const line = {
  isOnline: true,
  /** The files that ship with the game lie on the device. */
  isApp: false,
  /** The address of the real game server, where a test wants one. */
  server: '',
  /** Comes in place of an answer: a status, a text, or nothing at all. */
  fault: (_path: string): number | { text: string } | 'silence' | undefined => undefined,
  /** Brings what the game server answers. It may come late, or get lost. */
  bring: async (answer: PageResponse, _path: string, _body: unknown): Promise<PageResponse> => answer,
  /** What was asked for, and from which byte on. */
  asked: [] as { path: string; range?: string }[],
};

/** So many bytes come with each beat of the line. */
const chunkSize = 2 ** 18;
const beat = 40;

const demandLine = () => {
  if (!line.isOnline) throw new TypeError('There is no network');
};

/** A browser's `Response`, whose body comes piece by piece. */
export class PageResponse {
  readonly ok: boolean;
  readonly status: number;
  readonly statusText = '';
  readonly headers: { get(name: string): string | null };
  readonly body = { getReader: () => ({ read: () => this.read() }) };
  private readonly file: PageFile;
  private at = 0;

  constructor(
    content: PageFile | Uint8Array = new Uint8Array(),
    { status = 200, headers = {} }: { status?: number; headers?: object } = {},
  ) {
    this.file = new PageFile([content]);
    this.status = status;
    this.ok = status < 300;
    const told = new Map(Object.entries({ 'content-length': this.file.size, ...headers }));
    this.headers = { get: (name) => told.get(name)?.toString() ?? null };
  }

  blob = async () => this.file;
  arrayBuffer = () => this.file.arrayBuffer();
  text = () => this.file.text();
  json = async () => JSON.parse(await this.text());

  private async read(): Promise<{ done: boolean; value: Uint8Array }> {
    if (this.at > 0) await new Promise((resolve) => setTimeout(resolve, beat));
    if (!line.isApp || this.file.size > chunkSize) demandLine();
    const value = this.file.bytes.subarray(this.at, (this.at += chunkSize));
    return { done: value.length === 0, value };
  }
}

const folders = ['built', 'built/assets'];

/** The built files, each read once. */
const contents = new Map<string, Buffer | undefined>();

function contentOf(path: string): Buffer | undefined {
  if (!contents.has(path)) {
    const file = folders.map((folder) => join(folder, path)).find((file) => existsSync(file) && statSync(file).isFile());
    contents.set(path, file ? readFileSync(file) : undefined);
  }
  return contents.get(path);
}

function answer(path: string, content: Buffer, range = ''): PageResponse {
  const [, start] = /^bytes=(\d+)-$/.exec(range) ?? [];
  return new PageResponse(content.subarray(Number(start ?? 0)), {
    status: start ? 206 : 200,
    headers: { etag: `${path} ${content.length}` },
  });
}

export async function ask(address: string, { method = 'GET', headers = {}, body, signal }: RequestInit = {}): Promise<PageResponse> {
  const own = fileAt(address);
  if (own) return new PageResponse(own);
  const { pathname, search } = new URL(address, document.baseURI);
  const path = decodeURIComponent(pathname);
  const isAtHand = line.isApp && path.startsWith('/assets/');
  if (!isAtHand) demandLine();
  const question = headers as Record<string, string>;
  line.asked.push({ path, range: question['Range'] });
  const fault = line.fault(path);
  if (fault === 'silence') return new Promise((_, reject) => signal?.addEventListener('abort', () => reject(signal.reason)));
  if (typeof fault === 'number') return new PageResponse(undefined, { status: fault });
  if (fault) return new PageResponse(Buffer.from(fault.text));
  const content = contentOf(path);
  if (content) return answer(path, content, question['Range']);
  if (!line.server) throw new TypeError(`Nobody answers at ${address}`);
  const reply = await waitOutside(askServer(pathname + search, { method, headers: question, body }));
  return line.bring(reply, path, body);
}

const askServer = (path: string, { method, headers, body }: RequestInit) =>
  new Promise<PageResponse>((resolve, reject) => {
    const content = body ? Buffer.from(body as string) : '';
    // Node leaves out the length of what is to be deleted.
    const told = { ...(headers as Record<string, string>), 'Content-Length': content.length };
    const question = request(line.server + path, { method, headers: told, agent: false }, async (reply) => {
      const chunks = await reply.toArray();
      resolve(new PageResponse(Buffer.concat(chunks), { status: reply.statusCode!, headers: reply.headers }));
    });
    question.on('error', reject);
    question.end(content);
  });
