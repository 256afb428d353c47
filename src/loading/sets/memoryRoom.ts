import type { AssetEntry } from '../../engine/AssetEntry';
import { folder, numbered } from './folder';
import { intro } from './intro';

/** The private cinema in which the player sees past chapters again. */
export const memoryRoom: readonly AssetEntry[] = [
  ...folder('memoryRoom', 'assets/memoryRoom', {
    images: [
      'filmska_lenta_brown',
      'filmsko_platno',
      'brown_overlay',
      'vignette',
      'clue_background_b',
      'ok_presents',
      'rays',
      'reel_select_filmstrip',
      'memory_room_main_screen',
      'memory_room_mask',
      'memory_room_light',
    ],
    atlases: ['animation_reel'],
  }),
  ...folder('memoryRoom', 'assets/memoryRoom/sounds', {
    sounds: [
      'reel_start',
      'reel_running',
      'reel_stop',
      'projector_rolling',
      ['reel_click', 'film_click'],
      'music_reel',
      'music_lounge',
      ...numbered(1, 3, 'shutter_#'),
      'count_beep_hi',
      'count_beep_low',
      'switch',
    ],
  }),
  ...folder('memoryRoom', 'assets/bitmapFonts', {
    fonts: ['ChiTown', 'Grado', 'Grenadier', 'Rochester', 'RitzyRemix'],
  }),
  ...intro('memoryRoom'),
];
