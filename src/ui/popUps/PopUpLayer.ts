import { Group } from '../../engine/Group';
import { disarm } from '../../engine/input/disarm';
import { makeModal } from '../../engine/input/modals';
import type { Game } from '../../Game';

/** What a pop-up is drawn in: nothing below it can be pressed and the map stands still, until it is closed or its screen ends. */
export class PopUpLayer extends Group {
  constructor(protected readonly game: Game) {
    super({ parent: game.hud });
    makeModal(this, true);
    game.popUps.add(this);
  }

  /** The player is done with it; it may still fade. */
  close(): void {
    makeModal(this, false);
    disarm(this);
    this.game.popUps.remove(this);
  }
}
