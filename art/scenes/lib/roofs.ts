/*
 * Fills a strip with houses seen from above and adds smoke and mist to lay over them. roofRow
 * walks from left to right and picks a tiled roof or a gabled front for each place; both draw from
 * its one generator, so an extra draw in a house changes all that follow in the row. Walls,
 * windows and fading colours come from the town's shared helpers, and the same air has to be
 * passed down to keep a row at one distance.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { type Random, random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, fill, line, oval, pen, times } from './brush';
import { darker, lighter, tones } from './colour';
import { type Air, arches, seen, wall, windows } from './prague';
import { blend, blurred } from './shading';

/** An old town from above: tiles, gables, chimneys with their smoke, and the mist between the rows. */

/** A chimney with its pots. */
function chimney(x: number, foot: number, width: number, height: number, tone: string): string {
  // The pots reach slightly below the top of the stack, by 0.02 of its width, so no gap shows
  // between them.
  return (
    wall({ x: x - width / 2, y: foot - height, width, height }, tone) +
    fill(box({ x: x - width * 0.62, y: foot - height, width: width * 1.24, height: Math.max(1.5, width * 0.22) }), lighter(tone, 0.25)) +
    fill(
      [-0.26, 0.26]
        .map((side) =>
          box({ x: x + side * width - width * 0.14, y: foot - height - width * 0.42, width: width * 0.28, height: width * 0.44 }),
        )
        .join(''),
      darker('#b0603f', 0.1),
    )
  );
}

/** A tiled roof that faces the viewer, with dormers and chimneys; its tiles grow with its size. */
export function tiledRoof({ x, y, width, height }: Area, air: Air, chance: Random, colour = '#b85a40'): string {
  const tone = seen(chance.pick([colour, mix(colour, '#8e4a44', 0.5), mix(colour, palette.goldDark, 0.3)]), air);
  const inset = Math.min(width * 0.14, height * 0.4) * chance.between(0.3, 1);
  const shape = pen`M${x} ${y + height}L${x + inset} ${y}H${x + width - inset}L${x + width} ${y + height}Z`;
  // Thirteen rows fit unless the tiles would fall below 2.4: a roof 65 high has tiles of 5, one 26
  // high has eleven rows of 2.4.
  const tile = Math.max(2.4, height / 13);
  const rows = Math.round(height / tile);
  const shades = tones(tone, 6, 0.26);
  // Each shade is strewn over about an eighth of the places, so the gradient beneath shows between
  // the tiles. They sit on the rows but anywhere across, and the clip cuts off what passes the
  // slanting sides.
  const tiles = shades.map((shade) =>
    fill(
      times(Math.round((width * rows) / tile / 8), () => {
        const row = chance.whole(0, rows - 1);
        return pen`M${x + chance.between(0, width)} ${y + row * tile}h${tile * 0.9}v${tile * 0.86}h${-tile * 0.9}Z`;
      }),
      shade,
      0.8,
    ),
  );
  const courses = times(rows, (row) => pen`M${x} ${y + row * tile}h${width}`);
  // Roofs up to 40 wide get none. Above that the rounded number is at least 1, so the division by
  // it below holds. A width of 124 gives two dormers, one in each half.
  const dormers = times(width > 40 ? Math.round(width / 62) : 0, (index) => {
    const [wide, middle] = [height * 0.2, x + ((index + chance.between(0.4, 0.7)) / Math.round(width / 62)) * width];
    const sill = y + height * chance.between(0.6, 0.74);
    return (
      fill(pen`M${middle - wide * 0.1} ${sill}l${wide} ${-wide * 0.9}v${wide * 1.3}h${-wide}Z`, darker(tone, 0.45), 0.6) +
      wall({ x: middle - wide / 2, y: sill - wide * 0.9, width: wide, height: wide }, seen(air.glow ? '#9a7478' : '#efdcb8', air)) +
      windows(box({ x: middle - wide * 0.3, y: sill - wide * 0.75, width: wide * 0.6, height: wide * 0.62 }), air) +
      line(pen`M${middle} ${sill - wide * 0.75}v${wide * 0.62}`, seen(air.glow ? '#9a7478' : '#efdcb8', air), Math.max(0.8, wide * 0.07)) +
      fill(
        pen`M${middle - wide * 0.72} ${sill - wide * 0.84}l${wide * 0.72} ${-wide * 0.62}l${wide * 0.72} ${wide * 0.62}Z`,
        lighter(tone, 0.12),
      )
    );
  });
  // The foot lies 16 % below the ridge and the roof is painted over it, so a chimney seems to
  // stand behind the ridge. At least 18 % of the roof's height stays in sight.
  const stacks = times(Math.max(1, Math.round(width / 70)), () =>
    chimney(
      x + inset + chance.between(0.08, 0.92) * (width - inset * 2),
      y + height * 0.16,
      height * 0.13,
      height * chance.between(0.34, 0.5),
      seen('#d9b592', air),
    ),
  );
  return (
    stacks +
    blend(shape, lighter(tone, 0.22), darker(tone, 0.16)) +
    clipped(shape, tiles.join('') + line(courses, darker(tone, 0.5), Math.max(0.7, tile * 0.14), 0.55)) +
    line(pen`M${x + inset} ${y}H${x + width - inset}`, lighter(tone, 0.4), Math.max(1.4, tile * 0.4)) +
    dormers
  );
}

/** A house with a curved gable towards the viewer. */
function gabledHouse({ x, y, width, height }: Area, air: Air, chance: Random): string {
  const tone = seen(chance.pick(['#efd7a4', '#e8b9a0', '#d9cba8', '#e6c6bc', '#c9d0b4']), air);
  const [middle, eave] = [x + width / 2, y + height * 0.4];
  const half = (side: number) => {
    const reach = (share: number) => middle + side * width * share;
    return pen`C${reach(0.16)} ${y + 1} ${reach(0.16)} ${y + height * 0.12} ${reach(0.2)} ${y + height * 0.16}C${reach(0.34)} ${y + height * 0.16} ${reach(0.34)} ${y + height * 0.3} ${reach(0.4)} ${eave - 2}H${reach(0.5)}V${y + height}`;
  };
  // One closed line: down the right side, along the foot, and up the left side. The left is
  // written out in reverse order, so a change to a share in half must be repeated here to keep the
  // gable symmetrical.
  const outline = `${pen`M${middle} ${y}`}${half(1)}${pen`H${x}V${eave - 2}H${middle - width * 0.4}C${middle - width * 0.34} ${y + height * 0.3} ${middle - width * 0.34} ${y + height * 0.16} ${middle - width * 0.2} ${y + height * 0.16}C${middle - width * 0.16} ${y + height * 0.12} ${middle - width * 0.16} ${y + 1} ${middle} ${y}Z`}`;
  const panes = times(3, (row) =>
    arches(x + width * 0.08, eave + 4 + row * height * 0.2, width * 0.84, height * 0.12, Math.max(2, Math.round(width / 11))),
  );
  return (
    blend(outline, lighter(tone, 0.24), darker(tone, 0.14), 'right') +
    line(outline, lighter(tone, 0.5), 1.2, 0.8) +
    windows(panes + arches(middle - width * 0.1, y + height * 0.2, width * 0.2, height * 0.12, 1), air)
  );
}

/** A row of roofs and gables, side by side, each a little different; the ridges lie at y. */
export function roofRow({ x, y, width, height }: Area, air: Air, seed = 1, colour?: string): string {
  const chance = random(seed);
  // A plain backing fills the gaps between houses and below them. It reaches down to 1.72 heights,
  // while the lowest house ends at 1.22.
  let row = fill(box({ x, y: y + height * 0.22, width, height: height * 1.5 }), seen('#86606c', air));
  let left = x - height * 0.3;
  // Starts left of the area and stops only once past its right edge, so houses overhang both ends.
  // The height must be above 0, since every step is a share of it and left would otherwise never
  // advance.
  while (left < x + width) {
    const gable = chance.chance(0.34);
    const wide = height * (gable ? chance.between(0.7, 1) : chance.between(1.3, 2.4));
    const area = { x: left, y: y + chance.between(-0.14, 0.12) * height, width: wide, height: height * 1.1 };
    row += gable ? gabledHouse(area, air, chance) : tiledRoof(area, air, chance, colour);
    // The next house starts before this one ends: after a width of 100 it overlaps by 2 to 14.
    left += wide * chance.between(0.86, 0.98);
  }
  return row;
}

/** Smoke that rises from a chimney and drifts to the right. */
export const smoke = (x: number, y: number, height: number, colour: string, opacity = 0.5) =>
  blurred(
    fill(
      times(6, (index) => {
        // Runs from 0 to 1 over six puffs. For a height of 100 the first is 4 by 5 at the chimney;
        // the last is 24 by 21, 100 higher and 50 to the right. The power makes the drift start
        // slowly.
        const up = index / 5;
        return oval(x + up ** 1.6 * height * 0.5, y - up * height, 4 + up * height * 0.2, 5 + up * height * 0.16);
      }),
      colour,
      opacity,
    ),
    3,
  );

/** A bank of mist that thins out upwards and downwards. */
export const mist = ({ x, y, width, height }: Area, colour: string, opacity = 0.6) =>
  blurred(fill(oval(x + width / 2, y + height / 2, width, height), colour, opacity), Math.max(3, height / 5));
