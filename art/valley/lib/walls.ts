import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { pathThrough, type Spot } from './projection';
import { type Surface, stone } from './surfaces';

/** A box on the ground: its back corner, its length along both ground lines, its height. */
export interface Block {
  a: number;
  b: number;
  w: number; // along a
  d: number; // along b
  h: number;
  base?: number; // height at which it stands
}

export interface WallLook {
  walls: Surface;
  seed: number;
  plinth?: Surface | null; // the stones at the foot of the walls
  eaves?: boolean; // false when nothing overhangs the walls
}

/** The soft shade that a block drops to the lower right. */
export function blockShadow({ a, b, w, d, h }: Block, length = h * 0.45): string {
  const spots: Spot[] = [
    { a, b },
    { a: a + w, b },
    { a: a + w + length, b: b + length * 0.1 },
    { a: a + w + length, b: b + d + length * 0.1 },
    { a: a + w, b: b + d },
    { a, b: b + d },
  ];
  return `<path d="${pathThrough(spots)}" fill="#1c2b2c" opacity="0.34" stroke="#1c2b2c" stroke-width="3" stroke-linejoin="round" stroke-opacity="0.35"/>`;
}

/** One wall as seen from the front, with its floor at y = 0; above 0, `gable` is the height of the triangle under a roof. */
export function wall(
  width: number,
  height: number,
  gable: number,
  { walls, seed, plinth = stone(), eaves: overhung = true }: WallLook,
  art: string,
  shady: boolean,
): string {
  const chance = random(seed + (shady ? 50 : 0));
  const [clip, light] = [id('w'), id('w')];
  const outline = `M0 0V${-height}${gable ? `L${width / 2} ${-height - gable}L${width} ${-height}` : `H${width}`}V0z`;
  const eaves = `M0 ${-height}${gable ? `L${width / 2} ${-height - gable}L${width} ${-height}` : `H${width}`}`;
  const shade = shady
    ? `<stop offset="0" stop-color="${palette.night}" stop-opacity="0.36"/><stop offset="1" stop-color="${palette.night}" stop-opacity="0.24"/>`
    : `<stop offset="0" stop-color="${palette.goldLight}" stop-opacity="0.22"/><stop offset="1" stop-color="${palette.wood}" stop-opacity="0.12"/>`;
  return `<clipPath id="${clip}"><path d="${outline}"/></clipPath><linearGradient id="${light}" x2="0.3" y2="1">${shade}</linearGradient>
<g clip-path="url(#${clip})"><g transform="translate(0 ${-height - gable})">${walls(width, height + gable, chance)}</g>
${plinth ? `<g transform="translate(0 -5)">${plinth(width, 6, chance)}</g>` : ''}${art}
<path d="${outline}" fill="url(#${light})"/>${overhung ? eaveShade(eaves) : ''}</g>`;
}

const eaveShade = (eaves: string) =>
  [15, 8].map((width) => `<path d="${eaves}" fill="none" stroke="${palette.night}" stroke-width="${width}" opacity="0.18"/>`).join('');
