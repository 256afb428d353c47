/*
 * Counts down from three over a white card and then calls back. The constructor builds the picture
 * and starts the first count at once; after that the count renews itself whenever the hand has
 * gone full circle, so nobody outside has to drive it.
 */
import { Graphics } from 'pixi.js';
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import type { Game } from '../../Game';

const turn = 1000;

/** Three, two, one: what runs before every film. */
export class FilmLeader extends Group {
  private left = 3;
  private readonly number: Label;
  private readonly hand: Graphics;

  constructor(
    private readonly game: Game,
    size: { width: number; height: number },
    placement: Placement,
    private readonly onFinish: () => void,
  ) {
    super(placement);
    const { width, height } = size;
    const edge = new Graphics().rect(-width / 2, -height / 2, width, height).fill(0xffffff);
    const cross = new Graphics()
      .rect(-500, 0, 1000, 2)
      .fill({ color: 0, alpha: 0.7 })
      .rect(0, -500, 4, 1000)
      .fill({ color: 0, alpha: 0.5 });
    this.number = new Label(this.left, { size: 140, fill: '#000000', anchor: 0.5 });
    this.hand = new Graphics().rect(-2, -500, 2, 500).fill(0);
    const rings = new Graphics().circle(0, 0, 150).circle(0, 0, 120).stroke({ width: 2, color: 0, alpha: 0.5 });
    this.addChild(edge, cross, this.number, this.hand, rings);
    // Cross and hand reach 500 from the middle, beyond a smaller card, so the white rectangle is
    // also the mask that cuts them off at its edge.
    this.mask = edge;
    this.alpha = 0;
    game.clock.tween(this as Group, { alpha: 1 }, 100);
    this.count();
  }

  private count(): void {
    const { clock, sounds } = this.game;
    this.number.text = this.left;
    sounds.play(this.left > 0 ? 'count_beep_low' : 'count_beep_hi', { volume: 0.3 });
    // The hand turns for 3, 2 and 1, so this is reached after about 3000 ms. The leader stays on
    // the screen; it doesn't remove itself.
    if (this.left === 0) {
      this.hand.visible = false;
      this.onFinish();
      return;
    }
    // The last turn left it at a full circle; without this the next tween would have no way to go.
    this.hand.rotation = 0;
    clock.tween(this.hand, { rotation: 2 * Math.PI }, turn, {
      onEnd: () => {
        this.left -= 1;
        this.count();
      },
    });
  }
}
