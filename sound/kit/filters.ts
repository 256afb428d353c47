import type { Curve } from './curves';
import { type Mono, sampleRate } from './sound';

/**
 * Changes a sound where it lies; the next one goes on where it stopped. It works on whole sounds because numbers that
 * change with every sample are quick only inside one loop.
 */
export type Filter = (sound: Mono) => void;

/** The usual way to describe a filter: how much of the last samples it takes (b), and of its own last results (a). */
export function secondOrder(b0: number, b1: number, b2: number, a0: number, a1: number, a2: number): Filter {
  const now = b0 / a0;
  const last = b1 / a0;
  const earlier = b2 / a0;
  const lastResult = a1 / a0;
  const earlierResult = a2 / a0;
  const kept = [0, 0];
  return (sound) => {
    let [first, second] = kept as [number, number];
    for (let i = 0; i < sound.length; i += 1) {
      const sample = sound[i];
      const result = now * sample + first;
      first = last * sample - lastResult * result + second;
      second = earlier * sample - earlierResult * result;
      sound[i] = result;
    }
    kept[0] = first;
    kept[1] = second;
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
  return (sound) => {
    let bandState = 0;
    let lowState = 0;
    for (let i = 0; i < sound.length; i += 1) {
      const g = Math.tan((Math.PI * Math.min(frequency(i / sampleRate), sampleRate * 0.45)) / sampleRate);
      const middle = (bandState + g * (sound[i] - lowState)) / (1 + g * (g + 1 / sharpness));
      const low = lowState + g * middle;
      bandState = 2 * middle - bandState;
      lowState = 2 * low - lowState;
      sound[i] = middle / sharpness;
    }
  };
}

/** Sends a sound through one filter after the other. */
export function filtered(sound: Mono, ...filters: Filter[]): Mono {
  const result = sound.slice();
  for (const filter of filters) filter(result);
  return result;
}
