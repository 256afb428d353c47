/*
 * Builds the bare hall as strings of SVG. Upright surfaces are drawn flat, with y zero at the
 * floor and negative above it, and `laid` then projects them onto a plane taken from `hall`. On
 * the left wall x is minus the distance from the corner, so the one table of openings places the
 * mouldings, the glass, the drapes and the sunlight alike. The shell is computed once, while the
 * module loads, so a constant must stand above the first expression that needs it; `sunOnFloor` is
 * left for a scene to call.
 */
import { across, area } from '../../../kit/paint';
import { random } from '../../../kit/random';
import { clipped } from '../../../kit/svg';
import { box, fill, line, oval, type Point, pen, placed, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { hours, oldTown } from '../../lib/oldTown';
import { laid, room } from '../../lib/perspective';
import { blend, blurred } from '../../lib/shading';
import { crest, gilt, high, limewash, moulding, panel, stucco, trim } from './plaster';

/** A hall of the eighteenth century: pale green walls, white stucco, a floor of inlaid panels, tall windows on the town. */
export const hall = room({ corner: [352, 352], horizon: 196, eye: 220, turn: 22 });

const [wide, deep] = [900, 520];

/** The wall that faces the viewer, with panels between the pieces that stand before it. */
const farWall =
  limewash({ x: 0, y: -high, width: wide, height: high }, 3) +
  panel({ x: 26, y: -312, width: 150, height: 198 }) +
  panel({ x: 208, y: -312, width: 236, height: 198 }) +
  panel({ x: 636, y: -312, width: 220, height: 198 }) +
  trim(0, wide);

/** Where the windows open in the wall on the left: how far from the corner, and how wide. */
const openings = [
  [70, 108],
  [242, 108],
  [414, 108],
] as const;

/**
 * Outline of an opening in the flat coordinates of the left wall. A positive inset shrinks it on
 * the sides, sill and crown, and a negative one widens it, which is how the mouldings run outside
 * the hole and the frame inside it. The height where the curve starts stays at -268 whatever the
 * inset. For `from` 70 and `width` 108 the sides lie at -178 and -70, the sill at -74 and the
 * crown at -320; an inset of 7 gives -171, -77, -81 and -313.
 */
const arch = (from: number, width: number, inset = 0) => {
  const [left, right, sill, spring] = [-from - width + inset, -from - inset, -74 - inset, -268];
  return pen`M${left} ${sill}V${spring}C${left} ${spring - 36 + inset} ${left + width * 0.24} ${spring - 52 + inset} ${(left + right) / 2} ${spring - 52 + inset}C${right - width * 0.24} ${spring - 52 + inset} ${right} ${spring - 36 + inset} ${right} ${spring}V${sill}Z`;
};

const windowWall =
  limewash({ x: -deep, y: -high, width: deep, height: high }, 5) +
  trim(-deep, deep) +
  openings
    .map(
      ([from, width]) => moulding(arch(from, width, -6), 14) + line(arch(from, width, -11), gilt, 2) + crest(-from - width / 2, -330, 26),
    )
    .join('');

/** How thick the wall is. */
const niche = 34;

/** One window, deep in its niche: the town, the frame with its bars, and the sunny side of the niche. */
function window([from, width]: readonly [number, number]): string {
  // The sides are drawn in by 7 to agree with the frame below, which is the arch with the same
  // inset; change both together or the bars no longer end at the frame.
  const [left, right, middle] = [-from - width + 7, -from - 7, -from - width / 2];
  const bars =
    pen`M${middle} -320V-82M${left} -262H${right}` +
    [-200, -138].map((level) => pen`M${left} ${level}H${right}`).join('') +
    pen`M${(left + middle) / 2} -262V-82M${(right + middle) / 2} -262V-82`;
  const jamb = { x: -niche, y: -330, width: niche, height: 262 };
  // Three planes make the depth. The bars lie 34 behind the wall; the jamb faces the viewer at the
  // edge of the opening nearest the corner; the last box is the sill, lying level at height 70.
  // The dark stroke of 7 goes under the stucco stroke of 4.5, so 1.25 of shadow shows on either
  // side of a bar.
  return (
    laid(
      line(bars, darker(stucco, 0.45), 7, 0.6) +
        line(bars, stucco, 4.5) +
        line(pen`M${middle} -320V-82M${left} -262H${right}`, stucco, 8) +
        line(arch(from, width, 7), stucco, 9),
      hall.side(-niche),
    ) +
    laid(
      blend(box(jamb), lighter(stucco, 0.5), '#ffe9bd') +
        line(box({ x: jamb.x + 7, y: -300, width: 18, height: 220 }), darker(stucco, 0.2), 2, 0.6),
      hall.front(from),
    ) +
    laid(blend(box({ x: -niche, y: from, width: niche, height: width }), '#fff2d0', stucco, 'right'), hall.level(70))
  );
}

const view = { x: -90, y: -30, width: 430, height: 400 };

/**
 * The arch is projected first and its path data taken out of the resulting markup, because the
 * clip must be in picture coordinates, like the town, which is not laid on any plane. The match
 * relies on `laid` keeping a double-quoted `d` attribute; without one the module fails on loading.
 * The clip also cuts off whatever of the niche would show beyond the hole in the wall. The window
 * follows the town so that its bars cover it.
 */
const seen = openings
  .map(([from, width]) =>
    clipped(
      laid(`<path d="${arch(from, width)}"/>`, hall.side()).match(/d="([^"]*)"/)![1]!,
      oldTown({ ...view, hour: hours.honey, castle: 0.6, towers: [0.89, 0.25], domes: [0.66], unit: 236, seed: 6 }) + window([from, width]),
    ),
  )
  .join('');

/** A panel of the floor: a frame, and boards woven across its corners. */
function inlay(x: number, y: number, size: number, seed: number): string {
  // One seeded source serves the whole panel, so the order of the calls below is part of the
  // design: an extra draw anywhere shifts the tones and grain that come after it.
  const chance = random(seed);
  const [oak, walnut] = ['#dca766', '#b5783f'];
  const tone = (colour: string) =>
    chance.chance(0.5) ? lighter(colour, chance.between(0, 0.16)) : darker(colour, chance.between(0, 0.14));
  // Slats run from `-size` to `size` because they are later turned by 45 degrees, when half the
  // diagonal, about 61 for a panel of 86, must still be covered. The 0.8 left between slats lets
  // the dark ground show as a seam.
  const slats = times(5, (index) => {
    const wide = size / 5;
    const grain = times(
      5,
      () =>
        pen`M${chance.between(-1, 0.6) * size} ${-size / 2 + (index + chance.between(0.1, 0.9)) * wide}h${chance.between(0.2, 0.6) * size}`,
    );
    const colour = tone(oak);
    return (
      fill(box({ x: -size, y: -size / 2 + index * wide, width: size * 2, height: wide - 0.8 }), colour) +
      line(grain, darker(colour, 0.3), 0.8, 0.5)
    );
  });
  const cross = times(2, (index) =>
    placed(
      fill(box({ x: -size, y: -size * 0.09, width: size * 2, height: size * 0.18 }), tone(walnut)) +
        line(pen`M${-size} ${-size * 0.09}h${size * 2}M${-size} ${size * 0.09}h${size * 2}`, darker(walnut, 0.4), 1, 0.7),
      0,
      0,
      index * 90,
    ),
  );
  const frame = size * 0.07;
  const inner = { x, y, width: size, height: size };
  const sides = [
    { ...inner, height: frame },
    { ...inner, y: y + size - frame, height: frame },
    { ...inner, width: frame },
    { ...inner, x: x + size - frame, width: frame },
  ];
  // The ground comes first, then the woven boards clipped to the square, then the frame, which
  // hides their cut ends. The boards were drawn about the origin, so they are moved to the centre
  // of the panel as they are turned.
  return (
    fill(box(inner), darker(walnut, 0.2)) +
    clipped(box(inner), placed(slats + cross, x + size / 2, y + size / 2, 45)) +
    sides.map((side) => fill(box(side), tone(darker(oak, 0.12)))).join('') +
    line(box({ x: x + frame, y: y + frame, width: size - frame * 2, height: size - frame * 2 }), darker(walnut, 0.3), 1.2, 0.7) +
    line(box(inner), darker(walnut, 0.5), 1.4, 0.8)
  );
}

export const size = 86;

/**
 * Eleven by seven panels of 86 cover 946 by 602, a little more than the 900 by 520 of the room, so
 * no bare edge is left. Index 12 falls in the second column of the second row, at 86, 86, with
 * seed 13.
 */
export const floor = times(11 * 7, (index) => inlay((index % 11) * size, Math.floor(index / 11) * size, size, index + 1));

/** The ceiling, with a frame of stucco that follows the walls. */
const ceiling =
  blend(box({ x: 0, y: 0, width: wide, height: deep }), '#f9f0dd', '#e8dcc4') +
  moulding(box({ x: 34, y: 34, width: wide - 68, height: deep - 20 }), 10) +
  line(box({ x: 50, y: 50, width: wide - 100, height: deep - 20 }), gilt, 3);

/** Heavy silk in broad folds, held aside by a gilded band; side -1 hangs left of its window. */
function curtain(x: number, side: 1 | -1): string {
  const [folds, silk] = [5, '#eea88a'];
  const [top, band, foot] = [-340, -150, -5];
  /** Where the folds meet at a height: they are drawn together at the band. */
  const at = (share: number, height: number) => {
    // The comparisons need the very values of `band` and `foot`; any other height counts as
    // ungathered. A full width of 44 shrinks to about 18.5 at the band and 32.6 at the foot,
    // measured from `x`, the fixed outer edge, in the direction of `side`.
    const gathered = height === band ? 0.42 : height === foot ? 0.74 : 1;
    return side * share * 44 * gathered;
  };
  const fold = (index: number) => {
    const [from, to] = [index / folds, (index + 1) / folds];
    // Gives a edge without its opening command, so that `fold` can join one running down to one
    // running up. For the upward edge the points are reversed, and `high` then holds the foot.
    // Control points share the x of their end points, which keeps the silk vertical at the band
    // and free of a kink there.
    const edge = (share: number, down: boolean) => {
      const points = [top, band, foot].map((height) => [x + at(share, height), height] as const);
      const [[a, high], [b, waist], [c, low]] = (down ? points : points.toReversed()) as [Point, Point, Point];
      return pen`${a} ${high}C${a} ${(high + waist) / 2} ${b} ${high + (waist - high) * 0.66} ${b} ${waist}C${b} ${waist + (low - waist) * 0.3} ${c} ${(waist + low) / 2} ${c} ${low}`;
    };
    const path = `M${edge(from, true)}L${edge(to, false)}Z`;
    return area(path, across(darker(silk, 0.3), lighter(silk, 0.42), silk, darker(silk, 0.42)));
  };
  return (
    times(folds, fold) +
    blend(box({ x: x + (side === 1 ? -2 : -21), y: band - 6, width: 23, height: 12 }), lighter(gilt, 0.4), darker(gilt, 0.2)) +
    line(pen`M${x + side * 10} ${band + 6}v22`, gilt, 2.4) +
    fill(oval(x + side * 10, band + 32, 7, 11), gilt)
  );
}

/** The sun through the windows: its bright panes on the floor, for the light of the scene. */
export function sunOnFloor(colour: string, opacity: number): string {
  const [across, aside] = [1.02, 0.3];
  // Panes are what remains where four columns cross five rows inside the arch; the gaps stand for
  // the shadows of the bars. The two lists of rows must have as many entries as the count given to
  // `times`.
  const panes = openings.map(([from, width]) => {
    const columns = times(4, (index) =>
      box({ x: -from - width + 8 + index * ((width - 14) / 4), y: -330, width: (width - 14) / 4 - 5, height: 256 }),
    );
    const rows = times(5, (index) =>
      box({ x: -from - width, y: [-326, -258, -196, -134, -90][index]!, width, height: [62, 56, 56, 38, 14][index]! }),
    );
    return clipped(arch(from, width, 6), clipped(columns, fill(rows, colour)));
  });
  // The mapping casts a point of the window onto the floor: the higher it is, the farther into the
  // room and the farther from the far wall it lands. A point 76 from the corner and 80 high lands
  // 81.6 into the room and about 100.5 from the far wall.
  return blurred(
    `<g opacity="${opacity}">${laid(panes.join(''), (along, y) => hall.at(-y * across, 0, -along - y * across * aside))}</g>`,
    1.6,
  );
}

/**
 * The glass is added after the wall because the wall is painted without holes. Drapes hang on a
 * plane 6 in front of it; for the first window they start at -198 and -50, 20 outside the opening,
 * and spread towards each other.
 */
export const shell = {
  ceiling: laid(ceiling, hall.level(high)),
  floor: laid(floor, hall.level()),
  farWall: laid(farWall, hall.front()),
  windows: laid(windowWall, hall.side()) + seen,
  drapes: openings.map(([from, width]) => laid(curtain(-from - width - 20, 1) + curtain(-from + 20, -1), hall.side(6))).join(''),
};
