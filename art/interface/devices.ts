import { area, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import type { Area } from '../scenes/lib/brush';
import { lifted, solid, type Tone, tones } from './paint';
import { sunnyValley } from './paintings/sunnyValley';
import { box, circle, polygon } from './shapes';

/** Phones, tablets and computers on which the valley is open. */

const shell: Tone = { light: tones.stone.light, base: palette.stoneDark, dark: tones.wood.dark, edge: tones.wood.edge };

function screen({ x, y, width, height }: Area, rim: number): string {
  const view = { x: x + rim, y: y + rim, width: width - 2 * rim, height: height - 2 * rim };
  const glare = polygon(
    `${view.x},${view.y} ${view.x + view.width * 0.5},${view.y} ${view.x + view.width * 0.2},${view.y + view.height} ${view.x},${view.y + view.height}`,
  );
  return (
    solid(box(x, y, width, height, rim * 1.4), shell, { edge: 2, depth: 3 }) + sunnyValley(view) + area(glare, '#ffffff', 'opacity="0.12"')
  );
}

/** A device of any size held upright or across. */
export const tablet = (at: Area) => lifted(screen(at, Math.min(at.width, at.height) * 0.08));

/** A computer with its keyboard towards the viewer; the area is that of its screen. */
export function laptop(at: Area): string {
  const { x, y, width, height } = at;
  const foot = y + height;
  const keyboard = polygon(`${x - 6},${foot} ${x + width + 6},${foot} ${x + width + 26},${foot + 20} ${x - 26},${foot + 20}`, 6);
  return (
    lifted(screen(at, 8)) +
    lifted(solid(keyboard, { ...shell, light: palette.cream, base: palette.stone }, { edge: 2, depth: 3 })) +
    area(
      polygon(`${x + 8},${foot + 4} ${x + width - 8},${foot + 4} ${x + width},${foot + 11} ${x},${foot + 11}`, 2),
      slant(palette.stoneDark, tones.wood.dark),
      'opacity="0.7"',
    )
  );
}

/** A dotted way between two devices, with a heart in its middle. */
export const beads = (...places: readonly (readonly [x: number, y: number])[]) =>
  places.map(([x, y]) => area(circle(x, y, 5), tones.gold.edge) + area(circle(x, y, 3.6), tones.sun.base)).join('');
