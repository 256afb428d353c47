/*
 * Shows the game's avatars in a grid and, to a player with a Facebook id, a switch for her photo.
 * Choosing an avatar or successfully turning the switch writes to `config.global` and ends in
 * `leave`, as does the cross. Turning the photo on first has to wait for `findPhoto`; until then
 * `isWaiting` blocks the avatars and the switch, but not the cross.
 */
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { rows } from '../../record';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { PopUpLayer } from '../../ui/popUps/PopUpLayer';
import { tell } from '../../ui/popUps/tell';
import { findPhoto, showsPhoto } from './photo';

const columns = [-323, -107, 107, 323];
const lines = [-59, 135];

/** Lets the player choose how others see her: one of the game's pictures, or her photo. `onClose` runs whatever she does. */
export class AvatarChooser extends PopUpLayer {
  /** A photo is on its way. */
  private isWaiting = false;

  constructor(
    game: Game,
    private readonly onClose: () => void,
  ) {
    super(game);
    const { config, game_width, game_height } = game;
    const { avatars, your_avatar } = config.global;
    const panel = new Picture('score_box_popup_choose_avatar', { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: this });
    new Label('Choose Avatar', { y: -206, size: 36, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: panel });
    addButton(game, 'btn_cancel2', { x: 441, y: -246, parent: panel, onPress: () => this.leave() });
    for (const [at, { idx, stars_needed }] of rows(avatars).entries()) {
      const place = { x: columns[at % 4], y: lines[Math.floor(at / 4)], parent: panel };
      // Having exactly the needed stars is enough to unlock an avatar.
      if (stars_needed > config.stars) this.addLocked(idx, stars_needed, place);
      else addButton(game, `score_box_avatar${idx}`, { ...place, onPress: () => this.choose(idx) });
      if (idx === your_avatar) {
        new Picture('pop_up_special_icon_collected', { x: place.x! + 68, y: place.y! - 68, anchor: 0.5, parent: panel });
      }
    }
    if (config.facebook_user_id) this.addPhotoSwitch(panel);
  }

  private addLocked(idx: number, needed: number, place: { x?: number; y?: number; parent: Picture }): void {
    const avatar = new Picture(`score_box_avatar${idx}`, { ...place, anchor: 0.5 });
    // The parts hang on the avatar and are placed from its middle.
    const middle = { anchor: 0.5, parent: avatar };
    new Picture('score_box_avatar0', { ...middle, alpha: 0.9 });
    new Picture('score_box_locker', { ...middle, y: -48 });
    new Label('Stars to unlock', { ...middle, y: 27, size: 20, fill: Color.ORVIA_BROWN });
    new Picture('map_shop_star', { ...middle, x: -24, y: 57 });
    new Label(`${this.game.config.stars}/${needed}`, {
      x: -4,
      y: 59,
      size: 22,
      fill: Color.ORVIA_BROWN,
      anchor: { x: 0, y: 0.5 },
      parent: avatar,
    });
  }

  private choose(avatar: number): void {
    // Choosing would close the panel while the photo is still awaited, so the press is dropped.
    if (this.isWaiting) return;
    this.game.config.global.your_avatar = avatar;
    this.leave();
  }

  private addPhotoSwitch(parent: Picture): void {
    const { game } = this;
    const place = { x: -295, y: -206, parent };
    // The handler may name `button` because it runs only on a press, after the assignment.
    const button = addButton(game, showsPhoto(game) ? 'fb_pic_on' : 'fb_pic_off', { ...place, onPress: () => void this.turn(button) });
  }

  private async turn(button: Picture): Promise<void> {
    const { game } = this;
    const { global } = game.config;
    if (this.isWaiting) return;
    // Turning the photo off needs no network, so it happens at once.
    if (showsPhoto(game)) {
      global.usingFacebookPicture = false;
      this.leave();
      return;
    }
    this.isWaiting = true;
    pressable(button).enabled = false;
    button.alpha = 0.5;
    const isFound = await findPhoto(game);
    this.isWaiting = false;
    // The player has left by the cross, which has already saved and run `onClose`; the photo then
    // stays off.
    if (this.destroyed) return;
    pressable(button).enabled = true;
    button.alpha = 1;
    // The setting changes only once a photo is found. After a failure the panel stays open and the
    // switch can be pressed again.
    if (isFound) {
      global.usingFacebookPicture = true;
      this.leave();
    } else tell(game, 'Sorry, we could not get your picture. Check your internet connection.');
  }

  /**
   * `onClose` comes last, when the choice is in the record and the panel is gone.
   */
  private leave(): void {
    this.game.saveGameManager.saveGame();
    this.destroy();
    this.onClose();
  }
}
