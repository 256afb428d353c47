import { mix } from '../kit/colour';
import { area, fading, line } from '../kit/paint';
import { palette } from '../kit/palette';
import { numbers } from '../kit/random';
import { butterfly } from './goods';
import { goldShine, tones } from './paint';
import { circle, polygon, spark, starPoints } from './shapes';

/** Effects of light, one drawing per moment. Time runs from 0 to 1; an animated effect fills a square of the given size. */

const slowingDown = (time: number) => 1 - (1 - time) ** 3;
/** 0 outside a span of time, rising to 1 and falling back to 0 within it. */
const swell = (time: number, from: number, to: number) =>
  time <= from || time >= to ? 0 : Math.sin(((time - from) / (to - from)) * Math.PI);
const fadeOut = (time: number, from: number) => (time < from ? 1 : Math.max(0, 1 - (time - from) / (1 - from)));

/** Warm light: golden at its edge, white in its middle. */
export const glow = (x: number, y: number, radius: number, strength: number) =>
  radius > 0.5 && strength > 0.01
    ? area(circle(x, y, radius), fading(tones.sun.base, 0.1, strength * 0.8)) +
      area(circle(x, y, radius * 0.6), fading('#ffffff', 0.2, strength))
    : '';

/** A bright spark with a soft light around it. */
const twinkle = (x: number, y: number, radius: number, strength: number) =>
  strength < 0.02
    ? ''
    : `<g opacity="${strength}">${area(circle(x, y, radius * 1.1), fading(tones.sun.base, 0.2, 0.8))}${area(spark(x, y, radius), '#ffffff')}</g>`;

/** Sparks that fly outwards from the middle, slow down, fall a little and go out. */
function flyingSparks(middle: number, reach: number, count: number, time: number, seed: number): string {
  const random = numbers(seed);
  return Array.from({ length: count }, (_, at) => {
    const angle = ((at + random() * 0.7) / count) * Math.PI * 2;
    const distance = reach * (0.45 + 0.55 * random()) * slowingDown(time);
    const size = reach * (0.09 + 0.15 * random());
    const [goesOut, twinkles] = [0.35 + 0.3 * random(), 0.75 + 0.25 * Math.sin(time * 30 + random() * 6)];
    return twinkle(
      middle + Math.cos(angle) * distance,
      middle + Math.sin(angle) * distance + reach * 0.16 * time ** 2,
      size * twinkles,
      Math.min(1, time * 8) * fadeOut(time, goesOut),
    );
  }).join('');
}

/** A ring of light that runs outwards and thins out. */
function runningRing(middle: number, reach: number, time: number): string {
  const radius = reach * slowingDown(time);
  const strength = fadeOut(time, 0.2);
  if (time <= 0 || strength <= 0) return '';
  return (
    line(
      circle(middle, middle, radius),
      tones.sun.base,
      reach * 0.2 * strength,
      `opacity="${strength * 0.55}" filter="blur(${reach * 0.03}px)"`,
    ) + line(circle(middle, middle, radius), goldShine, reach * 0.07 * strength, `opacity="${strength}"`)
  );
}

/** An object is found: a flash, a golden ring and sparks. */
export function foundBurst(size: number, time: number): string {
  const middle = size / 2;
  return (
    glow(middle, middle, middle * (0.5 + 0.5 * slowingDown(time)), swell(time, -0.25, 0.6)) +
    runningRing(middle, middle * 0.68, time) +
    flyingSparks(middle, middle * 0.88, 16, time, 7)
  );
}

/** Rays of light around a point, wide and narrow in turn, fading outwards. */
export function rays(x: number, y: number, reach: number, turn: number, strength: number, colour = goldShine): string {
  const count = 12;
  const beams = Array.from({ length: count }, (_, at) => {
    const angle = (at / count) * Math.PI * 2 + turn;
    const spread = (at % 2 ? 0.5 : 1) / count;
    const end = (offset: number) => `${x + Math.cos(angle + offset) * reach},${y + Math.sin(angle + offset) * reach}`;
    return `M${x},${y}L${end(-spread)}L${end(spread)}Z`;
  });
  return strength < 0.02 ? '' : area(beams.join(''), fading(colour, 0.15, strength));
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
    (time > 0.25 ? flyingSparks(middle, middle * 0.88, 9, (time - 0.25) / 0.75, 3) : '')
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
