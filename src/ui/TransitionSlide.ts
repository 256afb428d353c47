import { Texture } from 'pixi.js';
import { Group } from '../engine/Group';
import { Picture } from '../engine/Picture';
import type { Game, ScreenKey } from '../Game';

const panel = { width: 700, height: 640 };
const lock = 'curtain';

/** Two panels that slide apart over a new screen, and together over one that ends. */
export class TransitionSlide {
  game!: Game;
  private group?: Group;

  create(curtain = false): void {
    this.fadeOut(curtain || this.game.fromMemoryRoom);
  }

  /** Uncovers the screen. */
  fadeOut(curtain: boolean): void {
    const { game } = this;
    game.input.lock(lock);
    this.slide(curtain, { from: game.game_width / 2, left: 0, right: game.game_width }, 800, 'Exponential.In', () => {
      game.input.unlock(lock);
      game.fromMemoryRoom = false;
    });
  }

  /** Covers the screen, then starts the next one. */
  fadeIn(stateKey: ScreenKey, curtain = false): void {
    const { game } = this;
    const middle = game.game_width / 2;
    game.input.lock(lock);
    this.slide(curtain, { left: middle, right: middle }, 400, 'Exponential.Out', () => {
      game.input.unlock(lock);
      game.screens.start(stateKey);
    });
  }

  clearObject(): void {
    this.group?.destroy();
  }

  private slide(
    curtain: boolean,
    { from, left, right }: { from?: number; left: number; right: number },
    milliseconds: number,
    ease: 'Exponential.In' | 'Exponential.Out',
    onEnd: () => void,
  ): void {
    const { clock, game_width, hud } = this.game;
    this.clearObject();
    this.group = new Group({ parent: hud });
    const look = { anchor: { x: 1, y: 0 }, ...panel, tint: curtain ? 0xffffff : 0x000000, parent: this.group };
    const picture = curtain ? 'left_curtain' : Texture.WHITE;
    const leftPanel = new Picture(picture, { ...look, x: from ?? 0 });
    const rightPanel = new Picture(picture, { ...look, x: from ?? game_width });
    rightPanel.scale.x *= -1;
    clock.tween(leftPanel, { x: left }, milliseconds, { ease });
    clock.tween(rightPanel, { x: right }, milliseconds, { ease, onEnd });
  }
}
