import type { Random } from './random';
import type { Mono } from './sound';

/** What a player reads: which tone, how long to hold it, how strongly. */
export interface Note {
  /** In hertz; 440 is the a above middle c. */
  frequency: number;
  /** How long the tone is held; it may ring on after that. */
  seconds: number;
  /** 0 is silent, 0.7 usual, 1 strong. */
  force: number;
  random: Random;
}

export type Instrument = (note: Note) => Mono;
