import { butterfly } from '../../interface/icons/goods';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { fill, line, oval, pen, times } from '../../scenes/lib/brush';
import { pool } from '../../scenes/lib/light';
import { blurred } from '../../scenes/lib/shading';
import { painted, steps } from './cels';
import { type Cel, type Placed, rate } from './film';
import { again, swing } from './motion';

/** A soft round spot: steam, smoke, a light in the distance. */
export const puff = (colour: string, size = 60): Cel => painted(size, size, blurred(fill(oval(size / 2, size / 2, size * 0.5), colour), 6));

/** A light that fades away from its middle. */
export const glow = (colour: string, size = 300, strength = 0.9): Cel =>
  painted(size, size, pool(size / 2, size / 2, size / 2, colour, strength));

/** A small light with its glow. */
export const spark = (colour: string = palette.goldLight): Cel =>
  painted(24, 24, blurred(fill(oval(12, 12, 9), colour, 0.7)) + fill(oval(12, 12, 3.6), '#ffffff', 0.9));

/** Smoke or steam that rises from a point and thins out; it repeats after the period. */
export function rising(
  cel: Cel,
  x: number,
  y: number,
  time: number,
  { height = 90, size = 1, period = 4, puffs = 7, drift = 24, strength = 0.4 } = {},
): Placed[] {
  return Array.from({ length: puffs }, (_, at) => {
    const age = again(time + (at / puffs) * period, period);
    return {
      cel,
      x: x + drift * age ** 1.5 + swing(age, 0.7, 6 * size, at / puffs),
      y: y - height * age,
      scale: size * (0.25 + age * 0.9),
      opacity: strength * Math.min(1, age * 6) * (1 - age) ** 1.2,
    };
  });
}

/** Small lights that drift through the air and glow in turn; they repeat after the period. */
export function drifting(cel: Cel, time: number, count: number, period: number, seed = 1): Placed[] {
  const chance = random(seed);
  return Array.from({ length: count }, () => {
    const [x, y, start, size] = [chance.between(0, 1024), chance.between(60, 420), chance.next(), chance.between(0.3, 0.8)];
    return {
      cel,
      x: x + swing(time, period, 26, start),
      y: y + swing(time, period, 14, start * 2.7),
      scale: size,
      opacity: Math.max(0, swing(time, period / 2, 0.9, start * 3.1)),
      paint: 'shine',
    };
  });
}

/** A blue butterfly that beats its wings. */
export function fluttering(size: number): (time: number) => Cel {
  const wings = steps(4, (share) => {
    const open = 0.35 + 0.65 * Math.cos(share * Math.PI * 2) ** 2;
    return painted(
      size,
      size,
      `<g transform="translate(${size / 2} 0) scale(${open} 1)">${butterfly({ x: 0, y: size / 2, size: size * 0.9 })}</g>`,
    );
  });
  return (time) => wings(time * 3);
}

/** Rain: a few long streaks that are elsewhere in every picture, as the eye sees them. */
export function raining(strength = 0.5): (time: number) => Placed {
  const sheets = [1, 2, 3].map((seed) => {
    const chance = random(seed + 40);
    const streaks = times(44, () => {
      const length = chance.between(50, 110);
      return pen`M${chance.between(0, 1200)} ${chance.between(-40, 620)}l${-length * 0.2} ${length}`;
    });
    return painted(1100, 620, line(streaks, '#dfe8ff', 1.8));
  });
  return (time) => ({ cel: sheets[((Math.round(time * rate) % 3) + 3) % 3]!, x: 512, y: 288, opacity: strength });
}

/** The lamps of a street, whose light passes over those who drive along it. */
export function passingLamps(strength: number, period = 1.8): (time: number) => Placed {
  const cel = glow('#ffcf8a', 700, 0.7);
  return (time) => {
    const passed = again(time, period);
    return { cel, x: 1150 - passed * 1250, y: 200, opacity: Math.sin(passed * Math.PI) * strength, paint: 'shine' };
  };
}

/** Banks of mist that pass slowly; they are gone before they repeat. */
export function misty(colour: string, y: number, seed = 1): (time: number, strength?: number) => Placed[] {
  const chance = random(seed);
  const bank = painted(
    900,
    200,
    blurred(
      fill(
        Array.from({ length: 9 }, (_, at) =>
          oval(150 + at * 75, 100 + chance.between(-26, 26), chance.between(150, 280), chance.between(40, 80)),
        ).join(''),
        colour,
        0.5,
      ),
      20,
    ),
  );
  return (time, strength = 0.5) =>
    [0, 1, 2].map((at) => ({ cel: bank, x: -100 + at * 560 + time * (10 + at * 6), y: y + at * 18, scale: 1.2, opacity: strength }));
}
