import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import type { SocialLogin } from '../platform/AppShell';
import { answerWithin } from '../platform/answerWithin';
import { overlook } from '../record';
import { Color } from '../ui/enums';
import { tell } from '../ui/popUps/tell';
import { networkPatience, permissions, type SocialProfile } from './network';
import { isNameAllowed, longestName } from './profile/playerName';
import { SignInOffer } from './SignInOffer';
import { takePortrait } from './takePortrait';

/** For so many milliseconds the start looks for her progress before she may go on without it. */
const longestWait = 10_000;

const profileRequest = '/me?fields=id,name,email,picture.type(large),first_name,last_name,friends';

/** Offers to sign in to the social network, and takes the player's name and picture from there. */
export class PopUpFacebookConnect extends SignInOffer {
  /** The player is signed in. Outside the start of the game the offer then closes, and says so too. */
  readonly onConnect = new Signal<[PopUpFacebookConnect]>();
  private status!: Label;

  show(game: Game): void {
    const hasReward = game.screens.key !== 'splash' && !game.config.global.facebook_reward;
    const text = hasReward
      ? "Play on multiple devices, visit friends'\nvalleys and get 100"
      : 'Play on multiple devices and\nget an attendance reward!';
    this.open(game, { background: 'popup_facebook_connect_bg_no_reward', button: 'popup_facebook_btn_connect', text });
    const parent = this.group;
    if (hasReward) new Picture('popup_facebook_reward', { ...centred(game, 640, 398), anchor: 0.5, parent });
    this.status = new Label('', { ...centred(game, 512, 458), size: 22, fill: Color.ORVIA_BLACK, wrap: 437, anchor: 0.5, parent });
  }

  protected async accept(): Promise<void> {
    const { game } = this;
    const { config, saveGameManager, shell } = game;
    this.say('Logging in...');
    this.can_close = false;
    if (!shell.network.online) {
      tell(game, "Sorry, we can't connect you with Facebook. Check your internet connection.", () => this.close());
      return;
    }
    const login = await this.logIn();
    const id = login?.authResponse?.userID;
    if (!id || id === '0') {
      this.can_close = true;
      if (login) this.say("Can't connect to Facebook");
      else this.askAgain();
      return;
    }
    config.facebook_user_id = id;
    saveGameManager.saveGame();
    const profile = shell.social && (await answerWithin(networkPatience, shell.social.request<SocialProfile>(profileRequest, permissions)));
    // Also who is known by her id alone is signed in.
    await this.takeProfile(profile ?? {});
  }

  /** Undefined when the player refuses. */
  private async logIn(): Promise<SocialLogin | undefined> {
    const { social } = this.game.shell;
    const login = social && (await answerWithin(networkPatience, social.loginStatus()));
    if (!login) return { status: 'unknown' };
    return login.status === 'connected' ? login : social.login(permissions).catch(() => undefined);
  }

  private async takeProfile({ first_name, email, picture }: SocialProfile): Promise<void> {
    const { global } = this.game.config;
    if (first_name && first_name.length <= longestName && isNameAllowed(first_name)) global.your_name = first_name;
    // To sign in is no deed that could be lost with one of her saves.
    overlook(this.game.config);
    if (email) global.user_email = email;
    const isStarting = this.game.screens.key === 'splash';
    const url = picture?.data?.url;
    if (!isStarting && url) {
      this.say('Downloading profile picture...');
      await takePortrait(this.game, url);
    }
    this.onConnect.dispatch(this);
    this.onConnect.dispose();
    // The start goes on behind the offer and leaves it with its screen. Nobody has to wait for a slow server.
    if (isStarting) this.game.clock.after(longestWait, () => this.letGo());
    else this.close();
  }

  private close(): void {
    this.letGo();
    this.cancel();
  }

  private letGo(): void {
    if (!this.group.destroyed) this.can_close = true;
  }

  /** Puts a word in the button's place. */
  private say(text: string): void {
    this.button.visible = false;
    this.status.text = text;
  }

  private askAgain(): void {
    this.say('');
    this.button.visible = true;
  }
}
