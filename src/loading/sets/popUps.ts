/*
 * Sorts the pop-ups into three exported lists by when they are wanted: during a scene, on the card
 * of a found clue, and in more than one area. The first two share the folder popUpClueFound but
 * take different files from it, so either can be loaded without the other. The card draws part of
 * its pictures from goodsLooks by the prefix popup_buy_, so a new kind of goods joins it only if
 * its key begins so. Rewards, constructions and news are private groups that merely feed the last
 * list.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { challengeRewards } from './dailyChallenges';
import { folder, numbered } from './folder';
import { genericButtons } from './genericPopUps';
import { goodsPictures } from './goodsPictures';

/** What a scene opens while it is played. */
export const popUpsDuringPlay: readonly AssetEntry[] = [
  ...folder('game', 'assets/popUpClueFound', {
    atlases: ['hog_clue_found_animation'],
    sounds: ['hog_clue_found_animation_audio'],
  }),
  ...genericButtons,
  ...folder('game', 'assets/popUpConversation', { images: ['conversation_message_left', 'conversation_message_right'] }),
  ...folder('game', 'assets/settingsPanel', {
    images: [
      'settings_panel_popup',
      'settings_panel_btn_back_to_map',
      'settings_panel_btn_logout',
      'settings_panel_btn_connect',
      'settings_panel_btn_help',
      'settings_panel_btn_copy',
      'settings_panel_junk_icon',
      'privacy-button',
      'settings_panel_btn_copy_clicked',
    ],
  }),
];

/** The clue that a scene ends with, and what other rooms give on the same card. */
export const clueFound: readonly AssetEntry[] = folder('game', 'assets/popUpClueFound', {
  images: [
    'popup_clue_found_bg',
    'popup_rays',
    ...goodsPictures('popup_buy_'),
    'popup_buy_coins_few',
    ...numbered(1, 5, 'popup_buy_diamonds_#'),
    'popup_buy_energy_bigger',
    'popup_buy_energy_energized',
    'popup_clue_found_glow',
    'icon_energized_big',
  ],
  atlases: ['popup_clue_found_particles'],
});

/**
 * These entries come from two bundles, map and game, so showing rewards outside the valley still
 * needs files of the map bundle. Folder and key need not match: popUpFunHouseCharacter_btn_build
 * lies in progressBar, while the background with the same prefix is listed in funHouse.ts. The
 * daily reward has one icon for each of seven goods, and an eighth would need its own entry here.
 */
const rewards = [
  ...challengeRewards,
  ...folder('map', 'assets/popupHorseCareReward', {
    images: ['horse_care_reward_popup', 'horse_care_reward_bg', 'horse_care_reward_btn_claim'],
  }),
  ...folder('map', 'assets/popUpOpenSurpriseBox', { images: ['suprise_boxes_map'] }),
  ...folder('map', 'assets/guiTopMapMobilna', { images: ['gui_top_stars_panel'], atlases: ['animated_coin', 'diamond_animation'] }),
  ...folder('game', 'assets/popUpReward', { images: ['btn_claim_reward', 'btn_double_reward', 'icon_speedups_big'] }),
  ...folder('game', 'assets/popUpDailyReward', {
    images: [
      'daily_reward_card_claimed',
      'daily_reward_card_tomorrow',
      'daily_reward_card_today',
      'daily_reward_card_reward',
      'daily_reward_btn_build',
      'daily_reward_title',
      'daily_reward_btn_claim',
      'daily_reward_glow',
      'daily_reward_glow_day16',
      'daily_reward_icon_coins',
      'daily_reward_icon_diamonds',
      'daily_reward_icon_maps',
      'daily_reward_icon_cement',
      'daily_reward_icon_wood',
      'daily_reward_icon_bricks',
      'daily_reward_icon_tiles',
      'daily_reward_btn_claim_special',
    ],
  }),
  ...folder('game', 'assets/progressBar', {
    images: [
      'popup_daily_challenge_progress_bar',
      'popup_daily_challenge_icon_complete',
      'popup_daily_challenge_card_completed',
      'popUpFunHouseCharacter_btn_build',
    ],
    atlases: ['popup_daily_challenge_reward_animation'],
  }),
];

/**
 * The numbers run through both ends, so the homes give iso_home1 to iso_home4, and the hippodrome
 * and the stable three pictures each. With the dock and the airport, which have no levels here,
 * that makes twelve. A further level needs a higher upper bound as well as its picture.
 */
const constructions = [
  ...folder('game', 'assets/popUpLakeDock', {
    images: ['lake_dock_popup_bg', 'lake_dock_popup', 'lake_dock_mark', 'lake_dock_boat', 'lake_dock_notif_popup'],
    sounds: ['ship_horn_audio'],
  }),
  ...folder('game', 'assets/popUpAirport', {
    images: ['airport_popup_bg', 'airport_popup', 'airport_mark', 'airport_notif_popup'],
    sounds: ['plane_sound'],
  }),
  ...folder('game', 'assets/popUpNotificationUpgrades', {
    images: [
      ...numbered(1, 4, 'iso_home#'),
      ...numbered(1, 3, 'iso_hippodrome#'),
      ...numbered(1, 3, 'iso_stable#'),
      'iso_lakedock',
      'iso_airport',
    ],
  }),
  ...folder('game', 'assets/popUpCurrentSpecialBuilding', {
    images: [
      'pop_up_special_building_bg',
      'pop_up_special_start_construction',
      'pop_up_special_icon_butterfly',
      'pop_up_special_icon_collected',
      'upgrade_arrow',
    ],
    atlases: ['btn_start_construction_animated'],
  }),
];

/**
 * The new chapter takes its moving title and play button from buttonsIcons but its still pictures
 * from popUpNewChapterAvailable, so both folders have to stay in the list. The keys that begin
 * with popup_share are files of popUpRateUs, and moving them by their prefix would break their
 * paths.
 */
const news = [
  ...folder('game', 'assets/buttonsIcons', {
    atlases: ['new_chapter_available_title_animation', 'new_chapter_available_play_animation'],
  }),
  ...folder('game', 'assets/popUpNewChapterAvailable', {
    images: ['popup_new_chapter_available_bg', 'popup_new_chapter_available_glow', 'chapter_unlocked_default', 'new_chapter_popup'],
  }),
  ...folder('game', 'assets/popUpFunHouseReminder', {
    images: ['popup_fun_house_reminder_bg', 'popup_fun_house_reminder_popup', 'popup_fun_house_reminder_popup_goto'],
  }),
  ...folder('game', 'assets/popUpMoreGames', { images: ['thornvale_banner'] }),
  ...folder('game', 'assets/popUpRateUs', {
    images: [
      'popup_feedback2',
      'popup_rateus_btn_no_thanks',
      'popup_rateus_btn_write_us',
      'popup_share_share_btn',
      'popup_share_popup',
      'bg_feedback2',
    ],
  }),
];

/** The other pop-ups that may open in more than one area. */
export const popUps: readonly AssetEntry[] = [
  ...rewards,
  ...constructions,
  ...news,
  ...folder('game', 'assets/sceneSelectMobilna', { images: ['memory_room_curtains_card'] }),
  ...folder('game', 'assets/popUpCharacters', { images: ['handyman_character', 'pilot_character', 'sailor_character'] }),
];
