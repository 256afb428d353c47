/*
 * Shows a message on the HUD until its panel is pressed, then hands back the map and pop-up mode
 * and tells the listeners of `closePopup`. Also supplies the hint strip for the bottom edge.
 */
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { pressable } from '../engine/Pressable';
import { centred } from '../engine/positions';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { colours } from './colours';
import { playOnce } from './playOnce';
import { setInPopup, setMapDraggable } from './popUpMode';

/** A message that goes at a tap, used once. */
export class PopUpNotification {
  readonly closePopup = new Signal<[PopUpNotification]>();

  show(text: string, game: Game, draggable = 1, constructionCompleted = false): void {
    // Read before the mode is switched on. If another pop-up had already set it, the tap leaves it
    // on for that one.
    const wasInPopUp = game.config.global.inPopUp;
    setInPopup(game, true);
    if (draggable === 1) setMapDraggable(game, false);
    game.sounds.play('show_popup_audio');

    const group = new Group({ parent: game.hud });
    const { x, y } = centred(game, 512, 288);
    const panel = new Picture('pop_up_notification_popup', { x, y, anchor: 0.5, parent: group });
    new Label(text, { x, y: y + 10, size: 24, fill: colours.ink, wrap: 360, anchor: 0.5, parent: group });
    addTapHint(game, group);
    if (constructionCompleted) {
      game.sounds.play('map_item_construction_completed_audio');
      playOnce('map_item_construction_completed', group, { x, y: y + 10 });
    }

    pressable(panel, { priority: 130 }).onDown.addOnce(() => {
      game.sounds.play('button_clicked_audio');
      group.destroy();
      if (draggable === 1) setMapDraggable(game, true);
      if (!wasInPopUp) setInPopup(game, false);
      // Comes after the map and the mode are restored, so a listener can show the next pop-up
      // without having its settings undone here. Disposing has to wait until the listeners have
      // been called.
      this.closePopup.dispatch(this);
      this.closePopup.dispose();
    });
  }
}

/** The strip along the bottom edge that tells how to go on. */
export function addTapHint(game: Game, parent: Group): Group {
  // The group's origin is the middle of the bottom edge, so the children's offsets go up from
  // there: the text sits 32 above it.
  const hint = new Group({ x: game.game_width / 2, y: game.game_height, parent });
  new Picture('transp_bottom', { anchor: { x: 0.5, y: 1 }, parent: hint });
  new Label('Tap anywhere to continue', { y: -32, size: 22, fill: colours.hint, anchor: 0.5, parent: hint });
  return hint;
}
