import { area, fading, line } from '../kit/paint';
import { numbers } from '../kit/random';
import { goldShine, tones } from './paint';
import { circle, spark } from './shapes';

/** Light in motion: what the effects are put together from. Time runs from 0 to 1. */

export const slowingDown = (time: number) => 1 - (1 - time) ** 3;
/** 0 outside a span of time, rising to 1 and falling back to 0 within it. */
export const swell = (time: number, from: number, to: number) =>
  time <= from || time >= to ? 0 : Math.sin(((time - from) / (to - from)) * Math.PI);
export const fadeOut = (time: number, from: number) => (time < from ? 1 : Math.max(0, 1 - (time - from) / (1 - from)));

/** Warm light: golden at its edge, white in its middle. */
export const glow = (x: number, y: number, radius: number, strength: number) =>
  radius > 0.5 && strength > 0.01
    ? area(circle(x, y, radius), fading(tones.sun.base, 0.1, strength * 0.8)) +
      area(circle(x, y, radius * 0.6), fading('#ffffff', 0.2, strength))
    : '';

/** A bright spark with a soft light around it. */
export const twinkle = (x: number, y: number, radius: number, strength: number) =>
  strength < 0.02
    ? ''
    : `<g opacity="${strength}">${area(circle(x, y, radius * 1.1), fading(tones.sun.base, 0.2, 0.8))}${area(spark(x, y, radius), '#ffffff')}</g>`;

/** Sparks that fly outwards from the middle, slow down, fall a little and go out. */
export function flyingSparks(x: number, y: number, reach: number, count: number, time: number, seed: number): string {
  const random = numbers(seed);
  return Array.from({ length: count }, (_, at) => {
    const angle = ((at + random() * 0.7) / count) * Math.PI * 2;
    const distance = reach * (0.45 + 0.55 * random()) * slowingDown(time);
    const size = reach * (0.09 + 0.15 * random());
    const [goesOut, twinkles] = [0.35 + 0.3 * random(), 0.75 + 0.25 * Math.sin(time * 30 + random() * 6)];
    return twinkle(
      x + Math.cos(angle) * distance,
      y + Math.sin(angle) * distance + reach * 0.16 * time ** 2,
      size * twinkles,
      Math.min(1, time * 8) * fadeOut(time, goesOut),
    );
  }).join('');
}

/** A ring of light that runs outwards and thins out. */
export function runningRing(x: number, y: number, reach: number, time: number): string {
  const radius = reach * slowingDown(time);
  const strength = fadeOut(time, 0.2);
  if (time <= 0 || strength <= 0) return '';
  return (
    line(circle(x, y, radius), tones.sun.base, reach * 0.2 * strength, `opacity="${strength * 0.55}" filter="blur(${reach * 0.03}px)"`) +
    line(circle(x, y, radius), goldShine, reach * 0.07 * strength, `opacity="${strength}"`)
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
