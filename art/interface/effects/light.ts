import { area, fading, line } from '../../kit/paint';
import { numbers, random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { goldShine, tones } from '../paint';
import { box, circle, spark } from '../shapes';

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

/** A streak of light that crosses a shape from the left to the right; the picture's size tells its way. */
export function sheen(path: string, width: number, height: number, time: number, strength = 0.65): string {
  if (time <= 0 || time >= 1) return '';
  const x = -height + (width + 2 * height) * time;
  const streak = (at: number, thick: number) => `M${at},0h${thick}L${at + thick - height * 0.5},${height}h${-thick}Z`;
  return clipped(
    path,
    area(
      streak(x, height * 0.42) + streak(x + height * 0.55, height * 0.12),
      '#ffffff',
      `opacity="${strength}" filter="blur(${height * 0.03}px)"`,
    ),
  );
}

/** Paper snippets of many colours that burst out of a point, turn over and sink. */
export function confetti(x: number, y: number, reach: number, count: number, time: number, seed: number): string {
  const chance = random(seed);
  const colours = [tones.ruby.base, tones.sun.base, tones.teal.light, tones.blue.light, tones.leaf.light, tones.rosy.base];
  return Array.from({ length: count }, () => {
    const angle = -Math.PI / 2 + chance.between(-1.25, 1.25);
    const [far, turn, spin, size] = [
      chance.between(0.35, 1),
      chance.between(0, 6),
      chance.between(6, 16),
      chance.between(0.022, 0.045) * reach,
    ];
    const colour = chance.pick(colours);
    const distance = reach * far * slowingDown(Math.min(1, time * 1.6));
    const strength = Math.min(1, time * 12) * fadeOut(time, 0.7);
    if (strength < 0.02) return '';
    const place = `translate(${x + Math.cos(angle) * distance} ${y + Math.sin(angle) * distance + reach * 0.75 * time ** 2}) rotate(${turn * 57 + time * 300}) scale(1 ${Math.cos(turn + time * spin).toFixed(2)})`;
    return `<g transform="${place}" opacity="${strength}">${area(box(-size, -size * 0.6, size * 2, size * 1.2, 1), colour)}</g>`;
  }).join('');
}

/** Bright sparks at fixed places. */
export const sparkles = (...places: readonly (readonly [x: number, y: number, radius: number])[]) =>
  places.map(([x, y, radius]) => twinkle(x, y, radius, 1)).join('');
