/*
 * Gathers the pictures, sounds and atlases of the fun house into one flat list, built once on
 * import. The rows of funHouseGames feed it twice: each plan's poster becomes a button in the
 * hall, and each plan's files are spread among the games, so a game added to the record brings
 * both. Everything lies in the funhouse bundle except funHouseCard, which belongs to the map
 * bundle because the valley's own list spreads it too.
 */
import type { AssetEntry } from '../../engine/AssetEntry';
import { rows } from '../../record';
import { funHouseGames } from '../../record/funHousePlans';
import { folder } from './folder';

/**
 * A row with the id chess would yield the key funhouse_btn_chess, and its poster is sought in this
 * folder, not in the game's own. The const assertion keeps each pair a tuple of key and file,
 * where a plain array of strings would lose its length.
 */
const hall = folder('funhouse', 'assets/funHouseState', {
  images: [
    ['funhouse_bg', 'bg.jpg'],
    ['funhouse_left_panel', 'left'],
    ['funhouse_right_panel', 'right'],
    ...rows(funHouseGames).map(({ id, plan }) => [`funhouse_btn_${id}`, plan.poster] as const),
    ['funhouse_door_locked', 'locked_door'],
    ['funhouse_door_unlocked', 'unlocked_door'],
    ['funhouse_close', 'closed'],
    ['funhouse_timer', 'timer'],
    ['funhouse_wheel_timer', 'timer_wheel'],
    ['funhouse_exit_door', 'exit_door'],
    ['funhouse_wheel_clock', 'icon_time'],
  ],
});

/** What each game brings, and what several share. */
const games = [
  ...rows(funHouseGames).flatMap(({ plan }) =>
    plan.files.flatMap(({ folder: name, ...content }) => folder('funhouse', `assets/${name}`, content)),
  ),
  ...folder('funhouse', 'assets/mahjonggGame', {
    images: [['mahjongg_btn_reshuffle', 'btn_reshuffle']],
    sounds: [
      ['match_sound', 'mahjong_match'],
      ['tile_click_sound', 'tile_click'],
      ['match_getaway_sound', 'mahjong_match_getaway'],
      ['hint_click_sound', 'hint_click'],
    ],
    atlases: [['matching_animation', 'match_tiles']],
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
  ...folder('funhouse', 'assets/match3Game', { sounds: [['loop_match3', 'match_3']] }),
  ...folder('funhouse', 'assets/findWordsGame', { images: ['btn_hint1', ['findwordsgame_btn_leave', 'btn_leave'], 'btn_question'] }),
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
