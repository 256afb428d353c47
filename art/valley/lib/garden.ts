/*
 * Turns places on the ground, given along the lines `a` and `b`, into strings of SVG for lawns,
 * paths, weeds, beds, hedges and fences. Flat pieces are drawn in ground measures and laid down by
 * `onGround`, while upright plants get their foot from `toPicture` and are then drawn straight up
 * in the picture. The functions that scatter things take a seed and draw from one random source in
 * a fixed order, so an extra draw in the middle changes what follows it. SVG has no depth here:
 * later text covers earlier text, so parts are joined from back to front, and callers must order
 * whole pieces the same way.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { id } from '../../kit/svg';
import { type Block, solid } from './building';
import { colours, foliage, shaded, sunlit } from './colour';
import { flowers, leafClump, type Tones, tuft } from './plants';
import { onGround, onShadyWall, onSunnyWall, type Spot, toPicture } from './projection';
import { flat, paving, type Surface } from './surfaces';

/**
 * Rounds to one decimal to keep the paths brief. Going back through Number drops a trailing zero,
 * so 3.04 is written as 3.
 */
const short = (value: number) => Number(value.toFixed(1));

/** A piece of ground: its back corner and its lengths along both ground lines. */
export type Ground = Pick<Block, 'a' | 'b' | 'w' | 'd'>;

/**
 * Shared with `walkway`, which shades it for the rim of a path, so a path fits a lawn in its
 * default colour.
 */
export const grass = mix(palette.leaf, palette.leafLight, 0.55);

/** Mown grass under a building; its edge fades into the meadow. */
export function lawn({ a, b, w, d }: Ground, colour: string = grass, seed = 1): string {
  const chance = random(seed);
  const key = id('soft');
  // One tuft for each 160 square units: a lawn of 80 by 40 gets 20. Place, tone and shape are
  // drawn here once, so the two filters below sort finished tufts and use no more chance.
  const blades = Array.from({ length: Math.round((w * d) / 160) }, () => {
    // The 4 percent margin keeps the tufts off the outermost edge, where the patch fades.
    const { x, y } = toPicture({ a: a + chance.between(0.04, 0.96) * w, b: b + chance.between(0.04, 0.96) * d });
    return { light: chance.chance(0.5), path: tuft(x, y, chance.between(3, 5.5), chance, 3) };
  });
  // Tufts of one tone are joined into a single path, which needs one element and one fill instead
  // of one for each tuft.
  const drawn = (light: boolean) =>
    blades
      .filter((blade) => blade.light === light)
      .map(({ path }) => path)
      .join('');
  // The patch is drawn 7 units inside the ground on each side, which leaves the blur room to
  // spread. Both `w` and `d` must therefore be more than 14 for a patch to show.
  const patch = onGround({ a, b }, `<rect x="7" y="7" width="${w - 14}" height="${d - 14}" rx="14" fill="${colour}" opacity="0.85"/>`);
  // The filter area reaches 10 percent past the patch so that the soft edge is not cut off. The
  // blades follow outside the filtered group and stay sharp.
  return `<filter id="${key}" x="-10%" y="-10%" width="120%" height="120%"><feGaussianBlur stdDeviation="4"/></filter><g filter="url(#${key})">${patch}</g>
<path d="${drawn(false)}" fill="${shaded(colour, 0.16)}"/><path d="${drawn(true)}" fill="${sunlit(colour, 0.28)}"/>`;
}

/** A paved path or terrace. */
export function walkway({ a, b, w, d }: Ground, surface: Surface = paving(), seed = 1): string {
  const key = id('path');
  // A dark rim 1.5 units wider than the path on each side; the surface covers its middle and
  // leaves a line of shade in the grass.
  const edge = `<rect x="-1.5" y="-1.5" width="${w + 3}" height="${d + 3}" rx="3" fill="${shaded(grass, 0.3)}"/>`;
  // The clip cuts the surface to the rounded corners, so stones that reach past the edge cannot
  // cover the rim.
  return onGround(
    { a, b },
    `${edge}<clipPath id="${key}"><rect width="${w}" height="${d}" rx="2.5"/></clipPath><g clip-path="url(#${key})">${surface(w, d, random(seed))}</g>`,
  );
}

/** Grass and small flowers that grow along a line and hide where something meets the ground. */
export function weeds(from: Spot, to: Spot, seed: number, height = 6, blossom?: string): string {
  const chance = random(seed);
  // About one tuft for each 4 units, measured along both ground lines together. From a 0, b 0 to a
  // 30, b 10 that is 10 steps and, as the loop includes both ends, 11 tufts.
  const steps = Math.round((Math.abs(to.a - from.a) + Math.abs(to.b - from.b)) / 4);
  let [dark, light] = ['', ''];
  const heads: { x: number; y: number }[] = [];
  for (let i = 0; i <= steps; i += 1) {
    // Moves a tuft by up to half a step, so neighbours keep their order but not an even distance.
    // The first and last may land slightly beyond the ends of the line.
    const share = (i + chance.between(-0.5, 0.5)) / steps;
    const { x, y } = toPicture({ a: from.a + (to.a - from.a) * share, b: from.b + (to.b - from.b) * share });
    // The foot is set a little lower in the picture than the line itself, so the blades cover the
    // seam.
    const blades = tuft(x, y + chance.between(0.5, 2), height * chance.between(0.6, 1.2), chance, 4);
    if (chance.chance(0.55)) dark += blades;
    else light += blades;
    // Without a blossom the second test is skipped and draws no chance, so the same seed gives
    // other blades with flowers than without.
    if (blossom && chance.chance(0.3)) heads.push({ x, y: y - height * 0.8 });
  }
  return `<path d="${dark}" fill="${mix(palette.leafDark, palette.leaf, 0.45)}"/><path d="${light}" fill="${mix(palette.leaf, palette.leafLight, 0.5)}"/>${flowers(heads, 1.4, blossom ?? palette.cream)}`;
}

/** A bed of flowers with a low border. Wide beds have a row of each colour, narrow ones mix them. */
export function flowerBed({ a, b, w, d }: Ground, blossoms: readonly string[], seed: number, border: string = palette.stone): string {
  const chance = random(seed);
  // The border is a block 2.5 high. The soil lies on it as a plate without height, 2 units inside
  // and at level 2, so it must be drawn second.
  const soil =
    solid({ a, b, w, d, h: 2.5 }, flat(border), flat(border), seed) +
    solid({ a: a + 2, b: b + 2, w: w - 4, d: d - 4, h: 0, base: 2 }, flat(colours.soil), flat(colours.soil), seed);
  // A plant needs about 5.5 units after 2 are taken off for the edge: 24 gives 4, and a very
  // narrow bed still gets 1.
  const [columns, rows] = [w, d].map((length) => Math.max(1, Math.floor((length - 2) / 5.5))) as [number, number];
  const plants = Array.from({ length: columns * rows }, (_, i) => {
    const [column, row] = [i % columns, Math.floor(i / columns)];
    const spot = { a: a + ((column + 0.5) * w) / columns, b: b + ((row + 0.5) * d) / rows, h: 2 };
    // Only the drawn place is shifted. `depth` below uses the even grid, so chance cannot upset
    // the order of the rows.
    const { x, y } = toPicture({ ...spot, a: spot.a + chance.between(-1, 1), b: spot.b + chance.between(-1, 1) });
    // With fewer than 3 columns or rows the colours alternate from plant to plant. Otherwise the
    // rows are shared out: with 6 rows and 3 colours, rows 0 and 1 take the first, 2 and 3 the
    // second. `blossoms` must hold at least one colour.
    const colour = blossoms[Math.min(columns, rows) < 3 ? (column + row) % blossoms.length : Math.floor((row / rows) * blossoms.length)]!;
    const leaves = `<path d="${tuft(x, y, 7, chance, 5)}" fill="${chance.chance(0.5) ? palette.leafDark : palette.leaf}"/>`;
    return {
      depth: spot.a + spot.b,
      art:
        leaves +
        flowers(
          [
            { x, y: y - 6.5 },
            { x: x + 2.6, y: y - 4.2 },
          ],
          1.8,
          colour,
        ),
    };
  });
  // A greater a + b lies nearer to the viewer, so sorting upwards lets the front plants cover
  // those behind.
  return (
    soil +
    plants
      .sort((one, other) => one.depth - other.depth)
      .map(({ art }) => art)
      .join('')
  );
}

/** A trimmed hedge: a box of leaves. */
export function hedge(block: Block, seed: number, tones: Tones = foliage.summer): string {
  const chance = random(seed);
  const { a, b, w, d, h } = block;
  const step = 7;
  const parts: string[] = [];
  // Clumps stand in the middle of cells 7 wide, and both loops run from the back corner forwards,
  // so no sorting is needed. A side shorter than 3.5 gives no clumps.
  for (let i = step / 2; i <= w; i += step) {
    for (let j = step / 2; j <= d; j += step) {
      const { x, y } = toPicture({ a: a + i, b: b + j });
      // The last clumps along `a` are darker and form the shaded side. With w = 20 the places are
      // 3.5, 10.5 and 17.5, and only 17.5 + 7 passes 20.
      const light = i + step > w ? -0.06 : 0.04;
      // A clump reaches 6.65 to each side, more than half a step, so neighbours overlap and the
      // hedge has no holes.
      parts.push(leafClump({ x, y: y - h / 2, rx: step * 0.95, ry: h * 0.56, tones, leaf: 4, light }, chance));
    }
  }
  return parts.join('');
}

interface FenceLook {
  colour?: string;
  height?: number;
  broken?: number; // share of the pickets that are missing or lean
}

/** A picket fence along one of the ground lines. Draw it after what stands behind it. */
export function fence(
  from: Spot,
  along: 'a' | 'b',
  length: number,
  seed: number,
  { colour = colours.white, height = 15, broken = 0 }: FenceLook = {},
): string {
  const chance = random(seed);
  // A fence along `b` stands on the shady side, so its colour is darkened before the rails and
  // pickets derive theirs from it.
  const fill = along === 'a' ? colour : shaded(colour, 0.2);
  // The thin light line lies 0.8 above the middle of the wide dark one, which leaves a shadow
  // along the lower edge.
  const rail = (up: number) =>
    `<path d="M0 ${-up}H${length}" stroke="${shaded(fill, 0.22)}" stroke-width="2"/><path d="M0 ${-up - 0.8}H${length}" stroke="${fill}" stroke-width="1"/>`;
  let pickets = '';
  // Pickets are 3.6 wide and start every 6 units. A length of 40 gives 7, at 1 to 37.
  for (let x = 1; x < length - 2; x += 6) {
    const whole = chance.next() >= broken;
    // Half of the broken pickets are left out; the others are shortened and lean. With `broken` at
    // 0.4, about a fifth are missing and a fifth lean.
    if (!whole && chance.chance(0.5)) continue;
    const [top, lean] = whole ? [height, 0] : [height * chance.between(0.4, 0.9), chance.between(-16, 16)];
    // Turning about x, 0 keeps the foot of a leaning picket on the ground. The darker copy,
    // shifted by 0.9 and 0.8, gives it thickness.
    pickets += `<g transform="rotate(${short(lean)} ${x} 0)"><path d="M${x + 0.9} 0.8V${short(-top + 2)}l1.8 -2.4l1.8 2.4V0.8z" fill="${shaded(fill, 0.4)}"/><path d="M${x} 0V${short(-top + 2)}l1.8 -2.4l1.8 2.4V0z" fill="${fill}"/></g>`;
  }
  const art = rail(height * 0.32) + rail(height * 0.7) + pickets;
  return along === 'a' ? onSunnyWall(from, art) : onShadyWall(from, art);
}
