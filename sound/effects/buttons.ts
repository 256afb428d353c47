/*
 * Describes the short effects for buttons, popups, tips and hints. Each entry gives a length and a
 * function that builds its layers from a source of random numbers; a layer is a finished sound
 * with an optional start in seconds, level and pan. Most join a knock, thud or whoosh to a few
 * tuned tones, and the layers' starts decide how the parts fall together.
 */
import { line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { filtered, highpass, lowpass } from '../kit/filters';
import { hertz } from '../kit/harmony';
import { celesta, musicBox } from '../kit/instruments';
import { glitter, strikes, thud, whoosh } from '../kit/noises';
import { shake } from '../kit/shaken';
import { strike } from '../kit/struck';
import { bell, iron, wood } from '../kit/things';

/** What the player hears under the finger: short, wooden, never in the way. */
export const buttons: Record<string, Effect> = {
  button_clicked: {
    seconds: 0.13,
    loudness: -20,
    layers: (random) => [{ sound: strike(wood, { frequency: 880, force: 0.7, random }, 0.12) }, { sound: thud(260, 190, 0.06), level: -8 }],
  },
  show_popup: {
    seconds: 0.7,
    distance: 0.25,
    // The whoosh leads up to 0.2, where the knock and the first tone land together. The second
    // tone follows 0.07 later and ends at 0.67, within the 0.7 seconds.
    layers: (random) => [
      { sound: whoosh(0.34, 500, 2100, random), level: -1, pan: -0.1 },
      { sound: strike(wood, { frequency: 440, force: 0.6, random }, 0.15), at: 0.2, level: -6 },
      { sound: celesta({ frequency: hertz('d6'), seconds: 0.4, force: 0.6, random }), at: 0.2, pan: -0.15 },
      { sound: celesta({ frequency: hertz('a6'), seconds: 0.4, force: 0.5, random }), at: 0.27, level: -3, pan: 0.2 },
    ],
  },
  failed_click: {
    seconds: 0.22,
    loudness: -20,
    // Both layers stay low and dull: the knock loses what lies above 900 Hz, and no tuned tone is
    // added that might sound like success.
    layers: (random) => [
      { sound: thud(210, 120, 0.19) },
      { sound: filtered(strike(wood, { frequency: 320, force: 0.5, random }, 0.15), lowpass(900)), level: -2 },
    ],
  },
  locked: {
    seconds: 0.42,
    distance: 0.15,
    echo: 0.4,
    loudness: -18,
    layers: (random) => {
      // Uneven gaps make it a rattle rather than a rhythm. Each hit is higher and weaker than the
      // one before, from 1100 Hz at force 0.7 to 1490 Hz at 0.31.
      const rattle = [0.015, 0.09, 0.13, 0.2].map((at, n) => ({ at, frequency: 1100 + 130 * n, force: 0.7 - 0.13 * n }));
      return [
        { sound: strike(wood, { frequency: 230, force: 0.9, random }, 0.25) },
        { sound: filtered(strikes(iron, rattle, 0.4, random), lowpass(5000)), level: -5 },
      ];
    },
  },
  count: {
    seconds: 0.42,
    loudness: -20,
    layers: (random) => {
      // Seven even ticks, each 6 % higher and a little stronger: the last comes at 0.336 with
      // about 1489 Hz and force 0.75, which leaves it time to fade before 0.42.
      const ticks = Array.from({ length: 7 }, (_, n) => ({ at: n * 0.056, frequency: 1050 * 1.06 ** n, force: 0.45 + 0.05 * n }));
      return [{ sound: strikes(wood, ticks, 0.42, random) }];
    },
  },
  card_popin: {
    seconds: 0.2,
    loudness: -20,
    // The thud is given a rising pair, 300 to 640, unlike the falling one of a failed click. The
    // burst of tiny hits is kept between 1800 and 7000 Hz, like a rustle of paper on top.
    layers: (random) => [
      { sound: thud(300, 640, 0.09) },
      {
        sound: filtered(shake({ hits: 900, hit: 0.002, box: [highpass(1800)] }, line([0, 1], [0.05, 0]), 0.08, random), lowpass(7000)),
        at: 0.01,
        level: -10,
      },
    ],
  },
  /** The bubble of a tip. */
  tip: {
    seconds: 0.5,
    distance: 0.2,
    echo: 0.5,
    loudness: -18,
    layers: (random) => [
      { sound: thud(290, 620, 0.1) },
      { sound: celesta({ frequency: hertz('g5'), seconds: 0.2, force: 0.6, random }), at: 0.05, level: -4, pan: -0.1 },
      { sound: celesta({ frequency: hertz('d6'), seconds: 0.4, force: 0.65, random }), at: 0.13, level: -1, pan: 0.1 },
    ],
  },
  item_found: {
    seconds: 0.9,
    distance: 0.25,
    // A quick step up a fourth. The celesta joins on the second tone, an octave below it, and
    // gives the thin music box some body.
    layers: (random) => [
      { sound: musicBox({ frequency: hertz('a6'), seconds: 0.1, force: 0.7, random }), level: -3, pan: -0.15 },
      { sound: musicBox({ frequency: hertz('d7'), seconds: 0.6, force: 0.85, random }), at: 0.095, pan: 0.15 },
      { sound: celesta({ frequency: hertz('d6'), seconds: 0.6, force: 0.6, random }), at: 0.095, level: -5 },
    ],
  },
  hint_normal: {
    seconds: 1.1,
    distance: 0.4,
    layers: (random) => [{ sound: glitter(bell, 11, 0.5, 1.1, random) }],
  },
  hint_animation: {
    seconds: 0.8,
    distance: 0.3,
    // Whoosh and glitter sit on opposite sides, and the glitter enters 0.1 later, so the light
    // seems to travel across.
    layers: (random) => [
      { sound: whoosh(0.7, 600, 3200, random), pan: -0.2 },
      { sound: glitter(bell, 8, 0.55, 0.7, random), at: 0.1, level: -7, pan: 0.2 },
    ],
  },
};
