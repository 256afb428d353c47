import { bass, brush, clarinet, flute, guitar, musicBox, piano, pizzicato, strings, vibraphone } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/**
 * The reels turn; the guests come on heavy soles; Father says no with a skip in his step, thinks for a bar, and whispers the theme.
 * Then a little girl runs to her hiding place, and a door falls shut.
 */
export const filmRecording: Tune = {
  name: 'film_recording',
  tempo: 114,
  beats: 2,
  key: 'G minor',
  form: 'Reels Guests Father Girl',
  chords: {
    Reels: 'Gm | Gm | Eb | D7',
    Guests: 'Gm | Cm/G | Gm | Eb7 | D7',
    Father: 'Bb | Eb | F7 | D7 | Gm | D7/F# | Gm',
    Girl: 'G | C | D7 | G | G | G',
  },
  parts: {
    vibraphone: {
      play: vibraphone,
      level: -3,
      pan: 0.2,
      distance: 0.45,
      from: 'd4',
      notes: { Reels: '1,5 8,5 10,8 5,8' },
    },
    clarinet: {
      play: clarinet,
      level: 0,
      pan: -0.15,
      distance: 0.45,
      notes: {
        Reels: '- | d5 ~ | eb5 d5 | c5 ~',
        Guests: 'g4 ~ | g4 ab4 | g4 ~ | bb4 g4 | f#4 -',
      },
    },
    flute: {
      play: flute,
      level: 0,
      pan: -0.1,
      distance: 0.4,
      notes: {
        Father: 'f5,d5 f5 | g5,eb5 g5 | a5,bb5 c6 | - | - | - | -',
        Girl: 'd5,g5,a5,b5 d6,b5 | c6,g5 e5 | - | - | - | -',
      },
    },
    musicBox: {
      play: musicBox,
      level: 0,
      pan: 0.15,
      distance: 0.55,
      notes: { Father: '- | - | - | - | d5 g5 | f#5 ~ | bb5 ~', Girl: '- | - | a5 f#5 | g5 ~ | - | -' },
    },
    soles: { play: pizzicato, level: -4, pan: 0.1, distance: 0.3, from: 'g3', notes: { Guests: '*! *' } },
    guitar: {
      play: guitar,
      level: -6,
      pan: 0.15,
      width: 0.3,
      distance: 0.3,
      from: 'd3',
      notes: { Father: '- 5+8 | - 5+8 | - 5+8 | - | 1,5 8,10 | 1,5 8,10 | 1,5 8,10', Girl: '- 5+8 | - 5+8 | - | - | - | -' },
    },
    strings: {
      play: strings,
      level: -8,
      width: 0.8,
      distance: 0.6,
      from: 'g3',
      notes: { Guests: '*', Father: '- | - | - | - | * | * | *', Girl: '- | - | * | * | - | -' },
    },
    bass: {
      play: bass,
      level: -4,
      distance: 0.2,
      from: 'd2',
      notes: { Reels: '1 ~', Guests: '1 5', Father: '1 5 | 1 5 | 1 5 | - | 1 ~ | 1 ~ | 1 ~', Girl: '1 5 | 1 5 | 1 ~ | - | - | -' },
    },
    door: { play: piano, level: -5, pan: -0.2, distance: 0.5, from: 'g2', notes: { Girl: '- | - | - | 1+5! ~ | ~ | -' } },
    clock: { play: brush, level: -18, pan: 0.3, distance: 0.3, notes: { Reels: 'x x', Father: '- x | - x | - x | x x | - | - | -' } },
  },
  echo: 1.7,
};
