import type { Game } from '../../Game';
import { PopUpConfirm } from './PopUpConfirm';

/** Asks the player something that she answers with Yes or No. The question is given back: it tells of a No, and can be taken down. */
export function ask(game: Game, question: string, onYes: () => void): PopUpConfirm {
  const popUp = new PopUpConfirm();
  popUp.answerYes.addOnce(onYes);
  popUp.show(question, game);
  return popUp;
}
