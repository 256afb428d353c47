import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { tell } from '../ui/popUps/tell';
import { connectionLost, pleaseWait } from './LoadingFrame';

/**
 * Goes on when none of these assets is still to come in the background: at once, unless the line is slow.
 * Where the player can do without, a lost connection leads her back.
 */
export function waitForAssets(game: Game, assets: readonly AssetEntry[], onEnd: () => void, onTurnBack?: () => void): void {
  const { clock, load, packages } = game;
  void load.addLater(assets); // now they go first, and what has failed gets another chance
  const areComing = () => assets.some(({ key }) => load.isComing(key));
  if (!areComing()) {
    onEnd();
    return;
  }
  const veil = new LoaderAnimation(game);
  veil.show(pleaseWait);
  const leave = (next: () => void) => {
    look.stop();
    veil.destroy();
    next();
  };
  const look = clock.every(100, () => {
    if (!areComing()) leave(onEnd);
    else if (packages?.isCutOff && onTurnBack) leave(() => tell(game, connectionLost, onTurnBack));
    else veil.show(packages?.isCutOff ? connectionLost : pleaseWait);
  });
}
