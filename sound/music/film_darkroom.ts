import { bass, celesta, clarinet, harp, pad, pizzicato, woodBlock } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/**
 * Father's last photograph comes out of the bath, a little higher with each bar, while a clock counts.
 * Then a bright window with the theme in minor, a gasp, and a question that nobody answers.
 */
export const filmDarkroom: Tune = {
  name: 'film_darkroom',
  tempo: 107,
  beats: 4,
  key: 'E minor',
  form: 'Bath Window Gasp',
  chords: { Bath: 'Em | C | Am7', Window: 'Em | G/B', Gasp: 'Am6 | B7 | B7' },
  parts: {
    celesta: {
      play: celesta,
      level: 0,
      pan: 0.2,
      distance: 0.6,
      notes: { Bath: 'e5 ~ - g5 | g5 ~ - b5 | a5 ~ c6 ~', Gasp: '- | - - - b5 | -' },
    },
    clarinet: {
      play: clarinet,
      level: 0,
      pan: -0.15,
      distance: 0.5,
      notes: { Window: 'b4 ~ e5 d#5 | g5 ~ ~ f#5', Gasp: 'e5 - - f#5 | a5 ~ ~ ~ | -' },
    },
    harp: {
      play: harp,
      level: -6,
      pan: -0.1,
      width: 0.5,
      distance: 0.45,
      from: 'e3',
      notes: { Bath: '1 5 8 10 12 10 8 5', Window: '1 5 8 10 12 10 8 5', Gasp: '- | 1 5 7 10 - - - - | -' },
    },
    gasp: { play: pizzicato, level: -5, pan: 0.15, distance: 0.35, from: 'c4', notes: { Gasp: '*! - - - | - | -' } },
    pad: { play: pad, level: -9, width: 0.8, distance: 0.5, from: 'g3', notes: { Bath: '*', Window: '*', Gasp: '- | * | -' } },
    bass: {
      play: bass,
      level: -5,
      distance: 0.2,
      from: 'e2',
      notes: { Bath: '1 ~ ~ ~', Window: '1 ~ 5 ~', Gasp: '1 - - - | 1 ~ ~ ~ | -' },
    },
    clock: { play: woodBlock, level: -19, pan: 0.4, distance: 0.4, notes: { Bath: 'x - x -', Window: 'x - x -' } },
  },
  echo: 2,
};
