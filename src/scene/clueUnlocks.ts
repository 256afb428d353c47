/*
 * Turns a found clue into changes of the player record and at most one notice. The clue's numbers
 * form a key that is used first for mail and last for the story table, with the album grants
 * handled in between. All of these write to the same record, so calling it is more than asking for
 * a text. A story notice takes precedence over an album notice, but the album has been changed by
 * then either way.
 */
import { type AlbumGrant, type AlbumGrantEntry, type ClueRecord, type PlayerRecord, row, rows } from '../record';
import { addToAlbum } from '../record/addToAlbum';
import { deliver } from '../record/mail';

/** What the player is told after a clue. */
export interface Notice {
  title: string;
  text: string;
  picture: string;
}

/**
 * The three numbers build the key and are matched against the album table. The record only
 * contributes a collection of its own.
 */
interface FoundClue {
  chapter: number;
  level: number;
  number: 1 | 2;
  record: ClueRecord;
}

/** The clue that lies on the first item of a scene is its first clue. */
export const clueNumber = ({ item_index }: ClueRecord): 1 | 2 => (item_index === 0 ? 1 : 2);

/** Gives the player all that a found clue brings. Tells what to announce, if anything. */
export function unlockByClue(
  config: PlayerRecord,
  clue: FoundClue,
  albumTable: readonly AlbumGrantEntry[],
  milliseconds = Date.now(),
): Notice | undefined {
  const { chapter, level, number, record } = clue;
  const id = `chapter${chapter}_level${level}_clue${number}`;
  // The list is counted after the delivery, so a length of 1 means that this letter is the only
  // one. With a second letter the length is 2 and the flag stays as it was.
  if (deliver(config, id, milliseconds) && config.global.activeMessages.length === 1) config.global.first_mailbox = true;
  // A collection on the clue itself replaces the table. Otherwise every entry that matches all
  // three numbers counts, which may be none or several.
  const grants = record.collection
    ? [record.collection]
    : albumTable.filter((entry) => entry.chapter === chapter && entry.level === level && entry.clue === number);
  // Looks like a plain test but puts the item into the album. Items are counted from 1, so item 1
  // is found at index 0.
  const isNew = ({ group, item, collectionSeen }: AlbumGrant) =>
    addToAlbum(config.global, collectionSeen, rows(config.global[group])[item - 1]);
  // The filter has to run through all grants, because each call adds an item. A search that
  // stopped early would leave the rest out. Only the last new one is announced.
  const last = grants.filter(isNew).at(-1);
  const albumNotice = last && { title: 'Collection', text: last.message, picture: last.iconSrc };
  // A story unlock that returns undefined, as the horse does, still lets the album notice through.
  return storyUnlocks[id]?.(config) ?? albumNotice;
}

/** What single clues of the story open, by the clue. */
const storyUnlocks: Record<string, ((config: PlayerRecord) => Notice | undefined) | undefined> = {
  chapter1_level1_clue1: () => ({ title: 'Hint', text: 'Your dog will help you to\nspot items.', picture: 'icon_dog' }),

  chapter1_level5_clue1: ({ global }) => {
    row(global.horse_shop, 1).locked = false;
    if (!global.ranch_walk) global.ranch_sketch_found = true;
    return undefined;
  },

  chapter1_level6_clue1: ({ global }) => {
    const food = row(global.pet_upgrade_group1, 3);
    food.locked = false;
    return { title: 'Dog Food', text: `${food.name} has been unlocked\nas a new food item.`, picture: 'icon_dog_food' };
  },

  chapter3_level1_clue2: (config) => {
    config.global.first_dog_collar = true;
    return unlockAccessory(config, 1);
  },

  chapter11_level1_clue2: (config) => {
    // At 100 or more nothing is changed or told. Below that the gain is cut off at the top: 60
    // becomes 85, and 90 becomes 100.
    if (config.mood_points >= 100) return undefined;
    config.mood_points = Math.min(100, config.mood_points + 25);
    return { title: "Reraza's Mood", text: "Reraza's mood upgraded", picture: 'happy_dog' };
  },

  chapter12_level1_clue2: (config) => unlockAccessory(config, 2),
};

function unlockAccessory({ global }: PlayerRecord, number: number): Notice {
  const accessory = row(global.pet_upgrade_group2, number);
  accessory.locked = false;
  return { title: 'Dog Accessories', text: `${accessory.name} has been unlocked\nas a new accessory item.`, picture: 'dog_accessories' };
}
