/*
 * Turns sets of numbers into playable instruments: plucked, struck, blown and ensemble each take
 * one set and give back what plays it. Shaker, brush and stroke are written out as functions of
 * the note instead. Shaker and brush last a fixed time whatever the note says, while the stroke
 * fills the note's own seconds.
 */
import { dying, line } from './curves';
import { ensemble } from './ensemble';
import { band, filtered, highpass, lowpass } from './filters';
import type { Instrument } from './instrument';
import { hiss, thud } from './noises';
import { shake } from './shaken';
import { fade, louder, together } from './sound';
import { plucked } from './string';
import { struck } from './struck';
import { blown } from './wind';

// Strings. The first three ring on; the last two are short.
export const piano = plucked({ ring: 7, sparkle: 3, touch: 1500, position: 0.12, release: 0.2, body: [190, 430], wood: 0.3, knock: 0.25 });
/**
 * Plucked at 0.42, close to the middle, the string has weaker even overtones. With the long
 * release, a note held for 0.5 s may sound for up to 1.9 s.
 */
export const harp = plucked({
  ring: 4.5,
  sparkle: 0.7,
  touch: 900,
  position: 0.42,
  release: 1.4,
  body: [290, 520, 1000],
  wood: 0.8,
  knock: 0.05,
});
export const guitar = plucked({
  ring: 3.6,
  sparkle: 1.1,
  touch: 1900,
  position: 0.22,
  release: 0.35,
  body: [210, 600],
  wood: 0.7,
  knock: 0.12,
});
export const pizzicato = plucked({
  ring: 1.4,
  sparkle: 0.6,
  touch: 750,
  position: 0.2,
  release: 0.25,
  body: [290, 520, 950],
  wood: 0.6,
  knock: 0.4,
});
/**
 * Deep tones ring longer than the number here: at 65.5 Hz it becomes 2.2 * 4 ** 0.4, about 3.8 s,
 * yet the note still ends at most 0.2 s after it is let go.
 */
export const bass = plucked({ ring: 2.2, sparkle: 0.2, touch: 500, position: 0.24, release: 0.2, body: [90, 210], wood: 0.6, knock: 0.2 });

// Small bells.
export const musicBox = struck({
  ring: 4,
  overtones: [
    { times: 1, level: 0.5, ring: 1 },
    { times: 1.0015, level: 0.08, ring: 0.8 },
    { times: 4, level: 0.17, ring: 0.4 },
    { times: 10.87, level: 0.05, ring: 0.06 },
  ],
  beater: 0.0015,
  knock: 0.1,
  knockPitch: 3200,
});
export const celesta = struck({
  ring: 3.6,
  overtones: [
    { times: 1, level: 0.6, ring: 1 },
    { times: 2, level: 0.03, ring: 0.6 },
    { times: 5.4, level: 0.035, ring: 0.12 },
    { times: 7.26, level: 0.03, ring: 0.16 },
  ],
  beater: 0.006,
  knock: 0.08,
  knockPitch: 700,
});
/**
 * At 262 Hz nine tenths of the ring would be 6.3 s, so struck stops at its limit of 6 s; only
 * tones above about 289 Hz end sooner.
 */
export const vibraphone = struck({
  ring: 7,
  overtones: [
    { times: 1, level: 0.55, ring: 1 },
    { times: 4, level: 0.1, ring: 0.3 },
    { times: 9.9, level: 0.015, ring: 0.08 },
  ],
  beater: 0.004,
  knock: 0.05,
  knockPitch: 600,
});

// Winds.
export const flute = blown({
  overtones: [0.42, 0.08, 0.13, 0.014, 0.008, 0.005],
  attack: 0.075,
  release: 0.11,
  air: 0.06,
  vibrato: 0.3,
  vibratoRate: 4.9,
});
export const clarinet = blown({
  overtones: [0.42, 0.01, 0.11, 0.01, 0.06, 0.01, 0.035, 0.01, 0.018],
  attack: 0.05,
  release: 0.08,
  air: 0.03,
  vibrato: 0.06,
  vibratoRate: 4.6,
});
export const organ = blown({
  overtones: [0.34, 0.2, 0.07, 0.1, 0.015, 0.02, 0.005, 0.015],
  attack: 0.028,
  release: 0.05,
  air: 0.1,
  vibrato: 0.22,
  vibratoRate: 6.2,
});
/** A soft hunting horn, for heralds and ships. */
export const horn = blown({
  overtones: [0.4, 0.3, 0.19, 0.11, 0.06, 0.035, 0.02, 0.01],
  attack: 0.03,
  release: 0.07,
  air: 0.02,
  vibrato: 0.04,
  vibratoRate: 4.8,
});

// Chords that lie under everything.
export const pad = ensemble({ brightness: 700, attack: 0.35, release: 0.8, spread: 6 });
export const strings = ensemble({ brightness: 1900, attack: 0.2, release: 0.45, spread: 9 });

// Rhythm. These have no pitch: write x for a beat.
export const shaker: Instrument = ({ force, random }) => {
  // Force counts twice, since shake takes both the number of hits and their loudness from this
  // curve: at 0.7 the peak brings about 1540 hits a second. The curve is back at 0 after 0.1 s,
  // and the rest of the 0.13 s lets the last hits die away.
  const swing = line([0, 0.1 * force], [0.035, force], [0.05, 0.35 * force], [0.1, 0]);
  return shake({ hits: 2200, hit: 0.0025, box: [band(6200, 2), band(9000, 2)] }, swing, 0.13, random);
};
/** A tap with a brush on a drum. */
export const brush: Instrument = ({ force, random }) => {
  const tap = dying(0.002, 0.16);
  const wires = filtered(
    hiss(0.18, (time) => force * tap(time), random),
    highpass(900),
    lowpass(5200),
  );
  // The thud has a fixed strength, so force reaches it as decibels, to keep its balance with the
  // wires: 1 gives -14, 0.5 about -20.
  return fade(together(wires, louder(thud(330, 290, 0.09), 20 * Math.log10(force) - 14)), 0, 0.03);
};
/** A brush that strokes over the drum for as long as the note lasts. */
export const stroke: Instrument = ({ seconds, force, random }) =>
  filtered(hiss(seconds, line([0, 0], [seconds * 0.6, force], [seconds, 0]), random), band(3400, 0.8));
/**
 * No overtone stands at 1, so the note's own frequency gets no tone: 400 Hz would sound at 1000,
 * 1120 and upwards.
 */
export const woodBlock = struck({
  ring: 0.3,
  overtones: [
    { times: 2.5, level: 0.4, ring: 1 },
    { times: 2.8, level: 0.45, ring: 1 },
    { times: 5.5, level: 0.15, ring: 0.9 },
    { times: 6.1, level: 0.22, ring: 0.9 },
    { times: 13.5, level: 0.08, ring: 0.9 },
  ],
  beater: 0.0007,
  knock: 0.3,
  knockPitch: 1400,
});
