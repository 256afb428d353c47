import type { Curve } from './curves';
import { type Filter, filtered } from './filters';
import type { Random } from './random';
import { type Mono, sampleRate, silence, together } from './sound';

/** Many small things that bounce about: beads, seeds, a padlock's parts, glitter. */
interface ShakenShape {
  /** How many hits a second while shaken at full strength. */
  hits: number;
  /** Seconds one hit is heard. */
  hit: number;
  /** The tones of the box they bounce in. */
  box: Filter[];
}

/** Sounds them while they move; `strength` says how strongly at each moment. */
export function shake({ hits, hit, box }: ShakenShape, strength: Curve, seconds: number, random: Random): Mono {
  const fall = Math.exp(-1 / (hit * sampleRate));
  let loudness = 0;
  const noise = silence(seconds).map((_, i) => {
    const power = strength(i / sampleRate);
    if (random() < (hits * power) / sampleRate) loudness += power * (0.4 + 0.6 * random());
    loudness *= fall;
    return (random() * 2 - 1) * loudness;
  });
  return together(...box.map((tone) => filtered(noise, tone)));
}
