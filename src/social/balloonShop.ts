import type { Game } from '../Game';
import { PopUpConfirm } from '../ui/popUps/PopUpConfirm';
import { PopUpNotification } from '../ui/popUps/PopUpNotification';
import { GoodsCard } from '../ui/shop/GoodsCard';
import { ShopPanel } from '../ui/shop/ShopPanel';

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

/** Sells balloons of other colours, for rubies. */
export function openBalloonShop(game: Game): void {
  const { cache, config, purse } = game;
  config.social ??= { ownedBallons: [] };
  const { ownedBallons } = config.social;

  const buy = ({ ID, name, price }: Balloon) => {
    const question = new PopUpConfirm();
    question.answerYes.addOnce(() => {
      const isBought = purse.pay({ diamonds: price }, () => ownedBallons.push(ID));
      new PopUpNotification().show(
        isBought ? `Congratulations, you have bought ${name}.` : "You don't have enough diamonds to buy this item.",
        game,
      );
      panel.redraw();
    });
    question.show(`Are you sure you want to buy ${name} for ${price} diamonds?`, game);
  };

  const cards = cache.table<Balloon[]>('socialStore').map(
    (balloon) =>
      new GoodsCard(game, () => {
        const isOwned = ownedBallons.includes(balloon.ID);
        return {
          name: balloon.name,
          picture: balloon.graphics,
          frame: frames[balloon.tier],
          price: { diamonds: balloon.price },
          line: balloon.description,
          note: 'Owned!',
          button: isOwned ? undefined : { picture: 'mapSB_btn_buy', onTap: () => buy(balloon) },
        };
      }),
  );
  const panel = new ShopPanel(game, { tabs: [{ cards }], goods: ['diamonds'] });
}
