import { GameState } from '../../GameState';
import { DownloadError } from '../../platform/DownloadError';
import type { DownloadQueueItem } from '../../record';
import { connectionLost, type LoadingFrame } from '../LoadingFrame';
import { leaveDownloads, leaveWithoutDownload } from './afterDownload';
import { finishItem, isRequired } from './downloadQueue';

/** So often in a row the player is asked for patience before she goes on with what is there. */
const mostFailures = 2;

/** Works off the queue of downloads, one item after the other. Devices differ in how one item comes. */
export abstract class DownloadScreen extends GameState {
  protected frame!: LoadingFrame;
  /** Since the last item that has come. */
  private failures = 0;

  override create(): void {
    void this.next();
  }

  /** Brings one item; fails with a `DownloadError`. */
  protected abstract fetch(item: DownloadQueueItem): Promise<void>;
  /** The file that the player reads of when it can't be had. */
  protected abstract fileOf(item: DownloadQueueItem): string;

  private async next(): Promise<void> {
    const { frame, game } = this;
    const item = game.downloadPackage[0];
    if (!item) return leaveDownloads(game);
    frame.restart();
    const start = game.clock.time;
    try {
      await this.fetch(item);
    } catch (error) {
      if (!frame.destroyed) this.fail(item, error);
      return;
    }
    this.failures = 0;
    finishItem(game);
    game.saveGameManager.savePreviousRun();
    if (frame.destroyed) return;
    // What came at once needs no long end.
    frame.run(1, Math.min(game.is_developer ? 50 : 400, game.clock.time - start), () => void this.next());
  }

  /** A next chapter that the server doesn't speak of. */
  private isGuess(item: DownloadQueueItem): boolean {
    const { config, serverNotificationManager: notices } = this.game;
    const isNext = item.type !== '' && item.chapter === config.global.chapters.length;
    return isNext && notices.isRead && !notices.getData('last_released_chapter');
  }

  private fail(item: DownloadQueueItem, error: unknown): void {
    const { game } = this;
    const isCutOff = error instanceof DownloadError && error.reason === 'connection';
    game.logError(`Update Downloader:  ${JSON.stringify(error instanceof DownloadError ? error : String(error))}`);
    const isGuess = this.isGuess(item);
    if (!isCutOff && (isGuess || !isRequired(item, game))) {
      if (isGuess) game.lastKnownChapter = game.config.global.chapters.length - 1;
      game.downloadPackage.shift();
      void this.next();
      return;
    }
    const leave = () => {
      // What can't be had must not hold up all that is asked for later.
      if (!isCutOff) game.downloadPackage.shift();
      leaveWithoutDownload(game);
    };
    this.failures += 1;
    // On her way to the scenes the player has not asked for it, and one word about it is enough.
    if (game.beforeDownload === 'guiTopMapMobilna' && this.failures > 1) {
      leave();
      return;
    }
    const text = isCutOff ? connectionLost : `An error occurred while receiving ${this.fileOf(item)}`;
    this.frame.tell(text, () => {
      if (!game.allowOffline && this.failures < mostFailures) void this.next();
      else leave();
    });
  }
}
