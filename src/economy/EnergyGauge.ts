import { Graphics } from 'pixi.js';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { PlayerRecord } from '../record';
import { amountOf } from '../record/goods';
import { Color } from '../ui/enums';
import { shortClockText } from '../ui/timeTexts';
import { isFull } from './energy';

const groove = { x: -94, y: -14, width: 206, height: 28 };
/** Heights of the tab with the countdown: hanging out under the panel, and hidden behind it. */
const tabHeights = { open: 15, closed: -15 };

/** Draws the player's energy and the time until the next point, or how many free plays are left. */
export class EnergyGauge extends Group {
  readonly panel: Picture;
  private readonly tab: Picture;
  private readonly countdown: Label;
  private readonly figure: Label;
  /** The bar in its colours, one over the other; it slides through the groove. */
  private readonly filling: Group;
  private readonly low: Picture;
  private readonly high: Picture;
  private readonly flash: Picture;
  private isOpen = false;

  constructor(
    private readonly game: Game,
    parent: Group,
  ) {
    super({ parent });
    this.tab = new Picture('energy_panel_timer', { x: -43, y: tabHeights.closed, parent: this });
    this.countdown = new Label('', { x: 53, y: 12, size: 22, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this.tab });
    this.panel = new Picture('energy_panel_progress', { anchor: 0.5, parent: this });
    const { x, y, width, height } = groove;
    this.filling = new Group({ y, parent: this });
    this.filling.mask = this.addChild(new Graphics().roundRect(x, y, width, height, height / 2).fill(0xffffff));
    const bar = (picture: string) => new Picture(picture, { parent: this.filling });
    bar('energy_progress_bar');
    this.low = bar('energy_progress_bar3');
    this.high = bar('energy_progress_bar2');
    this.flash = bar('energy_bright');
    this.flash.alpha = 0;
    // Light with a dark rim: it stands on the full bar as well as on the empty groove.
    const look = { size: 26, fill: '#fff6e3', outline: { color: Color.ORVIA_BROWN, width: 4 }, anchor: 0.5 };
    this.figure = new Label('', { ...look, x: 9, y: -1, parent: this });
  }

  /** What is held back is the player's, but she is still to see it come. */
  show(record: PlayerRecord, heldBack: { energy: number; freePlays: number }): void {
    const { global } = record;
    const energy = Math.max(0, record.energy - heldBack.energy);
    const plays = amountOf(record, 'freePlays') - heldBack.freePlays;
    const isFree = plays > 0;
    const text = isFree ? `${plays} ${plays === 1 ? 'play' : 'plays'} left` : String(energy);
    if (text !== this.figure.text) this.change(text, isFree);
    const share = Math.min(1, energy / global.max_energy);
    this.filling.x = groove.x - groove.width * (1 - share);
    this.low.alpha = 1 - share;
    this.high.visible = energy > global.max_energy;
    this.countdown.text = shortClockText(global.energy_global_time);
    this.moveTab(!isFree && !isFull(record));
  }

  private change(text: string, isFree: boolean): void {
    this.figure.text = text;
    this.panel.show(isFree ? 'energized_panel' : 'energy_panel_progress');
    this.filling.visible = !isFree;
    const { clock } = this.game;
    clock.tween(this.flash, { alpha: 1 }, 100, { onEnd: () => clock.tween(this.flash, { alpha: 0 }, 400, { delay: 100 }) });
  }

  private moveTab(opens: boolean): void {
    if (opens === this.isOpen) return;
    this.isOpen = opens;
    this.game.clock.tween(this.tab, { y: opens ? tabHeights.open : tabHeights.closed }, 200);
  }
}
