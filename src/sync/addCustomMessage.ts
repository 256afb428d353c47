/*
 * Appends a letter to the mailbox in the player's record, unread and unclaimed, then dispatches
 * the new unread count.
 */
import type { CustomMessageRecord, SocialVisitRecord } from '../record';
import { unread } from '../record/mail';
import type { SyncGame } from './SyncGame';

export type LetterText = Partial<Pick<CustomMessageRecord, 'title' | 'message' | 'rewards'>>;

type Mailbox = Pick<SyncGame, 'config' | 'updateNotification'>;

/** Puts a letter into the mailbox and counts the unread ones anew. */
export function addCustomMessage(game: Mailbox, text: LetterText, visit: Pick<SocialVisitRecord, 'id' | 'facebook_id'>): void {
  const { config } = game;
  const { title = null, message = null, rewards = null } = text;
  // Nothing here looks for duplicates: `setCustomVisit` compares `social_index` with the visit's
  // id before it calls.
  config.customMessages.push({
    ...{ title, message, rewards },
    date: Date.now(),
    read: false,
    claimed: false,
    id: visit.facebook_id,
    social_index: visit.id,
  });
  game.updateNotification.dispatch(unread(config));
}
