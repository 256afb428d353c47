import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { setInPopup, setMapDraggable } from '../ui/popUps/popUpMode';
import { addTapHint } from '../ui/popUps/tapAnywhere';

export const priority = 131;

interface Look {
  /** Covers the whole screen. */
  background: string;
  button: string;
  text: string;
}

/** Invites the player to sign in somewhere. A tap beside the button declines. Used once. */
export abstract class SignInOffer {
  /** The offer has closed, whatever came of it. */
  readonly onCancel = new Signal<[SignInOffer]>();
  protected game!: Game;
  protected group!: Group;
  protected button!: Picture;
  private hint!: Group;
  private locksMap = false;
  private entersPopUpMode = false;

  /** Signs in, after a press on the button. */
  protected abstract accept(): Promise<void>;

  protected open(game: Game, draggable: number, { background, button, text }: Look): void {
    this.game = game;
    this.locksMap = draggable === 1;
    this.entersPopUpMode = !game.config.global.inPopUp;
    if (this.entersPopUpMode) setInPopup(game, true);
    if (this.locksMap) setMapDraggable(game, false);
    game.sounds.play('show_popup_audio');

    const parent = new Group({ parent: game.hud });
    this.group = parent;
    const picture = new Picture(background, { ...centred(game, 512, 288), anchor: 0.5, parent });
    pressable(picture, { priority }).onDown.add(() => this.cancel());
    new Label(text, { ...centred(game, 512, 400), size: 28, fill: Color.ORVIA_BLACK, wrap: 600, anchor: 0.5, parent });
    this.button = addButton(game, button, { ...centred(game, 512, 472), priority, parent, onPress: () => void this.accept() });
    this.hint = addTapHint(game, parent, 'Tap anywhere to cancel');
  }

  /** False while an answer is awaited. */
  protected get can_close(): boolean {
    return this.hint.visible;
  }

  protected set can_close(can_close: boolean) {
    this.hint.visible = can_close;
  }

  cancel(): void {
    if (!this.can_close) return;
    if (this.entersPopUpMode) setInPopup(this.game, false);
    if (this.locksMap) setMapDraggable(this.game, true);
    this.game.sounds.play('button_clicked_audio');
    this.destroy();
    this.onCancel.dispatch(this);
    this.onCancel.dispose();
  }

  /** Takes the offer down without a word. */
  destroy(): void {
    this.group.destroy();
  }
}
