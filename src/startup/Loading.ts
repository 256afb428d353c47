import { Group } from '../engine/Group';
import { GameState } from '../GameState';
import { addSplashPictures } from '../loading/LoadingFrame';
import { assetSets } from '../loading/sets';

/** The second screen: it loads what the start and its pop-ups need. */
export class Loading extends GameState {
  override preload(): void {
    const { hud, load, shell } = this.game;
    addSplashPictures(this.game, new Group({ parent: hud }));
    load.add(assetSets.boot);
    if (shell.device.kind === 'ios') load.add(assetSets.bootOnIos);
  }

  override create(): void {
    this.game.screens.start('splash');
  }
}
