import type { Game } from '../Game';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { connectionLost, pleaseWait } from './LoadingFrame';

/** Goes on when all assets that follow in the background are here: at once, unless the line is slow. */
export function waitForAssets(game: Game, onEnd: () => void): void {
  const { clock, load, packages } = game;
  if (!load.isFollowing) {
    onEnd();
    return;
  }
  const veil = new LoaderAnimation(game);
  veil.show(pleaseWait);
  const look = clock.every(200, () => {
    if (packages?.isCutOff) veil.show(connectionLost);
    if (load.isFollowing) return;
    look.stop();
    veil.destroy();
    onEnd();
  });
}
