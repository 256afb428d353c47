import type { Ease, Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import type { Pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { MapView } from '../MapView';

const aloft = { body: -800, shadow: 200, alpha: 0 };
const landed = { body: 0, shadow: 27, alpha: 1 };

/** The friends' post. It rises when the player wants to see her friends, and lands when she is back. */
export class Balloon extends Group {
  private readonly shadow: Picture;
  private readonly body: Picture;
  private readonly mark: Picture;
  private readonly presses: Pressable[];
  private flight: Running[] = [];

  constructor(
    private readonly map: MapView,
    private readonly options: {
      /** A present can still be sent today. */
      hasGifts: () => boolean;
      /** What it rises for. */
      visit: (onEnd: () => void) => void;
      /** Milliseconds of its way up that the player watches before that. */
      farewell?: number;
    },
  ) {
    super({ x: 2900, y: 610, parent: map.layers.ground });
    const look = { anchor: 0.5, parent: this };
    this.shadow = new Picture('map_social_building_shadow', { ...look, x: landed.shadow, y: 70 });
    this.body = new Picture(this.picture, look);
    this.mark = new Picture('map_social_icon', { ...look, y: -98, anchor: { x: 0.5, y: 1 } });
    map.marks.add(this.mark);
    this.presses = [this.body, this.mark].map((part) => map.onTap(part, () => this.rise()));
    this.rest();
  }

  private get picture(): string {
    return this.map.game.config.social?.balloon ?? 'map_social_building_red';
  }

  /** Takes the player up and lets her see her friends. */
  rise(): void {
    const { camera, game } = this.map;
    const { visit, farewell = 2500 } = this.options;
    game.input.lock('balloon');
    this.leave();
    void camera.glideTo({ x: 2900, y: 500 }, Math.min(2000, farewell), 'Linear');
    this.fly(aloft, { body: 2500, shadow: 2000 }, 'Exponential.In');
    game.clock.after(farewell, () => {
      game.input.unlock('balloon');
      visit(() => this.land());
    });
  }

  /** Comes down out of the sky, also when she has been in a friend's valley. In `haste` she may send it up again before it stands. */
  land({ haste = false } = {}): void {
    this.leave();
    for (const press of this.presses) press.enabled = haste;
    this.body.y = aloft.body;
    Object.assign(this.shadow, { x: aloft.shadow, alpha: 0 });
    this.fly(landed, { body: 5000, shadow: 4000 }, 'Exponential.Out', () => this.rest());
  }

  /** She may send it up again while it still comes down. */
  private fly({ body, shadow, alpha }: typeof aloft, time: { body: number; shadow: number }, ease: Ease, onEnd?: () => void): void {
    const { clock } = this.map.game;
    for (const move of this.flight) move.stop();
    this.flight = [
      clock.tween(this.shadow, { x: shadow, alpha }, time.shadow, { ease }),
      clock.tween(this.body, { y: body }, time.body, { ease, onEnd }),
    ];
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
