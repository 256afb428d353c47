/*
 * Opens the shop for coins, rubies or energy. The product lists become functions that each
 * describe one offer, and every card gets one of them. A tap leads down one of three ways:
 * `buyPack` for money, a question and the purse for rubies, or an advert. The first two receive
 * `onEnd`, which closes the shop; the advert relies on the signal `closeProductShop`, which also
 * keeps two of these shops from standing open together.
 */
import type { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { now } from '../../record';
import { hasFreePlays } from '../../record/hasFreePlays';
import { addButton } from '../../ui/addButton';
import { ask } from '../../ui/popUps/ask';
import { tell } from '../../ui/popUps/tell';
import { GoodsCard, type Offer } from '../../ui/shop/GoodsCard';
import { ShopPanel } from '../../ui/shop/ShopPanel';
import { minutesToAdvert } from '../advertWindow';
import { isFull } from '../energy';
import { noAdvert } from '../RewardedAds';
import { shopProducts } from '../ShopProducts';
import { buyPack } from './buy';
import { bonusOf, type Pack } from './packs';
import { packPrice } from './payMoney';
import { showThanks } from './showThanks';

const frame = 'shop_card_frame' as const;
/**
 * What a card shows apart from its price and button, which depend on the way of paying.
 */
type Look = Pick<Offer, 'name' | 'icon' | 'picture' | 'frame'>;
const playsInfo = '50 Plays means that you can play hidden object scenes 50 times without consuming your energy.';

/**
 * The goods called `diamonds` in the purse are `rubies` in a pack, so `kind` translates. `picture`
 * is only a beginning: the number of the card is appended.
 */
const looks = {
  coins: { list: 'coins_popup', kind: 'coins', picture: 'coins_buy_card_', icon: 'popup_coin_icon', bonus: 'icon_coin_sticker' },
  diamonds: { list: 'diamonds_popup', kind: 'rubies', picture: 'rubies_buy_card_', icon: 'map_shop_diamond', bonus: 'icon_rubie_sticker' },
} as const;

/** Sells packs of one kind of goods. The pluses above its cards lead to the others, which take its place. */
export function openProductShop(game: Game, sold: 'coins' | 'diamonds' | 'energy'): void {
  // Closes a shop that is still open. It must come before the new shop listens to the same signal,
  // or that one would be closed as well.
  game.closeProductShop.dispatch();
  // `shop` is declared only further down, so it is wrapped in functions. None of them may run
  // before the panel has been built.
  const offers = sold === 'energy' ? energyOffers(game, () => shop.close()) : packOffers(game, sold, () => shop.close());
  const cards = offers.map((offer) => new GoodsCard(game, offer));
  const onClose = () => game.shell.analytics?.log('CancelCoinsShop', { action: 'canceled' });
  const shop = new ShopPanel(game, { goods: ['energy', 'coins', 'diamonds'], tabs: [{ cards }], step: 256, isPlain: true, onClose });
  // This plus would lead to the shop that is already open. The `!` holds as long as `goods` above
  // lists all three kinds.
  shop.counters.plusOf(sold)!.visible = false;
  // An advert that was watched for energy has done what the shop was opened for.
  game.closeProductShop.addOnce(() => shop.close(), shop);
  // A shop that has gone must not be closed again by the next dispatch.
  shop.once('destroyed', () => game.closeProductShop.removeAll(shop));
}

function packOffers(game: Game, sold: keyof typeof looks, onEnd: () => void): (() => Offer)[] {
  const { list, kind, picture, icon, bonus } = looks[sold];
  const products = Object.values(shopProducts(game)[list]);
  // Each offer is a function, so its bonus and price are read from the record when they are asked
  // for, not when the list is made.
  return products.map(({ value }, at) => () => {
    const pack: Pack = { kind, value };
    const draw = (card: Group) => {
      addBonus(game, pack, card, bonus);
      // Only the last product wears this mark, so the order of the list matters. It also numbers
      // the pictures: the third pack of coins takes `coins_buy_card_3`.
      if (at === products.length - 1) new Picture('shop_card_best_offer', { x: 58, y: -187, anchor: 0.5, parent: card });
    };
    const button = { picture: 'shop_card_btn_buy', onTap: () => void buyPack(game, pack, onEnd) };
    return { name: String(value), icon, picture: `${picture}${at + 1}`, frame, price: () => packPrice(game.config), button, draw };
  });
}

/** Energy for an advert or for rubies, and plays that take none. */
function energyOffers(game: Game, onEnd: () => void): (() => Offer)[] {
  // Until she has watched one, its button shines.
  const strip = game.shell.adverts && !game.config.first_watch_ad ? 'btn_watch_ad_animated' : undefined;
  // Without adverts the button is still there, and a tap on it explains why nothing can be
  // watched.
  const watch = { picture: 'energy_panel_btn_watch_ad', strip, onTap: () => watchAdvert(game) };

  const forRubies = (card: Look, energy: number, rubies: number): Offer => {
    const button = { picture: 'shop_card_btn_buy', onTap: () => askForRubies(game, energy, rubies, onEnd) };
    return { ...card, price: { diamonds: rubies }, button };
  };
  // Takes only the picture from the card: the name becomes, say, "50 Plays", and the icon of
  // energy is left out.
  const plays = ({ picture }: Look, value: number): Offer => {
    const pack: Pack = { kind: 'energized', value };
    const draw = (parent: Group) => {
      new Picture('shop_card_sticker_energized', { y: -200, anchor: 0.5, parent });
      const explain = () => tell(game, playsInfo);
      addButton(game, 'energy_info_mark', { x: 92, y: -162, parent, onTap: explain });
      // Without an icon the sticker spells out "Plays" behind the number.
      addBonus(game, pack, parent);
    };
    const button = { picture: 'shop_card_btn_buy', onTap: () => void buyPack(game, pack, onEnd) };
    return { name: `${value} Plays`, picture, frame, price: () => packPrice(game.config), button, draw };
  };

  return Object.values(shopProducts(game).energy_popup).map(({ value, value_type, price, price_type }, at) => () => {
    const card = { name: String(value), icon: 'energy_energy_icon', picture: `energy_buy_card_${at + 1}`, frame };
    // Rubies are tested first, then free plays. Whatever remains counts as the free advert, so a
    // product with another kind of price would end up there too.
    if (price_type === 'rubies') return forRubies(card, value, Number(price));
    return value_type === 'energized' ? plays(card, value) : { ...card, price: () => 'Free', button: watch };
  });
}

/** The first pack of its kind holds more. */
function addBonus(game: Game, pack: Pack, card: Group, icon?: string): void {
  // No bonus, no sticker.
  const bonus = bonusOf(game.config, pack);
  if (!bonus) return;
  const parent = new Picture('sticker_first_purchase', { y: 82, anchor: 0.5, parent: card });
  const text = new Label(icon ? `+${bonus}` : `+${bonus} Plays`, { y: -28, size: 28, anchor: 0.5, parent });
  // The label is centred, so half its width reaches its right edge, and 26 more make room for the
  // icon: a text 60 wide puts it at 56.
  if (icon) new Picture(icon, { x: text.width / 2 + 26, y: -28, anchor: 0.5, scale: 1.3, parent });
}

const refuse = (game: Game, text: string) => tell(game, text);

function askForRubies(game: Game, energy: number, price: number, onEnd: () => void): void {
  const { config, purse, syncApiManager } = game;
  // The state of the bar is checked before the rubies, so nobody is told that she lacks rubies for
  // energy she couldn't use.
  if (hasFreePlays(config.global)) refuse(game, 'You already have an\nEnergized bar!');
  else if (isFull(config)) refuse(game, 'You already have a\nfull Energy bar!');
  else if (!purse.has({ diamonds: price })) refuse(game, 'Not enough rubies.');
  else {
    ask(game, `Are you sure you want to buy ${energy} Energy\nfor ${price} Rubies?`, () => {
      // Checked again at yes, because the rubies may have changed while the question was open.
      if (!purse.has({ diamonds: price })) return;
      // Gain and price go through one call, the price as a negative amount, so that neither is
      // booked without the other.
      purse.earn({ energy, diamonds: -price });
      syncApiManager.upload();
      // The shop closes through `onEnd`, which is handed to the thanks and not called here.
      showThanks(game, [{ text: `You've got ${energy} energy`, picture: 'popup_buy_energy' }], onEnd);
    });
  }
}

/**
 * Goes through the reasons against an advert and shows the first that holds. It tests for adverts
 * at all before asking whether one is loaded, since `shell.adverts` may be missing.
 */
function watchAdvert(game: Game): void {
  const { config, shell, show } = game;
  const { global } = config;
  const minutes = () => minutesToAdvert(global, now());
  if (hasFreePlays(global)) refuse(game, 'You already have an\nEnergized bar!');
  else if (!shell.adverts) refuse(game, 'The option is not available on this platform!');
  else if (isFull(config)) refuse(game, 'Your energy is full!');
  else if (!shell.adverts.isLoaded()) {
    // This tap gets a refusal, but a later one may find the advert loaded.
    shell.adverts.load();
    refuse(game, noAdvert);
  } else if (minutes() !== undefined) {
    // One minute reads "a minute", five read "5 minutes".
    const wait = minutes() === 1 ? 'a minute' : `${minutes()} minutes`;
    refuse(game, `We're sorry, there are no ads for you at the moment. Come back in about ${wait}.`);
  } else void show.advert('Buy energy');
}
