/*
 * Describes objects as plain numbers for strike, which reads a shape without changing it. The
 * caller's frequency is multiplied by each `times`, and a tone that lands above 15000 Hz is left
 * out. Higher pitches also ring shorter, by the square root of 262 / frequency.
 */
import type { StruckShape } from './struck';

/** Things to knock on. An effect gives the pitch and the force. */
export const wood: StruckShape = {
  ring: 0.14,
  overtones: [
    { times: 1, level: 0.5, ring: 1 },
    { times: 1.47, level: 0.3, ring: 0.7 },
    { times: 2.57, level: 0.22, ring: 0.5 },
    { times: 4.2, level: 0.08, ring: 0.3 },
  ],
  beater: 0.0012,
  knock: 0.2,
  knockPitch: 1300,
};
export const bell: StruckShape = {
  ring: 3.2,
  overtones: [
    { times: 1, level: 0.5, ring: 1 },
    { times: 2.76, level: 0.14, ring: 0.45 },
    { times: 5.4, level: 0.05, ring: 0.2 },
  ],
  beater: 0.0007,
  knock: 0.05,
  knockPitch: 5000,
};
/**
 * The pair 1 and 1.004 makes the glass shimmer: at 1000 Hz they lie 4 Hz apart and swell four
 * times a second.
 */
export const glass: StruckShape = {
  ring: 2.6,
  overtones: [
    { times: 1, level: 0.45, ring: 1 },
    { times: 1.004, level: 0.2, ring: 0.9 },
    { times: 2.32, level: 0.2, ring: 0.55 },
    { times: 4.25, level: 0.1, ring: 0.3 },
    { times: 6.63, level: 0.04, ring: 0.2 },
  ],
  beater: 0.0005,
  knock: 0.06,
  knockPitch: 6000,
};
export const coin: StruckShape = {
  ring: 1.5,
  overtones: [
    { times: 1, level: 0.35, ring: 1 },
    { times: 1.013, level: 0.2, ring: 0.9 },
    { times: 1.73, level: 0.3, ring: 0.7 },
    { times: 2.34, level: 0.22, ring: 0.5 },
    { times: 3.91, level: 0.1, ring: 0.3 },
  ],
  beater: 0.0003,
  knock: 0.12,
  knockPitch: 7000,
};
/**
 * The knock is set almost as high as the lowest tone, and a soft blow brings it forward, because
 * the overtones above 1 weaken faster than the force.
 */
export const iron: StruckShape = {
  ring: 0.35,
  overtones: [
    { times: 1, level: 0.35, ring: 1 },
    { times: 1.59, level: 0.3, ring: 0.8 },
    { times: 2.14, level: 0.25, ring: 0.6 },
    { times: 2.92, level: 0.2, ring: 0.5 },
    { times: 4.1, level: 0.1, ring: 0.3 },
  ],
  beater: 0.0005,
  knock: 0.3,
  knockPitch: 3000,
};
/** A playing stone of bone or porcelain. */
export const tile: StruckShape = {
  ring: 0.1,
  overtones: [
    { times: 1, level: 0.45, ring: 1 },
    { times: 1.83, level: 0.3, ring: 0.8 },
    { times: 2.71, level: 0.15, ring: 0.5 },
  ],
  beater: 0.0006,
  knock: 0.3,
  knockPitch: 2400,
};
