/*
 * Turns areas and points into SVG strings for leaves, grass, flowers and timber. Larger plants are
 * put together from smaller ones: a tree is limbs with foliage over them, a bed is foliage with
 * stems and blossoms on top. Strings are joined from back to front, so their order decides what
 * covers what. Helpers draw from the random generator they are handed, so one more draw in a
 * helper shifts what is drawn after it.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { type Area, box, dab, fill, line, oval, type Point, pen, short, times } from './brush';
import { darker, lighter } from './colour';
import { solid } from './shading';

/** Leaf colours from the deepest shadow to the sunlit tips. */
export const greens = {
  summer: ['#24482f', '#2f6134', palette.leafDark, palette.leaf, '#8dbd54', palette.leafLight, '#dcea94'],
  olive: ['#35401f', '#4b5a28', '#667533', '#86944a', '#a5ad5c', '#c8c87b', '#e8e2a0'],
  blue: ['#1c443f', '#27594d', '#38745f', '#549275', '#78b08a', '#a2cba0', '#cfe5bb'],
  dusk: ['#231f3f', '#2f2a50', '#413765', '#5c4a78', '#83618a', '#c08a8c', '#ffc890'],
  autumn: ['#5a2a1c', '#87401f', '#b05f26', '#cf8231', palette.gold, palette.goldLight, '#fff0bd'],
} as const;

export interface Leaves {
  /**
   * Ordered from dark to light, as the painters lay them down in this order. Grass reads up to
   * index 5 and so needs six. Foliage needs three: a shaded clump drops the lightest, and a clump
   * must keep two or its height becomes 0 / 0.
   */
  tones?: readonly string[];
  leaf?: number;
  seed?: number;
}

/** A ball of leaves: dark in its depth, lit on the upper left. */
function clump(x: number, y: number, radius: number, colours: readonly string[], leaf: number, chance: Random): string {
  const layers = colours.map((colour, index) => {
    const height = index / (colours.length - 1);
    // Goes by the clump's area in leaves and thins out towards the light. Radius 40 with leaf 8
    // gives 25 * 5.5, so 138 leaves in the darkest layer and 28 % of that in the lightest.
    const count = Math.round(((radius * radius) / (leaf * leaf)) * 5.5 * (1 - height * 0.72));
    const leaves = Array.from({ length: count }, () => {
      const angle = chance.between(0, Math.PI * 2);
      // The root spreads leaves evenly over the disc instead of crowding its middle. The reach
      // shrinks from 1.05 to 0.55 of the radius, so darker layers stay visible around lighter
      // ones.
      const reach = Math.sqrt(chance.between(0, 1)) * radius * (1.05 - height * 0.5);
      return dab(
        x - radius * 0.36 * height + Math.cos(angle) * reach,
        y - radius * 0.42 * height + Math.sin(angle) * reach * 0.95,
        leaf * chance.between(0.7, 1.25),
        chance.between(-0.6, 1.6),
      );
    });
    return fill(leaves.join(''), colour);
  });
  // The darkest oval lies beneath, so gaps between the leaves show shade and not the background.
  return fill(oval(x, y, radius * 1.72), colours[0]!) + layers.join('');
}

/** A crown, a bush or a hedge: clumps that fill an area, the lower ones in front and in deeper shade. */
export function foliage({
  x,
  y,
  width,
  height,
  tones: colours = greens.summer,
  leaf = 8,
  seed = 1,
  clumps = 14,
}: Area & Leaves & { clumps?: number }): string {
  const chance = random(seed);
  const radius = Math.sqrt((width * height) / clumps) * 0.72;
  const middles = Array.from({ length: clumps }, () => {
    const angle = chance.between(0, Math.PI * 2);
    const reach = Math.sqrt(chance.between(0, 1));
    // Middles stay a radius inside the area. Where it is narrower than two radii, the 0 puts them
    // on the centre line.
    return [
      x + width / 2 + Math.cos(angle) * reach * Math.max(0, width / 2 - radius),
      y + height / 2 + Math.sin(angle) * reach * Math.max(0, height / 2 - radius),
    ] as const;
  }).sort((first, second) => first[1] - second[1]);
  return middles
    .map(([middleX, middleY]) => {
      // The mean of how far right and how far down the clump lies. At 70 % across and 60 % down it
      // is 0.65, so the clump is darkened and loses its lightest tone.
      const shade = ((middleX - x) / width + (middleY - y) / height) / 2;
      const colourSet = shade > 0.62 ? colours.slice(0, -1).map((colour) => darker(colour, 0.12)) : colours;
      return clump(middleX, middleY, radius * chance.between(0.8, 1.15), colourSet, leaf, chance);
    })
    .join('');
}

/** Grass that grows taller towards the viewer, from far (top) to near (bottom). */
export function grass({ x, y, width, height, tones: colours = greens.summer, seed = 1 }: Area & Leaves): string {
  const chance = random(seed);
  const [deep, dark, middle, light, bright] = [colours[2]!, mix(colours[2]!, colours[3]!), colours[3]!, colours[4]!, colours[5]!];
  const layers = [deep, dark, middle, light, bright, light].map((colour, layer) => {
    // The three darker layers are denser: 300 by 100 gives 500 blades in each, and 273 in each
    // lighter one.
    const count = Math.round((width * height) / (layer < 3 ? 60 : 110));
    const blades = Array.from({ length: count }, () => {
      // 0 is the far edge, 1 the near one. The root moves more blades to the front, where their
      // basic length grows from 4 to 15.
      const near = Math.sqrt(chance.between(0, 1));
      const blade = 4 + near * 11;
      return dab(
        x + chance.between(0, width),
        y + near * height - blade / 3,
        blade * chance.between(0.7, 1.3),
        -Math.PI / 2 + chance.between(-0.45, 0.45),
        0.14,
      );
    });
    return fill(blades.join(''), colour, 0.75);
  });
  return fill(box({ x, y, width, height }), mix(middle, light, 0.3)) + layers.join('');
}

/** Small flowers with petals all around. */
export function blossom(x: number, y: number, size: number, colour: string, chance: Random, petals = 6): string {
  // Drawn once for the whole flower, so the three rings share their angles and the long dark
  // petals show as a rim around the lighter ones.
  const turn = chance.between(0, 1);
  const ring = (reach: number, length: number) =>
    times(petals, (petal) => {
      const angle = turn + (petal / petals) * Math.PI * 2;
      return dab(x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * 0.85, length, angle, 0.5);
    });
  return (
    fill(ring(size * 0.28, size * 0.55), darker(colour, 0.25)) +
    fill(ring(size * 0.24, size * 0.42), colour) +
    fill(ring(size * 0.2, size * 0.2), lighter(colour, 0.5), 0.8) +
    fill(oval(x, y, size * 0.26), palette.goldDark) +
    fill(oval(x - size * 0.03, y - size * 0.04, size * 0.16), palette.goldLight)
  );
}

/** A flower bed: leaves below, blossoms on thin stems above. */
export function flowerBed({
  x,
  y,
  width,
  height,
  colours = [palette.ruby, palette.gold, palette.cream],
  flowers = 16,
  size = 14,
  seed = 1,
  tones: greenTones = greens.summer,
  leaf = 8,
}: Area & Leaves & { colours?: readonly string[]; flowers?: number; size?: number }): string {
  const chance = random(seed);
  // Heads keep to the upper 62 % of the bed. Sorting by y paints the lower ones last, in front.
  const heads = Array.from(
    { length: flowers },
    () => [x + chance.between(0.04, 0.96) * width, y + chance.between(0, 1) ** 1.2 * height * 0.62] as const,
  ).sort((a, b) => a[1] - b[1]);
  const stems = heads.map(
    ([headX, headY]) =>
      pen`M${headX} ${headY}Q${headX + chance.between(-4, 4)} ${(headY + y + height) / 2} ${headX + chance.between(-6, 6)} ${y + height * 0.9}`,
  );
  return (
    foliage({
      x,
      y: y + height * 0.38,
      width,
      height: height * 0.62,
      tones: greenTones,
      leaf,
      seed: seed + 1,
      clumps: Math.max(4, Math.round(width / 18)),
    }) +
    line(stems.join(''), greenTones[2]!, 1.6) +
    line(stems.join(''), greenTones[4]!, 0.7) +
    heads.map(([headX, headY]) => blossom(headX, headY, size * chance.between(0.75, 1.2), chance.pick(colours), chance)).join('')
  );
}

/** A place on a trunk or branch: x, y and how thick the wood is there. */
type Joint = readonly [x: number, y: number, thickness: number];

/** The outline of a limb: along its joints on one side and back on the other. */
function limbOutline(joints: readonly Joint[]): string {
  // Shifts each joint by half its thickness, square to the line between its neighbours; an end
  // joint stands in for the neighbour it lacks. For a trunk 20 thick that rises straight up, sign
  // 1 gives points 10 to the left and -1 points 10 to the right.
  const side = (sign: number) =>
    joints.map(([x, y, thickness], index): Point => {
      const [beforeX, beforeY] = joints[Math.max(0, index - 1)]!;
      const [afterX, afterY] = joints[Math.min(joints.length - 1, index + 1)]!;
      // Neighbours on the same spot give length 0; the 1 avoids a division by it.
      const length = Math.hypot(afterX - beforeX, afterY - beforeY) || 1;
      return [x + ((afterY - beforeY) / length) * (thickness / 2) * sign, y - ((afterX - beforeX) / length) * (thickness / 2) * sign];
    });
  // Inner points act as control points, and the curve passes through the midpoints between them,
  // which keeps it smooth. The slice starts at the second point, so the next one is index + 2. Two
  // joints give straight sides.
  const along = (edge: readonly Point[]) =>
    `${edge
      .slice(1, -1)
      .map(([x, y], index) => {
        const [nextX, nextY] = edge[index + 2]!;
        return pen`Q${x} ${y} ${(x + nextX) / 2} ${(y + nextY) / 2}`;
      })
      .join('')}L${edge.at(-1)!.map(short).join(' ')}`;
  const [left, right] = [side(1), side(-1).reverse()];
  // The second side is already reversed, so the outline crosses the far end and comes back without
  // cutting through itself.
  return `M${left[0]!.map(short).join(' ')}${along(left)}L${right[0]!.map(short).join(' ')}${along(right)}Z`;
}

/** Touches of bark that follow a limb. */
function bark(joints: readonly Joint[], density: number, chance: Random): string {
  return joints
    .slice(1)
    .flatMap(([x, y, thickness], index) => {
      const [fromX, fromY, fromThickness] = joints[index]!;
      const angle = Math.atan2(y - fromY, x - fromX);
      const count = Math.round((Math.hypot(x - fromX, y - fromY) * thickness * density) / 260);
      return Array.from({ length: count }, () => {
        const share = chance.between(0, 1);
        // Follows the taper between the two joints. The wood ends at 0.5 of its thickness, so 0.42
        // keeps the middle of each touch inside.
        const off = chance.between(-0.42, 0.42) * (fromThickness + (thickness - fromThickness) * share);
        return dab(
          fromX + (x - fromX) * share + Math.sin(angle) * off,
          fromY + (y - fromY) * share - Math.cos(angle) * off,
          chance.between(8, 22),
          angle + chance.between(-0.12, 0.12),
          0.1,
        );
      });
    })
    .join('');
}

/** A trunk, branch or log. */
export function limb(joints: readonly Joint[], colour: string = palette.woodDark, seed = 1): string {
  const chance = random(seed);
  return solid(
    fill(limbOutline(joints), colour) +
      fill(bark(joints, 5, chance), darker(colour, 0.4), 0.7) +
      fill(bark(joints, 4, chance), lighter(colour, 0.3), 0.55),
  );
}

/** Daisies, clover and fallen petals strewn over a lawn, smaller in the distance. */
export function meadowFlowers({
  x,
  y,
  width,
  height,
  colours = [palette.cream, palette.gold, '#c9a4dc'],
  flowers = 60,
  seed = 1,
}: Area & { colours?: readonly string[]; flowers?: number; seed?: number }): string {
  const chance = random(seed);
  return times(flowers, () => {
    const near = Math.sqrt(chance.between(0, 1));
    return blossom(x + chance.between(0, width), y + near * height, 4 + near * 6, chance.pick(colours), chance, 5);
  });
}

/** A tree with two boughs; x and y are the foot of its trunk. */
export function tree({
  x,
  y,
  height,
  width = height * 0.8,
  bark: barkColour = palette.woodDark,
  seed = 1,
  ...leaves
}: { x: number; y: number; height: number; width?: number; bark?: string } & Leaves): string {
  const thick = height * 0.1;
  // Heights are taken off y, which grows downwards: a tree 200 high forks 84 above its foot.
  const fork = y - height * 0.42;
  const boughs = [-1, 1]
    .map((side) =>
      limb(
        [
          [x, fork + thick, thick * 0.7],
          [x + side * width * 0.14, fork - height * 0.12, thick * 0.5],
          [x + side * width * 0.26, fork - height * 0.26, thick * 0.25],
        ],
        barkColour,
        seed + side,
      ),
    )
    .join('');
  // The boughs start below the fork and are painted first, so the trunk hides their lower ends.
  // The crown covers their tips, reaching from 34 % of the height to the top. The caller's leaves
  // are spread last and replace the computed leaf size.
  return (
    boughs +
    limb(
      [
        [x, y, thick * 1.7],
        [x - thick * 0.2, y - height * 0.12, thick],
        [x, fork, thick * 0.8],
      ],
      barkColour,
      seed,
    ) +
    foliage({
      x: x - width / 2,
      y: y - height,
      width,
      height: height * 0.66,
      leaf: Math.max(4, height * 0.035),
      clumps: 22,
      seed,
      ...leaves,
    })
  );
}
