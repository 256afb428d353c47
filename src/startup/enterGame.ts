import type { Game } from '../Game';
import { reconcileBootTables } from '../record';
import { settings } from '../settings';
import { bootTables } from './bootTables';
import { chapterDownloads } from './chapterDownloads';
import { chooseFirstArea } from './firstArea';

/** The game holds the record to play: opens its first area, after the downloads that it needs. */
export function enterGame(game: Game): void {
  const { config, loopSoundManager, saveGameManager, screens, shell } = game;
  reconcileBootTables(config, bootTables(game.cache));
  game.assetsPackage = chooseFirstArea(config, game.first_hog_completed);
  if (saveGameManager.checkIfHasPreviousRun()) saveGameManager.loadPreviousRun();
  queueChapters(game);
  loopSoundManager.playLoopMusic('loop_splash');
  loopSoundManager.setMusicVolume('normal');
  if (game.downloadPackage.length === 0) screens.start('assetsLoading');
  else screens.start(shell.device.kind === 'desktop' ? 'packageLoading' : 'updateDownloader');
}

function queueChapters(game: Game): void {
  const { serverNotificationManager, syncApiManager } = game;
  const newest = newestChapter(game);
  const story = {
    newest,
    recorded: game.config.global.chapters.length - 1,
    isNewestFinished: game.apiChapters.length > 0 ? syncApiManager.checkApiChaptersClues() : syncApiManager.checkIfAllCluesFound(),
    // Without the server's notices nobody knows whether there is a next chapter; a later start looks again.
    lastReleased: serverNotificationManager.hasData() ? game.lastReleasedChapter : newest,
    downloaded: game.downloadedChapters,
  };
  const { items, isRequired, isRestored } = chapterDownloads(story, settings.update_url);
  if (isRestored) syncApiManager.setApiChapters();
  if (items.length > 0) game.beforeDownload = 'splash';
  game.allowOffline = !isRequired;
  game.downloadPackage.push(...items);
}

function newestChapter(game: Game): number {
  const { config, downloadedChapters, saveGameManager } = game;
  const { chapters } = config.global;
  const chosen = config.synchronization ? config.synchronized_chapters : undefined;
  if (!chosen) return (game.apiChapters.length || chapters.length) - 1;
  if (chapters.length > chosen.length) {
    // The save that the player has chosen knows less of the story than the one before it.
    chapters.length = chosen.length;
    downloadedChapters.length = Math.min(downloadedChapters.length, chosen.length);
    saveGameManager.saveGame();
  }
  game.apiChapters = structuredClone(chosen);
  return chosen.length - 1;
}
