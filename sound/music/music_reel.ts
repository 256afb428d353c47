import { piano } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/** The film reel: a piano player in an old cinema. The left hand jumps, the right hand comes a little early. */
export const musicReel: Tune = {
  name: 'music_reel',
  tempo: 168,
  beats: 4,
  key: 'F major',
  form: 'A A B A',
  chords: {
    A: 'F | F7 | Bb | Bbm | F | D7 | G7 C7 | F',
    B: 'C7 | C7 | F | F | G7 | G7 | C7 | C7',
  },
  parts: {
    right: {
      play: piano,
      level: 0,
      pan: 0.15,
      width: 0.2,
      distance: 0.3,
      notes: {
        A: 'c5 f5 ~ a5 ~ c6 a5 f5 | a5 f5 ~ eb5 ~ ~ f5 a5 | bb5 d6 ~ bb5 ~ f5 d5 f5 | bb5 db6 ~ bb5 ~ f5 db5 f5 | a5 c6 ~ a5 ~ f5 c5 f5 | a5 f#5 ~ d5 ~ c5 d5 f#5 | g5 b5 ~ g5 e5 g5 ~ c5 | a4 c5 ~ f5 ~ - - -',
        B: 'e5 g5 ~ bb5 ~ g5 e5 g5 | c6 bb5 ~ g5 ~ e5 d5 e5 | a5 f5 ~ c6 ~ a5 f5 a5 | c6 a5 ~ f5 ~ ~ - - | b4 d5 ~ g5 ~ b5 g5 d5 | b5 g5 ~ f5 ~ d5 b4 d5 | e5 g5 ~ c6 ~ bb5 g5 e5 | c5 - d5 - e5 - g5 -',
      },
    },
    chords: { play: piano, level: -7, distance: 0.3, from: 'a3', notes: '- * - *' },
    bass: { play: piano, level: -5, pan: -0.15, distance: 0.3, from: 'f2', notes: '1 - 5 -' },
  },
  echo: 0.8,
};
