import { bass, brush, celesta, clarinet, flute, guitar, strings, stroke } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/** A happy family: the theme of the game, danced in four. */
export const introMusic1: Tune = {
  name: 'intro_music_1',
  tempo: 100,
  beats: 4,
  key: 'G major',
  form: 'A B',
  chords: {
    A: 'G | Bm | C | D | G/B | Cmaj7 | D7 | G',
    B: 'Em | C | G/B | D | Em | C | Am7 | D7',
  },
  parts: {
    flute: {
      play: flute,
      level: 0,
      pan: -0.1,
      distance: 0.45,
      notes: {
        A: 'd5 ~ g5 f#5 | b5 ~ ~ a5 | g5 ~ e5 ~ | f#5 ~ ~ - | d5 ~ g5 f#5 | b5 ~ ~ d6 | c6 ~ a5 f#5 | g5 ~ ~ -',
        B: '- | - | - | - | g5 ~ b5 ~ | c6 ~ b5 g5 | e5 ~ g5 a5 | c6 ~ a5 f#5',
      },
    },
    clarinet: {
      play: clarinet,
      level: -2,
      pan: 0.25,
      distance: 0.5,
      notes: {
        A: '- | - | - | - | b4 ~ ~ ~ | g4 ~ ~ b4 | c5 ~ a4 ~ | b4 ~ ~ -',
        B: 'g4 ~ b4 ~ | e4 ~ g4 ~ | d4 ~ g4 b4 | a4 ~ ~ - | g4 ~ ~ ~ | e4 ~ ~ ~ | c5 ~ ~ ~ | a4 ~ ~ -',
      },
    },
    celesta: { play: celesta, level: -9, pan: 0.4, distance: 0.5, from: 'd5', notes: { B: '- 8,10 12 -' } },
    guitar: { play: guitar, level: -4, pan: 0.05, width: 0.4, distance: 0.25, from: 'd3', notes: '1 5 8 10 12 10 8 5' },
    strings: { play: strings, level: -9, width: 0.8, distance: 0.6, from: 'b3', notes: '*' },
    bass: { play: bass, level: -3, distance: 0.15, from: 'e2', notes: '1 ~ 5 -' },
    stroke: { play: stroke, level: -21, pan: -0.2, distance: 0.3, notes: 'x ~ x ~' },
    brush: { play: brush, level: -17, pan: -0.2, distance: 0.3, notes: '- x - x' },
  },
  echo: 1.5,
};
