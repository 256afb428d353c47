import { Texture } from 'pixi.js';
import type { Ease } from '../engine/Clock';
import { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game, ScreenKey } from '../Game';

const lock = 'curtain';
/** The cloth between all other screens: black velvet, of which only the folds catch some light. */
const velvet = 0x585a90;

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
    const { cache, clock, game_width, hud, input } = this.game;
    const cloth = cache.has('left_curtain')
      ? { picture: 'left_curtain', tint: curtain ? 0xffffff : velvet }
      : { picture: Texture.WHITE, tint: 0x000000 };
    const middle = game_width / 2;
    this.clearObject();
    input.lock(lock);
    const parent = new Group({ parent: hud });
    this.group = parent;
    const look = { anchor: { x: 1, y: 0 }, width: 700, height: 640, tint: cloth.tint, parent };
    const move = (edge: number, onEnd?: () => void) => {
      const [from, to] = direction === 'apart' ? [middle, edge] : [edge, middle];
      const panel = new Picture(cloth.picture, { ...look, x: from });
      clock.tween(panel, { x: to }, milliseconds, { ease, onEnd });
      return panel;
    };
    move(0);
    const right = move(game_width, () => {
      input.unlock(lock);
      onEnd();
    });
    right.scale.x *= -1;
  }
}
