/*
 * Shows one card for each balloon in the socialStore table, and lets the player buy balloons and
 * choose among those she owns. A card keeps no state: it is worked out from config.social, which
 * buying and choosing change before they redraw the panel.
 */
import type { Game } from '../Game';
import { ask } from '../ui/popUps/ask';
import { tell } from '../ui/popUps/tell';
import { GoodsCard, type Offer } from '../ui/shop/GoodsCard';
import { ShopPanel } from '../ui/shop/ShopPanel';

/**
 * Ownership is remembered by ID, but the choice by graphics, so changing either in the table cuts
 * the tie to existing saves.
 */
interface Balloon {
  ID: number;
  name: string;
  description: string;
  graphics: string;
  price: number;
  /** 1 plain, 2 elite, 3 special. */
  tier: 1 | 2 | 3;
}

const frames = { 1: 'mapSB_frame', 2: 'mapSB_frame_special', 3: 'mapSB_frame_premium' } as const;
/** The red one, with which everybody begins. */
const first = 1;

/** Sells other balloons for rubies; the one that she chooses takes her to her friends from now on. */
export function openBalloonShop(game: Game): void {
  const { cache, config, purse, saveGameManager } = game;
  const balloons = cache.table<Balloon[]>('socialStore');
  // Has to come before the cards, which read the list of owned balloons; an existing record is
  // kept.
  config.social ??= { ownedBallons: [first] };
  const { social } = config;

  const buy = ({ ID, name, price }: Balloon) => {
    ask(game, `Are you sure you want to buy ${name} for ${price} rubies?`, () => {
      const isBought = purse.pay({ diamonds: price }, () => social.ownedBallons.push(ID));
      if (isBought) tell(game, `Congratulations, you have bought ${name}.`);
      else tell(game, "You don't have enough rubies to buy this item.", () => game.show.rubyShop());
      // Buying doesn't choose: the card now offers the choice instead of the purchase.
      panel.redraw();
    });
  };

  const choose = ({ graphics }: Balloon) => {
    social.balloon = graphics;
    saveGameManager.saveGame();
    panel.redraw();
  };

  // The order matters: a balloon not owned can only be bought, whatever is chosen. While nothing
  // has been chosen, the first in the table counts as chosen.
  const offer = (balloon: Balloon): Offer => {
    const { ID, name, description, graphics, price, tier } = balloon;
    const card = { name, picture: graphics, frame: frames[tier], price: { diamonds: price }, line: description };
    if (!social.ownedBallons.includes(ID)) return { ...card, button: { picture: 'mapSB_btn_buy', onTap: () => buy(balloon) } };
    if (graphics === (social.balloon ?? balloons[0]?.graphics)) return { ...card, note: 'Chosen!' };
    return { ...card, button: { text: 'Choose', onTap: () => choose(balloon) } };
  };

  const panel = new ShopPanel(game, {
    tabs: [{ cards: balloons.map((balloon) => new GoodsCard(game, () => offer(balloon))) }],
    goods: ['diamonds'],
  });
}
