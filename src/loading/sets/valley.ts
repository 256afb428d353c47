/*
 * Collects the assets from which the valley is drawn. Four lists, one for each source folder, are
 * built when the module loads and joined in the order land, life, hay, top bar. In a numbered
 * name, # gives way to the number: map_lock_# over 1 to 3 yields map_lock_1 to map_lock_3, the
 * keys among which Bush chooses its look, so that range and the number of footprints in Bush have
 * to agree. Where a second name is given, it is the file: btn_remove shows the same picture as
 * btn_move.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

/** The land itself, what stands on it from the beginning, and the marks that the player builds with. */
const land = folder('map', 'assets/mapBuildMobilna', {
  images: [
    ['map', 'map.jpg'],
    ['map2', 'map2.jpg'],
    'showman_mark',
    'construction_pole',
    'construction_line',
    'under_construction',
    'construction_works',
    'construction_dark_texture',
    'ghost_green',
    'raindrop',
    'cloud1',
    'fog',
    'btn_build',
    ['btn_remove', 'btn_move'],
    'btn_move',
    'btn_sell',
    'map_social_building_red',
    'map_social_building_shadow',
    'map_social_icon',
    'panel_speedup',
    'panel_special_building',
    'progress_panel',
    'progress',
    'cancel_button',
    'fastBuild_button',
    ...numbered(1, 3, 'map_lock_#', 'lock#'),
    'map_lock_popup',
    ...numbered(1, 2, 'special_building_#'),
    ...numbered(1, 2, 'special_building_#_completed'),
    'special_building_2_plane',
    'special_building_1_more_levels_0',
    ...numbered(1, 3, 'ranch_mirror_hippodrome_#'),
    ...numbered(1, 3, 'ranch_mirror_stable_#'),
    ...numbered(0, 3, 'home_building_more_levels_#'),
    'map_build_btn_unlock',
    'map_build_icon_map',
    ...numbered(1, 4, 'neighbor_arrow#'),
    'name_frame',
    'map_lock_box_animating',
    'map_lock_box_hidden',
    'runch_exclamation_mark',
    'icon_bushland',
  ],
  atlases: [
    'home_building_animation',
    'building_selection',
    'map_tile_puff_animation',
    'map_lock_box',
    'btn_build_animation',
    ...numbered(1, 5, 'horse_#_front', 'horses_map/horse#_front'),
    ...numbered(1, 5, 'horse_#_front_leg', 'horses_map/horse#_front_leg'),
    ...numbered(1, 5, 'horse_#_back', 'horses_map/horse#_back'),
  ],
});

/**
 * What moves on the map: atlases from a folder of their own, and one still picture among them. No
 * entry gives a second name, so renaming a file here changes the key that drawing code asks for.
 */
const life = folder('map', 'assets/animationsMap', {
  images: ['animation_map_most'],
  atlases: [
    'animation_map_voda',
    'animation_map_vodopad',
    'animation_map_nova_voda',
    'animation_map_kuce_stoj',
    'animation_map_kuce_krug',
    'animation_map_ranch',
    'animation_map_brod',
    'animation_map_bird1',
    'animation_map_bird2',
    'animation_fisherman_left',
    'animation_fisherman_right',
  ],
});

/**
 * What the map's bar needs beyond the shared topBar set, which is filed under 'game' instead of
 * 'map'. The profile buttons run from 0 to 8, the same range as score_box_avatar# in the social
 * set.
 */
const valleyTopBar = folder('map', 'assets/guiTopMapMobilna', {
  images: [
    'gui_top_mapmobilna_btn_camera',
    'gui_top_mapmobilna_btn_buildings_shop',
    'gui_top_mapmobilna_level_select',
    'gui_top_mapmobilna_btn_surprise_box',
    'gui_top_mapmobilna_btn_messages',
    ...numbered(1, 3, 'gui_top_mapmobilna_btn_avatar#'),
    'gui_top_mapmobilna_btn_collection',
    'gui_top_mapmobilna_btn_social_store',
    'counter_collection',
    ...numbered(0, 8, 'gui_top_mapmobilna_btn_profile#'),
    'gui_top_mapmobilna_btn_challenges',
    'gui_top_mapmobilna_nickname',
    'gui_top_mapmobilna_btn_profilefb',
    'gui_top_mapmobilna_icon_messages',
    'gui_top_mapmobilna_icon_surprise_box',
  ],
  atlases: [
    'animated_coin_so_senka',
    'butterfly_explosion',
    'butterfly_building',
    'daily_challenge_gui_particles',
    'btn_map_shop_animation',
  ],
});

/** Where a horse stands that is at an event, on the ranch and on the map. */
export const hay = folder('map', 'assets/ranchState', { atlases: [['runch_hay', 'event']] });

/** The valley as the player sees it before any pop-up opens. */
export const valley: readonly AssetEntry[] = [...land, ...life, ...hay, ...valleyTopBar];
