import { dying, glide, line } from '../kit/curves';
import type { Effect, Layer } from '../kit/effect';
import { band, filtered, lowpass } from '../kit/filters';
import { hertz } from '../kit/harmony';
import type { Instrument } from '../kit/instrument';
import { celesta, harp, musicBox, strings } from '../kit/instruments';
import { flutter, glitter, hiss, rush, strikes, thud, whoosh } from '../kit/noises';
import { between, type Random } from '../kit/random';
import { shake } from '../kit/shaken';
import { fade, type Mono, sampleRate, silence } from '../kit/sound';
import { strike } from '../kit/struck';
import { bell, coin, glass, wood } from '../kit/things';

interface Run {
  at?: number;
  /** Seconds from tone to tone; 0 makes a chord. */
  pace: number;
  level?: number;
}

/** A few tones that move from left to right: run(celesta, 'a5 d6 c#6 f#6', { pace: 0.17 }, random). */
function run(play: Instrument, tones: string, { at = 0, pace, level = 0 }: Run, random: Random): Layer[] {
  return tones.split(' ').map((name, n, all) => ({
    sound: play({ frequency: hertz(name), seconds: 1.2, force: 0.6 + (0.3 * n) / all.length, random }),
    at: at + n * pace,
    level,
    pan: -0.35 + (0.7 * n) / (all.length - 1),
  }));
}

/** Coins tumble onto a table: each bounces, quicker and quicker. */
function tumbling(count: number, random: Random): { at: number; frequency: number; force: number }[] {
  const falls = Array.from({ length: count }, (_, n) => ({ start: n * 0.085 + 0.03 * random(), frequency: between(random, 3100, 4300) }));
  const bounces = [0, 0.11, 0.18, 0.225];
  return falls.flatMap(({ start, frequency }) =>
    bounces.map((bounce, n) => ({ at: start + bounce, frequency, force: between(random, 0.55, 0.85) * 0.5 ** n })),
  );
}

/** One firework far away: it climbs with a whistle, bursts, and its sparks crackle. */
function firework(start: number, random: Random): Layer[] {
  const height = between(random, 0.85, 1.2);
  const pan = between(random, -0.7, 0.7);
  const boom = hiss(0.9, dying(0.012, 0.95), random);
  const sparks = shake({ hits: 70, hit: 0.004, box: [band(2600, 1), band(4700, 1.2)] }, line([0, 0], [0.1, 1], [1, 0]), 1, random);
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

/** An unsteady hum that rises, like the air around a charged wire. */
function charge(seconds: number, random: Random): Mono {
  const pitch = glide([0, 110], [seconds * 0.8, 440], [seconds, 460]);
  const level = line([0, 0], [seconds * 0.7, 1], [seconds, 0]);
  let phase = 0;
  return silence(seconds).map((_, i) => {
    const time = i / sampleRate;
    phase += (2 * Math.PI * pitch(time) * between(random, 0.98, 1.02)) / sampleRate;
    const hum = Math.sin(phase + 1.6 * level(time) * Math.sin(2 * phase) + 0.8 * Math.sin(3 * phase));
    return hum * level(time) * (0.75 + 0.25 * Math.sin(2 * Math.PI * 31 * time));
  });
}

/** What the player earns. While music plays only the tones d e g a are used, which fit every tune; fanfares are in D major. */
export const rewards: Record<string, Effect> = {
  coins: {
    seconds: 1.4,
    distance: 0.15,
    loudness: -18,
    layers: (random) => [{ sound: strikes(coin, tumbling(9, random), 1.4, random) }],
  },
  rubies: {
    seconds: 1.5,
    distance: 0.4,
    echo: 1.2,
    layers: (random) => [
      ...run((note) => strike(glass, note, 1.2), 'd6 g6 a6 d7 e7 a7', { pace: 0.07 }, random),
      { sound: glitter(glass, 8, 0.7, 1, random), at: 0.35, level: -8 },
    ],
  },
  energy: {
    seconds: 1.3,
    distance: 0.25,
    layers: (random) => [
      { sound: filtered(charge(0.95, random), lowpass(2600)), level: -6 },
      { sound: rush(0.95, glide([0, 400], [0.85, 3800]), line([0, 0], [0.75, 1], [0.95, 0]), 2, random) },
      ...run(celesta, 'd6 a6 d7', { at: 0.72, pace: 0.06, level: -1 }, random),
      { sound: glitter(bell, 7, 0.4, 0.5, random), at: 0.75, level: -9 },
    ],
  },
  butterfly: {
    seconds: 1.5,
    distance: 0.3,
    layers: (random) => {
      const wings = flutter(1.35, glide([0, 13], [0.7, 19], [1.35, 14]), line([0, 0], [0.2, 1], [0.75, 1], [1.35, 0]), random);
      return [
        { sound: filtered(wings, band(1100, 0.9), lowpass(3000)), pan: -0.15 },
        ...run(musicBox, 'e6 a6 e7', { at: 0.3, pace: 0.13, level: -3 }, random),
      ];
    },
  },
  star: {
    seconds: 1,
    distance: 0.35,
    layers: (random) => [
      { sound: strike(bell, { frequency: hertz('a6'), force: 0.5, random }, 0.5), level: -5 },
      { sound: strike(bell, { frequency: hertz('d7'), force: 0.85, random }, 0.95), at: 0.045 },
      { sound: glitter(bell, 6, 0.3, 0.7, random), at: 0.08, level: -9 },
    ],
  },
  five_stars: {
    seconds: 2.6,
    distance: 0.35,
    echo: 1.4,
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
    layers: (random) => [0, 0.95, 2.1, 2.6, 3.9].flatMap((start) => firework(start, random)),
  },
  box_opening: {
    seconds: 1.3,
    distance: 0.25,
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
  clue_found: {
    seconds: 2.4,
    distance: 0.45,
    echo: 1.7,
    layers: (random) => [
      ...run(celesta, 'a5 d6 c#6 f#6', { pace: 0.17 }, random),
      ...run(musicBox, 'a6 d7 c#7 f#7', { pace: 0.17, level: -9 }, random),
      ...run(harp, 'g3 d4 b4', { at: 0.51, pace: 0.06, level: -5 }, random),
      ...run(strings, 'g3 d4 f#4 b4', { at: 0.45, pace: 0, level: -13 }, random),
    ],
  },
};
