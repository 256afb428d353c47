/*
 * Describes a tune as plain data: form puts four eight-bar sections in order, and their names are
 * the keys used in chords and in the notes of the parts. The flute leads A, the clarinet takes B,
 * both sound in A2, and the flute returns in C over strings. Guitar, pad, bass and shaker have one
 * pattern that is not tied to a section.
 */
import { bass, clarinet, flute, guitar, musicBox, pad, shaker, strings } from '../kit/instruments';
import type { Tune } from '../kit/tune';

/**
 * Serves both A and A2, so a change here also has to fit the clarinet line of A2. It has eight
 * bars of six places, one bar for each bar of home.
 */
const valley =
  'a5 ~ g5 f5 ~ c5 | f5 ~ g5 a5 ~ ~ | bb5 ~ a5 g5 ~ f5 | g5 ~ ~ e5 ~ ~ | f5 ~ e5 d5 ~ a4 | d5 ~ bb4 f5 ~ ~ | d5 ~ f5 e5 ~ g5 | f5 ~ ~ ~ ~ -';
/**
 * Bar seven holds two chords, Gm7 and C7, so this counts eight bars, not nine.
 */
const home = 'F | F/A | Bb | C | Dm | Bb | Gm7 C7 | F';

/** The valley: a shepherd's tune that rocks in two times three. In C the game's theme looks in. */
export const loopMap: Tune = {
  name: 'loop_map',
  tempo: 200,
  beats: 6,
  key: 'F major',
  form: 'A B A2 C',
  chords: {
    A: home,
    B: 'Bb | F/A | Gm7 | F | Bb | C | Dm | C7',
    A2: home,
    C: 'F | C/E | Dm7 | F/C | Bb | F/A | Gm7 | C7',
  },
  parts: {
    flute: {
      play: flute,
      level: 0,
      pan: -0.1,
      distance: 0.45,
      notes: {
        A: valley,
        A2: valley,
        C: 'c5 ~ f5 ~ e5 ~ | a5 ~ ~ g5 ~ ~ | f5 ~ ~ a5 ~ f5 | c5 ~ ~ ~ ~ - | d5 ~ g5 ~ f5 ~ | a5 ~ ~ g5 ~ f5 | bb4 ~ d5 f5 ~ a5 | g5 ~ ~ ~ ~ -',
      },
    },
    clarinet: {
      play: clarinet,
      level: -1,
      pan: 0.2,
      distance: 0.5,
      notes: {
        B: 'd5 ~ ~ f5 ~ d5 | c5 ~ ~ a4 ~ ~ | bb4 ~ c5 d5 ~ bb4 | a4 ~ ~ ~ ~ - | d5 ~ ~ f5 ~ d5 | e5 ~ ~ g5 ~ e5 | f5 ~ g5 a5 ~ f5 | g5 ~ ~ ~ ~ -',
        A2: 'a4 ~ ~ c5 ~ ~ | c5 ~ ~ ~ ~ ~ | d5 ~ ~ bb4 ~ ~ | c5 ~ ~ ~ ~ ~ | a4 ~ ~ f4 ~ ~ | bb4 ~ ~ d5 ~ ~ | bb4 ~ ~ c5 ~ ~ | a4 ~ ~ ~ ~ -',
      },
    },
    musicBox: { play: musicBox, level: -8, pan: 0.4, distance: 0.6, from: 'f5', notes: { B: '- - - - 8 12 | -', C: '- - - - 8 12 | -' } },
    guitar: { play: guitar, level: -5, pan: 0.1, width: 0.4, distance: 0.25, from: 'e3', notes: '1 5 8 10 8 5' },
    pad: { play: pad, level: -12, width: 0.8, distance: 0.5, from: 'a3', notes: '*' },
    strings: { play: strings, level: -9, width: 0.8, distance: 0.6, from: 'c4', notes: { C: '*' } },
    bass: { play: bass, level: -4, distance: 0.15, from: 'e2', notes: '1 ~ ~ 5 ~ -' },
    shaker: { play: shaker, level: -18, pan: -0.4, distance: 0.2, notes: 'x - x x! - x' },
  },
  echo: 1.5,
};
