/*
 * Builds two fixed lists of assets, one for the reward of a completed challenge and one for the
 * board. Both go through folder with the same package and the same path, which adds the endings,
 * so names here carry none. The lists are made once, when the module loads, and the number of fun
 * house pictures is taken from the table of games at that moment.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { rows } from '../../record';
import { funHouseGames } from '../../record/funHousePlans';
import { folder, numbered } from './folder';
import { goodsPictures } from './goodsPictures';

/**
 * Each name serves twice, unchanged: in the cache key and in the file name. 'Clue' gives the key
 * popup_daily_challenge_Clue and the file assets/popUpDailyChallenge/taskIcons/Clue.png, so
 * changing an entry, even in its capitals, changes both.
 */
const tasks = [
  'DogMoodBar',
  'PlayScene',
  'SurpriseBox',
  'UseHint',
  'CollectButterflies',
  'Clue',
  'ClearBushland',
  'HorseNeeds',
  'default',
  'SceneCompleted',
  'Star',
  'HiddenObjects',
  'UnlockScene',
  'SocialVisitFriend',
];

/** What the player gets for them, on whatever screen she completes one. */
export const challengeRewards: readonly AssetEntry[] = folder('map', 'assets/popUpDailyChallenge', {
  images: [
    'popup_daily_challenge_reward_popup',
    'popup_daily_challenge_reward_bg',
    'popup_daily_challenge_reward_btn_claim',
    ...goodsPictures('popup_daily_challenge_reward_icon_'),
    'popup_daily_challenge_task',
    'popup_daily_challenge_daily',
    'popup_dailu_challenge_days_img',
    ...tasks.map((task) => [`popup_daily_challenge_${task}`, `taskIcons/${task}`] as const),
    ...numbered(1, rows(funHouseGames).length, 'popup_daily_challenge_funhouse#', 'taskIcons/funhouse/funhouse#'),
  ],
  atlases: ['popup_daily_challenge_reward_explosion', 'popup_daily_challenge_reward_stars', 'popup_daily_challenge_reward_lens'],
  sounds: [
    'popup_daily_challenge_reward_open_popup_audio',
    'popup_daily_challenge_reward_item_sound',
    'popup_daily_challenge_completed_sound',
  ],
});

/** The board of daily challenges. */
export const dailyChallenges: readonly AssetEntry[] = folder('map', 'assets/popUpDailyChallenge', {
  images: [
    'popup_daily_challenge_popup',
    'popup_daily_challenge_card',
    'popup_daily_challenge_icon_coins',
    'popup_daily_challenge_icon_maps',
    'popup_daily_challenge_icon_diamonds',
    'popup_daily_challenge_icon_energy',
    'popup_daily_challenge_btn_goto',
    'popup_daily_challenge_arrow',
    'popup_daily_challenge_card_transp',
    'popup_daily_challenge_icon_timer',
    'popup_daily_challenge_icon_plays',
    'popup_daily_challenge_icon_daily_reward',
  ],
  sounds: ['popup_daily_challenge_in_hog'],
});
