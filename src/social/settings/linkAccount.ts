import type { Game } from '../../Game';
import { deliverLetter, letters, unread } from '../../record/mail';
import type { ServerDeviceRecord } from '../../sync/ServerDeviceRecord';
import { askWhichSave } from '../askWhichSave';

/** Until the server is asked again when it could not be reached. */
const pause = 30_000;

/** Joins the player's account with the social id that she has just signed in with. If that has another save, she chooses one. */
export async function linkAccount(game: Game): Promise<void> {
  const { config, saveGameManager, updateNotification } = game;
  const isThanked = deliverLetter(config, letters.thanksForConnecting, Date.now());
  saveGameManager.saveGame();
  updateNotification.dispatch(unread(config));
  if (isThanked) game.show.thanksInMailbox();
  await link(game);
}

/** Without the link no friend finds her, so it is made as soon as the server is there, whatever she is doing then. */
async function link(game: Game): Promise<void> {
  const { pageTimers, screens, signIn, socialTools } = game;
  const { showGameSync } = signIn;
  const { facebook_user_id } = game.config;
  if (!facebook_user_id) return;
  const choose = (own: ServerDeviceRecord, other: ServerDeviceRecord) => {
    // Elsewhere it would interrupt her; the next start asks, too.
    if (screens.key !== 'map_build') return;
    game.attention.ask(() => {
      // She may have signed out before she could look.
      if (game.config.facebook_user_id === facebook_user_id) askWhichSave(game, own, other);
    });
  };
  showGameSync.addOnce(choose, game);
  const isAnswered = await signIn.updateUser(facebook_user_id);
  showGameSync.removeAll(game);
  if (isAnswered) void socialTools.socialCheckVisits();
  else pageTimers.after(pause, game, () => link(game));
}
