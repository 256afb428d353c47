import type { Game } from '../../Game';
import { leaveDownloads } from '../../loading/downloads/afterDownload';
import { startDownloads } from '../../loading/downloads/startDownloads';
import { assetSets } from '../../loading/sets';
import { chooseFirstArea } from './firstArea';
import { forgetLostFiles } from './forgetLostFiles';
import { queueChapters } from './queueChapters';
import { takeUpRecord } from './takeUpRecord';

/** The game holds the record to play: opens its first area, after the downloads that it needs. */
export function enterGame(game: Game): void {
  const { cache, config, loopSoundManager, saveGameManager, specialPackageManager } = game;
  specialPackageManager.onSpecialPacksLoaded(cache.table('special_packs'));
  specialPackageManager.setServerPackage();
  takeUpRecord(game);
  game.assetsPackage = chooseFirstArea(config, game.first_hog_completed);
  if (saveGameManager.checkIfHasPreviousRun()) saveGameManager.loadPreviousRun();
  forgetLostFiles(game);
  queueChapters(game);
  // New players hear that of the intro first.
  if (game.assetsPackage !== 'first_time') void game.load.addLater(assetSets.theme);
  loopSoundManager.playLoopMusic('loop_splash');
  loopSoundManager.setMusicVolume('normal');
  if (game.downloadPackage.length === 0) leaveDownloads(game);
  else startDownloads(game);
}
