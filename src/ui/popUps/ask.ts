import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { centred } from '../../engine/positions';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { PopUpLayer } from './PopUpLayer';
import { springOpen } from './springOpen';

/** Asks the player something that she answers with Yes or No. Whoever destroys what is given back takes the question down without an answer. */
export function ask(game: Game, question: string, onYes: () => void, onNo?: () => void): PopUpLayer {
  const parent = new PopUpLayer(game);
  new Picture('pop_up_confirm_bg', { ...centred(game, 512, 288), anchor: 0.5, parent });
  const style = { size: 27, fill: Color.ORVIA_BLACK, wrap: 380, anchor: 0.5 };
  new Label(question, { ...style, ...centred(game, 512, 269), parent }).fitInto(380, 110);
  const answer = (onAnswer?: () => void) => () => {
    parent.close();
    onAnswer?.();
    parent.destroy();
  };
  addButton(game, 'pop_up_confirm_btn_yes', { ...centred(game, 403, 363), parent, onPress: answer(onYes) });
  addButton(game, 'pop_up_confirm_btn_no', { ...centred(game, 621, 363), parent, onPress: answer(onNo) });
  springOpen(game, parent);
  return parent;
}
