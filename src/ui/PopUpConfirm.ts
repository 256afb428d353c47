/*
 * Shows a question on the HUD and reports the answer through one of two signals. `show` takes the
 * map and, if needed, pop-up mode; a button gives the mode back, dispatches its signal and then
 * calls `closePopUp`, which frees the map and removes everything. Listeners have to be added
 * before an answer, as closing disposes both signals.
 */
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { pressable } from '../engine/Pressable';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { addButton } from './addButton';
import { colours } from './colours';
import { setInPopup, setMapDraggable } from './popUpMode';

/** A question with a Yes and a No button, used once. */
export class PopUpConfirm {
  readonly answerYes = new Signal<[PopUpConfirm]>();
  readonly answerNo = new Signal<[PopUpConfirm]>();
  /**
   * Set only while the question is up, which is how the other methods know whether there is
   * anything to act on.
   */
  private group?: Group;
  private locksMap = true;
  private game?: Game;

  /** With `mustYes` the No button is there but does nothing. */
  show(text: string, game: Game, draggable = 1, mustYes = false): void {
    this.game = game;
    this.locksMap = draggable === 1;
    // Over another pop-up the mode is already on. It then belongs to that one and is left on after
    // the answer.
    const entersPopUpMode = !game.config.global.inPopUp;
    if (entersPopUpMode) setInPopup(game, true);
    if (this.locksMap) setMapDraggable(game, false);

    const answer = (signal: Signal<[PopUpConfirm]>) => () => {
      if (entersPopUpMode) setInPopup(game, false);
      // Must come before `closePopUp`, which disposes the signal. A listener may close the
      // question itself, as the second call then returns early.
      signal.dispatch(this);
      this.closePopUp();
    };
    const group = new Group({ parent: game.hud });
    this.group = group;
    new Picture('pop_up_confirm_bg', { ...centred(game, 512, 288), anchor: 0.5, parent: group });
    const style = { size: 22, fill: colours.ink, wrap: 380, anchor: 0.5 };
    new Label(text, { ...style, ...centred(game, 512, 276), parent: group });
    addButton(game, 'pop_up_confirm_btn_yes', { ...centred(game, 403, 363), parent: group, onPress: answer(this.answerYes) });
    const refuse = mustYes ? () => {} : answer(this.answerNo);
    addButton(game, 'pop_up_confirm_btn_no', { ...centred(game, 621, 363), parent: group, onPress: refuse });
    this.setPriorityIDs(123);
  }

  /** Raises the question above a panel of higher priority. */
  setPriorityIDs(priority: number): void {
    // Relies on the order in which `show` adds the children: panel, text, buttons. The text is
    // skipped.
    const [panel, , ...buttons] = this.group?.children ?? [];
    for (const node of [panel, ...buttons]) if (node) pressable(node, { priority });
  }

  /** Takes the question down without an answer. */
  closePopUp(): void {
    if (!this.game || !this.group) return;
    if (this.locksMap) setMapDraggable(this.game, true);
    this.answerYes.dispose();
    this.answerNo.dispose();
    this.group.destroy();
    this.group = undefined;
  }
}
