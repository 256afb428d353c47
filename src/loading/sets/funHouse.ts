import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';

const hall = folder('funhouse', 'assets/funHouseState', {
  images: [
    ['funhouse_bg', 'bg.jpg'],
    ['funhouse_left_panel', 'left'],
    ['funhouse_right_panel', 'right'],
    ['funhouse_btn_1', 'btn_spin_wheel'],
    ['funhouse_btn_2', 'btn_match3game'],
    ['funhouse_btn_3', 'btn_mahjong'],
    ['funhouse_btn_4', 'btn_dungeon_game'],
    ['funhouse_btn_5', 'btn_memory_game'],
    ['funhouse_btn_6', 'btn_find_words'],
    ['funhouse_btn_7', 'btn_bubble_shooter'],
    ['funhouse_door_locked', 'locked_door'],
    ['funhouse_door_unlocked', 'unlocked_door'],
    ['funhouse_close', 'closed'],
    ['funhouse_timer', 'timer'],
    ['funhouse_wheel_timer', 'timer_wheel'],
    ['funhouse_exit_door', 'exit_door'],
    ['funhouse_wheel_clock', 'icon_time'],
  ],
});

const games = [
  ...folder('funhouse', 'assets/mahjonggGame', {
    images: [
      ['mahjongg_bg', 'bg.jpg'],
      ['mahjongg_btn_reshuffle', 'btn_reshuffle'],
    ],
    sounds: [
      ['match_sound', 'mahjong_match'],
      ['tile_click_sound', 'tile_click'],
      ['match_getaway_sound', 'mahjong_match_getaway'],
      ['hint_click_sound', 'hint_click'],
    ],
    atlases: [['matching_animation', 'match_tiles']],
    tables: ['mahjong_levels'],
  }),
  {
    kind: 'spritesheet',
    key: 'modern',
    bundle: 'funhouse',
    path: 'assets/mahjonggGame/tiles_1.png',
    frameWidth: 64,
    frameHeight: 88,
    density: 2,
  } satisfies AssetEntry,
  ...folder('funhouse', 'assets/match3Game', {
    images: numbered(0, 4, 'match3_item_#', 'item#'),
    sounds: [['loop_match3', 'match_3']],
  }),
  ...folder('funhouse', 'assets/spinTheWheel', {
    images: [
      ['wheel_bg', 'bg'],
      ['wheel_game', 'wheel'],
      ['wheel_spin_button', 'spin'],
      ['wheel_arrow', 'arrow'],
    ],
    sounds: ['wheel_sound_2'],
  }),
  ...folder('funhouse', 'assets/dungeonGame', {
    images: [...numbered(0, 5, 'dungeon#', 'dun#'), ...numbered(0, 5, 'dungeon#_blink', 'dun#_1'), ['dungeon_bg', 'dungeon-bg.jpg']],
  }),
  ...folder('funhouse', 'assets/bubbleShooter', {
    images: [
      ['bubbleshooter_bg', 'bg.jpg'],
      ['bubbleshooter_arrowHandle', 'arrowHandle'],
      ['bubbleshooter_arrowHead', 'arrowHead'],
      ['bubbleshooter_match_excellent', 'match_excellent'],
    ],
    atlases: [['bubble_shooter_finger', 'finger']],
    sounds: [
      ['bubbleshooter_shoot', 'shoot'],
      ['bubbleshooter_stick', 'stick'],
      ['bubbleshooter_levelup', 'levelup'],
    ],
  }),
  ...folder('funhouse', 'assets/bubbleShooter', {
    density: 2,
    images: [['bubbleshooter_onlyCannon', 'onlyCannon'], ...numbered(1, 8, 'bubbleshooterball#', '#')],
  }),
  ...folder('funhouse', 'assets/findWordsGame', {
    images: [['crossword_mark', 'mark'], ['crossword_bg', 'bg.jpg'], 'btn_hint1', ['findwordsgame_btn_leave', 'btn_leave'], 'btn_question'],
  }),
  ...folder('funhouse', 'assets/memory', { images: ['memory_back', ...numbered(1, 6, 'memory_tile#')] }),
];

/** Presents one of its games, in the valley and in the hall. */
export const funHouseCard = folder('map', 'assets/popupUnlockedFunHouseGame', {
  images: ['popup_fun_house_game_unlocked_popup', 'popup_fun_house_game_unlocked_btn_play'],
});

/** The hall of the fun house, its seven games, and the pop-up that announces it in the valley. */
export const funHouse: readonly AssetEntry[] = [
  ...hall,
  ...games,
  ...funHouseCard,
  ...folder('funhouse', 'assets/popUpFunHouseCharacter', { images: [['popUpFunHouseCharacter_bg', 'bg']] }),
];
