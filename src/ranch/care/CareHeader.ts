/*
 * Writes the top row of the care screen: the coins, the horse's value and wins, its present state,
 * and the buttons to sell and to close. Value, wins and the sell button are settled when the row
 * is built; refresh renews only the state and the star beside it. The star beats while the horse
 * waits for its next care, and a tap on it then calls onWait.
 */
import { Rectangle } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { HorseRecord } from '../../record';
import { isReady } from '../../record/horses';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { GoodsCounters } from '../../ui/topBar/GoodsCounters';
import { untilNextCare } from '../horses/care';
import { readyTimeLeft } from '../horses/events';
import { canSell, worthOf } from '../horses/places';

interface HeaderOptions {
  parent: Group;
  /** She asks how to get on with a horse that has had all its care. */
  onWait: () => void;
  onSell: () => void;
  onClose: () => void;
}

const y = 32;

/** What the player has and the horse is worth, and what it waits for. */
export class CareHeader extends Group {
  private readonly state: Label;
  private readonly star: Picture;
  private pulse?: Running;

  constructor(
    private readonly game: Game,
    private readonly horse: HorseRecord,
    { parent, onClose, onSell, onWait }: HeaderOptions,
  ) {
    super({ parent });
    const { config, game_width: width, resolution_coef_x: wide } = game;
    new GoodsCounters(game, ['coins'], { parent: this, delay: 0, places: { coins: 100 / wide } });
    const written = { y, size: 20, fill: Color.ORVIA_CREAM, anchor: { x: 0, y: 0.5 }, parent: this };
    const value = new Label(`Value: ${worthOf(config.global, horse)}`, { ...written, x: 226 });
    // Each text starts where the one before it ends, so a long value pushes the wins to the right
    // and narrows the room for the state.
    const wins = new Label(`Wins: ${horse.second_event}`, { ...written, x: value.x + value.width + 22 });
    const left = wins.x + wins.width;
    const right = width - 230;
    this.star = new Picture('icon_care', { y, anchor: 0.5, parent: this });
    this.state = new Label('', { ...written, size: 22 });
    // Star and state stand around the middle of the room that is left: with wins ending at 400 and
    // a width of 1000, the middle is 585, the star 490 and the state 515.
    const place = (left + right) / 2;
    this.star.x = place - 95;
    this.state.x = place - 70;
    // The area reaches from 30 left of the star to 200 right of it, so that most of the text can
    // be tapped as well.
    const press = pressable(this.star, { area: new Rectangle(-30, -30, 230, 60) });
    press.onTap.add(() => untilNextCare(config, horse) && !isReady(horse) && onWait());
    if (canSell(config.global)) addButton(game, 'ranch_btn_sell', { x: width - 155, y, parent: this, onPress: onSell });
    addButton(game, 'btn_cancel', { x: width - 46, y: 40, parent: this, onPress: onClose });
    this.refresh();
  }

  refresh(): void {
    const { game, horse, star } = this;
    const { config, clock } = game;
    const wait = untilNextCare(config, horse);
    const isWaiting = wait !== undefined && !isReady(horse);
    const ready = readyTimeLeft(config.global, horse) === undefined ? 'Ready!' : 'Ready for event!';
    // Being ready goes before waiting, and a horse that is neither needs care.
    this.state.text = isReady(horse) ? ready : isWaiting ? `${wait} more to next care` : 'Needs care now!';
    this.state.fitInto(190);
    // Time passing calls refresh again and again; a beat that already fits the state is left
    // running, or it would start over each time.
    if (isWaiting === Boolean(this.pulse)) return;
    this.pulse?.stop();
    this.pulse = isWaiting
      ? clock.tween(star, { scale: { x: 1.2, y: 1.2 } }, 300, {
          delay: 600,
          ease: 'Sinusoidal.InOut',
          yoyo: true,
          repeat: Number.POSITIVE_INFINITY,
        })
      : undefined;
    // A beat stopped halfway would leave the star enlarged, and the next one would start from that
    // size.
    star.scale.set(1);
  }
}
