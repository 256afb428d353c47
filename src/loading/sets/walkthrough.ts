import type { AssetEntry } from '../../engine/AssetEntry';
import { rows } from '../../record';
import { funHouseGames } from '../../record/funHousePlans';
import { folder } from './folder';

/** What the tutorial speaks and points with. */
export const walkthrough: readonly AssetEntry[] = folder('game', 'assets/walkthrough', {
  images: [['walkthrough_text_bg_scene', 'walkthrough_text_bg_1'], 'walkthrough_btn_cancel'],
  atlases: ['arrow_animation'],
});

/** Its bubbles outside the first scene, and what they show. */
export const walkthroughPictures: readonly AssetEntry[] = folder('game', 'assets/walkthrough', {
  images: [
    ['walkthrough_text_bg_map', 'walkthrough_text_bg_2'],
    ['walkthrough_text_bg_ranch', 'walkthrough_text_bg_3'],
    ['walkthrough_text_bg_funHouse', 'walkthrough_text_bg_4'],
    ['walkthrough_text_bg_conv', 'walkthrough_text_bg_5'],
    ['walkthrough_text_bg_noAvatar', 'walkthrough_text_bg_6'],
    'walkthrough_mouse_scroll',
    'walkthrough_hand',
    'stamp_place_1',
    ...rows(funHouseGames).map(({ info_img }) => info_img),
    'walkthrough_funHouse_games_popUp',
    'walkthrough_funHouse_first_spin',
  ],
  atlases: ['zoom_walk'],
});
