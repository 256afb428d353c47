import type { Ease } from '../engine/Clock';
import { Group } from '../engine/Group';
import type { Game, ScreenKey } from '../Game';
import { addCurtain } from './curtain';

const lock = 'curtain';

/** Two panels that slide apart over a new screen, and together over one that ends. */
export class TransitionSlide {
  game!: Game;
  private group?: Group;

  create(curtain = false): void {
    // The screen is on its way out before it was seen.
    if (this.group && !this.group.destroyed) return;
    this.fadeOut(curtain || this.game.fromMemoryRoom);
  }

  /** Uncovers the screen; `curtain` shows the one of the memory room. */
  fadeOut(curtain: boolean): void {
    const { game } = this;
    this.slide(curtain, 'apart', { milliseconds: 800, ease: 'Exponential.In' }, () => {
      game.fromMemoryRoom = false;
      this.clearObject();
    });
  }

  /** Covers the screen, then starts the next one. */
  fadeIn(stateKey: ScreenKey, curtain = false): void {
    this.slide(curtain, 'together', { milliseconds: 400, ease: 'Exponential.Out' }, () => this.game.screens.start(stateKey));
  }

  clearObject(): void {
    this.group?.destroy();
  }

  private slide(
    curtain: boolean,
    direction: 'apart' | 'together',
    { milliseconds, ease }: { milliseconds: number; ease: Ease },
    onEnd: () => void,
  ): void {
    const { clock, game_width, hud, input } = this.game;
    const middle = game_width / 2;
    this.clearObject();
    input.lock(lock);
    const parent = new Group({ parent: hud });
    this.group = parent;
    const [left, right] = addCurtain(this.game, parent, curtain);
    const move = (half: typeof left, edge: number, onEnd?: () => void) => {
      const [from, to] = direction === 'apart' ? [middle, edge] : [edge, middle];
      half.x = from;
      clock.tween(half, { x: to }, milliseconds, { ease, onEnd });
    };
    move(left, 0);
    move(right, game_width, () => {
      input.unlock(lock);
      onEnd();
    });
  }
}
