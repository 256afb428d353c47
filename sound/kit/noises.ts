import { type Curve, dying, glide, line } from './curves';
import { filtered, movingBand } from './filters';
import { frequencyOf } from './harmony';
import { between, type Random } from './random';
import { fade, type Mono, sampleRate, samplesIn, silence } from './sound';
import { ringOf, type StruckShape, strike } from './struck';

/** Plain noise, as strong as `strength` says at each moment. */
export const hiss = (seconds: number, strength: Curve, random: Random): Mono =>
  silence(seconds).map((_, i) => (random() * 2 - 1) * strength(i / sampleRate));

/** Air that rushes by. `pitch` says how high it hisses, `strength` how strongly it blows. */
export const rush = (seconds: number, pitch: Curve, strength: Curve, sharpness: number, random: Random): Mono =>
  filtered(hiss(seconds, strength, random), movingBand(pitch, sharpness));

/** A rush that comes, passes and goes: from a low pitch up to a high one, loudest in the middle. */
export const whoosh = (seconds: number, low: number, high: number, random: Random): Mono =>
  fade(
    rush(
      seconds,
      glide([0, low], [seconds * 0.55, high], [seconds, high * 0.6]),
      line([0, 0], [seconds * 0.45, 1], [seconds, 0]),
      1.3,
      random,
    ),
    0.02,
    0.05,
  );

/** Air that comes in strokes, `rate` of them a second: wings, or the lips of a horse. */
export function flutter(seconds: number, rate: Curve, strength: Curve, random: Random): Mono {
  let strokes = 0;
  return hiss(
    seconds,
    (time) => {
      strokes += rate(time) / sampleRate;
      return strength(time) * Math.max(0, Math.sin(2 * Math.PI * strokes)) ** 2.5;
    },
    random,
  );
}

/** A plain tone that may glide; the overtones are as loud as given, the tone itself first. */
export function hum(seconds: number, pitch: Curve, strength: Curve, overtones = [1]): Mono {
  let phase = 0;
  return silence(seconds).map((_, i) => {
    phase += (2 * Math.PI * pitch(i / sampleRate)) / sampleRate;
    return strength(i / sampleRate) * overtones.reduce((sum, level, n) => sum + level * Math.sin((n + 1) * phase), 0);
  });
}

/** A soft blow on something heavy: its tone sinks as it dies away. */
export const thud = (from: number, to: number, ring: number): Mono =>
  fade(hum(ring, glide([0, from], [ring * 0.4, to]), dying(0.003, ring)), 0, 0.02);

/** The moments at which a thing that turns strikes something; `rate` says how often a second. */
export function clicks(rate: Curve, seconds: number): number[] {
  const moments: number[] = [];
  let turned = 0;
  for (let i = 0; i < samplesIn(seconds); i += 1) {
    if (turned >= moments.length) moments.push(i / sampleRate);
    turned += rate(i / sampleRate) / sampleRate;
  }
  return moments;
}

/** One thing struck again and again, at the given moments. */
export function strikes(
  thing: StruckShape,
  blows: { at: number; frequency: number; force: number }[],
  seconds: number,
  random: Random,
): Mono {
  const sound = silence(seconds);
  for (const { at, frequency, force } of blows) {
    const start = samplesIn(at);
    const heard = Math.min(seconds - at, ringOf(thing, frequency));
    strike(thing, { frequency, force, random }, heard).forEach((sample, i) => (sound[start + i] += sample));
  }
  return sound;
}

/** In half tones above d: the tones d e g a belong to every key that the music of the game uses. */
const neutral = [0, 2, 5, 7];

/** Glitter: little bells, strewn over the time, each a bit higher than the last. */
export function glitter(thing: StruckShape, count: number, spread: number, seconds: number, random: Random): Mono {
  const blows = Array.from({ length: count }, (_, n) => {
    const step = Math.floor((n / count) * 8 + random() * 3);
    const tone = 86 + 12 * Math.floor(step / neutral.length) + neutral[step % neutral.length];
    return {
      at: (spread * (n + 0.8 * random())) / count,
      frequency: frequencyOf(tone),
      force: between(random, 0.3, 0.8) * (1 - (0.5 * n) / count),
    };
  });
  return strikes(thing, blows, seconds, random);
}

/** Lets a lasting noise run in a ring: its end melts into its beginning. */
export function endless(sound: Mono, seconds: number): Mono {
  const length = samplesIn(seconds);
  const overlap = sound.length - length;
  return sound.slice(0, length).map((sample, i) => {
    if (i >= overlap) return sample;
    const angle = ((i / overlap) * Math.PI) / 2;
    return sample * Math.sin(angle) + sound[length + i] * Math.cos(angle);
  });
}
