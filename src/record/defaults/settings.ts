import type { SettingsFields } from '../types';

export function settingsDefaults(): SettingsFields {
  return {
    debug: true,
    testing: true,
    multiloading: { load: true, pack1: false, pack2: false },
    gameplay: 'mobilna',
    distributable: false,
    ad_blocker: false,
    bonus_games: false,
    finds_words_game: false,

    game_font: '',
    game_font_y: 3,
    game_font_stroke: 4,
    game_font_stroke_color: '#000000',
    tween_param1: 'Exponential',
    tween_param2: 'Out',
    animations: true,

    is_muted: false,
    music_is_muted: false,
    loop_music_volume: 0.3,
    temp_loop_music_volume: 0.3,
    is_fullscreen: false,

    inPopUp: false,
    map_draggable: true,
    transition_finish: true,

    no_coins_text: 'Not enough coins.',
    mood_max_text: 'Mood bar is already full.',
    ad_blocker_text:
      'An advert blocker is switched on. Adverts pay for the gifts in this game. Please switch the blocker off and try again.',

    your_name: 'Your name here',
    your_avatar: 0,
    time_leaving_game: 0,
  };
}
