import { bass, brush, celesta, clarinet, flute, harp, pizzicato, strings, woodBlock } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/** Father's pen, Mother's flowers, the night train, and a newspaper that sinks: four scenes of four bars, all in three. */
export const filmLetter: Tune = {
  name: 'film_letter',
  tempo: 138,
  beats: 3,
  key: 'D minor',
  form: 'Pen Flowers Train Paper',
  chords: {
    Pen: 'Dm | A7/C# | F/C | C7',
    Flowers: 'F | Bb | C7 | F',
    Train: 'Dm | Gm | A7 | Dm',
    Paper: 'Dm | Dm/C | Bb | A7 | A7',
  },
  parts: {
    clarinet: {
      play: clarinet,
      level: 0,
      pan: -0.15,
      distance: 0.45,
      notes: {
        Pen: 'a4 ~ d5 | c#5 ~ ~ | f5 ~ ~ | e5 ~ -',
        Train: 'd5 - d5 | d5,e5 f5 - | c#5 - e5 | f5,e5 d5 -',
        Paper: 'f5 ~ ~ | f5 ~ d5 | d5 ~ ~ | c#5 ~ ~ | -',
      },
    },
    flute: { play: flute, level: 0, pan: 0.1, distance: 0.4, notes: { Flowers: 'c5 f5 a5 | bb5 ~ f5 | g5 bb5 g5 | a5 ~ ~' } },
    celesta: {
      play: celesta,
      level: -5,
      pan: 0.35,
      distance: 0.55,
      notes: { Pen: '- | - | - | - g5,bb5 c6,e6', Paper: '- | - | - f6,bb6 - | - | -' },
    },
    harp: {
      play: harp,
      level: -5,
      pan: -0.1,
      width: 0.5,
      distance: 0.4,
      from: 'd3',
      notes: { Pen: '1 5 8 10 12 10', Flowers: '1 5 8 10 12 10', Paper: '1 ~ ~ | 1 ~ ~ | 1 ~ ~ | 1 5 8 | -' },
    },
    strings: {
      play: strings,
      level: -8,
      width: 0.8,
      distance: 0.6,
      from: 'a3',
      notes: { Flowers: '*', Paper: '* | * | * | * | -' },
    },
    pizzicato: { play: pizzicato, level: -6, pan: 0.2, width: 0.3, distance: 0.3, from: 'f3', notes: { Train: '- * *' } },
    bass: {
      play: bass,
      level: -4,
      distance: 0.2,
      from: 'd2',
      notes: { Pen: '1 ~ ~', Flowers: '1 ~ -', Train: '1 - 5', Paper: '1 ~ ~ | 1 ~ ~ | 1 ~ ~ | 1 ~ ~ | -' },
    },
    rails: { play: brush, level: -13, pan: -0.1, distance: 0.25, notes: { Train: 'x!,x x,- x!,x' } },
    joints: { play: woodBlock, level: -20, pan: 0.4, distance: 0.5, notes: { Train: 'x,x - -' } },
  },
  echo: 1.8,
};
