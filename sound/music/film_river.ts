import { bass, celesta, clarinet, harp, organ, pad, pizzicato, strings, vibraphone } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/**
 * An organ grinder steals across the bridge, listens, laughs, and has the theme.
 * A window answers with three short flashes and a long one, on the beat; then three cards fall into the river.
 */
export const filmRiver: Tune = {
  name: 'film_river',
  tempo: 100,
  beats: 4,
  key: 'D minor',
  form: 'Bridge Window River',
  chords: { Bridge: 'Dm | A7 | Dm', Window: 'A7sus | D', River: 'Dm | Gm/Bb | A7 | A7' },
  parts: {
    organ: {
      play: organ,
      level: 0,
      pan: -0.1,
      distance: 0.45,
      notes: { Bridge: 'd5 - f5,e5 d5 | - - a4,c#5 e5 | a4 d5 c#5 f5' },
    },
    signal: { play: celesta, level: 0, pan: 0.3, distance: 0.6, notes: { Window: '- a5 a5 a5 | d6 ~ ~ ~' } },
    echo: { play: vibraphone, level: -4, pan: 0.3, distance: 0.7, notes: { Window: '- a4 a4 a4 | f#4 ~ ~ ~' } },
    clarinet: { play: clarinet, level: 0, pan: -0.15, distance: 0.5, notes: { River: 'a4 ~ ~ ~ | g4 ~ ~ ~ | e4 ~ ~ ~ | -' } },
    cards: {
      play: harp,
      level: -2,
      pan: 0.1,
      width: 0.4,
      distance: 0.45,
      notes: { River: '- - - a5,f5,d5,a4 | g5,d5,bb4,g4 d5,bb4,g4,d4 - - | - | -' },
    },
    steps: { play: pizzicato, level: -5, pan: 0.15, distance: 0.3, from: 'f3', notes: { Bridge: '- * - * | - | - * - *' } },
    strings: { play: strings, level: -7, width: 0.8, distance: 0.6, from: 'a3', notes: { Window: '- | *' } },
    pad: { play: pad, level: -9, width: 0.8, distance: 0.5, from: 'a3', notes: { River: '* | * | * | -' } },
    bass: {
      play: bass,
      level: -4,
      distance: 0.2,
      from: 'd2',
      notes: { Bridge: '1 - 5 - | - | 1 - 5 -', Window: '- | 1 ~ ~ ~', River: '1 ~ ~ ~ | 1 ~ ~ ~ | 1 ~ ~ ~ | -' },
    },
  },
  echo: 2,
};
