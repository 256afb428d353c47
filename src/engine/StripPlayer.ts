import type { Sprite, Texture } from 'pixi.js';
import { attempt } from './attempt';
import { isShown } from './isShown';

export interface StripOptions {
  /** Frames a second. */
  rate: number;
  loop?: boolean;
  /** The frame to begin with. */
  from?: number;
  onEnd?: () => void;
}

/** Steps a sprite through frames; time stands still while the sprite is hidden. */
export class StripPlayer {
  private static readonly running = new Set<StripPlayer>();
  private elapsed: number;

  constructor(
    private readonly sprite: Sprite,
    private readonly frames: readonly Texture[],
    private readonly options: StripOptions,
  ) {
    const { from = 0, rate } = options;
    this.elapsed = (1000 * from) / rate;
    this.show(from % frames.length);
    StripPlayer.running.add(this);
  }

  /** Moves every running strip on by engine time. */
  static update(milliseconds: number): void {
    // What begins meanwhile, such as at the end of another strip, has not waited for this time.
    for (const player of [...StripPlayer.running]) if (StripPlayer.running.has(player)) player.advance(milliseconds);
  }

  end(): void {
    StripPlayer.running.delete(this);
  }

  private advance(milliseconds: number): void {
    if (!isShown(this.sprite)) return;
    this.elapsed += milliseconds;
    const frame = Math.floor((this.elapsed * this.options.rate) / 1000);
    const { frames, options } = this;
    if (options.loop) {
      this.show(frame % frames.length);
      return;
    }
    // A slow device may have skipped the last frame, which stays.
    this.show(Math.min(frame, frames.length - 1));
    if (frame < frames.length) return;
    this.end();
    if (options.onEnd) attempt(options.onEnd);
  }

  private show(frame: number): void {
    const texture = this.frames[frame];
    if (texture) this.sprite.texture = texture;
  }
}
