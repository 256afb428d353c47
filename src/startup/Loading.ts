import { GameState } from '../GameState';
import { assetSets } from '../loading/sets';

const pause = 3000;

/** The second screen: it loads what the start and its pop-ups need. Meanwhile the page itself shows the splash pictures. */
export class Loading extends GameState {
  override preload(): void {
    const { load, shell } = this.game;
    load.add([...assetSets.splash, ...assetSets.boot]);
    if (shell.device.kind === 'ios') load.add(assetSets.bootOnIos);
  }

  override create(): void {
    const { cache, clock, screens } = this.game;
    const hasTables = assetSets.boot.every(({ kind, key }) => kind !== 'json' || cache.has(key));
    if (hasTables) screens.start('splash');
    // Nothing goes without them. A server that is being renewed has them again in a moment.
    else clock.after(pause, () => screens.start('loading'));
  }
}
