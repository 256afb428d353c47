import type { UnixSeconds } from './basics';
import type { Numbered } from './Numbered';
import type { SceneKey } from './story';

export interface AvatarRecord {
  idx: number;
  stars_needed: number;
  x: number;
  y: number;
}

export type NotificationDay = `day${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10}`;

/** The text of one reminder notification. */
export interface PushNotificationText {
  type: NotificationDay | 'daily';
  /** The last scene played, for the daily texts. */
  location: SceneKey | '';
  message: string;
}

/** Settings, the common look of the screens, input locks and the profile. */
export interface SettingsFields {
  /** Its presence marks a whole record in answers of the server. */
  debug: boolean;
  testing: boolean;
  multiloading: { load: boolean; pack1: boolean; pack2: boolean };
  gameplay: string;
  distributable: boolean;
  ad_blocker: boolean;
  bonus_games: boolean;
  finds_words_game: boolean;

  game_font: string;
  game_font_y: number;
  game_font_stroke: number;
  game_font_stroke_color: string;
  tween_param1: 'Exponential';
  tween_param2: 'Out';
  animations: boolean;

  is_muted: boolean;
  music_is_muted: boolean;
  loop_music_volume: number;
  /** The volume the music is heading for: lower under a pop-up, 0 while muted. */
  temp_loop_music_volume: number;
  is_fullscreen: boolean;

  inPopUp: boolean;
  map_draggable: boolean;
  transition_finish: boolean;

  no_coins_text: string;
  mood_max_text: string;
  ad_blocker_text: string;

  your_name: string;
  /** Avatar 1 to 8; 0 for none. */
  your_avatar: number;
  time_leaving_game: UnixSeconds;
}

export interface LaterSettingsFields extends Record<`push_notifications_${NotificationDay}`, PushNotificationText[]> {
  sync: boolean;
  conversation_testing: boolean;
  conversation_testing_chapter: number;

  inPopup?: boolean;
  map_zoomable?: boolean;
  setting_open: boolean;
  can_click_settings: boolean;

  avatars: Numbered<AvatarRecord>;
  usingFacebookPicture: boolean;
  user_email?: string;
  facebook_reward: boolean;
  signInWithApplePopUpAppeared: boolean;
  openProfilePanel: boolean;

  feedBackClicked: boolean;
  feedBackOpened: boolean;
  /** How often the feedback prompt was dismissed. */
  feedBackPopUpCanceled: number;
  feedBackShown: boolean;
  inFeedbackWalk: null;
  rateus_declines: number;
  /** The player's level count when the social sign-in was last offered. */
  showFaceBookPopUp: number | null;
  firstFaceBookReminder: boolean;
  memoryRoomPopupShown: boolean;
  first_version_installed?: number;

  push_notifications_for_3days: boolean;
  push_notifications_daily: PushNotificationText[];

  timeGamePaused: number | null;
}
