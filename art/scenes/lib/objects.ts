import { mix } from '../../kit/colour';
import { area, slant } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { clipped, noto } from '../../kit/svg';
import { dab, fill, line, oval, pen, times } from './brush';
import { darker, lighter } from './colour';
import { blend, shaped } from './shading';

/** Art for things to find, each in a box of 128 by 128. Rims and shadows are added when a thing is placed. */

/**
 * An object of the Noto set, its screen colours calmed towards the wood tones of the scenes.
 * A few pictures carry stray scraps far outside their box; they would upset the filters.
 */
export function object(name: string, calm = 0.12): string {
  const outside = (value: string) => Number(value) < -10 || Number(value) > 138;
  const art = noto(name, { x: 64, y: 64, size: 128 }).replace(
    /<path[^>]* d="[Mm](-?[\d.]+)[ ,]?(-?[\d.]+)[^>]*\/>/g,
    (path, x: string, y: string) => (outside(x) || outside(y) ? '' : path),
  );
  return tinted(art, palette.woodLight, calm);
}

const long = (colour: string) =>
  colour.length === 4 ? `#${[...colour.slice(1)].map((digit) => digit + digit).join('')}` : colour.toLowerCase();

/** Pulls all colours of some art towards one colour: to hide it among things of that colour, or to calm a loud one. */
export const tinted = (art: string, colour: string, share = 0.3) =>
  art.replace(/#[0-9a-fA-F]{6}\b|#[0-9a-fA-F]{3}\b/g, (found) => mix(long(found), colour, share));

const shaded = (path: string, colour: string, depth = 0.28) => {
  return blend(path, lighter(colour, depth), darker(colour, depth), 'right');
};

export const wateringCan = (colour: string = palette.teal) =>
  line('M84 46C112 30 124 60 100 84', darker(colour, 0.3), 8) +
  line('M52 46C56 16 88 16 90 46', darker(colour, 0.2), 7) +
  shaded('M48 74L18 40L28 34L56 60Z', colour) +
  shaded('M10 44L30 24L36 32L18 50Z', lighter(colour, 0.15)) +
  shaded('M46 48H96L100 106Q72 116 44 106Z', colour) +
  fill('M46 48Q71 38 96 48Q71 58 46 48Z', darker(colour, 0.5)) +
  line('M45 64Q72 72 97 64M44 96Q72 106 99 96', lighter(colour, 0.45), 3, 0.8);

export function pumpkin(colour = '#e58a2c'): string {
  const rib = (x: number, width: number, tone: string) =>
    shaded(`M${x} 44C${x - width} 40 ${x - width} 112 ${x} 108C${x + width} 112 ${x + width} 40 ${x} 44Z`, tone, 0.2);
  return (
    rib(34, 30, darker(colour, 0.16)) +
    rib(94, 30, darker(colour, 0.2)) +
    rib(48, 28, colour) +
    rib(80, 28, darker(colour, 0.06)) +
    rib(64, 22, lighter(colour, 0.12)) +
    shaded('M58 46Q62 30 52 22L64 18Q72 32 72 46Q64 52 58 46Z', palette.leafDark)
  );
}

export const lantern = (colour: string = palette.tealDark) =>
  line('M36 40C36 6 92 6 92 40', darker(colour, 0.2), 5) +
  shaded('M48 34H80L88 50H40Z', colour) +
  fill('M42 52H86Q94 76 84 98H44Q34 76 42 52Z', '#ffe9a8') +
  fill('M64 60C52 78 56 92 64 94C72 92 76 78 64 60Z', '#f28a2e') +
  fill('M64 72C58 82 60 92 64 92C68 92 70 82 64 72Z', '#fff6c8') +
  line('M42 52Q34 76 44 98M86 52Q94 76 84 98M38 74H90', darker(colour, 0.1), 4) +
  shaded('M40 98H88L92 114H36Z', colour) +
  shaded('M54 24H74V34H54Z', colour);

export const horseshoe = (colour: string = palette.stoneDark) =>
  line('M30 106C8 44 38 18 64 18C90 18 120 44 98 106', colour, 19) +
  line('M30 104C10 46 38 20 64 20C90 20 118 46 98 104', lighter(colour, 0.25), 5, 0.7) +
  fill(
    [
      [25, 84],
      [24, 58],
      [38, 34],
      [64, 20],
      [90, 34],
      [104, 58],
      [103, 84],
    ]
      .map(([x, y]) => dab(x!, y!, 7, 1.2, 0.5))
      .join(''),
    darker(colour, 0.7),
  );

/** A globe on its stand. */
export const globe = () =>
  shaded('M40 112Q64 102 88 112L92 120H36Z', palette.wood) +
  line('M64 100V112', palette.goldDark, 7) +
  line('M92 18A50 50 0 1 1 34 92', palette.goldDark, 6) +
  noto('globe-showing-europe-africa', { x: 62, y: 54, size: 84, rotation: 14 });

/** A feather with its splits, light at the quill and coloured towards the tip. */
export const feather = (colour = '#4f8fc0') => {
  const vane =
    'M40 92C30 86 28 74 34 62L44 64L38 54C44 42 54 32 64 26L70 34L71 21C88 10 108 4 124 2C126 18 122 34 112 48L100 46L107 55C100 64 92 71 82 77L74 71L77 81C66 88 52 94 40 92Z';
  const barbs = times(12, (index) => {
    const [x, y] = [44 + index * 6.2, 84 - index * 6.6];
    return pen`M${x} ${y}q-4 -10 2 -26M${x} ${y}q12 3 26 -2`;
  });
  return (
    line('M4 126C20 108 40 88 60 66', palette.woodLight, 6) +
    area(vane, slant('#fff6e3', lighter(colour, 0.3), darker(colour, 0.2))) +
    clipped(vane, fill('M20 100L40 40L60 60L84 84Z', '#fff6e3', 0.75) + line(barbs, darker(colour, 0.4), 1.8, 0.7)) +
    line('M6 124C32 94 74 46 118 8', '#fff6e3', 4)
  );
};

/** A ringed snake, wound like an S. */
export const snake = (colour: string = palette.leaf) => {
  const body = 'M88 24C62 4 26 22 40 46C52 64 96 58 98 82C100 106 46 84 32 104C24 118 52 126 72 120';
  return (
    line('M104 32L118 40M118 40L126 38M118 40L122 47', palette.ruby, 3) +
    line('M72 120C90 116 102 116 114 108', darker(colour, 0.35), 7) +
    line('M72 120Q84 117 94 116', darker(colour, 0.35), 14) +
    line('M72 120Q84 117 94 116', colour, 9) +
    line(body, darker(colour, 0.35), 21) +
    line(body, colour, 16) +
    `<path d="${body}" fill="none" stroke="${palette.goldLight}" stroke-width="9" stroke-dasharray="5 11"/>` +
    shaped('M72 8C88 2 112 14 112 28C112 42 90 42 78 34C68 28 62 14 72 8Z', lighter(colour, 0.1)) +
    fill(oval(90, 18, 11), palette.cream) +
    fill(oval(92, 18, 5.6), palette.ink)
  );
};
