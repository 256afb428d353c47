/*
 * Builds garden and street furnishings as strings of SVG, each set down by a Spot in map units.
 * Boxes and round parts go to helpers that take map places, while lanterns, pots, flags and glints
 * are written as paths in picture pixels from toPicture, where up is negative. SVG paints later
 * pieces over earlier ones, so the order in which the strings are joined decides what hides what;
 * a shadow, where there is one, comes first. No state is kept between calls.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { noto } from '../../kit/svg';
import { type Block, solid } from './building';
import { colours, foliage, shaded, sunlit } from './colour';
import { flowers, leafClump, type Tones } from './plants';
import { onGround, type Spot, stand, toPicture } from './projection';
import { ball, disc, drum, pointedRoof, post, type Ring } from './round';
import { flat, planks } from './surfaces';
import { moulding } from './towers';

/** The soft shade of a small thing on the ground. */
export const spotShadow = ({ a, b, h = 0 }: Spot, radius: number) =>
  disc({ a: a + radius * 0.4, b: b + radius * 0.1, radius, base: h }, '#16282a', 'opacity="0.28"');

/** A garden bench that looks to the lower left or to the lower right. */
export function bench({ a, b, h = 0 }: Spot, facing: 'sunny' | 'shady', length = 34, colour: string = palette.woodLight): string {
  const sunny = facing === 'sunny';
  // Measures the bench from its back edge, so one set of numbers serves both directions: length
  // runs along a for sunny and along b for shady, and the depth takes the other axis.
  const part = (back: number, deep: number, height: number, up: number): Block =>
    sunny
      ? { a, b: b + back, w: length, d: deep, h: height, base: h + up }
      : { a: a + back, b, w: deep, d: length, h: height, base: h + up };
  const wood = planks(colour, false, 3.4);
  // Legs are 9 high and the seat starts at 8, so their tops end inside the seat and leave no gap.
  const leg = (along: number, back: number) =>
    post(sunny ? { a: a + along, b: b + back, h } : { a: a + back, b: b + along, h }, 9, 2.2, palette.stoneDark);
  // Runs from back to front: rear legs, backrest, front legs, then the seat, which covers the leg
  // tops.
  return [
    spotShadow({ a: a + (sunny ? length / 2 : 8), b: b + (sunny ? 8 : length / 2), h }, length * 0.36),
    leg(3, 2),
    leg(length - 3, 2),
    solid(part(0, 2, 12, 9), wood, flat(sunlit(colour, 0.3)), 1),
    leg(3, 11),
    leg(length - 3, 11),
    solid(part(2, 10, 2.4, 8), flat(shaded(colour, 0.1)), planks(sunlit(colour, 0.12), !sunny, 3.2), 2),
  ].join('');
}

/** A table of boards on trestles. */
export function table({ a, b, w, d }: Pick<Block, 'a' | 'b' | 'w' | 'd'>, height = 15, colour: string = palette.woodLight): string {
  // Feet stand 3 in from each corner, the back corner first and the front one last, so nearer legs
  // cover farther ones. Both w and d must exceed 6 or the legs swap sides.
  const legs = [
    [3, 3],
    [w - 3, 3],
    [3, d - 3],
    [w - 3, d - 3],
  ]
    .map(([i, j]) => post({ a: a + i!, b: b + j! }, height, 2.8, shaded(colour, 0.2)))
    .join('');
  return (
    spotShadow({ a: a + w / 2, b: b + d / 2 }, Math.max(w, d) * 0.45) +
    legs +
    solid({ a, b, w, d, h: 2.6, base: height }, flat(colour), planks(sunlit(colour, 0.1), false, 5), 3)
  );
}

/** A street lamp of cast iron with a warm glass. */
export function lamp(spot: Spot, height = 62, iron: string = palette.tealDark): string {
  const { x, y } = toPicture(spot);
  // The height reaches into the lantern, not to the tip. At 62 the post runs from 9 to 53 and ends
  // inside the collar (51.4 to 54); the gold ball tops out near 80.
  const top = y - height;
  return `${spotShadow(spot, 7)}${drum({ ...spot, radius: 4.6 }, 4, iron)}${drum({ ...spot, radius: 2.8, base: 4 }, 7, iron)}${post({ ...spot, h: 9 }, height - 18, 3.2, iron)}
<circle cx="${x}" cy="${top - 1}" r="15" fill="${palette.goldLight}" opacity="0.22"/><path d="M${x - 4} ${top + 8}h8l2.6 -14h-13.2z" fill="${palette.goldLight}"/><path d="M${x - 4} ${top + 8}l-2.6 -14h4l1 14z" fill="#ffffff" opacity="0.7"/><path d="M${x} ${top + 8}v-14M${x - 4} ${top + 8}l-2.6 -14M${x + 4} ${top + 8}l2.6 -14" stroke="${iron}" stroke-width="1.3"/>
<path d="M${x - 5} ${top + 8}h10v2.6h-10z" fill="${iron}"/><path d="M${x - 9} ${top - 5.6}q9 -2 9 -10q0 8 9 10z" fill="${iron}"/><path d="M${x - 9} ${top - 5.6}q8 -2 9 -9q-1 6 -5 9z" fill="${sunlit(iron, 0.4)}"/><circle cx="${x}" cy="${top - 16.5}" r="1.9" fill="${palette.gold}"/>`;
}

/** A flower pot or, larger, an urn with a small bush. */
export function pot(
  spot: Spot,
  size: number,
  colour: string = colours.terracotta,
  tones: Tones = foliage.summer,
  blossom?: string,
): string {
  const { x, y } = toPicture(spot);
  // Seeding from the place gives a pot the same leaves at each drawing. At a = 10, b = 20 the seed
  // is 130 + 140 = 270.
  const chance = random(Math.round(spot.a * 13 + spot.b * 7));
  // Heads are drawn from chance before the leaves, though painted after them, so adding a blossom
  // also changes the foliage.
  const heads = blossom
    ? flowers(
        Array.from({ length: 7 }, () => ({ x: x + chance.between(-0.9, 0.9) * size, y: y - size * chance.between(1.2, 2.5) })),
        size / 7,
        blossom,
      )
    : '';
  // The leaves start at 0.9 of the size, below the rim's top at 1.1, and are painted later so that
  // they spill over it. Leaf length grows with the pot, which holds the count at 65 from size 7.2
  // upwards; below that the minimum of 3 means fewer leaves.
  return `${spotShadow(spot, size * 0.6)}<path d="M${x - size * 0.6} ${y - size}h${size * 1.2}l${-size * 0.2} ${size}q${-size * 0.4} ${size * 0.2} ${-size * 0.8} 0z" fill="${colour}"/><path d="M${x - size * 0.6} ${y - size}h${size * 0.36}l${-size * 0.06} ${size * 1.05}l${-size * 0.1} ${-size * 0.05}z" fill="${sunlit(colour, 0.4)}"/><path d="M${x - size * 0.7} ${y - size * 1.1}h${size * 1.4}v${size * 0.26}h${-size * 1.4}z" fill="${sunlit(colour, 0.16)}"/>
${leafClump({ x, y: y - size * 1.75, rx: size * 0.95, ry: size * 0.85, tones, leaf: Math.max(3, size / 2.4) }, chance)}${heads}`;
}

/** A parasol; its cloth has as many colours as given. */
export function parasol(spot: Spot, radius: number, height: number, cloth: readonly string[]): string {
  // The cloth's edge hangs half a radius below the pole's top: radius 20 and height 50 put it at
  // 40, with the ball at 53.2.
  return `${disc({ a: spot.a + radius * 0.7, b: spot.b + radius * 0.1, radius: radius * 0.9 }, '#16282a', 'opacity="0.24"')}${post(spot, height, 2.2, colours.white)}${pointedRoof({ ...spot, radius, base: height - radius * 0.5 }, radius * 0.62, 10, cloth)}${ball({ ...spot, h: height + radius * 0.16 }, 1.8, palette.gold)}`;
}

/** An object of the picture set that stands upright on the ground. */
export const figure = (spot: Spot, name: string, size: number, mirror = false) =>
  spotShadow(spot, size * 0.26) + stand(spot, noto(name, { x: 0, y: -size * 0.46, size, mirror }));

/** An object of the picture set laid flat on the ground or on water. */
export const laid = (spot: Spot, name: string, size: number, rotation = 0) =>
  onGround(spot, noto(name, { x: 0, y: 0, size, rotation: rotation - 45 }));

/** A still sheet of water inside a round rim, with light on it. */
export function roundWater(ring: Ring): string {
  // A ring keeps its height in base, but toPicture reads h; without this the glints would stay on
  // the ground under raised water.
  const { x, y } = toPicture({ ...ring, h: ring.base ?? 0 });
  const r = ring.radius;
  return `${disc(ring, mix(palette.water, palette.teal, 0.25))}${disc({ ...ring, radius: r * 0.7 }, mix(palette.water, palette.tealLight, 0.35))}<path d="M${x - r * 0.8} ${y - r * 0.2}q${r * 0.5} ${-r * 0.3} ${r * 1.1} ${-r * 0.18}M${x - r * 0.5} ${y + r * 0.35}q${r * 0.5} ${r * 0.16} ${r} 0" fill="none" stroke="#ffffff" stroke-width="1.5" stroke-linecap="round" opacity="0.7"/>`;
}

/** A flag that flies to the right. */
export function flag(spot: Spot, height: number, colour: string): string {
  const { x, y } = toPicture(spot);
  // The cloth keeps its size at any pole height. Both paths share the upper edge, so the lighter
  // one becomes a sunlit strip.
  return `${post(spot, height, 1.8, palette.woodLight)}<path d="M${x + 1} ${y - height}q6 -3 11 1t10 0v9q-5 3 -10 0t-11 1z" fill="${colour}"/><path d="M${x + 1} ${y - height}q6 -3 11 1t10 0v3q-5 2 -10 -1t-11 1z" fill="${sunlit(colour, 0.4)}"/>`;
}

/** A wooden barrel with iron hoops. */
export function barrel(spot: Spot): string {
  const at = { ...spot, radius: 6 };
  // Hoops are 0.3 wider in radius than the barrel and painted after it, so they stand out from the
  // wood.
  return `${disc({ a: spot.a + 3, b: spot.b, radius: 7 }, '#16282a', 'opacity="0.3"')}${drum(at, 16, palette.wood)}${[3, 11].map((base) => moulding({ ...at, radius: 6.3, base }, 2, palette.stoneDark)).join('')}`;
}
