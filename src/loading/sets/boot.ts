import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

const within = (name: string, content: Parameters<typeof folder>[2]) => folder('boot', `assets/boot/${name}`, content);

/** What the very first screen shows. */
export const splash: readonly AssetEntry[] = within('splash', {
  images: [
    ['splash_background_image', 'bg.jpg'],
    ['splash_logo', 'logo'],
  ],
});

const loadingBar = within('preloader', {
  images: [
    ['loader_bar', 'loader_bar.jpg'],
    ['loader_bar_bg', 'bg'],
    ['transp', 'transp'],
    ['loader_bar_glow', 'glow'],
  ],
});

const buttonSound = within('sounds', { sounds: [['button_clicked_audio', 'button_clicked']] });

/** What the start may have to ask or tell a player who has been here before. */
const questions = [
  ...within('popUpConfirm', {
    images: [
      ['pop_up_confirm_btn_yes', 'btn_yes'],
      ['pop_up_confirm_btn_no', 'btn_no'],
      ['pop_up_confirm_bg', 'popup'],
    ],
  }),
  ...within('popUpFacebookConnect', {
    images: [
      ['popup_facebook_connect_bg_no_reward', 'bg_no_reward'],
      ['popup_facebook_btn_connect', 'btn_connect'],
      ['popup_facebook_reward', 'reward'],
      'btn_cancel',
      ['btn_cancel2', 'btn_cancel'],
    ],
  }),
  ...within('popUpGameSync', {
    images: [
      ['popup_gamesync_connect_bg', 'bg'],
      ['popup_gamesync_btn_local', 'btn_local'],
      ['popup_gamesync_btn_server', 'btn_server'],
    ],
  }),
  ...within('popUpNotification', {
    images: [['pop_up_notification_popup', 'popup'], 'transp_bottom'],
  }),
  ...within('popUpUpdateGame', { images: ['btn_update_purple'] }),
  ...within('sounds', { sounds: [['show_popup_audio', 'show_popup']] }),
];

/** Everything else that the start of the game needs besides the splash pictures. */
export const boot: readonly AssetEntry[] = [
  ...loadingBar,
  ...buttonSound,
  ...folder('boot', 'assets/boot', {
    tables: [
      ['buildings_config', 'buildings'],
      ['messages_config', 'messages'],
      ['special_buildings_config', 'specialBuildings'],
      ['extra_buildings_config', 'extraBuildings'],
      ['pet_shop_config', 'pet_shop'],
      ['challenges_config', 'daily_challenges'],
      ['horses_config', 'horses'],
      'special_buildings_upgrades',
      'shop_products',
      'collections',
      'socialStore',
      ['special_packs', 'specialPacks'],
    ],
  }),
  ...within('splash', { atlases: [['loader_animation', 'loader']], images: ['tip1'] }),
];

/** What is on sale for special events, whose store no player can open yet. */
export const eventShop: readonly AssetEntry[] = folder('map', 'assets/boot', { tables: ['specialEventsBuildings'] });

/** What the start shows besides to those who have been here before. New players get it for their first scene. */
export const bootAgain: readonly AssetEntry[] = [...questions, ...within('splash', { images: numbered(2, 3, 'tip#') })];

/** The tune of the start and the valley: it sets in when it has come. */
export const theme: readonly AssetEntry[] = within('sounds', { sounds: ['loop_splash'] });

/** More hints for the loading screens, which begin with three. */
export const moreTips: readonly AssetEntry[] = within('splash', { images: numbered(4, 10, 'tip#') });

/** What invites to the valley. */
export const decoratePrompt: readonly AssetEntry[] = within('popUpConfirmDecorate', {
  images: [
    ['pop_up_confirm_btn_decorate', 'btn_decorate'],
    ['pop_up_confirm_popup', 'popup'],
    ['pop_up_go_to_valley_popup', 'popup_decorate_map'],
  ],
});

/** Only iOS offers to sign in with Apple. */
export const bootOnIos: readonly AssetEntry[] = within('popUpAppleConnect', {
  images: ['sign_in_apple', 'sign_in_apple_settings', 'sign_in_apple_popup_bg'],
});

/** The pop-up pictures once more, for a visit to the valley that finds them missing. */
export const preassets: readonly AssetEntry[] = [...questions, ...loadingBar, ...buttonSound];
