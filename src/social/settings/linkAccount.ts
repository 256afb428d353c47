import type { Game } from '../../Game';
import { deliverLetter, letters, unread } from '../../record/mail';
import { PopUpGameSync } from '../PopUpGameSync';

/** Joins the player's account with the social id that she has just signed in with. If that has another save, she chooses one. */
export async function linkAccount(game: Game): Promise<void> {
  const { config, saveGameManager, syncApiManager, updateNotification } = game;
  const { showGameSync } = syncApiManager;
  deliverLetter(config, letters.thanksForConnecting, Date.now());
  saveGameManager.saveGame();
  updateNotification.dispatch(unread(config));
  showGameSync.addOnce((own, other) => new PopUpGameSync().show('', own, other, game), game);
  await syncApiManager.updateUser(config.facebook_user_id, config.user_id);
  showGameSync.removeAll(game);
}
