import { Rectangle } from 'pixi.js';
import { bake } from '../../engine/bake';
import type { Group } from '../../engine/Group';
import { Picture, type PictureOptions } from '../../engine/Picture';
import type { Game } from '../../Game';

/** A picture put together from parts once and then shown as one, so that it also fades as one. */
export class BakedPicture extends Picture {
  /** The point 0, 0 of the parts comes to lie where the picture is placed. Without a frame they are all shown. */
  constructor(game: Game, parts: Group, placement: PictureOptions, frame = parts.getLocalBounds().rectangle) {
    const { x, y, width, height } = frame;
    const whole = new Rectangle(Math.floor(x), Math.floor(y), Math.ceil(width) + 1, Math.ceil(height) + 1);
    super(bake(game.app.renderer, parts, whole), {
      ...placement,
      anchor: { x: -whole.x / whole.width, y: -whole.y / whole.height },
    });
  }

  override destroy(): void {
    if (this.destroyed) return;
    const { texture } = this;
    super.destroy();
    texture.destroy(true);
  }
}
