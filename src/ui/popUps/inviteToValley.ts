/*
 * Builds a prompt on its own pop-up layer with a button that accepts and, if `canStay` is set, a
 * second one that declines. Either way the layer is destroyed here, so the caller has nothing to
 * clean up.
 */
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { addOrvia } from '../addOrvia';
import { Color } from '../enums';
import { PopUpLayer } from './PopUpLayer';

/** Orvia asks the player over to the valley. Unless she `canStay`, there is no other way on. */
export function inviteToValley(game: Game, text: string, onYes: () => void, { canStay = false } = {}): void {
  const { game_width, game_height } = game;
  const middle = { x: game_width / 2, y: game_height / 2 };
  const parent = new PopUpLayer(game);
  new Picture(canStay ? 'pop_up_confirm_popup' : 'pop_up_go_to_valley_popup', { ...middle, anchor: 0.5, parent });
  const style = { size: 26, lineHeight: 28, fill: Color.ORVIA_BLACK, wrap: 360, anchor: 0.5 };
  new Label(text, { ...style, x: middle.x, y: middle.y + 94, parent });
  addOrvia(game, middle.x - 360, parent);
  const close = () => parent.destroy();
  // `onYes` runs while the prompt is still there; if it throws, the prompt stays.
  const go = () => {
    onYes();
    close();
  };
  addButton(game, 'pop_up_confirm_btn_decorate', { x: middle.x, y: middle.y + 167, parent, onPress: go });
  // Declining only takes the prompt down: the caller isn't told.
  if (canStay) addButton(game, 'btn_cancel', { ...centred(game, 768, 94), parent, onPress: close });
}
