import type { Game } from '../Game';
import { PopUpFacebookConnect } from './PopUpFacebookConnect';
import { linkAccount } from './settings/linkAccount';

/** Offers to sign in to the social network while the game runs. Who does is known to the server by it from then on. */
export function connect(game: Game, onConnected: () => void): void {
  const offer = new PopUpFacebookConnect();
  offer.onConnect.addOnce(() => {
    void linkAccount(game);
    onConnected();
  });
  offer.show(game);
}
