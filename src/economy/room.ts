import type { Placement } from '../engine/Group';
import type { Room } from '../Room';
import type { Goods } from '../record/goods';
import { tell } from '../ui/popUps/tell';
import { SurpriseBoxes } from './boxes/SurpriseBoxes';
import { Calendar } from './calendar/Calendar';
import { EnergyBar } from './EnergyBar';
import { regainEnergy } from './energy';
import { OfferButton } from './offer/OfferButton';
import { hasOffer, PopUpSpecialOffer } from './offer/PopUpSpecialOffer';
import { Purse } from './Purse';
import type { Reward } from './Reward';
import { noAdvert, RewardedAds } from './RewardedAds';
import { type EnergyGift, refillEnergy } from './refillEnergy';
import { RewardDraw } from './rewards/RewardDraw';
import { SpecialPackageManager } from './SpecialPackageManager';
import { openProductShop } from './shop/ProductShop';
import { type RewardAnswers, type RewardCard, showReward } from './showReward';
import { type Rewards, showRewards } from './showRewards';

export const room: Room = {
  fields(game) {
    game.recordClock.passed.add((seconds) => regainEnergy(game.config, seconds));
    game.recordClock.passed.add(() => game.specialPackageManager.updateActivePackage());
    return {
      purse: new Purse(game),
      rewards: new RewardDraw(game),
      specialPackageManager: new SpecialPackageManager(game),
      show_ad_from: '',
    };
  },
  shows(game) {
    const reward = (card: RewardCard, answers: RewardAnswers) => showReward(game, card, answers);
    const adverts = new RewardedAds(
      game,
      (earned, onClaim) => reward({ reward: earned }, { onClaim }),
      () => tell(game, noAdvert),
    );
    return {
      rewards: (rewards, onEnd) => showRewards(game, rewards, onEnd),
      energyBar(x, y) {
        adverts.load();
        return new EnergyBar(game, { x, y, parent: game.hud });
      },
      advert: (occasion, doubled) => adverts.show(occasion, doubled),
      reward,
      energyShop: () => openProductShop(game, 'energy'),
      coinShop: () => openProductShop(game, 'coins'),
      rubyShop: () => openProductShop(game, 'diamonds'),
      offerButton: (placement) => {
        if (hasOffer(game)) new OfferButton(game, { ...placement, onPress: () => game.show.offer() });
      },
      offer(onEnd) {
        if (hasOffer(game)) new PopUpSpecialOffer(game).onClose.addOnce(() => onEnd?.());
        else onEnd?.();
      },
      surpriseBoxes: (onClose) => void new SurpriseBoxes(game, onClose),
      calendar: (onEnd) => void new Calendar(game, onEnd),
      freeEnergyRefill: (gift, onEnd) => refillEnergy(game, gift, onEnd),
    };
  },
};

declare module '../Game' {
  interface RoomFields {
    purse: Purse;
    rewards: RewardDraw;
    specialPackageManager: SpecialPackageManager;
    /** What the last advert was shown for. */
    show_ad_from: string;
  }
}

declare module '../Shows' {
  interface Shows {
    /** The player's energy, in a bar around this point. Who sees it may soon want an advert. */
    energyBar(x: number, y: number): EnergyBar;
    /**
     * An advert that pays once more what the player has just earned or, without that, brings energy.
     * `occasion` names it in reports. Gives all that she has got, for the caller to let it fly into the bar.
     * Nothing when there was none to show: what the player gets then is up to the caller.
     */
    advert(occasion: string, reward?: Reward): Promise<Reward | undefined>;
    /** Something that the player has earned and already has. */
    reward(card: RewardCard, answers: RewardAnswers): void;
    /** The same on a card of its occasion; at Claim all of it flies off, one after the other. */
    rewards(rewards: Rewards, onEnd: () => void): void;
    /** The shop, open at its energy. */
    energyShop(): void;
    /** The shop, open at its coins. */
    coinShop(): void;
    /** The shop, open at its rubies. */
    rubyShop(): void;
    /** The login calendar. Show it only when today's reward is due (`record/dailyReward.ts`). */
    calendar(onEnd: () => void): void;
    /** The special offer that runs, if there is one. */
    offer(onEnd?: () => void): void;
    /** The door to it in an area's top bar. */
    offerButton(placement: Placement): void;
    /** Lets the player open one of her surprise boxes. */
    surpriseBoxes(onClose: (goods: Goods) => void): void;
    /** A whole bar of energy, or free plays in its place. */
    freeEnergyRefill(gift: EnergyGift, onEnd: () => void): void;
  }
}
