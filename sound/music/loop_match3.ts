import { bass, brush, celesta, organ, pizzicato, shaker, woodBlock } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/** The fun house: a small fairground organ that skips. */
export const loopMatch3: Tune = {
  name: 'loop_match3',
  tempo: 128,
  beats: 4,
  key: 'C major',
  form: 'A B',
  chords: {
    A: 'C | A7 | D7 | G7 | C | A7 | D7 G7 | C',
    B: 'F | C/E | G7 | C | F | C/E | D7 | G7',
  },
  parts: {
    organ: {
      play: organ,
      level: 0,
      pan: -0.1,
      distance: 0.35,
      notes: {
        A: 'e5,d#5 e5 g5 c6 | a5,g#5 a5 e5 c#5 | f#5,e5 f#5 a5 c6 | b5 ~ g5 - | e5,d#5 e5 g5 c6 | a5,g#5 a5 e5 c#5 | f#5 a5 g5,f5 d5 | c5 e5 c5 -',
        B: '- | - | - | - - g5,a5 g5 | - | - | a5 ~ f#5 ~ | g5,a5 b5,a5 g5 -',
      },
    },
    celesta: {
      play: celesta,
      level: -1,
      pan: 0.25,
      distance: 0.35,
      notes: { B: 'a5 f5 a5 c6 | g5 e5 g5 c6 | f5 d5 f5 g5 | e5 ~ c5 - | a5 f5 a5 c6 | g5 e5 g5 c6 | a5 f#5 a5 c6 | b5 - - -' },
    },
    pizzicato: { play: pizzicato, level: -5, pan: 0.2, width: 0.3, distance: 0.25, from: 'g4', notes: '- * - *' },
    bass: { play: bass, level: -4, distance: 0.12, from: 'e2', notes: '1 - 5 -' },
    brush: { play: brush, level: -13, pan: 0.1, distance: 0.2, notes: '- x - x!' },
    shaker: { play: shaker, level: -17, pan: -0.4, distance: 0.15, notes: 'x,x x!,x x,x x!,x' },
    woodBlock: { play: woodBlock, level: -15, pan: 0.5, distance: 0.3, notes: '- | - - x,x x' },
  },
  echo: 0.9,
};
