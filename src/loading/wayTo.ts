import type { Game, ScreenKey } from '../Game';
import { assetsOf } from './areaAssets';
import { assetsBefore } from './areas';
import { noteLoadedScenes } from './loadedScenes';

/** No area opens without its pictures: the way to a screen leads through the loading screen for as long as any are missing. */
export function wayTo(screen: ScreenKey, game: Game): ScreenKey {
  const area = assetsBefore[screen];
  if (!area) return screen;
  if (game.load.lacks(assetsOf(area, game).now)) {
    game.assetsPackage = area;
    return 'assetsLoading';
  }
  noteLoadedScenes(area, game);
  return screen;
}
