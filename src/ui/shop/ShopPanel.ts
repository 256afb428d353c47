import { Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { addBadge } from '../addBadge';
import { addButton } from '../addButton';
import { addScenery } from '../addScenery';
import { PopUpLayer } from '../popUps/PopUpLayer';
import { CardDrag } from '../scroll/CardDrag';
import { type CountedGoods, GoodsCounters } from '../topBar/GoodsCounters';
import type { GoodsCard } from './GoodsCard';

export interface ShopTab {
  /** The picture of its button; with "_off" after it while another tab is open. */
  picture?: string;
  cards: readonly GoodsCard[];
  /** How many of its things the player has not seen yet. */
  unseen?: number;
  /** The card that stands in the middle at first. */
  start?: number;
  /** Its news have been seen. */
  onSeen?: () => void;
}

/** Where the player was when she left a shop: the tab, and the card in the middle of each. */
export interface ShopMemory {
  tab: number;
  cards: number[];
}

interface ShopOptions {
  tabs: readonly ShopTab[];
  /** The tab that opens first. */
  tab?: number;
  /** What of the player's goods is shown above the cards. */
  goods: readonly CountedGoods[];
  /** From one card to the next. */
  step?: number;
  /** Where the chosen card stands, larger than its neighbours; the middle of the screen when left out. */
  x?: number;
  /** All cards are equally large and begin at the left. */
  isPlain?: boolean;
  onClose?: (left: ShopMemory) => void;
}

interface Row {
  tab: ShopTab;
  holder: Group;
  drag: CardDrag;
  /** Where the holder stands for the first and for the last card. */
  first: number;
  last: number;
  button?: Picture;
  mark?: Picture;
}

/** Of a plain row, from the edges of the screen. */
const margin = 170;

/** A shop over the whole screen: cards in a row that can be dragged, tabs at the side and the player's goods on top. */
export class ShopPanel extends PopUpLayer {
  readonly counters: GoodsCounters;
  private readonly rows: Row[];
  private readonly step: number;
  private open?: Row;

  constructor(
    game: Game,
    private readonly options: ShopOptions,
  ) {
    super(game);
    const { game_width, sounds } = game;
    const { tabs, goods, tab = 0, step = 290 } = options;
    this.step = step;
    sounds.play('show_popup_audio');
    addScenery(game, 'mapSB_bg', this);
    game.popUps.cover(this);
    this.rows = tabs.map((each) => this.addRow(each));
    if (tabs.length > 1) this.addTabs();
    this.counters = new GoodsCounters(game, goods, { parent: this, delay: 0 });
    const cross = { x: game_width - 56, y: 46, parent: this };
    addButton(game, 'btn_cancel', { ...cross, onPress: () => this.close() });
    this.showTab(tab);
  }

  /** Opens a tab where the player has left it, or with one of its cards in the middle. */
  showTab(tab: number, card?: number): void {
    const row = this.rows[tab];
    if (!row) return;
    const { drag, holder, mark } = row;
    const place = card === undefined ? drag.place : this.placeFor(row, card);
    if (row !== this.open) {
      this.open = row;
      for (const each of this.rows) this.markOpen(each, each === row);
      if (mark) row.tab.onSeen?.();
      mark?.destroy();
      row.mark = undefined;
      holder.x = this.game.game_width + this.step;
    }
    drag.glideTo(place, 800);
  }

  tabButton(tab: number): Picture | undefined {
    return this.rows[tab]?.button;
  }

  /** Brings a card of the open tab to the middle. */
  centre(card: number, onEnd?: () => void): void {
    const row = this.open;
    if (row) row.drag.glideTo(this.placeFor(row, card), 300, onEnd);
  }

  /** Has all cards show what is so now. */
  redraw(): void {
    for (const { tab } of this.rows) for (const card of tab.cards) if (card.picture) card.redraw();
  }

  override close(): void {
    super.close();
    const { clock } = this.game;
    const cards = this.rows.map(({ drag, first }) => Math.round((first - drag.place) / this.step));
    const tab = this.rows.indexOf(this.open!);
    clock.tween<Group>(this, { alpha: 0 }, 200, { onEnd: () => this.destroy() });
    this.options.onClose?.({ tab, cards });
  }

  private placeFor({ first, last }: Row, card: number): number {
    return Math.max(last, first - card * this.step);
  }

  private addRow(tab: ShopTab): Row {
    const { game, step, options } = this;
    const { game_width, game_height } = game;
    const { cards } = tab;
    const { isPlain = false, x = game_width / 2 } = options;
    const length = (cards.length - 1) * step;
    const first = isPlain ? Math.max(margin, (game_width - length) / 2) : x;
    const last = isPlain ? Math.min(first, game_width - margin - length) : first - length;
    const holder = new Group({ y: game_height / 2 + 42, visible: false, parent: this });
    for (const [at, card] of cards.entries()) {
      card.x = at * step;
      holder.addChild(card);
    }
    pressable(holder, { area: new Rectangle(-game_width, -270, length + 2 * game_width, 540) });
    const onMove = () => {
      for (const card of cards) if (card.visible) card.draw();
    };
    const drag = new CardDrag(game, holder, { axis: 'x', first, last, growsAt: isPlain ? undefined : x, onMove });
    const row = { tab, holder, drag, first, last };
    holder.x = this.placeFor(row, tab.start ?? 0);
    return row;
  }

  private addTabs(): void {
    const { game, rows } = this;
    const { game_height } = game;
    new Picture('map_shop_panel', { parent: this });
    for (const [at, row] of rows.entries()) {
      const { picture, unseen = 0 } = row.tab;
      if (!picture) continue;
      const place = { x: 65, y: game_height / 2 + (at - (rows.length - 1) / 2) * 123, parent: this };
      row.button = addButton(game, picture, { ...place, onPress: () => this.showTab(at) });
      if (unseen > 0) row.mark = addBadge(unseen, { x: 26, y: -26 }, row.button);
    }
  }

  private markOpen({ holder, button, tab }: Row, isOpen: boolean): void {
    holder.visible = isOpen;
    if (!button) return;
    button.show(isOpen ? tab.picture! : `${tab.picture}_off`);
    button.scale.set(isOpen ? 1 : 0.9);
    pressable(button).enabled = !isOpen;
  }
}
