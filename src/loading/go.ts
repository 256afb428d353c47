import type { Game, ScreenKey } from '../Game';
import type { Wish, Wishes } from '../Wishes';
import { wayToScenes } from './downloads/startDownloads';

/**
 * Leads the player to a screen, which can take up a wish there. What the screen lacks is loaded on the way.
 * On the screen that she is on already the wish is fulfilled at once.
 */
export function go(game: Game, screen: ScreenKey, wish?: Wish): void {
  if (wish && game.screens.key === screen && game.screen?.fulfil) {
    game.screen.fulfil(wish);
    return;
  }
  game.wish = wish;
  const next = screen === 'level_select' ? wayToScenes(game) : screen;
  const transition = game.screen?.getComponent('transition');
  if (transition) transition.fadeIn(next);
  else game.screens.start(next);
}

/** The wish of this name, if the player has come with it; it counts once. */
export function takeWish<Name extends keyof Wishes>(game: Game, name: Name): Wishes[Name] | undefined {
  const { wish } = game;
  if (wish?.open !== name) return undefined;
  game.wish = undefined;
  return wish as Wishes[Name];
}
