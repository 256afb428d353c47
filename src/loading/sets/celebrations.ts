import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';
import { goodsPictures } from './goodsPictures';
import { rewardSounds } from './sounds';

/** What celebrates that the player is given something: the card that tells of it, and all that glitters, flies and bursts. */
export const celebrations: readonly AssetEntry[] = [
  ...folder('game', 'assets/buttonsIcons', {
    images: ['simple_popup', 'simple_popup_btn', 'simple_popup_glow', 'icon_orvia_butterflies', 'orvias_glow'],
    atlases: [
      'butterfly',
      'energy_animation',
      'particles_goods',
      'count_animation',
      'hint_odokolu_animation',
      'orvias_particles',
      'orvias_lens_vadenje',
      'map_item_construction_completed',
      'diamonds_explosion',
    ],
    sounds: [
      'particles_goods_audio',
      'suprise_box_open_audio',
      'popup_daily_challenge_card_popin',
      'map_item_construction_completed_audio',
    ],
  }),
  ...folder('game', 'assets/progressBar', { atlases: ['pop_up_end_scene_fireworks'] }),
  ...folder('game', 'assets/petUpgrade', { images: ['icon_dog'] }),
  ...folder('game', 'assets/mapShopMobilna', { images: ['mapSB_bg'] }),
  ...folder('game', 'assets/popUpNewChapterAvailable', { images: ['new_chapter_bg'] }),
  ...folder('game', 'assets/popUpCurrentSpecialBuilding', {
    images: [...goodsPictures('pop_up_end_scene_mobilna_icon_'), 'pop_up_end_scene_mobilna_icon_stars'],
  }),
  ...rewardSounds,
];
