import type { Container } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group, type Placement } from '../../engine/Group';
import { Label, type LabelOptions } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';

/** A frame's picture, before the reel makes it fit its window. */
export const frameSize = { width: 1024, height: 576 };
const shadow = { color: 0, distance: 4, blur: 3 };

/** One window of the film strip; 0, 0 is its middle. A tap on it is the only thing that it hears. */
export abstract class FilmFrame extends Group {
  private readonly hint: Group;
  private hintFade?: Running;

  constructor(
    protected readonly game: Game,
    placement: Placement,
  ) {
    super(placement);
    this.hint = new Group({ y: -frameSize.height / 2, alpha: 0, parent: this });
    new Picture('transp_bottom', { anchor: { x: 0.5, y: 1 }, width: frameSize.width, scale: { x: 1, y: -2 }, parent: this.hint });
    new Label(`${this.verb} to continue`, { y: 30, size: 30, anchor: { x: 0.5, y: 0 }, parent: this.hint });
  }

  abstract tap(): void;

  /** The player turns to another frame: what sounds in this one ends. */
  leave(): void {}

  protected get verb(): 'click' | 'tap' {
    return this.game.shell.device.hasTouch ? 'tap' : 'click';
  }

  protected cover(picture: string, alpha = 1): Picture {
    return new Picture(picture, { ...frameSize, alpha, anchor: 0.5, parent: this });
  }

  protected write(text: string, options: LabelOptions, parent: Container = this): Label {
    return new Label(text, { size: 25, wrap: 800, anchor: 0.5, shadow, ...options, parent });
  }

  /** Tells after a while how it goes on. */
  protected offerHint(delay: number): void {
    this.hideHint();
    this.addChild(this.hint); // above what has come since
    this.hintFade = this.game.clock.tween(this.hint, { alpha: 0.8 }, 1500, { delay });
  }

  protected hideHint(): void {
    this.hintFade?.stop();
    if (this.hint.alpha > 0) this.hintFade = this.game.clock.tween(this.hint, { alpha: 0 }, 250);
  }

  /** The lamp goes down over the last picture; the next tap begins anew. */
  protected showEnd(note: string, ...above: Label[]): Group {
    const end = new Group({ alpha: 0, parent: this });
    const cover = new Picture('brown_overlay', { ...frameSize, anchor: 0.5, alpha: 0.8, parent: end });
    end.addChild(cover, ...above);
    this.write('THE END \ntap to replay', { y: 50, size: 38 }, end);
    this.write(note, { y: 180, size: 30 }, end);
    this.game.clock.tween(end, { alpha: 1 }, 1000);
    return end;
  }
}
