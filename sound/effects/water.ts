/*
 * Makes two endless waterfalls out of single bubbles and filtered noise. Each sound is computed a
 * second longer than the loop, and bothSides() hands it to endless() to be brought to the loop's
 * length. It calls its maker once per side, so left and right get different draws from the same
 * random source.
 */
import type { Effect, Layer } from '../kit/effect';
import { filtered, highpass, lowpass } from '../kit/filters';
import { endless, hiss } from '../kit/noises';
import { between, type Random } from '../kit/random';
import { type Mono, sampleRate, samplesIn, silence } from '../kit/sound';

/**
 * Also the length given in both effects, so the loop and its layers cannot drift apart.
 */
const seconds = 6;
const overlap = 1;

/** Falling water is thousands of bubbles: each sings for a moment, a little higher as it closes. */
function bubbles(perSecond: number, low: number, high: number, random: Random): Mono {
  const sound = silence(seconds + overlap);
  // At 1100 a second this makes 1100 * 7 = 7700 bubbles for one side, so the cost grows with the
  // rate and the length.
  for (let n = 0; n < perSecond * (seconds + overlap); n += 1) {
    const start = samplesIn(random() * (seconds + overlap));
    // Spreads the pitches evenly by octaves: between 300 and 4500 Hz a draw of 0.5 gives about
    // 1162 Hz, not 2400.
    const frequency = low * (high / low) ** random();
    // A bubble rings for 4 to 12 turns of its wave, so deep ones last longer than high ones.
    const ring = between(random, 4, 12) / frequency;
    // The cube makes most bubbles faint and a few loud: 0.5 becomes 0.125.
    const level = between(random, 0.1, 1) ** 3;
    // After five ring times less than 1% is left. The second limit stops a late bubble at the end
    // of the sound.
    const length = Math.min(samplesIn(ring * 5), sound.length - start);
    for (let i = 0; i < length; i += 1) {
      const time = i / sampleRate;
      // The sound swells in over 0.5 ms to avoid a click, and the growing factor on time raises
      // the pitch while it rings.
      sound[start + i] +=
        level * Math.exp(-time / ring) * Math.min(1, time * 2000) * Math.sin(2 * Math.PI * frequency * time * (1 + 1.5 * time));
    }
  }
  return sound;
}

/** The rush between the bubbles. */
const spray = (low: number, high: number, random: Random): Mono =>
  filtered(
    hiss(seconds + overlap, () => 1, random),
    highpass(low),
    lowpass(high),
    lowpass(high * 1.6),
  );

/** Left and right hear different drops of the same fall. */
const bothSides = (make: () => Mono, level: number): Layer[] => [-0.8, 0.8].map((pan) => ({ sound: endless(make(), seconds), pan, level }));

export const water: Record<string, Effect> = {
  waterfall_near: {
    seconds,
    loop: true,
    loudness: -20,
    layers: (random) => [
      ...bothSides(() => bubbles(1100, 300, 4500, random), -3),
      ...bothSides(() => spray(700, 7000, random), -6),
      ...bothSides(() => spray(200, 1400, random), -4),
      ...bothSides(() => spray(60, 400, random), -13),
    ],
  },
  waterfall_far: {
    seconds,
    loop: true,
    loudness: -24,
    // Fewer and deeper bubbles, and no spray above 1300 Hz, make the fall seem distant.
    layers: (random) => [
      ...bothSides(() => bubbles(500, 220, 1100, random), -4),
      ...bothSides(() => spray(150, 1300, random), -4),
      ...bothSides(() => spray(80, 420, random), -7),
    ],
  },
};
