import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { id } from '../../kit/svg';
import { shaded, sunlit } from './colour';
import { roundness, type Spot, toPicture } from './projection';

const short = (value: number) => Number(value.toFixed(1));

export interface Ring {
  a: number;
  b: number;
  radius: number; // on the ground, in map units along a ground line
  base?: number;
}

/** A round plate, such as the top of a drum or a sheet of water. */
export function disc({ a, b, radius, base = 0 }: Ring, fill: string, extra = ''): string {
  const { x, y } = toPicture({ a, b, h: base });
  const { rx, ry } = roundness(radius);
  return `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${extra}/>`;
}

/** A round body with an upright side, lit from the left. */
export function drum(ring: Ring, height: number, colour: string, top: string = sunlit(colour, 0.25)): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const { rx, ry } = roundness(ring.radius);
  const key = id('d');
  return `<linearGradient id="${key}"><stop offset="0" stop-color="${sunlit(colour, 0.2)}"/><stop offset="0.3" stop-color="${sunlit(colour, 0.32)}"/><stop offset="0.62" stop-color="${shaded(colour, 0.08)}"/><stop offset="1" stop-color="${shaded(colour, 0.48)}"/></linearGradient>
<path d="M${short(x - rx)} ${short(y - height)}V${y}A${rx} ${ry} 0 0 0 ${short(x + rx)} ${y}V${short(y - height)}z" fill="url(#${key})"/>${disc({ ...ring, base: (ring.base ?? 0) + height }, top)}
<path d="M${short(x - rx)} ${short(y - height)}A${rx} ${ry} 0 0 0 ${short(x + rx * 0.5)} ${short(y - height + ry * 0.86)}" fill="none" stroke="${sunlit(colour, 0.65)}" stroke-width="1"/>`;
}

/** A round body that grows narrower or wider upwards: towers, bowls, columns. */
export function tapered(ring: Ring, height: number, topRadius: number, colour: string, top: string = sunlit(colour, 0.25)): string {
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const [foot, rim] = [roundness(ring.radius), roundness(topRadius)];
  const key = id('d');
  return `<linearGradient id="${key}"><stop offset="0" stop-color="${sunlit(colour, 0.2)}"/><stop offset="0.3" stop-color="${sunlit(colour, 0.32)}"/><stop offset="0.62" stop-color="${shaded(colour, 0.08)}"/><stop offset="1" stop-color="${shaded(colour, 0.48)}"/></linearGradient>
<path d="M${short(x - rim.rx)} ${short(y - height)}L${short(x - foot.rx)} ${y}A${foot.rx} ${foot.ry} 0 0 0 ${short(x + foot.rx)} ${y}L${short(x + rim.rx)} ${short(y - height)}z" fill="url(#${key})"/>${disc({ ...ring, radius: topRadius, base: (ring.base ?? 0) + height }, top)}`;
}

/** The corners of a regular polygon on the ground, round a middle. */
export const corners = ({ a, b, radius, base = 0 }: Ring, sides: number, turn = 0): Spot[] =>
  Array.from({ length: sides }, (_, i) => {
    const angle = ((i + turn) / sides) * Math.PI * 2;
    return { a: a + radius * Math.cos(angle), b: b + radius * Math.sin(angle), h: base };
  });

/** How a face lies to the sun, from its direction on the ground: 1 looks at it, -1 away. The sun stands over -a. */
export const towardsSun = (from: Spot, to: Spot, middle: Spot) => {
  const [a, b] = [(from.a + to.a) / 2 - middle.a, (from.b + to.b) / 2 - middle.b];
  return (-a + b * 0.35) / Math.hypot(a, b);
};

const tint = (colour: string, light: number) => (light > 0 ? sunlit(colour, light * 0.3) : shaded(colour, -light * 0.34));

const polygon = (spots: readonly Spot[], fill: string) => {
  const path = spots
    .map((spot) => toPicture(spot))
    .map(({ x, y }) => `${short(x)} ${short(y)}`)
    .join('L');
  return `<path d="M${path}z" fill="${fill}" stroke="${fill}" stroke-width="0.5"/>`;
};

/** A tent-shaped roof over a round or many-sided house; several colours make stripes. It can be turned by so many sides. */
export function pointedRoof(ring: Ring, rise: number, sides: number, stripes: readonly string[], turn = 0): string {
  const eaves = corners(ring, sides, 0.5 + turn);
  const middle: Spot = { a: ring.a, b: ring.b, h: (ring.base ?? 0) + rise };
  const faces = eaves.map((from, i) => ({ from, to: eaves[(i + 1) % sides]!, colour: stripes[i % stripes.length]! }));
  const farFirst = faces.sort(
    (one, other) => one.from.a + one.from.b + one.to.a + one.to.b - (other.from.a + other.from.b + other.to.a + other.to.b),
  );
  return farFirst
    .map(({ from, to, colour }) => {
      const fill = tint(colour, towardsSun(from, to, middle));
      const rows = [0.25, 0.5, 0.75].map((share) => {
        const [left, right] = [from, to].map((spot) =>
          toPicture({ a: spot.a + (middle.a - spot.a) * share, b: spot.b + (middle.b - spot.b) * share, h: (spot.h ?? 0) + rise * share }),
        );
        return `M${short(left!.x)} ${short(left!.y)}L${short(right!.x)} ${short(right!.y)}`;
      });
      return `${polygon([from, to, middle], fill)}<path d="${rows.join('')}" stroke="${shaded(fill, 0.2)}" stroke-width="0.9" opacity="0.6"/>`;
    })
    .join('');
}

/** The walls of a many-sided house; only the sides that face us are drawn. */
export function sidedWalls(ring: Ring, height: number, sides: number, stripes: readonly string[], turn = 0): string {
  const feet = corners(ring, sides, 0.5 + turn);
  const up = (spot: Spot): Spot => ({ ...spot, h: (spot.h ?? 0) + height });
  return feet
    .map((from, i) => {
      const to = feet[(i + 1) % sides]!;
      if (from.a + from.b + to.a + to.b < 2 * (ring.a + ring.b)) return '';
      return polygon([from, to, up(to), up(from)], tint(stripes[i % stripes.length]!, towardsSun(from, to, ring)));
    })
    .join('');
}

/** A ball, for finials, lamps and trimmed trees. */
export function ball(spot: Spot, radius: number, colour: string): string {
  const { x, y } = toPicture(spot);
  const key = id('o');
  return `<radialGradient id="${key}" cx="0.35" cy="0.3" r="0.75"><stop offset="0" stop-color="${sunlit(colour, 0.65)}"/><stop offset="0.45" stop-color="${colour}"/><stop offset="1" stop-color="${shaded(colour, 0.45)}"/></radialGradient><circle cx="${x}" cy="${short(y)}" r="${radius}" fill="url(#${key})"/>`;
}

/** A slim upright post. */
export function post(spot: Spot, height: number, width: number, colour: string): string {
  const { x, y } = toPicture(spot);
  return `<rect x="${short(x - width / 2)}" y="${short(y - height)}" width="${width}" height="${height}" fill="${colour}"/><rect x="${short(x - width / 2)}" y="${short(y - height)}" width="${short(width * 0.35)}" height="${height}" fill="${sunlit(colour, 0.4)}"/><rect x="${short(x + width * 0.2)}" y="${short(y - height)}" width="${short(width * 0.3)}" height="${height}" fill="${mix(colour, palette.night, 0.3)}"/>`;
}
