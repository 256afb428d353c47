import type { Game, ScreenKey } from '../../Game';
import type { BeforeDownload } from '../../record';
import { refundPlay } from '../refundPlay';

/** Where the game goes on, by what asked for the downloads. The way there fetches the pictures that are new. */
const screens: Readonly<Record<BeforeDownload, ScreenKey>> = {
  '': 'assetsLoading',
  splash: 'assetsLoading',
  playScene: 'chapter1_level1',
  chapterCompleted: 'map_build',
  chapterUnlocked: 'level_select',
  firstTimeMap: 'map_build',
  guiTopMapMobilna: 'level_select',
  memoryRoom: 'memoryRoom',
  movieReel: 'movieReel',
};

export function goOn(game: Game): void {
  const { beforeDownload } = game;
  const { global } = game.config;
  // The chapter that was chosen may have stayed away.
  global.selected_chapter = Math.min(global.selected_chapter, global.chapters.length - 1);
  if (beforeDownload === 'splash') game.allowOffline = true;
  game.beforeDownload = '';
  game.screens.start(screens[beforeDownload]);
}

/** The downloads are over; the tables of new chapters come first. */
export function leaveDownloads(game: Game): void {
  if (game.configsQueue.length > 0) game.screens.start('updateLoading');
  else goOn(game);
}

/** These lead to screens that need none of the downloads. */
const opensAnyway: readonly BeforeDownload[] = ['splash', 'guiTopMapMobilna'];

/** The player goes on with what the device has. What is still queued comes with the next downloads. */
export function leaveWithoutDownload(game: Game): void {
  refundPlay(game.config);
  if (!opensAnyway.includes(game.beforeDownload)) game.beforeDownload = 'chapterCompleted';
  leaveDownloads(game);
}
