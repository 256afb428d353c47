import type { Container } from 'pixi.js';
import type { Game } from '../Game';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import type { Work } from './Works';

/** Takes a pop-up about a construction down when that ends. */
export function closeWith(game: Game, { id }: Work, popUp: Container): void {
  game.works.ended.addUntilGone((work) => work.id === id && popUp.destroy(), popUp);
}

export function askAbout(game: Game, work: Work, question: string, onYes: () => void): void {
  const popUp = new PopUpConfirm();
  popUp.answerYes.addOnce(onYes);
  popUp.show(question, game);
  closeWith(game, work, popUp.popup_group);
}
