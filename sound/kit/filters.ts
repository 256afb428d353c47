import type { Curve } from './curves';
import { type Mono, sampleRate } from './sound';

/** Takes a sample and gives it back filtered; it remembers what went before. */
export type Filter = (sample: number) => number;

function secondOrder(b0: number, b1: number, b2: number, a0: number, a1: number, a2: number): Filter {
  let first = 0;
  let second = 0;
  return (sample) => {
    const result = (b0 / a0) * sample + first;
    first = (b1 / a0) * sample - (a1 / a0) * result + second;
    second = (b2 / a0) * sample - (a2 / a0) * result;
    return result;
  };
}

function angle(frequency: number, sharpness: number): { cosine: number; width: number } {
  const omega = (2 * Math.PI * Math.min(frequency, sampleRate * 0.49)) / sampleRate;
  return { cosine: Math.cos(omega), width: Math.sin(omega) / (2 * sharpness) };
}

/** Lets the deep part through. */
export function lowpass(frequency: number, sharpness = Math.SQRT1_2): Filter {
  const { cosine, width } = angle(frequency, sharpness);
  return secondOrder((1 - cosine) / 2, 1 - cosine, (1 - cosine) / 2, 1 + width, -2 * cosine, 1 - width);
}

/** Lets the high part through. */
export function highpass(frequency: number, sharpness = Math.SQRT1_2): Filter {
  const { cosine, width } = angle(frequency, sharpness);
  return secondOrder((1 + cosine) / 2, -1 - cosine, (1 + cosine) / 2, 1 + width, -2 * cosine, 1 - width);
}

/** Lets through what lies around a frequency: the sharper, the less of its neighbours. */
export function band(frequency: number, sharpness = 1): Filter {
  const { cosine, width } = angle(frequency, sharpness);
  return secondOrder(width, 0, -width, 1 + width, -2 * cosine, 1 - width);
}

/** A band whose frequency may move while the sound goes on. */
export function movingBand(frequency: Curve, sharpness = 1): Filter {
  let time = 0;
  let bandState = 0;
  let lowState = 0;
  return (sample) => {
    const g = Math.tan((Math.PI * Math.min(frequency(time), sampleRate * 0.45)) / sampleRate);
    const middle = (bandState + g * (sample - lowState)) / (1 + g * (g + 1 / sharpness));
    const low = lowState + g * middle;
    bandState = 2 * middle - bandState;
    lowState = 2 * low - lowState;
    time += 1 / sampleRate;
    return middle / sharpness;
  };
}

/** Sends a sound through one filter after the other. */
export function filtered(sound: Mono, ...filters: Filter[]): Mono {
  const result = sound.slice();
  for (const filter of filters) for (let i = 0; i < result.length; i += 1) result[i] = filter(result[i]);
  return result;
}
