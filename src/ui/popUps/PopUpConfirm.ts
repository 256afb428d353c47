/*
 * Draws a question in a PopUpLayer and reports the answer through one of two signals. Both buttons
 * lead to the same private step, which closes the layer, tells the listeners and then cleans up.
 */
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { PopUpLayer } from './PopUpLayer';
import { springOpen } from './springOpen';

/** A question with a Yes and a No button, used once. */
export class PopUpConfirm {
  readonly answerYes = new Signal<[PopUpConfirm]>();
  readonly answerNo = new Signal<[PopUpConfirm]>();
  popup_group!: PopUpLayer;

  /** With `mustYes` the No button is there but does nothing. */
  show(text: string, game: Game, mustYes = false): void {
    const parent = new PopUpLayer(game);
    this.popup_group = parent;
    new Picture('pop_up_confirm_bg', { ...centred(game, 512, 288), anchor: 0.5, parent });
    const style = { size: 27, fill: Color.ORVIA_BLACK, wrap: 380, anchor: 0.5 };
    new Label(text, { ...style, ...centred(game, 512, 269), parent }).fitInto(380, 110);
    const yes = () => this.answer(this.answerYes);
    const no = () => this.answer(this.answerNo);
    // Yes and No stand 109 to either side of the centre at 512.
    addButton(game, 'pop_up_confirm_btn_yes', { ...centred(game, 403, 363), parent, onPress: yes });
    const refusal = addButton(game, 'pop_up_confirm_btn_no', { ...centred(game, 621, 363), parent, onPress: no });
    if (mustYes) {
      pressable(refusal).enabled = false;
      refusal.alpha = 0.5;
    }
    springOpen(game, parent);
  }

  /** Takes the question down without an answer. */
  closePopUp(): void {
    // A listener may already have taken the question down during the dispatch; the second call
    // then ends here.
    if (this.popup_group.destroyed) return;
    this.answerYes.dispose();
    this.answerNo.dispose();
    this.popup_group.destroy();
  }

  /**
   * The order matters: the layer is closed first, so listeners no longer find this question among
   * the open pop-ups, and the signals are disposed of last, since they must still carry the
   * answer.
   */
  private answer(signal: Signal<[PopUpConfirm]>): void {
    this.popup_group.close();
    signal.dispatch(this);
    this.closePopUp();
  }
}
