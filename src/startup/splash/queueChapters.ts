import { succeeds } from '../../engine/succeeds';
import type { Game } from '../../Game';
import { queueDownloads } from '../../loading/downloads/downloadQueue';
import { settings } from '../../settings';
import { checkApiChaptersClues, checkIfAllCluesFound, checkSyncClues, setApiChapters } from '../../sync/apiChapters';
import { chapterDownloads } from './chapterDownloads';

const askingPause = 60_000;

/** Queues the chapters that this device lacks to go on with the player's story. */
export function queueChapters(game: Game): void {
  const newest = newestChapter(game);
  game.lastKnownChapter = newest;
  learnReleased(game);
  const story = {
    newest,
    recorded: game.config.global.chapters.length - 1,
    isNewestFinished: isNewestFinished(game),
    lastReleased: game.lastKnownChapter,
    downloaded: game.downloadedChapters,
  };
  const { items, unrecorded, isRequired, isRestored } = chapterDownloads(story, settings.update_url);
  if (isRestored) setApiChapters(game);
  game.configsQueue.push(...unrecorded);
  if (items.length + unrecorded.length > 0) game.beforeDownload = 'splash';
  game.allowOffline = !isRequired;
  queueDownloads(game, items);
}

/** Only the server's notices tell whether there is a next chapter. When it is silent it is asked again: she may come to the end of her last one before the next start. */
function learnReleased(game: Game): void {
  const { pageTimers, serverNotificationManager: notices } = game;
  if (notices.isRead) game.lastKnownChapter = game.lastReleasedChapter;
  else {
    pageTimers.after(askingPause, notices, async () => {
      if (!notices.isRead) await succeeds(notices.getDatabaseNotifications());
      learnReleased(game);
    });
  }
}

function isNewestFinished(game: Game): boolean {
  const { apiChapters, config } = game;
  if (config.synchronization && config.synchronized_chapters) return checkSyncClues(game);
  return apiChapters.length > 0 ? checkApiChaptersClues(game) : checkIfAllCluesFound(game);
}

function newestChapter(game: Game): number {
  const { config } = game;
  const saved = config.synchronization ? config.synchronized_chapters : undefined;
  if (saved) game.apiChapters = structuredClone(saved);
  return (game.apiChapters.length || config.global.chapters.length) - 1;
}
