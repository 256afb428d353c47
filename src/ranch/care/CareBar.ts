/*
 * Draws a share from 0 to 1 as a strip with its percents in a bubble. A call of show sets the
 * goal, and draw paints the value that is on its way there.
 */
import type { Running } from '../../engine/Clock';
import { Group, type Placement } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { Color } from '../../ui/enums';

const length = 85;

/** A small bar that tells in percent how far something has come. */
export class CareBar extends Group {
  private readonly fill: Picture;
  private readonly bubble: Picture;
  private readonly figure: Label;
  private share = 0;
  /** Follows the share before the player's eyes. */
  private readonly shown = { share: 0 };
  private change?: Running;

  constructor(
    private readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.fill = new Picture('runch_progress_bar_2', { x: -length / 2, anchor: { x: 0, y: 0.5 }, parent: this });
    this.bubble = new Picture('progress_percents_panel', { y: -21, anchor: 0.5, parent: this });
    this.figure = new Label('', { y: -3, size: 15, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this.bubble });
    this.draw();
  }

  /** At once, or before the player's eyes. */
  show(share: number, isNew = false): void {
    const { clock, sounds } = this.game;
    // Compared with the goal, not with what is drawn: a second call with the same share leaves a
    // running tween alone.
    if (share === this.share) return;
    const isMore = share > this.share;
    this.share = share;
    this.change?.stop();
    if (!isNew) {
      this.shown.share = share;
      this.draw();
      return;
    }
    if (isMore) sounds.play('count_audio');
    // The game's clock may go on after the bar is destroyed, so each step checks that first.
    this.change = clock.tween(this.shown, { share }, 300, { onUpdate: () => !this.destroyed && this.draw() });
  }

  private draw(): void {
    const { share } = this.shown;
    // The bubble sits at the strip's right end: a share of 0.4 fills 34 of 85 from -42.5, which
    // ends at -8.5, and 85 * (0.4 - 0.5) is -8.5 too.
    this.fill.width = length * share;
    this.bubble.visible = share > 0 && share < 1;
    this.bubble.x = length * (share - 0.5);
    this.figure.text = `${Math.round(100 * share)}%`;
  }
}
