import { mix } from '../kit/colour';
import { noise } from '../kit/noise';
import { area, line, type Paint, slant } from '../kit/paint';
import { palette } from '../kit/palette';
import { extentOf } from '../kit/render';
import { clipped, id } from '../kit/svg';
import { goldShine, softLine, type Tone, tones, volume } from './paint';
import { box } from './shapes';

/** Paper, wood and metal: the surfaces that everything in the interface is made of. */

/** Fine marks of one colour scattered over a shape. The two numbers set how close they lie across and down. */
function marks(path: string, colour: string, frequency: [number, number], strength: number, seed: number, octaves = 3): string {
  const key = id('m');
  const [red, green, blue] = [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16) / 255);
  const { x, y, width, height } = extentOf({ width: 1, height: 1, body: `<path d="${path}"/>` })!;
  const frame = { x: Math.floor(x), y: Math.floor(y), width: Math.ceil(width) + 1, height: Math.ceil(height) + 1 };
  // The noise lies around one half; only its upper part becomes a mark.
  const paint = `0 0 0 0 ${red} 0 0 0 0 ${green} 0 0 0 0 ${blue} ${strength * 4} 0 0 0 ${-strength * 1.8}`;
  // A pattern, because a filter takes the renderer three times as long. Its contents count from its corner.
  return (
    `<pattern id="${key}" patternUnits="userSpaceOnUse" x="${frame.x}" y="${frame.y}" width="${frame.width}" height="${frame.height}">` +
    `<g transform="translate(${-frame.x} ${-frame.y})"><image ${noise(frame, { frequency, octaves, seed, paint })}/></g></pattern>` +
    `<path d="${path}" fill="url(#${key})"/>`
  );
}

/** Old paper: light in the middle, toned at the edges, with faint stains. */
export function paper(path: string, seed = 1): string {
  const key = id('p');
  const sheet: Paint = {
    def: `<radialGradient id="${key}" cx="0.46" cy="0.42" r="0.75"><stop offset="0" stop-color="${palette.cream}"/><stop offset="0.6" stop-color="${palette.paper}"/><stop offset="1" stop-color="${palette.paperEdge}"/></radialGradient>`,
    fill: `url(#${key})`,
  };
  return area(path, sheet) + marks(path, palette.woodLight, [0.006, 0.009], 0.13, seed);
}

/** Wood with its grain running to the right or down. */
export function planks(path: string, grain: 'right' | 'down', tone: Tone = tones.oak, seed = 1): string {
  const turned = (low: number, high: number): [number, number] => (grain === 'right' ? [low, high] : [high, low]);
  return (
    area(path, slant(tone.light, tone.base, mix(tone.base, tone.dark, 0.7))) +
    marks(path, tone.dark, turned(0.007, 0.12), 0.9, seed) +
    marks(path, tone.light, turned(0.012, 0.3), 0.5, seed + 7)
  );
}

/** Leather with its pores and worn places. */
export const leather = (path: string, tone: Tone, seed = 1): string =>
  area(path, slant(mix(tone.light, tone.base, 0.6), tone.base, tone.dark)) +
  marks(path, tone.edge, [0.35, 0.4], 0.24, seed) +
  marks(path, tone.light, [0.02, 0.03], 0.16, seed + 3);

/** A moulding of polished gold along a path. */
export function goldLine(path: string, width: number): string {
  const { light, base, dark, edge } = tones.gold;
  return (
    line(path, edge, width + 2) +
    line(path, slant(light, base, dark, base, light, base, dark), width) +
    line(path, goldShine, width * 0.22, `transform="translate(${-width * 0.14} ${-width * 0.18})" opacity="0.85"`)
  );
}

/** The shadow that a frame throws onto what lies inside it. */
export const sunken = (path: string, depth: number, strength = 0.45) =>
  clipped(
    path,
    `<g transform="translate(${depth * 0.25} ${depth * 0.4})">${softLine(path, palette.woodDark, depth * 2, depth * 0.5, strength)}</g>`,
  );

/** A frame of four mitred boards around a rectangle. What lies inside is drawn over it. */
export function woodFrame(
  x: number,
  y: number,
  width: number,
  height: number,
  thickness: number,
  radius: number,
  tone: Tone = tones.oak,
): string {
  const outline = box(x, y, width, height, radius);
  const [right, bottom] = [x + width, y + height];
  const t = thickness + radius * 0.3;
  const boards = [
    planks(`M${x},${y}H${right}l${-t},${t}H${x + t}Z`, 'right', tone, 1),
    planks(`M${x},${bottom}H${right}l${-t},${-t}H${x + t}Z`, 'right', tone, 2),
    planks(`M${x},${y}V${bottom}l${t},${-t}V${y + t}Z`, 'down', tone, 3),
    planks(`M${right},${y}V${bottom}l${-t},${-t}V${y + t}Z`, 'down', tone, 4),
  ];
  const mitres = `M${x},${y}l${t},${t}M${right},${y}l${-t},${t}M${x},${bottom}l${t},${-t}M${right},${bottom}l${-t},${-t}`;
  return (
    line(outline, tone.edge, 3) +
    clipped(outline, boards.join('') + line(mitres, tone.edge, 1.5, 'opacity="0.7"')) +
    volume(outline, mix(tone.light, palette.cream, 0.5), tone.edge, thickness * 0.4, 0.8)
  );
}
