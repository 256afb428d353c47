import { DownloadError } from '../DownloadError';

export type Fetch = (url: string, init: RequestInit) => Promise<Response>;

/** The beginning of a file, and the server's mark of which version it belongs to. */
interface Beginning {
  chunks: Uint8Array<ArrayBuffer>[];
  size: number;
  version: string | null;
}

/** How long the server may stay silent, in milliseconds. */
const patience = 20_000;

/** Fetches whole files. What an interrupted fetch has brought is kept, and the next one asks only for the rest. */
export class ResumableFetch {
  private readonly interrupted = new Map<string, Beginning>();

  constructor(private readonly fetch: Fetch) {}

  async read(url: string, stop: AbortController, onProgress: (percent: number) => void): Promise<Blob> {
    let file = this.interrupted.get(url) ?? nothing();
    this.interrupted.delete(url);
    const giveUp = () => stop.abort(new DownloadError('connection', `${url} went silent`));
    let silence = setTimeout(giveUp, patience);
    try {
      let response = await this.request(url, file.size, stop.signal);
      if (file.size > 0 && (response.status !== 206 || versionOf(response) !== file.version)) {
        file = nothing();
        if (response.status !== 200) response = await this.request(url, 0, stop.signal);
      }
      if (!response.ok) throw new DownloadError(response.status < 500 ? 'missing' : 'connection', `${url} answered ${response.status}`);
      file.version = versionOf(response);
      const total = file.size + Number(response.headers.get('content-length') ?? Number.POSITIVE_INFINITY);
      let percent = -1;
      const report = () => {
        const reached = Math.min(100, Math.floor((100 * file.size) / total));
        if (reached > percent) onProgress((percent = reached));
      };
      report();
      const reader = response.body!.getReader();
      for (let next = await reader.read(); !next.done; next = await reader.read()) {
        clearTimeout(silence);
        silence = setTimeout(giveUp, patience);
        file.chunks.push(next.value);
        file.size += next.value.length;
        report();
      }
      return new Blob(file.chunks);
    } catch (error) {
      if (file.size > 0 && file.version) this.interrupted.set(url, file);
      throw error instanceof DownloadError ? error : new DownloadError('connection', `${url}: ${error}`);
    } finally {
      clearTimeout(silence);
    }
  }

  private request(url: string, from: number, signal: AbortSignal): Promise<Response> {
    return this.fetch(url, { signal, cache: 'no-store', headers: from > 0 ? { Range: `bytes=${from}-` } : {} });
  }
}

const nothing = (): Beginning => ({ chunks: [], size: 0, version: null });

const versionOf = ({ headers }: Response): string | null => headers.get('etag') ?? headers.get('last-modified');
