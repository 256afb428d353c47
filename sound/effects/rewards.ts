/*
 * Describes the sounds for what a player gains or loses: coins, gems, energy, butterflies, stars
 * and clues. Most join a body, such as beating wings or a rush, to a few tones and a glitter. Two
 * helpers make what the kit calls do not give directly: tumbling() lists the blows of bouncing
 * coins, and charge() computes a wave sample by sample. Gains tend to rise and their counterparts
 * fall, so a pair such as energy and energy_taken should be changed with an eye on each other.
 */
import { glide, line } from '../kit/curves';
import type { Effect } from '../kit/effect';
import { band, filtered, lowpass } from '../kit/filters';
import { hertz } from '../kit/harmony';
import { celesta, harp, musicBox, strings } from '../kit/instruments';
import { flutter, glitter, rush, strikes, thud } from '../kit/noises';
import { between, type Random } from '../kit/random';
import { run } from '../kit/run';
import { type Mono, sampleRate, silence } from '../kit/sound';
import { strike } from '../kit/struck';
import { bell, coin, glass } from '../kit/things';

/** Coins tumble onto a table: each bounces, quicker and quicker. */
function tumbling(count: number, random: Random): { at: number; frequency: number; force: number }[] {
  // The random delay of at most 0.03 s is smaller than the 0.085 s step, so the coins still land
  // one after the other. The pitch is drawn once per coin because all its bounces are the same
  // piece of metal.
  const falls = Array.from({ length: count }, (_, n) => ({ start: n * 0.085 + 0.03 * random(), frequency: between(random, 3100, 4300) }));
  // The gaps shrink from 0.11 to 0.07 to 0.045 s, as a bounce does when it loses height.
  const bounces = [0, 0.11, 0.18, 0.225];
  // The force halves with each bounce, so the fourth has an eighth of its drawn value. The list
  // runs coin by coin and not by time: the second coin can land before the first one bounces.
  return falls.flatMap(({ start, frequency }) =>
    bounces.map((bounce, n) => ({ at: start + bounce, frequency, force: between(random, 0.55, 0.85) * 0.5 ** n })),
  );
}

/** An unsteady hum that rises, like the air around a charged wire. */
function charge(seconds: number, random: Random): Mono {
  const pitch = glide([0, 110], [seconds * 0.8, 440], [seconds, 460]);
  const level = line([0, 0], [seconds * 0.7, 1], [seconds, 0]);
  // The phase is summed up from sample to sample because the pitch moves; sine of pitch times time
  // would jump. The samples must therefore be worked out in order.
  let phase = 0;
  return silence(seconds).map((_, i) => {
    const time = i / sampleRate;
    // A fresh draw of up to 2% either way for each sample roughens the tone without pulling the
    // pitch off its path.
    phase += (2 * Math.PI * pitch(time) * between(random, 0.98, 1.02)) / sampleRate;
    // The 1.6 grows with the level, so the hum gets richer in overtones as it gets louder and
    // plainer as it fades.
    const hum = Math.sin(phase + 1.6 * level(time) * Math.sin(2 * phase) + 0.8 * Math.sin(3 * phase));
    // The last factor swings between 0.5 and 1, 31 times a second, which gives the buzz.
    return hum * level(time) * (0.75 + 0.25 * Math.sin(2 * Math.PI * 31 * time));
  });
}

/** What the player earns. While music plays only the tones d e g a are used, which fit every tune; fanfares are in D major. */
export const rewards: Record<string, Effect> = {
  coins: {
    seconds: 1.4,
    distance: 0.15,
    loudness: -18,
    // Nine coins make 36 blows. The last falls at 0.935 s at the latest, which leaves over 0.4 s
    // to ring.
    layers: (random) => [{ sound: strikes(coin, tumbling(9, random), 1.4, random) }],
  },
  rubies: {
    seconds: 1.5,
    distance: 0.4,
    echo: 1.2,
    // The arrow function turns strike() into an instrument that run() can play. The sixth note
    // starts at 5 * 0.07 = 0.35 s, together with the glitter.
    layers: (random) => [
      ...run((note) => strike(glass, note, 1.2), 'd6 g6 a6 d7 e7 a7', { pace: 0.07 }, random),
      { sound: glitter(glass, 8, 0.7, 1, random), at: 0.35, level: -8 },
    ],
  },
  energy: {
    seconds: 1.3,
    distance: 0.25,
    // The celesta begins at 0.72 s, just before the rush is loudest at 0.75, so the tones break
    // out of the peak.
    layers: (random) => [
      { sound: filtered(charge(0.95, random), lowpass(2600)), level: -6 },
      { sound: rush(0.95, glide([0, 400], [0.85, 3800]), line([0, 0], [0.75, 1], [0.95, 0]), 2, random) },
      ...run(celesta, 'd6 a6 d7', { at: 0.72, pace: 0.06, level: -1 }, random),
      { sound: glitter(bell, 7, 0.4, 0.5, random), at: 0.75, level: -9 },
    ],
  },
  /** The charge runs backwards: what was gained with "energy" flows out again. */
  energy_taken: {
    seconds: 1.1,
    distance: 0.25,
    // This is a falling rush of its own and not charge() reversed: loud almost at once, then
    // sinking from 3600 to 450 Hz over a descending run.
    layers: (random) => [
      { sound: rush(0.95, glide([0, 3600], [0.9, 450]), line([0, 0], [0.06, 1], [0.95, 0]), 2, random) },
      ...run(celesta, 'd7 a6 g6 e6 d6', { pace: 0.09, level: -2 }, random),
      { sound: thud(420, 190, 0.2), at: 0.5, level: -8 },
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
  butterflies_taken: {
    seconds: 1.2,
    distance: 0.3,
    layers: (random) => {
      // The mirror of the butterfly: the wings start at full force, slow from 19 to 12 beats and
      // sit on the other side, while the music box goes down instead of up.
      const wings = flutter(1, glide([0, 19], [1, 12]), line([0, 1], [0.4, 0.8], [1, 0]), random);
      return [
        { sound: filtered(wings, band(1100, 0.9), lowpass(3000)), pan: 0.15 },
        ...run(musicBox, 'e7 a6 e6 d6', { at: 0.04, pace: 0.12, level: -2 }, random),
      ];
    },
  },
  goods_landing: {
    seconds: 0.75,
    distance: 0.25,
    layers: (random) => [
      { sound: thud(320, 620, 0.08), level: -3 },
      { sound: celesta({ frequency: hertz('d6'), seconds: 0.4, force: 0.7, random }), level: -2 },
      { sound: glitter(bell, 9, 0.35, 0.7, random), at: 0.03, level: -3 },
    ],
  },
  /** Comes up to four times in a row, a third of a second apart. */
  reward_taken: {
    seconds: 0.55,
    distance: 0.2,
    echo: 0.5,
    // At a third of a second apart, one of these still sounds when the next begins. The single
    // tone a6 keeps such overlaps in tune.
    layers: (random) => [
      { sound: thud(380, 760, 0.07), level: -5 },
      { sound: musicBox({ frequency: hertz('a6'), seconds: 0.3, force: 0.8, random }) },
      { sound: glitter(bell, 5, 0.2, 0.5, random), at: 0.05, level: -8 },
    ],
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
  clue_found: {
    seconds: 2.4,
    distance: 0.45,
    echo: 1.7,
    // The fourth note falls at 3 * 0.17 = 0.51 s, where the harp enters; the strings start 0.06 s
    // earlier. The scene_cleared effect plays this motive again, faster.
    layers: (random) => [
      ...run(celesta, 'a5 d6 c#6 f#6', { pace: 0.17 }, random),
      ...run(musicBox, 'a6 d7 c#7 f#7', { pace: 0.17, level: -9 }, random),
      ...run(harp, 'g3 d4 b4', { at: 0.51, pace: 0.06, level: -5 }, random),
      ...run(strings, 'g3 d4 f#4 b4', { at: 0.45, pace: 0, level: -13 }, random),
    ],
  },
};
