import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

/** The story of how it all began. It plays at the first start, and again in the memory room. */
export const intro = (bundle: 'intro' | 'memoryRoom' = 'intro'): AssetEntry[] =>
  folder(bundle, 'assets/cutsceneVideo', {
    images: [
      ['cutscene_intro_thumb', 'cutscene_intro.jpg'],
      ['cutscene_popup', 'popup'],
      ['cutscene_btn_next', 'btn_next'],
    ],
    atlases: [['cutscene_transition', 'tranzicija']],
    videos: [
      ['intro_1', '1'],
      ['intro_2', '02prva scena blizok'],
      ['intro_3', '03policiska stanica'],
      ['intro_4', '04orvia v kola'],
      ['intro_5', '05edward vozi'],
      ['intro_6', 'ne loop'],
    ],
    sounds: [
      ['intro_music_1', 'happy first part'],
      ['intro_music_2', 'mystery second part'],
    ],
  });
