import { GameState } from '../GameState';
import { assetSets } from '../loading/sets';

/** The second screen: it loads what the start and its pop-ups need. Meanwhile the page itself shows the splash pictures. */
export class Loading extends GameState {
  override preload(): void {
    const { load, shell } = this.game;
    load.add([...assetSets.splash, ...assetSets.boot]);
    if (shell.device.kind === 'ios') load.add(assetSets.bootOnIos);
  }

  override create(): void {
    this.game.screens.start('splash');
  }

  override shutdown(): void {
    document.getElementById('splash')?.remove();
  }
}
