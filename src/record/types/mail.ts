import type { CollectionWord } from './album';

export interface LetterGift {
  type: 'coins' | 'energy' | 'rubies' | 'collection';
  value: number | string;
  /** Where an album item belongs. */
  group?: CollectionWord | 'coins';
  page?: number;
  collected?: boolean;
}

/** A letter of the game's own. */
export interface LetterRecord {
  index: number;
  name: string;
  message: string;
  gift: LetterGift | Record<string, never>;
  read: boolean;
  avatar: string;
  /** The clue that brings the letter, or an app version; '' when code activates it. */
  appears_in?: string | number;
  stars_needed?: number;
  button?: string;
  buttonMethod?: 'openMoreGames' | 'viewExpansionMap';
}

/** A letter of the game that the player has received. */
export interface MessageStateRecord {
  /** The letter's index in `messages`. */
  index: number;
  time: number;
  read: boolean;
  collected: boolean;
}

/** A letter made from a record of the server, or the valley's welcome-back letter. */
export interface CustomMessageRecord {
  title?: string | null;
  message?: string | null;
  /** Milliseconds since 1970, unlike other times of the record. */
  date: number;
  read: boolean;
  claimed: boolean;
  rewards?: LetterGift[] | null;
  /** The sender's social id. */
  id: string | number;
  /** The id of the visit that brought it. */
  social_index: number;
}

export interface MailFields {
  activeMessages: MessageStateRecord[];
  messageDateType: string;
  message_index: number;
}

export interface LaterMailFields {
  messages: LetterRecord[];
  first_mailbox: boolean;
  new_message?: unknown;
}
