import type { AssetEntry } from '../../engine/AssetEntry';
import type { DeviceKind } from '../../platform/AppShell';
import { folder, numbered } from './folder';
import { intro } from './intro';
import { loopEnding } from './sounds';

/** The private cinema in which the player sees past chapters again. */
export const memoryRoom = (device: DeviceKind): AssetEntry[] => [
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
      ...['reel_start', 'reel_running', 'reel_stop', 'projector_rolling'].map((name) => [name, name + loopEnding(device)] as const),
      ['reel_click', device === 'ios' ? 'film_click.mp3' : 'film_click.ogg'],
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
