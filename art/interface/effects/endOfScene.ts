import { area, line } from '../../kit/paint';
import { star, starEmpty } from '../icons/goods';
import { tones } from '../paint';
import { box, polygon, starPoints } from '../shapes';
import { fadeOut, flyingSparks, glow, rays, runningRing, sheen, slowingDown, swell, twinkle } from './light';

/** Effects of the end of a scene, one drawing per moment. */

/** The total is reached: sparks run around it. */
export const ringOfSparks = (width: number, height: number, time: number) =>
  `<g transform="translate(0 ${height / 2}) scale(1 0.6) translate(0 ${-height / 2})">${runningRing(width / 2, height / 2, width * 0.42, time)}</g>` +
  flyingSparks(width / 2, height / 2, height * 0.62, 18, time, 21);

/** A soft explosion of gold behind the score. */
export function explosion(width: number, height: number, time: number): string {
  const [x, y, reach] = [width / 2, height / 2, height / 2];
  return (
    glow(x, y, reach * (0.4 + 0.58 * slowingDown(time)), 0.85 * swell(time, -0.3, 1)) +
    rays(x, y, reach * 0.98 * slowingDown(time), time * 0.5, swell(time, 0, 1) * 0.8) +
    flyingSparks(x, y, reach * 0.92, 26, time, 8)
  );
}

/** A star lands in its hollow and flashes; at the end it is the star that stays. */
export function landingStar(x: number, y: number, size: number, time: number): string {
  if (time <= 0) return starEmpty({ x, y, size });
  const landing = Math.min(1, time / 0.35);
  const grown = size * (1.7 - 0.7 * slowingDown(landing));
  return (
    starEmpty({ x, y, size }) +
    glow(x, y, size * 0.85, swell(time, 0.15, 1)) +
    rays(x, y, size * 0.84 * slowingDown(Math.max(0, time - 0.2)), time * 0.8, swell(time, 0.2, 1)) +
    `<g opacity="${Math.min(1, 0.2 + landing)}">${star({ x, y, size: grown, rotation: (1 - landing) * -40 })}</g>` +
    (time > 0.3 && time < 1 ? flyingSparks(x, y, size * 0.84, 9, (time - 0.3) / 0.7, 3) : '')
  );
}

/** Places of the five great stars in a picture of 520 x 200, in a shallow arch. */
export const fiveStars = [0, 1, 2, 3, 4].map((at) => ({ x: 260 + (at - 2) * 96, y: 92 + (at - 2) ** 2 * 9, size: at === 2 ? 104 : 90 }));

/** Five stars land one after the other. */
export const landingStars = (time: number) =>
  fiveStars.map(({ x, y, size }, at) => landingStar(x, y, size, Math.max(0, Math.min(1, (time * 1.02 - at * 0.15) / 0.4)))).join('');

/** Reflections that wander over a panel. Time 1 is time 0 again. */
export function wanderingLight(width: number, height: number, time: number): string {
  const panel = box(10, 26, width - 20, height - 38, 18);
  const sparks = [
    [0.12, 0.2, 0],
    [0.88, 0.28, 0.35],
    [0.78, 0.86, 0.6],
    [0.2, 0.8, 0.8],
  ] as const;
  return (
    sheen(panel, width, height, time * 1.6, 0.35) +
    sparks.map(([x, y, start]) => twinkle(width * x, height * y, 15, Math.max(0, Math.sin(((time + start) % 1) * Math.PI * 2)))).join('')
  );
}

/** Golden dust that rises out of an opened box. Time 1 is time 0 again. */
export function risingDust(width: number, height: number, time: number): string {
  return Array.from({ length: 26 }, (_, at) => {
    const age = (time + at * 0.381966) % 1;
    const sway = Math.sin(age * 5 + at) * 12;
    const x = width / 2 + (((at * 0.618034) % 1) - 0.5) * width * (0.36 + age * 0.5) + sway;
    return twinkle(x, height * (0.94 - age * 0.86), 5 + (at % 4) * 2.6, Math.sin(age * Math.PI));
  }).join('');
}

/** A star lights up: it falls into place white with heat, flashes and leaves rays and sparks. */
export function starFlash(size: number, time: number, starSize: number): string {
  const middle = size / 2;
  const landing = Math.min(1, time / 0.3);
  const radius = (starSize / 2) * (1.9 - 0.9 * slowingDown(landing));
  const heat = landing < 1 ? Math.min(1, 0.3 + landing * 2.5) : fadeOut(time, 0.45);
  const shape = polygon(starPoints(middle, middle + radius * 0.06, radius, radius * 0.55), radius * 0.18);
  return (
    glow(middle, middle, middle * 0.98, swell(time, 0.1, 0.9)) +
    rays(middle, middle, middle * slowingDown(Math.max(0, time - 0.15)), time * 0.6, swell(time, 0.15, 1)) +
    (heat > 0.02 ? `<g opacity="${heat}">${line(shape, tones.sun.base, radius * 0.2)}${area(shape, '#ffffff')}</g>` : '') +
    (time > 0.25 ? flyingSparks(middle, middle, middle * 0.88, 9, (time - 0.25) / 0.75, 3) : '')
  );
}
