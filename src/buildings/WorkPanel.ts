import { Rectangle } from 'pixi.js';
import { Group, type Placement } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { addButton } from '../ui/addButton';
import { Countdown } from '../ui/Countdown';
import { Color } from '../ui/enums';
import { SpeedUpPopup } from './SpeedUpPopup';
import type { Work } from './Works';

interface WorkPanelOptions extends Placement {
  picture?: 'panel_speedup' | 'panel_special_building';
  /** With it there is a button that gives the construction up. */
  onCancel?: () => void;
}

const priority = 103;

/** Stands over a building site: what is built there, how long it still takes, and a way to end it sooner. */
export class WorkPanel extends Group {
  private readonly speedUp: Picture;

  constructor(game: Game, work: Work, { picture = 'panel_speedup', onCancel, ...placement }: WorkPanelOptions) {
    super(placement);
    const middle = { anchor: 0.5, parent: this };
    new Picture(picture, middle);
    const size = work.name.length < 15 ? 22 : 20;
    new Label(work.name, { ...middle, y: -47, size, fill: Color.ORVIA_CREAM }).fitInto(170, 26);
    new Countdown(game, { ...middle, left: () => work.timeLeft, x: 5, y: -19, size: 27, fill: Color.ORVIA_CREAM });
    this.speedUp = addButton(game, 'fastBuild_button', {
      ...middle,
      y: 23,
      priority,
      onTap: () => this.canSpeedUp && new SpeedUpPopup(game, work),
    });
    // A thumb that is after it must not reach the cross.
    pressable(this.speedUp, { area: new Rectangle(-86, -28, 172, 66) });
    if (onCancel) addButton(game, 'cancel_button', { ...middle, x: 94, y: -84, priority, onTap: onCancel });
  }

  /** A site that is held over taken ground can't be finished there. Its button still keeps the finger from what lies behind. */
  set canSpeedUp(canSpeedUp: boolean) {
    this.speedUp.alpha = canSpeedUp ? 1 : 0.5;
  }

  get canSpeedUp(): boolean {
    return this.speedUp.alpha === 1;
  }
}
