import type { Container } from 'pixi.js';
import { Group } from '../../engine/Group';
import { makeModal } from '../../engine/input/modals';
import { Pressable } from '../../engine/input/Pressable';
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
    for (const press of Pressable.all) if (isWithin(press.node, this)) press.enabled = false;
    this.game.popUps.remove(this);
  }
}

function isWithin(node: Container, holder: Container): boolean {
  for (let step: Container | null = node; step; step = step.parent) if (step === holder) return true;
  return false;
}
