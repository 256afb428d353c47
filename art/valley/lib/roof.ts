import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';
import { onShadyWall, onSunnyWall, pathThrough, type Spot, toPicture } from './projection';
import { post } from './round';
import { type Surface, stone, tiles } from './surfaces';
import type { Block } from './walls';

const short = (value: number) => Number(value.toFixed(2));

export interface Roof {
  shape: 'gable' | 'hip' | 'mansard' | 'flat';
  rise: number;
  ridge?: 'a' | 'b'; // the ground line that the ridge follows
  cover?: Surface;
  trim?: string; // colour of the boards along the edges
  overhang?: number;
  into?: number; // how far the ridge runs on into a house that stands behind (see meet)
}

/** A sloping roof plane: its lower edge runs along a ground line, its upper edge may be shorter. */
interface Plane {
  eave: [Spot, Spot];
  ridge: [Spot, Spot];
  light: number; // above 0 sunlit, below 0 shaded
}

const length = (from: Spot, to: Spot) => Math.abs(to.a - from.a) + Math.abs(to.b - from.b);

/** Planes that lean away from us show their back; those are not drawn. */
function isVisible({ eave: [left, right], ridge: [top] }: Plane): boolean {
  const [from, to, up] = [toPicture(left), toPicture(right), toPicture(top)];
  return (to.x - from.x) * (up.y - from.y) - (to.y - from.y) * (up.x - from.x) < -1;
}

/**
 * Lays a flat cover on a plane: x runs along the eave, y down the slope. Places along the eave are told
 * by their distance from its left end; a ridge may begin before it, where a wing runs into another roof.
 */
function roofPlane(plane: Plane, cover: Surface, seed: number): string {
  if (!isVisible(plane)) return '';
  const {
    eave: [left, right],
    ridge: [top, topRight],
    light,
  } = plane;
  const width = length(left, right);
  const along = { a: (right.a - left.a) / width, b: (right.b - left.b) / width };
  const placeOf = (spot: Spot) => (spot.a - left.a) * along.a + (spot.b - left.b) * along.b;
  const [ridgeStart, ridgeEnd] = [placeOf(top), placeOf(topRight)];
  const start = Math.min(0, ridgeStart);
  const full = Math.max(width, ridgeEnd) - start;
  const below = (place: number): Spot => ({ a: left.a + along.a * place, b: left.b + along.b * place, h: left.h ?? 0 });
  const foot = below(ridgeStart);
  const height = Math.hypot(length(foot, top), (top.h ?? 0) - (foot.h ?? 0));
  const eaveCorner = toPicture(below(start));
  const [ridgeFoot, ridgeTop, step] = [toPicture(foot), toPicture(top), toPicture({ ...along, h: 0 })];
  const down = { x: (ridgeFoot.x - ridgeTop.x) / height, y: (ridgeFoot.y - ridgeTop.y) / height };
  const matrix = [step.x, step.y, down.x, down.y, eaveCorner.x - down.x * height, eaveCorner.y - down.y * height].map(short).join(' ');
  const [clip, glow] = [id('r'), id('r')];
  const outline = `M${short(-start)} ${short(height)}L${short(ridgeStart - start)} 0H${short(ridgeEnd - start)}L${short(width - start)} ${short(height)}z`;
  const tint = light >= 0 ? palette.goldLight : palette.night;
  return `<clipPath id="${clip}"><path d="${outline}"/></clipPath><linearGradient id="${glow}" x2="0.25" y2="1"><stop offset="0" stop-color="${tint}" stop-opacity="${Math.abs(light)}"/><stop offset="1" stop-color="${tint}" stop-opacity="${Math.abs(light) * (light >= 0 ? 0.1 : 0.75)}"/></linearGradient>
<g transform="matrix(${matrix})"><g clip-path="url(#${clip})">${cover(full, height, random(seed))}<path d="${outline}" fill="url(#${glow})"/></g></g>`;
}

const line = (spots: readonly Spot[], colour: string, width: number, extra = '') =>
  `<path d="${pathThrough(spots).slice(0, -1)}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`;

/** The boards along the edges of a roof: a dark underside, the board, and its lit rim. */
const edgeBoards = (spots: readonly Spot[], trim: string) =>
  `<g transform="translate(0 2)">${line(spots, shaded(trim, 0.5), 3.4)}</g>${line(spots, trim, 3)}<g transform="translate(0 -1)">${line(spots, sunlit(trim, 0.5), 0.9)}</g>`;

export function roof(block: Block, look: Roof, seed: number): string {
  if (look.shape === 'flat') return flatRoof(block, look, seed);
  if (look.shape === 'mansard') return mansardRoof(block, look, seed);
  return look.shape === 'hip' ? hipRoof(block, look, seed) : gableRoof(block, look, seed);
}

export function gableRoof(
  { a, b, w, d, h, base = 0 }: Block,
  { rise, ridge = 'a', cover = tiles(), trim = colours.white, overhang = 6, into }: Roof,
  seed: number,
): string {
  const alongA = ridge === 'a';
  const half = (alongA ? d : w) / 2;
  const drop = (overhang * rise) / half;
  /** Ridge and eaves are told by their place along the ridge and across it. */
  const at = (along: number, across: number, height: number): Spot =>
    alongA ? { a: a + along, b: b + across, h: height } : { a: a + across, b: b + along, h: height };
  const [start, end] = [into === undefined ? -overhang : 0, (alongA ? w : d) + overhang];
  const [low, high] = [base + h - drop, base + h + rise];
  const top = [at(start - (into ?? 0), half, high), at(end, half, high)] as const;
  const near = [at(start, half * 2 + overhang, low), at(end, half * 2 + overhang, low)] as const;
  const far = [at(start, -overhang, low), at(end, -overhang, low)] as const;
  const nearPlane: Plane = alongA
    ? { eave: [near[0], near[1]], ridge: [top[0], top[1]], light: 0.34 }
    : { eave: [near[1], near[0]], ridge: [top[1], top[0]], light: -0.3 };
  const farPlane: Plane = alongA
    ? { eave: [far[1], far[0]], ridge: [top[1], top[0]], light: -0.12 }
    : { eave: [far[0], far[1]], ridge: [top[0], top[1]], light: 0.45 };
  return [
    roofPlane(farPlane, cover, seed + 1),
    roofPlane(nearPlane, cover, seed + 2),
    edgeBoards([near[0], near[1]], trim),
    edgeBoards([far[1], top[1], near[1]], trim),
    line(top, sunlit(trim, 0.1), 3.2),
    line(top, palette.night, 3.2, 'opacity="0.15" stroke-dasharray="0.5 6"'),
  ].join('');
}

/** How far the ridge of a wing runs into the roof behind it, when both have their eaves at the same height. */
export const meet = (wing: Roof, behind: Roof, depthBehind: number) => (wing.rise / behind.rise) * (depthBehind / 2);

function hipRoof(
  { a, b, w, d, h, base = 0 }: Block,
  { rise, cover = tiles(), trim = colours.white, overhang = 6 }: Roof,
  seed: number,
): string {
  const reach = Math.min(w, d) / 2 + overhang;
  const drop = (overhang * rise) / (reach - overhang);
  const [low, high] = [base + h - drop, base + h + rise];
  const corner = (back: boolean, left: boolean): Spot => ({
    a: left ? a - overhang : a + w + overhang,
    b: back ? b - overhang : b + d + overhang,
    h: low,
  });
  const [back, left, front, right] = [corner(true, true), corner(false, true), corner(false, false), corner(true, false)];
  const first: Spot = { a: a - overhang + reach, b: b - overhang + reach, h: high };
  const last: Spot = { a: a + w + overhang - reach, b: b + d + overhang - reach, h: high };
  const planes: Plane[] = [
    { eave: [back, left], ridge: [first, { ...first, b: last.b }], light: 0.45 },
    { eave: [right, back], ridge: [{ ...first, a: last.a }, first], light: -0.12 },
    { eave: [left, front], ridge: [{ ...first, b: last.b }, last], light: 0.34 },
    { eave: [front, right], ridge: [last, { ...last, b: first.b }], light: -0.3 },
  ];
  return [
    ...planes.map((plane, i) => roofPlane(plane, cover, seed + i)),
    edgeBoards([left, front, right], trim),
    line([left, first, last, front], sunlit(trim, 0.1), 2.6),
    line([last, right], shaded(trim, 0.12), 2.6),
  ].join('');
}

/** How far the steep part of a mansard roof leans back, and how much of its height it takes. */
export const mansard = { lean: 0.28, steep: 0.72 } as const;

/** A steep slope with room for windows under a flatter hip, as grand houses wear it. */
function mansardRoof(
  { a, b, w, d, h, base = 0 }: Block,
  { rise, cover = tiles(), trim = colours.white, overhang = 3 }: Roof,
  seed: number,
): string {
  const steep = rise * mansard.steep;
  const inset = steep * mansard.lean;
  const rim = (out: number, height: number): [Spot, Spot, Spot] => [
    { a: a - out, b: b + d + out, h: height },
    { a: a + w + out, b: b + d + out, h: height },
    { a: a + w + out, b: b - out, h: height },
  ];
  const [left, front, right] = rim(overhang, base + h);
  const [upperLeft, upperFront, upperRight] = rim(-inset, base + h + steep);
  const upper: Block = { a: a + inset, b: b + inset, w: w - 2 * inset, d: d - 2 * inset, h: 0, base: base + h + steep };
  return [
    roofPlane({ eave: [left, front], ridge: [upperLeft, upperFront], light: 0.34 }, cover, seed),
    roofPlane({ eave: [front, right], ridge: [upperFront, upperRight], light: -0.3 }, cover, seed + 1),
    line([front, upperFront], sunlit(trim, 0.1), 2.6),
    edgeBoards([left, front, right], trim),
    hipRoof(upper, { shape: 'hip', rise: rise - steep, cover, trim, overhang: 1.5 }, seed + 2),
  ].join('');
}

function flatRoof({ a, b, w, d, h, base = 0 }: Block, { cover = stone(), trim = colours.white, overhang = 3 }: Roof, seed: number): string {
  const top = base + h;
  const spots: Spot[] = [
    { a: a - overhang, b: b - overhang },
    { a: a + w + overhang, b: b - overhang },
    { a: a + w + overhang, b: b + d + overhang },
    { a: a - overhang, b: b + d + overhang },
  ].map((spot) => ({ ...spot, h: top }));
  const [back, right, front, left] = spots as [Spot, Spot, Spot, Spot];
  const plane: Plane = { eave: [left, front], ridge: [back, right], light: 0.2 };
  return roofPlane(plane, cover, seed) + edgeBoards([left, back, right], trim) + edgeBoards([left, front, right], trim);
}

interface Canopy {
  side: 'sunny' | 'shady'; // the wall it hangs on
  rise: number; // how much higher it is at the wall
  cover: Surface;
  seed?: number;
  scallops?: readonly string[]; // colours of the cloth that hangs from its edge
  posts?: string; // colour of the posts, for a porch
}

/** A roof that leans on a wall and slopes outwards: an awning, or with posts a porch. The block tells the room under it. */
export function canopy(block: Block, { side, rise, cover, seed = 1, scallops, posts }: Canopy): string {
  const { a, b, w, d, h, base = 0 } = block;
  const sunny = side === 'sunny';
  const [low, high] = [base + h, base + h + rise];
  const outer: [Spot, Spot] = sunny
    ? [
        { a, b: b + d, h: low },
        { a: a + w, b: b + d, h: low },
      ]
    : [
        { a: a + w, b: b + d, h: low },
        { a: a + w, b, h: low },
      ];
  const inner: [Spot, Spot] = sunny
    ? [
        { a, b, h: high },
        { a: a + w, b, h: high },
      ]
    : [
        { a, b: b + d, h: high },
        { a, b, h: high },
      ];
  const legs = posts ? outer.map((spot) => post({ ...spot, h: base }, h, 3.4, posts)).join('') : '';
  const end = sunny ? [outer[1], inner[1]] : [outer[0], inner[0]];
  const gap = `<path d="${pathThrough([...end, { ...end[1]!, h: low }])}" fill="${palette.night}" opacity="0.35"/>`;
  return (
    legs +
    gap +
    roofPlane({ eave: outer, ridge: inner, light: sunny ? 0.25 : -0.22 }, cover, seed) +
    (scallops ? scalloped(outer[0], sunny, sunny ? w : d, scallops) : edgeBoards(outer, colours.white))
  );
}

function scalloped(from: Spot, sunny: boolean, width: number, cloth: readonly string[]): string {
  const size = 6;
  const count = Math.round(width / size);
  const art = Array.from({ length: count }, (_, i) => {
    const colour = cloth[i % cloth.length]!;
    const step = width / count;
    return `<path d="M${short(i * step)} 0v3.5a${short(step / 2)} 3 0 0 0 ${short(step)} 0v-3.5z" fill="${sunny ? colour : shaded(colour, 0.2)}"/>`;
  }).join('');
  return sunny ? onSunnyWall(from, art) : onShadyWall(from, art);
}
