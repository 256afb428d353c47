import type { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { Color } from '../ui/enums';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { addTapHint } from '../ui/popUps/tapAnywhere';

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

  /** Signs in, after a press on the button. */
  protected abstract accept(): Promise<void>;

  protected open(game: Game, { background, button, text }: Look): void {
    this.game = game;
    game.sounds.play('show_popup_audio');

    const parent = new PopUpLayer(game);
    this.group = parent;
    const picture = new Picture(background, { ...centred(game, 512, 288), anchor: 0.5, parent });
    pressable(picture).onDown.add(() => this.cancel());
    new Label(text, { ...centred(game, 512, 384), size: 28, fill: Color.ORVIA_BLACK, wrap: 600, anchor: 0.5, parent });
    this.button = addButton(game, button, { ...centred(game, 512, 458), parent, onPress: () => void this.accept() });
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
