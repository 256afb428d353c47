/*
 * Describes the sounds of paper and of a camera. For paper, one curve of the hand's force usually
 * drives both a grainy sound and a rush of air, so the two swell together and seem to be one
 * movement. The camera adds short blows of iron and wood at fixed times. The force curves reach 0
 * no later than their sounds end, which keeps the cut at the end from being heard.
 */
import { glide, line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { band, filtered, lowpass } from '../kit/filters';
import { flutter, rush, strikes, whoosh } from '../kit/noises';
import { shake } from '../kit/shaken';
import { strike } from '../kit/struck';
import { iron, wood } from '../kit/things';

/** Letters, books and photographs. */
export const paper: Record<string, Effect> = {
  page_turn: {
    seconds: 0.65,
    distance: 0.12,
    loudness: -18,
    layers: (random) => {
      // The hand first lifts the page at 0.1 s and throws it over at 0.36 s. The rush reaches its
      // highest tone, 1900 Hz, at that same 0.36 s, so both points must move together.
      const hand = line([0, 0], [0.1, 0.5], [0.24, 0.35], [0.36, 1], [0.42, 0.5], [0.6, 0]);
      return [
        { sound: shake({ hits: 1500, hit: 0.0015, box: [band(1500, 0.8), band(3400, 1)] }, hand, 0.62, random) },
        { sound: rush(0.62, glide([0, 700], [0.36, 1900], [0.62, 900]), hand, 1, random), level: -3 },
      ];
    },
  },
  paper_unfolds: {
    seconds: 0.55,
    distance: 0.12,
    echo: 0.4,
    loudness: -18,
    layers: (random) => {
      // Two peaks, at 0.03 and 0.23 s, are the two folds springing open; the air is highest at the
      // second one.
      const folds = line([0, 0], [0.03, 1], [0.1, 0.25], [0.19, 0.2], [0.23, 1], [0.32, 0.3], [0.5, 0]);
      return [
        { sound: filtered(shake({ hits: 900, hit: 0.002, box: [band(1500, 0.9), band(2900, 1)] }, folds, 0.52, random), lowpass(6000)) },
        { sound: rush(0.52, glide([0, 900], [0.23, 1900], [0.52, 1000]), folds, 1, random), level: -4 },
      ];
    },
  },
  /** A card that was bought sails to its place. */
  card_flight: {
    seconds: 0.5,
    distance: 0.15,
    echo: 0.4,
    loudness: -19,
    // The wooden tap at 0.37 s comes before whoosh and flutter have run out, so the card lands out
    // of its flight and not after a gap.
    layers: (random) => [
      { sound: whoosh(0.42, 600, 2300, random), pan: -0.1 },
      {
        sound: filtered(flutter(0.4, glide([0, 34], [0.4, 22]), line([0, 0], [0.1, 1], [0.4, 0]), random), band(1500, 1)),
        level: -5,
        pan: 0.1,
      },
      { sound: strike(wood, { frequency: 420, force: 0.5, random }, 0.12), at: 0.37, level: -6 },
    ],
  },
  camera_shutter: {
    seconds: 0.36,
    distance: 0.08,
    echo: 0.3,
    layers: (random) => {
      // Each row is time, frequency and force. The rows form two pairs, opening and closing, and
      // the second blow of a pair is higher and weaker.
      const blades = [
        [0, 1700, 0.8],
        [0.018, 2300, 0.5],
        [0.085, 1500, 0.9],
        [0.1, 2600, 0.4],
      ];
      // The mirror's wooden blows share 0 and 0.085 s with the first blade of each pair; shift one
      // list and the other has to follow.
      const mirror = [
        { at: 0, frequency: 420, force: 0.6 },
        { at: 0.085, frequency: 360, force: 0.7 },
      ];
      // The film transport starts at 0.14 s, after the last blade at 0.1, and ends at 0.3 s,
      // inside the effect's 0.36.
      return [
        {
          sound: strikes(
            iron,
            blades.map(([at, frequency, force]) => ({ at, frequency, force })),
            0.3,
            random,
          ),
        },
        { sound: strikes(wood, mirror, 0.2, random), level: -2 },
        {
          sound: rush(0.16, glide([0, 1800], [0.16, 2600]), line([0, 0], [0.02, 1], [0.13, 0.8], [0.16, 0]), 3, random),
          at: 0.14,
          level: -12,
        },
      ];
    },
  },
  /** Small rollers push the print out of the camera. */
  photo_print: {
    seconds: 0.95,
    distance: 0.1,
    echo: 0.3,
    loudness: -18,
    layers: (random) => {
      // This curve is the force of the rollers and of the paper's rush alike. It falls away from
      // 0.62 s on, and the harder wooden stop at 0.69 s comes while it is still falling.
      const push = line([0, 0], [0.05, 1], [0.62, 0.9], [0.72, 0]);
      // The rollers speed up from 40 to 74 beats a second, hold nearly even and sag to 45 as the
      // force goes, like a small motor running down.
      const rollers = flutter(0.75, glide([0, 40], [0.08, 74], [0.62, 78], [0.72, 45]), push, random);
      return [
        { sound: filtered(rollers, band(850, 1.6), lowpass(3000)) },
        { sound: rush(0.75, glide([0, 1300], [0.7, 2200]), push, 1, random), level: -6 },
        {
          sound: strikes(
            wood,
            [
              { at: 0, frequency: 700, force: 0.6 },
              { at: 0.69, frequency: 520, force: 0.8 },
            ],
            0.9,
            random,
          ),
          level: -3,
        },
      ];
    },
  },
};
