/*
 * Opens the mailbox, or a card with a friendly text when the record holds neither letters nor
 * presents.
 */
import type { Game } from '../../Game';
import { showCard } from '../../ui/popUps/showCard';
import { stepDone } from '../../ui/walkthrough/steps';
import { Mailbox } from './Mailbox';

const empty = "Currently you don't have any messages or social visits, but you may receive them later.";

export function openMailbox(game: Game): void {
  const { customMessages, global, socialVisits } = game.config;
  // The second step is tried only when the first call returns false.
  if (!stepDone(game, 'messagebox_icon')) stepDone(game, 'messagebox_facebook');
  if ([customMessages, global.activeMessages, socialVisits].some(({ length }) => length > 0)) new Mailbox(game);
  else
    showCard(game, { title: 'Messages', text: empty, picture: 'gui_top_mapmobilna_icon_messages', speaker: { picture: 'character1_2' } });
}
