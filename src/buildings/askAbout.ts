import type { Game } from '../Game';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import type { Work } from './Works';

/** Asks something about a construction; when that ends, so does the question. */
export function askAbout(game: Game, work: Work, question: string, onYes: () => void): void {
  const { ended } = game.works;
  const popUp = new PopUpConfirm();
  const onEnd = ({ id }: Work) => id === work.id && popUp.closePopUp();
  popUp.answerYes.addOnce(onYes);
  popUp.show(question, game);
  ended.add(onEnd);
  popUp.popup_group.once('destroyed', () => ended.remove(onEnd));
}
