import { band, filtered } from './filters';
import type { Instrument, Note } from './instrument';
import { between } from './random';
import { type Mono, sampleRate, samplesIn, scaled, together } from './sound';
import { knock } from './struck';

/** What makes a harp sound different from a bass. */
interface StringShape {
  /** Seconds until the tone has died away. */
  ring: number;
  /** Seconds until its bright overtones (around 4000 Hz) have died away. */
  sparkle: number;
  /** Hertz up to which the finger excites the string: a soft thumb 1500, a nail 5000. */
  touch: number;
  /** Where the string is plucked: 0.5 is its middle (round), 0.1 near its end (thin). */
  position: number;
  /** Seconds in which the string is damped once the note is over. */
  release: number;
  /** The tones of the wooden body, in hertz, and how much of them is heard. */
  body: number[];
  wood: number;
  /** How much of the finger's touch is heard. */
  knock: number;
}

/**
 * The shape that the finger gives to the string before it lets go: one wavelength, built from its overtones.
 * Plucked in the middle, a string has no even overtones; plucked near its end, it has them all.
 */
function pluck({ frequency, force, random }: Note, { touch, position }: StringShape): Mono {
  const period = Math.round(sampleRate / frequency);
  const shape = new Float32Array(period);
  const reach = touch * (0.5 + 0.75 * force); // a strong pluck is a bright one
  const count = Math.min(Math.floor(period / 2) - 1, Math.ceil((4 * reach) / frequency));
  for (let n = 1; n <= count; n += 1) {
    const strength = (Math.abs(Math.sin(Math.PI * n * position)) + 0.08) / (n * (1 + ((n * frequency) / reach) ** 2));
    const level = strength * between(random, 0.8, 1.2);
    const phase = random() * 2 * Math.PI; // overtones that all start at once would make a hard click
    for (let i = 0; i < period; i += 1) shape[i] += level * Math.cos((2 * Math.PI * n * i) / period + phase);
  }
  const energy = shape.reduce((sum, sample) => sum + sample * sample, 0);
  const evenLoudness = 0.22 * force * Math.sqrt(period / energy);
  return shape.map((sample) => sample * evenLoudness);
}

/** How much a softening filter must hold back on each round trip, for overtones at 4000 Hz to last `sparkle` seconds. */
function softening(frequency: number, sparkle: number): number {
  const omega = (2 * Math.PI * 4000) / sampleRate;
  const loss = 13.8 / (frequency * sparkle * omega * omega);
  return (2 * loss + 1 - Math.sqrt(4 * loss + 1)) / (2 * loss);
}

/** The wave runs along the string and back, a little weaker and softer each time. */
function vibrate(tug: Mono, frequency: number, seconds: number, { ring, sparkle }: StringShape): Mono {
  const soft = softening(frequency, sparkle);
  const omega = (2 * Math.PI * frequency) / sampleRate;
  const softDelay = Math.atan2(soft * Math.sin(omega), 1 - soft * Math.cos(omega)) / omega;
  const length = sampleRate / frequency - softDelay;
  const whole = Math.floor(length - 0.5);
  const rest = (1 - (length - whole)) / (1 + (length - whole)); // tunes the string between two whole samples
  const keep = 10 ** (-3 / (frequency * ring));
  const line = new Float64Array(whole);
  const result = new Float32Array(samplesIn(seconds));
  let softened = 0;
  let before = 0;
  let tuned = 0;
  for (let i = 0, slot = 0; i < result.length; i += 1) {
    softened = line[slot] * (1 - soft) + softened * soft;
    tuned = rest * (softened - tuned) + before;
    before = softened;
    const wave = (i < tug.length ? tug[i] : 0) + keep * tuned;
    line[slot] = wave;
    result[i] = wave;
    slot = slot + 1 === whole ? 0 : slot + 1;
  }
  return result;
}

/** The finger leaves the string in a few thousandths of a second; later the hand damps it, and the end fades to nothing. */
function hold(sound: Mono, held: number, release: number): Mono {
  const start = samplesIn(held);
  const end = sound.length - 1;
  const fall = Math.exp(-6.9 / (release * sampleRate));
  const result = new Float32Array(sound.length);
  let level = 1;
  for (let i = 0; i < sound.length; i += 1) {
    if (i > start) level *= fall;
    result[i] = sound[i] * level * Math.min(1, (i + 1) / 130, (end - i) / 400);
  }
  return result;
}

export function plucked(shape: StringShape): Instrument {
  return (note) => {
    const ring = shape.ring * (262 / note.frequency) ** 0.4; // short strings fall silent sooner
    const seconds = Math.min(ring, note.seconds + shape.release);
    const tug = pluck(note, shape);
    // A string swings up and down and sideways, never at quite the same pace: that makes it sing.
    const beat = between(note.random, 1.0004, 1.0009);
    const string = together(
      vibrate(tug, note.frequency, seconds, { ...shape, ring }),
      vibrate(scaled(tug, 0.6), note.frequency * beat, seconds, { ...shape, ring: ring * 0.6 }),
    );
    const touched = together(string, knock(shape.knock * note.force, shape.touch, note.random));
    const wood = shape.body.map((tone) => scaled(filtered(touched, band(tone, 2)), shape.wood));
    return hold(together(touched, ...wood), note.seconds, shape.release);
  };
}
