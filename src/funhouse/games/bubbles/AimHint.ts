/*
 * Shows the player how to aim by swinging the cannon between -12 and 12 degrees until `hide` is
 * called. The destroyed finger is the only mark that the hint is over, and while it is shown the
 * shooter leaves the cannon's angle to the tween.
 */
import type { Container } from 'pixi.js';
import type { Running } from '../../../engine/Clock';
import type { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';
import { playForever } from '../../../ui/playForever';
import type { Cannon } from './Cannon';

const swing = 12;

/** Before the first press a finger swings the cannon to and fro. */
export class AimHint {
  private readonly finger: Picture;
  private readonly swinging: Running;

  constructor(
    game: Game,
    private readonly cannon: Cannon,
    parent: Container,
  ) {
    const place = { x: game.game_width / 2 + 3, y: game.game_height / 2, anchor: 0.5, parent };
    this.finger = playForever('bubble_shooter_finger', 10, place);
    cannon.angle = -swing;
    const forever = { ease: 'Cubic.InOut', yoyo: true, repeat: Number.POSITIVE_INFINITY } as const;
    this.swinging = game.clock.tween<Cannon>(cannon, { angle: swing }, 1016, forever);
    cannon.charge();
  }

  get isShown(): boolean {
    return !this.finger.destroyed;
  }

  /**
   * Every press calls this, so later calls must end at the check and not release the cannon again.
   */
  hide(): void {
    if (!this.isShown) return;
    this.finger.destroy();
    this.swinging.stop();
    this.cannon.release();
  }
}
