/*
 * Builds the skyline of a town from a few shared parts: a lit wall, rows of arched windows and a
 * pointed roof with a ball. Each building takes the foot of its walls and a size, and derives its
 * other measures mostly as shares of that size. Colours go through seen before they are lightened
 * or darkened, so light and shade fade with distance too. Window shapes are collected as plain
 * path data and coloured by windows, which alone decides between lit and dark.
 */
import { mix } from '../../kit/colour';
import { palette } from '../../kit/palette';
import { random } from '../../kit/random';
import { clipped } from '../../kit/svg';
import { type Area, box, dab, fill, line, oval, pen, times } from './brush';
import { darker, lighter } from './colour';
import { blend } from './shading';

/** The air before something far away: its colour, and how much of it there is (0 to 1). Lit windows shine through it. */
export interface Air {
  air: string;
  far: number;
  /**
   * When set, windows are filled with this colour as it is, without mixing in the air, and nearly
   * opaque. When left out, they get a dark tone that fades with the distance.
   */
  glow?: string;
}

const verdigris = '#6fa898';
/**
 * Also a marker: the towers of the castle compare their roof colour with this value to tell
 * whether it still has to pass through the air.
 */
const slate = '#4c4a66';

/** A colour through the air before it. */
export const seen = (colour: string, { air, far }: Air) => mix(colour, air, far);

/** A wall that the morning or the moon touches on its left. */
export const wall = (area: Area, tone: string) => blend(box(area), lighter(tone, 0.3), darker(tone, 0.22), 'right');

/** Narrow windows with round heads, side by side. */
export const arches = (x: number, y: number, width: number, height: number, count: number) =>
  times(count, (index) => {
    // Each window takes 46 % of its step and stands in the middle of it. A width of 40 for two
    // gives steps of 20 and windows 9.2 wide, the first from x + 5.4 to x + 14.6. The round head
    // is part of the height, so height must be at least half of wide.
    const [step, wide] = [width / count, (width / count) * 0.46];
    return pen`M${x + (index + 0.5) * step - wide / 2} ${y + height}v${-height + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0v${height - wide / 2}Z`;
  });

/** A steep roof with a gilded ball on its tip; (x, y) is the middle of its lower edge. */
const spire = (x: number, y: number, width: number, height: number, roof: string, gold: string) =>
  fill(pen`M${x - width / 2} ${y}L${x} ${y - height}L${x + width / 2} ${y}Z`, roof) +
  fill(pen`M${x - width / 2} ${y}L${x} ${y - height}L${x - width * 0.12} ${y}Z`, lighter(roof, 0.28)) +
  fill(oval(x, y - height, Math.max(1.6, width * 0.16)), gold);

export const windows = (path: string, air: Air) => fill(path, air.glow ?? seen('#3f3556', air), air.glow ? 0.95 : 0.75);

/** The church with the two towers that carry a crown of small towers each. */
export function tynChurch(x: number, foot: number, height: number, air: Air): string {
  const [stone, roof, gold] = [seen('#8d7688', air), seen(slate, air), seen(palette.gold, air)];
  const wide = height * 0.17;
  const tower = (middle: number) => {
    // The walls take 55 % of the height and the main spire the other 45 %, so its tip lies at the
    // full height, with the ball on it.
    const top = foot - height * 0.55;
    // up is the distance of the turret's foot above the tower's walls. Its roof starts at 1.2
    // sizes while its wall goes up to 1.3, and this overlap hides the seam.
    const turret = (side: number, up: number, size: number) =>
      wall({ x: middle + side - size / 2, y: top - up - size * 1.3, width: size, height: size * 1.3 }, stone) +
      spire(middle + side, top - up - size * 1.2, size * 1.3, size * 3, roof, gold);
    // The ledge comes last, since it covers the line where the spire and the corner turrets meet
    // the walls.
    return (
      wall({ x: middle - wide / 2, y: top, width: wide, height: height * 0.55 }, stone) +
      windows(arches(middle - wide * 0.4, top + height * 0.05, wide * 0.8, height * 0.12, 2), air) +
      windows(arches(middle - wide * 0.34, top + height * 0.24, wide * 0.68, height * 0.09, 2), air) +
      line(pen`M${middle - wide / 2} ${top + height * 0.2}h${wide}`, darker(stone, 0.3), 1, 0.7) +
      turret(0, height * 0.04, wide * 0.24) +
      spire(middle, top, wide * 1.02, height * 0.45, roof, gold) +
      turret(-wide * 0.25, height * 0.16, wide * 0.16) +
      turret(wide * 0.25, height * 0.16, wide * 0.16) +
      turret(-wide * 0.46, 0, wide * 0.24) +
      turret(wide * 0.46, 0, wide * 0.24) +
      wall({ x: middle - wide * 0.62, y: top - 1, width: wide * 1.24, height: height * 0.03 }, lighter(stone, 0.1))
    );
  };
  const [gable, gap] = [foot - height * 0.62, height * 0.17];
  // The gabled front goes first and is as wide as the distance between the towers' middles, so the
  // towers cover its outer edges and no gap is left.
  return (
    fill(pen`M${x - gap} ${foot}V${foot - height * 0.38}L${x} ${gable}L${x + gap} ${foot - height * 0.38}V${foot}Z`, lighter(stone, 0.12)) +
    line(pen`M${x - gap} ${foot - height * 0.38}L${x} ${gable}L${x + gap} ${foot - height * 0.38}`, roof, 1.6) +
    fill(oval(x, foot - height * 0.44, height * 0.05), gold) +
    windows(arches(x - height * 0.06, foot - height * 0.36, height * 0.12, height * 0.2, 1), air) +
    tower(x - gap) +
    tower(x + gap)
  );
}

/** The green dome on the far bank with its slender bell tower. */
export function greenDome(x: number, foot: number, width: number, air: Air): string {
  const [stone, copper, gold] = [seen('#e4cda8', air), seen(verdigris, air), seen(palette.gold, air)];
  const [drum, top] = [foot - width * 0.62, foot - width * 1.02];
  const dome = pen`M${x - width / 2} ${drum}C${x - width * 0.52} ${drum - width * 0.34} ${x - width * 0.2} ${top} ${x} ${top}C${x + width * 0.2} ${top} ${x + width * 0.52} ${drum - width * 0.34} ${x + width / 2} ${drum}Z`;
  // Ribs start at uneven places along the foot of the dome and all end at its top, which makes it
  // look round.
  const ribs = [-0.3, -0.1, 0.14, 0.34].map(
    (side) => pen`M${x + side * width} ${drum}Q${x + side * width * 0.9} ${drum - width * 0.3} ${x} ${top}`,
  );
  // The bell tower stands outside the given width, which is that of the dome alone. Its cap ends
  // 0.99 widths to the right of x.
  const bell = x + width * 0.86;
  const high = foot - width * 1.1;
  // A curve of this kind rises to half the height of its control point. For width 100 the cap of
  // the bell tower is 17 high and its needle starts at 14, inside the cap, so the two join without
  // a gap. The lantern on the dome is built the same way.
  return (
    wall({ x: x - width * 0.44, y: drum, width: width * 0.88, height: width * 0.62 }, stone) +
    windows(arches(x - width * 0.4, drum + width * 0.08, width * 0.8, width * 0.26, 5), air) +
    blend(dome, lighter(copper, 0.34), darker(copper, 0.24), 'right') +
    line(ribs.join(''), darker(copper, 0.32), 1, 0.6) +
    wall({ x: x - width * 0.07, y: top - width * 0.16, width: width * 0.14, height: width * 0.18 }, stone) +
    fill(pen`M${x - width * 0.1} ${top - width * 0.15}q${width * 0.1} ${-width * 0.2} ${width * 0.2} 0Z`, copper) +
    spire(x, top - width * 0.22, width * 0.05, width * 0.22, gold, gold) +
    wall({ x: bell - width * 0.1, y: high, width: width * 0.2, height: foot - high }, stone) +
    windows(arches(bell - width * 0.06, high + width * 0.08, width * 0.12, width * 0.18, 1), air) +
    fill(
      pen`M${bell - width * 0.13} ${high}q${width * 0.13} ${-width * 0.34} ${width * 0.26} 0Z` +
        pen`M${bell - width * 0.05} ${high - width * 0.14}l${width * 0.05} ${-width * 0.3}l${width * 0.05} ${width * 0.3}Z`,
      copper,
    )
  );
}

/** A gate tower with a steep wedge of a roof and a turret on each corner. */
export function gateTower(x: number, foot: number, height: number, air: Air): string {
  const [stone, roof, gold] = [seen('#84707e', air), seen(slate, air), seen(palette.gold, air)];
  // For a height of 100 the walls are 30 wide and 62 high, the ridge lies at 94, and the gilded
  // tips above it reach 101.
  const [wide, top] = [height * 0.3, foot - height * 0.62];
  return (
    wall({ x: x - wide / 2, y: top, width: wide, height: height * 0.62 }, stone) +
    windows(arches(x - wide * 0.36, top + height * 0.08, wide * 0.72, height * 0.12, 2), air) +
    windows(arches(x - wide * 0.2, top + height * 0.32, wide * 0.4, height * 0.1, 1), air) +
    fill(pen`M${x - wide * 0.54} ${top}L${x - wide * 0.2} ${top - height * 0.32}H${x + wide * 0.2}L${x + wide * 0.54} ${top}Z`, roof) +
    fill(
      pen`M${x - wide * 0.54} ${top}L${x - wide * 0.2} ${top - height * 0.32}H${x - wide * 0.04}L${x - wide * 0.2} ${top}Z`,
      lighter(roof, 0.24),
    ) +
    [-0.2, 0.2].map((side) => spire(x + side * wide, top - height * 0.31, wide * 0.08, height * 0.08, gold, gold)).join('') +
    [-0.5, 0.5]
      .map(
        (side) =>
          wall({ x: x + side * wide - wide * 0.1, y: top - height * 0.07, width: wide * 0.2, height: height * 0.1 }, stone) +
          spire(x + side * wide, top - height * 0.06, wide * 0.26, height * 0.17, roof, gold),
      )
      .join('')
  );
}

/** The castle on its hill: the long palace, the cathedral that rises out of it, and the gardens below. The area ends at the river. */
export function castle({ x, y, width, height }: Area, air: Air, seed = 1): string {
  const chance = random(seed);
  const [stone, roof, gold] = [seen('#e0c4a4', air), seen('#a8604c', air), seen(palette.gold, air)];
  const [dark, copper] = [seen('#8c7688', air), seen(verdigris, air)];
  // The line on which all buildings stand, not the top of the area. The highest spire ends 84 % of
  // the height above it and so 29 % above y: with y 100 and height 100 the ground is at 155 and
  // the tip at 71. The caller needs free sky there.
  const ground = y + height * 0.55;
  const at = (share: number) => x + share * width;
  const slope = pen`M${x - width * 0.1} ${y + height}L${at(-0.1)} ${ground + height * 0.06}Q${at(0.04)} ${ground} ${at(0.14)} ${ground - 2}H${at(0.86)}Q${at(1.1)} ${ground + height * 0.04} ${at(1.5)} ${y + height}Z`;
  // from and to are shares of the width, tall is a share of the height. The number of windows
  // follows the real width, about one for every 5 units in each of three rows.
  const palace = (from: number, to: number, tall: number) => {
    const area = { x: at(from), y: ground - tall * height, width: (to - from) * width, height: tall * height };
    const rows = times(3, (row) =>
      arches(area.x + 2, area.y + 2 + (row * (area.height - 3)) / 3, area.width - 4, area.height * 0.17, Math.round(area.width / 5)),
    );
    return (
      wall(area, stone) +
      windows(rows, air) +
      fill(pen`M${area.x - 1} ${area.y}l3 ${-height * 0.07}h${area.width - 6}l3 ${height * 0.07}Z`, roof)
    );
  };
  // share and the two heights are relative, but wide is in drawing units. Towers wider than 8 get
  // two windows. A top other than slate must already have gone through seen, as it is used
  // unchanged.
  const tower = (share: number, tall: number, wide: number, tip: number, tone = dark, top = slate) => {
    const head = ground - tall * height;
    return (
      wall({ x: at(share) - wide / 2, y: head, width: wide, height: tall * height }, tone) +
      windows(arches(at(share) - wide * 0.3, head + 3, wide * 0.6, height * 0.08, wide > 8 ? 2 : 1), air) +
      spire(at(share), head, wide * 1.06, tip * height, top === slate ? seen(slate, air) : top, gold)
    );
  };
  const [great, onion] = [at(0.55), ground - height * 0.52];
  // Four layers from dark to light, each with its own dabs. These are the only random draws here,
  // so the seed changes the trees and leaves the buildings alone. Dabs may fall outside the hill,
  // which is why they are clipped to it.
  const trees = [0, 1, 2, 3].map((layer) =>
    fill(
      times(Math.round(width / 1.4), () => {
        const across = chance.between(-0.04, 1.04);
        return dab(at(across), chance.between(ground + 4, y + height), chance.between(3, 6), chance.between(-0.4, 1), 0.5);
      }),
      seen(['#4c6a4a', '#6a8a50', '#8aa85e', '#b4bf74'][layer]!, air),
      0.8,
    ),
  );
  // Painted from back to front: the hill with its trees, the long wings, the cathedral, and then a
  // lower wing once more over the western end, so that the cathedral seems to rise from behind it.
  return (
    fill(slope, seen('#7f9a5c', air)) +
    clipped(slope, trees.join('')) +
    palace(0.12, 0.44, 0.15) +
    palace(0.62, 0.9, 0.13) +
    tower(0.72, 0.24, 5, 0.12, stone) +
    tower(0.755, 0.24, 5, 0.12, stone) +
    tower(0.9, 0.16, 7, 0.12, dark, roof) +
    // The cathedral: nave, the pair of spires in the west, the crossing, the great tower with its bulb.
    wall({ x: at(0.37), y: ground - height * 0.28, width: width * 0.27, height: height * 0.28 }, dark) +
    fill(pen`M${at(0.37)} ${ground - height * 0.28}l4 ${-height * 0.1}H${at(0.62)}l${width * 0.02} ${height * 0.1}Z`, seen(slate, air)) +
    windows(arches(at(0.4), ground - height * 0.24, width * 0.21, height * 0.17, 7), air) +
    tower(0.38, 0.36, width * 0.035, 0.26) +
    tower(0.43, 0.36, width * 0.035, 0.26) +
    spire(at(0.49), ground - height * 0.36, 4, height * 0.16, seen(slate, air), gold) +
    wall({ x: great - width * 0.028, y: onion, width: width * 0.056, height: height * 0.52 }, dark) +
    windows(arches(great - width * 0.02, onion + height * 0.05, width * 0.04, height * 0.12, 2), air) +
    fill(pen`M${great - width * 0.034} ${onion}q${width * 0.034} ${-height * 0.2} ${width * 0.068} 0Z`, copper) +
    spire(great, onion - height * 0.08, width * 0.02, height * 0.24, copper, gold) +
    palace(0.12, 0.36, 0.13)
  );
}
