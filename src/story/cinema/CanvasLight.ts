import type { Running } from '../../engine/Clock';
import type { Game } from '../../Game';

/** How a worn projector lamp burns, in per cent. */
const flickers = [0, -2, 0, -2, 0, -2, 0, -2, 2, -2, 1, -2, 0, -2];

/** The light in which the whole canvas is seen. The browser mixes it in, so the game itself draws no slower. Whoever uses it puts it out at the end of the screen. */
export class CanvasLight {
  private brightness = 100;
  private grey = 0;
  private running?: Running;

  constructor(private readonly game: Game) {}

  /** Changes the light step by step; then it flickers when asked to. */
  turnTo(
    light: { brightness?: number; grey?: number },
    milliseconds: number,
    { every, onEnd }: { every?: number; onEnd?: () => void } = {},
  ): void {
    this.running?.stop();
    const now = { brightness: this.brightness, grey: this.grey };
    this.running = this.game.clock.tween(now, light, milliseconds, {
      onUpdate: () => this.show(now.brightness, now.grey),
      onEnd: () => {
        if (every) this.flicker(every);
        onEnd?.();
      },
    });
  }

  /** The canvas is seen as it is. */
  putOut(): void {
    this.running?.stop();
    this.game.app.canvas.style.filter = '';
  }

  private flicker(every: number): void {
    const { brightness, grey } = this;
    let at = 0;
    this.running = this.game.clock.every(every, () => {
      this.draw(brightness + flickers[at], grey);
      at = (at + 1) % flickers.length;
    });
  }

  private show(brightness: number, grey: number): void {
    Object.assign(this, { brightness, grey });
    this.draw(brightness, grey);
  }

  private draw(brightness: number, grey: number): void {
    this.game.app.canvas.style.filter = `brightness(${brightness}%) grayscale(${grey}%)`;
  }
}
