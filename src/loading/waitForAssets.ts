import type { AssetEntry } from '../engine/AssetEntry';
import type { Game } from '../Game';
import { LoaderAnimation } from '../ui/popUps/LoaderAnimation';
import { connectionLost, pleaseWait } from './LoadingFrame';

/** Goes on when none of these assets is still to come in the background: at once, unless the line is slow. */
export function waitForAssets(game: Game, assets: readonly AssetEntry[], onEnd: () => void): void {
  const { clock, load, packages } = game;
  void load.addLater(assets); // now they go first, and what has failed gets another chance
  const areComing = () => assets.some(({ key }) => load.isComing(key));
  if (!areComing()) {
    onEnd();
    return;
  }
  const veil = new LoaderAnimation(game);
  let told = '';
  const tell = (text: string) => {
    if (text !== told) veil.show(text);
    told = text;
  };
  tell(pleaseWait);
  const look = clock.every(200, () => tell(packages?.isCutOff ? connectionLost : pleaseWait));
  clock.when(
    () => !areComing(),
    () => {
      look.stop();
      veil.destroy();
      onEnd();
    },
  );
}
