/*
 * Supplies the starting settings of a new record: nothing muted, both music volumes at 0.3, and
 * the placeholder text in the name field.
 */
import type { SettingsFields } from '../types';

export const settingsDefaults = () =>
  ({
    multiloading: { load: true, pack1: false, pack2: false },
    ad_blocker: false,

    is_muted: false,
    music_is_muted: false,
    loop_music_volume: 0.3,
    temp_loop_music_volume: 0.3,
    is_fullscreen: false,

    inPopUp: false,
    map_draggable: true,
    transition_finish: true,

    your_name: 'Your name here',
    your_avatar: 0,
    time_leaving_game: 0,
  }) satisfies Partial<SettingsFields>;
