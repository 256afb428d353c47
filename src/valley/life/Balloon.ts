import { Group } from '../../engine/Group';
import type { Pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { MapView } from '../map/MapView';

const aloft = { body: -800, shadow: 200 };
const landed = { body: 0, shadow: 27 };

/** The friends' post. It rises when the player wants to see her friends, and lands when she is back. */
export class Balloon extends Group {
  private readonly shadow: Picture;
  private readonly body: Picture;
  private readonly mark: Picture;
  private readonly presses: Pressable[];

  constructor(
    private readonly map: MapView,
    private readonly options: {
      /** A present can still be sent today. */
      hasGifts: () => boolean;
      /** What it rises for. */
      visit: (onEnd: () => void) => void;
    },
  ) {
    super({ x: 2900, y: 610, parent: map.layers.ground });
    const look = { anchor: 0.5, parent: this };
    this.shadow = new Picture('map_social_building_shadow', { ...look, x: landed.shadow, y: 70 });
    this.body = new Picture('map_social_building_red', look);
    this.mark = new Picture('map_social_icon', { ...look, y: -98, anchor: { x: 0.5, y: 1 } });
    map.keepReadable(this.mark);
    this.presses = [this.body, this.mark].map((part) => map.onTap(part, () => this.rise()));
    this.rest();
  }

  /** Takes the player up and lets her see her friends. */
  rise(): void {
    const { camera, game } = this.map;
    game.input.lock('balloon');
    this.leave();
    void camera.glideTo({ x: 2900, y: 500 }, 2000, 'Linear');
    game.clock.tween(this.shadow, { x: aloft.shadow, alpha: 0 }, 2000, { ease: 'Exponential.In' });
    const onEnd = () => {
      game.input.unlock('balloon');
      this.options.visit(() => this.land());
    };
    game.clock.tween(this.body, { y: aloft.body }, 2500, { ease: 'Exponential.In', onEnd });
  }

  /** Comes down out of the sky, also when she has been in a friend's valley. */
  land(): void {
    const { clock } = this.map.game;
    this.leave();
    this.body.y = aloft.body;
    Object.assign(this.shadow, { x: aloft.shadow, alpha: 0 });
    clock.tween(this.shadow, { x: landed.shadow, alpha: 1 }, 4000, { ease: 'Exponential.Out' });
    clock.tween(this.body, { y: landed.body }, 5000, { ease: 'Exponential.Out', onEnd: () => this.rest() });
  }

  private leave(): void {
    for (const press of this.presses) press.enabled = false;
    this.mark.visible = false;
  }

  private rest(): void {
    for (const press of this.presses) press.enabled = true;
    this.mark.visible = this.options.hasGifts();
  }
}
