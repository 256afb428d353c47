import type { AssetEntry } from '../../engine/AssetEntry';
import { type Content, folder } from './folder';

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

/** In the order in which they are wanted. A tune sets in when it has come, so the next clip goes before it only where the tune changes. */
const clips: readonly Content[] = [
  { videos: [['intro_1', '1']] },
  { sounds: [['intro_music_1', 'happy first part']] },
  { videos: [['intro_2', '02prva scena blizok']] },
  { videos: [['intro_3', '03policiska stanica']] },
  { sounds: [['intro_music_2', 'mystery second part']] },
  { videos: [['intro_4', '04orvia v kola']] },
  { videos: [['intro_5', '05edward vozi']] },
  { videos: [['intro_6', 'ne loop']] },
];

/** The clips and their tunes, each of which has the line for itself. */
export const introClips = (bundle: Bundle = 'intro'): AssetEntry[][] => clips.map((content) => folder(bundle, place, content));

/** It plays at the first start, and again in the memory room. */
export const intro = (bundle?: Bundle): AssetEntry[] => [...introTitle(bundle), ...introClips(bundle).flat()];
