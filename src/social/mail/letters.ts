import {
  type CollectionWord,
  type CustomMessageRecord,
  type LetterGift,
  type LetterRecord,
  type MessageStateRecord,
  type PlayerRecord,
  rows,
} from '../../record';
import { addToAlbum } from '../../record/addToAlbum';
import type { Goods } from '../../record/goods';
import { welcomeBackLetter } from '../../record/mail';

/** A letter as the mailbox shows it. */
export interface Letter {
  title: string;
  text: string;
  /** The picture of who has written it. */
  avatar: string;
  /** Milliseconds since 1970. */
  date: number;
  gifts: readonly LetterGift[];
  isTaken: boolean;
  button?: { text: string; leadsTo: NonNullable<LetterRecord['buttonMethod']> };
  /** What the player's record keeps of it. */
  state: MessageStateRecord | CustomMessageRecord;
}

const welcomeBack = {
  title: 'Welcome Back!',
  message:
    "You have been inactive for 1 week. The Orvia's Keepsake team wants to thank you with this modest reward for being a loyal player.",
  rewards: [
    { type: 'coins', value: 100 },
    { type: 'rubies', value: 10 },
  ] as const,
};

/** All letters, the newest first. */
export function lettersOf({ customMessages, global }: Pick<PlayerRecord, 'customMessages' | 'global'>): Letter[] {
  const letters = [...customMessages.map(ofServer), ...global.activeMessages.flatMap((state) => ofStory(state, global.messages))];
  return letters.sort((one, other) => other.date - one.date);
}

function ofServer(state: CustomMessageRecord): Letter {
  const { title, message, rewards } = state.social_index === welcomeBackLetter ? welcomeBack : state;
  return {
    title: title ?? '',
    text: message ?? '',
    avatar: 'avatar-team',
    date: state.date,
    gifts: rewards ?? [],
    isTaken: state.claimed,
    state,
  };
}

/** None for a letter that this version of the game doesn't know. */
function ofStory(state: MessageStateRecord, table: readonly LetterRecord[]): Letter[] {
  const letter = table.find(({ index }) => index === state.index);
  if (!letter) return [];
  const { name: title, message: text, avatar, gift, button, buttonMethod } = letter;
  return [
    {
      title,
      text,
      avatar,
      state,
      date: state.time,
      gifts: hasGift(gift) ? [gift] : [],
      isTaken: state.collected,
      button: button && buttonMethod ? { text: button.trim(), leadsTo: buttonMethod } : undefined,
    },
  ];
}

const hasGift = (gift: LetterRecord['gift']): gift is LetterGift => 'value' in gift && amountOf(gift as LetterGift) > 0;

/** The server hears what becomes of the letters that it has sent. */
export const isFromServer = (letter: Letter): letter is Letter & { state: CustomMessageRecord } =>
  'social_index' in letter.state && letter.state.social_index !== welcomeBackLetter;

const fields = { coins: 'coins', energy: 'energy', rubies: 'diamonds' } as const;

/** The goods among the gifts; what belongs into the album comes with `take`. */
export function goodsIn(gifts: readonly LetterGift[]): Goods {
  const goods: Partial<Record<(typeof fields)[keyof typeof fields], number>> = {};
  for (const gift of gifts) {
    if (gift.type === 'collection') continue;
    const name = fields[gift.type] ?? 'coins';
    goods[name] = (goods[name] ?? 0) + amountOf(gift);
  }
  return goods;
}

/** Marks a letter's gifts as taken and puts album items among them into the album. */
export function take({ gifts, state }: Letter, { global }: Pick<PlayerRecord, 'global'>): void {
  if ('social_index' in state) state.claimed = true;
  else state.collected = true;
  for (const gift of gifts) {
    if (gift.type !== 'collection') continue;
    const collection = wordOf(gift);
    const source = albumKey(gift);
    const item = rows(global[`${collection}_group`]).find((entry) => entry.source === source);
    addToAlbum(global, collection, item);
  }
}

/** The picture of an album item, and its name in the album: "postcard2_1". */
export const albumKey = (gift: LetterGift): string => `${wordOf(gift)}${gift.page}_${gift.value}`;

const wordOf = ({ group }: LetterGift): CollectionWord => (group === 'coins' ? 'coin' : (group ?? 'stamp'));

/** A value may be written as text; one that is no number gives nothing. */
export const amountOf = ({ value }: LetterGift): number => Math.max(0, Number.parseInt(String(value), 10) || 0);

const dayFormat = new Intl.DateTimeFormat('en-US', { month: 'long', day: 'numeric', year: 'numeric' });
/** "March 5, 2019". */
export const dayText = (milliseconds: number): string => dayFormat.format(milliseconds);
