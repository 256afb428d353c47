/*
 * Builds a pop-up with a panel, and in it a masked slider that holds the cards in one line and is
 * moved by a `CardDrag`. The array `cards` is the order on the strip: an index gives a place
 * through `placeOf`, so closing a card or showing more changes the array first and then slides
 * cards to their new places. After such a change `setBoundsRectangle` has to run, since the reach
 * of the drag hangs on the number of cards.
 */
import { Graphics, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addButton, makeButton } from '../addButton';
import { Color, Orientation } from '../enums';
import { PopUpLayer } from '../popUps/PopUpLayer';
import { CardDrag } from '../scroll/CardDrag';
import { Card } from './Card';

interface ScrollMenuOptions<Item> {
  orientation: Orientation;
  items: readonly Item[];
  makeCard: (item: Item, menu: ScrollMenu<Item>) => Card;
  /** The panel's height as a share of the screen's. */
  scaleCoefficient?: number;
}

const cardsAtFirst = 11;
const slide = { milliseconds: 500, ease: 'Exponential.Out' } as const;

/** A panel with a strip of cards that can be dragged. It opens at once. */
export class ScrollMenu<Item> {
  readonly slider: Group;
  private readonly scrollGroup: PopUpLayer;
  private readonly panel: Picture;
  private readonly drag: CardDrag;
  private cards: Card[] = [];

  constructor(
    readonly game: Game,
    private readonly options: ScrollMenuOptions<Item>,
  ) {
    const { orientation, items, scaleCoefficient = 0.9 } = options;
    const { clock, game_width, game_height } = game;
    game.sounds.play('show_popup_audio');

    this.scrollGroup = new PopUpLayer(game);
    this.scrollGroup.alpha = 0;
    clock.tween(this.scrollGroup, { alpha: 1 }, slide.milliseconds, { ease: slide.ease });
    const middle = { x: game_width / 2, y: game_height / 2, anchor: 0.5, parent: this.scrollGroup };
    this.panel = new Picture('scrollMenu_panel', middle);
    // Read before the panel is scaled: the mask and the cancel button are its children and count
    // in its own unscaled units.
    const { width, height } = this.panel;
    this.panel.scale.set((scaleCoefficient * game_height) / height);

    this.slider = new Group({ scale: 0.9, parent: this.panel });
    pressable(this.slider);
    const window = new Graphics().rect(-width / 2.18, -height / 2.25, width / 1.09, height / 1.15).fill(0xffffff);
    this.slider.mask = this.panel.addChild(window);
    this.drag = new CardDrag(game, this.slider, { orientation, boundsRectangle: new Rectangle() });

    // `makeCard` gets the menu while it is still being built, so the game, the slider and the drag
    // have to be there before this loop.
    for (const item of items.slice(0, cardsAtFirst)) this.addCard(options.makeCard(item, this));
    if (items.length > cardsAtFirst) this.addCard(this.showMoreCard());
    this.setBoundsRectangle();
    const cancel = { x: width / 2.3, y: -height / 2.3, scale: 0.9, parent: this.panel };
    addButton(game, 'btn_cancel2', { ...cancel, onPress: () => this.onCancel() });
  }

  onCancel(): void {
    const { game, scrollGroup } = this;
    scrollGroup.close();
    game.clock.tween(scrollGroup, { alpha: 0 }, 100, { onEnd: () => scrollGroup.destroy() });
  }

  private get axis(): 'x' | 'y' {
    // `HORIZONTAL` makes the strip run down the panel, any other value across it.
    return this.options.orientation === Orientation.HORIZONTAL ? 'y' : 'x';
  }

  /** From one card to the next along the strip. */
  private get step(): number {
    // Measured on the first card, so the step is 0 until `cards` holds one; the others are taken
    // to be of the same size.
    const [first] = this.cards;
    if (!first) return 0;
    return this.axis === 'x' ? first.width - 30 : first.height + 9;
  }

  /** Where the first card stands, from the middle of the panel: three tall cards fill it. */
  private get start(): number {
    return this.axis === 'x' ? -this.step : -this.panel.texture.height / 3;
  }

  private placeOf(index: number): number {
    return this.start + index * this.step;
  }

  private addCard(card: Card): void {
    // Pushed before it is placed, because `placeOf` measures the first card, which may be this
    // one.
    this.cards.push(card);
    this.slider.addChild(card);
    card[this.axis] = this.placeOf(this.cards.length - 1);
    card.onClosedSignal.add(this.closeGap, this);
  }

  /** The strip rests with its first or its last card at the edge of the panel. */
  private setBoundsRectangle(): void {
    const { settings } = this.drag;
    const { game_width } = this.game;
    pressable(this.slider).enabled = this.cards.length > 3;
    const last = this.cards.length ? this.placeOf(this.cards.length - 1) : 0;
    // Across, `start` is one step left of the middle, so this counts the cards beyond three: with
    // 5 cards the last stands at 3 steps, 3 - 1 = 2, and the slider's scale of 0.9 makes it -1.8
    // steps. Up to three cards it stays 0.
    const end = -Math.max(0, last + this.start) * this.slider.scale.x;
    Object.assign(settings.boundsRectangle, { x: end, y: end, width: -end, height: -end });
    Object.assign(settings, { leftCushionTweenOffset: -game_width / 2, rightCushionTweenOffset: -200 });
    Object.assign(settings, { topCushionTweenOffset: -145, bottomCushionTweenOffset: -50 });
  }

  private closeGap(closed: Card): void {
    // Taken before the filter, as it tells which cards stood after the closed one; those before it
    // stay where they are.
    const from = this.cards.indexOf(closed);
    this.cards = this.cards.filter((card) => card !== closed);
    closed.destroy();
    for (const [index, card] of this.cards.entries()) if (index >= from) this.slideTo(card, index);
    this.setBoundsRectangle();
  }

  private slideTo(card: Card, index: number): void {
    const place = this.placeOf(index);
    const goal = this.axis === 'x' ? { x: place } : { y: place };
    this.game.clock.tween(card, goal, slide.milliseconds, { ease: slide.ease, onUpdate: () => this.drag.cardDragUpdate() });
  }

  /** Stands for all cards that are not made before somebody asks for them. */
  private showMoreCard(): Card {
    const { game, options } = this;
    const frame = this.axis === 'x' ? 'mapSB_frame' : 'social_record';
    const more = new Card(game, frame);
    new Label('Show More', { size: 34, fill: Color.ORVIA_PURPLE, anchor: 0.5, parent: more });
    const show = () => {
      // The index of the card for more, which is the last. It leaves the array before the new
      // cards come, so that the first of them takes its place.
      const from = this.cards.length - 1;
      this.cards.pop();
      for (const item of options.items.slice(cardsAtFirst)) {
        const card = options.makeCard(item, this);
        this.addCard(card);
        // `addCard` has put the card at its final place; it is set back here so that it slides out
        // from where the card for more stood.
        card[this.axis] = this.placeOf(from);
        this.slideTo(card, this.cards.length - 1);
      }
      more.destroy();
      this.setBoundsRectangle();
    };
    return makeButton(game, more, { priority: 999, onTap: show });
  }
}
