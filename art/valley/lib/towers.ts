import { mix } from '../../kit/colour';
import { across, area } from '../../kit/paint';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped, id } from '../../kit/svg';
import { type Block, solid } from './building';
import { colours, shaded, sunlit } from './colour';
import { windowOn } from './openings';
import { roundness, slope, toPicture } from './projection';
import { ball, drum, type Ring } from './round';
import { flat, plaster, type Surface } from './surfaces';

const short = (value: number) => Number(value.toFixed(1));

/** How wide a round body is, as a share of its foot, at a share of its height. */
type Profile = (share: number) => number;

/** A pointed roof whose sides curve inwards, so that its eaves flare out. */
const hat: Profile = (share) => (1 - share) ** 1.28;
const halfBall: Profile = (share) => Math.sqrt(1 - share * share);

/** The front half of a round body's rim at one height, from its left to its right end. */
function rim(ring: Ring, rise: number, profile: Profile, share: number): string {
  const { x, y } = toPicture({ ...ring, h: (ring.base ?? 0) + rise * share });
  const { rx, ry } = roundness(ring.radius * profile(share));
  return `M${short(x - rx)} ${short(y)}A${short(rx)} ${short(ry)} 0 0 0 ${short(x + rx)} ${short(y)}`;
}

/** A round body of any profile, lit from the left; its seams run round it and `ribs` from foot to top. */
function turned(ring: Ring, rise: number, profile: Profile, colour: string, seams: readonly number[], ribs: number): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx } = roundness(ring.radius);
  const layers = Math.ceil(rise * 1.4);
  const body = Array.from({ length: layers + 1 }, (_, layer) => {
    const [left, right] = [rim(ring, rise, profile, layer / layers), roundness(ring.radius * profile(layer / layers))];
    return `${left}a${short(right.rx)} ${short(right.ry)} 0 0 0 ${short(-2 * right.rx)} 0z`;
  }).join('');
  const meridians = Array.from({ length: ribs }, (_, rib) => {
    const angle = (Math.PI * (rib + 0.5)) / ribs;
    const points = Array.from({ length: 15 }, (_, step) => {
      const { rx: reach, ry: depth } = roundness(ring.radius * profile(step / 14));
      return `${short(x - reach * Math.cos(angle))} ${short(y - (rise * step) / 14 + depth * Math.sin(angle))}`;
    });
    return `M${points.join('L')}`;
  }).join('');
  const key = id('t');
  return `<linearGradient id="${key}" gradientUnits="userSpaceOnUse" x1="${short(x - rx)}" x2="${short(x + rx)}" y1="${short(y - rise * 0.6)}" y2="${short(y)}"><stop offset="0" stop-color="${sunlit(colour, 0.3)}"/><stop offset="0.28" stop-color="${sunlit(colour, 0.36)}"/><stop offset="0.56" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.5)}"/></linearGradient>
<path d="${body}" fill="url(#${key})"/>${clipped(body, `<path d="${seams.map((share) => rim(ring, rise, profile, share)).join('')}" fill="none" stroke="${shaded(colour, 0.45)}" stroke-width="1" opacity="0.5"/><path d="${meridians}" fill="none" stroke="${sunlit(colour, 0.55)}" stroke-width="1.1" opacity="0.55"/>`)}`;
}

/** A round pointed roof with rows of tiles and a golden tip. */
function spire(ring: Ring, rise: number, colour: string): string {
  const rows = Array.from({ length: Math.floor(rise / 6) }, (_, row) => (row * 6 + 3) / rise);
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const underside = `<ellipse cx="${x}" cy="${short(y + 1.6)}" rx="${rx}" ry="${ry}" fill="${shaded(colour, 0.6)}"/>`;
  return `${underside}${turned(ring, rise, hat, colour, rows, 0)}${ball({ ...ring, h: (ring.base ?? 0) + rise }, 2.2, palette.gold)}`;
}

/** Half a ball, for observatories and temples of the sciences. */
export const dome = (ring: Ring, rise: number, colour: string, ribs = 9) => turned(ring, rise, halfBall, colour, [0.02], ribs);

/** The opening of an observatory's dome, from its rim to its top. The angles count as for `onRoundWall`. */
export function domeSlit(ring: Ring, rise: number, from: number, to: number): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const edge = (angle: number) =>
    Array.from({ length: 12 }, (_, step) => {
      const [share, turn] = [0.12 + step * 0.078, (angle * Math.PI) / 180];
      const { rx, ry } = roundness(ring.radius * halfBall(share));
      return `${short(x - rx * Math.cos(turn))} ${short(y - rise * share + ry * Math.sin(turn))}`;
    });
  const outline = `M${[...edge(from), ...edge(to).reverse()].join('L')}z`;
  return `<path d="${outline}" fill="${mix(palette.night, palette.tealDark, 0.3)}" stroke="${palette.gold}" stroke-width="2" stroke-linejoin="round"/>`;
}

/**
 * Hangs flat art on a round wall. The angle runs from 0, the left end of what is seen, over 90 in front to 180;
 * the art is drawn as for other walls, with x = 0 as its middle.
 */
export function onRoundWall(ring: Ring, angle: number, art: string): string {
  const turn = (angle * Math.PI) / 180;
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const [across, down] = [Math.sin(turn), slope * Math.cos(turn)];
  const foot = { x: x - rx * Math.cos(turn), y: y + ry * Math.sin(turn) };
  return `<g transform="matrix(${[across, down, 0, 1, foot.x, foot.y].map((value) => value.toFixed(3)).join(' ')})">${art}</g>`;
}

/** A moulding round a tower: a strip of wall that stands out a little. */
export function moulding(ring: Ring, height: number, colour: string): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const paint = across(sunlit(colour, 0.25), sunlit(colour, 0.32), shaded(colour, 0.08), shaded(colour, 0.45));
  const [left, right] = [short(x - rx), short(x + rx)];
  return area(`M${left} ${y}A${rx} ${ry} 0 0 0 ${right} ${y}v${-height}A${rx} ${ry} 0 0 1 ${left} ${short(y - height)}z`, paint);
}

/** Plaster in which single stones show, as on round walls. */
export const castleWall =
  (colour: string): Surface =>
  (width, height, chance) => {
    const stones = Array.from({ length: Math.round((width * height) / 85) }, () => {
      const [x, y] = [chance.between(1, width - 7), chance.whole(0, height / 5) * 5];
      return `<rect x="${short(x)}" y="${y}" width="6" height="3.4" fill="${chance.chance(0.4) ? sunlit(colour, 0.5) : shaded(colour, 0.24)}"/>`;
    });
    return `${plaster(colour, 0)(width, height, chance)}<g opacity="0.6">${stones.join('')}</g>`;
  };

/** A round wall with single stones that show in the plaster. */
export function roundWall(ring: Ring, height: number, colour: string, seed: number): string {
  const chance = random(seed);
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const stones = Array.from({ length: Math.round((rx * height) / 60) }, () => {
    const from = chance.between(0.1, Math.PI - 0.5);
    const to = from + 5 / rx;
    const up = Math.round(chance.between(0.5, height / 5 - 0.5)) * 5;
    const at = (angle: number) => `${short(x - rx * Math.cos(angle))} ${short(y - up + ry * Math.sin(angle))}`;
    return `<path d="M${at(from)}L${at(to)}" stroke="${chance.chance(0.4) ? sunlit(colour, 0.5) : shaded(colour, 0.24)}"/>`;
  });
  return `${drum(ring, height, colour)}<g stroke-width="3.4" opacity="0.6">${stones.join('')}</g>`;
}

interface TowerLook {
  height: number;
  rise: number; // of the roof
  roof: string;
  walls?: string;
  windows?: readonly (readonly [angle: number, up: number])[];
  lit?: boolean;
  seed?: number;
}

/** A round tower of a castle under a pointed roof; its head stands out a little over the shaft. */
export function tower(ring: Ring, { height, rise, roof, walls = colours.plaster, windows = [], lit, seed = 1 }: TowerLook): string {
  const base = ring.base ?? 0;
  const [width, tall] = [Math.max(4, ring.radius * 0.5), Math.max(9, ring.radius)];
  const openings = windows.map(([angle, up]) =>
    onRoundWall({ ...ring, base: base + up }, angle, windowOn({ x: -width / 2, up: 0, width, height: tall, arched: true, lit })),
  );
  const collar = ring.radius * 1.16;
  return [
    roundWall(ring, height, walls, seed),
    moulding({ ...ring, radius: collar * 0.94, base: base + height - 11 }, 3, shaded(walls, 0.12)),
    drum({ ...ring, radius: collar, base: base + height - 8 }, 8, sunlit(walls, 0.1)),
    ...openings,
    spire({ ...ring, radius: collar + 3.5, base: base + height - 1 }, rise, roof),
  ].join('');
}

/** The teeth on top of a castle's wall, along one of the ground lines. */
export function battlements({ a, b, w, d, base = 0 }: Block, colour: string, tooth = 6): string {
  const along = w > d;
  const length = along ? w : d;
  const count = Math.floor((length / tooth + 1) / 2);
  const step = (length - tooth) / (count - 1);
  return Array.from({ length: count }, (_, i) =>
    solid(
      along ? { a: a + i * step, b, w: tooth, d, h: 7, base } : { a, b: b + i * step, w, d: tooth, h: 7, base },
      flat(colour),
      flat(sunlit(colour, 0.3)),
      i,
    ),
  ).join('');
}
