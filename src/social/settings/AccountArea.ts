/*
 * Shows one of three states: connected with a logout button, not connected with a connect button,
 * or a passing line without a button. Each change goes through update, which builds the contents
 * anew from the record. While a logout runs, isBusy keeps the settings panel from closing.
 */
import { decimate } from '../../engine/decimate';
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { ask } from '../../ui/popUps/ask';
import { tell } from '../../ui/popUps/tell';
import { connect } from '../connect';
import { forgetPhoto } from '../profile/photo';

const unable = 'Unable to log out from facebook, please check your internet connection.';

/** Signs the player in to the social network and out of it. */
export class AccountArea extends Group {
  /** An answer is awaited: the settings stay open. */
  isBusy = false;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.update();
  }

  private update(line?: string): void {
    // Connecting and logging out answer later, when the settings may be gone.
    if (this.destroyed) return;
    const { game } = this;
    const { facebook_user_id, global } = game.config;
    decimate(this.children);
    const text = line ?? (facebook_user_id ? `Connected as ${global.your_name}` : '');
    new Label(text, { y: -40, size: 20, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this }).fitInto(270);
    // With no button there, a second logout can't be started while the first is under way.
    if (line) return;
    if (facebook_user_id) addButton(game, 'settings_panel_btn_logout', { parent: this, onPress: () => this.askToLeave() });
    else addButton(game, 'settings_panel_btn_connect', { parent: this, onPress: () => connect(game, () => this.update()) });
  }

  private askToLeave(): void {
    const { game } = this;
    // Checked before the question, so that nobody confirms a logout that can't reach the network.
    if (!game.shell.network.online) {
      tell(game, unable);
      return;
    }
    ask(game, 'Are you sure you want to log out from Facebook?', () => void this.logOut());
  }

  /** Who could not be signed out is still signed in, and hears so. */
  private async logOut(): Promise<void> {
    const { game } = this;
    this.isBusy = true;
    this.update('Logging out...');
    const isOut = await game.signIn.facebookLogout();
    // Awaited while still busy, so the photo is dealt with before the settings can close.
    if (isOut) await forgetPhoto(game);
    else tell(game, unable);
    this.isBusy = false;
    this.update();
  }
}
