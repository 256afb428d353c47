import { mix } from '../kit/colour';
import { area, round } from '../kit/paint';
import { palette } from '../kit/palette';
import { clipped } from '../kit/svg';
import type { Icon } from './icons/icon';
import { goldLine } from './materials';
import { lifted, type Tone, tones } from './paint';
import { circle } from './shapes';

interface Medallion {
  x: number;
  y: number;
  radius: number;
  /** What is in it: a portrait, an object, an icon. It is cut off at the ring. */
  picture: Icon;
  /** Size of the picture, as a share of the medallion's width. */
  share?: number;
  tone?: Tone;
}

/** A round picture in a golden ring: portraits, found clues, the speaker of a bubble. */
export function medallion({ x, y, radius, picture, share = 0.72, tone = tones.water }: Medallion): string {
  const disc = circle(x, y, radius);
  return (
    lifted(area(circle(x, y, radius * 1.07), tones.gold.edge), 3) +
    area(disc, round(palette.cream, mix(tone.light, palette.cream, 0.4), mix(tone.light, tone.base, 0.4))) +
    clipped(disc, picture({ x, y, size: radius * 2 * share })) +
    goldLine(disc, Math.max(2.5, radius * 0.09))
  );
}
