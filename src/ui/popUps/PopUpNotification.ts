/*
 * Shows a message on a panel that springs open and removes it at the first press. It is drawn in a
 * plain Group, so it sets the pop-up and map modes itself and restores them before its listeners
 * are told.
 */
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { Color } from '../enums';
import { celebrate } from './celebrate';
import { setInPopup, setMapDraggable } from './popUpMode';
import { springOpen } from './springOpen';
import { addTapHint, catchPresses } from './tapAnywhere';

/** A message that goes at a tap, used once. */
export class PopUpNotification {
  readonly closePopup = new Signal<[PopUpNotification]>();
  popup!: Picture;
  popup_text!: Label;

  show(text: string, game: Game, draggable = 1, constructionCompleted = false): void {
    // Remembered so that a message over another pop-up doesn't end the pop-up mode of the one
    // below.
    const alreadyInPopUp = game.config.global.inPopUp;
    setInPopup(game, true);
    if (draggable === 1) setMapDraggable(game, false);
    game.sounds.play('show_popup_audio');

    const parent = new Group({ parent: game.hud });
    // A group of its own, so that only the panel springs open and the hint and the celebration
    // stay out of it.
    const panel = new Group({ parent });
    const { x, y } = centred(game, 512, 288);
    this.popup = new Picture('pop_up_notification_popup', { x, y, anchor: 0.5, parent: panel });
    const style = { size: 24, fill: Color.ORVIA_BLACK, wrap: 360, anchor: 0.5 };
    this.popup_text = new Label(text, { ...style, x, y: y + 10, parent: panel }).fitInto(360, 170);
    springOpen(game, panel);
    addTapHint(game, parent);
    if (constructionCompleted) celebrate(game, parent);

    catchPresses(game, this.popup, 130).onDown.addOnce(() => {
      game.sounds.play('button_clicked_audio');
      parent.destroy();
      // Only a message that stopped the map lets it go again. The modes are restored before the
      // dispatch, so a listener that opens the next pop-up doesn't have its settings overwritten.
      if (draggable === 1) setMapDraggable(game, true);
      if (!alreadyInPopUp) setInPopup(game, false);
      this.closePopup.dispatch(this);
      this.closePopup.dispose();
    });
  }
}
