/*
 * Adds a veil and, in the middle of the game, a scaled panel, then hands a `ScrollList` the cards
 * to lay out and drag. The chosen layout sets the step, the scale and whether the list runs
 * sideways. Dragging, drawing and the card for more are left to the list; the menu itself keeps
 * the opening, with its sound and fade, and the closing.
 */
import { type Container, Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { addVeil } from '../addVeil';
import { fadeInTween } from '../fadeInTween';
import { PanelImage } from '../generic/PanelImage';
import { PopUpLayer } from '../popUps/PopUpLayer';
import { ScrollList } from './ScrollList';

interface ScrollMenuOptions<Item> {
  items: readonly Item[];
  /** Draws a card around its own middle. */
  makeCard: (item: Item) => Container;
  /** Tall cards stand side by side, wide ones lie one below the other. */
  cards: keyof typeof layouts;
  /** The panel is so many times as tall as the game. */
  scaleCoefficient?: number;
}

/**
 * The step is longer than the card, so that a gap stays: 346 - 300 = 46 between tall cards, 113 -
 * 84 = 29 between wide ones.
 */
const layouts = {
  tall: { width: 300, height: 490, step: 346, scale: 0.84 },
  wide: { width: 748, height: 84, step: 113, scale: 1 },
} as const;
const cardsAtFirst = 11;
const panel_width = 930;
const panel_height = 560;

/** A panel full of cards that can be dragged. */
export class ScrollMenu<Item> extends PopUpLayer {
  readonly list: ScrollList<Item>;

  constructor(game: Game, { items, makeCard, cards, scaleCoefficient = 0.875 }: ScrollMenuOptions<Item>) {
    super(game);
    const { game_width, game_height, sounds } = game;
    sounds.play('show_popup_audio');
    fadeInTween(game, this);
    addVeil(game, this, 0.5);
    const look = { panel_width, panel_height, hasFlowers: true, hasCancelButton: true };
    const panel = new PanelImage(game, look, {
      x: game_width / 2,
      y: game_height / 2,
      scale: (scaleCoefficient * game_height) / panel_height,
      parent: this,
    });
    const { step, scale, ...size } = layouts[cards];
    // The list lies in a group with its own scale, so the window is divided by it: for tall cards
    // (930 - 16) / 0.84 is about 1088, which shows as 914 on the panel.
    const [width, height] = [(panel_width - 16) / scale, (panel_height - 16) / scale];
    this.list = new ScrollList(game, {
      items,
      makeRow: makeCard,
      window: new Rectangle(-width / 2, -height / 2, width, height),
      step,
      isRow: cards === 'tall',
      more: { ...size, after: cardsAtFirst, text: 'Show More' },
      parent: new Group({ scale, parent: panel }),
    });
    addButton(game, 'btn_cancel2', { x: panel_width / 2 + 3, y: 2 - panel_height / 2, parent: panel, onPress: () => this.close() });
  }

  override close(): void {
    super.close();
    this.game.clock.tween<Group>(this, { alpha: 0 }, 100, { onEnd: () => this.destroy() });
  }
}
