import { mix } from '../kit/colour';
import { area, line } from '../kit/paint';
import { palette } from '../kit/palette';
import { butterfly } from './goods';
import { fadeOut, flyingSparks, glow, rays, runningRing, slowingDown, swell } from './light';
import { tones } from './paint';
import { circle, polygon, starPoints } from './shapes';

/** Animated effects, one drawing per moment; each fills a square of the given size. */

/** An object is found: a flash, a golden ring and sparks. */
export function foundBurst(size: number, time: number): string {
  const middle = size / 2;
  return (
    glow(middle, middle, middle * (0.5 + 0.5 * slowingDown(time)), swell(time, -0.25, 0.6)) +
    runningRing(middle, middle, middle * 0.68, time) +
    flyingSparks(middle, middle, middle * 0.88, 16, time, 7)
  );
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

/** Waiting: a butterfly flies around a ring and draws a tail of light. Time 1 is time 0 again. */
export function circlingButterfly(size: number, time: number): string {
  const middle = size / 2;
  const radius = size * 0.29;
  const around = (turn: number): [number, number] => {
    const angle = (time - turn) * Math.PI * 2 - Math.PI / 2;
    return [middle + Math.cos(angle) * radius, middle + Math.sin(angle) * radius];
  };
  const tail = Array.from({ length: 70 }, (_, at) => {
    const age = at / 70;
    return area(
      circle(...around(age * 0.72), size * 0.045 * (1 - age) + 0.6),
      mix('#ffffff', tones.sun.base, Math.min(1, age * 2)),
      `opacity="${(1 - age) ** 1.4}"`,
    );
  });
  const [x, y] = around(0);
  const beat = 0.74 + 0.26 * Math.cos(time * Math.PI * 2 * 4);
  const flight = `translate(${x} ${y}) rotate(${time * 360 + 90}) scale(${beat} 1)`;
  return (
    line(circle(middle, middle, radius), palette.goldLight, size * 0.025, 'opacity="0.35"') +
    tail.reverse().join('') +
    glow(x, y, size * 0.2, 0.8) +
    `<g transform="${flight}">${butterfly({ x: 0, y: 0, size: size * 0.37 })}</g>`
  );
}
