/*
 * Draws rocks, sandy ground, ponds, reeds and fences as SVG text. Sand and water share one way to
 * an outline: bank scatters places round a rectangle, smooth joins them in a curve, and shore
 * combines both. Random sources are made from the given seed, so equal input repeats the same
 * wobble, and the order of draws must stay as it is.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { id } from '../../kit/svg';
import { colours, shaded, sunlit } from './colour';
import type { Ground } from './garden';
import { tuft } from './plants';
import { onGround, onShadyWall, onSunnyWall, type Point, pathThrough, type Spot, toPicture } from './projection';
import { type Ring, towardsSun } from './round';

/* What an animal's home is made of: rocks, sand, water and the fence round it. */

const short = (value: number) => Number(value.toFixed(1));

export const rock = mix(palette.stone, palette.skyWarm, 0.3);

/** A block of living rock: uneven sides that lean inwards, and a flat top on which something can stand. */
export function crag(ring: Ring, height: number, seed: number, colour: string = rock): string {
  const chance = random(seed);
  const { a, b, radius, base = 0 } = ring;
  const sides = radius > 15 ? 12 : 9;
  // Shares of the radius from foot to top; because they shrink, the sides lean inwards. Rocks
  // higher than 24 get one more level.
  const reaches = height > 24 ? [1, 0.98, 0.9, 0.72] : [1, 0.94, 0.76];
  const top = reaches.length - 1;
  // One bump for each side, used again on every level, so a bulge runs from the foot to the top
  // instead of changing at each step.
  const bumps = Array.from({ length: sides }, () => chance.between(0.88, 1.08));
  const levels = reaches.map((reach, level) =>
    Array.from({ length: sides }, (_, i): Spot => {
      // A corner strays at most a quarter step, so neighbours cannot change places and the ring
      // does not cross itself.
      const angle = ((i + chance.between(-0.25, 0.25)) / sides) * Math.PI * 2;
      const out = radius * reach * bumps[i]! * chance.between(0.95, 1.05);
      // Foot and top are kept exact, so the rock sits level and its lid is flat. Only levels
      // between them vary: with four levels, the second lies between 0.26 and 0.41 of the height.
      const up = level === 0 || level === top ? level / top : (level + chance.between(-0.22, 0.22)) / top;
      return { a: a + out * Math.cos(angle), b: b + out * Math.sin(angle), h: base + height * up };
    }),
  );
  // Dropping the first level shifts the index, so levels[level] is the ring directly below above.
  const faces = levels.slice(1).flatMap((above, level) =>
    levels[level]!.map((from, i) => {
      const next = (i + 1) % sides;
      const to = levels[level]![next]!;
      // Adds the side's turn to the sun, a lift for higher faces, and a little chance. The height
      // part runs from -0.088 on the lowest row to about 0.059 on the third of a tall rock.
      const light = towardsSun(from, to, ring) * 0.38 + (level / top - 0.4) * 0.22 + chance.between(-0.08, 0.08);
      const fill = lit(colour, light);
      const edge = [above[i]!, above[next]!].map((spot) => toPicture(spot));
      const rim = `<path d="M${edge.map(({ x, y }) => `${short(x)} ${short(y)}`).join('L')}" stroke="${sunlit(fill, 0.3)}" stroke-width="0.9"/>`;
      // The outline has the fill's own colour, which closes hairline gaps between neighbouring
      // faces.
      const face = `<path d="${pathThrough([from, to, above[next]!, above[i]!])}" fill="${fill}" stroke="${fill}" stroke-width="0.7"/>`;
      // A larger sum of a and b is nearer to the viewer; adding the level puts the upper of two
      // equally near faces later.
      return { depth: from.a + from.b + to.a + to.b + level, art: face + (chance.chance(0.6) ? rim : '') };
    }),
  );
  // Far faces are painted first so that near ones hide them, and the lid follows after all sides.
  const sidesArt = faces.sort((one, other) => one.depth - other.depth).map(({ art }) => art);
  const lid = pathThrough(levels[top]!);
  return `${sidesArt.join('')}<path d="${lid}" fill="${sunlit(colour, 0.4)}" stroke="${sunlit(colour, 0.6)}" stroke-width="0.9"/>`;
}

/**
 * Light above zero warms the colour, the rest cools it more strongly: -0.2 becomes a shade of
 * 0.27.
 */
const lit = (colour: string, light: number) => (light > 0 ? sunlit(colour, light) : shaded(colour, -light * 1.35));

/** Places round the edge of a rectangle of the ground, as uneven as a bank is. */
export const bank = ({ w, d }: Pick<Ground, 'w' | 'd'>, inset: number, chance: Random): Point[] =>
  Array.from({ length: 10 }, (_, i) => {
    const angle = (i / 10) * Math.PI * 2;
    const reach = chance.between(0.84, 1.04);
    // The power pushes the oval out towards the rectangle's corners: 0.81 becomes 0.85 and 0.59
    // becomes 0.67. The sign is put back separately, since a negative number to this power is not
    // a number.
    const [u, v] = [Math.cos(angle), Math.sin(angle)].map((side) => Math.sign(side) * Math.abs(side) ** 0.75);
    return { x: w / 2 + u! * (w / 2 - inset) * reach, y: d / 2 + v! * (d / 2 - inset) * reach };
  });

/** A smooth closed line between places. */
export function smooth(points: readonly Point[]): string {
  // Curves run from middle to middle and use the places themselves only as control points, so the
  // pieces meet without a kink. The line therefore passes near the places, not through them.
  const middles = points.map((from, i) => {
    const to = points[(i + 1) % points.length]!;
    return `${short((from.x + to.x) / 2)} ${short((from.y + to.y) / 2)}`;
  });
  return `M${middles.at(-1)}${points.map(({ x, y }, i) => `Q${short(x)} ${short(y)} ${middles[i]}`).join('')}z`;
}

/**
 * Takes ten draws from the source it is given. Callers pass a new one with the same seed for each
 * outline, so that edges with different insets wobble alike and nest.
 */
const shore = (ground: Ground, inset: number, chance: Random) => smooth(bank(ground, inset, chance));

/** Trodden ground with soft edges, specks and pebbles. */
export function sandyGround(ground: Ground, seed: number, colour: string = colours.sand): string {
  const chance = random(seed);
  const { w, d } = ground;
  // One speck for every 90 units of area, so ground of 60 by 45 gets 30.
  const specks = Array.from({ length: Math.round((w * d) / 90) }, () => {
    const [x, y] = [w * chance.between(0.1, 0.9), d * chance.between(0.1, 0.9)];
    return `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(chance.between(0.7, 2.4))}" ry="${short(chance.between(0.7, 1.6))}" fill="${chance.chance(0.5) ? sunlit(colour, 0.4) : shaded(colour, 0.16)}" opacity="0.7"/>`;
  });
  return onGround(
    ground,
    `<path d="${shore(ground, 1, random(seed))}" fill="${mix(colour, palette.leaf, 0.45)}"/><path d="${shore(ground, 4, random(seed))}" fill="${colour}"/>${specks.join('')}`,
  );
}

/** A pond with a sandy rim; its far bank throws a shade on the water. */
export function pond(ground: Ground, seed: number, water: string = mix(palette.water, palette.tealLight, 0.3)): string {
  const chance = random(seed);
  const { w, d } = ground;
  // The same outline serves as the clip and as both sheets of water.
  const [key, sheet] = [id('pond'), shore(ground, 4, random(seed))];
  const glints = Array.from({ length: Math.round((w * d) / 260) }, () => {
    const [x, y, length] = [w * chance.between(0.16, 0.8), d * chance.between(0.16, 0.8), chance.between(3, 7)];
    return `M${short(x)} ${short(y)}q${short(length / 2)} ${short(-length / 2 - 2)} ${short(length)} ${short(-length)}`;
  });
  // The lighter sheet is moved by 4 both ways over the dark one and clipped to the pond, which
  // leaves a dark strip along the far bank.
  return onGround(
    ground,
    `<path d="${shore(ground, 0, random(seed))}" fill="${mix(colours.sand, palette.stone, 0.3)}"/><clipPath id="${key}"><path d="${sheet}"/></clipPath><g clip-path="url(#${key})"><path d="${sheet}" fill="${shaded(water, 0.3)}"/><path d="${sheet}" fill="${water}" transform="translate(4 4)"/><path d="${shore(ground, Math.min(w, d) * 0.2, random(seed))}" fill="${sunlit(water, 0.22)}"/></g><path d="${glints.join('')}" fill="none" stroke="#ffffff" stroke-width="1.3" stroke-linecap="round" opacity="0.65"/>`,
  );
}

/** Reeds and tall grass on a bank. */
export function reeds(spot: Spot, height: number, seed: number): string {
  const chance = random(seed);
  const { x, y } = toPicture(spot);
  const heads = [-3, 1.5, 5]
    .map((side) => {
      // Negative, because the picture's y grows downwards.
      const top = -height * chance.between(0.8, 1.1);
      return `<path d="M${short(x + side * 0.5)} ${y}L${short(x + side)} ${short(y + top)}" stroke="${palette.leafDark}" stroke-width="1"/><path d="M${short(x + side)} ${short(y + top)}v5" stroke="${palette.wood}" stroke-width="2.4" stroke-linecap="round"/>`;
    })
    .join('');
  // The dark tuft stands behind the stalks and a lower, lighter one in front, though the stalks
  // take their random draws first.
  return `<path d="${tuft(x - 1, y, height, chance, 7)}" fill="${palette.leafDark}"/>${heads}<path d="${tuft(x + 1, y + 1, height * 0.75, chance, 6)}" fill="${palette.leaf}"/>`;
}

/** A fence of round posts and two rails along one of the ground lines. Draw it after what stands behind it. */
export function railFence(from: Spot, along: 'a' | 'b', length: number, height = 15, colour: string = palette.woodLight): string {
  const sunny = along === 'a';
  const wood = sunny ? colour : shaded(colour, 0.2);
  // Rounds to whole gaps of about 20 so that a post stands at either end: length 70 gives four
  // gaps of 17.5. The length must be above zero, or the loop below would not advance.
  const gap = length / Math.max(1, Math.round(length / 20));
  const rails = [0.38, 0.78]
    .map(
      (up) =>
        `<path d="M0 ${short(-height * up + 1.2)}H${length}" stroke="${shaded(wood, 0.42)}" stroke-width="3"/><path d="M0 ${short(-height * up)}H${length}" stroke="${wood}" stroke-width="2.6"/><path d="M0 ${short(-height * up - 0.8)}H${length}" stroke="${sunlit(wood, 0.4)}" stroke-width="0.8"/>`,
    )
    .join('');
  let posts = '';
  // The extra 1 keeps the last post when adding up the gaps lands a hair beyond the length.
  for (let x = 0; x <= length + 1; x += gap)
    posts += `<path d="M${short(x - 2.2)} 1.4V${-height}q2.2 -2.4 4.4 0V1.4z" fill="${shaded(wood, 0.12)}"/><path d="M${short(x - 1.4)} 1V${-height + 0.4}" stroke="${sunlit(wood, 0.45)}" stroke-width="1.1"/><path d="M${short(x + 1.6)} 1V${-height + 0.6}" stroke="${shaded(wood, 0.45)}" stroke-width="1.1"/>`;
  return (sunny ? onSunnyWall : onShadyWall)(from, rails + posts);
}
