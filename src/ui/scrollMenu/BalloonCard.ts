/*
 * Shows either a button to buy or, for a balloon already in the player's config, one to choose. A
 * purchase goes from the tap through a question to the purse. Success records the ID, swaps the
 * buttons with a short animation and tells the player; a refusal leaves the buy button for another
 * try.
 */
import { Label } from '../../engine/Label';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { Color } from '../enums';
import { GenericButton } from '../generic/GenericButton';
import { buttonPlace, StoreCard, type StoreItem } from './StoreCard';

export interface SocialStoreItem extends StoreItem {
  description: string;
  storeType: 'social';
  /** 1 plain, 2 elite, 3 special. */
  tier: 1 | 2 | 3;
}

const chooseColours = { 1: undefined, 2: 0x6d8fe0, 3: 0xa262c9 };

/** Sells a balloon of another colour, for rubies. */
export class BalloonCard extends StoreCard<SocialStoreItem> {
  /** The player wants a balloon that she can't pay. */
  readonly onNotEnoughMoney = new Signal<[currency: string]>();

  constructor(game: Game, item: SocialStoreItem) {
    super(game, item);
    this.addText(item.description, 24);
    if (this.owned.includes(item.ID)) {
      this.addChooseButton();
      return;
    }
    const { name, price } = item;
    const question = `Are you sure you want to buy ${name} for ${price} ${this.currency}?`;
    const button = this.addBuyButton(item.tier === 3 ? 'mapSB_btn_buy_special' : 'mapSB_btn_buy', () =>
      this.ask(question, () => {
        if (this.buy()) button.destroy();
      }),
    );
  }

  private get owned(): (number | string)[] {
    const { config } = this.game;
    // Makes the record where the config has none yet. The array itself is returned, not a copy, so
    // the push in `buy` lands in the config.
    config.social ??= { ownedBallons: [] };
    return config.social.ownedBallons;
  }

  private buy(): boolean {
    const { game, item } = this;
    if (!game.purse.pay({ diamonds: item.price }, () => this.owned.push(item.ID))) {
      const refusal = this.tell(`You don't have enough ${this.currency} to buy this item.`);
      // Listeners hear of it once the refusal is closed, not while it is still open.
      refusal.closePopup.add(() => this.onNotEnoughMoney.dispatch(this.currency));
      return false;
    }
    const bought = new Label('Item bought', { ...buttonPlace, size: 28, fill: Color.ORVIA_BROWN, anchor: 0.5, parent: this });
    // The note stays for 2 seconds and fades for 1 more; the choose button comes after that, since
    // both use the same place.
    game.clock.tween(bought, { y: bought.y - 30, alpha: 0 }, 1000, { delay: 2000, onEnd: () => this.showChoice(bought) });
    this.tell(`Congratulations, you have bought ${item.name}.`);
    return true;
  }

  private showChoice(bought: Label): void {
    bought.destroy();
    const button = this.addChooseButton();
    // Starts 20 below its place, at 217, and rises to 197 while it fades in.
    button.y += 20;
    button.alpha = 0;
    this.game.clock.tween(button, { y: buttonPlace.y, alpha: 1 }, 1000);
  }

  /** Nothing can be done with a chosen balloon yet. */
  private addChooseButton(): GenericButton {
    return new GenericButton(this.game, { text: 'Choose', ...buttonPlace, color: chooseColours[this.item.tier], height: 52, parent: this });
  }
}
