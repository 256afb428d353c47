import type { Game } from '../../Game';
import { answerWithin } from '../../platform/answerWithin';
import { restart } from '../../platform/restart';
import { forgetPhoto } from '../profile/photo';

/** For the farewell of the social network. */
const patience = 3000;
const toRead = 1000;

/** Deletes everything there is about the player, and ends the game. False when the server doesn't: then all stays as it is. */
export async function deleteAll(game: Game): Promise<boolean> {
  const { account, config, pageTimers, shell } = game;
  try {
    await account.deleteAllData(config.user_id, config.device_id);
  } catch {
    return false;
  }
  shell.notifications?.cancelAll();
  await forgetPhoto(game);
  if (shell.social && config.facebook_user_id) await answerWithin(patience, shell.social.logout());
  pageTimers.after(toRead, game, () => {
    window.onbeforeunload = null;
    if (shell.app.exit) shell.app.exit();
    else restart();
  });
  return true;
}
