/*
 * Describes the sounds of three games: tiles, a bubble shooter and a wheel of fortune. Short
 * knocks on tile or wood carry most of them, with tones added where something is won. The wheel
 * alone is driven by a rate over time: slowingDown() gives the clicks a second, and pegs() turns
 * that into blows of varying pitch and force. The tile shuffle takes its times from the random
 * source too, so no two draws need sound alike.
 */
import { dying, glide, line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { band, filtered, lowpass } from '../kit/filters';
import { hertz } from '../kit/harmony';
import { celesta, harp, musicBox } from '../kit/instruments';
import { clicks, glitter, hiss, hum, rush, strikes, thud } from '../kit/noises';
import { between, type Random } from '../kit/random';
import { run } from '../kit/run';
import { fade, type Mono } from '../kit/sound';
import { strike } from '../kit/struck';
import { bell, tile, wood } from '../kit/things';

/** A leather tongue clicks over the pegs of a wheel. */
function pegs(rate: (time: number) => number, seconds: number, random: Random): Mono {
  // No click is asked for in the last 0.1 s, which leaves the final blow room to ring. Pitch and
  // force are drawn anew for each peg, since equal clicks would sound like a machine.
  const blows = clicks(rate, seconds - 0.1).map((at) => ({ at, frequency: between(random, 820, 900), force: between(random, 0.55, 0.75) }));
  return filtered(strikes(wood, blows, seconds, random), lowpass(6000));
}

/** Five turns in five seconds, fast at first, over twelve pegs. */
const slowingDown = (time: number): number => 38 * (1 - time / 5) ** 2;

/** Stones, bubbles and the wheel of fortune. */
export const funHouse: Record<string, Effect> = {
  tile_click: {
    seconds: 0.12,
    loudness: -20,
    layers: (random) => [{ sound: strike(tile, { frequency: 1250, force: 0.7, random }, 0.1) }, { sound: thud(280, 210, 0.06), level: -6 }],
  },
  tiles_match: {
    seconds: 0.7,
    distance: 0.2,
    loudness: -17,
    // The second tile hits 0.04 s after the first, and both tones follow 5 ms later, a little to
    // either side, so that they seem to spring from the knock.
    layers: (random) => [
      {
        sound: strikes(
          tile,
          [
            { at: 0, frequency: 1100, force: 0.8 },
            { at: 0.04, frequency: 1420, force: 0.8 },
          ],
          0.2,
          random,
        ),
        level: -1,
      },
      { sound: musicBox({ frequency: hertz('g6'), seconds: 0.4, force: 0.7, random }), at: 0.045, level: -1, pan: -0.1 },
      { sound: celesta({ frequency: hertz('d6'), seconds: 0.4, force: 0.7, random }), at: 0.045, level: -3, pan: 0.1 },
    ],
  },
  tiles_leave: {
    seconds: 0.5,
    distance: 0.15,
    echo: 0.4,
    loudness: -20,
    layers: (random) => [
      { sound: fade(rush(0.45, glide([0, 2400], [0.45, 600]), line([0, 0], [0.1, 1], [0.45, 0]), 1.4, random), 0.01, 0.05) },
    ],
  },
  tiles_shuffled: {
    seconds: 0.7,
    distance: 0.1,
    echo: 0.3,
    loudness: -19,
    layers: (random) => {
      // The power of 0.9 leans the hits slightly towards the end: a draw of 0.5 lands at about
      // 0.295 s instead of 0.275. They come out in no order of time, and stay below 0.55 s so that
      // the last can ring until 0.68.
      const rattle = Array.from({ length: 26 }, () => ({
        at: 0.55 * random() ** 0.9,
        frequency: between(random, 850, 1700),
        force: between(random, 0.25, 0.7),
      }));
      return [{ sound: strikes(tile, rattle, 0.68, random) }, { sound: thud(240, 170, 0.12), at: 0.52, level: -8 }];
    },
  },
  /** Turns evenly for five seconds and comes to rest in the next five: the game plays the second half. */
  wheel_slowing: {
    seconds: 10,
    loudness: -20,
    // Math.max holds the rate at 38 clicks a second for the first five seconds; without it the
    // square would begin at 152. At 7.5 s it is 9.5 and at 10 s it is 0. Past that the square
    // would grow again, so the sound must not be made longer without changing the curve.
    layers: (random) => [{ sound: pegs((time) => slowingDown(Math.max(0, time - 5)), 10, random) }],
  },
  bubble_shot: {
    seconds: 0.3,
    distance: 0.1,
    echo: 0.25,
    loudness: -19,
    layers: (random) => [
      { sound: thud(330, 760, 0.07) },
      { sound: filtered(hiss(0.2, dying(0.004, 0.18), random), band(1300, 0.8)), level: -5 },
    ],
  },
  bubble_sticks: {
    seconds: 0.22,
    distance: 0.1,
    echo: 0.2,
    loudness: -20,
    // The level curve is laid out for 0.14 s but the hum lasts 0.12, so the closing fade takes
    // away what is left and prevents a click.
    layers: () => [
      { sound: fade(hum(0.12, glide([0, 380], [0.03, 420], [0.12, 1050]), dying(0.006, 0.14), [1, 0.1]), 0, 0.02) },
      { sound: thud(260, 180, 0.07), level: -6 },
    ],
  },
  bubbles_cleared: {
    seconds: 1.7,
    distance: 0.3,
    echo: 1,
    // The celesta plays the harp's tones one place further on. Four notes at 0.11 s end at 0.33,
    // and the chord at 0.55 s falls on the same beat, after one beat of rest.
    layers: (random) => [
      ...run(harp, 'd5 g5 a5 d6', { pace: 0.11, level: -1 }, random),
      ...run(celesta, 'g5 a5 d6 g6', { pace: 0.11, level: -4 }, random),
      ...run(celesta, 'a5 d6 a6', { at: 0.55, pace: 0, level: 1 }, random),
      { sound: glitter(bell, 14, 0.8, 1.1, random), at: 0.55, level: -5 },
    ],
  },
};
