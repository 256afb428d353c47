import type { Game, ScreenKey } from '../Game';
import { GameState } from '../GameState';
import { tell } from '../ui/popUps/tell';
import { screenAfter } from './areas';
import { addSplashPictures } from './LoadingFrame';
import { refundPlay } from './refundPlay';
import { assetSets } from './sets';

/** Tells the player that a screen can't be entered, and leads her to one that can. It needs only what the start loads. */
export class Detour extends GameState {
  override preload(): void {
    this.game.load.add(assetSets.bootAgain);
  }

  override create(): void {
    const { game } = this;
    const { config, hud } = game;
    addSplashPictures(game, hud);
    const refund = config.global.paidPlay && '\nWhat you paid for it is yours again.';
    refundPlay(config);
    tell(game, `We are very sorry! This place can't be opened just now.${refund}`, () => goAround(game));
  }
}

/** Before these are through there is nothing to go on with. */
const start: readonly (ScreenKey | undefined)[] = ['boot', 'loading', 'splash'];

function goAround({ assetsPackage, config, failedScreen, screens }: Game): void {
  if (start.includes(failedScreen)) {
    window.onbeforeunload = null;
    window.location.reload();
    return;
  }
  const goal = failedScreen === 'assetsLoading' ? screenAfter(assetsPackage, config) : failedScreen;
  screens.start(goal === 'level_select' ? 'map_build' : 'level_select');
}
