/*
 * Divides the assets around a scene by when they are needed: the frame during play, the dog's
 * refilled hint, the weather and the closing count. All of them lie in the scenegui bundle, and
 * some even in the same folder, yet they stay separate lists so that a scene can load one without
 * the rest. Weather is a function because its kind is part of the file name: rain asks for
 * animation_rain, in the folder that also holds the hint animation. The others are constants built
 * on import, and the list for the end of a scene takes in the private one before it.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

/** What stands around a scene while it is played. */
export const sceneInterface: readonly AssetEntry[] = [
  ...folder('scenegui', 'assets/guiBottomSets', {
    images: ['gui_bottom_bg', 'gui_clue_item_bg', 'gui_task_points'],
    tables: ['gui_bottom'],
  }),
  ...folder('scenegui', 'assets/comboBar', { images: ['combo_stripe_texture', 'combo_panel', 'combo_bar_glow'] }),
  ...folder('scenegui', 'assets/timerDisplay', { images: ['timer_display_panel'] }),
  ...folder('scenegui', 'assets/animations', {
    atlases: ['item_found_animation', 'hint_animation'],
  }),
  ...folder('scenegui', 'assets/hintDogAutorefill', {
    images: [...numbered(1, 3, 'hint_autorefill_mood#'), 'hint_autorefill_dots', 'hint_autorefill_line_bg', 'hint_help'],
    atlases: [['hint_autorefill_barking_normal', 'barking']],
    sounds: ['hint_autorefill_barking_normal_audio'],
    tables: [['hint_autorefill_json', 'hint_autorefill']],
  }),
];

/** The dog's hint is ready at once. */
export const hintRefill: readonly AssetEntry[] = folder('scenegui', 'assets/hintDogAutorefill', { atlases: ['hint_odozgora_animation'] });

/** What falls in some of the scenes. */
export const weather = (kind: 'particles' | 'rain'): AssetEntry[] =>
  folder('scenegui', 'assets/animations', { atlases: [`animation_${kind}`] });

/**
 * Reaches the loader only through sceneEnd, which adds the gifts and the leaderboard. Pictures,
 * atlases and sounds are listed apart, and keys that look alike are different assets: star_animate
 * and star_animation are two atlases, and star_animate_audio is the sound that shares the first
 * one's name. The counter has one atlas but three sounds. In the lists added later, the avatars
 * count from 0 to 8 and so make nine, while the gifts count from 1, each with a dark twin:
 * surprise_gift2 and surprise_gift2_dark.
 */
const endOfScene = folder('scenegui', 'assets/popUpEndOfSceneMobilna', {
  images: [
    'pop_up_end_scene_mobilna_large_star',
    'pop_up_end_scene_mobilna_surprise_star',
    'pop_up_end_scene_mobilna_progress_star',
    ['pop_up_end_scene_mobilna_progress_star_locked', 'progress_star_unlocked'],
    'pop_up_end_scene_mobilna_btn_back_to_map',
    'pop_up_end_scene_mobilna_continue_to_map',
    'pop_up_end_scene_mobilna_icon_coins',
    'pop_up_end_scene_mobilna_icon_heart',
    'pop_up_end_scene_mobilna_icon_diamonds',
    'pop_up_end_scene_mobilna_icon_map',
    'pop_up_end_scene_mobilna_icon_energy',
    'pop_up_end_scene_mobilna_bg',
    'pop_up_end_scene_mobilna_btn_find_next_clue',
    'pop_up_end_scene_mobilna_btn_find_next_clue_energized',
    'icon_stamps',
    'icon_allcoins',
    'icon_postcards',
    'icon_gift',
    'rewards_panel',
    'fivestar_btn_claim',
    'fivestar_popup',
    'end_of_scene_circle',
    'popup_energy_refill',
    'popup_energy_refill_energized',
    'btn_free_plays',
    'btn_free_plays_double',
  ],
  atlases: [
    'pop_up_end_scene_mobilna_star_animate',
    'pop_up_end_scene_mobilna_counter_animate',
    'pop_up_end_scene_mobilna_explosion_animate',
    'pop_up_end_scene_mobilna_completed1_animate',
    'pop_up_end_scene_mobilna_completed2_animate',
    'pop_up_end_scene_mobilna_star_animation',
    'fivestar_animation',
    'pop_up_end_scene_confetti',
    'pop_up_end_scene_lens',
    'btn_continue_to_valley_animated',
  ],
  sounds: [
    'pop_up_end_scene_mobilna_star_animate_audio',
    'pop_up_end_scene_mobilna_counter_audio',
    'pop_up_end_scene_mobilna_counter_end_audio',
    'pop_up_end_scene_mobilna_counter_completed_audio',
    'pop_up_end_scene_mobilna_explosion_audio',
  ],
});

/** What counts a scene up and rewards the player. */
export const sceneEnd: readonly AssetEntry[] = [
  ...endOfScene,
  ...folder('scenegui', 'assets/surpriseGifts', {
    images: [
      'surprise_gift_bg',
      'giftbox_opened',
      'giftbox_opened_dark',
      'giftbox_closed',
      ...numbered(1, 3, 'surprise_gift#'),
      ...numbered(1, 3, 'surprise_gift#_dark'),
    ],
    atlases: ['suprise_gift_particles'],
  }),
  ...folder('scenegui', 'assets/leaderboardPanel', {
    images: [
      'leaderboard_panel_record',
      'leaderboard_panel_your_record',
      ...numbered(0, 8, 'leaderboard_panel_avatar#'),
      'leaderboard_arrow',
      'leaderboard_panel_your_highscore',
      'leaderboard_panel_your_first',
    ],
    tables: [['config-leaderboard', 'leaderboard']],
  }),
];
