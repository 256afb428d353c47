import type { Game, ScreenKey } from '../Game';
import { assetsOf } from './areaAssets';
import { assetsBefore } from './areas';

/** No area opens without its pictures: the way to a screen leads through the loading screen for as long as any are missing. */
export function wayTo(screen: ScreenKey, game: Game): ScreenKey {
  const area = assetsBefore[screen];
  if (!area || !game.load.lacks(assetsOf(area, game).now)) return screen;
  game.assetsPackage = area;
  return 'assetsLoading';
}
