import { DownloadError } from '../DownloadError';

export type Fetch = (url: string, init: RequestInit) => Promise<Response>;

/** The beginning of a file, and the server's mark of which version it belongs to. */
interface Beginning {
  chunks: BlobPart[];
  size: number;
  version: string | null;
}

/** Where the beginnings of files outlive the page; the browser's `Cache` will do. */
export type Shelf = Pick<Cache, 'match' | 'put' | 'delete'>;

/** After so many more percent a beginning goes to the shelf. */
const shelfStep = 10;

/** How long the server may stay silent, in milliseconds. */
const patience = 20_000;

/** Fetches whole files. What an interrupted fetch has brought is kept, and the next one asks only for the rest. */
export class ResumableFetch {
  private readonly interrupted = new Map<string, Beginning>();

  constructor(
    private readonly fetch: Fetch,
    private readonly shelf?: Shelf,
  ) {}

  async read(url: string, stop: AbortController, onProgress: (percent: number) => void): Promise<Blob> {
    const file = this.interrupted.get(url) ?? (await this.fromShelf(url)) ?? nothing();
    this.interrupted.delete(url);
    const giveUp = () => stop.abort(new DownloadError('connection', `${url} went silent`));
    let silence = setTimeout(giveUp, patience);
    try {
      const response = await this.requestRest(url, file, stop.signal);
      const total = file.size + Number(response.headers.get('content-length') ?? Number.POSITIVE_INFINITY);
      const reached = () => Math.min(100, Math.floor((100 * file.size) / total));
      let percent = reached();
      let shelved = percent;
      onProgress(percent);
      const reader = response.body!.getReader();
      for (let next = await reader.read(); !next.done; next = await reader.read()) {
        clearTimeout(silence);
        silence = setTimeout(giveUp, patience);
        file.chunks.push(next.value);
        file.size += next.value.length;
        if (reached() > percent) onProgress((percent = reached()));
        if (percent >= shelved + shelfStep && percent < 100) {
          shelved = percent;
          await this.toShelf(url, file);
        }
      }
      await this.shelf?.delete(url).catch(() => {});
      return new Blob(file.chunks);
    } catch (error) {
      if (file.size > 0 && file.version) this.interrupted.set(url, file);
      throw error instanceof DownloadError ? error : new DownloadError('connection', `${url}: ${error}`);
    } finally {
      clearTimeout(silence);
    }
  }

  /** Asks for what the file lacks. When the server has another version of it now, the file begins anew. */
  private async requestRest(url: string, file: Beginning, signal: AbortSignal): Promise<Response> {
    let response = await this.request(url, file.size, signal);
    if (file.size > 0 && (response.status !== 206 || versionOf(response) !== file.version)) {
      Object.assign(file, nothing());
      if (response.status !== 200) response = await this.request(url, 0, signal);
    }
    if (!response.ok) throw new DownloadError(reasonOf(response), `${url} answered ${response.status}`);
    file.version = versionOf(response);
    return response;
  }

  private async fromShelf(url: string): Promise<Beginning | undefined> {
    try {
      const kept = await this.shelf?.match(url);
      const content = await kept?.blob();
      return kept && content && { chunks: [content], size: content.size, version: versionOf(kept) };
    } catch {
      return undefined;
    }
  }

  /** Without room for it a file just begins anew in the next run. */
  private async toShelf(url: string, { chunks, version }: Beginning): Promise<void> {
    if (version) await this.shelf?.put(url, new Response(new Blob(chunks), { headers: { etag: version } })).catch(() => {});
  }

  private request(url: string, from: number, signal: AbortSignal): Promise<Response> {
    return this.fetch(url, { signal, cache: 'no-store', headers: from > 0 ? { Range: `bytes=${from}-` } : {} });
  }
}

const nothing = (): Beginning => ({ chunks: [], size: 0, version: null });

function reasonOf({ headers, status }: Response) {
  if (status < 500) return 'missing';
  return headers.get('retry-after') ? 'unmade' : 'connection';
}

const versionOf = ({ headers }: Response): string | null => headers.get('etag') ?? headers.get('last-modified');
