import type { Game } from '../Game';
import { ScoreManager } from './ScoreManager';

/**
 * Gives the game a score manager for the record that it holds now.
 * The listener stays the same one, ahead of all others, so that every find counts once and before the combo grows.
 */
export function keepScore(game: Game): void {
  game.scoreManager = new ScoreManager(game);
  game.onItemFound.add(countFind, game);
  game.onClueFound.add(countFind, game);
}

function countFind(this: Game): void {
  this.scoreManager.itemFound();
}
