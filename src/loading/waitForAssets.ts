import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { connectionLost, pleaseWait } from './LoadingFrame';

/** Goes on when none of these assets is still to come in the background: at once, unless the line is slow. */
export function waitForAssets(game: Game, assets: readonly Pick<AssetEntry, 'key'>[], onEnd: () => void): void {
  const { clock, load, packages } = game;
  const areComing = () => assets.some(({ key }) => load.isComing(key));
  if (!areComing()) {
    onEnd();
    return;
  }
  const veil = new LoaderAnimation(game);
  veil.show(pleaseWait);
  const look = clock.every(200, () => {
    if (packages?.isCutOff) veil.show(connectionLost);
    if (areComing()) return;
    look.stop();
    veil.destroy();
    onEnd();
  });
}
