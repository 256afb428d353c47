import { EnergyBar } from './economy/EnergyBar';
import { offerEnergy } from './economy/offerEnergy';
import { type EnergyGift, PopUpFreeEnergyRefill } from './economy/PopUpFreeEnergyRefill';
import { PopUpReward, type RewardAnswers, type RewardCard } from './economy/PopUpReward';
import type { Reward } from './economy/Reward';
import { RewardedAds } from './economy/RewardedAds';
import type { Game } from './Game';
import type { Conversations, HorseShopRecord, PetItemRecord, ShopItemRecord } from './record';
import { PopUpFeedbackUs } from './social/PopUpFeedbackUs';
import { PopUpChapterUnlocked } from './story/PopUpChapterUnlocked';
import { PopUpConversationShow } from './story/PopUpConversationShow';
import { PopUpNewChapterAvailable } from './story/PopUpNewChapterAvailable';
import { prepareLine } from './story/prepareLine';
import { PopUpNotification } from './ui/popUps/PopUpNotification';
import { PopupGoToValley } from './ui/popUps/PopupGoToValley';

const failingSaves =
  "Oh dear, this device can't save your game! Its storage may be full, or this is a private window. You can play on, but your progress may get lost.";

/**
 * What one room shows on the screens of the others: `game.show.conversation(...)`.
 * A room that builds such a piece opens it here; until then the caller just goes on.
 */
export class Shows {
  private readonly adverts: RewardedAds;
  private knowsOfFailingSaves = false;

  constructor(private readonly game: Game) {
    this.adverts = new RewardedAds(game, (reward, onClaim) => this.reward({ reward }, { onClaim }));
  }

  /** The player's energy, in a bar around this point. Who sees it may soon want an advert. */
  energyBar(x: number, y: number): EnergyBar {
    this.adverts.load();
    return new EnergyBar(this.game, { x, y, parent: this.game.hud });
  }

  /**
   * An advert that doubles the reward or, without one, brings energy; the player is paid at its end.
   * False when there was none to show: what the player gets then is up to the caller.
   */
  advert(reward?: Reward): Promise<boolean> {
    return this.adverts.show(reward);
  }

  /** Before the player goes on from a play: that the device doesn't keep it. She hears it once. */
  failingSaves(onEnd: () => void): void {
    if (!this.game.saveGameManager.isFailing || this.knowsOfFailingSaves) {
      onEnd();
      return;
    }
    this.knowsOfFailingSaves = true;
    const popUp = new PopUpNotification();
    popUp.closePopup.addOnce(onEnd);
    popUp.show(failingSaves, this.game, 0);
  }

  /** Something that the player has earned. The answers credit it, or double it with an advert. */
  reward(card: RewardCard, answers: RewardAnswers): void {
    new PopUpReward().show(card, answers, this.game);
  }

  /** A conversation of the story, line by line. */
  conversation(key: keyof Conversations, onEnd: () => void): void {
    const conversation = new PopUpConversationShow();
    conversation.endConversation.addOnce(onEnd);
    conversation.show(key, this.game);
  }

  /** Has the first speakers at hand before a conversation opens. */
  prepareConversation(key: keyof Conversations): void {
    const line = this.game.global[key]?.[1];
    if (line) prepareLine(this.game, line);
  }

  /** What the challenges of the day give for the play that has just ended. */
  challengeRewards(onEnd: () => void): void {
    onEnd();
  }

  /** The shop, open at its energy. */
  energyShop(): void {
    offerEnergy(this.game);
  }

  /** The shop, open at its rubies. */
  rubyShop(): void {
    new PopUpNotification().show('The ruby shop opens soon.', this.game);
  }

  /** Asks the player to write to the makers. */
  feedback(): void {
    new PopUpFeedbackUs().show(this.game, 1, this.game.screens.key === 'level_select');
  }

  /** A whole bar of energy, or free plays in its place. */
  freeEnergyRefill(gift: EnergyGift, onEnd: () => void): void {
    new PopUpFreeEnergyRefill(this.game, onEnd).show(gift);
  }

  /** The chapter that follows the played one; Play selects it. */
  nextChapter(chapter: number, onPlay: () => void): void {
    const popUp = new PopUpChapterUnlocked();
    popUp.closePopup.addOnce((play) => play && onPlay());
    popUp.show(chapter, this.game);
  }

  /** In the valley: a chapter has come that the player doesn't know yet. */
  newChapter(chapter: number, onClose: () => void): void {
    const popUp = new PopUpNewChapterAvailable(this.game);
    popUp.closePopup.addOnce(onClose);
    popUp.show(chapter);
  }

  funHouseReminder(_onBuild: () => void): void {}

  /** Asks the player over to the valley. */
  wayToValley(text: string, onYes: () => void): void {
    const popUp = new PopupGoToValley();
    popUp.answerYes.addOnce(onYes);
    popUp.show(text, this.game);
  }

  /** A row of a shop that can be bought from now on. */
  unlockedItem(_row: ShopItemRecord | PetItemRecord | HorseShopRecord, onClose: () => void): void {
    onClose();
  }
}
