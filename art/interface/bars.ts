import { mix } from '../kit/colour';
import { area, down, line, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import type { Icon } from './icons/icon';
import { goldLine, paper, planks, sunken } from './materials';
import { lifted, type Tone, tones, volume } from './paint';
import { box } from './shapes';

/** Counters, bars and the small plates that carry a number. */

/** A light capsule with a golden rim, the body of every counter. */
export function capsule(x: number, y: number, width: number, height: number): string {
  const outline = box(x, y, width, height, height / 2);
  return (
    lifted(line(outline, tones.gold.edge, 5), 3) +
    paper(outline) +
    goldLine(outline, 3) +
    area(box(x + 8, y + 4, width - 16, height * 0.3, height * 0.15), '#ffffff', 'opacity="0.45"')
  );
}

/** A counter for the top bar: a capsule with its icon on the left end and free room for the number. */
export const counter = (width: number, height: number, icon: Icon) =>
  capsule(height * 0.4, height * 0.16, width - height * 0.4 - 8, height * 0.64) +
  icon({ x: height * 0.48, y: height * 0.48, size: height * 0.94 });

/** An empty dark groove for a bar. */
export function groove(x: number, y: number, width: number, height: number): string {
  const outline = box(x, y, width, height, height / 2);
  return (
    line(outline, mix(palette.woodLight, palette.goldLight, 0.4), 3) +
    area(outline, down(palette.woodDark, palette.wood)) +
    sunken(outline, height * 0.16, 0.9)
  );
}

/** The filling of a bar. It is the same along its whole length, so it may be stretched or cut. */
export function filling(width: number, height: number, tone: Tone): string {
  const outline = box(0, 0, width, height, height / 2);
  const shine = box(height * 0.3, height * 0.14, width - height * 0.6, height * 0.26, height * 0.13);
  return (
    area(outline, down(tone.light, tone.base, mix(tone.base, tone.dark, 0.7))) +
    line(box(1, 1, width - 2, height - 2, height / 2), tone.dark, 2, 'opacity="0.6"') +
    area(shine, '#ffffff', 'opacity="0.5"')
  );
}

/** The capsule of the energy bar: its bolt on the left, an empty groove of the size of the filling. */
export const energyCapsule = (width: number, height: number, icon: Icon) =>
  capsule(20, 5, width - 29, height - 14) +
  groove(width / 2 - 94, height / 2 - 14, 206, 28) +
  icon({ x: 25, y: height * 0.49, size: height * 0.96 });

/** The same capsule in its golden look for free plays; light text stands in its dark middle. */
export function goldenCapsule(width: number, height: number, icon: Icon): string {
  const outline = box(20, 7, width - 30, height - 16, height);
  const { sun, gold } = tones;
  return (
    `<g filter="drop-shadow(0px 0px 2px ${sun.base})">${line(outline, gold.edge, 5)}</g>` +
    area(outline, slant(gold.base, gold.dark, mix(gold.dark, gold.edge, 0.6))) +
    volume(outline, sun.light, gold.edge, 5) +
    goldLine(outline, 3) +
    icon({ x: 27, y: height * 0.48, size: height })
  );
}

/** A small dark wooden plate with a golden rim for light text. */
export function woodPlate(width: number, height: number, radius = height * 0.3): string {
  const outline = box(5, 4, width - 11, height - 11, radius);
  return (
    lifted(area(outline, tones.wood.edge), 3) + planks(outline, 'right', tones.wood) + sunken(outline, 3, 0.6) + goldLine(outline, 2.4)
  );
}

/** The red disc that says how many new things wait. */
export function badge(size: number): string {
  const outline = box(3, 3, size - 6, size - 6, size);
  const { ruby } = tones;
  return (
    lifted(area(outline, palette.cream), 1.5) +
    area(box(5, 5, size - 10, size - 10, size), slant(ruby.light, ruby.base, ruby.dark)) +
    volume(outline, ruby.light, ruby.edge, 2, 0.4)
  );
}
