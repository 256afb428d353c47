import { Group } from '../engine/Group';
import { GameState } from '../GameState';
import { addSplashPictures } from '../loading/LoadingFrame';
import { assetSets } from '../loading/sets';

/** The first screen: it brings up the splash pictures as soon as they are there. */
export class Boot extends GameState {
  override preload(): void {
    this.game.load.add(assetSets.splash);
  }

  override create(): void {
    const { game } = this;
    const { background } = addSplashPictures(game, new Group({ parent: game.hud }));
    background.alpha = 0;
    game.clock.tween(background, { alpha: 1 }, 700);
    game.clock.after(800, () => game.screens.start('loading'));
  }
}
