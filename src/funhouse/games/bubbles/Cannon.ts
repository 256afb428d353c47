import type { Running } from '../../../engine/Clock';
import { Group, type Placement } from '../../../engine/Group';
import { Picture } from '../../../engine/Picture';
import type { Game } from '../../../Game';

/** How long the arrow before the muzzle is: the scale of its shaft and the place of its head. */
const arrow = { atRest: { shaft: 0.07, head: -85 }, charged: { shaft: 0.49, head: -255 } };
const changeTime = 500;

/** The cannon with the arrow that tells where it aims and how far it is charged. */
export class Cannon extends Group {
  private readonly shaft: Picture;
  private readonly head: Picture;
  private readonly tube: Picture;
  private changes: Running[] = [];

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    const foot = { anchor: { x: 0.5, y: 1 }, parent: this };
    this.shaft = new Picture('bubbleshooter_arrowHandle', { ...foot, y: -70, scale: { x: 1, y: arrow.atRest.shaft } });
    this.head = new Picture('bubbleshooter_arrowHead', { ...foot, y: arrow.atRest.head });
    this.tube = new Picture('bubbleshooter_onlyCannon', { anchor: { x: 0.5, y: 0.71 }, parent: this });
  }

  charge(): void {
    this.change(arrow.charged, { x: 1.1, y: 0.88 }, 'Linear');
  }

  release(): void {
    this.change(arrow.atRest, { x: 1, y: 1 }, 'Elastic.Out');
  }

  private change({ shaft, head }: typeof arrow.atRest, tube: { x: number; y: number }, ease: 'Linear' | 'Elastic.Out'): void {
    const { clock } = this.game;
    for (const change of this.changes) change.stop();
    this.changes = [
      clock.tween(this.shaft, { scale: { y: shaft } }, changeTime, { ease }),
      clock.tween(this.head, { y: head }, changeTime, { ease }),
      clock.tween(this.tube, { scale: tube }, changeTime, { ease }),
    ];
  }
}
