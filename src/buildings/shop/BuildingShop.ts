/*
 * Runs the building shop: it makes the cards of each tab, decides which tab and card to open at,
 * and passes on what the player takes. A tap on a card's button goes through `take`, which checks
 * the purse, to `handOver`, which closes the panel and reports the choice with its picture on the
 * screen. A goal that is to be taken at once joins that path at `handOver`. Where the player left
 * off is kept on the game, so it outlives this object.
 */
import type { Game } from '../../Game';
import { tell } from '../../ui/popUps/tell';
import { GoodsCard } from '../../ui/shop/GoodsCard';
import { type ShopMemory, ShopPanel } from '../../ui/shop/ShopPanel';
import { priceOf, type ShopTab } from '../catalogue';
import type { Choice } from '../PlacedBuilding';
import { buildingOffer } from './buildingOffer';
import type { Seen } from './flyToMap';
import { guideToFountain } from './guideToFountain';
import { handOver } from './handOver';
import { countNews, itemsIn, markSeen, newestCard } from './offer';

/** Where the shop opens, when somebody is led to it. */
export interface ShopGoal {
  tab: ShopTab;
  /** The row of the shop's table. */
  row: number;
  /** It is taken at once: the fun house, from its own invitation. */
  isTaken?: boolean;
}

/**
 * A position among the tabs, not a tab's number: position 1 holds tab 2.
 */
const decorations = 1;
/**
 * Locking and unlocking the input must name the same reason, hence one constant for both.
 */
const coming = 'a card of the shop comes by itself';
export const freshShopMemory = (): ShopMemory => ({ tab: decorations, cards: [] });

interface ShopOptions {
  goal?: ShopGoal;
  /** The shop closes because something was taken; `seen` is its picture on the screen. */
  onTaken: (choice: Choice, seen: Seen) => void;
}

/** Offers all that can be put on the map. It is paid there. */
export class BuildingShop {
  private readonly panel: ShopPanel;
  private readonly tabs: readonly ShopTab[];
  private readonly cards: readonly GoodsCard[][];

  constructor(
    private readonly game: Game,
    private readonly options: ShopOptions,
  ) {
    const { config, shopMemory } = game;
    const { global } = config;
    const { goal } = options;
    // Tab 4 appears only when it has something in it. It comes last, so the positions of the
    // others, which the shop memory relies on, stay the same.
    this.tabs = itemsIn(config, 4).length > 0 ? [1, 2, 3, 4] : [1, 2, 3];
    this.cards = this.tabs.map((tab) => this.cardsOf(tab));
    const isFirstVisit = !global.first_building_builded && !goal;
    this.panel = new ShopPanel(game, {
      tabs: this.tabs.map((tab, at) => {
        const unseen = countNews(config, tab);
        const hasFunHouse = tab === 1 && global.map_shop_fun_house;
        // The first card wins on a first visit or while the fun house is offered, then the newest
        // unseen one, then the card where the player left this tab.
        const start = isFirstVisit || hasFunHouse ? 0 : unseen > 0 ? newestCard(config, tab) : shopMemory.cards[at];
        return { picture: `map_shop_btn_group${tab}`, cards: this.cards[at], unseen, start, onSeen: () => markSeen(config, tab) };
      }),
      tab: isFirstVisit ? decorations : goal ? this.tabs.indexOf(goal.tab) : shopMemory.tab,
      goods: ['coins'],
      onClose: (left) => {
        game.shopMemory = left;
        game.new_building_available = false;
        game.screen?.getComponent('gui_top')?.refresh?.();
      },
    });
    if (isFirstVisit) guideToFountain(game, this.cards[decorations][0]);
    if (goal) this.show(goal);
  }

  private cardsOf(tab: ShopTab): GoodsCard[] {
    const { game } = this;
    return itemsIn(game.config, tab).map(
      (item, at) => new GoodsCard(game, () => buildingOffer(game, tab, item, () => this.take({ tab, item }, at))),
    );
  }

  private show({ tab, row, isTaken }: ShopGoal): void {
    const items = itemsIn(this.game.config, tab);
    // A goal names a row by its id, while cards are counted by position among the items on offer,
    // so it has to be looked up. If it isn't on offer, the shop just stays open.
    const at = items.findIndex(({ id }) => id === row);
    if (at === -1) return;
    this.panel.showTab(this.tabs.indexOf(tab), at);
    if (!isTaken) return;
    const { clock, input } = this.game;
    // For these 800 milliseconds the player sees the card but can't take another one before it
    // goes by itself.
    input.lock(coming);
    clock.after(800, () => {
      input.unlock(coming);
      this.handOver({ tab, item: items[at] }, at);
    });
  }

  private take(choice: Choice, at: number): void {
    const { game } = this;
    // The purse is only asked here; nothing is deducted, as payment follows on the map.
    const price = priceOf(game.config, choice.item);
    if (game.purse.has(price)) this.handOver(choice, at);
    else tell(game, 'diamonds' in price ? 'Not enough rubies.' : game.config.global.no_coins_text);
  }

  private handOver(choice: Choice, at: number): void {
    const card = this.cards[this.tabs.indexOf(choice.tab)][at];
    const centre = (onEnd: () => void) => this.panel.centre(at, onEnd);
    handOver(this.game, card, centre, (seen) => {
      this.panel.close();
      this.options.onTaken(choice, seen);
    });
  }
}
