/*
 * Shows the player's letters in a scrolling list and does what their cards ask for, as the list
 * passes itself to each card as its actions. Opening and collecting change the letter and the
 * player's record. A letter from the server is reported back on opening if it brings no gifts,
 * otherwise on collecting.
 */
import type { Rectangle } from 'pixi.js';
import { Group } from '../../engine/Group';
import type { Game } from '../../Game';
import { go } from '../../loading/go';
import { unread } from '../../record/mail';
import { ScrollList } from '../../ui/scroll/ScrollList';
import { offerStep } from '../../ui/walkthrough/steps';
import { PopUpMoreGames } from '../PopUpMoreGames';
import { LetterCard } from './LetterCard';
import { goodsIn, isFromServer, type Letter, lettersOf, take } from './letters';
import { showLetter } from './showLetter';

/** The letters that the player has got. */
export class LetterList extends Group {
  constructor(
    private readonly game: Game,
    private readonly mailbox: Group & { stepAside(): void },
    window: Rectangle,
  ) {
    super({ parent: mailbox });
    const letters = lettersOf(game.config);
    const makeRow = (letter: Letter) => {
      const card = new LetterCard(game, letter, this);
      // Only the top letter is pointed out, and only while it is still in its envelope.
      if (letter === letters[0] && !letter.state.read) offerStep(game, 'open_message_icon', card, { angle: 'down' });
      return card;
    };
    new ScrollList(game, { items: letters, makeRow, window, step: 174, parent: this });
  }

  open(letter: Letter): void {
    const { config, saveGameManager, updateNotification } = this.game;
    // Marked first, so that both the save and the count of unread letters include it.
    letter.state.read = true;
    saveGameManager.saveGame();
    updateNotification.dispatch(unread(config));
    if (letter.gifts.length === 0) this.tellServer(letter);
  }

  read(letter: Letter): void {
    this.game.sounds.play('read_more_audio');
    showLetter(this.game, letter);
  }

  /** What the letter brings is the player's before anything is shown. */
  collect(letter: Letter): void {
    const { game, mailbox } = this;
    const { config, purse } = game;
    // The mark is set before anything is paid, so a second call ends here and can't earn the gifts
    // twice.
    if (letter.isTaken) return;
    letter.isTaken = true;
    const goods = goodsIn(letter.gifts);
    // Handed to the purse rather than called here, so that the letter is used up in the same save
    // that brings the goods.
    const change = () => take(letter, config);
    const from = game.screen?.getComponent('gui_top')?.button?.('gui_top_mapmobilna_btn_messages')?.getGlobalPosition();
    this.tellServer(letter);
    // Only a letter with a `social_index` that brings goods gets the rewards pop-up; the others
    // are paid and the mailbox steps aside at once.
    if (!('social_index' in letter.state) || Object.keys(goods).length === 0) {
      purse.earn(goods, { from, change });
      mailbox.stepAside();
      return;
    }
    // The goods are the player's already, but the change is announced only in the callback below,
    // after the rewards.
    purse.earn(goods, { change, isSecret: true });
    game.show.rewards({ look: 'letter', goods, text: 'Congratulations!' }, () => {
      mailbox.stepAside();
      purse.changed.dispatch(goods, from);
    });
  }

  follow({ button }: Letter): void {
    const { game, mailbox } = this;
    // Going to the map ends the mailbox for good; for the other pop-up it is only hidden and comes
    // back afterwards.
    if (button?.leadsTo === 'viewExpansionMap') {
      mailbox.destroy();
      go(game, 'map_build', { open: 'newLand' });
      return;
    }
    mailbox.visible = false;
    new PopUpMoreGames(game).onClose.add(() => {
      // The mailbox may have been destroyed in the meantime.
      if (!mailbox.destroyed) mailbox.visible = true;
    });
  }

  /** It need not answer: the letter is the player's as it is. */
  private tellServer(letter: Letter): void {
    if (isFromServer(letter)) void this.game.socialTools.socialAcceptVisit(letter.state.social_index, letter.state.id);
  }
}
