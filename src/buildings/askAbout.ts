import type { Container } from 'pixi.js';
import type { Game } from '../Game';
import { ask } from '../ui/popUps/ask';
import type { Work } from './Works';

/** Takes a pop-up about a construction down when that ends. */
export function closeWith(game: Game, { id }: Work, popUp: Container): void {
  game.works.ended.addUntilGone((work) => work.id === id && popUp.destroy(), popUp);
}

export function askAbout(game: Game, work: Work, question: string, onYes: () => void): void {
  closeWith(game, work, ask(game, question, onYes));
}
