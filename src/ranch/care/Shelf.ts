/*
 * Shows wares as a sliding row of cards, of which the middle one can be dragged to the horse. A
 * press on a card turns the row, shakes a locked ware or starts a drag, depending on where the
 * card lies and whether stars are missing. On a drop beside the horse, onGive decides: true sends
 * the ware into the horse's mouth, false sends it back to its card. The shelf itself knows nothing
 * of payment or of what the horse wants.
 */
import { Graphics, type PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import type { Pointer } from '../../engine/input/Pointer';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { carry } from './carry';
import type { HorseFigure } from './HorseFigure';

/** Something on the shelf. */
interface Ware {
  picture: string;
  name: string;
  price: number;
  /** Stars that the player lacks for it. */
  missing: number;
}

const step = 141;
/**
 * Two steps wide: at rest it shows the middle card and the inner half of each neighbour's step.
 */
const view = { width: 282, height: 132 } as const;
const fromBottom = 69;
const locked = 0xd3d3d3;

interface ShelfOptions {
  title: string;
  wares: readonly Ware[];
  /** The one in the middle at first, from 0. */
  first: number;
  horse: HorseFigure;
  parent: Group;
  /** The player holds it out to the horse. False when the horse doesn't get it. */
  onGive: (ware: number) => boolean;
}

/** Food or medicine in a row; the player takes one and brings it to the horse. */
export class Shelf extends Group {
  /** The horse has got something from it. */
  wasUsed = false;
  private readonly row: Group;
  private readonly cards: Group[];
  /**
   * Index of the middle card. turnTo is what changes it, and the press handler compares against
   * it.
   */
  private at = 0;

  constructor(
    private readonly game: Game,
    private readonly options: ShelfOptions,
  ) {
    const { game_width, game_height } = game;
    super({ x: game_width / 2, y: game_height, parent: options.parent });
    const { title, wares, first } = options;
    const panel = new Picture('panel_horse_needs', { anchor: { x: 0.5, y: 1 }, parent: this });
    pressable(panel);
    new Label(title, { y: -165, size: 22, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this });
    const frame = new Graphics().rect(-view.width / 2, -fromBottom - view.height / 2, view.width, view.height).fill(0xffffff);
    this.addChild(frame);
    this.row = new Group({ y: -fromBottom, parent: this });
    this.row.mask = frame;
    this.cards = wares.map((ware, at) => this.addCard(ware, at));
    const arrow = { y: -fromBottom, parent: this };
    addButton(game, 'btn_left', { ...arrow, x: -183, onPress: () => this.turnTo(this.at - 1) });
    addButton(game, 'btn_right', { ...arrow, x: 183, onPress: () => this.turnTo(this.at + 1) });
    // The cards must exist by now, as turnTo reads them. Zero milliseconds sets the row at once,
    // so it doesn't slide sideways while the shelf rises.
    this.turnTo(first, 0);
    // Starts 200 lower and rises to the bottom edge in a quarter of a second.
    this.y += 200;
    game.clock.tween<Group>(this, { y: game_height }, 250, { ease: 'Quadratic.Out' });
  }

  /** Where the ware in the middle lies on the screen. */
  get middle(): PointData {
    // Reckoned from the screen's height and not from this.y, which is still up to 200 too low
    // while the shelf rises.
    return { x: this.x, y: this.game.game_height - fromBottom };
  }

  /** Brings a ware to the middle. */
  turnTo(at: number, milliseconds = 200): void {
    const { clock } = this.game;
    // Keeps the index on the row: with five cards, -1 becomes 0 and 5 becomes 4, so the arrows
    // simply stop at the ends. For index 3 the row moves to -423, which brings the card at 423 to
    // the middle.
    this.at = Math.min(this.cards.length - 1, Math.max(0, at));
    if (milliseconds) clock.tween(this.row, { x: -this.at * step }, milliseconds, { ease: 'Sinusoidal.Out' });
    else this.row.x = -this.at * step;
    this.cards.forEach((card, other) => {
      card.alpha = other === this.at ? 1 : 0.6;
      // Two cards on either side stay drawn, more than the frame shows at rest, so that the next
      // one is there during a slide.
      card.visible = Math.abs(other - this.at) < 3;
    });
  }

  private addCard({ picture, name, price, missing }: Ware, at: number): Group {
    const card = new Group({ x: at * step, parent: this.row });
    new Picture('horse_selection_slider_panel', { anchor: 0.5, parent: card });
    const written = { fill: Color.ORVIA_BROWN, anchor: 0.5, parent: card };
    new Label(name, { ...written, y: -47, size: 20 }).fitInto(118);
    const thing = new Picture(picture, { y: 1, anchor: 0.5, scale: 0.85, tint: missing ? locked : 0xffffff, parent: card });
    // Missing stars hide the price; a price of 0 reads as Free.
    const [icon, text] = missing ? ['icon_care', `${missing} more`] : ['map_shop_coin', price ? String(price) : 'Free'];
    const figure = new Label(text, { ...written, x: 12, y: 45, size: 20 });
    // Depends on the label's measured width, so the label comes first. A text 40 wide puts the
    // icon at -24, which is 16 left of where the text begins.
    const sign = new Picture(icon, { x: -figure.width / 2 - 4, y: 44, anchor: 0.5, parent: card });
    // Brings icons of different sizes to a height of 22: one that is 44 high gets scale 0.5.
    sign.scale.set(22 / sign.height);
    if (missing) new Picture('care_padlock', { x: 34, y: 18, anchor: 0.5, parent: card });
    // Listens to the press and not to a tap, because the same pointer goes on to carry the ware.
    pressable(card).onDown.add((pointer) => {
      if (at !== this.at) this.turnTo(at);
      else if (missing) this.shake(thing);
      else this.take(at, thing, pointer);
    });
    return card;
  }

  private shake(thing: Picture): void {
    thing.x = 0; // it may be shaking
    this.game.clock.tween(thing, { x: -8 }, 50, { yoyo: true, repeat: 3 });
  }

  /** It follows the finger; beside the horse it goes back to its place. */
  private take(at: number, thing: Picture, pointer: Pointer): void {
    const { clock } = this.game;
    const { horse, onGive, parent } = this.options;
    const home = thing.getGlobalPosition();
    // The copy lies in the shelf's parent, since the row's mask would cut it off on its way to the
    // horse.
    const taken = new Picture(this.options.wares[at].picture, { anchor: 0.5, parent });
    thing.alpha = 0.3;
    let isNear = false;
    const back = () => {
      taken.destroy();
      // The shelf may be gone before the flight ends, and its picture with it.
      if (!thing.destroyed) thing.alpha = 1;
    };
    carry(this.game, taken, pointer, {
      onMove: () => {
        // isNear still holds the answer of the previous move, so the horse looks up once on each
        // approach. Calling lookUp on every move would keep restarting its animation.
        if (!isNear && horse.isTouched(taken)) horse.lookUp();
        isNear = horse.isTouched(taken);
      },
      onDrop: () => {
        // onGive is asked only beside the horse, because asking already gives the ware.
        if (isNear && onGive(at)) {
          this.wasUsed = true;
          const { x, y } = horse.mouth;
          clock.tween(taken, { x, y, scale: { x: 0.3, y: 0.3 }, alpha: 0 }, 250, { onEnd: back });
        } else clock.tween(taken, { x: home.x, y: home.y }, 250, { ease: 'Quadratic.Out', onEnd: back });
      },
    });
  }
}
