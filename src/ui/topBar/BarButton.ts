import type { PointData } from 'pixi.js';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { GoodsName } from '../../record/goods';
import { addBadge } from '../addBadge';
import { makeButton } from '../addButton';

export interface BarButtonOptions extends PointData {
  picture: string;
  onPress: () => void;
  /** How many new things wait behind it, or only whether any do. */
  mark?: () => number | boolean;
  /** Its mark, from the middle of the button. */
  markAt?: PointData;
  /** It comes and goes with what it opens. */
  isThere?: () => boolean;
  /** They fly into it when they are earned. */
  takes?: readonly GoodsName[];
}

/** At the upper right of the large buttons. */
const corner = { x: 33, y: -36 };

/** A door of the area, in its top bar. */
export class BarButton extends Picture {
  private mark?: Picture;
  private isOut = false;

  constructor(
    private readonly game: Game,
    readonly options: BarButtonOptions,
  ) {
    const { picture, x, y, onPress } = options;
    super(picture, { x, y, anchor: 0.5 });
    makeButton(game, this, { onPress });
    this.isOut = options.isThere?.() === false;
    if (this.isOut) this.scale.set(0);
    this.visible = !this.isOut;
    this.update();
  }

  /** Shows what is so now. */
  update(): void {
    const { isThere, mark } = this.options;
    if (isThere && isThere() === this.isOut) this.comeOrGo();
    this.showMark(mark?.() ?? 0);
  }

  /** Something new has just come to lie behind it. */
  beckon(): void {
    const { clock } = this.game;
    const ease = 'Elastic.Out';
    const back = () => clock.tween<Picture>(this, { scale: { x: 1, y: 1 } }, 1000, { ease });
    clock.tween<Picture>(this, { scale: { x: 1.1, y: 1.1 } }, 1000, { delay: 450, ease, onEnd: back });
  }

  private comeOrGo(): void {
    const { clock } = this.game;
    this.isOut = !this.isOut;
    if (this.isOut) {
      const onEnd = () => {
        this.visible = !this.isOut;
      };
      clock.tween<Picture>(this, { scale: { x: 0, y: 0 } }, 1000, { ease: 'Bounce.In', onEnd });
      return;
    }
    this.visible = true;
    clock.tween<Picture>(this, { scale: { x: 1, y: 1 } }, 1000, { ease: 'Elastic.Out' });
  }

  private showMark(count: number | boolean): void {
    this.mark?.destroy();
    this.mark = undefined;
    if (!count) return;
    const place = this.options.markAt ?? corner;
    this.mark = count === true ? new Picture('counter_collection', { ...place, anchor: 0.5, parent: this }) : addBadge(count, place, this);
  }
}
