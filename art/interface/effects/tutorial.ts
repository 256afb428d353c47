import { area, fading, line } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { hand } from '../icons/hand';
import { lifted, solid, tones } from '../paint';
import { box, circle, oval, polygon } from '../shapes';

/** What shows the way in a tutorial. */

/** A golden arrow that knocks at its target: its tip swings towards the right edge. Time 1 is time 0 again. */
export function swingingArrow(width: number, height: number, time: number): string {
  const back = 14 * Math.sin(time * Math.PI) ** 2;
  const middle = height / 2;
  const arrow = polygon(
    `92,${middle} 52,${middle - 32} 52,${middle - 14} 12,${middle - 14} 12,${middle + 14} 52,${middle + 14} 52,${middle + 32}`,
    6,
  );
  return lifted(`<g transform="translate(${width - 98 - back} 0)">${solid(arrow, tones.sun, { edge: 3.4, depth: 6 })}</g>`, 3);
}

/** Two fingers spread on the screen and what lies between them grows. Time 1 is time 0 again. */
export function spreadingFingers(width: number, height: number, time: number): string {
  const [x, y] = [width / 2, height / 2 - 12];
  const apart = 14 + 28 * (0.5 - 0.5 * Math.cos(Math.min(1, time * 1.5) * Math.PI));
  const strength = time > 0.85 ? (1 - time) / 0.15 : Math.min(1, 0.15 + time * 8);
  const touch = (side: 1 | -1) => area(circle(x + side * apart, y - side * apart * 0.6, 20), fading(tones.sun.light, 0.25));
  const arrow = (side: 1 | -1) =>
    `<g transform="translate(${x + side * (apart + 24)} ${y - side * (apart + 24) * 0.6}) rotate(${side === 1 ? -31 : 149})">${solid('M-9,-9L9,0L-9,9L-4,0Z', tones.sun, { edge: 2, depth: 2 })}</g>`;
  const finger = (side: 1 | -1) => {
    const at = { x: x + side * (apart + 21), y: y - side * apart * 0.6 + 30 };
    return lifted(hand({ ...at, size: 70, mirror: side === -1 }), 3);
  };
  return `<g opacity="${strength}">${touch(1)}${touch(-1)}${arrow(1)}${arrow(-1)}${finger(1)}${finger(-1)}</g>`;
}

/** A computer mouse with its wheel lit. */
export const mouse = (width: number, height: number) =>
  lifted(
    solid(
      box(10, 12, width - 20, height - 24, width / 2),
      { light: '#ffffff', base: palette.cream, dark: palette.stone, edge: tones.stone.edge },
      { edge: 3, depth: 7 },
    ),
  ) +
  line(`M13,${height * 0.44}H${width - 13}`, tones.stone.base, 2) +
  area(oval(width / 2, height * 0.29, 15, 21), fading(tones.sun.base, 0.3)) +
  solid(box(width / 2 - 5, height * 0.2, 10, 20, 5), tones.sun, { edge: 2, depth: 2 });

/** A glowing frame that draws the eye to a place. */
export const glowingFrame = (width: number, height: number) =>
  `<g filter="blur(5px)">${line(box(14, 14, width - 28, height - 28, 8), tones.sun.base, 12)}</g>` +
  line(box(14, 14, width - 28, height - 28, 8), tones.sun.light, 4);
