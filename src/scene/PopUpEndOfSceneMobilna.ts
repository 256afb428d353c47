import type { Game } from '../Game';
import type { InSequence } from './Sequencer';

/** Counts up what the player has reached in a scene, and leads on. */
export class PopUpEndOfSceneMobilna implements InSequence {
  game!: Game;

  startComponent(): void {
    this.game.screen?.getComponent('transition')?.fadeIn('level_select');
  }
}
