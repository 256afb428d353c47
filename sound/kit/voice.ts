import type { Curve } from './curves';
import { filtered, movingBand } from './filters';
import type { Random } from './random';
import { type Mono, sampleRate, scaled, silence, together } from './sound';

/** A hollow of the throat or mouth that lets one range of tones ring. */
interface Hollow {
  pitch: Curve;
  sharpness: number;
  level: number;
}

/** The voice of an animal: what the throat does over time. */
interface VoiceShape {
  seconds: number;
  /** Hertz. */
  pitch: Curve;
  strength: Curve;
  mouth: Hollow[];
  /** 0 is a clear call, 1 a hoarse bark. */
  rough: Curve;
  /** How much breath is mixed in. */
  breath: number;
}

/** All overtones of the throat, the high ones weaker; none reaches the range where it would fold back. */
function throat(phase: number, pitch: number): number {
  const turn = 2 * Math.cos(phase);
  let before = 0;
  let wave = Math.sin(phase);
  let sum = 0;
  for (let n = 1; n * pitch < 9000; n += 1) {
    sum += (wave / n) * Math.min(1, (9000 - n * pitch) / 1500);
    [before, wave] = [wave, turn * wave - before];
  }
  return sum;
}

export function voice({ seconds, pitch, strength, mouth, rough, breath }: VoiceShape, random: Random): Mono {
  let phase = 0;
  let shiver = 0;
  const source = silence(seconds).map((_, i) => {
    const time = i / sampleRate;
    shiver += 0.02 * (random() * 2 - 1 - shiver); // a throat is never quite steady
    const hoarse = rough(time);
    const current = pitch(time) * (1 + 2 * hoarse * shiver);
    phase += (2 * Math.PI * current) / sampleRate;
    const uneven = 1 + 0.7 * hoarse * Math.cos(phase / 2); // every other swing is weaker in a hoarse voice
    const air = breath * (0.3 + 3 * hoarse) * (random() * 2 - 1) * (0.6 + 0.4 * Math.cos(phase));
    return strength(time) * (throat(phase, current) * uneven + air);
  });
  return together(...mouth.map(({ pitch: tone, sharpness, level }) => scaled(filtered(source, movingBand(tone, sharpness)), level)));
}
