/*
 * Installs one queued archive at a time through the shell and shows its progress, first by the
 * percent received, then by a creeping bar while it is unpacked. The queue, repeated attempts and
 * messages are the base class's part; it learns of a failure by the error that `fetch` throws.
 */
import type { Download } from '../../platform/AppShell';
import { DownloadError } from '../../platform/DownloadError';
import type { DownloadQueueItem } from '../../record';
import { LoadingFrame } from '../LoadingFrame';
import { DownloadScreen } from './DownloadScreen';

/** Milliseconds in which the server must answer. */
const patience = 5000;

/** Phones fetch archives of chapters and characters and unpack them into the app's folder. */
export class UpdateDownloader extends DownloadScreen {
  /**
   * Kept so that leaving the screen can abort what is still running.
   */
  private download?: Download;

  override preload(): void {
    const { game } = this;
    game.is_loading_state = true;
    game.leave_game = false;
    this.frame = new LoadingFrame(game, { curtain: game.fromMemoryRoom, tip: true });
  }

  override shutdown(): void {
    this.game.is_loading_state = false;
    this.download?.abort();
  }

  protected fileOf = ({ fileName }: DownloadQueueItem) => fileName;

  protected async fetch(item: DownloadQueueItem): Promise<void> {
    if (item.type === '') return; // phones have these files
    const { frame, game } = this;
    const name = item.fileName.replace(/\.zip$/, '');
    const download = game.shell.files.install(item.url, item.file);
    this.download = download;
    let unpacking: { stop(): void } | undefined;
    let isSilent = false;
    // Runs until the first sign of progress, so a slow download is not cut off, just one that
    // never starts.
    const silence = game.clock.after(patience, () => {
      isSilent = true;
      download.abort();
    });
    download.progress.add((percent) => {
      silence.stop();
      // Even 0 percent shows that the server answers, but there is nothing to display yet.
      if (percent === 0) return;
      frame.say(`${name} - Downloading  ${percent}%`);
      frame.progress(percent / 100);
    });
    download.received.add(() => {
      frame.say(`${name} - Extracting Assets`);
      frame.restart();
      unpacking = frame.creep({ every: 900, by: [20, 35], until: 270 });
    });
    try {
      await download.finished;
    } catch (error) {
      // An abort after silence is reported as a lost connection; the base class then keeps the
      // item in the queue instead of dropping it.
      throw isSilent ? new DownloadError('connection', `${item.url} does not answer`) : error;
    } finally {
      // Also needed when no progress was ever told, or the timer would abort a download that has
      // already ended.
      silence.stop();
      unpacking?.stop();
    }
  }
}
