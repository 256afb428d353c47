import { type Mono, type Stereo, sampleRate, samplesIn } from './sound';

/** The walls: how many samples a sound travels between them. No two share a divisor, so no tone builds up. */
const paths = [1153, 1327, 1559, 1787, 2011, 2251, 2473, 2729];

/** Blurs a sound in time, so that a single click comes back as a soft wash and not as a stutter. */
function blur(sound: Mono, delay: number): Mono {
  const line = new Float64Array(delay);
  const result = new Float32Array(sound.length);
  for (let i = 0, slot = 0; i < sound.length; i += 1) {
    const late = line[slot];
    line[slot] = sound[i] + 0.6 * late;
    result[i] = late - 0.6 * line[slot];
    slot = slot + 1 === delay ? 0 : slot + 1;
  }
  return result;
}

/** What a friendly room answers to a sound. `seconds` is how long the answer lasts. */
export function room({ left, right }: Stereo, seconds: number): Stereo {
  const inputs = [142, 379, 613].reduce((sides, delay) => [blur(sides[0], delay), blur(sides[1], delay + 31)], [left, right]);
  const answer = { left: new Float32Array(left.length), right: new Float32Array(right.length) };
  const lines = paths.map((path) => new Float64Array(path));
  const keep = paths.map((path) => 10 ** ((-3 * path) / (seconds * sampleRate)));
  const heard = new Float64Array(paths.length);
  const soft = new Float64Array(paths.length);
  const slots = new Int32Array(paths.length);
  const before = samplesIn(0.012); // the walls are some steps away
  for (let i = before; i < left.length; i += 1) {
    let sum = 0;
    for (let n = 0; n < paths.length; n += 1) {
      const late = lines[n][slots[n]];
      soft[n] += 0.62 * (late - soft[n]); // walls swallow the high tones first
      heard[n] = soft[n] * keep[n];
      sum += heard[n];
    }
    const spread = sum / 4;
    for (let n = 0; n < paths.length; n += 1) {
      lines[n][slots[n]] = heard[n] - spread + inputs[n % 2][i - before] * 0.35;
      slots[n] = slots[n] + 1 === paths[n] ? 0 : slots[n] + 1;
    }
    answer.left[i] = heard[0] + heard[2] - heard[4] + heard[6];
    answer.right[i] = heard[1] - heard[3] + heard[5] + heard[7];
  }
  return answer;
}
