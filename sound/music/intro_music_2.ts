import { bass, celesta, clarinet, harp, musicBox, strings } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/** The night of the news: the same theme in minor, over a bass that sinks step by step. */
export const introMusic2: Tune = {
  name: 'intro_music_2',
  tempo: 72,
  beats: 4,
  key: 'D minor',
  form: 'A B',
  chords: {
    A: 'Dm | F | Gm | A | Dm/F | Bbmaj7 | A7 | Dm',
    B: 'Dm | A/C# | F/C | G/B | Bb | F/A | Gm | A7',
  },
  parts: {
    musicBox: {
      play: musicBox,
      level: 0,
      pan: 0.15,
      distance: 0.7,
      notes: {
        A: 'a5 ~ d6 c#6 | f6 ~ ~ e6 | d6 ~ bb5 ~ | c#6 ~ ~ ~ | a5 ~ d6 c#6 | f6 ~ ~ a6 | g6 ~ e6 c#6 | d6 ~ ~ ~',
      },
    },
    clarinet: {
      play: clarinet,
      level: 0,
      pan: -0.15,
      distance: 0.55,
      notes: {
        A: '- | - | - | - | a4 ~ ~ ~ | d5 ~ ~ ~ | c#5 ~ ~ ~ | a4 ~ ~ -',
        B: 'd5 ~ ~ f5 | e5 ~ ~ ~ | a4 ~ c5 f5 | d5 ~ ~ - | d5 ~ ~ f5 | c5 ~ ~ ~ | bb4 ~ d5 g5 | e5 ~ c#5 ~',
      },
    },
    celesta: { play: celesta, level: -10, pan: 0.45, distance: 0.7, from: 'd5', notes: { B: '8 12 10 12 8 12 10 12' } },
    harp: { play: harp, level: -7, pan: -0.2, width: 0.4, distance: 0.5, from: 'd3', notes: '1 5 8 10' },
    strings: { play: strings, level: -6, width: 0.8, distance: 0.6, from: 'f3', notes: '*' },
    bass: { play: bass, level: -4, distance: 0.3, from: 'd2', notes: { A: '1 ~ ~ ~', B: '1 ~ 1 ~' } },
  },
  echo: 2.4,
};
