import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

/** Friends, mail and the player's own profile. */
export const social: readonly AssetEntry[] = [
  ...folder('map', 'assets/friendMap', {
    images: [
      'friendMap_back_to_valley',
      'friendMap_icon_facebook',
      'friendMap_username_panel',
      'friendMap_gifts_panel',
      'friendMap_gifts_panel_arrow',
      'friendMap_gifts_panel_card',
      'friendMap_gifts_panel_send',
      ...numbered(0, 2, 'friendMap_gifts_panel_gift#'),
      'friendMap_gifts_panel_click',
      'friendMap_gifts_reward_freePlays',
      'friendMap_gifts_reward_coins',
      'friendMap_gifts_reward_diamonds',
    ],
  }),
  ...folder('map', 'assets/popupSocial', {
    images: [
      'popup_social_btn_visit',
      'btn_connect_small',
      'popup_social_icon_fb',
      'popup_social_panel',
      'popup_social_popup',
      'facebook_icon_circle',
    ],
  }),
  ...folder('map', 'assets/profilePanel', {
    images: [
      'score_box_popup',
      ...numbered(0, 8, 'score_box_avatar#'),
      'score_box_btn_change_avatar',
      'score_box_popup_choose_avatar',
      'score_box_locker',
      'fb_frame',
      'fb_pic_on',
      'fb_pic_off',
      'text_field',
      'btn_like_us',
    ],
    atlases: ['text_cursor'],
  }),
  ...folder('map', 'assets/keyboard', {
    images: [
      'keyboard_panel',
      'keyboard_key',
      'keyboard_key_done',
      'keyboard_key_backspace',
      'keyboard_key_capslock_on',
      'keyboard_key_capslock',
      'keyboard_key_accents',
      'keyboard_key_accents_on',
      'keyboard_key_space',
    ],
  }),
  ...folder('map', 'assets/messageBox', {
    images: [
      'pannel',
      'avatar2',
      'avatar-edward',
      'avatar-rancher',
      'avatar-richard',
      'avatar-mother',
      'avatar-team',
      'avatar-thornvale',
      'btn_collect',
      'message',
      'message_gift_field',
      'message_gift_coins',
      'message_gift_energy',
      'message_gift_rubies',
      'message_envelope',
      'message_read_more',
      'message_pop_message',
      'tab_btn_messages_closed',
      'tab_btn_messages_opened',
      'tab_btn_social_closed',
      'tab_btn_social_opened',
      'btn_accept',
      'social_record',
    ],
    sounds: ['read_more_audio'],
  }),
];

/** With which the player flies to her friends. */
export const balloons: readonly AssetEntry[] = folder('map', 'assets/socialStore', {
  images: ['red', 'blue', 'black', 'white', 'orange', 'halloween', 'valentine', 'pirate'].map((skin) => `balloon_body_${skin}`),
});
