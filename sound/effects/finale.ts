/*
 * Describes the sounds that close a scene: the solved motive, the score burst, its count, the
 * leaderboard and the final gift. Most are chords and runs placed by hand on a shared time line,
 * where at is the start, pace the gap between notes, and a pace of 0 strikes a chord. The two
 * rolling sounds work out their blows from an index instead. Times in neighbouring layers belong
 * together, so moving one landing means moving the layers that meet there.
 */
import { dying, glide, line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { filtered, lowpass } from '../kit/filters';
import { frequencyOf, hertz } from '../kit/harmony';
import { celesta, harp, horn, musicBox, strings } from '../kit/instruments';
import { glitter, hiss, rush, strikes, thud, whoosh } from '../kit/noises';
import { run } from '../kit/run';
import { strike } from '../kit/struck';
import { bell, coin, wood } from '../kit/things';

/** Where the ticks of the count climb: the tones that fit every tune. */
const ladder = [62, 64, 67, 69, 74, 76, 79, 81, 86];

/** The end of a scene, from the last find to the gift for the fifth star. */
export const finale: Record<string, Effect> = {
  /** The clue's motive asks; here it is answered and comes home. */
  scene_cleared: {
    seconds: 2.4,
    distance: 0.4,
    echo: 1.6,
    // The motive's last note falls at 0.24 + 3 * 0.13 = 0.63 s, the chord at 0.76 s holds the
    // tension and the one at 1.02 s resolves it. The strings enter 0.06 and 0.04 s ahead of those
    // chords. The music box doubles the motive an octave higher and needs the same at and pace as
    // the celesta.
    layers: (random) => [
      ...run(harp, 'd4 a4 d5 f#5', { pace: 0.06, level: -5 }, random),
      ...run(celesta, 'a5 d6 c#6 f#6', { at: 0.24, pace: 0.13 }, random),
      ...run(musicBox, 'a6 d7 c#7 f#7', { at: 0.24, pace: 0.13, level: -9 }, random),
      ...run(celesta, 'e6 a6', { at: 0.76, pace: 0, level: -3 }, random),
      ...run(strings, 'a3 e4 a4 c#5', { at: 0.7, pace: 0, seconds: 0.26, level: -13 }, random),
      ...run(celesta, 'f#6 a6 d7', { at: 1.02, pace: 0, level: 1 }, random),
      ...run(harp, 'd4 a4 d5 f#5 a5', { at: 1, pace: 0.03, level: -4 }, random),
      ...run(strings, 'd4 a4 d5 f#5', { at: 0.98, pace: 0, seconds: 0.7, level: -11 }, random),
      { sound: glitter(bell, 12, 0.8, 1.3, random), at: 1.06, level: -9 },
    ],
  },
  score_burst: {
    seconds: 1.3,
    distance: 0.4,
    echo: 1.1,
    loudness: -18,
    // The rush is loudest at 0.06 s but highest at 0.3 s, so it still opens up while it is already
    // fading.
    layers: (random) => [
      { sound: filtered(hiss(0.9, dying(0.02, 0.8), random), lowpass(900), lowpass(1800)), level: -3 },
      { sound: thud(230, 110, 0.3), level: -4 },
      { sound: rush(0.8, glide([0, 700], [0.3, 2200], [0.8, 1100]), line([0, 0], [0.06, 1], [0.8, 0]), 1.8, random), level: -7 },
      { sound: glitter(bell, 14, 0.7, 1.2, random), at: 0.04, level: -1 },
    ],
  },
  /** Runs for as long as the longest count and is stopped with it. */
  score_counting: {
    seconds: 5,
    loudness: -20,
    layers: (random) => {
      // The last of the 80 ticks starts at 79 * 0.062 = 4.898 s, just inside the five seconds.
      const ticks = Array.from({ length: 80 }, (_, n) => {
        // Each group of four goes up two rungs and back one, and the base rises a rung every 12
        // ticks. Tick 14 gives 1 + 2 = 3, tick 78 gives 6 + 2 = 8, the top rung; Math.min would
        // hold a longer count there instead of reading past the ladder.
        const step = Math.floor(n / 12) + [0, 1, 2, 1][n % 4];
        return { at: n * 0.062, frequency: frequencyOf(ladder[Math.min(step, 8)] + 12), force: n % 4 ? 0.5 : 0.75 };
      });
      // Every fourth tick, the accented one, also gets a coin, which makes 20 coins 0.248 s apart.
      const coins = ticks.filter((_, n) => n % 4 === 0).map(({ at }) => ({ at, frequency: 3500, force: 0.4 }));
      return [{ sound: strikes(wood, ticks, 5, random) }, { sound: filtered(strikes(coin, coins, 5, random), lowpass(7000)), level: -9 }];
    },
  },
  score_counted: {
    seconds: 1,
    distance: 0.3,
    layers: (random) => [
      { sound: strike(bell, { frequency: hertz('d6'), force: 0.8, random }, 0.95) },
      { sound: strike(bell, { frequency: hertz('a6'), force: 0.5, random }, 0.95), level: -5, pan: 0.15 },
      { sound: thud(300, 200, 0.12), level: -6 },
    ],
  },
  /** The list rolls up to the player's place. */
  leaderboard: {
    seconds: 1.7,
    distance: 0.3,
    echo: 1.1,
    loudness: -17,
    layers: (random) => {
      // The knocks climb from 420 to about 1058 Hz and from force 0.3 to 0.825. The last one at
      // 0.945 s and the last harp note at 0.913 s both lead into the chord at 1 s.
      const roll = Array.from({ length: 22 }, (_, n) => ({ at: 0.045 * n, frequency: 420 * 1.045 ** n, force: 0.3 + 0.025 * n }));
      return [
        { sound: strikes(wood, roll, 1.2, random), level: -6 },
        ...run(harp, 'd4 e4 g4 a4 d5 e5 g5 a5 d6 e6 g6 a6', { pace: 0.083 }, random),
        ...run(celesta, 'd6 a6 d7', { at: 1, pace: 0, level: -1 }, random),
      ];
    },
  },
  /** Sounds together with the run of the five stars, and lands with its last one. */
  five_star_gift: {
    seconds: 2.6,
    distance: 0.5,
    echo: 1.6,
    // The thuds step by 0.28 s and the fifth step, 1.12 s, is the big horn chord. Strings, harp
    // and whoosh are timed around that moment, so another step between the stars has to change
    // them all.
    layers: (random) => [
      ...[0, 0.28, 0.56, 0.84].map((at) => ({ sound: thud(190, 130, 0.2), at, level: -8 })),
      ...run(horn, 'd4 a4', { pace: 0, seconds: 0.2, level: -7 }, random),
      ...run(horn, 'd4 a4', { at: 0.56, pace: 0, seconds: 0.2, level: -7 }, random),
      ...run(horn, 'a4 d5 f#5', { at: 1.12, pace: 0, seconds: 0.9, level: -4 }, random),
      ...run(strings, 'd4 a4 d5 f#5', { at: 1.1, pace: 0, level: -5 }, random),
      ...run(harp, 'd3 a3 d4 f#4 a4 d5', { at: 1.06, pace: 0.02, level: -2 }, random),
      { sound: whoosh(1.1, 500, 2600, random), at: 0.05, level: -10 },
    ],
  },
};
