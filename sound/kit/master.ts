import { type Filter, filtered, highpass, secondOrder } from './filters';
import { gain, type Mono, type Stereo, sampleRate, samplesIn, scaled } from './sound';

/** The ear hears high tones louder than deep ones; this weighs a channel the same way. */
function asHeard(sound: Mono): Mono {
  return filtered(sound, headShelf(), highpass(38.135, 0.5003));
}

/** The lift of about 4 decibels above 1700 hertz that a head gives to sound. */
function headShelf(): Filter {
  const k = Math.tan((Math.PI * 1681.974) / sampleRate);
  const high = gain(3.99984);
  const middle = high ** 0.49967;
  const a0 = 1 + k / 0.70718 + k * k;
  const [b0, b1, b2] = [high + (middle * k) / 0.70718 + k * k, 2 * (k * k - high), high - (middle * k) / 0.70718 + k * k];
  const [a1, a2] = [2 * (k * k - 1), 1 - k / 0.70718 + k * k];
  return secondOrder(b0, b1, b2, a0, a1, a2);
}

const toLoudness = (power: number): number => -0.691 + 10 * Math.log10(power + 1e-12);
const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);
const mean = (values: number[]): number => sum(values) / Math.max(1, values.length);

const powerOf = (sound: Mono): number => {
  let power = 0;
  for (let i = 0; i < sound.length; i += 1) power += sound[i] * sound[i];
  return power;
};

/** The power of each stretch of 0.4 seconds, a new one every 0.1. A shorter sound is one stretch. */
function stretches({ left, right }: Stereo): number[] {
  const heard = asHeard(left);
  const others = left === right ? heard : asHeard(right);
  const step = samplesIn(0.1);
  const steps = Array.from({ length: Math.ceil(left.length / step) }, (_, at) => {
    const [start, end] = [at * step, (at + 1) * step];
    return powerOf(heard.subarray(start, end)) + powerOf(others.subarray(start, end));
  });
  const length = Math.min(4 * step, left.length);
  return Array.from({ length: Math.floor((left.length - length) / step) + 1 }, (_, at) => sum(steps.slice(at, at + 4)) / length);
}

/** Loudness of music in LUFS: the average of all that is not near silence. */
export function musicLoudness(sound: Stereo): number {
  const audible = stretches(sound).filter((power) => toLoudness(power) > -70);
  const threshold = toLoudness(mean(audible)) - 10;
  return toLoudness(mean(audible.filter((power) => toLoudness(power) > threshold)));
}

/** Loudness of a short sound in LUFS: that of its loudest stretch. */
export const effectLoudness = (sound: Stereo): number => toLoudness(Math.max(...stretches(sound)));

/** How far down the limiter must turn at each sample, looking ahead so that it never turns suddenly. A loop is a ring: its end looks at its beginning. */
function turnedDown({ left, right }: Stereo, ceiling: number): Mono {
  const size = left.length;
  const reach = Math.min(samplesIn(0.005), Math.floor(size / 4));
  const needed = left.map((sample, i) => Math.min(1, ceiling / Math.max(Math.abs(sample), Math.abs(right[i]), 1e-9)));
  const held = new Float32Array(size).fill(1);
  needed.forEach((value, i) => {
    if (value < 1) for (let n = -reach; n <= reach; n += 1) held[(i + n + size) % size] = Math.min(held[(i + n + size) % size], value);
  });
  let sum = 0;
  for (let n = -reach; n <= reach; n += 1) sum += held[(n + size) % size];
  return held.map((_, i) => {
    const level = sum / (2 * reach + 1);
    sum += held[(i + reach + 1) % size] - held[(i - reach + size) % size];
    return level;
  });
}

/** Keeps every peak under the ceiling without clipping a top. */
function limit(sound: Stereo, ceiling: number): Stereo {
  const level = turnedDown(sound, ceiling);
  const apply = (channel: Mono): Mono => channel.map((sample, i) => sample * level[i]);
  return { left: apply(sound.left), right: apply(sound.right) };
}

/** Removes what is too deep for any loudspeaker. A loop is run in first, so that its joint stays even. */
function withoutRumble(sound: Mono, loop: boolean): Mono {
  const filter = highpass(35);
  if (loop) filter(sound.slice(-Math.min(sound.length, sampleRate)));
  return filtered(sound, filter);
}

interface Finish {
  /** Target in LUFS. */
  loudness: number;
  /** Whether the end runs into the beginning. */
  loop: boolean;
  measure: (sound: Stereo) => number;
}

/** The last step before a file: clean, at the loudness of all its neighbours, with no peak above -1.5 decibels. */
export function master(sound: Stereo, { loudness, loop, measure }: Finish): Stereo {
  const clean = { left: withoutRumble(sound.left, loop), right: withoutRumble(sound.right, loop) };
  const factor = gain(loudness - measure(clean));
  return limit({ left: scaled(clean.left, factor), right: scaled(clean.right, factor) }, gain(-1.5));
}
