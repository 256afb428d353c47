/*
 * Offers horses for sale, one card per row of the horse shop record, which is brought up to date
 * before anything is read from it. A tap on a card's button runs the purchase, which either stops
 * with a message or closes the shop and hands the horse to the caller. Without `ranch_walk` the
 * shop still opens, but its cards carry no price or button.
 */
import type { Game } from '../Game';
import { type HorseRecord, rows } from '../record';
import { tell } from '../ui/popUps/tell';
import { GoodsCard } from '../ui/shop/GoodsCard';
import { ShopPanel } from '../ui/shop/ShopPanel';
import { stepDone, teach } from '../ui/walkthrough/steps';
import { hasFreePlace, updateHorseShop } from './horses/places';

/** All horses that can live on the ranch. `onBought` hears who has come. */
export function openHorseShop(game: Game, onBought: (horse: HorseRecord) => void): void {
  const { config, herd } = game;
  const { global } = config;
  updateHorseShop(config);

  const buy = (type: number) => {
    if (!global.first_horse && type > 1) return tell(game, 'First you need to buy American Quarter!');
    if (!hasFreePlace(global)) return tell(game, "Can't buy a horse, the ranch has no room for more.");
    const horse = herd.buy(type);
    if (!horse) return tell(game, 'Not enough coins.');
    stepDone(game, 'buy_first_horse');
    shop.close();
    onBought(horse);
  };

  const cards = rows(global.horse_shop).map(
    ({ source }, at) =>
      new GoodsCard(game, () => {
        // The row is read anew at each call, so a card can follow changes in the record. Horse
        // types count from 1 and rows from 0, hence `at + 1` below.
        const { locked, name, owned, price, stars_needed: need } = rows(global.horse_shop)[at];
        const look = { name, picture: locked ? 'horse_locked' : `${source}_thumbnail` };
        if (!global.ranch_walk) return { ...look, picture: 'horse_locked', note: 'Locked' };
        const offer = { ...look, price: { coins: price } };
        if (owned) return { ...offer, note: 'Owned!' };
        if (locked) return { ...offer, stars: { have: config.stars, need } };
        return { ...offer, button: { picture: 'mapSB_btn_buy', onTap: () => buy(at + 1) } };
      }),
  );
  // Opens at the first horse not yet owned; when all are owned, `findIndex` gives -1 and the shop
  // starts at card 0.
  const start = Math.max(
    0,
    rows(global.horse_shop).findIndex(({ owned }) => !owned),
  );
  const shop = new ShopPanel(game, { tabs: [{ cards, start }], goods: ['coins'] });
  if (!global.ranch_walk) tell(game, 'You need to progress with the story to start buying horses.');
  else if (!global.first_horse)
    game.clock.after(900, () => cards[0].button && teach(game, 'buy_first_horse', cards[0].button, { angle: 'right' }));
}
