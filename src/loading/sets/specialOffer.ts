/*
 * Builds, when the module loads, the list of still pictures for the special offer from one folder.
 * A plain name stands for key and file alike; a pair gives the key first and then the differing
 * path.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

export const specialOffer: readonly AssetEntry[] = folder('map', 'assets/popUpSpecialOffer', {
  images: [
    'timer_banner',
    'blank_sticker_base',
    'blank_sticker_white',
    'treasure_coins',
    'treasure_diamonds',
    ['specialOffer_clock', 'guiButton/specialOffer_clock'],
    ['specialOffer_combo_circle', 'guiButton/specialOffer_combo_circle'],
    ['specialOffer_lenta', 'guiButton/specialOffer_lenta'],
    ['specialOffer_big_coins', 'coins_chest'],
    ['specialOffer_big_rubies', 'diamonds_chest'],
    ['specialOffer_big_energized', 'energized_bar'],
    ['specialOffer_big_energy', 'energy_bar'],
  ],
});
