/*
 * Describes a tune of three eight-bar sections built on one melody: the clarinet plays it in A,
 * and the vibraphone brings it back in A2, an octave up. The clarinet appears as two parts so that
 * its quieter, more distant second voice in B and A2 has its own level.
 */
import { bass, brush, clarinet, piano, stroke, vibraphone } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/**
 * Groups such as a4,~,c5 cut a beat into three, as the piano and brush patterns do; cutting it in
 * two would break the shared swing.
 */
const evening =
  '- a4,~,c5 e5 ~ | d5 ~ c5 a4 | - bb4,~,d5 f5 ~ | e5 ~ d5 bb4 | - c5,~,e5 g5 ~ | f5 ~ e5,~,d5 c5 | d5 ~ c5,~,bb4 g4 | a4 ~ ~ -';
/**
 * Raises each digit by one, so bb4,~,d5 becomes bb5,~,d6. This works because the only digits in
 * the melody are octaves.
 */
const anOctaveHigher = evening.replace(/\d/g, (octave) => String(Number(octave) + 1));
/**
 * Shared by A and A2, as the melody is; Gm7 C7 is one bar.
 */
const home = 'Fmaj7 | D7 | Gm7 | C7 | Am7 | Dm7 | Gm7 C7 | F6';

/** The memory room: a slow dance in an old cinema. In its middle the game's theme remembers the father. */
export const musicLounge: Tune = {
  name: 'music_lounge',
  tempo: 96,
  beats: 4,
  key: 'F major',
  form: 'A B A2',
  chords: { A: home, B: 'Dm | A7 | Dm7 | G7 | Bbmaj7 | Am7 | Gm7 | C7', A2: home },
  parts: {
    clarinet: { play: clarinet, level: 0, pan: -0.15, distance: 0.45, notes: { A: evening } },
    vibraphone: {
      play: vibraphone,
      level: 0,
      pan: 0.2,
      distance: 0.45,
      notes: {
        B: 'a4 ~ d5 ~ | c#5 ~ ~ - | f5 ~ ~ e5 | d5 ~ b4 ~ | d5 ~ f5 a5 | g5 ~ e5 c5 | d5 ~ bb4 d5 | c5 ~ bb4 g4',
        A2: anOctaveHigher,
      },
    },
    answer: {
      play: clarinet,
      level: -7,
      pan: -0.15,
      distance: 0.5,
      notes: {
        B: 'f4 ~ ~ ~ | e4 ~ ~ ~ | f4 ~ ~ ~ | f4 ~ ~ - | a4 ~ ~ ~ | g4 ~ ~ ~ | f4 ~ ~ ~ | e4 ~ ~ -',
        A2: 'a4 ~ ~ ~ | f#4 ~ ~ ~ | f4 ~ ~ ~ | e4 ~ ~ ~ | g4 ~ ~ ~ | a4 ~ ~ ~ | bb4 ~ g4 ~ | a4 ~ ~ -',
      },
    },
    piano: { play: piano, level: -8, pan: 0.1, width: 0.3, distance: 0.35, from: 'c4', notes: '- * ~,~,* -' },
    bass: { play: bass, level: -4, distance: 0.15, from: 'e2', notes: '1 3 5 6 | 8 7 5 3' },
    stroke: { play: stroke, level: -21, pan: -0.25, distance: 0.3, notes: 'x ~ x ~' },
    brush: { play: brush, level: -18, pan: -0.2, distance: 0.3, notes: 'x x,~,x x x,~,x' },
  },
  echo: 1.3,
};
