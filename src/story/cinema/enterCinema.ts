import type { Game } from '../../Game';
import { queueDownloads } from '../../loading/downloads/downloadQueue';
import { missingArchives } from '../../loading/downloads/missingArchives';
import { levels } from '../../loading/sets/chapters';
import { settings } from '../../settings';
import { tell } from '../../ui/popUps/tell';
import { latestChapter } from './films';

/** Leads to the film of a chapter, in the hall or on the reel. What the device lacks comes on the way. */
export function showFilm(game: Game, chapter: number, screen: 'memoryRoom' | 'movieReel'): void {
  const missing = missingArchives(game, chapter, [...levels], settings.update_url);
  game.cinema.chapter = chapter;
  game.fromMemoryRoom = true;
  if (missing.length > 0) {
    queueDownloads(game, missing);
    game.beforeDownload = screen;
  }
  game.screen?.getComponent('transition')?.fadeIn(missing.length > 0 ? 'updateDownloader' : screen, true);
}

/** Opens the memory room, unless the player has yet to come to that chapter. */
export function enterCinema(game: Game, chapter: number): void {
  if (chapter <= latestChapter(game.config.global)) showFilm(game, chapter, 'memoryRoom');
  else tell(game, `Finish chapter ${chapter - 1} to unlock memories for chapter ${chapter}`);
}
