import { albumDefaults } from '../defaults/album';
import type { AlbumFields } from '../types';
import { rowsWithOwn } from './own';

const ownOfItem = ['recieved', 'placed', 'copies', 'row', 'column'] as const;

/** The album's pages and their rewards as this version has them, with what the player has found and where she has put it. */
export function checkAlbum(saved: Partial<AlbumFields>): Partial<AlbumFields> {
  const { stamp_group, coin_group, postcard_group, stamp_rewards } = albumDefaults();
  return {
    stamp_group: rowsWithOwn(stamp_group, saved.stamp_group, ownOfItem),
    coin_group: rowsWithOwn(coin_group, saved.coin_group, ownOfItem),
    postcard_group: rowsWithOwn(postcard_group, saved.postcard_group, ownOfItem),
    stamp_rewards: rowsWithOwn(stamp_rewards, saved.stamp_rewards, ['recieved']),
  };
}
