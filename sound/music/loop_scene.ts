/*
 * Describes a tune in three sections of eight bars, where the lead changes hands: plucked strings
 * in A, clarinet in B, plucked strings again in C with the clarinet joining from bar five. A and C
 * open with the same four-bar phrase and the same four chords, then go their own ways. Each
 * section ends on E7, which pulls back towards A minor.
 */
import { bass, celesta, clarinet, guitar, pizzicato, shaker, woodBlock } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/**
 * Only half a section: A and C each add a bar line and four more bars to reach eight. The rests
 * matter, since the celesta fills them: in bar two this phrase stops after d5, and a5,f#5 d5
 * answers on beats three and four.
 */
const question = 'a4 c5 e5 - | f#5,e5 d5 - - | a4 c5 e5 - | f#5,g5 a5 - -';

/** Searching: light plucked steps with many rests, so that nobody tires of it. */
export const loopScene: Tune = {
  name: 'loop_scene',
  tempo: 100,
  beats: 4,
  key: 'A dorian',
  form: 'A B C',
  chords: {
    A: 'Am7 | D | Am7 | D | C | G/B | F | E7',
    B: 'F | G | Em7 | Am | F | G | C | E7',
    C: 'Am7 | D | Am7 | D | F | C/E | Dm7 | E7',
  },
  parts: {
    pizzicato: {
      play: pizzicato,
      level: 0,
      pan: -0.15,
      distance: 0.35,
      notes: {
        A: `${question} | g5 e5 c5 - | d5,e5 d5 b4 - | a4 c5 f5 - | e5 - b4 g#4`,
        C: `${question} | a4 - c5 - | g4 - c5 - | f4 - a4 - | e4 - g#4 -`,
      },
    },
    clarinet: {
      play: clarinet,
      level: -3,
      pan: 0.2,
      distance: 0.55,
      notes: {
        B: 'a4 ~ ~ c5 | b4 ~ ~ d5 | g4 ~ ~ b4 | c5 ~ ~ - | a4 ~ ~ c5 | d5 ~ ~ b4 | e5 ~ ~ ~ | d5 ~ b4 g#4',
        C: '- | - | - | - | c5 ~ ~ ~ | g4 ~ ~ ~ | c5 ~ ~ a4 | b4 ~ ~ -',
      },
    },
    celesta: {
      play: celesta,
      level: -6,
      pan: 0.35,
      distance: 0.5,
      notes: {
        A: '- | - - a5,f#5 d5 | - | - - a5 d6 | - | - | - | -',
        B: '- - c6,a5 f5 | - | - - b5,g5 e5 | - | - - c6,a5 f5 | - | - - g5,c6 e6 | -',
        C: '- | - - a5,f#5 d5 | - | - - a5 d6 | - | - | - | -',
      },
    },
    guitar: { play: guitar, level: -7, pan: 0.1, width: 0.3, distance: 0.3, from: 'e3', notes: '- 5+8 10 5+8' },
    bass: { play: bass, level: -4, distance: 0.15, from: 'e2', notes: '1 - 5 -' },
    shaker: { play: shaker, level: -17, pan: -0.4, distance: 0.2, notes: '-,x x,x -,x x' },
    woodBlock: { play: woodBlock, level: -19, pan: 0.5, distance: 0.5, notes: '- - x - | - - x,- x' },
  },
  echo: 1.2,
};
