import { bass, celesta, flute, harp, musicBox, pad } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/** Wonder: the book opens. Here the game's own theme (so do ti mi) is heard for the first time. */
export const loopSplash: Tune = {
  name: 'loop_splash',
  tempo: 96,
  beats: 3,
  key: 'D major',
  form: 'A B',
  chords: {
    A: 'Dmaj7 | F#m7 | G | A | D/F# | Gmaj7 | A7 | D',
    B: 'G | D/F# | Em7 | D | Gm6 | D/F# | E7 | A7',
  },
  parts: {
    musicBox: {
      play: musicBox,
      level: 0,
      pan: 0.12,
      width: 0.2,
      distance: 0.45,
      notes: {
        A: 'a5 d6 c#6 | f#6 ~ e6 | d6 ~ b5 | c#6 ~ ~ | a5 d6 c#6 | f#6 ~ a6 | g6 e6 c#6 | d6 ~ ~',
        B: '- | - | - | - a5,d6 f#6 | - | - | - | - c#6,e6 g6',
      },
    },
    flute: {
      play: flute,
      level: -1,
      pan: -0.15,
      distance: 0.5,
      notes: {
        A: '- | - | - | - | a4 ~ ~ | b4 ~ d5 | c#5 ~ ~ | a4 ~ -',
        B: 'b4 d5 g5 | a5 ~ f#5 | g5 ~ e5 | f#5 ~ ~ | bb4 d5 g5 | a5 ~ f#5 | g#5 ~ b5 | a5 ~ -',
      },
    },
    harp: { play: harp, level: -5, pan: -0.1, width: 0.5, distance: 0.35, from: 'd3', notes: '1 5 8 10 12 10' },
    celesta: { play: celesta, level: -11, pan: 0.4, distance: 0.6, from: 'd5', notes: { B: '- 8,10 12,15' } },
    pad: { play: pad, level: -9, width: 0.8, distance: 0.5, from: 'a3', notes: '*' },
    bass: { play: bass, level: -5, distance: 0.15, from: 'd2', notes: '1 ~ -' },
  },
  echo: 1.9,
};
