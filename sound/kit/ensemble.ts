import type { Instrument } from './instrument';
import { between, type Random } from './random';
import { type Mono, sampleRate, silence } from './sound';

/** Many soft players on one note: a pad, or a string section. */
interface EnsembleShape {
  /** Hertz above which the sound grows dark. */
  brightness: number;
  /** Seconds to swell in and to die away. */
  attack: number;
  release: number;
  /** How far the players are out of tune with each other, in hundredths of a half tone. */
  spread: number;
}

const cycleLength = 4096;

/** One turn of the wave, built from its overtones so that nothing harsh can slip in. */
function cycle(frequency: number, brightness: number, random: Random): Mono {
  const wave = new Float32Array(cycleLength);
  const count = Math.min(40, Math.floor(9000 / frequency));
  for (let n = 1; n <= count; n += 1) {
    const level = 1 / (n * (1 + ((n * frequency) / brightness) ** 2));
    const phase = random() * 2 * Math.PI;
    for (let i = 0; i < cycleLength; i += 1) wave[i] += level * Math.sin((2 * Math.PI * n * i) / cycleLength + phase);
  }
  const strength = Math.sqrt(wave.reduce((sum, sample) => sum + sample * sample, 0) / cycleLength);
  return wave.map((sample) => sample / strength); // high tones are as loud as deep ones
}

/** One player: begins anywhere in the wave and wanders a little in pitch. */
function playCycle(target: Mono, wave: Mono, frequency: number, level: number, random: Random): void {
  const wander = between(random, 1.5, 5);
  let position = random() * cycleLength;
  let pace = 0;
  for (let i = 0; i < target.length; i += 1) {
    if (i % 100 === 0) pace = ((1 + 0.0009 * Math.sin((wander * i) / sampleRate)) * frequency * cycleLength) / sampleRate;
    const whole = Math.floor(position);
    const next = wave[whole + 1 === cycleLength ? 0 : whole + 1];
    target[i] += level * (wave[whole] + (next - wave[whole]) * (position - whole));
    position += pace;
    if (position >= cycleLength) position -= cycleLength;
  }
}

export function ensemble({ brightness, attack, release, spread }: EnsembleShape): Instrument {
  return ({ frequency, seconds, force, random }) => {
    const sound = silence(seconds + release);
    const wave = cycle(frequency, brightness * (0.5 + 0.7 * force), random);
    playCycle(sound, wave, frequency, 1, random); // one carries the tone, the others only warm it
    for (const share of [-1, -0.4, 0.5, 0.9]) playCycle(sound, wave, frequency * 2 ** ((share * spread) / 1200), 0.3, random);
    return sound.map((sample, i) => {
      const time = i / sampleRate;
      const start = Math.min(1, time / Math.min(attack, seconds));
      const end = Math.min(1, Math.max(0, (seconds + release - time) / release));
      return sample * force * 0.14 * Math.sin((start * Math.PI) / 2) ** 2 * Math.sin((end * Math.PI) / 2) ** 2;
    });
  };
}
