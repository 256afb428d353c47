/*
 * Runs one download from the constructor on: the source reads the bytes, received is dispatched,
 * then keep puts the file away, and finished settles with the outcome.
 */
import { Signal } from '../../engine/Signal';
import type { Download } from '../AppShell';
import { DownloadError } from '../DownloadError';
import type { ResumableFetch } from './ResumableFetch';

export class BrowserDownload implements Download {
  readonly progress = new Signal<[percent: number]>();
  readonly received = new Signal();
  readonly finished: Promise<void>;
  private readonly stop = new AbortController();

  constructor(
    source: ResumableFetch,
    private readonly url: string,
    private readonly keep: (file: Blob) => Promise<void>,
  ) {
    this.finished = this.run(source);
    this.finished.catch(() => {}); // whoever has aborted need not look at the end
  }

  abort(): void {
    this.stop.abort(new DownloadError('aborted', this.url));
  }

  private async run(source: ResumableFetch): Promise<void> {
    const file = await source.read(this.url, this.stop, (percent) => this.progress.dispatch(percent));
    this.received.dispatch();
    // An abort that comes after the last byte, even from a listener of received, still stops here
    // with nothing kept. Once keep has begun, abort no longer stops it.
    this.stop.signal.throwIfAborted();
    await this.keep(file);
  }
}
