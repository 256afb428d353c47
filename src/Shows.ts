import { EnergyBar } from './economy/EnergyBar';
import type { Game } from './Game';
import type { Conversations, HorseShopRecord, PetItemRecord, ShopItemRecord } from './record';
import { PopUpFeedbackUs } from './social/PopUpFeedbackUs';
import { PopUpChapterUnlocked } from './story/PopUpChapterUnlocked';
import { PopUpConversationShow } from './story/PopUpConversationShow';
import { PopupGoToValley } from './ui/PopupGoToValley';

/**
 * What one room shows on the screens of the others: `game.show.conversation(...)`.
 * A room that builds such a piece opens it here; until then the caller just goes on.
 */
export class Shows {
  constructor(private readonly game: Game) {}

  /** The player's energy, in a bar around this point. */
  energyBar(x: number, y: number): EnergyBar {
    const bar = new EnergyBar();
    bar.show(x, y, this.game);
    return bar;
  }

  /** A conversation of the story, line by line. */
  conversation(key: keyof Conversations, onEnd: () => void): void {
    const conversation = new PopUpConversationShow();
    conversation.endConversation.addOnce(onEnd);
    conversation.show(key, this.game);
  }

  /** What the challenges of the day give for the play that has just ended. */
  challengeRewards(onEnd: () => void): void {
    onEnd();
  }

  /** The shop, open at its energy. */
  energyShop(): void {}

  /** The shop, open at its rubies. */
  rubyShop(): void {}

  /** Asks the player to write to the makers. */
  feedback(): void {
    new PopUpFeedbackUs().show(this.game, 1, this.game.screens.key === 'level_select');
  }

  /** A bar of energy as a gift or, energized, ten free plays; the player may ask for twice as many. */
  freeEnergyRefill(_bar: EnergyBar, { onClaim }: { energized: boolean; onClaim: () => void; onDouble: () => void }): void {
    onClaim();
  }

  /** The chapter that follows the played one; Play selects it. */
  nextChapter(chapter: number, onPlay: () => void): void {
    const popUp = new PopUpChapterUnlocked();
    popUp.closePopup.addOnce((play) => play && onPlay());
    popUp.show(chapter, this.game);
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
