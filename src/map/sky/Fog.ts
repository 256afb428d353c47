import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { MapCamera } from '../MapCamera';

/** Lies over the whole screen when there is much rain in the air; from close by the valley is clearer. */
export class Fog extends Picture {
  constructor(
    private readonly game: Game,
    private readonly camera: MapCamera,
  ) {
    const { game_width: width, game_height: height, world } = game;
    super('fog', { width, height, visible: false, parent: world });
  }

  update(): void {
    this.alpha = Math.min(1, Math.max(0, this.game.rainIntensity / this.camera.scale - 1));
    this.visible = this.alpha > 0;
  }
}
