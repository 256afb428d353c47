import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';

/** Lies over the whole screen when there is much rain in the air; from close by the valley is clearer. */
export class Fog extends Picture {
  constructor({ game_width: width, game_height: height, world }: Game) {
    super('fog', { width, height, visible: false, parent: world });
  }

  /** `rain` is 0 on a dry day. */
  update(rain: number, scale: number): void {
    this.alpha = Math.min(1, Math.max(0, rain / scale - 1));
    this.visible = this.alpha > 0;
  }
}
