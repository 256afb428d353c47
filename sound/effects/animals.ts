/*
 * Describes animal calls as effects: each entry has a length, a distance, an echo and a function
 * that builds its layers from a source of random numbers. The dog and the horse's neigh go through
 * the voice model, with curves over time for pitch, strength and roughness and a few resonances
 * for the mouth; the horse's breath is made of filtered noise instead. Curve points are pairs of
 * time in seconds and value.
 */
import { type Curve, glide, line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { band, filtered, lowpass } from '../kit/filters';
import { flutter, rush } from '../kit/noises';
import type { Random } from '../kit/random';
import type { Mono } from '../kit/sound';
import { voice } from '../kit/voice';

/** A big friendly dog: the mouth snaps open and shut around a short call. */
function bark(height: number, random: Random): Mono {
  // The factor height moves the pitch alone; the mouth keeps its resonances, so a higher bark
  // still comes from the same dog. Strength is back at zero by 0.185, just inside the 0.19
  // seconds, so the call doesn't break off.
  return voice(
    {
      seconds: 0.19,
      pitch: glide([0, 270 * height], [0.03, 335 * height], [0.08, 345 * height], [0.17, 235 * height]),
      strength: line([0, 0], [0.012, 0.5], [0.04, 1], [0.085, 0.85], [0.13, 0.2], [0.185, 0]),
      mouth: [
        { pitch: glide([0, 380], [0.04, 620], [0.1, 600], [0.17, 400]), sharpness: 2, level: 1 },
        { pitch: glide([0, 900], [0.04, 1250], [0.17, 950]), sharpness: 4, level: 0.45 },
        { pitch: () => 2300, sharpness: 4, level: 0.2 },
      ],
      rough: line([0, 0.3], [0.05, 0.5], [0.1, 0.8], [0.17, 0.3]),
      breath: 1.2,
    },
    random,
  );
}

/** A quick swing of a value around its middle. */
const shaking =
  (middle: Curve, depth: number, rate: number): Curve =>
  (time) =>
    middle(time) * (1 + depth * Math.sin(2 * Math.PI * rate * time));

export const animals: Record<string, Effect> = {
  dog_happy: {
    seconds: 0.75,
    distance: 0.15,
    echo: 0.5,
    // The second bark is a tenth higher in frequency, peaking near 380 instead of 345 Hz, and
    // starts 0.15 seconds after the first has ended.
    layers: (random) => [{ sound: bark(1, random) }, { sound: bark(1.1, random), at: 0.34 }],
  },
  horse_neigh: {
    seconds: 1.8,
    distance: 0.3,
    echo: 0.9,
    // Pitch and strength shake at the same rate and in phase, so the neigh is strongest where it
    // is highest. With a depth of 0.09, a middle of 680 Hz swings between about 619 and 741.
    layers: (random) => [
      {
        sound: voice(
          {
            seconds: 1.7,
            pitch: shaking(glide([0, 430], [0.12, 560], [0.35, 680], [0.9, 640], [1.2, 560], [1.65, 330]), 0.09, 9),
            strength: shaking(line([0, 0], [0.08, 0.7], [0.2, 1], [1.1, 0.9], [1.3, 0.4], [1.68, 0]), 0.3, 9),
            mouth: [
              { pitch: () => 620, sharpness: 2.5, level: 0.4 },
              { pitch: () => 1300, sharpness: 4, level: 0.9 },
              { pitch: () => 1850, sharpness: 5, level: 1 },
              { pitch: () => 2600, sharpness: 5, level: 0.7 },
            ],
            rough: line([0, 0], [0.35, 0.15], [0.6, 0.6], [1.2, 1]),
            breath: 1,
          },
          random,
        ),
      },
    ],
  },
  horse_breath: {
    seconds: 1.2,
    distance: 0.15,
    echo: 0.5,
    layers: (random) => {
      // One push drives both the flutter and the rush of air, so they swell and fade together. The
      // two bands filter the same flutter and therefore keep its beat in common.
      const push = line([0, 0], [0.05, 1], [0.3, 0.7], [1.1, 0]);
      const lips = flutter(1.15, glide([0, 26], [1.1, 15]), push, random);
      return [
        { sound: filtered(lips, band(330, 1.2)) },
        { sound: filtered(lips, band(1300, 0.8), lowpass(4000)), level: -4 },
        { sound: rush(1.15, () => 1100, push, 0.8, random), level: -12 },
      ];
    },
  },
};
