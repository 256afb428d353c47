/*
 * Builds the starting album: three lists of items to collect and one list of page rewards, none of
 * them received yet. Short page rows are expanded into one record per id, and the page's title
 * goes into each item as its collection.
 */
import type { AlbumFields, CollectionItemRecord, CollectionPageRewardRecord, CollectionWord } from '../types';

/** A page of the album: its title, the name of its items and their ids. */
type Page = [title: string, item: string, ids: number[]];

const eight = [1, 2, 3, 4, 5, 6, 7, 8];

const stamps: Page[] = [
  ['Red Postage Stamps', 'Red Postage Stamp', eight],
  ['Blue Postage Stamps', 'Blue Postage Stamp', [1, 2, 3]],
  ['Green Postage Stamps', 'Green Postage Stamp', [1, 2, 3]],
];

const coins: Page[] = [
  ['Antic Coins', 'Antic Coin', eight],
  ['Medieval Coins', 'Medieval Coin', eight],
  ['U.S. Coins', 'U.S. Coin', eight],
];

const postcards: Page[] = [
  ['Europe Postcards', 'Europe Postcard', [1, 2, 3, 4]],
  ['U.S. Postcards', 'US Postcard', [1, 1]],
  ['Other Postcards', 'Other Postcard', [1, 1]],
];

function collection(word: CollectionWord, pages: Page[]): AlbumFields['stamp_group'] {
  // The source counts positions, not ids: both U.S. postcards have id 1, yet they become
  // postcard2_1 and postcard2_2.
  const items = pages.flatMap(([title, name, ids], page) =>
    ids.map(
      (id, index): CollectionItemRecord => ({
        name,
        source: `${word}${page + 1}_${index + 1}`,
        id,
        group: page + 1,
        recieved: false,
        placed: false,
        copies: 0,
        row: 0,
        column: 0,
        collection: title,
      }),
    ),
  );
  // The empty first entry makes the items count from 1: the red stamps take 1 to 8, the blue ones
  // 9 to 11.
  return [{}, ...items];
}

/**
 * Returns no empty first entry, because the caller puts a single one before all three groups:
 * coins take 1 to 3, stamps 4 to 6, postcards 7 to 9.
 */
function pageRewards(word: CollectionWord, titles: string[]): CollectionPageRewardRecord[] {
  return titles.map((collection, index) => ({
    title: `${word}_page${index + 1}`,
    reward: 'Diamonds',
    amount: 30,
    recieved: false,
    collection,
  }));
}

export const albumDefaults = () =>
  ({
    stamp_group: collection('stamp', stamps),
    coin_group: collection('coin', coins),
    postcard_group: collection('postcard', postcards),
    stamp_rewards: [
      {},
      ...pageRewards('coin', ['Antic Coins', 'Medieval Coins', 'U.S. Coins']),
      ...pageRewards('stamp', ['Red Postage Stamps', 'Blue Postage Stamps', 'Green Postage Stamps']),
      ...pageRewards('postcard', ['Europe Postcards', 'U.S. Postcards', 'Asia Postcards']),
    ],
    collection_seen: '',
  }) satisfies Partial<AlbumFields>;
