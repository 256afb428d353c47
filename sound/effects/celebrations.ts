/*
 * Describes the longer effects for rewards: each entry has a length, a distance and a function
 * that builds its layers from a source of random numbers. The layers mix noises and knocks with
 * short runs of notes, which run turns into layers of their own, hence the spreading into the
 * lists. Starts are in seconds from the beginning of the effect, so parts that should meet share
 * the same number or are timed towards it. Fireworks are the one effect here that loops.
 */
import { dying, glide, line } from '../kit/curves';
import type { Effect, Layer } from '../kit/effect';
import { band, filtered, highpass, lowpass } from '../kit/filters';
import { celesta, harp, horn, musicBox } from '../kit/instruments';
import { glitter, hiss, hum, rush, strikes, thud, whoosh } from '../kit/noises';
import { between, type Random } from '../kit/random';
import { run } from '../kit/run';
import { shake } from '../kit/shaken';
import { fade } from '../kit/sound';
import { strike } from '../kit/struck';
import { bell, wood } from '../kit/things';

/** One firework far away: it climbs with a whistle, bursts, and its sparks crackle. */
function firework(start: number, random: Random): Layer[] {
  // Height and side are drawn once per firework, so that whistle, burst and sparks belong
  // together. At a height of 1.2 the whistle climbs from 1080 to 2280 Hz and the boom is cut at
  // 576.
  const height = between(random, 0.85, 1.2);
  const pan = between(random, -0.7, 0.7);
  const boom = hiss(0.9, dying(0.012, 0.95), random);
  const sparks = shake({ hits: 70, hit: 0.004, box: [band(2600, 1), band(4700, 1.2)] }, line([0, 0], [0.1, 1], [1, 0]), 1, random);
  // The whistle lasts 0.7, then a breath of 0.05 passes before boom and thud strike together; the
  // sparks follow 0.1 later. For a start of 2.1 that means a burst at 2.85 and sparks from 2.95.
  return [
    {
      sound: fade(rush(0.7, glide([0, 900 * height], [0.7, 1900 * height]), line([0, 0], [0.3, 1], [0.7, 0]), 14, random), 0.05, 0.1),
      at: start,
      pan,
      level: -15,
    },
    { sound: filtered(boom, lowpass(480 * height), lowpass(1100)), at: start + 0.75, pan },
    { sound: thud(110 * height, 55, 0.5), at: start + 0.75, pan, level: -5 },
    { sound: sparks, at: start + 0.85, pan, level: -10 },
  ];
}

/** What springs open or is carried through: presents, fanfares, confetti, fireworks. */
export const celebrations: Record<string, Effect> = {
  surprise: {
    seconds: 1.5,
    distance: 0.35,
    echo: 1.1,
    // The harp's four tones start at 0, 0.075, 0.15 and 0.225, so the celesta chord at 0.3 falls
    // where a fifth would come. A pace of 0 makes its tones sound at once.
    layers: (random) => [
      ...run(harp, 'd5 g5 a5 d6', { pace: 0.075, level: -2 }, random),
      ...run(celesta, 'a5 d6 a6', { at: 0.3, pace: 0, level: 0 }, random),
      { sound: glitter(bell, 14, 0.7, 1.1, random), at: 0.3, level: -5 },
    ],
  },
  /** A paper popper: the bang, then scraps of paper that sail down. */
  confetti: {
    seconds: 1.6,
    distance: 0.2,
    loudness: -17,
    // The curve of the falling scraps sets in with the bang already fading and ends at 1.53,
    // counted with their start at 0.08, just before the effect does.
    layers: (random) => {
      const falling = line([0, 0], [0.1, 0.9], [0.5, 0.5], [1.45, 0]);
      const scraps = shake({ hits: 160, hit: 0.005, box: [band(1700, 1.2), band(3300, 1.2)] }, falling, 1.45, random);
      return [
        { sound: filtered(hiss(0.16, dying(0.001, 0.15), random), highpass(300), lowpass(2600)) },
        { sound: thud(420, 150, 0.14), level: -1 },
        { sound: scraps, at: 0.08, level: -7 },
        { sound: glitter(bell, 10, 0.9, 1.4, random), at: 0.12, level: -12 },
      ];
    },
  },
  five_stars: {
    seconds: 2.6,
    distance: 0.35,
    echo: 1.4,
    // The bells strike every 0.28, and the whooshes start halfway between them, each higher than
    // the last, to carry one star to the next. The fifth bell falls on 1.12, which is why the harp
    // starts there. A change of pace has to move these times too.
    layers: (random) => [
      ...run((note) => strike(bell, note, 1.2), 'd6 e6 f#6 a6 d7', { pace: 0.28 }, random),
      ...[0.14, 0.42, 0.7, 0.98].map((at, n) => ({ sound: whoosh(0.24, 700 + 150 * n, 2600 + 300 * n, random), at, level: -10 })),
      ...run(harp, 'd4 a4 d5 f#5', { at: 1.12, pace: 0.03, level: -6 }, random),
      { sound: glitter(bell, 14, 0.9, 1.4, random), at: 1.15, level: -7 },
    ],
  },
  fireworks: {
    seconds: 6,
    distance: 0.8,
    echo: 2.2,
    loop: true,
    loudness: -22,
    // Uneven starts keep the loop from sounding like a beat. The last firework's sparks end at
    // 5.75, so none is cut by the end at 6; a later start would need a longer effect.
    layers: (random) => [0, 0.95, 2.1, 2.6, 3.9].flatMap((start) => firework(start, random)),
  },
  box_opening: {
    seconds: 1.3,
    distance: 0.25,
    // The power of 0.7 crowds the knocks towards the end: the first gap is about 0.041, the last
    // about 0.013. The seventeenth comes near 0.288, shortly before the lid's knock and thud at
    // 0.33, and the tones rise out of the open box from 0.4.
    layers: (random) => {
      // A hinge sticks and slips: many tiny knocks, quicker and quicker.
      const hinge = Array.from({ length: 17 }, (_, n) => ({ at: 0.3 * (n / 17) ** 0.7, frequency: 620 + 16 * n, force: 0.25 + 0.01 * n }));
      return [
        { sound: strikes(wood, hinge, 0.4, random), level: -9 },
        { sound: strike(wood, { frequency: 270, force: 0.9, random }, 0.3), at: 0.33, level: -1 },
        { sound: thud(180, 420, 0.12), at: 0.33, level: -4 },
        ...run(musicBox, 'a5 d6 f#6 a6', { at: 0.4, pace: 0.055, level: -2 }, random),
        { sound: glitter(bell, 10, 0.5, 0.8, random), at: 0.45, level: -7 },
      ];
    },
  },
  /** A panel grows with a spring under it, and light runs over it. */
  reward_opening: {
    seconds: 1.4,
    distance: 0.3,
    echo: 1,
    layers: (random) => {
      // The spring swings in the exponent, so it goes up and down by musical intervals, 7.5 times
      // a second, while the swing dies away. From 330 Hz it first rises to about 430, then dips to
      // about 273, and settles at 330 again.
      const swing = (time: number): number => 330 * 2 ** (0.45 * Math.exp(-time * 5) * Math.sin(2 * Math.PI * 7.5 * time));
      return [
        { sound: whoosh(0.5, 500, 2400, random), level: -2 },
        { sound: fade(hum(0.7, swing, dying(0.02, 0.8), [1, 0.25, 0.1]), 0, 0.05), at: 0.12, level: -5 },
        ...run(harp, 'd5 f#5 a5 d6', { at: 0.22, pace: 0.07, level: -1 }, random),
        { sound: glitter(bell, 13, 0.7, 1, random), at: 0.35, level: -5 },
      ];
    },
  },
  /** A herald's call: short, short, long. */
  challenge_completed: {
    seconds: 1.9,
    distance: 0.45,
    echo: 1.2,
    // A pace of 0 turns each horn run into a chord. The short ones come at 0 and 0.16, the long
    // one at 0.32, again 0.16 later; the harp spreads its chord from the same moment.
    layers: (random) => [
      ...run(horn, 'a4 d5', { pace: 0, seconds: 0.08 }, random),
      ...run(horn, 'a4 d5', { at: 0.16, pace: 0, seconds: 0.08 }, random),
      ...run(horn, 'd5 f#5 a5', { at: 0.32, pace: 0, seconds: 0.9, level: 1 }, random),
      ...run(harp, 'd4 a4 d5 f#5 a5', { at: 0.32, pace: 0.025, level: -4 }, random),
      { sound: glitter(bell, 10, 0.7, 1.2, random), at: 0.4, level: -8 },
    ],
  },
  /** The same news while a scene goes on: a stamp and three tones. */
  challenge_noted: {
    seconds: 1.1,
    distance: 0.3,
    // The celesta's tones come at 0, 0.09 and 0.18, and the harp chord supports the third. The
    // stamp shares its start with the first tone.
    layers: (random) => [
      { sound: strike(wood, { frequency: 330, force: 0.8, random }, 0.2), level: -4 },
      ...run(celesta, 'd6 g6 a6', { pace: 0.09 }, random),
      ...run(harp, 'd5 a5 d6', { at: 0.18, pace: 0, level: -4 }, random),
      { sound: glitter(bell, 7, 0.4, 0.8, random), at: 0.22, level: -8 },
    ],
  },
};
