/*
 * Shows a short text on a panel that springs open, with a hint below. The first press plays a
 * sound, destroys the layer and then calls `onEnd`.
 */
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { Color } from '../enums';
import { celebrate } from './celebrate';
import { PopUpLayer } from './PopUpLayer';
import { springOpen } from './springOpen';
import { addTapHint, catchPresses } from './tapAnywhere';

/** Tells the player something in a few words; a tap sends them away. */
export function tell(game: Game, text: string, onEnd?: () => void, { celebrates = false } = {}): void {
  game.sounds.play('show_popup_audio');
  const parent = new PopUpLayer(game);
  // The panel is a group of its own because `springOpen` scales and fades all it is given; the
  // hint and the burst stay out of that.
  const panel = new Group({ parent });
  const { x, y } = centred(game, 512, 288);
  const background = new Picture('pop_up_notification_popup', { x, y, anchor: 0.5, parent: panel });
  const style = { size: 30, fill: Color.ORVIA_BLACK, wrap: 360, anchor: 0.5 };
  new Label(text, { ...style, x, y: y + 4, parent: panel }).fitInto(360, 150);
  springOpen(game, panel);
  addTapHint(game, parent);
  if (celebrates) celebrate(game, parent);

  catchPresses(game, background).onDown.addOnce(() => {
    game.sounds.play('button_clicked_audio');
    // The layer goes first, so that `onEnd` can open the next pop-up without this one behind it.
    parent.destroy();
    onEnd?.();
  });
}
