import type { Layer } from './effect';
import { hertz } from './harmony';
import type { Instrument } from './instrument';
import type { Random } from './random';

interface Run {
  at?: number;
  /** Seconds from tone to tone; 0 makes a chord. */
  pace: number;
  /** How long each tone is held. */
  seconds?: number;
  level?: number;
}

/** A few tones that move from left to right: run(celesta, 'a5 d6 c#6 f#6', { pace: 0.17 }, random). */
export function run(play: Instrument, tones: string, { at = 0, pace, seconds = 1.2, level = 0 }: Run, random: Random): Layer[] {
  return tones.split(' ').map((name, n, all) => ({
    sound: play({ frequency: hertz(name), seconds, force: 0.6 + (0.3 * n) / all.length, random }),
    at: at + n * pace,
    level,
    pan: -0.35 + (0.7 * n) / (all.length - 1),
  }));
}
