import type { Game } from '../../Game';
import { askWhichSave } from '../../social/askWhichSave';
import { PopUpAppleConnect } from '../../social/PopUpAppleConnect';
import { PopUpFacebookConnect } from '../../social/PopUpFacebookConnect';
import { tell } from '../../ui/popUps/tell';

const notFound = 'Sorry, we could not look for your progress on other devices. You will be asked again at the next start.';

/** Takes up the save to play: the server's or the device's own, or the one that the player chooses when she has two. */
export async function findPlayer(game: Game, onQuestion: () => void): Promise<void> {
  const { loadGame, showConnectWithFacebook, showGameSync } = game.signIn;
  let signIn: PopUpFacebookConnect | undefined;
  let hasLooked: Promise<boolean> | undefined;
  await new Promise<void>((resolve) => {
    loadGame.add(resolve, game);
    showConnectWithFacebook.add(async () => {
      // Without a connection there is nothing to sign in to; the next start asks.
      if (!game.shell.network.online) return resolve();
      onQuestion();
      await offerAppleSignIn(game);
      if (!game.shell.social) return resolve();
      signIn = new PopUpFacebookConnect();
      signIn.onConnect.add(() => {
        hasLooked = game.signIn.updateUser(game.config.facebook_user_id);
      });
      signIn.onCancel.add(() => {
        // The next start looks again.
        hasLooked = undefined;
        resolve();
      });
      signIn.show(game);
    }, game);
    showGameSync.add((own, other) => {
      onQuestion();
      signIn?.destroy();
      askWhichSave(game, own, other);
    }, game);
    void game.signIn.checkIfDeviceExist();
  });
  // Later on these belong to the settings.
  for (const signal of [loadGame, showConnectWithFacebook, showGameSync]) signal.removeAll(game);
  if (!hasLooked || (await hasLooked)) return;
  signIn?.destroy();
  await new Promise<void>((resolve) => tell(game, notFound, resolve));
}

/** iOS players are asked once. */
async function offerAppleSignIn(game: Game): Promise<void> {
  const { global } = game.config;
  if (!game.shell.appleSignIn || global.signInWithApplePopUpAppeared) return;
  global.signInWithApplePopUpAppeared = true;
  await new Promise<void>((resolve) => {
    const popUp = new PopUpAppleConnect();
    popUp.onCancel.add(() => resolve());
    popUp.show('Receive regular email updates\n about the latest news', game);
  });
}
