/*
 * Puts together what the valley needs, as one flat list that is made anew on each call. Only the
 * extra buildings depend on the argument; the other parts are constants built on import, so an
 * empty object gives the valley without additional buildings. The private pop-ups are joined with
 * lists from neighbouring modules, and the fixed call for character 30 adds its poses 0, 1 and 2.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { album } from './album';
import { type ExtraBuildings, extraBuildings } from './buildings';
import { characterPoses, shipped } from './characters';
import { dailyChallenges } from './dailyChallenges';
import { folder } from './folder';
import { funHouseCard } from './funHouse';
import { balloons, social } from './social';
import { specialOffer } from './specialOffer';
import { valley } from './valley';

/**
 * A bare string serves as key and file name at once, so the spelling "suprise" must stay the same
 * here, on disk and wherever the key is used. A pair separates the two: hookPopUp_low_coins is
 * read from out_of_coins. The surprise box has one more picture, suprise_boxes_map, which is
 * listed with the rewards in popUps.ts since it is wanted outside the valley too.
 */
const popUps = [
  ...funHouseCard,
  ...folder('map', 'assets/popUpOpenSurpriseBox', {
    images: [
      'box_opened',
      'box_closed',
      'surprise_boxes_bg',
      'suprise_highlight',
      'suprise_boxes_bricks',
      'suprise_boxes_coins',
      'suprise_boxes_cement',
      'suprise_boxes_energy',
      'suprise_boxes_tiles',
      'suprise_boxes_wood',
      'suprise_boxes_diamonds',
      'suprise_boxes_heart',
    ],
    atlases: ['suprise_boxes_particles'],
  }),
  ...folder('map', 'assets/popupSpeedUp', {
    images: ['speedUp_popup', 'btn_speedups_count', 'btn_rubies_count', 'btn_use_speedups', 'btn_use_rubies', 'btn_no_speedups'],
  }),
  ...folder('map', 'assets/photoMode', {
    images: [
      'photo_mode_frame',
      'photo_mode_logo',
      'photo_mode_btn_cancel',
      'photo_mode_white_bg',
      'photo_mode_btn_share',
      'photo_mode_btn_share_fb',
    ],
    sounds: ['photo_mode_picture_sound', 'photo_mode_camera_sound'],
  }),
  ...folder('map', 'assets/popupBushlandReward', { images: ['bushland_reward_popup'] }),
  ...folder('map', 'assets/popUpGardenerCharacter', {
    images: ['popUpGardenerCharacter_bg', 'popUpGardenerCharacter_btn_claim', 'popUpGardenerCharacter_map_icon'],
  }),
  ...folder('map', 'assets/hookPopUp', {
    images: [
      'hookPopUp_btn_upgrade',
      'hookPopUp_btn_get_coins',
      'hookPopUp_btn_get_energy',
      'hookPopUp_btn_open_ranch',
      ['hookPopUp_low_coins', 'out_of_coins'],
      ['hookPopUp_low_energy', 'out_of_energy'],
      ['hookPopUp_reward_ready', 'ranch_reward_ready'],
      ['hookPopUp_maps', 'icon_maps_bushland'],
    ],
  }),
];

/** The valley and everything that opens on it. */
export const map = (extra: ExtraBuildings): AssetEntry[] => [
  ...valley,
  ...album,
  ...dailyChallenges,
  ...popUps,
  ...social,
  ...balloons,
  ...extraBuildings(extra),
  ...characterPoses(shipped, 30, [0, 1, 2]),
  ...specialOffer,
];
