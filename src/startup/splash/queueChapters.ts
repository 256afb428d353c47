import type { Game } from '../../Game';
import { queueDownloads } from '../../loading/downloads/downloadQueue';
import { settings } from '../../settings';
import { chapterDownloads } from './chapterDownloads';

/** Queues the chapters that this device lacks to go on with the player's story. */
export function queueChapters(game: Game): void {
  const { serverNotificationManager, syncApiManager } = game;
  const newest = newestChapter(game);
  // Without the server's notices nobody knows whether there is a next chapter; a later start looks again.
  game.lastKnownChapter = serverNotificationManager.hasData() ? game.lastReleasedChapter : newest;
  const story = {
    newest,
    recorded: game.config.global.chapters.length - 1,
    isNewestFinished: isNewestFinished(game),
    lastReleased: game.lastKnownChapter,
    downloaded: game.downloadedChapters,
  };
  const { items, unrecorded, isRequired, isRestored } = chapterDownloads(story, settings.update_url);
  if (isRestored) syncApiManager.setApiChapters();
  game.configsQueue.push(...unrecorded);
  if (items.length + unrecorded.length > 0) game.beforeDownload = 'splash';
  game.allowOffline = !isRequired;
  queueDownloads(game, items);
}

function isNewestFinished({ apiChapters, config, syncApiManager }: Game): boolean {
  if (config.synchronization && config.synchronized_chapters) return syncApiManager.checkSyncClues();
  return apiChapters.length > 0 ? syncApiManager.checkApiChaptersClues() : syncApiManager.checkIfAllCluesFound();
}

function newestChapter(game: Game): number {
  const { config } = game;
  const saved = config.synchronization ? config.synchronized_chapters : undefined;
  if (saved) game.apiChapters = structuredClone(saved);
  return (game.apiChapters.length || config.global.chapters.length) - 1;
}
