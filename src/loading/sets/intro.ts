import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

type Bundle = 'intro' | 'memoryRoom';

const place = 'assets/cutsceneVideo';

/** The title of the story of how it all began. */
export const introTitle = (bundle: Bundle = 'intro'): AssetEntry[] =>
  folder(bundle, place, {
    images: [
      ['cutscene_intro_thumb', 'cutscene_intro.jpg'],
      ['cutscene_popup', 'popup'],
      ['cutscene_btn_next', 'btn_next'],
    ],
    atlases: [['cutscene_transition', 'tranzicija']],
  });

/** The first clip, for which the title waits, and its tune, which may set in later. */
export const introClip = (bundle: Bundle = 'intro'): AssetEntry[] => folder(bundle, place, { videos: [['intro_1', '1']] });
export const introTune = (bundle: Bundle = 'intro'): AssetEntry[] =>
  folder(bundle, place, { sounds: [['intro_music_1', 'happy first part']] });

/** The clips after it, in their order; with the third the tune changes. */
export const introRest = (bundle: Bundle = 'intro'): AssetEntry[] => [
  ...folder(bundle, place, { videos: [['intro_2', '02prva scena blizok']] }),
  ...folder(bundle, place, { sounds: [['intro_music_2', 'mystery second part']] }),
  ...folder(bundle, place, {
    videos: [
      ['intro_3', '03policiska stanica'],
      ['intro_4', '04orvia v kola'],
      ['intro_5', '05edward vozi'],
      ['intro_6', 'ne loop'],
    ],
  }),
];

/** It plays at the first start, and again in the memory room. */
export const intro = (bundle?: Bundle): AssetEntry[] => [
  ...introTitle(bundle),
  ...introClip(bundle),
  ...introTune(bundle),
  ...introRest(bundle),
];
