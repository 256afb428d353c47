/*
 * Turns a cord given in yard metres into the drawing of its lanterns and into the light they
 * throw. The sagging curve is sampled by lanternsOf, which passes each point through spot and
 * scaleAt; the drawing and the light both use it, so given the same cord their places, sizes and
 * colours agree. Nothing here is random: position on the cord and the cord's first number settle
 * shape, colour and size. Drawing a single lantern needs screen values only, so one can also be
 * placed by hand without a cord.
 */
import { mix } from '../../../kit/colour';
import { palette } from '../../../kit/palette';
import { clipped } from '../../../kit/svg';
import { box, fill, line, oval, type Point, pen, times } from '../../lib/brush';
import { darker, lighter } from '../../lib/colour';
import { pool } from '../../lib/light';
import { solid } from '../../lib/shading';
import { scaleAt, spot } from './space';

/** The paper lanterns: each hangs on a cord across the yard and throws its light on what is near. */
const papers = ['#f0644a', '#ffb83c', '#ffe08a', '#f48aa0', '#7fc4b0', '#fff0cc', '#f58a3c', '#b58ad0'];

interface Lantern {
  at: Point;
  /** The cobbles right below it. */
  ground: Point;
  /**
   * In screen units, with the distance already counted in.
   */
  size: number;
  colour: string;
  /**
   * Only the remainder by 3 picks the shape, so 4 is drawn like 1.
   */
  kind: number;
}

/** A paper lantern that hangs from its point: a ball, a drum or a drop with its folds. */
export function paperLantern({ at: [x, y], size, colour, kind }: Omit<Lantern, 'ground'>): string {
  // For size 100 the kinds 0, 1 and 2 give 100 by 92, 72 by 115 and 92 by 110. A kind of -1 finds
  // no row, and the destructuring throws.
  const [wide, tall] = [
    [size, size * 0.92],
    [size * 0.72, size * 1.15],
    [size * 0.92, size * 1.1],
  ][kind % 3]! as [number, number];
  const middle = y + size * 0.16 + tall / 2;
  const [left, right, top, foot] = [x - wide / 2, x + wide / 2, middle - tall / 2, middle + tall / 2];
  const body =
    kind % 3 === 1
      ? pen`M${left + wide * 0.12} ${top}H${right - wide * 0.12}Q${right + wide * 0.04} ${middle} ${right - wide * 0.12} ${foot}H${left + wide * 0.12}Q${left - wide * 0.04} ${middle} ${left + wide * 0.12} ${top}Z`
      : kind % 3 === 2
        ? pen`M${x - wide * 0.2} ${top}H${x + wide * 0.2}C${right} ${top + tall * 0.3} ${right + wide * 0.06} ${foot - tall * 0.1} ${x + wide * 0.16} ${foot}H${x - wide * 0.16}C${left - wide * 0.06} ${foot - tall * 0.1} ${left} ${top + tall * 0.3} ${x - wide * 0.2} ${top}Z`
        : oval(x, middle, wide, tall);
  // Six folds at sevenths of the height, so none falls on the top or the foot. Their ends pass the
  // sides by 2 and are cut off by the clip to the body.
  const folds = times(6, (index) => {
    const level = top + ((index + 1) / 7) * tall;
    return pen`M${left - 2} ${level}Q${x} ${level + size * 0.08} ${right + 2} ${level}`;
  });
  const rim = wide * 0.34;
  return (
    line(pen`M${x} ${y}V${top}M${x} ${foot}v${size * 0.2}`, darker(colour, 0.5), 1.2) +
    solid(fill(body, colour)) +
    clipped(
      body,
      fill(oval(x, middle + tall * 0.08, wide * 0.7, tall * 0.72), mix(colour, '#fff6d0', 0.5), 0.75) +
        fill(oval(x, middle + tall * 0.12, wide * 0.36, tall * 0.4), '#fffbe6', 0.9) +
        line(folds, darker(colour, 0.25), Math.max(0.8, size * 0.03), 0.5),
    ) +
    fill(
      box({ x: x - rim / 2, y: top - size * 0.05, width: rim, height: size * 0.09 }) +
        box({ x: x - rim / 2, y: foot - size * 0.04, width: rim, height: size * 0.08 }),
      palette.woodDark,
    ) +
    line(pen`M${x} ${foot + size * 0.08}v${size * 0.16}`, lighter(colour, 0.2), Math.max(1.4, size * 0.08))
  );
}

interface Cord {
  /** From here to there, in metres: across, up, far. */
  from: readonly [number, number, number];
  to: readonly [number, number, number];
  count: number;
  /**
   * How far the middle of the cord hangs below the straight line between its ends, in metres.
   */
  sag?: number;
  size?: number;
  /**
   * Shifts the run of shapes, colours and sizes, so that cords need not all begin alike.
   */
  first?: number;
}

/** The lanterns of a cord, evenly along its curve. */
function lanternsOf({ from, to, count, sag = 0.7, size = 0.52, first = 0 }: Cord): Lantern[] {
  return Array.from({ length: count }, (_, index) => {
    // The half step keeps lanterns off the ends: of 11, the first hangs at 0.045 of the cord and
    // the last at 0.955. In the colour index below, steps of 3 through eight papers give eight
    // different colours before one returns.
    const share = (index + 0.5) / count;
    const [across, up, far] = [0, 1, 2].map((axis) => from[axis]! + (to[axis]! - from[axis]!) * share) as [number, number, number];
    return {
      at: spot(across, up - 4 * sag * share * (1 - share), far),
      ground: spot(across, 0, far),
      size: scaleAt(far) * size * (1 + ((index + first) % 3) * 0.1),
      colour: papers[(index * 3 + first) % papers.length]!,
      kind: index + first,
    };
  });
}

export function lanternCord(cord: Cord): string {
  // The default sag and the curve below repeat those of lanternsOf; change one alone and the
  // lanterns leave their cord.
  const { from, to, sag = 0.7 } = cord;
  const steps = Array.from({ length: 17 }, (_, index) => {
    const share = index / 16;
    const [across, up, far] = [0, 1, 2].map((axis) => from[axis]! + (to[axis]! - from[axis]!) * share) as [number, number, number];
    const [x, y] = spot(across, up - 4 * sag * share * (1 - share), far);
    return pen`${x} ${y}`;
  });
  return line(`M${steps.join('L')}`, '#e8d3ae', 1.5) + lanternsOf(cord).map(paperLantern).join('');
}

/** What the lanterns of a cord do to the light around them, and on the cobbles below. */
export const lanternLight = (cord: Cord) =>
  lanternsOf(cord)
    .map(
      ({ at: [x, y], ground, size, colour }) =>
        pool(...ground, size * 3.4, mix(colour, '#ffd890', 0.4), 0.3, 0.5) +
        pool(x, y + size * 0.6, size * 2.7, mix(colour, '#ffd890', 0.55), 0.62) +
        pool(x, y + size * 0.6, size * 0.95, '#ffe8b8', 0.8),
    )
    .join('');
