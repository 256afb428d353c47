import { band, filtered, lowpass } from './filters';
import type { Instrument } from './instrument';
import { between } from './random';
import { type Mono, sampleRate, scaled, silence, together } from './sound';

/** What makes a flute sound different from a clarinet or an organ pipe. */
interface WindShape {
  /** Loudness of the tone and each of its overtones, for a d in the middle of the instrument; higher tones are purer. */
  overtones: number[];
  /** Seconds until the tone stands, and until it is gone. */
  attack: number;
  release: number;
  /** How much air is heard. */
  air: number;
  /** How far the breath swings, from 0 to 1, and how often a second. */
  vibrato: number;
  vibratoRate: number;
}

/** The player's breath over a note: it swells in, lives a little, and leaves. */
function breathing(seconds: number, { attack, release }: WindShape): (time: number) => number {
  return (time) => {
    const start = Math.min(1, time / attack);
    const end = Math.min(1, Math.max(0, (seconds + release - time) / release));
    const bloom = 0.88 + 0.12 * Math.sin((Math.PI * Math.min(time, seconds)) / seconds);
    return Math.sin((start * Math.PI) / 2) ** 2 * Math.sin((end * Math.PI) / 2) ** 2 * bloom;
  };
}

/** The rush of air along the edge, strongest while the tone is still forming. */
function airNoise(breath: Mono, frequency: number, random: () => number): Mono {
  const noise = breath.map((level, i) => {
    const forming = 1 + 2.5 * Math.exp(-i / (0.035 * sampleRate));
    return (random() * 2 - 1) * level * forming;
  });
  const near = filtered(noise, band(frequency * 2, 2));
  const wide = filtered(noise, band(2400, 0.7), lowpass(5500));
  return together(scaled(near, 0.6), scaled(wide, 0.4));
}

export function blown(shape: WindShape): Instrument {
  return ({ frequency, seconds, force, random }) => {
    const breath = breathing(seconds, shape);
    const rate = shape.vibratoRate * between(random, 0.94, 1.06);
    const drift = between(random, 0.5, 1.5);
    const loudness = silence(seconds + shape.release);
    const sound = new Float32Array(loudness.length);
    const colour = Math.min(1.4, (590 / frequency) ** 1.2);
    const overtones = shape.overtones.map((level, n) => (n ? level * colour : level)).filter((_, n) => frequency * (n + 1) < 14000);
    let phase = 0;
    for (let i = 0; i < sound.length; i += 1) {
      const time = i / sampleRate;
      const depth = shape.vibrato * Math.min(1, Math.max(0, (time - 0.18) / 0.35)); // players begin straight
      const swing = Math.sin(2 * Math.PI * rate * time);
      const level = force * breath(time) * (1 + 0.5 * depth * swing);
      loudness[i] = level;
      const bend = 1 + 0.004 * depth * swing + 0.0008 * Math.sin(drift * time * 5) - 0.008 * Math.exp(-time / 0.025);
      phase += (2 * Math.PI * frequency * bend) / sampleRate;
      // Strong breath is not only louder but brighter: each overtone grows faster than the one below.
      const brighten = Math.min(1, level * 1.2) ** 0.45;
      const turn = 2 * Math.cos(phase);
      let before = 0;
      let wave = Math.sin(phase);
      let strength = level;
      let sum = 0;
      for (const overtone of overtones) {
        sum += wave * strength * overtone;
        [before, wave] = [wave, turn * wave - before];
        strength *= brighten;
      }
      sound[i] = sum;
    }
    const air = airNoise(loudness, frequency, random);
    return together(sound, scaled(air, shape.air));
  };
}
