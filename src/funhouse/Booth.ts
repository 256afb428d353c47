/*
 * Draws one game of the hall from its row in the record and turns presses into a call of onPress.
 * The constructor draws once; after that the booth changes only when its owner calls show, which
 * builds the whole picture anew from the record. What is drawn depends on two flags, locked and
 * played, and locked counts first.
 */
import { decimate } from '../engine/decimate';
import { Group, type Placement } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { type FunHouseGameRecord, now, row } from '../record';
import { restLeft } from '../record/funHouseGames';
import { addButton } from '../ui/addButton';
import { Countdown } from '../ui/Countdown';
import { playForever } from '../ui/playForever';
import { shortClockText } from '../ui/timeTexts';

interface BoothOptions extends Placement {
  /** The middle of the plate over it. */
  plateY: number;
  /** The wheel stands free. */
  hasDoor: boolean;
  /**
   * Called for locked and resting games too, so the receiver has to check the record before it
   * opens anything.
   */
  onPress: (record: FunHouseGameRecord) => void;
}

/** One game of the hall, as the record has it: open and lit, resting for a while, or locked until the player has its stars. */
export class Booth extends Group {
  constructor(
    private readonly game: Game,
    readonly id: number,
    private readonly options: BoothOptions,
  ) {
    // Only the placement goes to the group; the other options are read again at each drawing.
    const { x, y, scale, parent } = options;
    super({ x, y, scale, parent });
    this.show();
  }

  /** Draws what is so now. */
  show(): void {
    const { game, id, options } = this;
    const { hasDoor, onPress } = options;
    const record = row(game.config.global.fun_house_games, id);
    const isOpen = !record.locked && !record.played;
    // The old children have to go first, or each call of show would lay another set over the last
    // one.
    decimate(this.children);
    if (hasDoor) new Picture(record.locked ? 'funhouse_door_locked' : 'funhouse_door_unlocked', { anchor: 0.5, parent: this });
    // Children are drawn in the order they are added, so the light lies over the door and behind
    // the poster.
    if (isOpen) this.addLight(hasDoor ? { x: 0.45, y: 0.5 } : 0.5);
    const poster = record.locked ? 'funhouse_close' : `funhouse_btn_${id}`;
    const sound = isOpen ? 'button_clicked_audio' : 'locked_audio';
    addButton(game, poster, { y: record.locked ? 1 : 0, parent: this, sound, onPress: () => onPress(record) });
    // A game that is both locked and played shows its price, not its rest.
    if (record.locked) this.addPrice(record.stars);
    else if (record.played) this.addRest(record);
  }

  private addLight(scale: Placement['scale']): void {
    new Picture('popup_clue_found_glow', { anchor: 0.5, scale, parent: this });
    playForever('popup_clue_found_particles', 20, { anchor: 0.5, scale, parent: this });
  }

  /** How many stars open it. */
  private addPrice(stars: number): void {
    // The plate is the parent of the star and the label, so their positions count from its middle
    // and move with plateY.
    const parent = new Picture('funhouse_timer', { y: this.options.plateY, anchor: 0.5, parent: this });
    new Picture('map_shop_star', { x: -30, y: -11, anchor: 0.5, scale: 0.7, parent });
    new Label(`   ${stars}\nto unlock`, { size: 22, lineHeight: 21, anchor: 0.5, parent });
  }

  private addRest(record: FunHouseGameRecord): void {
    const parent = new Picture('funhouse_wheel_timer', { y: this.options.plateY, anchor: 0.5, parent: this });
    new Picture('funhouse_wheel_clock', { x: -45, anchor: 0.5, scale: 0.7, parent });
    const place = { x: -27, y: 0, size: 22, anchor: { x: 0, y: 0.5 }, parent };
    // The time left is passed as a function, so each reading uses the current time. The end of the
    // rest doesn't redraw the booth from here; the hall calls show once openDoors reports a
    // change.
    new Countdown(this.game, { left: () => restLeft(record, now()), text: shortClockText, ...place });
  }
}
