import type { Game } from '../Game';
import { SignInOffer } from './SignInOffer';

/** Offers to sign in with Apple, which gives the game the player's e-mail address. */
export class PopUpAppleConnect extends SignInOffer {
  show(text: string, game: Game): void {
    this.open(game, { background: 'sign_in_apple_popup_bg', button: 'sign_in_apple', text });
  }

  protected async accept(): Promise<void> {
    const { config, shell } = this.game;
    this.can_close = false;
    this.button.visible = false;
    // A player who refuses has said all that there is to say.
    await shell.appleSignIn?.signIn().catch(() => undefined);
    if (shell.appleSignIn?.email) config.global.user_email = shell.appleSignIn.email;
    this.can_close = true;
    this.cancel();
  }
}
