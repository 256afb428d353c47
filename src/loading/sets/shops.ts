/*
 * Lists the pictures, atlases and sounds of the shops: one list for the dog's, another for
 * buildings, horses, energy, coins and rubies. The full set joins both under dogShop. In the dog's
 * shop a thumbnail is a second key for the item's own file, so petUpgrade_group1_item4 is listed
 * under two keys. Most entries lie in the game bundle, but the coin cards belong to map.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

/** The dog's shop, which opens in scenes too. */
export const dogShop: readonly AssetEntry[] = folder('game', 'assets/petUpgrade', {
  images: [
    'dog_accessories',
    'icon_dog_food',
    'map_shop_coin',
    'petUpgrade_btn_equip',
    'petUpgrade_btn_equipped',
    ...numbered(1, 3, 'petUpgrade_btn_group#'),
    ...numbered(1, 3, 'petUpgrade_btn_group#_off'),
    'petUpgrade_btn_preview',
    'petUpgrade_btn_locked',
    'petUpgrade_mood_panel',
    'petUpgrade_panel_dog',
    'petUpgrade_mood_panel_texture',
    ['pet_energy_progress_bar', 'petUpgrade_mood_panel_texture'],
    'petUpgrade_heart',
    'happy_dog',
    ...numbered(1, 6, 'petUpgrade_group1_item#'),
    ...numbered(1, 6, 'petUpgrade_group1_item#_thumbnail', 'petUpgrade_group1_item#'),
    ...[2, 3].flatMap((group) => [
      ...numbered(1, 3, `petUpgrade_group${group}_item#`),
      ...numbered(1, 3, `petUpgrade_group${group}_item#_thumbnail`, `petUpgrade_group${group}_item#`),
      ...numbered(1, 3, `petUpgrade_group${group}_item#a`),
    ]),
    ...numbered(1, 3, 'petUpgrade_mood#'),
  ],
  atlases: ['dog_mood_animation'],
});

/**
 * Holds the frame of the shop rather than its wares: the four group buttons, each with an _off
 * twin, and the panels around them. The one ware is map_build_item0_thumbnail, read from
 * group1/item0. It is listed whatever the shop's table says, and the test of the common set counts
 * on finding it.
 */
const buildingShop = folder('game', 'assets/mapShopMobilna', {
  images: [
    'mapSB_frame',
    'mapSB_frame_special',
    'mapSB_frame_premium',
    'mapSB_btn_buy',
    'mapSB_btn_buy_special',
    'mapSB_animated_banner',
    'map_shop_panel',
    'map_shop_butterfly',
    'map_shop_diamond',
    'map_shop_star',
    ...numbered(1, 4, 'map_shop_btn_group#'),
    ...numbered(1, 4, 'map_shop_btn_group#_off'),
    ['map_build_item0_thumbnail', 'group1/item0'],
  ],
  atlases: ['btn_buy_animation'],
  sounds: ['shop_animation_sound_2'],
});

/** Where buildings, horses, energy and rubies are sold. */
export const shops: readonly AssetEntry[] = [
  ...buildingShop,
  ...folder('game', 'assets/horseShop', { images: [...numbered(1, 5, 'horse_#_thumbnail'), 'horse_locked'] }),
  ...folder('game', 'assets/popUpBuyEnergy', {
    images: ['energy_panel_btn_watch_ad', 'energy_icon', 'energy_info_mark', 'energy_energy_icon', ...numbered(1, 4, 'energy_buy_card_#')],
    atlases: ['btn_watch_ad_animated'],
  }),
  ...folder('map', 'assets/coinsPopup', { images: numbered(1, 5, 'coins_buy_card_#') }),
  ...folder('game', 'assets/diamondsPopup', { images: numbered(1, 5, 'rubies_buy_card_#') }),
  ...folder('game', 'assets/shopCard', {
    images: ['shop_card_frame', 'shop_card_btn_buy', 'shop_card_best_offer', 'sticker_first_purchase', 'shop_card_sticker_energized'],
  }),
];
