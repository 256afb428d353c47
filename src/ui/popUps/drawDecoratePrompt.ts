/*
 * Draws a panel, a text, Orvia and one button on a new pop-up layer and gives the layer back. All
 * places count from the middle of the screen, so the parts keep together at any size.
 */
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { addOrvia } from '../addOrvia';
import { Color } from '../enums';
import { PopUpLayer } from './PopUpLayer';

interface Prompt {
  panel: string;
  text: string;
  onDecorate: () => void;
}

/** Orvia, her words and the button that leads to the valley. */
export function drawDecoratePrompt(game: Game, { panel, text, onDecorate }: Prompt): PopUpLayer {
  const { game_width, game_height } = game;
  const middle = { x: game_width / 2, y: game_height / 2 };
  const parent = new PopUpLayer(game);
  new Picture(panel, { ...middle, anchor: 0.5, parent });
  const style = { size: 26, lineHeight: 28, fill: Color.ORVIA_BLACK, wrap: 360, anchor: 0.5 };
  new Label(text, { ...style, x: middle.x, y: middle.y + 94, parent });
  addOrvia(game, middle.x - 360, parent);
  const button = { x: middle.x, y: middle.y + 167, parent };
  // A press only calls `onDecorate`. Nothing here takes the layer down, so the caller must destroy
  // it, as `PopupGoToValley` does in its handler.
  addButton(game, 'pop_up_confirm_btn_decorate', { ...button, onPress: onDecorate });
  return parent;
}
