import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

/** The album with its coins, postcards and stamps. */
export const album: readonly AssetEntry[] = folder('map', 'assets/collectionPanel', {
  images: [
    'stamp_slot',
    'postcard_slot',
    'coin_slot',
    'over_btn',
    'btn_back',
    ...numbered(1, 3, 'btn_collection#'),
    'all_collections_bg',
    'pages_panel',
    'pages_bg',
    'book_page',
    ...numbered(1, 8, 'coin1_#', 'Coins/antics/#'),
    ...numbered(1, 8, 'coin2_#', 'Coins/medieval/#'),
    ...numbered(1, 8, 'coin3_#', 'Coins/american/#'),
    ...numbered(1, 4, 'postcard1_#', 'Postcards/europe/#'),
    ...numbered(1, 2, 'postcard2_#', 'Postcards/us/#'),
    ...numbered(1, 2, 'postcard3_#', 'Postcards/other/#'),
    ...numbered(1, 8, 'stamp1_#', 'Stamps/red/#'),
    ...numbered(1, 3, 'stamp2_#', 'Stamps/blue/#'),
    ...numbered(1, 3, 'stamp3_#', 'Stamps/green/#'),
    ...numbered(1, 3, 'collection_tab_#'),
  ],
  sounds: ['collection_page_turn_audio'],
});
