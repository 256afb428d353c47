import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

/** Counters, bars, icons and sparks that the top bar of every area shares with the pop-ups. */
export const topBar: readonly AssetEntry[] = [
  ...folder('game', 'assets/buttonsIcons', {
    images: [
      'message_box_bg',
      'gui_top_guide_panel',
      'pop_up_end_scene_mobilna_btn_play',
      'pop_up_end_scene_mobilna_btn_play_energized',
      'btn_update_purple',
      'popup_new_surprise_box_box',
      'daily_reward_boxes',
      'btn_buy_gui',
      'wrong_place_icon',
      'gui_top_mapmobilna_coins',
      'gui_top_mapmobilna_btn_settings',
      'gui_top_btn_help',
      'gui_top_btn_feedback',
      'icon_coin_sticker',
      'icon_rubie_sticker',
      'popup_coin_icon',
      'scene_select_mobilna_btn_play',
      'scene_select_mobilna_btn_play_energized',
      'scene_select_mobilna_btn_up',
      'scene_select_mobilna_btn_down',
      'btn_unlock',
      'scene_select_mobilna_icon_clue',
      'pop_up_end_scene_mobilna_btn_continue',
      'btn_cancel2',
      'gui_top_mapmobilna_butterfly',
      'gui_top_mapmobilna_diamonds',
      'gui_top_mapmobilna_counter_surprise_box',
    ],
    sounds: ['failed_click_sound'],
  }),
  ...folder('game', 'assets/energyBar', {
    images: [
      'energy_bright',
      'energy_progress_bar',
      'energy_panel_progress',
      'energy_panel_timer',
      'energy_progress_bar3',
      'energy_progress_bar2',
      'energized_panel',
    ],
  }),
  ...folder('game', 'assets/transition', { images: ['left_curtain'] }),
];
