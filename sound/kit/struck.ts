import { band, filtered } from './filters';
import type { Instrument, Note } from './instrument';
import type { Random } from './random';
import { type Mono, sampleRate, samplesIn, silence } from './sound';

/** One tone of a struck thing: its pitch as a multiple of the lowest, its loudness, its share of the ringing time. */
interface Overtone {
  times: number;
  level: number;
  ring: number;
}

/** A thing that rings when struck: a bar, a bell, a coin, a piece of wood. */
export interface StruckShape {
  /** Seconds until a middle c has died away. */
  ring: number;
  overtones: Overtone[];
  /** Seconds the beater touches: felt 0.004, metal 0.0005. */
  beater: number;
  /** How much of the blow itself is heard, and around which pitch. */
  knock: number;
  knockPitch: number;
}

/** Seconds until a tone has died away; high ones do sooner. */
export const ringOf = ({ ring }: StruckShape, frequency: number): number => ring * (262 / frequency) ** 0.5;

/** Adds one tone that dies away. */
function ringing(target: Mono, frequency: number, level: number, ring: number, phase: number): void {
  const omega = (2 * Math.PI * frequency) / sampleRate;
  const keep = 10 ** (-3 / (ring * sampleRate));
  const turn = 2 * keep * Math.cos(omega);
  let previous = (level * Math.sin(phase - omega)) / keep;
  let current = level * Math.sin(phase);
  for (let i = 0; i < target.length; i += 1) {
    target[i] += current;
    const next = turn * current - keep * keep * previous;
    previous = current;
    current = next;
  }
}

/** The short dull noise of a blow itself. */
export function knock(level: number, pitch: number, random: Random): Mono {
  const blow = silence(0.03).map((_, i) => (random() * 2 - 1) * level * Math.exp(-i / 180));
  return filtered(blow, band(pitch, 1));
}

/** Sounds a thing once. Soft blows wake fewer overtones. */
export function strike(shape: StruckShape, { frequency, force, random }: Omit<Note, 'seconds'>, seconds: number): Mono {
  const sound = silence(seconds);
  const ring = ringOf(shape, frequency);
  for (const overtone of shape.overtones) {
    const tone = frequency * overtone.times;
    if (tone > 15000) continue;
    const level = force * overtone.level * (overtone.times > 1 ? 0.4 + 0.85 * force : 1);
    ringing(sound, tone, level, ring * overtone.ring, random() * 0.5);
  }
  const blow = knock(shape.knock * force, shape.knockPitch, random).subarray(0, sound.length);
  blow.forEach((sample, i) => (sound[i] += sample));
  const rise = samplesIn(shape.beater);
  const fall = Math.min(samplesIn(0.05), sound.length / 4);
  return sound.map(
    (sample, i) => sample * Math.sin((Math.min(1, (i + 1) / rise) * Math.PI) / 2) ** 2 * Math.min(1, (sound.length - 1 - i) / fall),
  );
}

/** Makes an instrument of it; a struck bar rings on however short the written note. */
export const struck =
  (shape: StruckShape): Instrument =>
  (note) =>
    strike(shape, note, Math.min(ringOf(shape, note.frequency) * 0.9, 6));
