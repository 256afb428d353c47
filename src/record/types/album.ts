import type { Numbered } from './Numbered';

export type CollectionWord = 'stamp' | 'coin' | 'postcard';

export interface CollectionItemRecord {
  name: string;
  /** Collection, page and number: "stamp1_3". */
  source: string;
  id: number;
  /** The page, 1 to 3. */
  group: number;
  recieved: boolean;
  placed: boolean;
  /** Copies obtained. */
  copies: number;
  row: number;
  column: number;
  /** The page's title. */
  collection: string;
}

/** An album item that comes with a clue. */
export interface AlbumGrant {
  group: `${CollectionWord}_group`;
  item: number;
  message: string;
  iconSrc: string;
  collectionSeen: CollectionWord;
}

/** One row of the table that says which clue brings what. */
export interface AlbumGrantEntry extends AlbumGrant {
  chapter: number;
  level: number;
  /** 1 or 2. */
  clue: number;
}

/** What a completed page of the album pays. */
export interface CollectionPageRewardRecord {
  title: `${CollectionWord}_page${number}`;
  reward: 'Diamonds' | 'Coins' | 'Energy';
  amount: number;
  recieved: boolean;
  collection: string;
}

/** The album of stamps, coins and postcards. */
export interface AlbumFields {
  stamp_group: Numbered<CollectionItemRecord>;
  coin_group: Numbered<CollectionItemRecord>;
  postcard_group: Numbered<CollectionItemRecord>;
  stamp_rewards: Numbered<CollectionPageRewardRecord>;
  stamp_sell: number;
  coin_sell: number;
  postcard_sell: number;
  /** The collection that holds a new item nobody has looked at. */
  collection_seen: CollectionWord | '';
}

export interface LaterAlbumFields {
  collection_new_item: { name: CollectionWord; have: boolean }[];
  first_collection_item: number;
  firstCollectionItemPlaced: boolean;
  backToCollection: boolean;
}
