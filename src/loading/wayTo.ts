import type { Game, ScreenKey } from '../Game';
import { assetsOf } from './areaAssets';
import { assetsBefore } from './areas';

/** No area opens without its pictures: the way to a screen leads through the loading screen for as long as any are missing. */
export function wayTo(screen: ScreenKey, game: Game): ScreenKey {
  const area = assetsBefore[screen];
  if (!area) return screen;
  if (game.load.lacks(assetsOf(area, game).now)) {
    game.assetsPackage = area;
    return 'assetsLoading';
  }
  game.load.forgetFailures();
  if (area === 'scene') void fetchValley(game);
  return screen;
}

/** While the player searches, the browser gets the valley, so that her way there is short. */
async function fetchValley(game: Game): Promise<void> {
  await game.load.addLater([]); // what follows for the scene goes first
  await game.packages?.fetchAhead(assetsOf('map', game).now.filter(({ key }) => !game.cache.has(key)));
}
