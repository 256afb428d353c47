import type { CollectionItemRecord, CollectionWord, GlobalRecord } from './types';

/** Gives the player a copy of an album item. False for one that the album has no place for. */
export function addToAlbum(global: GlobalRecord, collection: CollectionWord, item: CollectionItemRecord | undefined): boolean {
  if (!item) return false;
  item.copies += 1;
  global.collection_seen = collection;
  for (const kind of global.collection_new_item) if (kind.name === collection) kind.have = true;
  return true;
}
