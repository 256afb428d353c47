import type { Room } from '../Room';
import { PopUpNotification } from '../ui/popUps/PopUpNotification';
import { EnergyBar } from './EnergyBar';
import { regainEnergy } from './energy';
import { offerEnergy } from './offerEnergy';
import { type EnergyGift, PopUpFreeEnergyRefill } from './PopUpFreeEnergyRefill';
import { PopUpReward, type RewardAnswers, type RewardCard } from './PopUpReward';
import { Purse } from './Purse';
import type { Reward } from './Reward';
import { RewardedAds } from './RewardedAds';
import type { SpecialPackageManager } from './SpecialPackageManager';

export const room: Room = {
  fields(game) {
    game.recordClock.passed.add((seconds) => regainEnergy(game.config, seconds));
    return { purse: new Purse(game) };
  },
  shows(game) {
    const reward = (card: RewardCard, answers: RewardAnswers) => new PopUpReward().show(card, answers, game);
    const adverts = new RewardedAds(game, (earned, onClaim) => reward({ reward: earned }, { onClaim }));
    return {
      energyBar(x, y) {
        adverts.load();
        return new EnergyBar(game, { x, y, parent: game.hud });
      },
      advert: (doubled) => adverts.show(doubled),
      reward,
      energyShop: () => offerEnergy(game),
      coinShop: () => new PopUpNotification().show('The coin shop opens soon.', game),
      rubyShop: () => new PopUpNotification().show('The ruby shop opens soon.', game),
      freeEnergyRefill: (gift, onEnd) => new PopUpFreeEnergyRefill(game, onEnd).show(gift),
    };
  },
};

declare module '../Game' {
  interface RoomFields {
    purse: Purse;
    specialPackageManager: SpecialPackageManager;
  }
}

declare module '../Shows' {
  interface Shows {
    /** The player's energy, in a bar around this point. Who sees it may soon want an advert. */
    energyBar(x: number, y: number): EnergyBar;
    /**
     * An advert that pays once more what the player has just earned or, without that, brings energy.
     * False when there was none to show: what the player gets then is up to the caller.
     */
    advert(reward?: Reward): Promise<boolean>;
    /** Something that the player has earned and already has. */
    reward(card: RewardCard, answers: RewardAnswers): void;
    /** The shop, open at its energy. */
    energyShop(): void;
    /** The shop, open at its coins. */
    coinShop(): void;
    /** The shop, open at its rubies. */
    rubyShop(): void;
    /** A whole bar of energy, or free plays in its place. */
    freeEnergyRefill(gift: EnergyGift, onEnd: () => void): void;
  }
}
