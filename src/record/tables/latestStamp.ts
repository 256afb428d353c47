import type { CollectionItemRecord, GlobalRecord } from '../types';

const latestStamp: CollectionItemRecord = {
  name: 'Green Postage Stamp',
  source: 'stamp3_3',
  id: 3,
  group: 3,
  recieved: false,
  placed: false,
  copies: 0,
  row: 0,
  column: 0,
  collection: 'Green Postage Stamps',
};

/** The third green stamp came to the album later than its neighbours. */
export function addLatestStamp({ stamp_group }: Pick<GlobalRecord, 'stamp_group'>): void {
  const isThere = stamp_group.some((item) => 'source' in item && item.source === latestStamp.source);
  if (!isThere) stamp_group.push({ ...latestStamp });
}
